/*
 * Draws a vendor or activity as a picture with its title, notes and a foot below. The `activity`
 * record decides what can be bought: it picks the foot's content and whether the deal ribbon
 * shows, and without it the foot falls back to label chips. `onPress` goes to the frame, to the
 * title and, through the foot, to the ticket button as its `otherwise`.
 */
import { StyleSheet, View } from 'react-native';

import type { LabelEntry } from '@/rules/activity/cards';
import { Colors, Constants } from '@/theme';
import type { Activity } from '@/types/activity';

import { RemoteImage } from '../kit/RemoteImage';
import { BookingButton, ShareAndFavorite, TicketLinkButton, type ShareAndFavoriteProps } from './buttons';
import { CardFrame, CardNote, CardTitle, type CardProps } from './CardFrame';
import { AUHLabel, LabelChips, RatingLabel, TextLabel } from './labels';
import { dealPriceOf, DealRibbon, TavoDealPriceLabel } from './offers';

type Props = CardProps &
  ShareAndFavoriteProps & {
    /** Absent for a vendor. */
    activity?: Activity;
    dates?: string | null;
    /**
     * These show only when the foot has no button to offer.
     */
    labels?: readonly LabelEntry[];
    deal?: string | false;
    /** Puts the card in a raised box, as high as its row. */
    border?: boolean;
  };

/**
 * The order of the tests matters: a ticket link wins even when `book_now` is set. The second test
 * also catches a vendor, whose `activity` is undefined, so the lines below it can read the record
 * freely.
 */
function Foot({ activity, labels, onPress }: Props) {
  if (activity?.ticket_url) return <TicketLinkButton activity={activity} otherwise={onPress} />;
  if (!activity?.book_now) return <LabelChips labels={labels} />;
  // An activity with `book_now` of 'tavo' and no `reserve_out_id` gets the price under its button;
  // with a `reserve_out_id` it gets the button alone.
  const hasOnePrice = !activity.reserve_out_id && activity.book_now !== 'booking_platform';
  return (
    <>
      <BookingButton activity={activity} />
      {hasOnePrice && <TavoDealPriceLabel data={dealPriceOf(activity)} />}
    </>
  );
}

/** The landscape card of a row that scrolls sideways. */
export function LargeCard(props: Props) {
  // The frame is hidden from screen readers, so the title needs the same `onPress`, or they could
  // not open the card.
  const { activity, label, rating, deal, auh, border, onPress } = props;
  // 'tavo' is enough by itself, while 'rayna' also needs `has_deal`. For a vendor this is false,
  // so a `deal` text passed with one is not drawn.
  const isOnSale = activity?.book_now === 'tavo' || (activity?.book_now === 'rayna' && activity.has_deal);
  return (
    <CardFrame onPress={onPress} style={[styles.card, border && styles.box]}>
      <View style={styles.pictureBox}>
        <View style={styles.clip}>
          <RemoteImage uri={props.source} style={StyleSheet.absoluteFill} />
          {!!label && <TextLabel title={label} style={styles.label} />}
          {!!rating && <RatingLabel stars={rating} style={styles.rating} />}
          {!!deal && isOnSale && <DealRibbon title={deal} />}
        </View>
        {auh?.visible && <AUHLabel position={auh.position} />}
        <View style={styles.corner}>
          <ShareAndFavorite {...props} />
        </View>
      </View>
      <View style={border ? styles.boxedBody : styles.body}>
        <CardTitle title={props.title} new={props.new} lines={2} onPress={onPress} />
        <CardNote>{props.location}</CardNote>
        <CardNote>{props.dates}</CardNote>
        <View style={styles.foot}>
          <Foot {...props} />
        </View>
      </View>
    </CardFrame>
  );
}

/**
 * On a screen 360 wide the card comes to 144, and `minWidth` lifts a boxed one to 160. Only `clip`
 * cuts off what overflows, so the corner buttons and the AUH label, which lie outside it, stay
 * whole.
 */
const styles = StyleSheet.create({
  card: { width: 0.4 * Constants.width, margin: 5 },
  box: {
    minWidth: 160,
    borderRadius: 4,
    backgroundColor: Colors.light,
    boxShadow: `0 2px 8px ${Colors.shadow}`,
  },
  pictureBox: { aspectRatio: 202 / 110 },
  clip: { flex: 1, borderRadius: 4, overflow: 'hidden' },
  label: { margin: 10 },
  rating: { position: 'absolute', start: 10, bottom: 10 },
  corner: { position: 'absolute', top: 8, end: 8 },
  body: { paddingTop: 10 },
  boxedBody: { minHeight: 140, padding: 10 },
  foot: { alignItems: 'flex-start', gap: 4, marginTop: 8 },
});
