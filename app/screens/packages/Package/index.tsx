import { StyleSheet } from 'react-native';

import {
  AnimatedScroller,
  BackButton,
  Colors,
  Footer,
  PackageHeaderAnimation,
  PackageSliderAnimation,
  Page,
  SingleLineButton,
  StatusView,
} from '@/components';
import { t } from '@/i18n';
import { leadingActivityId } from '@/rules/booking/packages';
import { useNav, type ScreenProps } from '@/services/navigation';
import type { Package as PackageRecord } from '@/types/home';

import { openPackageOrder, useCountedView, useScrollY } from '../shared/details';
import { usePackage, usePackageActivity } from '../shared/useLoaded';
import { Offer } from './Offer';
import { RoundButtons } from './RoundButtons';

function Shown({ packageData }: { packageData: PackageRecord }) {
  const nav = useNav();
  const { scrollY, onScroll } = useScrollY();
  const load = usePackageActivity(leadingActivityId(packageData));
  const isBundle = packageData.activity_id == null;
  const activity = isBundle ? undefined : load.data;
  useCountedView(packageData.activity_id);

  function buyNowPressHandler() {
    if (activity) openPackageOrder(nav, activity, packageData);
    else nav.open('PackagesScreen', { id: packageData.id });
  }

  const header = (
    <PackageHeaderAnimation
      scrollY={scrollY}
      title={activity?.name || ' '}
      color={Colors.light}
      statusbar="light"
      left={<BackButton light />}
      style={styles.bar}
    />
  );
  const footer = (
    <Footer>
      {load.failed && !load.loading ? (
        <SingleLineButton title={t('shared.retry')} onPress={() => void load.reload()} />
      ) : (
        <SingleLineButton title="Buy Now" loading={load.loading} disabled={load.loading} onPress={buyNowPressHandler} />
      )}
    </Footer>
  );
  return (
    <Page header={header} footer={footer}>
      <AnimatedScroller onScroll={onScroll}>
        <PackageSliderAnimation activity={packageData} scrollY={scrollY} />
        <Offer packageData={packageData} />
        {!!activity && <RoundButtons activity={activity} title={packageData.title} />}
      </AnimatedScroller>
    </Page>
  );
}

export default function Package({ route: { params } }: ScreenProps<'Package'>) {
  const load = usePackage(params.package?.id ?? params.id);
  if (load.data) return <Shown key={load.data.id} packageData={load.data} />;
  return (
    <Page>
      <StatusView load={load} />
    </Page>
  );
}

const styles = StyleSheet.create({
  bar: { borderBottomWidth: 0 },
});
