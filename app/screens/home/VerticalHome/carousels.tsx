/*
 * Draws two carousels of the feed through one shared Carousel: trending activities with a rank
 * figure, and collections without. Each is a coloured band with a title above a pager of cards,
 * and a press on a card opens the activity with the entry's id. The wrappers differ only in title,
 * colour and ranking.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { Colors, Constants, FontFamily, Fonts, Pager, RemoteImage, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { listOf } from '@/rules/records';
import { openActivity } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { imageKitSource } from '@/services/pictures';
import type { CarouselEntry, CarouselItem } from '@/types/feed';

import { GAP, item } from './look';

/**
 * Serves both as the pager's item width and as the width passed for the pictures, so change it in
 * one place. A window of 390 gives 292.5, rounded to 293.
 */
const CARD_WIDTH = Math.round(0.75 * Constants.width);

/** A text takes one shadow only, so the outline is two of it. */
function Rank({ order }: { order?: number | null }) {
  // The first text gives the box its size, and the second lies over it by absolute position. Both
  // must show the same figure in the same font, or the two shadows would no longer surround one
  // shape.
  return (
    <View aria-hidden style={styles.rank}>
      <Text style={[styles.figure, { textShadowOffset: { width: -2, height: -2 } }]}>{order}</Text>
      <Text style={[styles.figure, styles.again, { textShadowOffset: { width: 2, height: 2 } }]}>{order}</Text>
    </View>
  );
}

type Props = { data: CarouselItem };

function Carousel({ data, title, color, isRanked }: Props & { title: string; color: string; isRanked?: boolean }) {
  const nav = useNav();
  const entries = listOf(data.item_data?.activities);
  // Without entries the whole band is dropped, so no title stands over an empty pager.
  if (entries.length === 0) return null;

  const card = (entry: CarouselEntry) => (
    <Touchable onPress={() => openActivity(nav, { id: entry.id })} style={styles.card}>
      <View>
        <RemoteImage
          uri={imageKitSource(entry.image_url, 'Collection', CARD_WIDTH)}
          contentFit={isRanked ? 'cover' : 'fill'}
          style={styles.picture}
        />
        {isRanked && <Rank order={entry.activity_order} />}
      </View>
      <Text numberOfLines={2} style={[styles.name, isRanked && styles.besideRank]}>
        {entry.activity_title}
      </Text>
    </Touchable>
  );
  // The colour stays solid over the first half of the band and then fades to the light one at the
  // lower edge, where the card names are.
  return (
    <LinearGradient colors={[color, Colors.light]} locations={[0.5, 1]} style={styles.band}>
      <Text role="heading" style={item.title}>
        {title}
      </Text>
      <Pager data={entries} renderItem={card} itemWidth={CARD_WIDTH} />
    </LinearGradient>
  );
}

export const TrendingCarousel = ({ data }: Props) => (
  <Carousel data={data} title={t('home.trendingNow')} color={Colors.positive} isRanked />
);

export const CollectionsCarousel = ({ data }: Props) => (
  <Carousel data={data} title={t('home.collectionsTitle')} color={Colors.assertive} />
);

/**
 * The rank hangs 42 below the picture, into the area of the name. It is a sibling of the picture,
 * so the picture's hidden overflow does not cut it, and the name's side margins of 40 leave it
 * room while keeping the text centred.
 */
const styles = StyleSheet.create({
  band: { marginTop: GAP, paddingTop: 0.03 * Constants.height, paddingBottom: 0.01 * Constants.height },
  card: { paddingHorizontal: 8 },
  picture: { height: 200, borderRadius: 15, overflow: 'hidden' },
  name: {
    minHeight: 36,
    marginTop: 10,
    fontSize: Fonts.m,
    fontWeight: 'bold',
    color: Colors.dark,
    textAlign: 'center',
  },
  besideRank: { marginHorizontal: 40 },
  rank: { position: 'absolute', bottom: -42, end: -4 },
  figure: {
    paddingHorizontal: 3,
    fontFamily: FontFamily.galindo,
    fontSize: 70,
    lineHeight: 90,
    color: Colors.assertive,
    textShadowColor: Colors.light,
    textShadowRadius: 1,
  },
  again: { position: 'absolute' },
});
