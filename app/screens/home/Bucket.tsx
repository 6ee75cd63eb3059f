/*
 * Shows a bucket as strips of cards, one strip for each collection in it. The bucket is loaded by
 * the id in the route, and each strip draws either companies or activities. Pressing an activity
 * reports it to analytics, with the strip's name, before opening it. Favourites and currency come
 * from the shared `UserStore`, so a card's heart follows the account and not the loaded bucket.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Icon, Images, LargeCard, useLoad } from '@/components';
import { t } from '@/i18n';
import { isInAbuDhabi, labelsOf, ratingOf, shortPlaceOf } from '@/rules/activity/cards';
import { viewedOf } from '@/rules/activity/contentView';
import { listOf } from '@/rules/records';
import { Segment, trackContentView } from '@/services/analytics';
import { pushActivity } from '@/services/destinations';
import { useNav, type ScreenProps } from '@/services/navigation';
import { Actions, DataStore, loadBucket, UserStore } from '@/stores';
import type { Activity } from '@/types/activity';
import type { Collection } from '@/types/home';

import { CardStrip } from './shared/CardStrip';
import { CuratedPage, Description } from './shared/CuratedPage';
import { Section } from './shared/Section';
import { vendorCardOf } from './shared/vendorCard';

/**
 * An observer of its own, so that a change in the favourites redraws the cards without loading or
 * redrawing the page. `strip` is here only for its name in the report.
 */
const Idea = observer(function Idea({ activity, strip }: { activity: Activity; strip: Collection }) {
  const nav = useNav();

  // `bucket_name` and `source` come after the spread, so they win over fields of the same name.
  // `track` isn't awaited, so a slow report doesn't hold up the opening of the activity.
  function select() {
    const viewed = { ...viewedOf(activity), bucket_name: strip.name, source: 'ideas' };
    void Segment.track('activitySelected', viewed);
    trackContentView(viewed, { content: 'keyed', currency: UserStore.currency });
    pushActivity(nav, activity);
  }

  // The favourite is matched by id, because the account's copy of an activity need not be the same
  // object as the bucket's. `label` and `deal` are false, not an empty text, when they don't
  // apply.
  return (
    <LargeCard
      border
      activity={activity}
      source={activity.attachment_large}
      title={activity.name}
      location={shortPlaceOf(activity)}
      labels={labelsOf(DataStore.formatAges(activity.ages), activity.categories)}
      rating={ratingOf(activity)}
      label={!!activity.free_activity && t('labels.free')}
      deal={!!activity.has_deal && t('labels.deal')}
      new={activity.new_activity}
      dates={activity.matching_dates}
      auh={{ visible: isInAbuDhabi(activity), position: 'right' }}
      favorite={UserStore.account.favorite_activities.some(({ id }) => id === activity.id)}
      favoritePress={() => UserStore.toggleFavorite(activity, nav)}
      sharePress={() => Actions.share(activity)}
      onPress={select}
    />
  );
});

/**
 * `company_bucket` alone decides which list is drawn: a strip marked so shows no activities even
 * if it has some.
 */
function SubBucket({ strip }: { strip: Collection }) {
  const nav = useNav();
  return (
    <Section title={strip.name} navigation={nav} subBucket={strip}>
      {strip.company_bucket ? (
        <CardStrip data={listOf(strip.companies)} draw={(company) => <LargeCard {...vendorCardOf(nav, company)} />} />
      ) : (
        <CardStrip data={listOf(strip.activities)} draw={(activity) => <Idea activity={activity} strip={strip} />} />
      )}
    </Section>
  );
}

/** A group of collections, each as a row of cards. */
export default function Bucket({ route }: ScreenProps<'Bucket'>) {
  // The route may carry an id or a whole bucket, but of the bucket only the id is used and its
  // contents are loaded. `??` passes over null and undefined only, so an id of 0 would count.
  const id = route.params?.id ?? route.params?.bucket?.id;
  const load = useLoad(() => loadBucket(id), [id]);
  const bucket = load.data;
  // Until the load ends `bucket` has no value, and `listOf` then gets undefined. `sub_buckets` is
  // read only where `buckets` is null or undefined: an empty `buckets` gives no strips and doesn't
  // fall back.
  return (
    <CuratedPage load={load}>
      <Icon icon={Images.logo} style={styles.logo} />
      <Description text={bucket?.description} />
      <View style={styles.strips}>
        {listOf(bucket?.buckets ?? bucket?.sub_buckets).map((strip, index) => (
          <SubBucket key={index} strip={strip} />
        ))}
      </View>
    </CuratedPage>
  );
}

/**
 * Both sides of the logo are scaled by the same 0.8 to keep its proportions: 200 by 50 would
 * become 160 by 40.
 */
const styles = StyleSheet.create({
  logo: { width: 0.8 * Images.logo.w, height: 0.8 * Images.logo.h, marginTop: 15, marginStart: 15 },
  strips: { gap: 8, paddingVertical: 8 },
});
