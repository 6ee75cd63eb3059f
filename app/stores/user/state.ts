import { compareStructural, observable, runInAction } from 'mobx';

import { freshAccount, withoutServerKeys } from '@/rules/account/record';
import { newsIn, unsavedWith, type Unsaved } from '@/rules/account/unsaved';
import { mapSeedOf, subCityOf } from '@/rules/city';
import { fitting } from '@/rules/records';
import { countries } from '@/theme/countries';
import type { Account, Child, ServerUser } from '@/types/account';
import type { Activity } from '@/types/activity';
import type { CoinTransaction, GameProfile, GamePromoCode } from '@/types/game';
import type { Reservation } from '@/types/reservation';

import { createState, thisEra } from '../support/state';

// Each key is observable on its own, so that a new favourite doesn't look like a new city.
const watched = (account: Account): Readonly<Account> => observable.object(account, undefined, { deep: false });

/** What belongs to one account of the server, beside its record. */
export const belongings = () => ({
  /** The server's record as last heard: its children, and how long it counts as known. */
  atServer: { freshUntil: 0, children: [] as readonly Child[] },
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
  activityOverlayActive: false,
  forceSignup: false,
  getsCredit: false,
  mapCoords: mapSeedOf(null),
  fbUserId: null as string | null,
  registrationMethod: null as 'apple' | 'facebook' | 'google' | 'tavo' | null,
  loadingGamePofile: false,
  ...belongings(),
}));

/** Changes some keys of the account, as a form or a tap does. */
export function editAccount(patch: Partial<Account>): void {
  runInAction(() => {
    const unsaved = unsavedWith(patch, user.account, user.unsaved);
    if (unsaved !== user.unsaved) user.set({ unsaved, choices: user.choices + 1 });
    Object.assign(user.account, patch);
  });
}

/** What a record from the server changes in an account of the phone, whose language it never turns. */
export function newsFor(
  { account, unsaved }: Pick<typeof user, 'account' | 'unsaved'>,
  { activity_to_review, nationality, tenant, ...incoming }: ServerUser,
): Partial<Account> {
  const { id: cityId, name, locale } = account.tenant;
  // A user of the server may have no city; the phone keeps the one that was chosen on it.
  const city = tenant?.id ? { ...tenant, ...(tenant.id === cityId && locale && { name, locale }) } : undefined;
  // Sent as text, it is still the same account's.
  const id = incoming.id && Number(incoming.id);
  const known = fitting(freshAccount(), { ...incoming, id, tenant: city, nationality: countryOf(nationality) });
  const news = isAnother(known, account) ? known : newsIn(known, account, unsaved);
  const isMove = cityId && news.tenant && news.tenant.id !== cityId;
  return isMove ? { city: subCityOf(news.tenant!, account), ...news } : news;
}

const isAnother = ({ id }: Partial<Account>, account: Account) => id != null && id !== account.id;

/** Lays a record from the server or the device over the account. This counts as a change of everything, the city too. */
export function mergeAccount(record: ServerUser): void {
  const { account, unsaved } = user;
  const news = newsFor(user, record);
  const isNew = isAnother(news, account);
  const replaces = isNew && account.id !== null;
  const kept = replaces ? { ...withoutServerKeys(account), payment_informations: [], avatar: null } : account;
  // Told of this phone's language again, the server names hearts and interests in it.
  const isForeign = !!record.tenant?.locale && record.tenant.locale !== (news.tenant ?? account.tenant).locale;
  user.set({
    account: watched({ ...kept, ...news }),
    unsaved: isNew ? {} : { ...unsaved, ...(isForeign && { tenant: true }) },
    ...(replaces && belongings()),
    ...(record.activity_to_review && { activity_to_review: record.activity_to_review }),
  });
}

/**
 * The same for a record that nobody asked to see. Only what differs changes, so that no screen reloads for nothing; and
 * no balance or card does, since somebody may be paying.
 */
export function updateAccount({ wallet, payment_informations, ...record }: ServerUser): void {
  const news = newsFor(user, record);
  const isMove = news.tenant?.id !== user.account.tenant.id;
  const differs = ([key, value]: [string, unknown]) =>
    key === 'tenant' ? isMove : !compareStructural(value, user.account[key as keyof Account]);
  runInAction(() => Object.assign(user.account, Object.fromEntries(Object.entries(news).filter(differs))));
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
