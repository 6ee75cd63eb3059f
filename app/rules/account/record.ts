import type { Account, AccountEssentials, ServerUser, SignUp } from '@/types/account';

export const freshAccount = (): Account => ({
  phone: null,
  ages: [],
  userages: [],
  skipped: false,
  favorite_activities: [],
  categories: [],
  location: null,
  facebook: null,
  apple: null,
  google: null,
  avatar_url: null,
  avatar: null,
  email: '',
  points: 0,
  name: '',
  areas: [],
  authentication_token: null,
  id: null,
  startups: 0,
  phoneSaved: false,
  points_level: { name: '', range: '' },
  point_details: { actions: [], levels: [] },
  nationality: {},
  tenant: { name: null, country_code: null, id: null, locale: null },
  promo_code_id: null,
  liked_review_ids: [],
  last_shown_deal: null,
  children: [],
  is_guest: false,
  payment_informations: [],
  wallet: { balance: 0 },
  gameTutorial: true,
});

/** In the server's answer to a log-in and to a refresh, only a guest's record has to say what it is. */
export const memberUnlessGuest = (record: ServerUser | null) =>
  record?.id ? { ...record, is_guest: !!record.is_guest } : record;

/** What lies beneath the record of an account that takes the place of this one: only what is the phone's own. */
export const recordForAnother = ({ tenant, city, startups, gameTutorial, last_shown_deal }: Account): Account => ({
  ...freshAccount(),
  ...{ tenant, city, startups, gameTutorial, last_shown_deal },
});

const ids = (records: { id: number }[]) => records.map(({ id }) => id);

export const essentialsOf = (account: Account): AccountEssentials => ({
  ages: [...account.ages],
  area_ids: ids(account.areas),
  categories: ids(account.categories),
  authentication_token: account.authentication_token,
  promo_code_id: account.promo_code_id,
});

/** The account in the shape that the server's update takes. */
export function accountUpdateBody(account: Account, withImage = false) {
  const { ages, avatar, categories, areas, nationality, ...rest } = account;
  return {
    ...rest,
    ages_list: ages,
    avatar: withImage ? avatar : undefined,
    children_attributes: account.children.length > 0 ? account.children : undefined,
    favorite_activities: account.favorite_activities.map(({ id }) => ({ id })),
    category_ids: ids(categories),
    area_ids: ids(areas),
    nationality: nationality.country_code || undefined,
  };
}

export const signUpBody = ({ ages, ...user }: SignUp) => ({ ...user, ages_list: ages });
