import { accountUpdateBody } from '@/rules/account/record';
import { path, withQuery } from '@/rules/address';
import { Constants } from '@/theme/constants';
import type { Account, AccountEssentials, ServerUser } from '@/types/account';
import type { City } from '@/types/city';

import { callApi, callExternalApiNew, tokenOf, userToken } from './client';

export function login(account: Account, password = '', pushToken?: string | null, deviceId?: string) {
  const { email, facebook, google, apple } = account;
  const registered_devices_attributes = [{ device_id: deviceId, push_token: pushToken }];
  const user = { email, password, fcmToken: pushToken, facebook, google, apple, registered_devices_attributes };
  return callApi<ServerUser>({ user }, '/sessions', 'post', { parseResult: true });
}

export function saveAccount(account: Account, { withImage }: { withImage?: boolean } = {}) {
  const user = accountUpdateBody(account, withImage);
  return callApi<ServerUser>({ user }, path`/users/${account.id}`, 'patch', { parseResult: true });
}

export function updateUser({ id, authentication_token }: Account) {
  const address = withQuery(path`/users/${id}`, userToken(authentication_token));
  return callApi<ServerUser>(null, address, 'get', { parseResult: true });
}

/** The reply has no `id` when no city lies near. */
export function getTenantByLocation(essentials: AccountEssentials, latitude: number, longitude: number) {
  const position = { current_lat: latitude, current_lng: longitude };
  const address = withQuery(`${Constants.apiV2.url}tenants/auto_matched_tenant`, position);
  return callExternalApiNew<City | { id?: null }>(address, 'get', {}, tokenOf(essentials));
}
