/*
 * Draws a bar that lies over its screen and takes up no room in the layout. Behind the logo or
 * title is a backdrop whose opacity follows the scroll offset, while the text and the slots stay
 * fully visible throughout. The status bar style is set only while the screen is in front, so a
 * covered screen doesn't impose its own.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { StatusBar } from '@/platform/statusBar';
import { Colors, Fonts, Images } from '@/theme';

import { byScreenWidth } from '../buttons/look';
import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { useIsInFront } from '../kit/useIsInFront';
import { MEDIA_HEIGHT, useFadingBar } from './sizes';

type Props = {
  /**
   * Without it the backdrop stays fully clear.
   */
  scrollY?: Animated.Value;
  /** Without one the bar shows the logo; a blank shows neither. */
  title?: string | null;
  /**
   * Colours the title only; the logo follows `statusbar`.
   */
  color?: string;
  statusbar?: 'light' | 'dark';
  /** The slots at the start and the end edge. */
  left?: ReactNode;
  right?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A clear bar over a detail screen, whose colour fades in as the pictures beneath it scroll away. */
export function HeaderAnimation({
  scrollY,
  title,
  color = Colors.dark,
  statusbar = 'dark',
  left,
  right,
  style,
}: Props) {
  const { top, height } = useFadingBar();
  const isInFront = useIsInFront();
  // With a bar of 90 and pictures of 300 the backdrop is half opaque at 90 and full at 210. The
  // input range has to rise, so the maximum keeps the last point above the second even where the
  // pictures are lower than two bars.
  const opacity = scrollY?.interpolate({
    inputRange: [0, height, Math.max(height + 1, MEDIA_HEIGHT - height)],
    outputRange: [0, 0.5, 1],
    extrapolate: 'clamp',
  });
  // A title of one space counts as a title, which hides the logo, but trims to nothing, which
  // hides the text. `PicturePage` relies on this for a record without a name.
  return (
    <View style={[styles.bar, { height, paddingTop: top }, style]}>
      {isInFront && <StatusBar content={statusbar} />}
      <Animated.View style={[styles.backdrop, { opacity: opacity ?? 0 }]} />
      {!!left && <View style={[styles.slot, { top, start: 0 }]}>{left}</View>}
      {!title && <Icon icon={statusbar === 'light' ? Images.logoLight : Images.logo} style={styles.logo} />}
      {!!title?.trim() && (
        <Text role="heading" numberOfLines={1} style={[styles.title, { color }]}>
          {title}
        </Text>
      )}
      {!!right && <View style={[styles.slot, { top, end: 0 }]}>{right}</View>}
    </View>
  );
}

export { HeaderAnimation as ActivityHeaderAnimation, HeaderAnimation as PackageHeaderAnimation };

/**
 * The slots are positioned absolutely, so the title stays centred whichever of them is filled, and
 * its side margins of 48 leave room for them.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    zIndex: 2,
    top: 0,
    start: 0,
    end: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.stabledark,
  },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: Colors.positive },
  slot: { position: 'absolute', bottom: 0, zIndex: 1, flexDirection: 'row', alignItems: 'center' },
  logo: { width: 73, height: 30 },
  title: { flexShrink: 1, marginHorizontal: 48, fontSize: byScreenWidth(Fonts.xl, Fonts.l), fontWeight: 'bold' },
});
