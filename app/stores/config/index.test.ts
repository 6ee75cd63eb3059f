/*
 * Checks what ConfigStore keeps and what it replaces when configuration replies fail, come late or
 * carry more than was asked for. Each test starts the app and scripts /app_configurations; where
 * timing matters, a gate holds the reply while the test looks at the store or edits the account.
 */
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

  // isLoaded compares city and token, isSettled the city alone. A new token therefore turns off
  // only the first, and the reload below, which fails again, can't bring it back.
  UserStore.editAccount({ authentication_token: 'another' });
  expect(ConfigStore).toMatchObject({ isSettled: true, isLoaded: false });
  await ConfigStore.getAppConfig();
  expect(ConfigStore).toMatchObject({ isSettled: true, isLoaded: false });

  // The last load ended for the former city, so isSettled turns false without any request.
  UserStore.editAccount({ tenant: tenantOf(2, 'en') });
  expect(ConfigStore.isSettled).toBe(false);
});

test("the fees that an order has asked for are the city's, whoever has signed up meanwhile", async () => {
  await startApp({ account: { is_guest: true } });
  const reply = gate();
  const service_fees = { apply: true, percentage: 4, amount: 9 };
  backend.script('/app_configurations', { body: { service_fees }, delay: reply.closed });
  const fees = ConfigStore.getFees();
  // getFees compares only the city when its reply arrives, so a token that changes in between must
  // not drop the fees.
  UserStore.editAccount({ authentication_token: 'new' });
  reply.open();
  await fees;
  expect(ConfigStore.fees).toEqual(service_fees);
});

test('an order that starts learns the fees, and nothing else of the reply', async () => {
  await startApp({ member: true });
  const { balance } = UserStore.account.wallet;
  // A copy of the fields, so that the comparison below also catches a change to one that getFees
  // has no business with.
  const before = { ...ConfigStore };
  const service_fees = { apply: true, percentage: 4, amount: 9 };
  const others = { home_screen: 'vertical', force_update: true, user_phone_valid: false, wallet_balance: 7 };
  backend.script('/app_configurations', { body: { ...others, service_fees } });
  await ConfigStore.getFees();
  expect({ ...ConfigStore }).toEqual({ ...before, fees: service_fees });
  expect(UserStore.account.wallet.balance).toBe(balance);

  // The first two replies make the request fail as a whole; with null fees feesOf merges nothing
  // into the present ones. The fees of the earlier reply stand each time.
  for (const reply of [{ status: 500 }, { body: 'null' }, { body: { service_fees: null } }]) {
    backend.script('/app_configurations', reply);
    await ConfigStore.getFees();
  }
  expect(ConfigStore.fees).toEqual(service_fees);
});
