/*
 * Offers three ways to show a bucket: small cards, large cards, or a single video. The two card
 * rows share `Row` and `Card` and differ in their `draw` function, which treats adverts apart from
 * activities. The video variant ignores the bucket's activities and plays its `item`, with the
 * playing state held here and not in the player.
 */
import { observer } from 'mobx-react-lite';
import { useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors, Constants, Fonts, Icon, RemoteImage, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { device } from '@/platform/device';
import { figureText } from '@/rules/money';
import { listOf } from '@/rules/records';
import { openActivity } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { UserStore } from '@/stores';
import type { Activity } from '@/types/activity';
import type { Bucket, BucketEntry } from '@/types/home';

import { CardStrip } from '../shared/CardStrip';
import { feedLook } from '../shared/feedParts';
import { Player } from '../shared/Player';
import { Section } from '../shared/Section';

/**
 * A plain picture without a handler: a tap on it inside a card counts as a tap on the card. It is
 * placed absolutely, so it takes no room from the texts.
 */
const Heart = () => <Icon icon="heart_outline" size={25} style={styles.heart} />;

/**
 * An observer because the price text comes from `UserStore` during the render.
 */
const Card = observer(function Card({ activity, isLarge }: { activity: Activity; isLarge?: boolean }) {
  const nav = useNav();
  const { name, price, original_price } = activity;
  // `isLarge` changes the size, the picture's source and the name's font together. Without a
  // price, or with 0, the whole price line goes, the old price included. The old price is
  // formatted by `figureText` and the current one by the store.
  return (
    <Touchable
      onPress={() => openActivity(nav, activity)}
      style={[feedLook.card, styles.card, isLarge ? styles.large : styles.small]}
    >
      <RemoteImage
        uri={isLarge ? activity.attachment_large : activity.attachment}
        style={{ height: isLarge ? 0.18 * Constants.height : 135 }}
      />
      <Heart />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={[styles.name, isLarge && styles.largeName]}>
          {name}
        </Text>
        {!!price && (
          <View style={styles.prices}>
            {!!original_price && <Text style={feedLook.oldPrice}>{figureText(original_price, 'asSent')}</Text>}
            <Text style={feedLook.price}>{UserStore.priceText(price, 'asSent')}</Text>
          </View>
        )}
      </View>
    </Touchable>
  );
});

/**
 * The bucket's activities pass through `listOf` before they reach the strip; `draw` then decides
 * on the card for each entry.
 */
function Row({ bucket, draw }: { bucket: Bucket; draw: (entry: BucketEntry) => ReactElement }) {
  return (
    <Section title={bucket.name}>
      <CardStrip data={listOf(bucket.activities)} draw={draw} />
    </Section>
  );
}

/** An advert among its cards opens the bucket, not its own link. */
export function TavoSmallBucket({ bucket }: { bucket: Bucket }) {
  const { open } = useNav();
  // `isBanner` also tells the types apart: only an entry without it may be passed to `Card` as an
  // activity.
  const draw = (entry: BucketEntry) =>
    entry.isBanner ? (
      <Touchable
        aria-label={bucket.name || t('a11y.advert')}
        onPress={() => open('ActivityFlow', { screen: 'Bucket', params: { id: bucket.id } })}
        style={[styles.card, styles.smallAdvert]}
      >
        <RemoteImage uri={entry.image} style={StyleSheet.absoluteFill} />
      </Touchable>
    ) : (
      <Card activity={entry} />
    );
  return <Row bucket={bucket} draw={draw} />;
}

/**
 * Adverts here are plain views that open nothing. They carry the heart as the cards do, drawn
 * after the picture so that it lies on top.
 */
export function TavoLargeBucket({ bucket }: { bucket: Bucket }) {
  const draw = (entry: BucketEntry) =>
    entry.isBanner ? (
      <View style={[styles.card, styles.large]}>
        <RemoteImage uri={entry.image} style={StyleSheet.absoluteFill} />
        <Heart />
      </View>
    ) : (
      <Card isLarge activity={entry} />
    );
  return <Row bucket={bucket} draw={draw} />;
}

export function TavoVideoBucket({ bucket }: { bucket: Bucket }) {
  // Playback starts by itself on Android; on other systems it waits for the first toggle.
  const [isPlaying, setPlaying] = useState(device.os === 'android');
  // Kept apart from `isPlaying`: the end of the video sets only this flag, and a replay only
  // clears it. The playing state is thus the same before and after a replay.
  const [hasEnded, setEnded] = useState(false);
  return (
    <View>
      <Player
        link={bucket.item}
        isPlaying={isPlaying}
        hasEnded={hasEnded}
        onToggle={() => setPlaying(!isPlaying)}
        onEnd={() => setEnded(true)}
        onReplay={() => setEnded(false)}
        style={styles.video}
      />
      <Text style={styles.caption}>Fun Videos</Text>
    </View>
  );
}

/**
 * On a screen 400 wide by 800 high a small card is 200 wide, a small advert 256 and a large card
 * 360. A large card is at least 168 high, of which its picture takes 144. The adverts' pictures
 * are laid absolutely and add no height, so these least heights are what gives an advert its size.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, margin: 5, borderRadius: 10, overflow: 'hidden' },
  small: { width: 0.5 * Constants.width, minHeight: 202 },
  smallAdvert: { width: 0.64 * Constants.width, minHeight: 202 },
  large: { width: 0.9 * Constants.width, minHeight: 0.21 * Constants.height },
  heart: { position: 'absolute', top: 10, end: 10 },
  texts: { gap: 4, padding: 10 },
  name: { fontSize: Fonts.xs, color: Colors.dark },
  largeName: { fontSize: 14 },
  prices: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  video: { height: 0.2 * Constants.height },
  caption: { paddingHorizontal: 15, paddingVertical: 8, fontSize: Fonts.l, fontWeight: 'bold', color: Colors.dark },
});
