/*
 * Starts the app against a scripted backend and checks what the main home shows and offers as the
 * city, the count of openings and the screen in front change. Gates hold a reply back, so that the
 * state before it can be checked. A deal reaches offeredDeals through the reactions, once the home
 * has shown, is in front and was loaded for the account's city.
 */
import { asked, backend, gate, startApp, until } from '@test/stores';

import { device } from '@/platform/device';

import { tenantOf } from '../../../server/data/cities';
import { DataStore, MainHomeStore, noteHomeInFront, UserStore } from '..';

test("while another city's home is loading, the last one's prices don't show in the new currency", async () => {
  await startApp({ member: true });
  MainHomeStore.arrive();
  await until(() => DataStore.buckets.length > 0);

  const reply = gate();
  backend.script('/home_data', { delay: reply.closed });
  UserStore.editAccount({ tenant: tenantOf(2, 'en') });
  // The new tenant makes this another question, so the load is sent although the last one is still
  // fresh.
  MainHomeStore.arrive();
  expect(DataStore).toMatchObject({ buckets: [], ad_banners: [], homeStatus: 'loading' });

  reply.open();
  await until(() => DataStore.buckets.length > 0);
});

test("on an iPhone without the review sheet, the sixth opening leads to the store's page", async () => {
  await startApp({ member: true });
  const os = jest.replaceProperty(device, 'os', 'ios');
  window.deviceSetup = { storeReview: 'unavailable', tracking: 'granted' };
  // The count is read before it is raised: a stored 5 makes this the sixth opening.
  localStorage.setItem('@Tavo:openCount', '5');
  MainHomeStore.arrive();
  await until(() => DataStore.buckets.length > 0).finally(() => os.restore());
  expect(asked('storeReview')).toMatchObject([{ action: 'request' }, { url: expect.stringContaining('app-store') }]);
});

test('the deal of the day waits until its home is in front, and then shows once', async () => {
  backend.world.home.dealOfTheDay = true;
  await startApp({ member: true });
  noteHomeInFront(false);
  MainHomeStore.arrive();
  await until(() => DataStore.deal);
  expect(MainHomeStore.offeredDeals).toEqual([]);
  // The second true brings the same deal back to the reaction, but its name is in offeredDeals
  // already.
  for (const isInFront of [true, false, true]) noteHomeInFront(isInFront);
  expect(MainHomeStore.offeredDeals).toHaveLength(1);
});

test('a full-screen advert is due after a start of the family’s own, and not once a link has led in', async () => {
  backend.world.home.takeover = true;
  await startApp({ member: true });
  MainHomeStore.arrive();
  await until(() => MainHomeStore.takeOver);
  DataStore.set({ fromExternal: true });
  expect(MainHomeStore.takeOver).toBeUndefined();
});

test('a deal that waited is dropped with its city', async () => {
  backend.world.home.dealOfTheDay = true;
  await startApp({ member: true });
  noteHomeInFront(false);
  MainHomeStore.arrive();
  await until(() => DataStore.deal);
  UserStore.editAccount({ tenant: tenantOf(2, 'en') });
  // lastLoad still names the first city, so the waiting deal is held back here; arrive then clears
  // it.
  noteHomeInFront(true);
  const reply = gate();
  backend.script('/home_data', { delay: reply.closed });
  MainHomeStore.arrive();
  expect(MainHomeStore.offeredDeals).toEqual([]);
  reply.open();
  await until(() => MainHomeStore.offeredDeals.length);
});
