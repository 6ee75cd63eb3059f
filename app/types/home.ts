import type { Activity, Area, Category, Company, Sparse } from './activity';
import type { ServiceFees, Switch } from './config';
import type { GameEvent } from './game';
import type { Amount } from './ticket';

export type AdBanner = Sparse<{
  /** "slider", "header", "takeover" or "referral". */
  kind: string;
  /** Where a slider banner goes: the row and the place in it, both counted from 1. */
  bucket: number;
  position: number;
  /** A picture, or a video (".mp4"). */
  image: string;
  new_screen_image: string;
  url: string;
  title: string;
  description: string;
  regions: string[];
}>;

/** A slider banner that the app has placed among a row's activities. */
export type PlacedBanner = AdBanner & { isBanner: true };
export type BucketEntry = (Activity & { isBanner?: false }) | PlacedBanner;

/** A row of the home: activities, or vendors. */
export type Bucket = Sparse<{
  name: string;
  kind: string;
  activities: BucketEntry[];
  companies: Company[];
  /** The address of a video row's video. */
  item: string;
}>;

export type Author = { img?: string | null; name?: string | null; description?: string | null; url?: string | null };

type Curated = { name: string; avatar_url: string; description: string; author: Author; tenant: number };

/** The server calls it a sub-bucket. */
export type Collection = Sparse<
  Curated & { blogger_name: string; company_bucket: boolean; activities: Activity[]; companies: Company[] }
>;

export type BucketDetails = Sparse<Curated & { buckets: Collection[]; sub_buckets: Collection[] }>;

export type Package = Sparse<
  Curated & {
    /** 0: a bundle of `activities`; 1: `activity_id` at `package_price`; 2: `activity_id`, priced by option. */
    mode: number;
    title: string;
    activity_id: number;
    activities: Activity[];
    original_activities: Activity[];
    package_price: Amount;
    old_price: Amount;
    discount_percentage: number;
    offer_text: string;
    terms_and_conditions: string;
    packages_attachments: { attachment_url?: string | null }[];
    links: { url: string }[];
  }
>;

export type Deal = Activity & Sparse<{ date: string; title: string; subtitle: string; footnote: string }>;

export enum QuestionType {
  Text = 'text',
  MultipleChoice = 'multiple_choices',
  RadioButton = 'radio_button',
}

export type SurveyOption = { id: number; name_en?: string | null; name_ar?: string | null };
export type SurveyQuestion = SurveyOption & {
  /** A `QuestionType`, or one that the app doesn't know. */
  question_type?: string | null;
  survey_answer_options?: SurveyOption[] | null;
};
export type SurveyEvent = { id?: number | null; survey_questions: SurveyQuestion[] };
export type SurveyAnswer = {
  survey_question_id: number;
  survey_answer_option_id?: number;
  content: string;
  question_type: 'multiple_choice' | 'radio_button' | 'text';
};
export type SurveyAnswers = { survey_user_answers: SurveyAnswer[] };

/** Present when opening the app has earned the day's coins. */
export type OpeningAction = { rewarded_coins?: number | null };

export type HomeDataQuery = {
  latitude?: number;
  longitude?: number;
  ad_banners: boolean;
  headers: boolean;
  plateform: string;
  app_version: string;
  brand: string;
};

type HomeData = {
  categories: Category[];
  ages: number[];
  areas: Area[];
  new_activities: Activity[];
  ad_banners: AdBanner[];
  buckets: Bucket[];
  recommended_activities: Bucket[];
  recommended_activities_order: number;
  nearby_activities: Bucket[];
  nearby_activities_order: number;
  recently_viewd_activities: Bucket[];
  recently_viewd_activities_order: number;
  trending_activities: Bucket[];
  trending_activities_order: number;
  weekend_start_date: string;
  weekend_end_date: string;
  wallet_balance: number;
  current_game_event: GameEvent;
  app_oppend_action: OpeningAction | false;
  show_survey: boolean;
  survey_event: SurveyEvent;
  bloggers: Author[];
  personal_deals: Activity[];
  collections: Collection[];
  packages: Package[];
  deal_of_the_day: Deal;
  notification_message: string;
  promo_code: { code?: string | null }[];
  payment_gateway: string;
  service_fees: Partial<ServiceFees>;
  enable_tamara: Switch;
  enable_merit_ui: Switch;
  enable_mobily_ui: Switch;
  enable_alrajhi_earn_ui: Switch;
  force_update: boolean;
  user_email_valid: boolean;
  user_phone_valid: boolean;
};

export type HomeDataReply = { [Key in keyof HomeData]?: HomeData[Key] | null };
