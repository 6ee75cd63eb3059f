/*
 * Shows one activity by joining three loads: the record, the details of its booking platform and a
 * ride estimate. The merged activity feeds the header, the sections and the footer. Activity only
 * sets the key, and Visit holds the state. Until the record is loaded, the header is drawn from
 * what is known so far, and the loading status stands in place of the sections.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ScrollViewInstance } from 'react-native';

import { Details, PicturePage, ShareButton, StatusView, useLoad, WhatsappIcon } from '@/components';
import { t } from '@/i18n';
import { hasDealHeader } from '@/rules/activity/deal';
import { footerActionOf } from '@/rules/activity/details';
import { isCityIn } from '@/rules/cityGroups';
import { Actions } from '@/services/actions';
import { Segment } from '@/services/analytics';
import { askToLogIn } from '@/services/destinations';
import { useNav, type ScreenProps } from '@/services/navigation';
import { ActivityStore, DataStore, UserStore } from '@/stores';

import { BookingFooter } from '../shared/BookingFooter';
import { idOf, useActivity, visitOf } from '../shared/useActivity';
import { Sections } from './Sections';
import { TavoDealDetail } from './TavoDealDetail';
import { useRide } from './useRide';

/** How far into the sections the rating row leads. */
const REVIEWS_OFFSET = 500;

/**
 * A different visit gets a different key, so React mounts Visit afresh and no scroll offset or
 * loaded data carries over from the one before.
 */
export default function Activity({ route }: ScreenProps<'Activity'>) {
  return <Visit key={visitOf(route.params)} route={route} />;
}

const Visit = observer(function Visit({ route }: ScreenProps<'Activity'>) {
  const nav = useNav();
  const { activity: record, isLoaded, load } = useActivity(route, { waitsForPlatform: false });
  // Depends on the platform id, which can change once the full record arrives.
  const platform = useLoad(() => ActivityStore.platformDetailsOf(record), [record.bookingplatform_id]);
  // Later fields win, so a platform detail replaces the record's field of the same name. Before
  // the details are in, spreading undefined adds nothing. The object is new on each render, so it
  // would make an effect that depends on it run every time.
  const activity = { ...record, ...platform.data };
  const ride = useRide(activity);
  const scroller = useRef<ScrollViewInstance>(null);
  // The offset reported by onLayout. A press on the rating row adds REVIEWS_OFFSET to it: sections
  // that start at 900 are scrolled to 1400.
  const [sectionsTop, setSectionsTop] = useState(0);
  const { id, name } = activity;
  // As a string, 7 and '7' are the same effect dependency, so a change of type alone does not
  // count a second view.
  const askedId = String(idOf(route.params));
  const { reload } = load;
  const { tenant } = UserStore.account;
  const hasFooter = isLoaded && !!footerActionOf(activity);
  // Where there is a footer the chat stands in it, so that it covers no price.
  const chatFloats = !hasFooter && !load.loading && isCityIn('chatOnActivity', tenant.id);

  useEffect(() => ActivityStore.countView(askedId), [askedId]);
  // The arrow returns the result of the call, which React takes as the effect's clean-up. Braces
  // around the body would drop it.
  useEffect(() => ActivityStore.onReloadRequest(reload), [reload]);

  function addReview() {
    if (!UserStore.isLoggedIn) return askToLogIn(nav, { activity });
    nav.open('ModalNavigator', { screen: 'Review', params: { activity } });
  }

  // The button in the bar shares for guests too and tracks the press here, while onPressShare
  // below asks a guest to log in first.
  function shareFromBar() {
    void Segment.track('activityShared', { activity: { name, id } });
    void Actions.share(activity);
  }

  // Both kinds of header take this same set of props.
  const block = {
    activity,
    ages: DataStore.formatAges(activity.ages),
    onPressRating: addReview,
    onPressAddToCalendar: () => void Actions.addToCalendar(activity, DataStore.searchParams),
    onPressShare: () => (UserStore.isLoggedIn ? void Actions.share(activity) : askToLogIn(nav, { activity })),
  };

  return (
    <PicturePage
      record={activity}
      scroller={scroller}
      right={<ShareButton light onPress={shareFromBar} />}
      footer={
        hasFooter && <BookingFooter activity={activity} event="buyNowClickedInActivity" chatIn="chatOnActivity" />
      }
      floating={chatFloats && <WhatsappIcon tenant={tenant} />}
    >
      {hasDealHeader(activity) ? (
        <TavoDealDetail {...block} />
      ) : (
        <Details
          {...block}
          description
          onPressView={() => scroller.current?.scrollTo({ y: sectionsTop + REVIEWS_OFFSET })}
        />
      )}
      {isLoaded ? (
        <View
          onLayout={({ nativeEvent }) => setSectionsTop(nativeEvent.layout.y)}
          style={chatFloats && styles.underChat}
        >
          <Sections activity={activity} ride={ride} />
        </View>
      ) : (
        <StatusView load={load} message={t('search.nothing_found')} />
      )}
    </PicturePage>
  );
});

// The last lines can be scrolled clear of the chat button.
const styles = StyleSheet.create({ underChat: { paddingBottom: 80 } });
