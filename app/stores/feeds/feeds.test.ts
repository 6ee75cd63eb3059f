/*
 * Runs the three home feeds and the city's areas against a scripted backend. Most cases hold one
 * reply back, let something overtake it (another page, list, city or a sign-out), then release it
 * and look at what the store shows and which requests were sent. Others script failures and
 * compare the content before and after. Scripted replies are used up in order, so the number of
 * loads in a test has to match its scripts.
 */
import { asked, backend, gate, pause, startApp, until } from '@test/stores';

import type { HomeItem, RowItem } from '@/types/feed';

import { cities } from '../../../server/data/cities';
import type { Route, Script } from '../../../server/support/traffic';
import { GameStore, HomeStore, TavoHomeStore, TavoHorizontalHomeStore, TavoSearchStoreNew, UserStore } from '..';

/**
 * The city to move to; the member starts in the one with id 1.
 */
const riyadh = cities[3];

/**
 * Only activities that carry data count, so other kinds of card and a missing list add nothing.
 */
const activityIds = (items: (HomeItem | RowItem)[] | null | undefined) =>
  (items ?? []).flatMap((item) => (item.type === 'Activity' && item.item_data ? [item.item_data.activity_id] : []));

/**
 * Looks up the distinct cities behind some activities. A result with one id proves that no other
 * city's item slipped in.
 */
const citiesOf = (ids: number[]) => [
  ...new Set(backend.world.catalogue.activities.filter(({ id }) => ids.includes(id)).map(({ cityId }) => cityId)),
];

/** Starts a load whose reply stays out. The answered function lets it in, and waits for the load's end. */
async function heldBack(route: Route, load: () => Promise<unknown>, script: Script = {}) {
  // The requests are counted before the load starts, and `until` waits for one more. The caller
  // thus knows that this request is out before it sends the next, which fixes the order. The load
  // can't end until the answered function is called.
  const { closed, open } = gate();
  const before = backend.requests(route).length;
  backend.script(route, { ...script, delay: closed });
  const ended = load();
  await until(() => backend.requests(route).length > before);
  return () => (open(), ended);
}

beforeEach(() => startApp({ member: true }));

