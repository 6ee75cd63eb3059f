import { StyleSheet } from 'react-native';

import { Colors, Constants } from '@/components';

export const ITEM_WIDTH = 0.95 * Constants.width;
export const GAP = 0.02 * Constants.height;

export const item = StyleSheet.create({
  box: { alignSelf: 'center', width: ITEM_WIDTH, marginTop: GAP, borderRadius: 10 },
  /** Over a band of colour as wide as the window. */
  title: { marginBottom: GAP, fontSize: 25, fontWeight: 'bold', color: Colors.light, textAlign: 'center' },
});
