/*
 * Draws a list row for an activity or a vendor, in an ordinary form and in one for packages. The
 * activity record drives the buttons, the deal, the cashback and promo chips and the featured
 * look; a vendor's row has just the texts, picture and labels its host passes. The package form
 * puts the stars where the buttons were, drops the row of chips that held them, and adds a line
 * with the distance and time.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/i18n';
import { isDealEligible, listButtonOf, videoOf, type LabelEntry } from '@/rules/activity/cards';
import { Colors, Fonts } from '@/theme';
import type { Activity } from '@/types/activity';

import { RemoteImage } from '../kit/RemoteImage';
import { Text } from '../kit/Text';
import { BookingButton, DocumentButton, PlayButton, TicketLinkButton } from './buttons';
import { CardFrame, CardNote, CardTitle, listRow, type CardProps } from './CardFrame';
import { AUHLabel, LabelChips, RatingLabel, TextLabel } from './labels';
import { CashbackChip, dealPriceOf, DealRibbon, PromoCodeChip, TavoDealPriceLabel } from './offers';

export type SearchCardProps = CardProps & {
  /** Absent for a vendor. */
  activity?: Activity;
  labels?: readonly LabelEntry[];
  deal?: string | false;
  excerpt?: string | null;
  /**
   * Drawn in package mode only, alone or after the distance.
   */
  when?: string | null;
  /**
   * In kilometres, for package mode only. Zero counts as absent.
   */
  distance?: number | null;
  /** In a package nothing is bought from the card. */
  mode?: 'packages';
  /**
   * Leaves out the line under the row. A featured row has no such line, so there it changes
   * nothing.
   */
  last?: boolean;
  /** Without it there is no video button. */
  handleVideoModal?: (url: string) => void;
  /**
   * Applied after the row's own styles, so it wins over them.
   */
  cardStyleOverrides?: StyleProp<ViewStyle>;
};

/**
 * Asks for an activity, unlike the card's props, so the card must test for one before drawing
 * this.
 */
function Actions({ activity, onPress, handleVideoModal }: SearchCardProps & { activity: Activity }) {
  // One value picks the button, so the link and the booking button never appear together. The
  // document and video buttons are tested separately and can join either.
  const button = listButtonOf(activity);
  const video = videoOf(activity);
  return (
    <>
      {button === 'link' && <TicketLinkButton activity={activity} otherwise={onPress} />}
      {button === 'book' && <BookingButton activity={activity} />}
      {!!activity.annex_pdf_url && <DocumentButton activity={activity} url={activity.annex_pdf_url} />}
      {video && handleVideoModal && <PlayButton onPress={() => handleVideoModal(video)} />}
    </>
  );
}

/** The row of every list of activities or vendors. */
export function SearchCard(props: SearchCardProps) {
  const { activity, label, deal, auh, rating, distance, when, onPress } = props;
  const inPackage = props.mode === 'packages';
  // The presence of the field decides, not its value.
  const isFeatured = activity?.isFeature !== undefined;
  // The rule is told whether there is a deal text, not what it says. The ribbon still tests the
  // text itself, and the price label tests `price.show`.
  const isEligible = !!activity && isDealEligible(activity, !!deal);
  const price = isEligible ? dealPriceOf(activity) : undefined;
  // Made once because it has two possible places: the column of buttons in a package, the chips
  // otherwise. Testing the type lets a rating of 0 through, where a test for truth would drop it;
  // `false` or no rating draws nothing.
  const stars = typeof rating === 'number' && <RatingLabel stars={rating} style={styles.stars} />;
  // With a distance of 3 and a `when` of 'Today' the last line reads '3 km away - Today'; with a
  // distance of 0 it reads 'Today'.
  return (
    <CardFrame
      testID="result"
      onPress={onPress}
      style={[listRow.card, isFeatured ? styles.featured : !props.last && listRow.ruled, props.cardStyleOverrides]}
    >
      <View style={listRow.pictureBox}>
        <View style={styles.clip}>
          <RemoteImage uri={props.source} style={StyleSheet.absoluteFill} />
          {!!label && <TextLabel title={label} style={styles.label} />}
          {!!deal && isEligible && <DealRibbon title={deal} />}
        </View>
        {auh?.visible && <AUHLabel position={auh.position} />}
      </View>
      <View style={styles.body}>
        <View style={styles.titleRow}>
          <View style={styles.titles}>
            <CardTitle title={props.title} new={props.new} lines={2} onPress={onPress} />
            <CardNote lines={2}>{props.location}</CardNote>
          </View>
          <View style={styles.actions}>
            {inPackage ? stars : activity && <Actions {...props} activity={activity} />}
            {isFeatured && <Text style={styles.badge}>{t('labels.feature')}</Text>}
          </View>
        </View>
        <CardNote lines={3}>{props.excerpt}</CardNote>
        {!!price?.show && <TavoDealPriceLabel data={price} />}
        {!inPackage && (
          <View style={[styles.chips, styles.wrapping]}>
            {stars}
            {activity && <CashbackChip activity={activity} />}
            {activity && <PromoCodeChip activity={activity} />}
          </View>
        )}
        <View style={styles.chips}>
          <LabelChips labels={props.labels} />
        </View>
        {inPackage && <CardNote>{distance ? `${distance} km away - ${when ?? ''}` : when}</CardNote>}
      </View>
    </CardFrame>
  );
}

/**
 * The featured margin of 7 and padding of 8 add up to the 15 that `listRow.card` has as its
 * margin, so the content of featured and ordinary rows lines up. Change them together.
 */
const styles = StyleSheet.create({
  featured: {
    marginHorizontal: 7,
    marginVertical: 7,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: Colors.light,
    boxShadow: `0 2px 8px ${Colors.shadow}`,
  },
  clip: { flex: 1, borderRadius: 4, overflow: 'hidden' },
  label: { margin: 10 },
  body: { flex: 1, gap: 4 },
  titleRow: { flexDirection: 'row', gap: 8 },
  titles: { flex: 1, gap: 2 },
  actions: { alignItems: 'flex-end', gap: 6 },
  badge: {
    paddingHorizontal: 8,
    fontSize: Fonts.x9s,
    lineHeight: 16,
    fontWeight: 'bold',
    color: Colors.light,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Colors.badgeRed,
  },
  stars: { marginStart: -4 },
  chips: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  wrapping: { flexWrap: 'wrap' },
});
