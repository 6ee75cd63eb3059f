import { ConfigStore } from './config';
import { cities } from './data/cities';
import { dataState } from './data/state';

/** For the Retry of a home: where it failed for want of a connection, the cities and the configuration did too. */
export function catchUp() {
  if (dataState.tenants.length === 0) void cities.getTenants();
  if (!ConfigStore.isLoaded) void ConfigStore.getAppConfig();
}
