/*
 * Shows a package together with its activity, and leads to the order, a review, the calendar or
 * sharing. The package known from the route is drawn at once, while `useOffer` loads the full pair
 * that then replaces it. The activity decides the rest: whether the deal header or the general
 * details appear, and whether there is a footer for booking.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { StyleSheet, View, type ScrollViewInstance } from 'react-native';

import {
  BuyRow,
  Colors,
  Details,
  Footer,
  Notes,
  PicturePage,
  ShareButton,
  SingleLineButton,
  StatusView,
  WhatsappIcon,
} from '@/components';
import { t } from '@/i18n';
import { hasDealHeader } from '@/rules/activity/deal';
import { footerActionOf, isOwnOrSupplied } from '@/rules/activity/details';
import { leadingActivityId } from '@/rules/booking/packages';
import { isCityIn } from '@/rules/cityGroups';
import { Segment } from '@/services/analytics';
import { askToLogIn } from '@/services/destinations';
import { useNav, type ScreenProps } from '@/services/navigation';
import { Actions, ActivityStore, DataStore, UserStore } from '@/stores';
import type { Activity } from '@/types/activity';
import type { Package } from '@/types/home';

import { openPackageOrder, shareActivity, useCountedView } from '../shared/details';
import { useOffer } from '../shared/useLoaded';
import { PackageTavoDealDetail } from './PackageTavoDealDetail';

type Offer = { activity: Activity; packageData: Package };

/**
 * Added to the top of the notes to estimate where the reviews start, as their own position is not
 * measured.
 */
const REVIEWS_BELOW_NOTES = 500;

function ActivityNotes({ activity }: { activity: Activity }) {
  const { deal_info, toptip, notes, image_credit } = activity;
  // The deal text and the notes are left out for an activity that is our own or supplied. The top
  // tip and the image credit show for both kinds.
  const isOthers = !isOwnOrSupplied(activity);
  return (
    <>
      {isOthers && !!deal_info && <Notes title={t('activity.deal')} notes={deal_info} discount={activity} />}
      {!!toptip && <Notes title={t('activity.toptip')} notes={toptip} />}
      {isOthers && !!notes && <Notes title={t('activity.notes')} notes={notes} />}
      {!!image_credit && <Notes notes={`${t('shared.img_credit')}: \n${image_credit}`} />}
    </>
  );
}

const Shown = observer(function Shown({ known }: { known: Package }) {
  const nav = useNav();
  const scroller = useRef<ScrollViewInstance>(null);
  // A ref and not state: a new layout must not cause a render, and the value is needed only at a
  // press. With the notes at 900 it holds 900 + 500 = 1400.
  const reviewsTop = useRef(0);
  const id = leadingActivityId(known);
  const load = useOffer(known);
  // Until the load is done, the activity is a bare record with an id, or 0 if the package has
  // none. Code below must therefore cope with its other fields missing.
  const { activity, packageData }: Offer = load.data ?? { activity: { id: id ?? 0 }, packageData: known };
  // Gets the id as it is, without the 0 that fills in above.
  useCountedView(id);

  // Lets the activity store ask this page to load again. What `onReloadRequest` returns is the
  // clean-up, and the page signs up anew when `reload` changes.
  useEffect(() => ActivityStore.onReloadRequest(load.reload), [load.reload]);

  function share() {
    void Segment.track('activityShared', { activity: { name: activity.name, id: activity.id } });
    void Actions.share(activity);
  }

  // A guest is asked to log in instead; the review does not open by itself afterwards.
  function addReview() {
    if (UserStore.isLoggedIn) nav.open('ModalNavigator', { screen: 'Review', params: { activity } });
    else askToLogIn(nav);
  }

  // False when the activity's action is not 'book', and that value also decides below whether the
  // chat button floats.
  const footer = footerActionOf(activity) === 'book' && (
    <Footer>
      <BuyRow chatIn="chatOnPackages">
        <SingleLineButton
          title={activity.book_now_button || t('activity.book')}
          onPress={() => openPackageOrder(nav, activity, packageData)}
          style={styles.book}
        />
      </BuyRow>
    </Footer>
  );
  const { tenant } = UserStore.account;
  // The floating chat button waits for the load to end, because the bare activity cannot yet tell
  // whether a footer will come. It also needs a tenant whose city is in 'chatOnPackages'. With a
  // footer, `BuyRow` is given the same group.
  return (
    <PicturePage
      record={activity}
      scroller={scroller}
      right={<ShareButton light onPress={share} />}
      footer={footer}
      floating={!footer && !load.loading && isCityIn('chatOnPackages', tenant.id) && <WhatsappIcon tenant={tenant} />}
    >
      {hasDealHeader(activity) ? (
        <PackageTavoDealDetail activity={activity} packageData={packageData} />
      ) : (
        <Details
          description
          activity={activity}
          ages={DataStore.formatAges(activity.ages)}
          onPressRating={addReview}
          onPressView={() => scroller.current?.scrollTo({ y: reviewsTop.current })}
          onPressAddToCalendar={() => void Actions.addToCalendar(activity, DataStore.searchParams)}
          onPressShare={() => shareActivity(nav, activity)}
        />
      )}
      <View
        style={styles.notes}
        onLayout={({ nativeEvent }) => (reviewsTop.current = nativeEvent.layout.y + REVIEWS_BELOW_NOTES)}
      >
        {load.data ? <ActivityNotes activity={activity} /> : <StatusView load={load} />}
      </View>
    </PicturePage>
  );
});

export default function SimplePackageDetails({ route }: ScreenProps<'SimplePackageDetails'>) {
  const { data } = route.params.package;
  // The key gives another package a fresh `Shown`, with its own load and scroll position.
  return <Shown key={data.id} known={data} />;
}

const styles = StyleSheet.create({
  book: { backgroundColor: Colors.orange },
  // Without a footer, the chat button floats over the end.
  notes: { flexGrow: 1, paddingBottom: 80, backgroundColor: Colors.light },
});
