/*
 * Loads the home screen's data through the store and checks what each kind of reply leaves behind:
 * a full one, a leaner one, a failure, one that comes too late and one for a city that was left.
 * `load` scripts a single home reply and asks for it, while gates hold a reply back until the test
 * has changed something. Paging of the deals and the version text come last.
 */
import { asked, backend, gate, startApp, until } from '@test/stores';

import { events } from '@/services/events';
import type { HomeDataReply } from '@/types/home';

import { cities } from '../../../server/data/cities';
import { DataStore, UserStore } from '..';

const HOME = 'POST /home_data';
const deals = (count: number) => Array.from({ length: count }, (_, id) => ({ id }));

function load(body: HomeDataReply) {
  backend.script(HOME, { body });
  return DataStore.getHomeData();
}

beforeEach(async () => {
  // Set before the start, because the store reads the running update in `init`. The denied
  // position keeps coordinates out of the query unless a test replaces this setup.
  window.deviceSetup = { position: 'denied', update: { appVersion: '3.1.0', label: 'v17' } };
  await startApp({ member: true });
});

test('the home brings its rows, then the blog and the texts of the game', async () => {
  window.deviceSetup = { position: { latitude: 25.2, longitude: 55.3 } };
  backend.world.game.type = 'milestones';
  await DataStore.getHomeData();
  expect(backend.requests(HOME)[0]?.search).toMatch(
    /^\?latitude=25.2&longitude=55.3&ad_banners=true&headers=true&plateform=android&/,
  );
  expect(DataStore.buckets).not.toEqual([]);
  expect(DataStore.searchParams.getNextWeekend().EndWeekEnd.isValid()).toBe(true);
  await until(() => DataStore.blogPosts.length > 0 && DataStore.gameTranslations.length > 0);
});

test("banners count the server's own rows, not the inserted ones", async () => {
  await load({
    buckets: [{ id: 1, activities: [] }],
    trending_activities: [{ id: 2, activities: [] }],
    ad_banners: [
      { id: 8, kind: 'slider', bucket: 5 },
      { id: 9, kind: 'slider', bucket: 1 },
    ],
  });
  // The trending row 2 is put in front, yet the banner for bucket 1 lands in row 1, the first of
  // the server's own. The banner for bucket 5 has no row to go to and is left out.
  expect(DataStore.buckets).toMatchObject([
    { id: 2, activities: [] },
    { id: 1, activities: [{ id: 0, isBanner: true }] },
  ]);
  expect(backend.requests(HOME)[0]?.query).not.toHaveProperty('latitude');
});

test('a leaner reply keeps only collections and packages; a failure empties the home without an alert', async () => {
  await load({ collections: [{ id: 1 }], packages: [{ id: 2 }], deal_of_the_day: { id: 3 }, buckets: [{ id: 4 }] });
  // The second reply names neither collections nor packages, so both stay, while the missing deal
  // becomes null.
  await load({ buckets: [{ id: 5 }] });
  expect(DataStore).toMatchObject({
    collections: [{ id: 1 }],
    packages: [{ id: 2 }],
    deal: null,
    buckets: [{ id: 5 }],
  });

  const told = jest.fn();
  const stop = events.listen('TENANT_DATA_CHANGED', told);
  backend.script(HOME, { status: 500 });
  await DataStore.getHomeData(true);
  stop();
  // After a failure the packages are still there, and the deal is `false`, not the null of a lean
  // reply.
  expect(DataStore).toMatchObject({ collections: [], packages: [{ id: 2 }], deal: false, buckets: [] });
  expect(told.mock.calls).toEqual([[{ success: false }]]);
  expect(asked('alert')).toEqual([]);
});

test('a failed load that a newer one has superseded does not empty the home', async () => {
  await load({ buckets: [{ id: 1 }] });
  const late = gate();
  backend.script(HOME, { delay: late.closed, status: 500 });
  const first = DataStore.getHomeData();
  // The first request must have reached the server before the next reply is scripted, or the two
  // could swap replies.
  await until(() => backend.requests(HOME).length === 2);
  await load({ buckets: [{ id: 2 }] });
  late.open();
  await first;
  expect(DataStore.buckets).toMatchObject([{ id: 2 }]);
});

test("a city chosen during the load gets its own home, never the old city's", async () => {
  const late = gate();
  backend.script(HOME, { body: { packages: [{ id: -1 }] }, delay: late.closed });
  const loading = DataStore.getHomeData();
  await until(() => backend.requests(HOME).length === 1);
  await UserStore.chooseCity(cities[3]!, 'en');
  // Scripted after the city was chosen, for the second request that the store makes by itself once
  // the first has ended.
  backend.script(HOME, { body: { buckets: [{ id: 2 }] } });
  late.open();
  await loading;
  expect(backend.requests(HOME).map(({ query }) => Number(query.tenant_id))).toEqual([1, cities[3]?.id]);
  expect(DataStore).toMatchObject({ packages: [], buckets: [{ id: 2 }] });
});

// Page 2 is asked for when page 1 was full, that is with 20 deals held. With 19 no request goes
// out and the list stays; with 20 the 3 new ones make 23.
test.each([
  [19, 19],
  [20, 23],
])('%i deals grow to %i with page 2', async (held, total) => {
  await load({ personal_deals: deals(held) });
  backend.script('GET /personal_deals.json', { body: { personal_deals: deals(3) } });
  await DataStore.loadMoreDeals(2);
  expect(DataStore.personalDeals).toHaveLength(total);
});

test("the running update's version outlives a sign-out", () => {
  UserStore.resetAccount();
  // Version 3.1.0 with the label v17 reads 3.1.0.17.
  expect(DataStore).toMatchObject({ coreVersion: '3.1.0', version: '3.1.0.17' });
});
