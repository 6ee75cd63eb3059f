import { observer } from 'mobx-react-lite';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors, Constants, Fonts, RemoteImage, Stars, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { amountOf, figureText } from '@/rules/money';
import { starsOf } from '@/rules/search/results';
import { truncateString } from '@/rules/text/truncate';
import { Segment } from '@/services/analytics';
import { openActivity } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { imageKitSource } from '@/services/pictures';
import { UserStore } from '@/stores';
import type { FeedActivity, FeedAd, FeedVideo as Video, RowItem } from '@/types/feed';

import { AdvertTile, feedLook, PlaceLine } from '../shared/feedParts';
import { FeedVideo } from '../shared/FeedVideo';

const WIDTH = 0.65 * Constants.width;
const MARGIN = 5;

/** From one tile's start to the next one's. */
export const TILE_STEP = WIDTH + 2 * MARGIN;

const ActivityBucketNew = observer(function ActivityBucketNew({ activity }: { activity: FeedActivity }) {
  const nav = useNav();
  const { activity_id: id, name, location, new_price, old_price } = activity;

  function select() {
    void Segment.track('ActivitySelected', { id, name, location, source: 'home' });
    openActivity(nav, { id });
  }

  return (
    <Touchable testID="feed-card" onPress={select} style={[styles.tile, feedLook.card]}>
      <RemoteImage
        uri={imageKitSource(activity.image_url, 'Activity', 0.95 * Constants.width)}
        style={styles.picture}
      />
      <View style={styles.content}>
        <Text style={styles.name}>{truncateString(name, 80)}</Text>
        <PlaceLine place={location} />
        <View style={styles.prices}>
          {!!amountOf(new_price) && <Text style={feedLook.price}>{UserStore.priceText(new_price, 'grouped')}</Text>}
          {!!amountOf(old_price) && <Text style={feedLook.oldPrice}>{figureText(old_price, 'grouped')}</Text>}
          <Stars rating={starsOf(activity.rate)} size={10} style={styles.stars} />
        </View>
        <View style={styles.book}>
          <Text style={styles.bookText}>{t('activity.book')}</Text>
        </View>
      </View>
    </Touchable>
  );
});

const AdItem = ({ ad }: { ad: FeedAd }) => (
  <AdvertTile
    ad={ad}
    picture={imageKitSource(ad.image_url, 'ad_1', Constants.width)}
    report={{ link: ad.link, home: 'Horizontal Home' }}
    style={[styles.tile, feedLook.card]}
  />
);

const HomeVideoItem = ({ data }: { data: Video }) => <FeedVideo link={data.video_url} style={styles.tile} />;

export const RowTile = memo(function RowTile({ item }: { item: RowItem }) {
  if (!item.item_data) return null;
  if (item.type === 'Activity') return <ActivityBucketNew activity={item.item_data} />;
  return item.type === 'video' ? <HomeVideoItem data={item.item_data} /> : <AdItem ad={item.item_data} />;
});

const styles = StyleSheet.create({
  tile: { width: WIDTH, minHeight: 250, margin: MARGIN, borderRadius: 20 },
  picture: { height: 190, borderTopStartRadius: 20, borderTopEndRadius: 20, overflow: 'hidden' },
  content: { flexGrow: 1, gap: 4, padding: 12 },
  name: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.dark },
  prices: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 30, marginTop: 'auto' },
  stars: { marginStart: 'auto' },
  book: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 27,
    borderRadius: 14,
    backgroundColor: Colors.assertive,
  },
  bookText: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.light },
});
