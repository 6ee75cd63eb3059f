/*
 * Draws a bucket of the home feed as a titled strip of cards, in which adverts may stand between
 * activities. The two exported rows differ by a `home` value, which travels down to the card,
 * where it sets the look and marks the analytics event.
 */
import { Colors, Constants, Icon } from '@/components';
import { viewedOf } from '@/rules/activity/contentView';
import { variantCardPicture } from '@/rules/home/olderHomes';
import { listOf } from '@/rules/records';
import { Segment, trackContentView } from '@/services/analytics';
import { openActivity } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import type { Activity } from '@/types/activity';
import type { Bucket, BucketEntry } from '@/types/home';

import { CardStrip } from '../shared/CardStrip';
import { OfferTile, tile } from '../shared/OfferTile';
import { Section } from '../shared/Section';
import { AdvertPicture } from './AdvertPicture';

type Variant = { home: 'homeA' | 'homeB' };

function Card({ activity, home }: Variant & { activity: Activity }) {
  const nav = useNav();
  // Home B shows a heart and does not put the stars first; home A does the reverse.
  const isB = home === 'homeB';

  // Reports before it opens the activity. Segment also gets the `home` variant, the content view
  // does not. The book button below opens the same activity without these two reports.
  function select() {
    const viewed = { ...viewedOf(activity), deal: activity.has_deal, source: 'home' };
    void Segment.track('activitySelected', { ...viewed, home });
    trackContentView(viewed);
    openActivity(nav, activity);
  }

  return (
    <OfferTile
      picture={variantCardPicture(activity.attachment, Constants.width)}
      name={activity.name}
      mark={isB && <Icon icon="heart_outline" size={20} tint={Colors.stabledark} />}
      place={activity.location_name}
      price={activity.price}
      oldPrice={activity.original_price}
      priceForm="asSent"
      rating={activity.average_rating}
      starsFirst={!isB}
      button={activity.book_now_button}
      onPress={select}
      onBook={() => openActivity(nav, activity)}
    />
  );
}

function ActivityBucket({ bucket, home }: Variant & { bucket: Bucket }) {
  // `isBanner` tells the two kinds of entry apart, and the type narrows with it. An advert takes
  // the tile's own box style, to sit in the strip like a card.
  const draw = (entry: BucketEntry) =>
    entry.isBanner ? <AdvertPicture ad={entry} style={tile.box} /> : <Card activity={entry} home={home} />;
  return (
    <Section title={bucket.name}>
      <CardStrip data={listOf(bucket.activities)} first={3} draw={draw} />
    </Section>
  );
}

/**
 * Defined once at module level, so their identity holds between renders and they can serve as row
 * components.
 */
export const ActivityBucketA = ({ bucket }: { bucket: Bucket }) => <ActivityBucket bucket={bucket} home="homeA" />;
export const ActivityBucketB = ({ bucket }: { bucket: Bucket }) => <ActivityBucket bucket={bucket} home="homeB" />;
