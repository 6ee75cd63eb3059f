import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Colors, Constants, Fonts, Icon, RemoteImage, Stars, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { viewedOf } from '@/rules/activity/contentView';
import { variantCardPicture } from '@/rules/home/olderHomes';
import { figureText } from '@/rules/money';
import { listOf } from '@/rules/records';
import { starsOf } from '@/rules/search/results';
import { truncateString } from '@/rules/text/truncate';
import { Segment, trackContentView } from '@/services/analytics';
import { openActivity } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { UserStore } from '@/stores';
import type { Activity } from '@/types/activity';
import type { Bucket, BucketEntry } from '@/types/home';

import { CardStrip } from '../shared/CardStrip';
import { feedLook, PlaceLine } from '../shared/feedParts';
import { Section } from '../shared/Section';
import { AdvertPicture } from './AdvertPicture';

type Variant = { home: 'homeA' | 'homeB' };

const Card = observer(function Card({ activity, home }: Variant & { activity: Activity }) {
  const nav = useNav();
  const { price, original_price } = activity;
  const isB = home === 'homeB';

  function select() {
    const viewed = { ...viewedOf(activity), deal: activity.has_deal, source: 'home' };
    void Segment.track('activitySelected', { ...viewed, home });
    trackContentView(viewed);
    openActivity(nav, activity);
  }

  return (
    <View style={[feedLook.card, styles.card]}>
      <Touchable onPress={select} style={styles.body} pressedStyle={isB ? null : undefined}>
        <RemoteImage uri={variantCardPicture(activity.attachment, Constants.width)} style={styles.picture} />
        <View style={styles.texts}>
          <View style={styles.heading}>
            <Text style={styles.name}>{truncateString(activity.name, 80)}</Text>
            {isB && <Icon icon="heart_outline" size={20} tint={Colors.stabledark} />}
          </View>
          <PlaceLine place={activity.location_name} />
          <View style={[styles.prices, !isB && styles.reversed]}>
            {!!price && <Text style={feedLook.price}>{UserStore.priceText(price, 'asSent')}</Text>}
            {!!original_price && <Text style={feedLook.oldPrice}>{figureText(original_price, 'asSent')}</Text>}
            <View style={styles.body} />
            <Stars rating={starsOf(activity.average_rating)} size={10} />
          </View>
        </View>
      </Touchable>
      <Touchable hitSlop={8} onPress={() => openActivity(nav, activity)} style={styles.book}>
        <Text style={styles.bookText}>{activity.book_now_button || t('activity.book')}</Text>
      </Touchable>
    </View>
  );
});

function ActivityBucket({ bucket, home }: Variant & { bucket: Bucket }) {
  const draw = (entry: BucketEntry) =>
    entry.isBanner ? <AdvertPicture ad={entry} style={styles.card} /> : <Card activity={entry} home={home} />;
  return (
    <Section title={bucket.name}>
      <CardStrip data={listOf(bucket.activities)} first={3} draw={draw} />
    </Section>
  );
}

export const ActivityBucketA = ({ bucket }: { bucket: Bucket }) => <ActivityBucket bucket={bucket} home="homeA" />;
export const ActivityBucketB = ({ bucket }: { bucket: Bucket }) => <ActivityBucket bucket={bucket} home="homeB" />;

const styles = StyleSheet.create({
  card: { flexGrow: 1, width: 0.65 * Constants.width, minHeight: 250, margin: 5, borderRadius: 20, overflow: 'hidden' },
  body: { flexGrow: 1 },
  picture: { height: 190 },
  texts: { flexGrow: 1, gap: 4, padding: 12 },
  heading: { flexDirection: 'row', gap: 8 },
  name: { flex: 1, fontSize: Fonts.m, fontWeight: 'bold', color: Colors.dark },
  prices: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 30, marginTop: 'auto' },
  reversed: { flexDirection: 'row-reverse' },
  book: { justifyContent: 'center', minHeight: 27, backgroundColor: Colors.assertive },
  bookText: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.light, textAlign: 'center' },
});
