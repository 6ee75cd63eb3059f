import { StyleSheet, View, Animated } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  BackButton,
  Colors,
  Constants,
  HeaderAnimation,
  SimilarActivities,
  SliderAnimation,
  StatusView,
  VideoFrame,
} from '@/components';
import { MEDIA_HEIGHT, useFadingBar } from '@/components/activity/sizes';
import { useIsInFront } from '@/components/kit/useIsInFront';
import { useNav, type ScreenProps } from '@/services/navigation';
import { webAddress } from '@/rules/links/webAddress';
import { Actions } from '@/services/actions';
import { Segment } from '@/services/analytics';
import { UserStore } from '@/stores';
import type { Activity } from '@/types/activity';

import { BookingFooter } from '../shared/BookingFooter';
import { DownloadButton } from '../shared/DownloadButton';
import { ShareButton } from '../shared/ShareButton';
import { idOf, useActivity } from '../shared/useActivity';
import { ActionButtons } from './ActionButtons';
import { FavoriteButton } from './FavoriteButton';
import { Summary } from './Summary';
import { Tabs } from './Tabs';
import { useTrackedScroll } from './useTrackedScroll';

const SHEET_RADIUS = 20;

export default function ActivityScreen2({ route }: ScreenProps<'Activity'>) {
  // Opened again for another activity, the screen gets new parameters and has to start anew.
  return <Loading key={`${idOf(route.params)} ${!!route.params.redirect_to_buy}`} route={route} />;
}

function Loading({ route }: ScreenProps<'Activity'>) {
  const { activity, isLoaded, loading, reload } = useActivity(route);
  const { top, height } = useFadingBar();
  if (!loading && (isLoaded || activity.name)) return <Page activity={activity} withPictures={isLoaded} />;
  return (
    <View style={styles.screen}>
      <StatusView loading={loading} failed onRetry={() => void reload()} />
      <View style={[styles.backSlot, { top, height: height - top }]}>
        <BackButton />
      </View>
    </View>
  );
}

function Page({ activity, withPictures }: { activity: Activity; withPictures: boolean }) {
  const nav = useNav();
  const { bottom } = useSafeAreaInsets();
  const { scrollY, onScroll } = useTrackedScroll(activity);

  function share() {
    if (!UserStore.isLoggedIn) return nav.open('LoginNavigator', { screen: 'LoginModal' });
    void Segment.track('activityShared', { activity: { name: activity.name, id: activity.id } });
    void Actions.share(activity);
  }

  return (
    <View style={styles.screen}>
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        overScrollMode="never"
        scrollEventThrottle={16}
        onScroll={onScroll}
      >
        <SliderAnimation activity={withPictures ? activity : undefined} scrollY={scrollY} />
        <View style={[styles.sheet, { paddingBottom: bottom + 16 }]}>
          <Summary activity={activity} />
          <Tabs activity={activity} />
          <View style={styles.extras}>
            <DownloadButton activity={activity} />
            <Film address={webAddress(activity.youtube_url)} />
          </View>
          <ActionButtons activity={activity} />
          <SimilarActivities
            activities={activity.related_activities}
            onPress={(similar) => nav.startOver('Activity', { activity: similar })}
          />
        </View>
        <FavoriteButton activity={activity} style={styles.favorite} />
      </Animated.ScrollView>
      <BookingFooter activity={activity} event="activityBuyClicked" />
      <HeaderAnimation
        scrollY={scrollY}
        title=" "
        statusbar="light"
        left={<BackButton light style={styles.back} />}
        right={<ShareButton light onPress={share} />}
        style={styles.bar}
      />
    </View>
  );
}

/** The player exists only while the screen is in front, so that its sound doesn't follow into the checkout. */
function Film({ address }: { address: string | null }) {
  const isInFront = useIsInFront();
  return address && <View style={styles.film}>{isInFront && <VideoFrame url={address} />}</View>;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.light },
  backSlot: { position: 'absolute', start: 4, justifyContent: 'center' },
  back: { width: 52 },
  bar: { borderBottomWidth: 0 },
  sheet: {
    marginTop: MEDIA_HEIGHT - SHEET_RADIUS,
    minHeight: Constants.height - MEDIA_HEIGHT,
    borderTopStartRadius: SHEET_RADIUS,
    borderTopEndRadius: SHEET_RADIUS,
    backgroundColor: Colors.light,
  },
  favorite: { position: 'absolute', top: MEDIA_HEIGHT - SHEET_RADIUS - 22, end: 8 },
  extras: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  film: { aspectRatio: 16 / 9, borderRadius: 12, overflow: 'hidden', backgroundColor: Colors.black },
});
