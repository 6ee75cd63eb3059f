import type { Account } from '../../app/types/account';
import type { Backend } from '../../server';
import { tenantOf } from '../../server/data/cities';
import type { User } from '../../server/data/users';

/** Who holds the phone when the app starts. */
export type Family = {
  /** Dubai by default; null for a phone on which the app never ran. */
  city?: number | null;
  locale?: 'en' | 'ar';
  /** Logged in as the server's first sample user. */
  member?: boolean;
  account?: Partial<Account>;
};

/** A save before the first refresh sends these back, so the device must know them as a real one would. */
function remembered({ id, name, email, authentication_token, phone, ages, children, ...user }: User) {
  const records = (ids: number[]) => ids.map((one) => ({ id: one }));
  return {
    ...{ id, name, email, authentication_token, phone, ages, children },
    favorite_activities: records(user.favoriteIds),
    categories: records(user.categoryIds),
    areas: records(user.areaIds),
  };
}

/** The device's keys for that family. At the server its city is that of everybody who may log in on the phone. */
export function deviceKeys(backend: Backend, { city = 1, locale = 'en', member, account }: Family) {
  if (city === null) return {};
  const tenant = tenantOf(city, locale);
  const user = member ? backend.world.users[0] : undefined;
  for (const known of backend.world.users) Object.assign(known, { cityId: city, locale });
  const login = user && remembered(user);
  return {
    '@Tavo:account': JSON.stringify({ tenant, city: tenant.name, ...login, ...account }),
    'device:direction': locale === 'ar' ? 'rtl' : 'ltr',
  };
}
