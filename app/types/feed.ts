import type { Category, ParentCategory, Sparse } from './activity';
import type { Switch } from './config';
import type { GameEvent } from './game';
import type { Collection, HomeDataReply, OpeningAction, SurveyEvent } from './home';
import type { Amount } from './ticket';
import type { Review } from './review';
import type { SearchResultData } from './search';

/** Where the search field stands on the home screen. */
export enum SearchType {
  Header = 'header',
  Middle = 'middle',
  Floating = 'floating',
}

/** A tab of the vertical feed. `icon` names an entry of `Icons`; the only `kind` that matters is "nearby". */
export type HomeList = Sparse<{ icon: string; tag_line: string; kind: string }>;

export type FeedActivity = SearchResultData & {
  /** The badge: "Trending", "Cashback" or "Nearby". */
  flag?: string | null;
  flag_value?: number | null;
};

/** `image_url` is a picture or, in the swiper, a video (".mp4"). */
export type FeedAd = { ad_id?: number | null; image_url?: string | null; link?: string | null; url?: string | null };

/** The vertical feed nests the address; the rows of the horizontal one don't. */
export type FeedVideo = { video_url?: string | null; itemData?: { videoURL?: string | null } | null };

export type CarouselEntry = Sparse<{
  activity_id: number;
  image_url: string;
  activity_title: string;
  activity_order: number;
}>;

export type TakeOverAd = Partial<Sparse<{ image_url: string; title: string; description: string; ticket_url: string }>>;

type Item<Type extends string, Data> = { type: Type; item_data?: Data | null };

/** The server may send further types, which show nothing. */
export type RowItem = Item<'Activity', FeedActivity> | Item<'video', FeedVideo> | Item<'ad_1', FeedAd>;

export type CarouselItem = Item<'collections' | 'trending', { activities?: CarouselEntry[] | null }>;

/** Its `activities` are addresses of pictures. */
export type PackageItem = Item<'package', Sparse<{ activities: string[] }>> & { package_new_price?: Amount | null };

export type HomeItem = { id: number } & (RowItem | Item<'ad_2', FeedAd> | CarouselItem | PackageItem);

/** A row of the horizontal feed. `page_number` is the last page that was loaded into it, counted from 1. */
export type FeedRow = Sparse<{ name: string; page_number: number; last_page: number; bucket_items: RowItem[] }>;

type Optional<Fields> = { [Key in keyof Fields]?: Fields[Key] | null };

/** What the homes of all versions are told besides their content. */
export type FeedNews = Optional<{
  current_game_event: GameEvent;
  app_oppend_action: OpeningAction | false;
  show_survey: boolean;
  survey_event: SurveyEvent;
  force_update: boolean;
  enable_tamara: Switch;
  enable_merit_ui: Switch;
  user_email_valid: boolean;
  user_phone_valid: boolean;
  home_screen: number | string;
}>;

type FirstPage = {
  tavo_home_items: HomeItem[];
  home_buckets: HomeList[];
  ad_banners: FeedAd[];
  takeover_ad: TakeOverAd;
};

export type FeedReplyV2 = HomeDataReply &
  FeedNews &
  Optional<{ parent_categories: ParentCategory[]; reviews: Review[] }>;

/** Later pages hold only `tavo_home_items`. */
export type FeedReplyV3 = FeedNews & Optional<FirstPage & { user_nearby: boolean; enable_sentry: boolean }>;

export type FeedReplyV4 = FeedNews &
  Optional<
    FirstPage & {
      parent_categories: ParentCategory[];
      categories: Category[];
      buckets: FeedRow[];
      reviews: Review[];
      collection: Collection[];
    }
  >;

export type RowPageReply = Optional<{ bucket_items: RowItem[] }>;
