/*
 * Draws one offer as a fixed-width tile: picture, name, place, prices and stars in one touchable
 * part, and a booking button below it. The parts are siblings, so a tap on the button does not
 * also count as a tap on the tile. Prices and ratings pass through the shared rules before they
 * are drawn, and the price text comes from `UserStore`, which is why the tile is an observer. The
 * box and the step between tiles are exported, so that a row can hold other content of the same
 * size.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors, Constants, Fonts, RemoteImage, Stars, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { amountOf, figureText } from '@/rules/money';
import { starsOf } from '@/rules/search/results';
import { truncateString } from '@/rules/text/truncate';
import { UserStore } from '@/stores';

import { Fact } from './Fact';
import { feedLook } from './feedParts';

/**
 * On a screen 400 wide a tile takes 0.65 * 400 = 260, and with a margin of 5 on both sides the
 * step is 270. A row that snaps or scrolls by tile depends on both numbers.
 */
const WIDTH = 0.65 * Constants.width;
const MARGIN = 5;

/** From one tile's start to the next one's. */
export const TILE_STEP = WIDTH + 2 * MARGIN;

type Figure = number | string | null;

type Props = {
  picture?: string | null;
  name?: string | null;
  /** Stands beside the name. */
  mark?: ReactNode;
  place?: string | null;
  /**
   * Left out, like the old price, when `amountOf` finds no amount or zero in it.
   */
  price?: Figure;
  oldPrice?: Figure;
  /**
   * Applies to both prices, so that they are written alike.
   */
  priceForm: 'asSent' | 'grouped';
  rating?: number | null;
  /**
   * Reverses the whole row: stars, the growing spacer, old price, price. The spacer keeps stars
   * and prices at opposite ends either way.
   */
  starsFirst?: boolean;
  /**
   * An empty string falls back to the translated text too, because the choice is made with `||`.
   */
  button?: string | null;
  onPress: () => void;
  onBook: () => void;
};

/** An activity in a row of large tiles, with a button to book it. */
export const OfferTile = observer(function OfferTile({ price, oldPrice, priceForm, ...offer }: Props) {
  return (
    <View testID="feed-card" style={[tile.box, feedLook.card]}>
      <Touchable onPress={offer.onPress} style={styles.grows}>
        <RemoteImage uri={offer.picture} style={styles.picture} />
        <View style={styles.texts}>
          <View style={styles.heading}>
            <Text style={styles.name}>{truncateString(offer.name, 80)}</Text>
            {offer.mark}
          </View>
          <Fact glyph="location-pin" text={offer.place} />
          <View style={[styles.prices, offer.starsFirst && styles.reversed]}>
            {!!amountOf(price) && <Text style={feedLook.price}>{UserStore.priceText(price, priceForm)}</Text>}
            {!!amountOf(oldPrice) && <Text style={feedLook.oldPrice}>{figureText(oldPrice, priceForm)}</Text>}
            <View style={styles.grows} />
            <Stars rating={starsOf(offer.rating)} size={10} />
          </View>
        </View>
      </Touchable>
      <Touchable hitSlop={12} onPress={offer.onBook} style={styles.book}>
        <Text style={styles.bookText}>{offer.button || t('activity.book')}</Text>
      </Touchable>
    </View>
  );
});

/** Adverts and videos in such a row take the same box. */
export const tile = StyleSheet.create({
  box: { flexGrow: 1, width: WIDTH, maxWidth: WIDTH, minHeight: 250, margin: MARGIN, borderRadius: 20 },
});

const styles = StyleSheet.create({
  grows: { flexGrow: 1 },
  picture: { height: 190, borderTopStartRadius: 20, borderTopEndRadius: 20, overflow: 'hidden' },
  texts: { flexGrow: 1, gap: 4, padding: 12, paddingBottom: 4 },
  heading: { flexDirection: 'row', gap: 8 },
  name: { flex: 1, fontSize: Fonts.m, fontWeight: 'bold', color: Colors.dark },
  prices: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 30, marginTop: 'auto' },
  reversed: { flexDirection: 'row-reverse' },
  book: {
    justifyContent: 'center',
    minHeight: 27,
    margin: 12,
    marginTop: 0,
    borderRadius: 14,
    backgroundColor: Colors.assertive,
  },
  bookText: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.light, textAlign: 'center' },
});