describe('the vertical feed', () => {
  const FEED = '/api/v3/tavo_home';
  const store = TavoHomeStore;
  const pages = () => backend.requests(FEED).map(({ query }) => Number(query.page));
  const positions = () => store.tavoHomeItems.map(({ id }) => id);
  // The positions expected of a list without a gap, a repeat or a swap: 1 to 20 for twenty items.
  const counting = () => store.tavoHomeItems.map((_, index) => index + 1);

  // Resets the paging as `openList` does, but leaves the active list alone, so a test can tell who
  // changes it.
  const open = (listId: number) => {
    store.set({ pageNumber: 1, pagingEnded: false });
    return store.getNewTavoHomeData(listId);
  };
  // The page number must go up first, since the load asks for whatever `pageNumber` holds.
  const scroll = (listId = 1) => {
    store.increasePage();
    return store.getNewTavoHomeData(listId, true);
  };

  test('is read page by page, and only an empty page ends it', async () => {
    const here = { latitude: 25.2, longitude: 55.3 };
    window.deviceSetup = { position: here };
    // Not awaited yet, because the flags are set before the first wait. A load with a list id
    // raises `loadingHomeBuckets`; one without raises `loadingHomeData`.
    const loaded = open(1);
    expect(store).toMatchObject({ loadingHomeBuckets: true, loadingHomeData: false });
    await loaded;
    // No list was active before, so the first of the reply became it.
    expect(store.tavoHomeActiveBuckets).toBe(store.tavoHomeBuckets[0]);
    expect(backend.requests(FEED)).toMatchObject([
      {
        query: { tenant_id: '1', home_bucket_id: '1', latitude: '25.2', longitude: '55.3' },
        headers: { authorization: 'Bearer sample-token-501' },
      },
    ]);

    let before;
    // Scrolls until a page adds nothing. In each turn the end must be reported exactly when the
    // length stayed the same, neither a page early nor a page late.
    do {
      before = store.tavoHomeItems.length;
      await scroll();
      expect(store.pagingEnded).toBe(store.tavoHomeItems.length === before);
    } while (!store.pagingEnded);
    // Both sides are sorted, since the feed has an order of its own; what matters is that each
    // activity of the city came once.
    const inDubai = backend.world.catalogue.activities.filter(({ cityId }) => cityId === 1);
    expect(activityIds(store.tavoHomeItems).sort()).toEqual(inDubai.map(({ id }) => id).sort());
    expect(store.pagingHomeData).toBe(false);
  });

  test('pages that overtake each other are appended in their order', async () => {
    await open(1);
    const answerSecond = await heldBack(FEED, scroll);
    const third = scroll();
    await until(() => pages().length === 3);
    // Gives the third page time to arrive while the second is still held. Without the wait for
    // `series.applied` it would be appended first.
    await pause(50);
    await Promise.all([answerSecond(), third]);
    expect(positions()).toEqual(counting());
    expect(store).toMatchObject({ pageNumber: 3, pagingHomeData: false });
    expect(store.tavoHomeItems.length).toBeGreaterThan(20);
  });

  // A server error, a body that isn't JSON, and a reply without `tavo_home_items`, which the store
  // itself turns into a failure.
  test.each([{ status: 500 }, { body: '<html></html>' }, { body: {} }])(
    'a failed page (%j) takes the one after it along, and the next scroll asks for it again',
    async (failure) => {
      await open(1);
      const failSecond = await heldBack(FEED, scroll, failure);
      const third = scroll();
      await Promise.all([failSecond(), third]);
      expect(store).toMatchObject({ pagingHomeData: false, pagingEnded: false });

      await scroll();
      // The failure of page 2 sets `pageNumber` back to 1 and starts a new series, so page 3 is
      // dropped although it came. The next scroll raises the number to 2 and asks for that page
      // again.
      expect(pages()).toEqual([1, 2, 3, 2]);
      expect(positions()).toEqual(counting());
    },
  );

  test('late pages of other lists are dropped, and the active list is left to the screen', async () => {
    await open(1);
    const answerPage = await heldBack(FEED, scroll);
    // Opening a list raises only `loadingHomeBuckets`, so the next `open` isn't turned away and
    // supersedes this load.
    const answerList = await heldBack(FEED, () => open(2));
    await open(3);
    const shown = store.tavoHomeItems;
    await Promise.all([answerPage(), answerList()]);
    // The very same array: neither late reply has written to the items.
    expect(store.tavoHomeItems).toBe(shown);
    expect(store).toMatchObject({ pagingHomeData: false, loadingHomeBuckets: false, tavoHomeActiveBuckets: { id: 1 } });
  });

  test('a failed reload keeps the list, but neither another list nor another city takes its items over', async () => {
    await store.openList(null);
    const shown = store.tavoHomeItems;
    // One failure each for the reload, for `showMore` and for the first try at the deals list.
    backend.script(FEED, { status: 500, times: 3 });
    await store.openList(null);
    const [first] = store.tavoHomeBuckets;
    // `openList(null)` has cleared the active list, so after the failure the first known one takes
    // its place.
    expect(store).toMatchObject({ tavoHomeItems: shown, tavoHomeActiveBuckets: first });
    // The failed first page left `pageNumber` at 0, so this asks for page 1 again, now under the
    // id of the active list.
    await store.showMore();
    expect(backend.requests(FEED).at(-1)?.query.home_bucket_id).toBe(String(first?.id));

    const deals = store.tavoHomeBuckets[2] ?? null;
    await store.openList(deals);
    // Another list drops only the items; the lists themselves belong to the same city and stay.
    expect(store).toMatchObject({ tavoHomeItems: [], failed: true, tavoHomeActiveBuckets: deals });
    await store.openList(deals);
    expect([store.tavoHomeItems.length, store.failed]).toEqual([8, false]);

    await UserStore.chooseCity(riyadh, 'en');
    backend.script(FEED, { status: 500 });
    await store.openList(deals);
    // Another city drops everything of the first page, the banners included.
    expect(store).toMatchObject({ tavoHomeItems: [], ad_banners: [], failed: true });
  });

  test('comes in pages of 10, 10 and 7, and nothing is asked for after the empty fourth', async () => {
    await store.openList(null);
    const counts = [store.tavoHomeItems.length];
    for (let turn = 0; turn < 4; turn++) {
      await store.showMore();
      counts.push(store.tavoHomeItems.length);
    }
    // The third turn asks for page 4, which is empty and ends the paging. The fourth returns
    // before it sends anything.
    expect(counts).toEqual([10, 20, 27, 27, 27]);
    expect(pages()).toEqual([1, 2, 3, 4]);
  });

  test.each([
    { blanks: 2, failed: false },
    { blanks: 3, failed: true },
  ])('goes on over $blanks pages without a card, but not for ever', async ({ blanks, failed }) => {
    await store.openList(null);
    // Items that can't be drawn: an activity without data and a trending block without activities.
    // The page isn't empty, so the paging goes on, but the count of cards doesn't grow.
    const tavo_home_items = [
      { id: 90, type: 'Activity', item_data: null },
      { id: 91, type: 'trending', item_data: { activities: [] } },
    ];
    backend.script(FEED, { body: { tavo_home_items }, times: blanks });
    backend.script(FEED, { body: { tavo_home_items: store.tavoHomeItems }, times: 2 });
    await store.showMore();
    // One call asks for at most three pages. With two blank ones, page 4 brings cards and the call
    // ends well; with three, page 4 is the last blank and `failed` is set.
    expect([pages(), store.failed, store.pagingHomeData]).toEqual([[1, 2, 3, 4], failed, false]);
    // Goes on with page 5 and doesn't repeat the blank ones; asking clears `failed`.
    await store.showMore();
    expect([pages().at(-1), store.failed]).toEqual([5, false]);
  });

  test('a city chosen during a full load, which keeps further calls out, gets its own feed', async () => {
    const answer = await heldBack(FEED, () => store.getNewTavoHomeData());
    await UserStore.chooseCity(riyadh, 'en');
    // Returns at once, because a load without a list id is still running. The held load must
    // therefore bring the new city's feed by itself.
    await store.getNewTavoHomeData(1);
    expect(pages()).toHaveLength(1);
    await answer();
    expect(citiesOf(activityIds(store.tavoHomeItems))).toEqual([riyadh.id]);
  });
});

