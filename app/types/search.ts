import type { Activity, Category, Company, Coordinates } from './activity';
import type { Amount } from './ticket';

/** A position as the device delivers it. */
export type PositionRecord = { coords: Coordinates; timestamp?: number };

/** The body of every search. A key is null where a store has no value, and left out where it never has one. */
export type SearchBody = {
  q?: string | null;
  with_companies?: boolean;
  with_tavo_tour_items?: boolean;
  /** "YYYY-MM-DD". */
  date?: string | null;
  end_date?: string | null;
  /** "total_favorites", "created_at", "average_rating", "distance", or "" for the server's own order. */
  order?: string;
  /** "low_to_high", "high_to_low" or "". */
  price_order?: string;
  environment?: string;
  parent_category_ids?: number[];
  category_ids?: number[];
  sub_category_ids?: number[];
  area_ids?: number[];
  ages_list?: number[];
  time_of_day?: string;
  free_or_paid?: 'free' | 'paid' | null;
  is_deal?: true | null;
  book_now?: true | null;
  is_class_or_workshop?: boolean | null;
  city?: string | null;
  /** Search inside the map's region: `coordinates` is its centre and `delta_coordinates` its span. */
  bounds?: boolean;
  /** The classic search sends the flat pair, the others the whole record or an empty one. */
  coordinates?: Coordinates | PositionRecord | Record<string, never> | null;
  delta_coordinates?: Coordinates | null;
  /** Only for pages after the first. */
  page?: number;
  weekend?: boolean;
  default_near_me?: boolean;
  whats_on?: boolean;
};

/** The reply of versions 1 and 2, and of the quick search. */
export type SearchReply = {
  activities?: Activity[] | null;
  ads?: Activity[] | null;
  companies?: Company[] | null;
  total_results?: number | null;
};

export type SearchResultData = {
  activity_id: number;
  name?: string | null;
  image_url?: string | null;
  location?: string | null;
  rate?: number | null;
  old_price?: Amount | null;
  new_price?: Amount | null;
};
export type SearchResult = { id: number; type?: string | null; data: SearchResultData };
export type PopularSearch = { id: number; name?: string | null; search_query: string };

export type SearchReplyV3 = {
  search_results?: SearchResult[] | null;
  popular_searches?: PopularSearch[] | null;
  categories?: Category[] | null;
};

/** A category or an area. One that came by a link has no name. */
export type Choice = { id: number; name?: string | null };
