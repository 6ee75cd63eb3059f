import type { FeedNews, FeedReplyV2, FeedReplyV3, FeedReplyV4, FeedRow, HomeItem, RowItem } from '@/types/feed';
import type { Bucket, SurveyEvent } from '@/types/home';

import { withExtraRows, withSliderBanners } from '../home/rows';
import { listOf } from '../records';

const noSurvey = (): SurveyEvent => ({ survey_questions: [] });

/** The pop-ups and switches that every version of the home reply carries. An empty reply gives the start values. */
const newsOf = (reply: FeedNews) => ({
  currentGameEvent: reply.current_game_event || null,
  showGame: reply.current_game_event !== null,
  showSurvey: !!reply.show_survey,
  surveyEvent: reply.survey_event ?? noSurvey(),
  forceUpdate: !!reply.force_update,
  enableTamara: reply.enable_tamara ?? 'false',
  enableMerit: reply.enable_merit_ui ?? false,
  userEmailValid: reply.user_email_valid ?? true,
  userPhoneValid: reply.user_phone_valid ?? true,
  home_screen: reply.home_screen ?? 2,
});

export const olderFeedOf = (reply: FeedReplyV2) => ({
  ...newsOf(reply),
  adBanners: listOf(reply.ad_banners),
  buckets: withExtraRows<Bucket>(withSliderBanners(reply.buckets, reply.ad_banners), reply),
  parentCategories: listOf(reply.parent_categories),
  categories: listOf(reply.categories),
  collections: listOf(reply.collections),
  reviews: listOf(reply.reviews),
  deal: reply.deal_of_the_day ?? null,
});

export const firstPageOf = (reply: FeedReplyV3 | FeedReplyV4) => ({
  ...newsOf(reply),
  tavoHomeItems: listOf(reply.tavo_home_items),
  tavoHomeBuckets: listOf(reply.home_buckets),
  ad_banners: listOf(reply.ad_banners),
  takeOverAd: reply.takeover_ad ?? null,
});

export const horizontalFeedOf = (reply: FeedReplyV4) => ({
  ...firstPageOf(reply),
  parentCategories: Array.isArray(reply.parent_categories) ? reply.parent_categories : null,
  categories: listOf(reply.categories),
  buckets: listOf(reply.buckets),
  reviews: listOf(reply.reviews),
  collections: listOf(reply.collection),
});

const FEED_KINDS = ['Activity', 'video', 'ad_1', 'ad_2', 'trending', 'collections', 'package'];

const isEmptyCarousel = (item: HomeItem) =>
  (item.type === 'trending' || item.type === 'collections') && listOf(item.item_data?.activities).length === 0;

/** The vertical feed's items that have a card. Rows without a height would keep a short list from reaching its end. */
export const drawableFeed = (items: HomeItem[]) =>
  items.filter((item) => !!item.item_data && FEED_KINDS.includes(item.type) && !isEmptyCarousel(item));

/** The items of a row that have a tile. */
export const drawableItems = (row: FeedRow) =>
  listOf(row.bucket_items).filter(({ type, item_data }) => !!item_data && ['Activity', 'video', 'ad_1'].includes(type));

/** An empty page counts too, so that a row always reaches its last page. */
export const withNextPage = (row: FeedRow, items: RowItem[]): FeedRow => ({
  ...row,
  bucket_items: [...listOf(row.bucket_items), ...items],
  page_number: (row.page_number ?? 1) + 1,
});
