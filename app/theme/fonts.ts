import { PixelRatio } from 'react-native';

import { device } from '@/platform/device';
import { direction } from '@/platform/direction';

/** Font sizes in points, the same on every device. */
export const Fonts = {
  xxxl: 40,
  xxl: 22,
  xl: 18,
  l: 16,
  m: 15,
  s: 13,
  xs: 12,
  xxs: 11,
  xxxs: 10,
  x9s: 9,
  xxxxs: 8,
} as const;

/** Every face has both Arabic and Latin letters. */
export const FontFamily = {
  arabic: device.os === 'ios' ? 'thesans-plain' : 'TheSans-Plain',
  /** Phones don't embolden a loaded font: bold Arabic text names this family instead of a weight. */
  arabicBold: 'TheSans-Bold',
  galindo: 'Galindo-Regular',
  showcard: 'ShowcardGothic-Reg',
} as const;

/** For `useFonts`. The direction changes only with a restart, so English never loads the Arabic text face. */
export const fontFiles: Record<string, number> = {
  [FontFamily.galindo]: require('../assets/fonts/playful.ttf'),
  [FontFamily.showcard]: require('../assets/fonts/poster.ttf'),
  ...(direction.isRTL && {
    [FontFamily.arabic]: require('../assets/fonts/arabic.ttf'),
    [FontFamily.arabicBold]: require('../assets/fonts/arabic-bold.ttf'),
  }),
};

const widthFactor = device.window.width / 320;

/** A font size meant for a window 320 points wide, scaled to this window. */
export function NormalizeFont(size: number): number {
  const scaled = Math.round(PixelRatio.roundToNearestPixel(size * widthFactor));
  return device.os === 'ios' ? scaled : scaled - 2;
}
