import { Image } from 'expo-image';
import { useState } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/i18n';
import { pictureSource } from '@/services/pictures';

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

  const [limit, shape] = size
    ? [Math.min(size.width, maxWidth), { aspectRatio: size.width / size.height }]
    : [initialSize?.width, { height: initialSize?.height ?? 100 }];
  const picture = (
    // Phones would take the height from the width before its limit, if both were the picture's own.
    <View style={[styles.frame, { maxWidth: limit }]}>
      <Image
        source={pictureSource(src)}
        accessibilityLabel={alt}
        contentFit="contain"
        // Android tells the size of a copy that it made for the room there is, and makes another for each new height.
        onLoad={({ source }) => source.height > 0 && source.width > (size?.width ?? 0) && setSize(source)}
        onError={() => setSize('failed')}
        style={shape}
      />
    </View>
  );
  return onPress ? (
    <Pressable role="link" aria-label={alt || t('a11y.photo')} onPress={onPress} style={style}>
      {picture}
    </Pressable>
  ) : (
    <View style={style}>{picture}</View>
  );
}

const styles = StyleSheet.create({ frame: { width: '100%', alignSelf: 'center' } });
