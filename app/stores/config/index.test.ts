import { backend, gate, startApp } from '@test/stores';

import { tenantOf } from '../../../server/data/cities';
import { ConfigStore, UserStore } from '..';

test("a configuration keeps the home through its reloads, but isn't the word for somebody else's token", async () => {
  await startApp({ member: true });
  const reply = gate();
  backend.script('/app_configurations', { status: 500, delay: reply.closed, times: Infinity });
  const reload = ConfigStore.getAppConfig();
  expect(ConfigStore).toMatchObject({ loadingConfigurations: true, isSettled: true, isLoaded: true });
  reply.open();
  await reload;
  expect(ConfigStore).toMatchObject({ isSettled: true, isLoaded: true });

  UserStore.editAccount({ authentication_token: 'another' });
  expect(ConfigStore).toMatchObject({ isSettled: true, isLoaded: false });
  await ConfigStore.getAppConfig();
  expect(ConfigStore).toMatchObject({ isSettled: true, isLoaded: false });

  UserStore.editAccount({ tenant: tenantOf(2, 'en') });
  expect(ConfigStore.isSettled).toBe(false);
});
