/*
 * Follows the content calls from the home to what it links to, against the catalogue and game
 * state in `backend.world`. Some tests change that state or script a reply first, then look at the
 * reply or at the request that arrived. Order counts where a call leaves something behind: a view,
 * a daily reward or a used code changes what the next call returns.
 */
import { backend, startApp } from '@test/stores';

import { rssParse } from '@/rules/feed/rss';
import { TavoHomeStore, UserStore } from '@/stores';

import { cities } from '../../../server/data/cities';
import { imageKitSource } from '../pictures';
import { Api } from '.';
import { asText, send } from './http';

const query = { ad_banners: true, headers: true, plateform: 'android', app_version: '12.6', brand: 'Acme' };
const loadHome = async () => (await Api.getHomeData(UserStore.account_essentials, false, query)).data;
const fetchText = async (url = '') => (await send({ url, read: asText })).data;

test.each(cities.map(({ id, name }) => [name, id] as const))(
  'all that the home of %s offers can be opened',
  async (_, city) => {
    await startApp();
    // Replaces just the city reader: `callApi` then asks for this city in Arabic, without a change
    // in the store.
    Api.connect({ tenant: () => ({ ...UserStore.account.tenant, id: city, locale: 'ar' }) });
    const { buckets, trending_activities, collections, packages } = await loadHome();
    const rows = [...(buckets ?? []), ...(trending_activities ?? [])];
    // An activity may stand in several rows, so the ids are made unique before they are counted.
    const ids = new Set(rows.flatMap(({ activities }) => activities ?? []).map(({ id }) => id));
    // Equal counts, together with the city checked below, mean that no activity of the city is
    // missing from the home.
    expect(ids.size).toBe(backend.world.catalogue.activities.filter(({ cityId }) => cityId === city).length);

    for (const id of ids) {
      const { data } = await Api.getActivity(id);
      expect(data).toMatchObject({ tenant: city, name: expect.stringMatching(/[ء-ي]/) });
      // Booking inside the app needs `book_now` and no `reserve_out_id`. With both set the right
      // side is false, so there may be neither tour items nor a platform id.
      expect(!!data.tour_items?.length || !!data.bookingplatform_id).toBe(!!data.book_now && !data.reserve_out_id);
    }
    for (const { id } of rows.flatMap(({ companies }) => companies ?? [])) {
      const [location] = (await Api.getCompany(id)).data.locations ?? [];
      // The id of a location opens as a company too, then with a single location.
      expect((await Api.getCompany(location?.id ?? 0)).data.locations).toHaveLength(1);
    }
    for (const { id } of collections ?? []) expect((await Api.getSubBucket(id)).data.tenant).toBe(city);
    for (const { id } of packages ?? []) expect((await Api.getPackages(id, city)).data.tenant).toBe(city);
    expect((await Api.getBucket(rows[0]?.id ?? 0)).data.sub_buckets?.length).toBeGreaterThan(1);
  },
);

test('pictures, documents and the blog are served at the addresses that the records give', async () => {
  await startApp();
  const { attachment, annex_pdf_url } = (await Api.getActivity(501)).data;
  expect(await fetchText(imageKitSource(attachment, 'Activity', 300))).toContain('<svg');
  // The width of 300 asked for above returns as `w-300`.
  expect(backend.requests('/501.svg')[0]?.query.tr).toBe('w-300,q-90');
  // The record holds only a path, so the server's root goes before it.
  expect(await fetchText(backend.url + annex_pdf_url)).toMatch(/^%PDF/);

  const [post] = rssParse((await Api.getblogPosts()).data).items;
  expect(await fetchText(post?.links[1]?.url)).toContain('<svg');
});

test('a view is counted without the city, and brings the activity into the recently viewed', async () => {
  await startApp();
  await Api.trackView(510);
  expect(backend.requests('/views')[0]?.search).toBe('?locale=en');
  // The home has to be loaded after the view, or the activity wouldn't be listed yet.
  expect((await loadHome()).recently_viewd_activities).toMatchObject([{ activities: [{ id: 510 }] }]);
});

test('the feeds name the first city while none is chosen, leave out an unknown position and keep the tokens apart', async () => {
  const body = { user: UserStore.account_essentials };
  Api.connect({ pushToken: () => 'push-1' });
  backend.script(/tavo_home/, { body: {}, times: 2 });
  await Api.getNewTavoHorizontalHomeData(null, 'ios', '12.6', null, null, body, 'account-1', 'Acme');
  await Api.pagingHorizontalHome(null, 7, 2, body, 'account-1');
  // Decoded to keep the brackets legible. The first address carries the push token but not
  // `account-1`; the second has it the other way round.
  expect(backend.requests(/tavo_home/).map(({ search }) => decodeURIComponent(search))).toEqual([
    '?tenant_id=1&locale=en&plateform=ios&app_version=12.6&push_token=push-1&brand=Acme',
    '?tenant_id=1&locale=en&user[authentication_token]=account-1&bucket_id=7&page=2',
  ]);
});

test('a visitor’s feed has a bearer without a token, and the configuration has none', async () => {
  await startApp();
  await TavoHomeStore.getNewTavoHomeData();
  const bearers = ['v3/tavo_home', '/app_configurations'].map(
    (path) => backend.requests(path)[0]?.headers.authorization,
  );
  // With an empty token the client sends "Bearer " and the space at the end is lost on the way.
  expect(bearers).toEqual(['Bearer', undefined]);
});

test('a running game gives coins for the first visit of a day only, and ranks the player', async () => {
  await startApp({ member: true });
  backend.world.game.type = 'milestones';
  const home = await loadHome();
  // The first load takes the day's reward, so the order of these two matters.
  expect([home.app_oppend_action, (await loadHome()).app_oppend_action]).toEqual([{ rewarded_coins: 5 }, false]);

  const event = [UserStore.account_essentials, home.current_game_event?.id, 1] as const;
  const profile = (await Api.getGameProfile(...event)).data;
  const ranks = (await Api.getGameRanking(...event)).data.ranks_with_rewards?.gamer_ranks;
  // The player comes last in the ranks, with the 5 coins that the first load gave.
  expect(ranks?.at(-1)).toMatchObject({ game_profile_id: profile.id, coins: 5 });
});

test('a wheel code pays once', async () => {
  await startApp({ member: true });
  const token = UserStore.account.authentication_token;
  backend.world.game.wheelCodes.push({ id: 1, userId: 501 });
  expect((await Api.getWheelCodes(token, 1)).data.title).toBe('10');
  // The first call used the code up, so the same request now finds nothing.
  await expect(Api.getWheelCodes(token, 1)).rejects.toMatchObject({ response: { status: 404 } });
  expect((await Api.getWheelData(token)).data.wheel_price_codes).toEqual([]);
});

test.each(['getActivity', 'getCompany', 'getBucket', 'getSubBucket'] as const)(
  'what was taken down is known by its bare 404: %s',
  async (ask) => {
    // The body is empty and no JSON, yet the status must survive in the failure: telling removed
    // content from a lost connection depends on it.
    backend.script('/9999', { status: 404, body: '' });
    await expect(Api[ask](9999)).rejects.toMatchObject({ response: { status: 404 } });
  },
);
