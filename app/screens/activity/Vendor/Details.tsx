/*
 * Draws the name, address, rating and description of a company record. The rating is a button
 * whose action the caller supplies, so this block needs no knowledge of where the reviews are.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, MEDIA_HEIGHT, RatingLabel, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { ratingOf } from '@/rules/activity/cards';
import type { Company } from '@/types/activity';

type Props = { activity: Company; onPressRating: () => void };

/** The header block of a vendor or a location. It leaves room for the pictures above it. */
export function Details({ activity: record, onPressRating }: Props) {
  // A group gives false, and that alone hides the rating: a rating of 0 is still drawn, next to a
  // count that falls back to 0.
  const stars = !record.is_cluster && ratingOf(record);
  // The parent company's description wins over the record's own. Only null or undefined falls
  // through, so an empty list from the parent leaves the block without paragraphs.
  const paragraphs = record.company?.description ?? record.description;
  // An empty address gives way to the location here, unlike the description above.
  return (
    <View style={styles.block}>
      <View style={styles.top}>
        <View style={styles.names}>
          <Text role="heading" numberOfLines={1} style={styles.name}>
            {record.name}
          </Text>
          <Text numberOfLines={2} style={styles.text}>
            {record.address || record.location}
          </Text>
        </View>
        {stars !== false && (
          <Touchable onPress={onPressRating} style={styles.rating}>
            <RatingLabel stars={stars} size="large" />
            <Text style={styles.text}>{t('shared.reviewCount', { count: record.total_reviews ?? 0 })}</Text>
          </Touchable>
        )}
      </View>
      {paragraphs?.map((paragraph, index) => (
        <Text key={index} style={styles.text}>
          {paragraph}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8, marginTop: MEDIA_HEIGHT, padding: 15, backgroundColor: Colors.light },
  top: { flexDirection: 'row', gap: 10, marginBottom: 4 },
  names: { flex: 1, gap: 2 },
  name: { fontSize: Fonts.xl, fontWeight: 'bold', color: Colors.dark },
  rating: { alignItems: 'flex-end', gap: 4 },
  text: { fontSize: Fonts.s, lineHeight: 20, color: Colors.royal },
});
