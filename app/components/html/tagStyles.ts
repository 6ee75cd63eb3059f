/*
 * Holds the default look of each HTML tag and splits it, merged with the caller's styles, into a
 * text half and a box half. React Native passes text styles down only from `Text` to `Text`, not
 * from a `View`, so `HtmlView` asks for the halves separately.
 */
import type { TextStyle, ViewStyle } from 'react-native';

import { Colors, Fonts } from '@/theme';

export type TagStyles = Record<string, TextStyle | undefined>;

const bold = { fontWeight: 'bold' } as const;
const italic = { fontStyle: 'italic' } as const;
const struck = { textDecorationLine: 'line-through' } as const;
/**
 * The line height grows with the font, 20 giving 29, because the base text's fixed 22 would be too
 * tight for large headings.
 */
const heading = (fontSize: number): TextStyle => ({
  ...bold,
  fontSize,
  lineHeight: Math.round(fontSize * 1.45),
  marginTop: 8,
  marginBottom: 8,
});
const cell = { flex: 1, padding: 6 };

const DEFAULTS: TagStyles = {
  p: { marginBottom: 10 },
  h1: heading(Fonts.xxl),
  h2: heading(Fonts.xl),
  h3: heading(Fonts.l),
  h4: heading(Fonts.m),
  h5: heading(Fonts.m),
  h6: heading(Fonts.s),
  ul: { marginBottom: 6 },
  ol: { marginBottom: 6 },
  li: { marginBottom: 4 },
  blockquote: { marginBottom: 10, paddingStart: 12, borderStartWidth: 3, borderColor: Colors.positive10 },
  hr: { marginVertical: 10, height: 1, backgroundColor: Colors.greyBoarder },
  figcaption: { fontSize: Fonts.xs, marginBottom: 10 },
  table: { marginBottom: 10 },
  tr: { flexDirection: 'row', borderBottomWidth: 1, borderColor: Colors.greyBoarder },
  td: cell,
  th: { ...cell, ...bold },
  img: { marginVertical: 8 },
  a: { color: Colors.positivedarker, textDecorationLine: 'underline' },
  b: bold,
  strong: bold,
  i: italic,
  em: italic,
  u: { textDecorationLine: 'underline' },
  s: struck,
  del: struck,
  small: { fontSize: Fonts.xs },
};

/**
 * Matches the start of a property's name: `textDecorationLine` goes to the text, while
 * `backgroundColor` and `borderColor` stay with the box.
 */
const INHERITED = /^(color|font|text|lineHeight|letterSpacing)/;

function part(tag: string, given: TagStyles, inherited: boolean) {
  // The caller's properties win one by one, so `{ td: { padding: 0 } }` keeps the default `flex:
  // 1`. A tag unknown to both gives an empty style.
  const entries = Object.entries({ ...DEFAULTS[tag], ...given[tag] });
  return Object.fromEntries(entries.filter(([name]) => INHERITED.test(name) === inherited));
}

/** What a tag hands down to the text inside it. */
export const textStyleOf = (tag: string, given: TagStyles): TextStyle => part(tag, given, true);

/** What shapes a tag's own box. */
export const boxStyleOf = (tag: string, given: TagStyles): ViewStyle => part(tag, given, false);
