/*
 * Lists the activities of a bundle and starts their purchase together. The bundle is loaded by id,
 * and until it is there a status view fills the page. The buy button checks that there is
 * something to buy, then that the user may book, and passes the activities on to the ticket
 * screen.
 */
import {
  ActivityResult,
  askToLogInFor,
  Author,
  BackButton,
  BucketHeader,
  Footer,
  mayBook,
  Page,
  SingleLineButton,
  StatusView,
} from '@/components';
import { t } from '@/i18n';
import { amountOf } from '@/rules/money';
import { useNav, type ScreenProps } from '@/services/navigation';

import { usePackage } from './shared/useLoaded';

/** A bundle: several activities at a discount. */
export default function PackagesScreen({ route: { params } }: ScreenProps<'PackagesScreen'>) {
  const nav = useNav();
  const load = usePackage(params.id ?? params.package?.id);
  const { data: bundle } = load;
  // A bundle without a list counts as empty, which disables the button below.
  const activities = bundle?.activities ?? [];

  function selectPackage() {
    // Taking the first one out proves to the type checker that the list passed on is not empty.
    const [first, ...others] = activities;
    if (!bundle || !first) return;
    // A user who may not book is asked to log in, and the purchase ends here; nothing resumes it
    // afterwards.
    if (!mayBook()) return askToLogInFor(nav);
    nav.open('TicketsPackages', {
      activities: [first, ...others],
      packageID: bundle.id,
      packageDiscount: amountOf(bundle.discount_percentage),
      timeOption: params.timeOption,
    });
  }

  if (!bundle) {
    return (
      <Page>
        <StatusView load={load} message={t('search.nothing_found')} />
      </Page>
    );
  }
  const footer = (
    <Footer>
      <SingleLineButton title={t('activity.buy')} disabled={activities.length === 0} onPress={selectPackage} />
    </Footer>
  );
  // `last` marks the final row: with three activities, index 2.
  return (
    <BucketHeader bucket={bundle} left={<BackButton light />} footer={footer}>
      {!!bundle.author && <Author bucket={bundle} />}
      {activities.map((activity, index) => (
        <ActivityResult key={activity.id} activity={activity} mode="packages" last={index === activities.length - 1} />
      ))}
    </BucketHeader>
  );
}
