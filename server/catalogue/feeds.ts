/*
 * Turns the activities of a view into the feeds of the versioned homes: a vertical one with tabs
 * and a horizontal one with rows. Both mix adverts and videos in between the activities before
 * cutting pages, so promotions take up places on a page like any other item. listPageOf filters
 * and ranks by the chosen entry of the lists table, whereas feedRowsOf takes its rows ready-made
 * from activityRowsOf. Adverts come from bannersOf and are told apart by kind.
 */
import type { FeedActivity, FeedAd, FeedNews, FeedRow, HomeItem, RowItem, TakeOverAd } from '../../app/types/feed';
import { type ActivitySeed, text } from '../data/catalogue/types';
import type { AdvertShape } from '../pictures/adverts';
import { found } from '../support/http';
import { bannersOf, collectionsOf, packagesOf, popUpsOf } from './promotions';
import { activityRowsOf } from './rows';
import { cardOf, summariesOf, summaryOf } from './summary';
import { activitiesIn, kilometresBetween, type View } from './view';

const LIST_PAGE = 10;
const ROW_PAGE = 4;
const CAROUSEL_LENGTH = 5;
const CITY_RADIUS_KM = 60;
const NEARBY_KM = 5;

/**
 * Pages count from 1: page 2 of size 10 takes the items at 10 to 19. A page past the end is empty,
 * not an error.
 */
const pageOf = <Item>(items: Item[], page: number, size: number) => items.slice((page - 1) * size, page * size);

/** The pop-ups and switches of every versioned home. */
export function newsOf(view: View): FeedNews {
  // Spreading popUpsOf does more than read: it also rewards the day's visit while a game event
  // runs. The two validity switches use ??, so a configured false stands, and the user's own email
  // or phone decides just when nothing is configured.
  const { config } = view.world;
  return {
    ...popUpsOf(view),
    force_update: config.force_update,
    enable_tamara: config.enable_tamara,
    enable_merit_ui: config.enable_merit_ui,
    user_email_valid: config.user_email_valid ?? !!view.user?.email,
    user_phone_valid: config.user_phone_valid ?? !!view.user?.phone,
    home_screen: config.home_screen,
  };
}

const adsOf = (view: View, kind: 'header' | 'slider', shape?: AdvertShape): FeedAd[] =>
  bannersOf(view, shape)
    .filter((banner) => banner.kind === kind)
    .map(({ id, image, url }) => ({ ad_id: id, image_url: image, link: url, url }));

export function takeOverOf(view: View): TakeOverAd {
  // A takeover banner exists only while the world has it switched on and the city has a deal;
  // otherwise the answer is an empty object.
  const banner = bannersOf(view, 'block').find(({ kind }) => kind === 'takeover');
  if (!banner) return {};
  const { id, image, title, description, url } = banner;
  return { id, image_url: image, title, description, ticket_url: url };
}

/**
 * Without a position every activity is equally far, so ranking by distance leaves the order as it
 * was and no activity counts as nearby.
 */
const distanceOf = (seed: ActivitySeed, { position }: View) =>
  position ? kilometresBetween(position, seed) : Number.MAX_SAFE_INTEGER;

/**
 * False without a position. With one, a single activity within 60 km is enough to make it false,
 * and a city without activities counts as far away because every holds for an empty list.
 */
export const isFarAway = (view: View) =>
  !!view.position && activitiesIn(view).every((seed) => distanceOf(seed, view) > CITY_RADIUS_KM);

type List = {
  icon: string;
  title: ReturnType<typeof text>;
  holds?: (seed: ActivitySeed) => boolean;
  /** Lower comes first. */
  rank?: (seed: ActivitySeed, view: View) => number;
};

/**
 * Zero when there is no original price, which keeps such activities out of the deals tab.
 */
const savingOf = ({ price, originalPrice }: ActivitySeed) => (originalPrice ?? price) - price;

/** The tabs of the vertical feed; their ids count from 1. */
const lists: List[] = [
  { icon: 'tavoChoices', title: text('Our picks for you', 'اخترنا لك') },
  { icon: 'trending', title: text('Trending now', 'الأكثر رواجًا'), rank: (seed) => -seed.favorites },
  {
    icon: 'tavoDeals',
    title: text('The best deals', 'أفضل العروض'),
    holds: (seed) => savingOf(seed) > 0,
    rank: (seed) => -savingOf(seed),
  },
  { icon: 'nearby', title: text('Near you', 'بالقرب منك'), rank: distanceOf },
  { icon: 'new', title: text('New in town', 'الجديد في المدينة'), rank: (seed) => seed.addedDaysAgo },
];

/**
 * The id is the place in the table plus one, and listPageOf subtracts that one again, so
 * reordering the table changes what an id means.
 */
export const homeListsOf = ({ locale }: View) =>
  lists.map(({ icon, title }, index) => ({ id: index + 1, icon, kind: icon, tag_line: title[locale] }));

const trendingIn = (view: View) =>
  activitiesIn(view)
    .sort((a, b) => b.favorites - a.favorites)
    .slice(0, CAROUSEL_LENGTH);

