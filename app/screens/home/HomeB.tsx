/*
 * Fills `VariantHome` with a plain header, two kinds of advert, a row component, a teaser and a
 * take-over advert. As an observer it renders again when observable state read during its render
 * changes.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AdsBanner, Constants, Header2, HomeCategoryFilters } from '@/components';
import { Segment } from '@/services/analytics';
import { useNav } from '@/services/navigation';
import type { AdBanner } from '@/types/home';

import { BloggerSliderB } from './shared/blog/teasers';
import { searchAfresh } from './shared/feedParts';
import { ReferralAdverts, takeOverAdvert } from './shared/main/Welcome';
import { ActivityBucketB } from './variants/activityBuckets';
import { VariantHome } from './variants/VariantHome';

/**
 * Defined outside the component, so `VariantHome` gets the same function on every render.
 */
const adverts = (ads: AdBanner[]) => (
  <>
    <ReferralAdverts />
    <View style={styles.adverts}>
      <AdsBanner isLarge adsArray={ads} />
    </View>
  </>
);

/** `HomeA` under a plain header, with the main home's adverts. No route shows it. */
export default observer(function HomeB() {
  const nav = useNav();

  // Reports the search before leaving for it; `void` lets the navigation go ahead without waiting
  // for the report.
  function search() {
    void Segment.track('AB_Search');
    searchAfresh(nav);
  }

  const header = (
    <View style={styles.header}>
      <Header2 onPressMenu={() => nav.open('DrawerNavigator')} navigateToSearch={search} />
      <HomeCategoryFilters />
    </View>
  );
  return (
    <VariantHome
      header={header}
      adverts={adverts}
      row={ActivityBucketB}
      teaser={<BloggerSliderB />}
      takeOver={takeOverAdvert()}
    />
  );
});

/**
 * The banner keeps a ratio of 1350 to 640: at a width of 375 it is about 178 high.
 */
const styles = StyleSheet.create({
  header: { paddingBottom: 8 },
  adverts: { height: (Constants.width / 1350) * 640, marginBottom: 12 },
});
