/*
 * Shows one package with its pictures, text and a buy button. The package loads first; `Shown`
 * then loads its leading activity, which decides where buying leads: to the order if the activity
 * is there, else to the page of the bundle.
 */
import { Footer, PackageSliderAnimation, Page, PicturePage, SingleLineButton, StatusView } from '@/components';
import { t } from '@/i18n';
import { leadingActivityId } from '@/rules/booking/packages';
import { useNav, type ScreenProps } from '@/services/navigation';
import type { Package as PackageRecord } from '@/types/home';

import { openPackageOrder, useCountedView } from '../shared/details';
import { usePackage, usePackageActivity } from '../shared/useLoaded';
import { Offer } from './Offer';
import { RoundButtons } from './RoundButtons';

function Shown({ packageData }: { packageData: PackageRecord }) {
  const nav = useNav();
  const load = usePackageActivity(leadingActivityId(packageData));
  // A package without an `activity_id` is a bundle. Its leading activity is still requested but
  // dropped here, so a bundle gets no round buttons and its purchase opens 'PackagesScreen'.
  const isBundle = packageData.activity_id == null;
  const activity = isBundle ? undefined : load.data;
  useCountedView(packageData.activity_id);

  function buyNowPressHandler() {
    if (activity) openPackageOrder(nav, activity, packageData);
    else nav.open('PackagesScreen', { id: packageData.id });
  }

  // Retry gives way to the waiting buy button as soon as a reload starts, because `failed` counts
  // only while nothing loads. Disabling the button while it loads keeps an early tap from being
  // taken for a bundle's.
  const footer = (
    <Footer>
      {load.failed && !load.loading ? (
        <SingleLineButton title={t('shared.retry')} onPress={() => void load.reload()} />
      ) : (
        <SingleLineButton title="Buy Now" loading={load.loading} disabled={load.loading} onPress={buyNowPressHandler} />
      )}
    </Footer>
  );
  // The page needs a record even without an activity, so id 0 fills in.
  return (
    <PicturePage
      record={activity ?? { id: 0 }}
      pictures={(scrollY) => <PackageSliderAnimation activity={packageData} scrollY={scrollY} />}
      footer={footer}
    >
      <Offer packageData={packageData} />
      {!!activity && <RoundButtons activity={activity} title={packageData.title} />}
    </PicturePage>
  );
}

export default function Package({ route: { params } }: ScreenProps<'Package'>) {
  // The id of a package passed along wins over a bare id.
  const load = usePackage(params.package?.id ?? params.id);
  // The key remounts `Shown` for another package, so no state carries over.
  if (load.data) return <Shown key={load.data.id} packageData={load.data} />;
  return (
    <Page>
      <StatusView load={load} message={t('search.nothing_found')} />
    </Page>
  );
}
