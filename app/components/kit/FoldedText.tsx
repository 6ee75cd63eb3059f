/*
 * Folds a text by its character count, so it knows without measuring whether a toggle is needed.
 * One flag switches the text, the label, the glyph and what a screen reader is told.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { t } from '@/i18n';
import { truncateString } from '@/rules/text/truncate';
import { Colors, Fonts } from '@/theme';

import { Glyph } from './Glyph';
import { Text } from './Text';
import { Touchable } from './Touchable';

/**
 * The toggle appears only above `characters`: with 100, a text of 100 has none and one of 101 has
 * it.
 */
type Props = { text?: string | null; characters: number; style: StyleProp<TextStyle>; more?: string; less?: string };

/** The first characters of a text, and a toggle where there are more. */
export function FoldedText({
  text,
  characters,
  style,
  more = t('shared.read_more'),
  less = t('shared.show_less'),
}: Props) {
  const [expanded, setExpanded] = useState(false);
  // Comes after the hook, which has to run on every render. Null, undefined and an empty text draw
  // nothing, not even the wrapper.
  if (!text) return null;
  return (
    <View>
      <Text style={style}>{expanded ? text : truncateString(text, characters)}</Text>
      {text.length > characters && (
        <Touchable aria-expanded={expanded} hitSlop={12} onPress={() => setExpanded(!expanded)} style={styles.toggle}>
          <Text style={styles.label}>{expanded ? less : more}</Text>
          <Glyph name={expanded ? 'minus' : 'plus'} size={14} color={Colors.positivedarker} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  toggle: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 4 },
  label: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.positivedarker },
});
