/*
 * Draws promotional cards: two banners that share one layout, and a photo card made for an
 * activity. A banner takes its button as children, so the layout knows nothing of what a press
 * does. The share banner passes the press to its owner, while the photo card reports it to
 * analytics. That card looks the same for any activity, which serves the report alone.
 */
import { Image } from 'expo-image';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/i18n';
import { viewedOf } from '@/rules/activity/contentView';
import { Segment, trackContentView } from '@/services/analytics';
import { Colors, Constants, Fonts, Images } from '@/theme';
import type { Activity } from '@/types/activity';

import { CardFrame } from '../cards/CardFrame';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

type PillProps = { title: string; onPress?: () => void; style?: StyleProp<ViewStyle> };

function Pill({ title, onPress, style }: PillProps) {
  // The pill is 29 high, and the slop of 8 on either side brings the height that takes a touch to
  // 45.
  return (
    <Touchable hitSlop={8} onPress={onPress} style={[styles.pill, style]}>
      <Text style={styles.pillTitle}>{title}</Text>
    </Touchable>
  );
}

type BannerProps = PropsWithChildren<{
  title: string;
  text: string;
  /** Red, with the picture at the end. */
  turned?: boolean;
  /**
   * Adds a margin on both sides of the text column.
   */
  inset?: boolean;
}>;

function Banner({ title, text, turned, inset, children }: BannerProps) {
  // The background is absolute and comes first, so it lies under the rest and takes no room in the
  // row. `turned` reverses the row's direction and leaves the children in order. The text is cut
  // after two lines.
  return (
    <View style={[styles.banner, turned && styles.turned]}>
      <Image alt="" source={(turned ? Images.dealsBGRed : Images.dealsBG).src} style={StyleSheet.absoluteFill} />
      <Image alt="" source={Images.shareDeal.src} contentFit="contain" style={styles.illustration} />
      <View style={[styles.column, inset && styles.inset]}>
        <Text style={styles.title}>{title}</Text>
        <Text numberOfLines={2} style={styles.text}>
          {text}
        </Text>
        {children}
      </View>
    </View>
  );
}

/** Invites to share an activity; only its button reacts. */
export function DealsCardB({ onPressSeeMore, reverse }: { onPressSeeMore: () => void; reverse?: boolean }) {
  // `reverse` only insets the text here: the banner keeps its colour and its order, unlike the
  // home one.
  return (
    <Banner title={t('shareActivity.shareCardTitle')} text={t('shareActivity.shareCardText')} inset={reverse}>
      <Pill title={t('shareActivity.shareCardButton')} onPress={onPressSeeMore} />
    </Banner>
  );
}

/** It stands for no activity, so a press has nothing to report. */
export function DealsCardHome({ reverse }: { reverse?: boolean }) {
  // Here `reverse` does both: it turns the banner red with the picture at the other end, and
  // insets the text.
  return (
    <Banner title="Don't Miss It" text="Get 50% Off" turned={reverse} inset={reverse}>
      <Pill title="See More" />
    </Banner>
  );
}

export function DealsCard({ deal }: { deal: Activity }) {
  function report() {
    // `deal` and `source` come after the spread, so they win over fields of the same name from
    // `viewedOf`.
    const viewed = { ...viewedOf(deal), deal: deal.has_deal, source: 'home' };
    // `track` gets a shallow copy, so a field it might set on that object wouldn't reach the
    // second report. Its result is dropped, and the second report doesn't wait for it.
    void Segment.track('activitySelected', { ...viewed });
    trackContentView(viewed);
  }
  return (
    <CardFrame onPress={report} style={styles.card}>
      <Image alt="" source={Images.dealPhoto.src} style={styles.photo} />
      <View style={styles.offer}>
        <Text style={styles.offerTitle}>{"Don't Miss It"}</Text>
        <Text style={styles.offerText}>
          Get <Text style={styles.red}>50%</Text> Off
        </Text>
        <Pill title={t('shared.seeMore')} style={styles.offerPill} />
      </View>
    </CardFrame>
  );
}

/**
 * Worked out once, when the module loads: 380 on a screen 400 wide. The banner's `maxWidth` still
 * holds it within a narrower parent.
 */
const WIDTH = 0.95 * Constants.width;

/**
 * In a card 380 wide the shares of 3 and 2 give the photo 228 and the offer 152, which leaves room
 * for the pill of 130. `offerPill` is applied after `pill`, so its width and red replace the
 * general 0.43 of the screen and the translucent black.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: WIDTH,
    maxWidth: '100%',
    minHeight: 97,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: Colors.positive,
  },
  turned: { flexDirection: 'row-reverse', backgroundColor: Colors.assertive },
  illustration: { flex: 1 },
  column: { flex: 1.3, justifyContent: 'space-evenly', gap: 4, padding: 8 },
  inset: { marginHorizontal: 10 },
  title: { fontSize: Fonts.xs, lineHeight: 16, color: Colors.light },
  text: { fontSize: Fonts.l, lineHeight: 20, fontWeight: 'bold', color: Colors.light },
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 0.43 * Constants.width,
    maxWidth: '100%',
    height: 29,
    borderRadius: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
  pillTitle: { fontSize: Fonts.xs, fontWeight: 'bold', color: Colors.light },
  card: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: WIDTH,
    height: 224,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.positivelight,
  },
  photo: { flex: 3 },
  offer: { flex: 2, alignItems: 'center', justifyContent: 'center', gap: 8 },
  offerTitle: { fontSize: Fonts.m, color: Colors.dark },
  offerText: { fontSize: Fonts.xl, fontWeight: 'bold', color: Colors.dark },
  red: { color: Colors.assertive },
  offerPill: { width: 130, marginTop: 8, backgroundColor: Colors.assertive },
});
