/*
 * Makes the server requests for accounts, from sign-in and sign-up to profile changes, help texts
 * and referral campaigns. Each function builds an address and returns the promise of `callApi` or,
 * for version two addresses, of `callExternalApiNew`. No state is kept and no error is caught
 * here, so a rejection reaches the caller. Option objects such as `judged` tell the client how to
 * treat the answer.
 */
import { accountUpdateBody, signUpBody } from '@/rules/account/record';
import { path, withQuery, type QueryValue } from '@/rules/address';
import { Constants } from '@/theme/constants';
import type {
  Account,
  AccountEssentials,
  ContactMessage,
  PersonalDetails,
  Question,
  ServerUser,
  SignUp,
} from '@/types/account';
import type { City } from '@/types/city';

import { callApi, callExternalApiNew, tokenOf, userToken, type Retry } from './client';
import { unlessWebPage } from './http';

/**
 * Null stands for a visitor, who may still ask for texts.
 */
type Token = string | null;
type TenantId = number | null;
type Enrolment = { ir_campaign: { ir_enrollement: boolean; referral_code: unknown; campaign_id: unknown } };

/** An answer without a body is one all the same. */
const judged = { parseResult: true, mayBeEmpty: true } as const;

/**
 * Password and social sign-in share this request: the body carries the e-mail and password next to
 * the account's `facebook`, `google` and `apple` values. The push token goes out twice, as
 * `fcmToken` and beside the device's id in the list of devices.
 */
export function login(account: Account, password = '', pushToken?: string | null, deviceId?: string) {
  const { email, facebook, google, apple } = account;
  const registered_devices_attributes = [{ device_id: deviceId, push_token: pushToken }];
  const user = { email, password, fcmToken: pushToken, facebook, google, apple, registered_devices_attributes };
  return callApi<ServerUser | null>({ user }, '/sessions', 'post', judged);
}

/** A record can still be saved after the sign-out, and a bare status is answer enough. */
const ofRecord = ({ tenant }: Account) => ({ parseResult: true, mayBeEmpty: true, tenant }) as const;

export function saveAccount(account: Account, { withImage }: { withImage?: boolean } = {}) {
  const user = accountUpdateBody(account, withImage);
  // `ofRecord` takes the tenant from the account passed in, so the request doesn't depend on which
  // one is current when it is sent.
  return callApi<ServerUser | null>({ user }, path`/users/${account.id}`, 'patch', ofRecord(account));
}

/**
 * These keys become part of the address, so renaming `plateform` would change what the server
 * receives.
 */
const phoneOf = ({ platform, version, brand }: SignUp) => ({ plateform: platform, app_version: version, brand });

/**
 * The three sign-up routes share this body and answer type and differ only in their address.
 */
const signUp = (address: string, user: SignUp) =>
  callApi<ServerUser | null>({ user: signUpBody(user) }, address, 'post', judged);

export const register = (user: SignUp) => signUp(withQuery('/users', phoneOf(user)), user);

/**
 * Adds the tenant to the phone's details, where `register` sends the details alone and
 * `complete_profile` the tenant alone.
 */
export const guest_register = (user: SignUp, tenantId: TenantId) =>
  signUp(withQuery('/users/guest', { tenant_id: tenantId, ...phoneOf(user) }), user);

export const complete_profile = (user: SignUp, tenantId: TenantId) =>
  signUp(withQuery('/users/complete_profile', { tenant_id: tenantId }), user);

/**
 * Changes nothing on the server, whatever the name suggests: it fetches the record with a `get`,
 * for account 501 from `/users/501` with the token in the query.
 */
export function updateUser(account: Account) {
  const address = withQuery(path`/users/${account.id}`, userToken(account.authentication_token));
  return callApi<ServerUser | null>(null, address, 'get', ofRecord(account));
}

/** The reply has an `id` when a mail was sent. */
export function resetPassword(email: string) {
  // An unknown address need not reject, so callers have to look at `id`, and the body itself may
  // be null.
  return callApi<{ id?: number | null } | null>({ email }, '/reset_password', 'post', judged);
}

