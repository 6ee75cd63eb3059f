// The home's own blocks, and the homes that no route shows, filled by the local server.
import { observer } from 'mobx-react-lite';
import { useEffect, type ComponentType, type ReactNode } from 'react';

import Home from '@/screens/home/Home';
import HomeA from '@/screens/home/HomeA';
import HomeB from '@/screens/home/HomeB';
import { BloggerSlider } from '@/screens/home/shared/blog/BloggerSlider';
import { BloggerSliderA, BloggerSliderB } from '@/screens/home/shared/blog/teasers';
import { PackageSlider } from '@/screens/home/shared/main/PackageSlider';
import { TavoLargeBucket, TavoSmallBucket, TavoVideoBucket } from '@/screens/home/unplaced/bucketRows';
import { TavoBloggerSlider } from '@/screens/home/unplaced/TavoBloggerSlider';
import { UpcomingReservations } from '@/screens/home/unplaced/UpcomingReservations';
import { VideoBucketSlider, VideoBucketSliderB } from '@/screens/home/unplaced/videoSliders';
import { ActivityBucketA, ActivityBucketB } from '@/screens/home/variants/activityBuckets';
import { HomeImageSlider } from '@/screens/home/variants/HomeImageSlider';
import { DataStore, TavoHorizontalHomeStore } from '@/stores';
import type { Bucket } from '@/types/home';

import { photo, say, Screen, type Samples } from '../sample';

/**
 * Wraps a drawing function in a component that loads the home data and draws nothing until a
 * fitting bucket has arrived. The observer makes it draw again when the stores change. Because
 * draw is called directly inside it, store values read in draw are tracked too, so the samples
 * need no observer of their own.
 */
const filled = (draw: (bucket: Bucket) => ReactNode): ComponentType =>
  observer(function Filled() {
    // Starts both loads side by side, once per mount. The void matters: React takes what an effect
    // returns as its cleanup, and a promise is not a function.
    useEffect(() => void Promise.all([DataStore.getHomeData(), TavoHorizontalHomeStore.getblogPosts()]), []);
    // Picks the first bucket with at least one banner among its activities. A bucket without
    // activities gives undefined here and is passed over.
    const bucket = DataStore.buckets.find(({ activities }) => activities?.some(({ isBanner }) => isBanner));
    return bucket ? draw(bucket) : null;
  });

/**
 * The bucket is ignored, but the page still waits for one, so it is mounted only after the home
 * data has come in.
 */
const whole = (Page: ComponentType) =>
  filled(() => (
    <Screen>
      <Page />
    </Screen>
  ));

/**
 * Absolute address on the page's own origin, fixed when the module loads.
 */
const film = `${location.origin}/pictures/film.mp4`;
/**
 * Three videos: the same film twice, then a watch address under the partners path, so the sliders
 * get both a file and a player page. The items carry no id.
 */
const videos = {
  activities: [film, film, `${location.origin}/partners/youtube/watch?v=abc`].map((video_url) => ({ video_url })),
};

const booking = () => ({
  id: 40213,
  name: say('City Zoo, family ticket', 'حديقة الحيوان، تذكرة عائلية'),
  persons: 4,
  image: photo('farm'),
});

/**
 * The calls to filled and whole run once, at module load, so each entry keeps the same component
 * type between drawings. Store fields such as packages are read inside the arrow functions; read
 * outside them, they would be fixed before any data had loaded.
 */
export const homeScreens: Samples = {
  Home: whole(Home),
  HomeA: whole(HomeA),
  HomeB: whole(HomeB),
  PackageSlider: filled(() => <PackageSlider data={DataStore.packages} />),
  BloggerSlider: filled(() => (
    <>
      <BloggerSlider type="collection" data={DataStore.collections} />
      <BloggerSlider type="blogPosts" data={DataStore.blogPosts} />
    </>
  )),
  BloggerSliderA: filled(() => <BloggerSliderA />),
  BloggerSliderB: filled(() => <BloggerSliderB />),
  TavoBloggerSlider: filled(() => <TavoBloggerSlider />),
  HomeImageSlider: filled(() => <HomeImageSlider ads={DataStore.ad_banners.filter(({ kind }) => kind === 'header')} />),
  ActivityBucketA: filled((bucket) => <ActivityBucketA bucket={bucket} />),
  ActivityBucketB: filled((bucket) => <ActivityBucketB bucket={bucket} />),
  TavoSmallBucket: filled((bucket) => <TavoSmallBucket bucket={bucket} />),
  TavoLargeBucket: filled((bucket) => <TavoLargeBucket bucket={bucket} />),
  // This and the entries below bring their own data, so they skip filled and appear without
  // waiting for the stores.
  TavoVideoBucket: () => <TavoVideoBucket bucket={{ id: 1, item: film }} />,
  VideoBucketSlider: () => <VideoBucketSlider bucket={videos} />,
  VideoBucketSliderB: () => <VideoBucketSliderB bucket={videos} />,
  // The component takes a list, so the single booking is wrapped in an array.
  UpcomingReservations: () => <UpcomingReservations reservation={[booking()]} />,
};
