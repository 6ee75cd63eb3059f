/*
 * Draws static promotional artwork from theme images: a ranking banner with numbered steps, a
 * single photo, and a sideways-scrolling strip of cards. The components take no props and set no
 * tap handlers. Their sizes derive from `Constants.width`, and the shared `rounded` style clips
 * their corners.
 */
import { Image } from 'expo-image';
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Animations, Colors, Constants, Fonts, Images } from '@/theme';

import { Animation } from '../kit/Animation';
import { Text } from '../kit/Text';

export function TopSales() {
  // The background comes first so that the steps and photo paint over it. Steps and photo share
  // the width 1 to 3, and a link precedes each step but the first.
  return (
    <View style={styles.ranking}>
      <Image alt="" source={Images.topSales.src} contentFit="fill" style={StyleSheet.absoluteFill} />
      <View style={styles.steps}>
        {[1, 2, 3].map((step) => (
          <Fragment key={step}>
            {step > 1 && <View style={styles.link} />}
            <View style={styles.step}>
              <Text style={styles.number}>{step}</Text>
            </View>
          </Fragment>
        ))}
      </View>
      <Image alt="" source={Images.topSalesPhoto.src} style={styles.rankingPhoto} />
    </View>
  );
}

export const TopSalesB = () => <Image alt="" source={Images.topSalesPhoto.src} style={styles.small} />;

/**
 * Used only as React keys, so they must stay unique; the number of entries sets the number of
 * cards.
 */
const WIDE_DEALS = ['Special Ramadan Deal', 'Special Ramadan Deal 2', 'Special Ramadan Deal 3'];

export function DealsCardWide() {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {WIDE_DEALS.map((description) => (
        <View key={description} style={styles.wide}>
          <Image alt="" source={Images.wideDealPhoto.src} style={StyleSheet.absoluteFill} />
          <Animation source={Animations.deals.src} style={styles.animation} />
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * Without the clipping, the filling images would show square corners past the radius.
 */
const rounded = { borderRadius: 12, overflow: 'hidden' } as const;

/**
 * At a `Constants.width` of 400 a wide card is 0.8 × 400 = 320 by 400 / 1350 × 540 = 160.
 */
const styles = StyleSheet.create({
  ranking: { ...rounded, flexDirection: 'row', alignSelf: 'center', width: 0.95 * Constants.width, height: 287 },
  steps: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  step: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 26,
    height: 26,
    borderRadius: 13,
    backgroundColor: Colors.assertive,
  },
  link: { width: 1, height: 40, backgroundColor: Colors.assertive },
  number: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.light },
  rankingPhoto: { flex: 3 },
  small: { ...rounded, width: 0.52 * Constants.width, height: 157 },
  strip: { gap: 12, paddingHorizontal: 16 },
  wide: { ...rounded, width: 0.8 * Constants.width, height: (Constants.width / 1350) * 540 },
  animation: { width: 70, height: 70 },
});
