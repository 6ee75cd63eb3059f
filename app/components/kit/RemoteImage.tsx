import { Image, type ImageProps } from 'expo-image';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { pictureSource } from '@/services/pictures';
import { Colors } from '@/theme';

type Props = Omit<ImageProps, 'source' | 'onError'> & { uri?: string | null };

const RETRIES = 3;
const RETRY_DELAY_MS = 3000;

/** Counts the further tries of an address; each failure brings the next one after a pause. */
function useRetries(uri: Props['uri']) {
  const [last, setLast] = useState({ uri, retries: 0, hasFailed: false });
  if (last.uri !== uri) setLast({ uri, retries: 0, hasFailed: false });
  const { retries, hasFailed } = last;

  useEffect(() => {
    if (!hasFailed || retries === RETRIES) return;
    const timer = setTimeout(() => setLast({ uri, retries: retries + 1, hasFailed: false }), RETRY_DELAY_MS);
    return () => clearTimeout(timer);
  }, [uri, retries, hasFailed]);

  return { retries, onError: () => setLast({ uri, retries, hasFailed: true }) };
}

/** A picture from an address, kept on disk. `style` gives the size; a grey field shows while it's missing. */
export function RemoteImage({ uri, alt = '', contentFit = 'cover', style, ...props }: Props) {
  const { retries, onError } = useRetries(uri);
  return (
    <Image
      key={retries}
      onError={onError}
      source={uri ? pictureSource(uri) : null}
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
