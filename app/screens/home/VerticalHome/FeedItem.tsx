/*
 * Chooses the component that draws a feed entry by the entry's type. Activities, videos and
 * adverts are handed only their item_data, while carousels and packages get the whole entry. Since
 * the component is memoised, it draws again only when the entry object or the index changes.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { Constants } from '@/components';
import type { FeedAd, FeedVideo as Video, HomeItem } from '@/types/feed';

import { AdvertTile } from '../shared/feedParts';
import { FeedVideo } from '../shared/FeedVideo';
import { CollectionsCarousel, TrendingCarousel } from './carousels';
import { ExclusivePackageCard } from './ExclusivePackageCard';
import { HomeActivityCard } from './HomeActivityCard';
import { item } from './look';

/**
 * The keys must equal the feed's advert types, because entry.type is used directly as the size.
 * The share is a part of the window height: at 800, ad_1 is 280 high and ad_2 is 192.
 */
const ADVERTS = { ad_1: { type: 'ad-1', share: 0.35 }, ad_2: { type: 'ad-2', share: 0.24 } };

function AdsItem({ data, size }: { data: FeedAd; size: keyof typeof ADVERTS }) {
  const { type, share } = ADVERTS[size];
  const style = [item.box, { height: share * Constants.height }];
  return <AdvertTile ad={data} picture={data.image_url} report={{ type, home: 'Vertical Home' }} style={style} />;
}

const VideoItem = ({ data }: { data: Video }) => (
  <FeedVideo link={data.itemData?.videoURL} style={[item.box, styles.video]} />
);

export const FeedItem = memo(function FeedItem({ entry, index }: { entry: HomeItem; index: number }) {
  if (!entry.item_data) return null;
  switch (entry.type) {
    case 'Activity':
      return <HomeActivityCard activity={entry.item_data} index={index} />;
    case 'video':
      return <VideoItem data={entry.item_data} />;
    case 'ad_1':
    case 'ad_2':
      return <AdsItem data={entry.item_data} size={entry.type} />;
    case 'trending':
      return <TrendingCarousel data={entry} />;
    case 'collections':
      return <CollectionsCarousel data={entry} />;
    case 'package':
      return <ExclusivePackageCard data={entry} />;
    // An entry of an unknown type draws nothing, so a new kind from the feed leaves the others
    // intact.
    default:
      return null;
  }
});

const styles = StyleSheet.create({ video: { height: 0.26 * Constants.height, borderRadius: 20 } });
