import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/components';

/** Somebody's picture beside their name and words. */
export const look = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.dark },
  text: { fontSize: Fonts.s, lineHeight: 20, color: Colors.dark },
});
