import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/components';

export const GUTTER = 16;

/** What the forms of this screen have in common. */
export const look = StyleSheet.create({
  form: { gap: 12 },
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
  heading: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.dark },
  positive: { backgroundColor: Colors.positive },
  off: { backgroundColor: Colors.gameGreyButtons },
  /** A row that scrolls from edge to edge of its panel. */
  strip: { flexGrow: 0, marginHorizontal: -GUTTER },
  stripContent: { flexGrow: 1, gap: 8, paddingHorizontal: GUTTER },
  tile: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 10,
    borderColor: Colors.greyBoarder,
    backgroundColor: Colors.light,
  },
  chosenTile: { borderColor: Colors.positive },
});
