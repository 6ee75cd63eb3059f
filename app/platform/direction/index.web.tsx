import { View, type ViewProps } from 'react-native';

import { deviceMemory, record } from '../standIn';
import type { Direction } from './types';

const dir = deviceMemory.get('direction') === 'rtl' ? 'rtl' : 'ltr';
document.documentElement.dir = dir;
document.documentElement.lang = dir === 'rtl' ? 'ar' : 'en';

export const direction: Direction = {
  isRTL: dir === 'rtl',
  textStart: dir === 'rtl' ? 'right' : 'left',
  textEnd: dir === 'rtl' ? 'left' : 'right',
  force(rtl) {
    record('direction', 'force', { rtl });
    deviceMemory.set('direction', rtl ? 'rtl' : 'ltr');
  },
};

export function DirectionRoot({ style, ...props }: ViewProps) {
  // react-native-web resolves "start" and "end" by the nearest view with `dir`, which React Native's types don't know.
  return <View {...props} {...{ dir }} style={[{ flex: 1 }, style]} />;
}
