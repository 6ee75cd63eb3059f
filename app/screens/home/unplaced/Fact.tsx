/*
 * Draws a small glyph and a text beside it in one colour.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Glyph, Text, type GlyphName } from '@/components';

export function Fact({ glyph, text, color = Colors.royal }: { glyph: GlyphName; text?: string; color?: string }) {
  // A missing or empty text removes the glyph as well. The text '0' isn't empty and is shown.
  if (!text) return null;
  return (
    <View style={styles.row}>
      <Glyph name={glyph} size={13} color={color} />
      <Text style={[styles.text, { color }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1, fontSize: Fonts.xs },
});
