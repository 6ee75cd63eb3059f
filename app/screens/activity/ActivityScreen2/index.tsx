/*
 * Shows the page of one activity in two stages: Loading fetches the record for the route, and
 * Shown lays it out once there is something to draw. One animated scroll value, made in Shown,
 * drives both the header and the picture slider, so the two stay in step. Everything below the
 * pictures sits on a sheet that slides over them, and booking happens in the footer.
 */
import { StyleSheet, View } from 'react-native';

import {
  AnimatedScroller,
  BackButton,
  Colors,
  Constants,
  HeaderAnimation,
  MEDIA_HEIGHT,
  Page,
  SimilarActivities,
  SliderAnimation,
  StatusView,
  useFadingBar,
  DownloadButton,
  Film,
  ShareButton,
} from '@/components';
import { t } from '@/i18n';
import { askToLogIn } from '@/services/destinations';
import { useNav, type ScreenProps } from '@/services/navigation';
import { Actions } from '@/services/actions';
import { Segment } from '@/services/analytics';
import { UserStore } from '@/stores';
import type { Activity } from '@/types/activity';

import { BookingFooter } from '../shared/BookingFooter';
import { useActivity, visitOf } from '../shared/useActivity';
import { ActionButtons } from './ActionButtons';
import { FavoriteButton } from './FavoriteButton';
import { Summary } from './Summary';
import { Tabs } from './Tabs';
import { useTrackedScroll } from './useTrackedScroll';

const SHEET_RADIUS = 20;

export default function ActivityScreen2({ route }: ScreenProps<'Activity'>) {
  // A different key remounts Loading and all below it, so the load state and scroll position of
  // one visit don't leak into the next.
  return <Loading key={visitOf(route.params)} route={route} />;
}

function Loading({ route }: ScreenProps<'Activity'>) {
  // A loaded record is shown with its pictures. A failed load falls back to the given record
  // without pictures, provided it has a name; during a retry load.loading is true, so the status
  // view returns until the outcome is known.
  const { activity, isLoaded, load } = useActivity(route);
  const { top, height } = useFadingBar();
  // What the list knew of it stands in for a record that can't be had just now.
  if (isLoaded || (load.failed && !load.loading && activity.name))
    return <Shown activity={activity} withPictures={isLoaded} />;
  // This page has no header, so the back button is placed by hand in the space the bar would take,
  // from top down to height.
  return (
    <Page header={null}>
      <StatusView load={load} message={t('search.nothing_found')} />
      <View style={[styles.backSlot, { top, height: height - top }]}>
        <BackButton />
      </View>
    </Page>
  );
}

function Shown({ activity, withPictures }: { activity: Activity; withPictures: boolean }) {
  const nav = useNav();
  const { scrollY, onScroll } = useTrackedScroll(activity);

  function share() {
    // A guest is sent to log in and the share ends there: no event is sent and nothing resumes it
    // here afterwards.
    if (!UserStore.isLoggedIn) return askToLogIn(nav);
    void Segment.track('activityShared', { activity: { name: activity.name, id: activity.id } });
    void Actions.share(activity);
  }

  const header = (
    <HeaderAnimation
      scrollY={scrollY}
      title=" "
      statusbar="light"
      left={<BackButton light style={styles.back} />}
      right={<ShareButton light onPress={share} />}
      style={styles.bar}
    />
  );
  return (
    <Page header={header} footer={<BookingFooter activity={activity} event="activityBuyClicked" />}>
      <AnimatedScroller onScroll={onScroll}>
        <SliderAnimation activity={withPictures ? activity : undefined} scrollY={scrollY} />
        <View style={styles.sheet}>
          <Summary activity={activity} />
          <Tabs activity={activity} />
          <View style={styles.extras}>
            <DownloadButton activity={activity} />
            <Film link={activity.youtube_url} />
          </View>
          <ActionButtons activity={activity} />
          <SimilarActivities
            activities={activity.related_activities}
            onPress={(similar) => nav.startOver('Activity', { activity: similar })}
          />
        </View>
        <FavoriteButton activity={activity} style={styles.favorite} />
      </AnimatedScroller>
    </Page>
  );
}

/**
 * The sheet starts SHEET_RADIUS above the end of the media area, so its round corners overlap the
 * pictures. With a MEDIA_HEIGHT of 300 it begins at 280 and the favourite button at 258. That
 * button comes after the sheet in the tree, which keeps it drawn on top.
 */
const styles = StyleSheet.create({
  backSlot: { position: 'absolute', start: 4, justifyContent: 'center' },
  back: { width: 52 },
  bar: { borderBottomWidth: 0 },
  sheet: {
    marginTop: MEDIA_HEIGHT - SHEET_RADIUS,
    minHeight: Constants.height - MEDIA_HEIGHT,
    paddingBottom: 16,
    borderTopStartRadius: SHEET_RADIUS,
    borderTopEndRadius: SHEET_RADIUS,
    backgroundColor: Colors.light,
  },
  favorite: { position: 'absolute', top: MEDIA_HEIGHT - SHEET_RADIUS - 22, end: 8 },
  extras: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
});
