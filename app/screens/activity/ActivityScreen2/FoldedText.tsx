/*
 * Folds a long text behind a toggle. The state holds only whether it is expanded, and the
 * shortened text is worked out on each render.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { Colors, Fonts, Glyph, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { truncateString } from '@/rules/text/truncate';

type Props = { text?: string | null; characters: number; style: StyleProp<TextStyle> };

/** The first characters of a text, and a toggle where there are more. */
export function FoldedText({ text, characters, style }: Props) {
  const [expanded, setExpanded] = useState(false);
  // Stands after useState, so the hook also runs for an empty text.
  if (!text) return null;
  // The toggle goes by the full length, so it stays after expanding and can fold the text again.
  // With a limit of 90, a text of 90 characters has no toggle and one of 91 has.
  return (
    <View>
      <Text style={style}>{expanded ? text : truncateString(text, characters)}</Text>
      {text.length > characters && (
        <Touchable aria-expanded={expanded} hitSlop={12} onPress={() => setExpanded(!expanded)} style={styles.toggle}>
          <Text style={styles.label}>{t(expanded ? 'shared.show_less' : 'shared.read_more')}</Text>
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
