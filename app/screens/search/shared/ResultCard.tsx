/*
 * Lays out a search result as a picture beside its name, place, rating and price. The prices
 * arrive as finished strings, so choosing and formatting them is up to the caller. Location and
 * old price are left out when missing or empty.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Glyph, RemoteImage, Stars, Text, Touchable } from '@/components';
import { openActivity } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { starsOf } from '@/rules/search/results';
import { imageKitSource } from '@/services/pictures';
import type { SearchResultData } from '@/types/search';

const PICTURE = 112;
/**
 * Three pixels per point, enough for the densest common phone screens: 112 points ask for an image
 * of 336.
 */
const PICTURE_PIXELS = PICTURE * 3;

type Props = { data: SearchResultData; price: string; oldPrice?: string; onOpen?: () => void };

/** One result of the search and the categories tab. A tap opens its activity. */
export function ResultCard({ data, price, oldPrice, onOpen }: Props) {
  const nav = useNav();

  // `onOpen` runs before the navigation, so the caller can act while its own screen is still in
  // front. It isn't awaited, and if it throws, the activity doesn't open.
  function open() {
    onOpen?.();
    openActivity(nav, { id: data.activity_id });
  }

  return (
    <Touchable onPress={open} style={styles.card}>
      <RemoteImage uri={imageKitSource(data.image_url, 'Activity', PICTURE_PIXELS)} style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {data.name}
        </Text>
        {!!data.location && (
          <View style={styles.place}>
            <Glyph name="map-pin" size={12} color={Colors.positivedark} />
            <Text numberOfLines={1} style={styles.placeName}>
              {data.location}
            </Text>
          </View>
        )}
        <View style={styles.foot}>
          <Stars rating={starsOf(data.rate)} size={10} />
          <View style={styles.prices}>
            {!!oldPrice && <Text style={styles.oldPrice}>{oldPrice}</Text>}
            <Text style={styles.price}>{price}</Text>
          </View>
        </View>
      </View>
    </Touchable>
  );
}

/**
 * The card has a minimum height only, so large text can stretch it. In `foot`, the automatic top
 * margin pushes the row to the bottom of the card and the one in `prices` pushes the amounts to
 * the far end; a long price wraps below the stars. Start and end are used in place of left and
 * right, so the card mirrors in right-to-left languages.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    minHeight: PICTURE,
    marginHorizontal: 12,
    marginBottom: 12,
    borderRadius: 20,
    backgroundColor: Colors.light,
    boxShadow: `0 2px 10px ${Colors.shadow}`,
  },
  picture: { width: PICTURE, borderTopStartRadius: 20, borderBottomStartRadius: 20, overflow: 'hidden' },
  texts: { flex: 1, gap: 4, padding: 12 },
  name: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.dark },
  place: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  placeName: { flexShrink: 1, fontSize: Fonts.xs, color: Colors.royal },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 5, marginTop: 'auto' },
  prices: { flexDirection: 'row', alignItems: 'center', gap: 5, marginStart: 'auto' },
  oldPrice: { fontSize: Fonts.xs, color: Colors.royal, textDecorationLine: 'line-through' },
  price: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.assertive },
});
