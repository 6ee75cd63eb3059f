import { StyleSheet } from 'react-native';

import { device } from '@/platform/device';
import { direction } from '@/platform/direction';
import { Colors, Fonts } from '@/theme';

import { typeface } from '../kit/Text';

/** What the fields of all forms have in common. */
export const field = StyleSheet.create({
  box: {
    height: 45,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.stabledark,
    backgroundColor: Colors.light,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  shadow: { borderWidth: 0, boxShadow: `0 2px 8px ${Colors.shadow}` },
  /** Over an underlined field. */
  caption: { fontSize: device.os === 'ios' ? Fonts.m : Fonts.s, color: Colors.royalLight },
  text: { fontSize: Fonts.m, color: Colors.dark },
  /* eslint-disable no-restricted-syntax -- Unlike texts, inputs take "left" and "right" literally on phones too. */
  input: { ...typeface, paddingVertical: 0, textAlign: direction.isRTL ? 'right' : 'left' },
  /** A phone or card number reads from the left in Arabic too. Android goes by `direction`, iOS by the other. */
  digits: { textAlign: 'left', direction: 'ltr', writingDirection: 'ltr' },
  /* eslint-enable no-restricted-syntax */
  /** An input that fills a row whose frame is drawn around it. */
  bare: { flex: 1, alignSelf: 'stretch', minWidth: 0, paddingHorizontal: 0, outlineStyle: 'solid', outlineWidth: 0 },
});