describe('the horizontal feed', () => {
  const FEED = '/api/v4/tavo_home';
  const ROW = '/api/v4/tavo_home/bucket_items';
  const store = TavoHorizontalHomeStore;
  const load = () => store.getNewTavoHomeData(1);
  // A missing row becomes one with id 0, which `pagingBuckets` doesn't find, so a scroll there
  // asks for nothing.
  const row = (index: number) => store.buckets[index] ?? { id: 0 };
  const scroll = (index: number) => store.pagingBuckets(row(index).id, row(index).page_number ?? 1);

  test('selects the first parent category, and loads the blog, whose posts outlast a broken feed', async () => {
    await load();
    expect(TavoSearchStoreNew.selectedParentCategory).toBe(store.parentCategories?.[0]);
    // The feed doesn't wait for the blog, so the posts may come after `load` has ended.
    await until(() => store.blogPosts.length > 0);

    const { blogPosts } = store;
    backend.script(/^GET .*(blog|feed)/, { body: '<html></html>' });
    await store.getblogPosts();
    expect(store.blogPosts).toBe(blogPosts);
  });

  test('who asked for the blog has its posts, also when somebody else asked once more', async () => {
    // The first request is answered at once and the second 400 ms later, so the first caller has
    // been overtaken by the time its own reply is in.
    for (const delay of [0, 400]) backend.script(/^GET .*blog/, { delay });
    const asked = store.getblogPosts().then(() => store.blogPosts.length);
    void store.getblogPosts();
    expect(await asked).toBeGreaterThan(0);
  });

  test('a city chosen during a load gets its own feed', async () => {
    const answer = await heldBack(FEED, load);
    await UserStore.chooseCity(riyadh, 'en');
    await load();
    await answer();
    expect(citiesOf(store.buckets.flatMap((one) => activityIds(one.bucket_items)))).toEqual([riyadh.id]);
    // The second `load` found one running and sent nothing; the held one asked again for the city
    // chosen meanwhile.
    expect(backend.requests(FEED).map(({ query }) => query.tenant_id)).toEqual(['1', String(riyadh.id)]);
  });

  test("a failed reload keeps the city's rows, but not another city's", async () => {
    await load();
    // The first failure meets the same city, the second another one, whose load empties the rows
    // before it sends its request.
    backend.script(FEED, { status: 500, times: 2 });
    await load();
    expect(store.buckets).not.toEqual([]);
    await UserStore.chooseCity(riyadh, 'en');
    await load();
    expect(store).toMatchObject({ buckets: [], ad_banners: [], failed: true });
  });

  test("a city without parent categories doesn't keep the last one's, which outlast a failed reload", async () => {
    await load();
    backend.script(FEED, { status: 500 });
    await load();
    expect(TavoSearchStoreNew.selectedParentCategory).toBe(store.parentCategories?.[0]);

    await TavoSearchStoreNew.search(true);
    // The usual reply with only the parent categories emptied. `show` selects nothing then, so a
    // selection left from the last city would still stand.
    backend.script(FEED, { edit: (reply: object) => ({ ...reply, parent_categories: [] }) });
    await UserStore.chooseCity(riyadh, 'en');
    await load();
    const { selectedParentCategory, categories } = TavoSearchStoreNew;
    expect([store.parentCategories, selectedParentCategory, categories]).toEqual([[], null, []]);
  });

  test('two quick end signals ask for one page, and one after the last page is only reported', async () => {
    await load();
    expect([row(0).name, row(0).bucket_items?.length]).toEqual(['Best deals', 4]);
    // The second call finds the row among `pagingRows` and answers false without a request.
    expect(await Promise.all([store.reachEndOf(row(0)), store.reachEndOf(row(0))])).toEqual([true, false]);
    expect(row(0).bucket_items).toHaveLength(8);

    // The row is now at its last page, 2, so this is tracked and no page is asked for.
    await store.reachEndOf(row(0));
    expect(backend.requests(ROW)).toMatchObject([{ query: { bucket_id: '1001', page: '2' } }]);
    const reports = () => asked('analytics').filter(({ name }) => name === 'EndBucketScrollReached');
    // The report isn't awaited by the store, so the test has to wait for it.
    await until(() => reports().length > 0);
    expect(reports()).toMatchObject([{ properties: { bucketID: 1001, bucketName: 'Best deals' } }]);
  });

  test('rows page side by side, each page once, up to their last', async () => {
    await load();
    const answerFirst = await heldBack(ROW, () => scroll(0));
    // The first row is still busy and ignores its second signal, while the other row is paged to
    // 2.
    await Promise.all([scroll(0), scroll(1)]);
    expect([row(0).page_number, row(1).page_number, store.pagingHomeData]).toEqual([1, 2, true]);
    await answerFirst();
    expect([row(0).page_number, row(1).page_number, store.pagingHomeData]).toEqual([2, 2, false]);

    // More turns than the row has pages, to show that the surplus ones send nothing.
    for (let turn = 0; turn < 10; turn++) await scroll(0);
    expect(row(0).page_number).toBe(row(0).last_page);
    // Page 1 came with the feed, so this row sent one request fewer than it has pages; the single
    // one of the other row makes up the number.
    expect(backend.requests(ROW)).toHaveLength(row(0).last_page ?? 0);
    const ids = activityIds(row(0).bucket_items);
    expect(new Set(ids).size).toBe(ids.length);
  });

  test('a failed row page changes nothing, one for a replaced row is dropped, and an empty one counts', async () => {
    await load();
    const first = row(0);
    backend.script(ROW, { status: 500 });
    await scroll(0);
    // The same object, because a failure leaves the row unreplaced.
    expect(row(0)).toBe(first);

    const answer = await heldBack(ROW, () => scroll(0));
    // The reload puts new row objects in place while the page is out, so the store no longer finds
    // the row that the page was meant for.
    await load();
    await answer();
    expect(row(0)).toEqual(first);
    expect(store.pagingHomeData).toBe(false);

    backend.script(ROW, { body: { bucket_items: [] } });
    await scroll(0);
    // An empty array is still a reply: the page number moves on and the items stay, so the same
    // page isn't asked for again.
    expect(row(0)).toEqual({ ...first, page_number: 2 });
  });
});

