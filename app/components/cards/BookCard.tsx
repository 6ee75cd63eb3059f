/*
 * Draws the cards of a home row: a picture with chips and marks on it, and a title, place and
 * price beneath. `BookCard` and `BookCardNew` are thin wrappers round `Card`, which tells them
 * apart by `compact`. `Card` first sorts out adverts, which go to `AdsBanner`; after that
 * `Picture` and the price code can count on the fields of an activity. A video isn't played here,
 * its address goes to `handleVideoModal`.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { videoOf } from '@/rules/activity/cards';
import { homeCardPicture } from '@/rules/pictures';
import { truncateString } from '@/rules/text/truncate';
import { Colors, Constants, Fonts } from '@/theme';
import type { Activity } from '@/types/activity';
import type { BucketEntry } from '@/types/home';

import { AdsBanner } from '../feed/AdsBanner';
import { Glyph } from '../kit/Glyph';
import { RemoteImage } from '../kit/RemoteImage';
import { PlayButton } from './buttons';
import { CardFrame, CardNote, CardTitle, type CardProps } from './CardFrame';
import { AUHLabel, RatingLabel, TextLabel } from './labels';
import { CashbackChip, dealPriceOf, PromoCodeChip, TavoDealPriceLabel } from './offers';

type Props = CardProps & {
  /** An activity, a vendor or an advert. */
  activity: BucketEntry;
  /**
   * Without it no play button is drawn, even if the activity has a video.
   */
  handleVideoModal?: (url: string) => void;
  disablePricing?: boolean;
};

function Picture({ activity, source, label, rating, auh, handleVideoModal }: Props & { activity: Activity }) {
  const video = videoOf(activity);
  // `book_now` wins over the label, so at most one of the two chips appears. An empty `label`
  // would end up here as a bare string, which React Native doesn't accept inside a `View`; the `||
  // null` below prevents that.
  const chip = activity.book_now ? (
    <TextLabel type="buy" title={t('activity.buy')} />
  ) : (
    label && <TextLabel title={label} />
  );
  // The download mark appears only if there is no video, so it never stands beside the play
  // button. When the AUH label is visible, the marks move from 4 to 32 off the end edge.
  return (
    <View style={styles.pictureBox}>
      <RemoteImage uri={source && homeCardPicture(source, Constants.width)} style={styles.picture} />
      <View style={styles.chips}>
        {chip || null}
        <CashbackChip activity={activity} />
        <PromoCodeChip activity={activity} />
      </View>
      {!!rating && <RatingLabel stars={rating} style={styles.rating} />}
      {auh?.visible && <AUHLabel position={auh.position} />}
      <View style={[styles.marks, auh?.visible && styles.aboveMarker]}>
        {!!activity.annex_pdf_url && !video && (
          <View style={styles.document}>
            <Glyph name="download" size={16} color={Colors.light} />
          </View>
        )}
        {video && handleVideoModal && <PlayButton onPress={() => handleVideoModal(video)} />}
      </View>
    </View>
  );
}

function Card({ compact, ...props }: Props & { compact?: boolean }) {
  const { activity, title, disablePricing, onPress } = props;
  // Has to come before the price is worked out: this return is what narrows the entry to an
  // activity. `kind` and `regions` follow the spread and so replace the advert's own.
  if (activity.isBanner) return <AdsBanner type="card" ad={{ ...activity, kind: 'slider', regions: ['-'] }} />;
  // Worked out once for two uses: it feeds the price label and decides whether a compact card
  // names its place.
  const price = dealPriceOf(activity);
  const hasPrice = !!(price.show || price.old);
  // The body's least height is 95, or 70 when compact, less 20 without pricing: 75 and 50. The
  // taller card cuts its title at 30 characters, while the compact one passes it whole and relies
  // on the limit of two lines.
  return (
    <CardFrame testID="home-card" onPress={onPress} style={styles.card}>
      <Picture {...props} activity={activity} />
      <View style={[styles.body, { minHeight: (compact ? 70 : 95) - (disablePricing ? 20 : 0) }]}>
        <CardTitle
          title={title}
          shown={compact ? title : truncateString(title, 30)}
          new={props.new}
          lines={2}
          onPress={onPress}
          style={styles.title}
        />
        {compact && !hasPrice && <CardNote>{props.location}</CardNote>}
        {!compact && !!activity.location_name && (
          <View style={styles.place}>
            <Glyph name="map-pin" size={12} color={Colors.assertive} />
            <CardNote>{truncateString(activity.location_name, 20)}</CardNote>
          </View>
        )}
        {!disablePricing && <TavoDealPriceLabel data={price} style={styles.prices} />}
      </View>
    </CardFrame>
  );
}

/** The card of the main home's rows. */
export const BookCard = (props: Props) => <Card {...props} />;

/** A lower card, which names its place only when it has no price. */
export const BookCardNew = memo(function BookCardNew(props: Props) {
  // `memo` compares the props one by one, so a caller that passes a new `onPress` function on each
  // render gains nothing from it.
  return <Card {...props} compact />;
});

/**
 * Two fifths of the screen, but at least 160: a width of 430 gives 172, while 375 would give 150
 * and is raised to 160. The picture's height follows in the ratio 202 to 110, which is about 87
 * for a card of 160.
 */
const WIDTH = Math.max(0.4 * Constants.width, 160);

/**
 * The automatic top margin of `prices` pushes the price to the bottom of the body, however short
 * the title is.
 */
const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    margin: 5,
    borderRadius: 8,
    backgroundColor: Colors.light,
    boxShadow: `0 1px 6px ${Colors.shadow}`,
  },
  pictureBox: { height: (WIDTH / 202) * 110 },
  picture: { ...StyleSheet.absoluteFill, borderTopStartRadius: 8, borderTopEndRadius: 8, overflow: 'hidden' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 2, padding: 6 },
  rating: { position: 'absolute', start: 6, bottom: 6 },
  marks: { position: 'absolute', end: 4, bottom: 4 },
  aboveMarker: { end: 32 },
  document: { margin: 2, padding: 4, borderRadius: 4, backgroundColor: Colors.assertive },
  body: { flexGrow: 1, gap: 2, padding: 8 },
  title: { fontSize: Fonts.xs, lineHeight: 17 },
  place: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  prices: { marginTop: 'auto', flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'flex-end' },
});
