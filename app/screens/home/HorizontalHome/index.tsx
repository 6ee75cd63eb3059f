/*
 * Shows a city's feed as a vertical page of horizontal rows, with adverts and categories above
 * them and a blogger teaser below. `useCityLoad` is handed the load, the store keeps its progress
 * and result, and the observers here follow the store. The page chooses between the loader and the
 * feed, while the feed chooses between the rows and an error with a retry.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import {
  Constants,
  HorizontailHomeCategoryFilters,
  Loader,
  Page,
  Scroller,
  StatusView,
  TavoAdsBanner,
  TavoHorizontalHomeHeader,
} from '@/components';
import { isCloseToBottom } from '@/rules/feed/scrolling';
import { isInScrollBand } from '@/rules/search/results';
import { Segment } from '@/services/analytics';
import { useNav } from '@/services/navigation';
import { catchUp, TavoHorizontalHomeStore } from '@/stores';

import { BloggerSliderA } from '../shared/blog/teasers';
import { HorizontalCategorySlider } from '../shared/categories';
import { CONTACT_BUTTON_ROOM, ContactButton, openWallet, useCityLoad } from '../shared/feedParts';
import { FeedPopUps } from '../shared/FeedPopUps';
import { HorizontalBucketRow } from './HorizontalBucketRow';

/**
 * Kept outside the component, so `useCityLoad` is given the same function on every render.
 */
const load = () => TavoHorizontalHomeStore.getNewTavoHomeData(1);

/**
 * `catchUp` is called before the load is started, and neither is waited for. The outcome shows
 * through the store.
 */
function retry() {
  catchUp();
  void load();
}

/**
 * Runs on scroll events, at most about every 14 ms. Both tests look at the current position alone
 * and keep no memory of earlier reports.
 */
function report({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
  const { contentOffset, layoutMeasurement, contentSize } = nativeEvent;
  const scrolled = { offset: contentOffset.y, visible: layoutMeasurement.height, content: contentSize.height };
  if (isInScrollBand(scrolled.offset)) void Segment.track('HomeScroll');
  if (isCloseToBottom(scrolled)) void Segment.track('EndScrollReached');
}

const Feed = observer(function Feed() {
  // A failure replaces the rows only when there are none. If a load fails while 3 buckets are
  // held, those 3 stay on screen.
  const { ad_banners, buckets, failed } = TavoHorizontalHomeStore;
  return (
    <Scroller testID="feed-list" scrollEventThrottle={14} onScroll={report} contentContainerStyle={styles.feed}>
      <HorizontailHomeCategoryFilters hasShadow />
      {ad_banners.length > 0 && <TavoAdsBanner adsArray={ad_banners} />}
      {failed && buckets.length === 0 ? (
        <StatusView load={{ loading: false, failed, reload: retry }} />
      ) : (
        <>
          <HorizontalCategorySlider />
          <View>
            {buckets.map((bucket) => (
              <HorizontalBucketRow key={bucket.id} bucket={bucket} />
            ))}
          </View>
          <BloggerSliderA />
        </>
      )}
    </Scroller>
  );
});

/** The city's rows under its categories; each row is paged on its own. */
export default observer(function HorizontalHome() {
  const nav = useNav();
  const { loadingHomeData, pagingHomeData } = TavoHorizontalHomeStore;
  // Paging counts as loading too, but must not bring the loader back: that would unmount `Feed`
  // and lose its scroll position. With both flags true this is false, and the feed stays.
  const isWaiting = loadingHomeData && !pagingHomeData;
  useCityLoad(load);

  return (
    <Page header={<TavoHorizontalHomeHeader onPressWallet={() => openWallet(nav)} />}>
      {isWaiting ? <Loader /> : <Feed />}
      {!isWaiting && <ContactButton />}
      <FeedPopUps feed={TavoHorizontalHomeStore} loading={loadingHomeData} />
    </Page>
  );
});

const styles = StyleSheet.create({
  feed: { gap: 0.02 * Constants.height, paddingTop: 8, paddingBottom: CONTACT_BUTTON_ROOM },
});
