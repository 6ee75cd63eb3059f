import { backend, gate, startApp } from '@test/stores';

import { ConfigStore, UserStore } from '..';

test("a configuration counts through its reloads, but not for somebody else's token", async () => {
  await startApp({ member: true });
  const reply = gate();
  backend.script('/app_configurations', { status: 500, delay: reply.closed, times: Infinity });
  const reload = ConfigStore.getAppConfig();
  expect(ConfigStore).toMatchObject({ loadingConfigurations: true, isSettled: true, isLoaded: true });
  reply.open();
  await reload;
  expect(ConfigStore).toMatchObject({ isSettled: true, isLoaded: true });

  UserStore.editAccount({ authentication_token: 'another' });
  expect(ConfigStore).toMatchObject({ isSettled: false, isLoaded: false });
  await ConfigStore.getAppConfig();
  expect(ConfigStore).toMatchObject({ isSettled: true, isLoaded: false });
});
