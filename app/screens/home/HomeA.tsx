/*
 * Assembles one home out of `VariantHome` and four parts of its own: a header laid over a picture,
 * a slider for the adverts, a row component and a blogger teaser. It loads no feed itself. The
 * wallet and the search are reached through helpers that take the `nav` object, and the menu
 * through `nav` directly.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Header1, HomeCategoryFilters, HomeSearch1, Images } from '@/components';
import { useNav } from '@/services/navigation';
import { CountStore } from '@/stores';

import { BloggerSliderA } from './shared/blog/teasers';
import { openWallet, searchAfresh } from './shared/feedParts';
import { ActivityBucketA } from './variants/activityBuckets';
import { HomeImageSlider } from './variants/HomeImageSlider';
import { VariantHome } from './variants/VariantHome';

/** A home of the feed of version 2, under a picture. No route shows it. */
export default function HomeA() {
  const nav = useNav();
  // `void` makes the effect return undefined, since React would take a returned promise for a
  // cleanup function.
  useEffect(() => void CountStore.askForNotifications(), []);

  // The picture is positioned absolutely and comes first, so it lies behind the rest and adds no
  // height.
  const header = (
    <View style={styles.header}>
      <Image aria-hidden source={Images.headerImage.src} resizeMode="cover" style={styles.picture} />
      <Header1 onPressMenu={() => nav.open('DrawerNavigator')} onPressWallet={() => openWallet(nav)} />
      <View style={styles.search}>
        <HomeSearch1 navigateToSearch={() => searchAfresh(nav)} />
      </View>
      <HomeCategoryFilters hasShadow />
    </View>
  );
  return (
    <VariantHome
      header={header}
      adverts={(ads) => <HomeImageSlider ads={ads} />}
      row={ActivityBucketA}
      teaser={<BloggerSliderA />}
    />
  );
}

const styles = StyleSheet.create({
  header: { paddingBottom: 8, overflow: 'hidden' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  search: { paddingHorizontal: 15, paddingBottom: 8 },
});
