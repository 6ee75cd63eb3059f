/*
 * Flattens an account and the way it was registered into one record, in which the children are
 * only a number.
 */
import type { Account } from '@/types/account';

/**
 * A null `fbUserId` becomes an empty string in the record; a null `registrationMethod` is passed
 * on as null.
 */
export type Registration = { account: Account; registrationMethod: string | null; fbUserId: string | null };

/** A completed registration as the social network is told of it. */
export const registrationRecord = ({ account, registrationMethod, fbUserId }: Registration) => ({
  ages_of_kids: account.ages,
  children: account.children.length,
  phone: account.phone,
  email: account.email,
  city: account.tenant.name,
  country: account.tenant.country_code,
  identity: account.id,
  language: account.tenant.locale,
  nationality: account.tenant.country_code,
  fb_currency: account.tenant.currency,
  fb_description: '',
  fb_registration_method: registrationMethod,
  fb_id: fbUserId ?? '',
});
