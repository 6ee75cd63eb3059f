/*
 * Shows a found activity with its picture, place and prices, and offers two ways to open it. The
 * card and its title go through `select`, which reports the choice and then opens; the button
 * calls `open` directly. Both ways end in `openActivity` with the same activity. The price text is
 * read from `UserStore` while drawing, so the component observes it.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { selectionOf } from '@/rules/activity/cards';
import { priceIfAny } from '@/rules/money';
import { Segment } from '@/services/analytics';
import { openActivity } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { imageKitSource } from '@/services/pictures';
import { UserStore } from '@/stores';
import { Colors, Constants, Fonts } from '@/theme';
import type { Activity } from '@/types/activity';

import { Glyph } from '../kit/Glyph';
import { RemoteImage } from '../kit/RemoteImage';
import { Stars } from '../kit/Stars';
import { Text } from '../kit/Text';
import { BuyNowButton } from './buttons';
import { CardFrame, CardNote, CardTitle } from './CardFrame';

/** A compact search result. Its button opens the activity too, unreported. */
export const SearchActivityCard = observer(function SearchActivityCard({ activity }: { activity: Activity }) {
  const nav = useNav();
  // `ages` is for the report alone; the other fields are drawn.
  const { name, location_name, attachment, show_reviews, average_rating, original_price, price, ages } = activity;
  const open = () => openActivity(nav, activity);

  function select() {
    // Takes the selection's own `ages` out, so that the report carries them only in the joined
    // form added below.
    const { ages: _, ...selection } = selectionOf(activity);
    // Ages of ['Adult', 'Child'] are sent as 'Adult | Child'; without ages the spread adds no key
    // at all. `source` stands last, so it wins over a field of that name in the selection. `void`
    // marks that the result is not awaited: opening does not wait for the report.
    void Segment.track('activitySelected', { ...selection, ...(ages && { ages: ages.join(' | ') }), source: 'search' });
    open();
  }

  // A missing average counts as 0 stars. The old price is drawn as it was sent, once `priceIfAny`
  // finds one, while the element for the current price is always there.
  return (
    <CardFrame onPress={select} style={styles.card}>
      <View style={styles.pictureBox}>
        <RemoteImage
          uri={imageKitSource(attachment, 'Activity', 0.65 * Constants.width)}
          style={StyleSheet.absoluteFill}
        />
        {show_reviews && <Stars rating={Number(average_rating ?? 0)} size={10} style={styles.stars} />}
      </View>
      <View style={styles.body}>
        <CardTitle title={name} lines={2} onPress={select} />
        {!!location_name && (
          <View style={styles.line}>
            <Glyph name="location-pin" size={12} color={Colors.royal} />
            <CardNote>{location_name}</CardNote>
          </View>
        )}
        <View style={styles.line}>
          {!!priceIfAny(original_price) && <Text style={styles.oldPrice}>{original_price}</Text>}
          <Text style={styles.price}>{UserStore.priceText(priceIfAny(price), 'asSent')}</Text>
        </View>
        <BuyNowButton onPress={open} style={styles.button} />
      </View>
    </CardFrame>
  );
});

/**
 * On a screen 400 wide the card is 360 and its picture about 157, while the picture is requested
 * for a width of 260. The card's height is fixed, so a taller body would not make it grow.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: 0.9 * Constants.width,
    height: 140,
    marginVertical: 8,
    borderRadius: 12,
    backgroundColor: Colors.light,
    boxShadow: `0 2px 10px ${Colors.shadow}`,
  },
  pictureBox: {
    width: `${100 / 2.3}%`,
    justifyContent: 'flex-end',
    borderTopStartRadius: 12,
    borderBottomStartRadius: 12,
    overflow: 'hidden',
  },
  stars: { justifyContent: 'center', paddingVertical: 6, backgroundColor: 'rgba(255, 255, 255, 0.85)' },
  body: { flex: 1, justifyContent: 'space-between', padding: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  oldPrice: { fontSize: Fonts.xs, lineHeight: 18, color: Colors.royal, textDecorationLine: 'line-through' },
  price: { fontSize: Fonts.s, lineHeight: 18, fontWeight: 'bold', color: Colors.assertive },
  button: { width: 0.24 * Constants.width, height: 25, backgroundColor: Colors.assertive },
});
