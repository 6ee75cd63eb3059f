import type { Activity, Area } from './activity';
import type { Tenant } from './city';
import type { Country } from './country';

export type Named = { id: number; name: string };
export type Child = {
  id?: number;
  firstname?: string | null;
  lastname?: string | null;
  /** In one of three forms: read it with `birthDateOf`. */
  date_of_birth: string | null;
  gender?: string | null;
};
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
  /** The provider's token record until the server's own, with `userId`, replaces it. */
  facebook: { accessToken?: string; userId?: string | null } | null;
  apple: { name: string | null; userIdentity: string; jwt: string | null } | null;
  google: object | null;
  avatar_url: string | null;
  /** A newly chosen picture, as a data address. */
  avatar: string | null;
  email: string;
  points: number;
  name: string;
  areas: Area[];
  authentication_token: string | null;
  id: number | null;
  startups: number;
  phoneSaved: boolean;
  points_level: PointsLevel;
  point_details: { actions: { type: string; points: number }[]; levels: PointsLevel[] };
  nationality: Partial<Country>;
  tenant: Tenant;
  promo_code_id: number | null;
  liked_review_ids: number[];
  last_shown_deal: string | null;
  children: Child[];
  is_guest: boolean;
  payment_informations: SavedCard[];
  wallet: { id?: number; balance: number };
  gameTutorial: boolean;

  // Present once a screen or the server has supplied them.
  city?: string | null;
  locale?: string | null;
  referral_code?: string | null;
  isReferral?: boolean;
  full_avatar_url?: string | null;
  all_points?: { points: number; kind: string; created_at: string }[] | null;
  gets_credit_after_signup?: boolean;
  category_ids?: number[];
};

export type Provider = 'facebook' | 'apple' | 'google';
export type ProviderRecords = Pick<Account, Provider>;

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

/** What the sign-up, the guest sign-up and a guest's completion send. */
export type SignUp = {
  name: string;
  email: string;
  phone: string | null;
  password?: string;
  password_confirmation?: string;
  /** The country's name. */
  nationality?: string;
  ages?: number[];
  platform?: string;
  version?: string;
  brand?: string;
  registered_devices_attributes: { device_id: string; push_token?: string | null }[];
  gets_credit_after_signup?: boolean;
};

export type PersonalDetails = { name?: string | null; phone?: string | null; email?: string | null };
export type ContactMessage = { subject: string; content: string };
export type Question = { question: string; answer: string };
