import type { Activity } from './activity';
import type { Tenant } from './city';
import type { Country } from './country';

export type Named = { id: number; name: string };
export type Child = { id?: number; name?: string | null; date_of_birth: string | null };
export type PointsLevel = { name: string; range?: string; max?: number };
export type SavedCard = {
  id: number;
  /** The gateway's reference; several cards can share one. */
  customer_id?: string | null;
  last4?: string | null;
  type?: string | null;
  scheme?: string | null;
  expiry_month?: number | string | null;
  expiry_year?: number | string | null;
};

export type Account = {
  phone: string | null;
  /** In years; 99 is the oldest group. */
  ages: number[];
  userages: number[];
  skipped: boolean;
  favorite_activities: Activity[];
  categories: Named[];
  location: number | null;
  facebook: { accessToken: string } | null;
  apple: { name: string | null; userIdentity: string; jwt: string | null } | null;
  google: object | null;
  avatar_url: string | null;
  /** A newly chosen picture, as a data address. */
  avatar: string | null;
  email: string;
  points: number;
  name: string;
  areas: Named[];
  authentication_token: string | null;
  id: number | null;
  startups: number;
  phoneSaved: boolean;
  points_level: PointsLevel;
  point_details: { actions: object[]; levels: PointsLevel[] };
  nationality: Partial<Country>;
  tenant: Tenant;
  promo_code_id: number | null;
  liked_review_ids: number[];
  last_shown_deal: string | null;
  children: Child[];
  is_guest: boolean;
  payment_informations: SavedCard[];
  wallet: { balance: number };
  gameTutorial: boolean;

  // Present once a screen or the server has supplied them.
  city?: string | null;
  locale?: string | null;
  referral_code?: string | null;
  isReferral?: boolean;
  full_avatar_url?: string | null;
  all_points?: number;
  gets_credit_after_signup?: boolean;
};

/** The server's record of a user: the nationality is a code or a name. */
export type ServerUser = Partial<Omit<Account, 'nationality'>> & {
  nationality?: string | Partial<Country> | null;
  activity_to_review?: Activity | null;
};

/** The user block that most requests carry. */
export type AccountEssentials = {
  ages: number[];
  area_ids: number[];
  categories: number[];
  authentication_token: string | null;
  promo_code_id: number | null;
};
