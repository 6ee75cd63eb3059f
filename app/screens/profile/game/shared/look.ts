/*
 * Holds the text and layout styles that the game screens combine in style arrays, where a later
 * entry overrides an earlier one, such as white after text.
 */
import { StyleSheet } from 'react-native';

import { Colors, FontFamily } from '@/components';

export const look = StyleSheet.create({
  poster: { fontFamily: FontFamily.showcard, fontSize: 16 },
  playful: { fontFamily: FontFamily.galindo, color: Colors.gameOrange },
  text: { fontSize: 14, color: Colors.dark },
  bold: { fontWeight: 'bold' },
  centred: { textAlign: 'center' },
  white: { color: Colors.light },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  fill: { flex: 1 },
  cover: { position: 'absolute', width: '100%', height: '100%' },
  raised: { boxShadow: '0 3px 0 rgba(0, 0, 0, 0.18)' },
});
