/*
 * Sums up a vendor's reviews in a row and shows the first one in full. When there are more, a
 * button opens the full list in the Reviews screen, which receives the same record and so loads
 * nothing again.
 */
import { StyleSheet, View } from 'react-native';

import {
  CellHeaderSimple,
  CellRow,
  Colors,
  Icons,
  RatingLabel,
  ReviewCard,
  SecondaryButton,
  Text,
  TextLabel,
} from '@/components';
import { t, tFrom } from '@/i18n';
import { useNav } from '@/services/navigation';
import type { Company } from '@/types/activity';

/** How many reviews a vendor has, their average and the first of them. */
export function Reviews({ activity }: { activity: Company }) {
  const nav = useNav();
  const reviews = activity.reviews ?? [];
  const [first] = reviews;
  // The average is rounded to whole stars: 4.5 gives 5, while 0.4 or a missing average gives 0,
  // which hides both the stars and the verdict.
  const stars = Math.round(activity.average_rating ?? 0);
  // Missing and empty reviews both end here, heading included.
  if (!first) return null;
  // The count is the length of the list at hand. The verdict's text is looked up by the rounded
  // stars and also needs show_reviews.
  return (
    <>
      <CellHeaderSimple title={t('shared.reviews')} icon={Icons.review_dark} />
      <CellRow last>
        <Text style={styles.count}>{t('shared.reviewCount', { count: reviews.length })}</Text>
        {stars > 0 && <RatingLabel stars={stars} size="large" />}
        {stars > 0 && activity.show_reviews && (
          <View style={styles.verdict}>
            <TextLabel type="average" title={tFrom('activity.reviews', stars)} />
          </View>
        )}
      </CellRow>
      <ReviewCard
        withStars
        reviewer={first.user_name}
        date={first.created_at}
        rating={first.stars}
        review={first.content}
        attachments={first.attachments}
        margin={15}
      />
      {reviews.length > 1 && (
        <SecondaryButton
          title={t('activity.more_reviews')}
          onPress={() => nav.open('ActivityFlow', { screen: 'Reviews', params: { activity } })}
          style={styles.more}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  count: { paddingVertical: 14, paddingEnd: 10, fontSize: 14, fontWeight: 'bold', color: Colors.dark },
  verdict: { marginStart: 'auto' },
  more: { minHeight: 44, marginHorizontal: 15, marginBottom: 15 },
});
