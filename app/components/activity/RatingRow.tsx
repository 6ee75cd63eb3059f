/*
 * Draws one pressable line of stars, words and a chevron. `show_reviews` picks both the words and
 * the callback, so the two have to change together for the line to lead where it says.
 */
import { StyleSheet } from 'react-native';

import { t } from '@/i18n';
import { ratingOf } from '@/rules/activity/cards';
import { Colors, Fonts } from '@/theme';
import type { Activity } from '@/types/activity';

import { Icon } from '../kit/Icon';
import { Stars } from '../kit/Stars';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

type Props = { activity: Activity; onPressView: () => void; onPressRating: () => void };

/** The stars and the way to the reviews; without reviews to show, empty stars and the way to write one. */
export function RatingRow({ activity, onPressView, onPressRating }: Props) {
  // A missing total counts as 0. The invitation joins the title and subtitle that `ActionButtons`
  // uses for its review button.
  const words = activity.show_reviews
    ? t('shared.reviewCount', { count: activity.total_reviews ?? 0 })
    : `${t('activity.add_review.title')} ${t('activity.add_review.subtitle')}`;
  // The row is at least 24 high, and the slop adds 10 above and below, which makes 44 to press on.
  return (
    <Touchable hitSlop={10} onPress={activity.show_reviews ? onPressView : onPressRating} style={styles.row}>
      <Stars rating={ratingOf(activity) || 0} size={15} />
      <Text style={styles.text}>{words}</Text>
      <Icon icon="small_chevron_right" mirror />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-start', alignItems: 'center', gap: 8, minHeight: 24 },
  text: { fontSize: Fonts.s, color: Colors.royal },
});
