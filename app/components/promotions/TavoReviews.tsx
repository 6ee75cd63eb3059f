/*
 * Draws a heading row over a sideways strip of review cards, all from props and without any press
 * handler.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { Colors, Constants, Fonts } from '@/theme';
import type { Sparse } from '@/types/activity';

import { Glyph } from '../kit/Glyph';
import { Stars } from '../kit/Stars';
import { Text } from '../kit/Text';

/**
 * `id`, the key of each card, isn't listed here and so comes from `Sparse`.
 */
type Quote = Sparse<{ review_for: string; stars: number; content: string; user: string }>;

/** A strip of what families say. Nothing in it reacts. */
export function TavoReviews({ reviews }: { reviews?: readonly Quote[] | null }) {
  // A null, missing or empty list still draws the heading, over an empty strip. A review without
  // stars is shown with a rating of 0.
  return (
    <View>
      <View style={styles.header}>
        <Text role="heading" style={styles.heading}>
          {t('home.reviews')}
        </Text>
        <Text style={styles.muted}>{t('home.viewAll')}</Text>
        <Glyph name="right" size={16} color={Colors.royal} mirror />
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {reviews?.map(({ id, review_for, stars, content, user }) => (
          <View key={id} style={styles.card}>
            <Text style={styles.subject}>{review_for}</Text>
            <Stars rating={stars ?? 0} size={10} />
            <Text style={styles.content}>{content}</Text>
            <Text style={styles.muted}>{user}</Text>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * On a screen 400 wide a card takes 340. After the padding of 16 and the gap of 12 the next one
 * starts at 368, so its edge shows that there is more to scroll to. `flexGrow` on the content
 * takes up spare height, which keeps the name at the bottom of a card with little text.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 2, paddingHorizontal: 16, paddingTop: 10 },
  heading: { flex: 1, fontSize: Fonts.xl, fontWeight: 'bold', color: Colors.dark },
  muted: { fontSize: Fonts.s, color: Colors.royal },
  strip: { gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  card: {
    width: 0.85 * Constants.width,
    minHeight: 154,
    gap: 8,
    padding: 16,
    borderRadius: 12,
    backgroundColor: Colors.light,
    boxShadow: `0 2px 10px ${Colors.shadow}`,
  },
  subject: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.dark },
  content: { flexGrow: 1, fontSize: Fonts.s, lineHeight: 20, color: Colors.dark },
});
