import type { Account } from '@/types/account';

import { birthMonths } from './children';

/** The family as the engagement service knows it. */
export const engagementProfile = (account: Account) => ({
  Identity: account.id,
  Name: account.name,
  Phone: account.phone,
  location: account.location,
  interests: account.category_ids,
  city: account.tenant.name,
  city_id: account.tenant.id,
  country: account.tenant.country_code,
  subcity: account.city,
  nationality: account.nationality.country_code,
  FBID: account.facebook?.userId,
  coupon_id: account.promo_code_id,
  ages_of_kids: account.ages,
  wallet_balance: account.wallet.balance,
  current_points: account.points,
  profile_image: account.avatar_url,
  Email: account.email,
  language: account.tenant.locale,
  children: birthMonths(account.children),
});
