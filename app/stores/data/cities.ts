import { Api } from '@/services/api';
import { log } from '@/services/log';

import { dataState } from './state';

let loading: Promise<void> | undefined;

export const cities = {
  /** Callers that ask at the same time share one request, and one alert when it fails. */
  getTenants(): Promise<void> {
    loading ??= Api.getTenants()
      .then((reply) => dataState.set({ tenants: [...reply.data] }))
      .catch((error) => log('Get tenants error:', error))
      .finally(() => (loading = undefined));
    return loading;
  },
};
