/*
 * Loads the app's configuration, which can be asked for before a city is chosen, and the list of
 * cities, which alerts when it can't be loaded.
 */
import { withQuery } from '@/rules/address';
import { Constants } from '@/theme/constants';
import type { City } from '@/types/city';
import type { AppConfigReply } from '@/types/config';

import { callApi, callExternalApi, userToken } from './client';

export function getAppConfig(tenantId: number | null, platform: string, appVersion: string, token: string) {
  // `||` makes 1 of 0 as well as of null.
  const values = { tenant_id: tenantId || 1, plateform: platform, app_version: appVersion, ...userToken(token) };
  return callExternalApi<AppConfigReply>(withQuery(`${Constants.apiV2.url}app_configurations`, values));
}

export function getTenants() {
  return callApi<City[]>(null, '/tenants', 'get', { parseResult: true, showError: true });
}
