import { Image } from 'expo-image';
import { useState } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/i18n';

export type Size = { width: number; height: number };

type Props = {
  src: string;
  alt: string;
  maxWidth?: number;
  initialSize?: Partial<Size>;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

/** A picture in its own shape, never wider than the text around it. One that can't be loaded leaves no gap. */
export function HtmlPicture({ src, alt, maxWidth = Infinity, initialSize, style, onPress }: Props) {
  const [size, setSize] = useState<Size | 'failed'>();
  if (size === 'failed') return null;

  const shape = size
    ? { maxWidth: Math.min(size.width, maxWidth), aspectRatio: size.width / size.height }
    : { maxWidth: initialSize?.width, height: initialSize?.height ?? 100 };
  const picture = (
    <Image
      source={src}
      accessibilityLabel={alt}
      contentFit="contain"
      onLoad={({ source }) => source.height > 0 && setSize(source)}
      onError={() => setSize('failed')}
      style={[styles.picture, shape]}
    />
  );
  return onPress ? (
    <Pressable role="link" aria-label={alt || t('a11y.photo')} onPress={onPress} style={style}>
      {picture}
    </Pressable>
  ) : (
    <View style={style}>{picture}</View>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', alignSelf: 'center' } });
