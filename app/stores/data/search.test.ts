/*
 * Runs the search as a member uses it: typing, filters, further pages, the quick search, another
 * city, a sign-out and resets. Requests are counted and read from the scripted server, and gates
 * hold a reply back so that a later one can overtake it. Each test begins once the search of the
 * start has brought a total. Since the watchers wait before they search, tests wait for a request
 * to appear rather than expect it at once.
 */
import { backend, gate, pause, startApp, until } from '@test/stores';
import dayjs from 'dayjs';

import { Segment } from '@/services/analytics';
import type { SearchBody } from '@/types/search';

import { cities } from '../../../server/data/cities';
import { DataStore, UserStore } from '..';

const SEARCH = 'POST /api/v1/search_results.json';
const QUICK = 'POST /quick_search_results.json';
const { searchParams } = DataStore;

/**
 * Leaves out the search of the start, so the first entry is the test's own.
 */
const sent = () =>
  backend
    .requests(SEARCH)
    .slice(1)
    .map(({ body }) => body as SearchBody);
const shown = () => DataStore.searchResults.map(({ id }) => id);
const found = (id: number, total_results = 100) => ({ activities: [{ id }], total_results });
const atRest = () => until(() => DataStore.loading === 0);

/**
 * Without a `total`, `found` reports 100 results, enough for the further pages the tests ask for.
 */
async function firstPage(total?: number) {
  backend.script(SEARCH, { body: found(1, total) });
  await DataStore.search(searchParams);
}

// Applying the stored city empties the query, which is the one search of a start.
beforeEach(async () => {
  await startApp({ member: true });
  await until(() => DataStore.totalResults > 0);
});

test('typing searches once, after the last letter, and tells the analytics', async () => {
  const all = DataStore.totalResults;
  const track = jest.spyOn(Segment, 'track');
  // Each gap of 150 ms is shorter than the pause of 400 ms that typing has to reach, so the first
  // three texts are never searched.
  for (const q of ['p', 'pa', 'par', 'park']) {
    searchParams.set({ q });
    await pause(150);
  }
  await until(() => sent().length > 0);
  await atRest();
  expect(sent().map(({ q }) => q)).toEqual(['park']);
  expect(DataStore.totalResults).toBeLessThan(all);
  expect(track).toHaveBeenCalledWith('freeSearchPerformed', expect.objectContaining({ query: 'park', date: null }));
});

test('filters that keep changing are searched meanwhile, with the values of the moment', async () => {
  // Both changes fall within the filter delay and go out as one search that holds the two of them.
  searchParams.set({ free: true });
  searchParams.set({ deals: true });
  await until(() => sent().length > 0);
  expect(sent()).toMatchObject([{ free_or_paid: 'free', is_deal: true }]);

  // A debounce would never get its pause here.
  await until(() => {
    searchParams.toggleAge(2);
    return sent().length > 2;
  });
});

test('a late page never lands under a newer search', async () => {
  await firstPage();
  const late = gate();
  backend.script(SEARCH, { body: found(2), delay: late.closed });
  const page = DataStore.searchNext();
  await until(() => sent().length === 2);
  backend.script(SEARCH, { body: found(7) });
  await DataStore.search(searchParams);
  late.open();
  await page;
  // The late page 2 would have added id 2 and moved on to page 2; the newer search keeps its
  // single result and its first page.
  expect([shown(), DataStore.currentPage]).toEqual([[7], 1]);
});

test.each([
  ['pages are shown in order, however they arrive', { body: found(2) }, [1, 2, 3], 3],
  ['a failed page is asked for again, and leaves no gap', { status: 500 }, [1], 1],
])('%s', async (_, second, ids, currentPage) => {
  await firstPage();
  const late = gate();
  backend.script(SEARCH, { ...second, delay: late.closed });
  // Page 2 is held at the gate while page 3 is answered, so the replies arrive in the wrong order.
  void DataStore.searchNext();
  await until(() => sent().length === 2);
  backend.script(SEARCH, { body: found(3) });
  const third = DataStore.searchNext();
  await until(() => sent().length === 3);
  // Gives page 3 time to come in first; it has to wait for page 2 before it is shown.
  await pause(50);
  late.open();
  await third;
  expect([shown(), DataStore.currentPage]).toEqual([ids, currentPage]);

  backend.script(SEARCH, { body: found(9) });
  await DataStore.searchNext();
  // After three good pages the next request is for page 4. After the failure page 3 was dropped as
  // well, and the next request is for page 2 again.
  expect([shown(), sent().at(-1)?.page]).toEqual([[...ids, 9], currentPage + 1]);
});

