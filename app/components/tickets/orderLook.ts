import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

/** What the sections of the booking screens have in common. */
export const orderLook = StyleSheet.create({
  section: { gap: 12, paddingHorizontal: 16, paddingTop: 24 },
  title: { fontSize: Fonts.l, fontWeight: 'bold', color: Colors.titleText },
  card: { gap: 12, padding: 12, borderRadius: 12, borderWidth: 1, borderColor: Colors.greyBoarder },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flex: 1, fontSize: Fonts.m, color: Colors.royal },
  value: { fontSize: Fonts.m, color: Colors.dark },
  field: { height: 48, paddingHorizontal: 12, borderRadius: 12, borderWidth: 1, borderColor: Colors.stabledark },
  note: { fontSize: Fonts.s, color: Colors.orange },
});
