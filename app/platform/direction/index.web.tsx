import { View, type ViewProps } from 'react-native';

import { deviceMemory, record } from '../standIn';
import type { DirectedProps, Direction } from './types';

const dir = deviceMemory.get('direction') === 'rtl' ? 'rtl' : 'ltr';
document.documentElement.dir = dir;
document.documentElement.lang = dir === 'rtl' ? 'ar' : 'en';

export const direction: Direction = {
  isRTL: dir === 'rtl',
  // Words of react-native-web's alone.
  textStart: 'start' as 'left',
  textEnd: 'end' as 'right',
  force(rtl) {
    record('direction', 'force', { rtl });
    deviceMemory.set('direction', rtl ? 'rtl' : 'ltr');
  },
};

export function DirectionRoot({ style, ...props }: ViewProps) {
  return <Directed {...props} isRTL={direction.isRTL} style={[{ flex: 1 }, style]} />;
}

export function Directed({ isRTL, ...props }: DirectedProps) {
  // react-native-web resolves "start" and "end" by the nearest view with `dir`, which React Native's types don't know.
  return <View {...props} {...{ dir: isRTL ? 'rtl' : 'ltr' }} />;
}