// 30 results fit on the first page, so two scrolls send nothing. 45 need a second page, but the
// second scroll finds no third one to ask for.
test.each([
  [30, []],
  [45, [2]],
])('%i results need the further pages %j', async (total, pages) => {
  await firstPage(total);
  await DataStore.searchNext();
  await DataStore.searchNext();
  expect(sent().flatMap(({ page }) => page ?? [])).toEqual(pages);
});

test.each([{ status: 500 }, { body: 'null' }])(
  'after the reply %j nothing is busy, and the total stays',
  async (reply) => {
    await firstPage(45);
    backend.script(SEARCH, reply);
    await DataStore.search(searchParams);
    // The results were emptied when the search began, whereas the total changes with a reply, so
    // 45 is still there.
    expect(DataStore).toMatchObject({ loading: 0, searchResults: [], totalResults: 45 });
  },
);

test("another city empties the query, keeps the filters, and drops the old city's reply", async () => {
  const late = gate();
  // The id -1 marks a reply that must not show up on the screen.
  backend.script(SEARCH, { body: found(-1), delay: late.closed });
  searchParams.set({ q: 'park', environment: 'indoor' });
  await until(() => sent().length);

  void UserStore.chooseCity(cities[3]!, 'en');
  late.open();
  await atRest();
  expect(shown()).not.toContain(-1);
  const last = () => backend.requests(SEARCH).at(-1);
  // The city's own search follows by itself, because leaving the old city changes the search
  // parameters.
  await until(() => last()?.query.tenant_id === String(cities[3]?.id));
  expect(last()?.body).toMatchObject({ q: '', environment: 'indoor' });
});

test("a sign-out ends the family's searches, and sends none of theirs", async () => {
  const late = gate();
  backend.script(SEARCH, { body: found(-1), delay: late.closed });
  const running = DataStore.search(searchParams);
  await until(() => sent().length === 1);
  // Three waits are now running, for the text, the quick search and the filters, and the sign-out
  // must end them all.
  searchParams.set({ q: 'park', qq: 'zoo', free: true });

  UserStore.resetAccount();
  late.open();
  await running;
  expect(DataStore).toMatchObject({ loading: 0, searchResults: [] });
  // Longer than the typing pause, the longest of the three waits.
  await pause(600);
  expect(sent()).toHaveLength(1);
  expect(backend.requests(QUICK)).toEqual([]);

  // The watchers themselves outlive the sign-out: a new filter is searched again.
  searchParams.set({ deals: true });
  await until(() => sent().some(({ is_deal }) => is_deal));
});

test('the quick search shows the results of the last text, also of an empty one', async () => {
  const late = gate();
  backend.script(QUICK, { body: found(-1), delay: late.closed });
  searchParams.set({ qq: 'zoo' });
  await until(() => backend.requests(QUICK).length === 1);
  backend.script(QUICK, { body: found(2) });
  // The empty text is sent too, and its reply stays when the older one for "zoo" arrives.
  searchParams.set({ qq: '' });
  await until(() => DataStore.quickSearchResults.length > 0);
  late.open();
  await atRest();
  expect(DataStore.quickSearchResults).toEqual([{ id: 2 }]);
  expect(backend.requests(QUICK).map(({ body }) => body)).toEqual([{ q: 'zoo' }, { q: '' }]);
});

test('a reset clears both days, but neither the ages nor the booking date', () => {
  const day = dayjs('2027-03-05');
  searchParams.set({ date: day, endDate: day, reservationDate: day, ages: [1, 10], free: true });
  searchParams.toggleAge(2);
  searchParams.sortByDistance();
  DataStore.resetFilters();
  // The day is still set after `resetFilters`, while the free filter and the sorting are back at
  // their defaults.
  expect(searchParams).toMatchObject({ formattedDate: '5 March', free: false, sorting: 'importance' });

  DataStore.resetAllFilters();
  // The toggled age 2 was added at the end of the list and survives both resets.
  expect(searchParams.getJson()).toMatchObject({ date: null, end_date: null, ages_list: [1, 10, 2], city: 'dubai' });
  expect(searchParams.reservationDate).toBe(day);
});
