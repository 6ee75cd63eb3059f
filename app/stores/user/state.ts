import { compareStructural, observable, runInAction } from 'mobx';

import { i18n } from '@/i18n';
import { freshAccount, recordForAnother } from '@/rules/account/record';
import { newsIn, unsavedWith, type Unsaved } from '@/rules/account/unsaved';
import { mapSeedOf } from '@/rules/city';
import { fitting } from '@/rules/records';
import { countries } from '@/theme/countries';
import type { Account, Child, ServerUser } from '@/types/account';
import type { Activity } from '@/types/activity';
import type { CoinTransaction, GameProfile, GamePromoCode } from '@/types/game';
import type { Reservation } from '@/types/reservation';

import { createState, thisEra } from '../support/state';

// Each key is observable on its own, so that a new favourite doesn't look like a new city.
const watched = (account: Account): Readonly<Account> => observable.object(account, undefined, { deep: false });

export type Place = Pick<Account, 'tenant' | 'city'>;

/** What belongs to one account of the server, beside its record. */
export const belongings = () => ({
  /** The server's record as last heard. */
  atServer: {
    children: [] as readonly Child[],
    /** Kept aside, since no reply moves the phone: see `accountCity.ts`. */
    place: {} as Partial<Place>,
    /** The city's, as it came after the last save had told this phone's. */
    language: undefined as string | null | undefined,
    /** How long it counts as known. */
    freshUntil: 0,
    /** The status with which the server refuses the record: the account is gone, or its token no longer holds. */
    refusal: null as number | null,
  },
  reservations: [] as Reservation[],
  pastReservations: [] as Reservation[],
  activity_to_review: null as Activity | null,
  gamePofile: { game_event_milestone_users: [], coins: 0 } as GameProfile,
  userGamePromoCodes: { id: null, name: null, promo_type: null, discount: null, topup_amount: null } as GamePromoCode,
  gameTransactions: [] as CoinTransaction[],
});

export const user = createState(() => ({
  account: watched(freshAccount()),
  unsaved: {} as Unsaved,
  /** Grows with each choice of the family, and so never by a reply. */
  choices: 0,
  /** Null until the device has been read. */
  firstTime: null as boolean | null,
  /** The account is loaded, and its first refresh has ended, well or not. */
  initialized: false,
  /** The phone has yet to go to the account's city, and none was chosen here since the start or the log-in. */
  followsAccount: true,
  /** Since the start. */
  hasLoggedIn: false,
  activityOverlayActive: false,
  forceSignup: false,
  getsCredit: false,
  mapCoords: mapSeedOf(null),
  fbUserId: null as string | null,
  registrationMethod: null as 'apple' | 'facebook' | 'google' | 'tavo' | null,
  loadingGamePofile: false,
  ...belongings(),
}));

export type Holder = Pick<typeof user, 'account' | 'unsaved'>;

/** Changes some keys of the account, as a form or a tap does. */
export function editAccount(patch: Partial<Account>): void {
  runInAction(() => {
    const unsaved = unsavedWith(patch, user.account, user.unsaved);
    if (unsaved !== user.unsaved) user.set({ unsaved, choices: user.choices + 1 });
    Object.assign(user.account, patch);
  });
}

export const noteAtServer = (heard: Partial<typeof user.atServer>) =>
  user.set({ atServer: { ...user.atServer, ...heard } });

/** What the phone can use of a record from the server or the device. */
const usable = ({ activity_to_review, nationality, ...record }: ServerUser) =>
  fitting(freshAccount(), { ...record, nationality: countryOf(nationality) });

const isAnother = ({ id }: Partial<Account>, account: Account) => id != null && id !== account.id;

/** What a record from the server changes in an account of the phone. */
export function newsFor({ account, unsaved }: Holder, { tenant, city, ...record }: ServerUser): Partial<Account> {
  const known = usable(record);
  const { id, currency, aliases } = account.tenant;
  if (id && tenant?.id === id) {
    known.tenant = { ...account.tenant, currency: tenant.currency ?? currency, aliases: tenant.aliases ?? aliases };
    known.city = city ?? account.city;
  }
  return isAnother(known, account) ? known : newsIn(known, account, unsaved);
}

/** Takes a record from the server. Only what differs changes, so that no screen reloads for nothing. */
export function mergeAccount(record: ServerUser): void {
  const { account } = user;
  const news = newsFor(user, record);
  const { activity_to_review, tenant, city } = record;
  runInAction(() => {
    if (isAnother(news, account)) {
      const replaces = account.id !== null;
      const kept = replaces ? recordForAnother(account) : account;
      user.set({ account: watched({ ...kept, ...news }), unsaved: {}, ...(replaces && belongings()) });
    } else {
      const differs = ([key, value]: [string, unknown]) => !compareStructural(value, account[key as keyof Account]);
      Object.assign(account, Object.fromEntries(Object.entries(news).filter(differs)));
    }
    if (activity_to_review) user.set({ activity_to_review });
    if (tenant?.id) noteAtServer({ place: { tenant, city } });
  });
}

/**
 * Puts back what the device has stored. An older version kept the city in the server's words, maybe without a language, and
 * wrote `false` for what it lacked.
 */
export function restoreAccount(record: ServerUser, unsaved: Unsaved): void {
  const account = { ...user.account, ...usable(record) };
  const known = Object.entries<unknown>(account.tenant).filter(([, value]) => value !== false);
  const tenant = { ...freshAccount().tenant, ...Object.fromEntries(known) };
  if (tenant.id) tenant.locale ||= i18n.locale;
  user.set({ account: watched({ ...account, tenant }), unsaved, firstTime: false });
}

/** Answers a test that holds until somebody signs out, or another account takes the place of this one. */
export function thisAccount(): () => boolean {
  const sameEra = thisEra();
  const { id } = user.account;
  return () => sameEra() && user.account.id === id;
}

/** Answers a test that holds while the city is the same and nobody has signed out. */
export function thisCity(): () => boolean {
  const sameEra = thisEra();
  const { id } = user.account.tenant;
  return () => sameEra() && user.account.tenant.id === id;
}

function countryOf(nationality: ServerUser['nationality']) {
  if (typeof nationality !== 'string') return nationality;
  return countries.list.find((country) => [country.country_code, country.country_name].includes(nationality)) ?? {};
}
