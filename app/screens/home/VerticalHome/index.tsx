/*
 * Lays out the vertical home screen: adverts, search, list icons and the current list. One
 * animated offset links two of the parts: the list writes its scroll position and the adverts
 * shrink by it. While the store loads, a loader takes the list's place, and unmounting the list
 * sets the offset back to zero.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Constants, Loader, Page, TavoAdsBanner, TavoHomeHeader, TavoHomeSearch } from '@/components';
import { useNav } from '@/services/navigation';
import { TavoHomeStore, TavoSearchStoreNew } from '@/stores';

import { ContactButton, openWallet, searchAfresh, useCityLoad } from '../shared/feedParts';
import { FeedPopUps } from '../shared/FeedPopUps';
import { HomeItemsList } from './HomeItemsList';
import { HomeListIcons } from './HomeListIcons';

/** Never less than the adverts need, or a short phone would cut their words off. */
const BANNER_HEIGHT = Math.max(0.18 * Constants.height, (Constants.width / 1350) * 540);

function load() {
  void TavoHomeStore.openList(null);
  void TavoSearchStoreNew.search(true);
}

const CollapsingAdverts = observer(function CollapsingAdverts({ offset }: { offset: Animated.Value }) {
  if (TavoHomeStore.ad_banners.length === 0) return null;
  // Falls from top to 0 as the offset goes from 0 to over. With a banner height of 156, an offset
  // of 78 gives height 78 and opacity 0.61. Clamping keeps a pull above the top from stretching
  // the banner, and the height from going negative.
  const fallingFrom = (top: number, over: number) =>
    offset.interpolate({ inputRange: [0, over], outputRange: [top, 0], extrapolate: 'clamp' });
  return (
    <Animated.View
      testID="feed-adverts"
      style={[styles.adverts, { height: fallingFrom(BANNER_HEIGHT, BANNER_HEIGHT), opacity: fallingFrom(1, 200) }]}
    >
      <TavoAdsBanner adsArray={TavoHomeStore.ad_banners} />
    </Animated.View>
  );
});

/** One of the city's lists at a time, under a strip of icons that chooses it. */
export default observer(function VerticalHome() {
  const nav = useNav();
  // The initialiser makes a single value for the life of the screen; a new one on each render
  // would cut the link between the list and the adverts.
  const [offset] = useState(() => new Animated.Value(0));
  const loading = TavoHomeStore.loadingHomeData || TavoHomeStore.loadingHomeBuckets;
  useCityLoad(load);

  return (
    <Page header={<TavoHomeHeader onPressWallet={() => openWallet(nav, { event: 'walletClicked' })} />}>
      <CollapsingAdverts offset={offset} />
      <View style={styles.search}>
        <TavoHomeSearch navigateToSearch={() => searchAfresh(nav)} />
      </View>
      <HomeListIcons />
      {loading ? <Loader /> : <HomeItemsList offset={offset} />}
      <ContactButton />
      <FeedPopUps feed={TavoHomeStore} loading={loading} />
    </Page>
  );
});

const styles = StyleSheet.create({
  adverts: { marginBottom: 0.01 * Constants.height, overflow: 'hidden' },
  search: { marginVertical: 0.01 * Constants.width },
});
