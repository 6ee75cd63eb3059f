import type { Review } from './review';
import type { Amount, TicketFields } from './ticket';

/** A record of the server, of which only the id can be relied on. */
export type Sparse<Fields> = { id: number } & { [Key in keyof Fields]?: Fields[Key] | null };

export type Coordinates = { latitude: number; longitude: number };

export type SubCategory = { id: number; name: string; image?: string | null };
export type Category = {
  id: number;
  name: string;
  avatar_url?: string | null;
  popular?: boolean | null;
  sub_categories?: SubCategory[] | null;
};
export type ParentCategory = { id: number; name: string; categories?: Category[] | null };
export type Area = { id: number; name: string | null };

/** Times are "HH:mm", seconds optional; the day's names are in the language of the request. */
export type OpeningDay = { day: string; day_short?: string | null; start_time: string; end_time: string };

export type TermPrice = {
  age_from?: number | null;
  age_till?: number | null;
  price?: Amount | null;
  /** The last part of a text key under "shared.". */
  per?: string | null;
  peroverride?: string | null;
};

export type ActivityTerm = {
  id?: number;
  start_date?: string | null;
  end_date?: string | null;
  start_time?: string | null;
  kind?: string | null;
  schedule_pdf_url?: string | null;
  prices?: TermPrice[] | null;
  available_days?: OpeningDay[] | null;
};

/** What activities, vendors and their locations have in common. */
type Place = {
  name: string;
  location_name: string;
  branch: string;
  area_name: string;
  address: string;
  latitude: number;
  longitude: number;
  hide_map: boolean;
  website: string;
  phone: string;
  excerpt: string;
  /** Paragraphs. */
  description: string[];
  attachment: string;
  attachment_large: string;
  /** Pictures, and videos (".mp4"). */
  attachments: string[];
  available_days: OpeningDay[];
  show_reviews: boolean;
  average_rating: number;
  total_reviews: number;
  reviews: Review[];
  has_deal: boolean;
};

/** A vendor, or one of its locations. */
export interface Company extends Sparse<Place> {
  location?: string | null;
  book_now?: string | null;
  locations?: Company[] | null;
  /** Of a location: its vendor. */
  company?: Company | null;
  activities?: Activity[] | null;
  has_products?: boolean | null;
  location_count?: number | null;
  is_cluster?: boolean | null;
  new_company?: boolean | null;
  new_item?: boolean | null;
}

type Listing = {
  /** Names. */
  categories: string[];
  ages: number[];
  /** A key such as "abu_dhabi". */
  city: string;
  /** The id of the city. */
  tenant: number;
  /** In kilometres, when the request named a position. */
  distance: number;
  matching_dates: string;
  /** The stars of a related activity's card. */
  rate: number;
  free_activity: boolean;
  new_activity: boolean;
  price: Amount;
  original_price: Amount;
  /** Set when the discount is to be shown in per cent. */
  percentage: boolean | number;
  cashback: Amount;
  promo_code: { code?: string | null };
  book_now_button: string;
  ticket_url: string;
  reserve_out_id: number | string;
  /** A path on the main server. */
  annex_pdf_url: string;
  youtube_url: string;
  has_youtube_url: boolean;
  video_url: string;
  /** Added by the app to a search's adverts. */
  isFeature: boolean;
};

type Details = {
  deal_info: string;
  toptip: string;
  notes: string;
  image_credit: string;
  adult_price: Amount;
  activity_terms: ActivityTerm[];
  hide_schedule: boolean;
  /** Its owner has been in touch. */
  claimed: boolean;
  is_event: boolean;
  is_class_or_workshop: boolean;
  payment_gateway: string;
  use_tamara: boolean;
  /** The first and last day that can be booked. */
  start_date: string;
  end_date: string;
  /** Today can't be booked. */
  activity_with_code: boolean;
  allow_sharing: boolean;
  /** Added by the app from the link that opened the activity. */
  referral_code: string;
};

/** Lists hold a summary with some of the fields; the activity's own request gives all. */
export interface Activity extends Sparse<Place & Listing & Details>, TicketFields {
  company?: Company | null;
  related_activities?: Activity[] | null;
  more_activities_from_vendor?: Activity[] | null;
  more_activities_with_same_category?: Activity[] | null;
}

/** As the server gives them. */
export type Run = { startDate?: string | null; endDate?: string | null };

/** The run is an activity's. `openings` tell its weekdays, from 0 for Sunday; no other day is barred. */
export type DayLimits = Run & { todayDisabled?: boolean | null; openings?: (Run & { weekdays: number[] })[] };
