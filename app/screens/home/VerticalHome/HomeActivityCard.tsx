/*
 * Draws one activity of the feed as a card with picture, name, stars, location, badge and prices.
 * The badge is worked out from the activity's flag by badgeOf and drawn by Badge. A press reports
 * the choice to two trackers and then opens the activity.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import {
  Animation,
  Animations,
  Colors,
  Constants,
  Fonts,
  Glyph,
  RemoteImage,
  Stars,
  Text,
  Touchable,
} from '@/components';
import { t } from '@/i18n';
import { amountOf } from '@/rules/money';
import { starsOf } from '@/rules/search/results';
import { Segment, trackContentView } from '@/services/analytics';
import { openActivity } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { imageKitSource } from '@/services/pictures';
import { UserStore } from '@/stores';
import type { FeedActivity } from '@/types/feed';

import { Fact } from '../shared/Fact';
import { feedLook } from '../shared/feedParts';
import { item, ITEM_WIDTH } from './look';

/**
 * Turns the flag into a text and, for two of the flags, an animation. A Trending flag with value
 * 120 starts with "+120", a Nearby flag with value 5 with "< 5". An unknown or absent flag gives
 * null.
 */
function badgeOf({ flag, flag_value }: FeedActivity) {
  // Keeps the word "null" or "undefined" out of the texts built below.
  const value = flag_value ?? '';
  switch (flag) {
    case 'Trending':
      return {
        animation: Animations.trending,
        text: `+${value} ${t('shared.purchase_last_month', { count: flag_value })}`,
      };
    case 'Nearby':
      return { animation: Animations.nearby, text: `< ${value} ${t('shared.distance_away')}` };
    case 'Cashback':
      // With no animation in the result, Badge falls back to the wallet glyph.
      return { text: `${UserStore.priceText(flag_value, 'asSent')} ${t('activity.cashbackPlain')}` };
    default:
      return null;
  }
}

const Badge = observer(function Badge({ activity }: { activity: FeedActivity }) {
  const badge = badgeOf(activity);
  // The row is drawn even when there is no badge, because its flex pushes the prices to the far
  // end of the card.
  return (
    <View style={[styles.row, styles.badge]}>
      {badge?.animation ? (
        <Animation source={badge.animation.src} style={styles.animation} />
      ) : (
        badge && <Glyph name="wallet" color={Colors.positive} />
      )}
      <Text style={styles.badgeText}>{badge?.text}</Text>
    </View>
  );
});

type Props = { activity: FeedActivity; index: number };

export const HomeActivityCard = observer(function HomeActivityCard({ activity, index }: Props) {
  const nav = useNav();
  const { activity_id, name, old_price, new_price } = activity;

  function select() {
    const viewed = { activity_id, activity_name: name, source: 'home' };
    // Segment gets a copy, so the object passed to trackContentView is not shared with it. The
    // call is not awaited, and opening the activity does not wait for it.
    void Segment.track('activitySelected', { ...viewed });
    trackContentView(viewed);
    openActivity(nav, { id: activity_id });
  }

  // The first card's top margin of 10 comes last in the style array and so replaces the usual GAP.
  // For the prices, the double negation matters: a bare 0 from amountOf would be rendered as a
  // child outside a Text, which React Native rejects. A price whose amount is 0 is left out.
  return (
    <Touchable testID="feed-card" onPress={select} style={[item.box, feedLook.card, index === 0 && styles.first]}>
      <RemoteImage uri={imageKitSource(activity.image_url, 'Activity', ITEM_WIDTH)} style={styles.picture} />
      <View style={styles.content}>
        <View style={styles.row}>
          <Text style={styles.name}>{name}</Text>
          <Stars rating={starsOf(activity.rate)} size={10} />
        </View>
        <Fact glyph="location-pin" text={activity.location} />
        <View style={styles.row}>
          <Badge activity={activity} />
          <View style={styles.prices}>
            {!!amountOf(old_price) && <Text style={feedLook.oldPrice}>{UserStore.priceText(old_price, 'asSent')}</Text>}
            {!!amountOf(new_price) && <Text style={feedLook.price}>{UserStore.priceText(new_price, 'asSent')}</Text>}
          </View>
        </View>
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  first: { marginTop: 10 },
  picture: { height: 0.2 * Constants.height, borderRadius: 10, overflow: 'hidden' },
  content: { gap: 4, paddingHorizontal: 0.03 * Constants.width, paddingVertical: 0.01 * Constants.height },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flex: 1, fontSize: 14, fontWeight: 'bold', color: Colors.dark },
  badge: { flex: 1 },
  animation: { width: 30, height: 30 },
  badgeText: { flexShrink: 1, fontSize: Fonts.s, color: Colors.positive },
  prices: { alignItems: 'flex-end' },
});
