import type { Account } from '../../app/types/account';
import type { Backend } from '../../server';
import { tenantOf } from '../../server/data/cities';

/** Who holds the phone when the app starts. */
export type Family = {
  /** Dubai by default; null for a phone on which the app never ran. */
  city?: number | null;
  locale?: 'en' | 'ar';
  /** Logged in as the server's first sample user. */
  member?: boolean;
  account?: Partial<Account>;
};

/** The device's keys for that family; the server learns the member's city. */
export function deviceKeys(backend: Backend, { city = 1, locale = 'en', member, account }: Family) {
  if (city === null) return {};
  const tenant = tenantOf(city, locale);
  const user = member ? backend.world.users[0] : undefined;
  if (user) Object.assign(user, { cityId: city, locale });
  const login = user && { id: user.id, email: user.email, authentication_token: user.authentication_token };
  return {
    '@Tavo:account': JSON.stringify({ tenant, city: tenant.name, ...login, ...account }),
    'device:direction': locale === 'ar' ? 'rtl' : 'ltr',
  };
}
