import { I18nManager, View, type ViewProps } from 'react-native';

import type { DirectedProps, Direction } from './types';

export const direction: Direction = {
  isRTL: I18nManager.isRTL,
  textStart: 'left',
  textEnd: 'right',
  force(rtl) {
    // Merely allowed, right to left would also follow the phone's own language.
    I18nManager.allowRTL(rtl);
    I18nManager.forceRTL(rtl);
  },
};

/** The outermost view: fills the screen and lays out everything in it in the direction of this run. */
export function DirectionRoot({ style, ...props }: ViewProps) {
  return <View {...props} style={[{ flex: 1 }, style]} />;
}

/** Holds what reads in a direction of its own, such as an English page in the Arabic app. */
export function Directed({ isRTL, style, ...props }: DirectedProps) {
  return <View {...props} style={[{ direction: isRTL ? 'rtl' : 'ltr' }, style]} />;
}
