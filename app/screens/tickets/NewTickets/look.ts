import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/components';
import { i18n } from '@/i18n';

/** Keeps a sign before its number, and "PM" behind its time, in the Arabic layout. */
export const leftToRight = (text: string) => (i18n.isRTL ? `\u200e${text}` : text);

/** What the sections of the ticket screen have in common. */
export const look = StyleSheet.create({
  section: { gap: 12, paddingHorizontal: 16, paddingTop: 24 },
  title: { fontSize: Fonts.l, fontWeight: 'bold', color: Colors.titleText },
  card: { gap: 12, padding: 12, borderRadius: 12, borderWidth: 1, borderColor: Colors.greyBoarder },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flex: 1, fontSize: Fonts.m, color: Colors.royal },
  value: { fontSize: Fonts.m, color: Colors.dark },
  field: { height: 48, paddingHorizontal: 12, borderRadius: 12, borderWidth: 1, borderColor: Colors.stabledark },
  note: { fontSize: Fonts.s, color: Colors.orange },
});