/**
 * The body is empty, so the token in the query is all that says which account is meant.
 */
export function deleteAccount(token: Token) {
  const address = withQuery('/delete_account_requests', userToken(token));
  return callApi<{ message?: string | null; error?: string | null } | null>({}, address, 'post', judged);
}

export function getTelesignCode(token: Token) {
  return callApi(null, withQuery('/users/send_verification_code', userToken(token)), 'get');
}

export function verifyTelesignCode(token: Token, code: string) {
  return callApi({ code }, withQuery('/users/verify', userToken(token)), 'post');
}

export function resendConfimationMail(token: Token) {
  return callApi(null, withQuery('/users/send_confirmation_mail', userToken(token)), 'get');
}

/**
 * The language is passed explicitly, unlike in `getFAQ`. Without `mayBeEmpty`, this call doesn't
 * declare an empty answer acceptable.
 */
export function getContentText(key: string, locale: string | null, token: Token) {
  const address = withQuery('/translations', { key, locale, ...userToken(token) });
  return callApi<{ content_text?: string | null }>(null, address, 'get', { parseResult: true });
}

export function getFAQ() {
  return callApi<Question[]>(null, '/frequently_asked_questions', 'get', { parseResult: true });
}

export function getCampainID(token: Token, tenantId: TenantId) {
  const address = withQuery('/ir_campaigns/active_campaign', { tenant_id: tenantId, ...userToken(token) });
  return callApi<{ campaign_id?: string | null }>(null, address, 'get', { parseResult: true, cancelable: true });
}

/**
 * `retry` is off by default, so a repeated enrolment has to be asked for by the caller.
 */
export function user_enrollment(token: Token, tenantId: TenantId, enrolment: Enrolment, retry: Retry = false) {
  const address = withQuery('/ir_campaigns/user_enrollment', { tenant_id: tenantId, ...userToken(token) });
  return callApi<object>(enrolment, address, 'post', { parseResult: true, cancelable: true, retry });
}

/**
 * Joins the route to the base address without a separator, which is why the routes are written
 * without a leading slash. `values` are spread after the token, so an entry of the same name would
 * replace it.
 */
function versionTwo(route: string, essentials: AccountEssentials, values?: Record<string, QueryValue>) {
  return withQuery(`${Constants.apiV2.url}${route}`, { ...userToken(tokenOf(essentials)), ...values });
}

export function updatePersonalDetails(details: PersonalDetails, essentials: AccountEssentials, tenantId: TenantId) {
  const address = versionTwo('users/personal_data', essentials, { tenant_id: tenantId });
  // The token goes along twice, in the query and as the last argument, and the answer passes
  // through `unlessWebPage` before the caller sees it.
  return callExternalApiNew<ServerUser>(address, 'put', details, tokenOf(essentials)).then(unlessWebPage);
}

export function contactUsSendMessage(message: ContactMessage, essentials: AccountEssentials) {
  const address = versionTwo('supports/contact_us', essentials);
  type Answer = { msg?: string | null } | null;
  return callExternalApiNew<Answer>(address, 'post', message, tokenOf(essentials)).then(unlessWebPage);
}

/**
 * The tenant and the activity travel in the query, and the posted body stays empty.
 */
export function getShareActivityCode(essentials: AccountEssentials, tenantId: TenantId, activityId: number) {
  const address = versionTwo('shared_activities', essentials, { tenant_id: tenantId, activity_id: activityId });
  return callExternalApiNew<{ referral_code?: string | null }>(address, 'post', {}, tokenOf(essentials));
}

/** The reply has no `id` when no city lies near. */
export function getTenantByLocation(essentials: AccountEssentials, latitude: number, longitude: number) {
  const position = { current_lat: latitude, current_lng: longitude };
  // Built without `versionTwo`, so the query holds only the position and the token goes just as an
  // argument.
  const address = withQuery(`${Constants.apiV2.url}tenants/auto_matched_tenant`, position);
  // The union type makes callers check `id` before they use the reply as a city.
  return callExternalApiNew<City | { id?: null }>(address, 'get', {}, tokenOf(essentials));
}