/**
 * At most one badge, in fixed order: nearby beats cashback, and cashback beats trending. The
 * distance is rounded up to a whole number of kilometres, so 0.4 shows as 1 and 3.2 as 4; it can't
 * show 0.
 */
function badgeOf(seed: ActivitySeed, view: View): Pick<FeedActivity, 'flag' | 'flag_value'> {
  const distance = distanceOf(seed, view);
  if (distance < NEARBY_KM) return { flag: 'Nearby', flag_value: Math.floor(distance) + 1 };
  if (seed.cashback) return { flag: 'Cashback', flag_value: seed.cashback };
  if (trendingIn(view).includes(seed)) return { flag: 'Trending', flag_value: seed.favorites };
  return { flag: null, flag_value: null };
}

const filmOf = ({ origin }: View) => `${origin}/pictures/film.mp4`;

/** A file, and a page of the video host. */
const videosOf = (view: View) => [filmOf(view), `${view.origin}/partners/youtube/watch?v=family-day&t=10`];

/** The swiper's last advert moves. */
export const swiperOf = (view: View): FeedAd[] =>
  adsOf(view, 'header').map((ad, index) => (index === 2 ? { ...ad, image_url: filmOf(view) } : ad));

/** What stands between the activities of the first list. */
function promotionsOf(view: View) {
  const entries = (activities: ReturnType<typeof summariesOf>) =>
    activities.slice(0, CAROUSEL_LENGTH).map(({ id, attachment, name }, index) => ({
      id,
      activity_id: id,
      image_url: attachment,
      activity_title: name,
      activity_order: index + 1,
    }));
  // Gives a list of one or none, so a promotion that has nothing to show drops out of the spread
  // below instead of leaving a hole.
  const first = <Item>(items: Item[]) => items.slice(0, 1);
  return [
    { type: 'trending' as const, item_data: { activities: entries(summariesOf(trendingIn(view), view)) } },
    ...first(adsOf(view, 'slider')).map((item_data) => ({ type: 'ad_1' as const, item_data })),
    ...first(packagesOf(view)).map(({ id, package_price, packages_attachments }) => ({
      type: 'package' as const,
      package_new_price: package_price,
      item_data: { id, activities: packages_attachments.map(({ attachment_url }) => attachment_url) },
    })),
    ...first(collectionsOf(view)).map(({ activities }) => ({
      type: 'collections' as const,
      item_data: { activities: entries(activities) },
    })),
    ...first(adsOf(view, 'header', 'block')).map((item_data) => ({ type: 'ad_2' as const, item_data })),
  ];
}

/** And between those of the second. */
const videoItemsOf = (view: View) =>
  videosOf(view).map((videoURL) => ({ type: 'video' as const, item_data: { itemData: { videoURL } } }));

export function listPageOf(view: View, listId: number, page: number): HomeItem[] {
  // Tabs without their own holds or rank take everything and keep the catalogue's order, since
  // equal ranks don't move in a stable sort.
  const { holds = () => true, rank = () => 0 } = found(lists[listId - 1], 'List');
  // Must be a fresh array on each call, because the splice below empties it.
  const promotions = listId === 1 ? promotionsOf(view) : listId === 2 ? videoItemsOf(view) : [];
  // One promotion follows every third activity until they run out, giving A A A P A A A P. Ids are
  // handed out after mixing and before paging, so they run on across pages: page 1 of the first
  // tab ends with the eighth activity as item 10, and page 2 goes on with item 11. Promotions that
  // find no third activity to follow are left out.
  const items = activitiesIn(view)
    .filter(holds)
    .sort((a, b) => rank(a, view) - rank(b, view))
    .flatMap((seed, index) => [
      { type: 'Activity' as const, item_data: { ...cardOf(summaryOf(seed, view)), ...badgeOf(seed, view) } },
      ...(index % 3 === 2 ? promotions.splice(0, 1) : []),
    ])
    .map((item, index) => ({ ...item, id: index + 1 }));
  return pageOf(items, page, LIST_PAGE);
}

/** The rows of the horizontal feed, each with the items of one page; the second row holds an advert, the third the videos. */
export const feedRowsOf = (view: View, page: number) =>
  activityRowsOf(view).map(({ id, name, activities }, index) => {
    const items: RowItem[] = activities.map((activity) => ({ type: 'Activity', item_data: cardOf(activity) }));
    // The destructured ad is undefined for the other rows and when there is no slider banner, and
    // then nothing is inserted.
    const [ad] = index === 1 ? adsOf(view, 'slider') : [];
    if (ad) items.splice(1, 0, { type: 'ad_1', item_data: ad });
    const videos = index === 2 ? videosOf(view) : [];
    items.splice(1, 0, ...videos.map((video_url) => ({ type: 'video' as const, item_data: { video_url } })));
    // Counted after the insertions: six activities and one advert make seven items, so two pages
    // of four. A row that ends before the asked page stays in the reply with no items.
    const last_page = Math.ceil(items.length / ROW_PAGE);
    return { id, name, page_number: page, last_page, bucket_items: pageOf(items, page, ROW_PAGE) } satisfies FeedRow;
  });
