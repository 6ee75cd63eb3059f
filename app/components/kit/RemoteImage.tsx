import { Image, type ImageProps } from 'expo-image';
import { StyleSheet } from 'react-native';

import { Colors } from '@/theme';

type Props = Omit<ImageProps, 'source'> & { uri?: string | null };

/** A picture from an address, kept on disk. `style` gives the size; a grey field shows while it's missing. */
export function RemoteImage({ uri, alt = '', contentFit = 'cover', style, ...props }: Props) {
  return (
    <Image
      source={uri ? { uri } : null}
      recyclingKey={uri}
      alt={alt}
      accessibilityLabel={alt}
      accessible={!!alt}
      cachePolicy="memory-disk"
      transition={150}
      contentFit={contentFit}
      {...props}
      style={[contentFit === 'cover' && styles.field, style]}
    />
  );
}

const styles = StyleSheet.create({ field: { backgroundColor: Colors.stable } });