// Each entry gives a name, the load and the content to look at. The functions read the store when
// called, so they see its current state.
describe.each([
  ['version 2', () => HomeStore.getTavoHomeData(), () => HomeStore.buckets],
  ['the vertical feed', () => TavoHomeStore.getNewTavoHomeData(), () => TavoHomeStore.tavoHomeItems],
  ['the horizontal feed', () => TavoHorizontalHomeStore.getNewTavoHomeData(1), () => TavoHorizontalHomeStore.buckets],
])('%s', (_, load, content) => {
  test('starts and ends the game, and outlasts an error page', async () => {
    backend.script('tavo_home', { edit: (reply: object) => ({ ...reply, current_game_event: { id: 4 } }) });
    await load();
    const shown = content();
    expect(shown).not.toEqual([]);

    backend.script('tavo_home', { body: '<html>Maintenance</html>' });
    await load();
    expect(content()).toBe(shown);
    // The error page carried no event, so the game from the reply before it goes on.
    expect(GameStore.runningEvent).toEqual({ id: 4 });

    // A readable reply that names no event, unlike an error page, does end the game.
    backend.script('tavo_home', { body: { buckets: null, current_game_event: null } });
    await load();
    expect(GameStore.runningEvent).toBeNull();
  });

  test('is not shown to the next family after a sign-out', async () => {
    const answer = await heldBack('tavo_home', load);
    UserStore.resetAccount();
    await answer();
    expect(content()).toEqual([]);
    // A city chosen during a load makes it ask again; a sign-out must not, so there is just the
    // one request.
    expect(backend.requests('tavo_home')).toHaveLength(1);
  });
});

test('the areas outlast a failed load, but neither a reply without any nor another city', async () => {
  await HomeStore.getAreas();
  backend.script('/areas/', { status: 500 });
  await HomeStore.getAreas();
  expect(HomeStore.areas).not.toEqual([]);

  // A reply without areas counts as a success and empties the list, where a failure would have
  // kept it.
  backend.script('/areas/', { body: {} });
  await HomeStore.getAreas();
  expect(HomeStore.areas).toEqual([]);

  // Fills the list again, so that the empty one at the end is due to the change of city.
  await HomeStore.getAreas();
  await UserStore.chooseCity(riyadh, 'en');
  backend.script('/areas/', { status: 500 });
  await HomeStore.getAreas();
  expect(HomeStore.areas).toEqual([]);
});
