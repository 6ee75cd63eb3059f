/*
 * Shows one review as a card: its words, then its photos, then optional buttons and comments. The
 * words and photos come from the flat props, while the buttons and comments read `item`, so a
 * caller that passes both has to keep them in agreement.
 */
import { StyleSheet, View } from 'react-native';

import { dateText } from '@/rules/dates/day';
import { Colors, Fonts } from '@/theme';
import type { Review } from '@/types/review';

import { Stars } from '../kit/Stars';
import { Text } from '../kit/Text';
import { TapArea, Touchable } from '../kit/Touchable';
import { StreamActions } from './StreamActions';
import { StreamComment } from './StreamComment';
import { StreamPhotoRow } from './StreamPhoto';

type Props = {
  reviewer?: string | null;
  /** Without it neither the company nor the stars show. */
  date?: string | null;
  company?: string | null;
  rating?: number | null;
  /**
   * Also adds padding above the card.
   */
  withStars?: boolean;
  review?: string | null;
  attachments?: readonly string[] | null;
  /** The like and comment buttons and the first comment, all of `item`. */
  withActions?: boolean;
  /**
   * Needed along with `withActions`; either one alone draws no buttons.
   */
  item?: Review;
  onPress?: () => void;
  /** On both sides; only the photos cross it. */
  margin: number;
};

function Words({ reviewer, date, company, rating, withStars, review }: Props) {
  // When this comes out empty only the day is dropped: the company and stars depend on `date`
  // itself.
  const day = dateText(date, 'ddd D MMMM YYYY');
  return (
    <>
      <View style={styles.header}>
        <Text style={styles.reviewer}>{reviewer}</Text>
        {!!date && (
          <View style={styles.meta}>
            {!!day && <Text style={styles.date}>{day}</Text>}
            {!!company && <Text style={styles.date}>{company}</Text>}
            {withStars && <Stars rating={rating ?? 0} />}
          </View>
        )}
      </View>
      {!!review && <Text style={styles.text}>{review}</Text>}
    </>
  );
}

export function ReviewCard(props: Props) {
  const { withStars, attachments, withActions, item, onPress, margin } = props;
  // The photo row takes objects, so each address is wrapped. Null attachments become an empty
  // list, for which the row draws nothing.
  const photos = attachments?.map((uri) => ({ uri })) ?? [];
  // The side padding equals the margin given to the photo row, which cancels it with a negative
  // one: at 12, the words sit 12 in while the photos scroll to the card's edge. Without `onPress`
  // the words get a plain View.
  return (
    // The whole card takes the tap, but a button can't hold buttons: for screen readers its words are the button.
    <TapArea onPress={onPress} style={[styles.card, withStars && styles.spaced, { paddingHorizontal: margin }]}>
      {onPress ? (
        <Touchable onPress={onPress}>
          <Words {...props} />
        </Touchable>
      ) : (
        <View>
          <Words {...props} />
        </View>
      )}
      <StreamPhotoRow photos={photos} margin={margin} />
      {withActions && item && (
        <>
          <StreamActions review={item} />
          <StreamComment review={item} />
        </>
      )}
    </TapArea>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, paddingBottom: 15 },
  spaced: { paddingTop: 15 },
  header: { flexDirection: 'row', gap: 12 },
  reviewer: { flex: 1, fontSize: Fonts.s, fontWeight: 'bold', color: Colors.dark },
  meta: { alignItems: 'flex-end', gap: 4 },
  date: { fontSize: Fonts.xs, color: Colors.royal },
  text: { marginTop: 10, fontSize: Fonts.s, lineHeight: 20, color: Colors.dark },
});
