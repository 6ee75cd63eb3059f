/*
 * Draws a glyph and a text of at most two lines in one row and one colour; a long text shrinks to
 * fit, and the glyph stays when the text is missing.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Glyph, Text, type GlyphName } from '@/components';

type Props = { glyph: GlyphName; text?: string | null; color?: string };

export function Fact({ glyph, text, color = Colors.royal }: Props) {
  return (
    <View style={styles.row}>
      <Glyph name={glyph} size={13} color={color} />
      <Text numberOfLines={2} style={[styles.text, { color }]}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1, fontSize: Fonts.xs },
});
