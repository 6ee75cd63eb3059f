/*
 * Turns one item of a horizontal row into the tile for its type: an activity, a video or an
 * advert. The item's type picks the component, and each takes its share of `item_data`. The tiles
 * share the box style of `OfferTile`, which keeps them alike in a row.
 */
import { memo } from 'react';

import { Constants } from '@/components';
import { Segment } from '@/services/analytics';
import { openActivity } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { imageKitSource } from '@/services/pictures';
import type { FeedActivity, FeedAd, FeedVideo as Video, RowItem } from '@/types/feed';

import { AdvertTile, feedLook } from '../shared/feedParts';
import { FeedVideo } from '../shared/FeedVideo';
import { OfferTile, tile } from '../shared/OfferTile';

function ActivityBucketNew({ activity }: { activity: FeedActivity }) {
  const nav = useNav();
  const { activity_id: id, name, location } = activity;

  // Serves both the tile and its booking button, so either one sends the same report and opens the
  // same activity.
  function select() {
    void Segment.track('ActivitySelected', { id, name, location, source: 'home' });
    openActivity(nav, { id });
  }

  // The picture is requested at 95% of the screen's width: 380 for a width of 400.
  return (
    <OfferTile
      picture={imageKitSource(activity.image_url, 'Activity', 0.95 * Constants.width)}
      name={name}
      place={location}
      price={activity.new_price}
      oldPrice={activity.old_price}
      priceForm="grouped"
      rating={activity.rate}
      onPress={select}
      onBook={select}
    />
  );
}

const AdItem = ({ ad }: { ad: FeedAd }) => (
  <AdvertTile
    ad={ad}
    picture={imageKitSource(ad.image_url, 'ad_1', Constants.width)}
    report={{ link: ad.link, home: 'Horizontal Home' }}
    style={[tile.box, feedLook.card]}
  />
);

const HomeVideoItem = ({ data }: { data: Video }) => <FeedVideo link={data.video_url} style={tile.box} />;

/**
 * `memo` spares the tiles already drawn when their row renders again with the same item objects.
 */
export const RowTile = memo(function RowTile({ item }: { item: RowItem }) {
  // An item without data draws nothing, and the branches below can rely on `item_data`.
  if (!item.item_data) return null;
  if (item.type === 'Activity') return <ActivityBucketNew activity={item.item_data} />;
  // Whatever is neither an activity nor a video is drawn as an advert, so a new item type needs
  // its own case before this.
  return item.type === 'video' ? <HomeVideoItem data={item.item_data} /> : <AdItem ad={item.item_data} />;
});
