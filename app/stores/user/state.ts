import { observable, runInAction } from 'mobx';

import { freshAccount } from '@/rules/account/record';
import { mapSeedOf } from '@/rules/city';
import { fitting } from '@/rules/records';
import { countries } from '@/theme/countries';
import type { Account, SavedCard, ServerUser } from '@/types/account';
import type { Activity } from '@/types/activity';

import { createState } from '../support/state';

// Each key is observable on its own, so that a new favourite doesn't look like a new city.
const watched = (account: Account): Readonly<Account> => observable.object(account, undefined, { deep: false });

export const user = createState(() => ({
  account: watched(freshAccount()),
  /** Null until the device has been read. */
  firstTime: null as boolean | null,
  /** The account is loaded and refreshed; only then are changes saved by themselves. */
  initialized: false,
  activityOverlayActive: false,
  forceSignup: false,
  getsCredit: false,
  activity_to_review: null as Activity | null,
  mapCoords: mapSeedOf(null),
  fbUserId: null as string | null,
  registrationMethod: null as 'apple' | 'facebook' | 'google' | 'tavo' | null,
  selectedSavedCard: null as SavedCard | null,
  loadingGamePofile: false,
}));

/** Changes some keys of the account, as a form or a tap does. */
export function editAccount(patch: Partial<Account>): void {
  runInAction(() => Object.assign(user.account, patch));
}

/** Lays a record from the server or the device over the account. This counts as a change of everything, the city too. */
export function mergeAccount({ activity_to_review, nationality, ...incoming }: ServerUser): void {
  const known = fitting(freshAccount(), { ...incoming, nationality: countryOf(nationality) });
  user.set({ account: watched({ ...user.account, ...known }), ...(activity_to_review && { activity_to_review }) });
}

function countryOf(nationality: ServerUser['nationality']) {
  if (typeof nationality !== 'string') return nationality;
  return countries.list.find((country) => [country.country_code, country.country_name].includes(nationality)) ?? {};
}
