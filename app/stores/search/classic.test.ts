/*
 * Drives the classic search and its results map against a scripted backend. `startApp` makes the
 * first search, and each test then changes the filters through `ClassicSearch`, `DataStore` or
 * `searchParams`. Outcomes are read in two places: the bodies that reached the backend, and what
 * `DataStore` or a `ResultsMap` shows afterwards. Replies and positions that have to come late are
 * held behind a gate until the test opens it.
 */
import { asked, backend, gate, pause, startApp, until } from '@test/stores';
import dayjs from 'dayjs';

import { position } from '@/platform/position';
import type { SearchBody } from '@/types/search';

import { ClassicSearch, DataStore, ResultsMap, UserStore } from '..';

const SEARCH = 'POST /api/v1/search_results.json';
const HERE = { latitude: 24.7, longitude: 46.7 };
const { searchParams } = DataStore;

const sent = () => backend.requests(SEARCH).map(({ body }) => body as SearchBody);
/**
 * `loading` is a number here, not a flag: a position under way raises it to 1, so rest means
 * exactly 0.
 */
const atRest = () => until(() => DataStore.loading === 0);
const numbered = (from: number, count: number) => Array.from({ length: count }, (_, index) => ({ id: from + index }));

/** Answers the bodies of the searches that a step has caused. */
async function searchesOf(step: () => unknown) {
  const before = sent().length;
  step();
  // A search may start some time after the step. Without this pause `atRest` could hold at once,
  // before anything was sent, and the answer would be empty.
  await pause(200);
  await atRest();
  return sent().slice(before);
}

async function find(body: object) {
  // The reply has to be scripted before the search that is to receive it.
  backend.script(SEARCH, { body });
  await DataStore.search(searchParams);
}

beforeEach(async () => {
  await startApp({ city: 2 });
  // The first search must have ended, or its reply and its request would mix with those of the
  // test.
  await until(() => DataStore.totalResults > 0);
});

afterEach(() => void jest.restoreAllMocks());

test.each([
  [{ q: 'North', city: 'abu_dhabi' }, { q: 'North', city: 'abu_dhabi' }, 'Abu Dhabi'],
  [{ searchText: 'zoo', city: 'Riyadh' }, { q: 'zoo', city: 'riyadh' }, null],
  [{ areas: [{ id: 21 }] }, { q: null, city: null, area_ids: [21] }, null],
  [{ category_id: '12' }, { city: null, category_ids: [12] }, null],
])('opened with %j, the search forgets the last one', (route, body, placeMark) => {
  // Today and "free" are set so that `open` has something to forget; the two nulls expected below
  // show that it did.
  ClassicSearch.toggleToday();
  ClassicSearch.togglePayType('free');
  ClassicSearch.open(route);
  // The row's `body` is spread last, so it adds to the two nulls. In the last row the text '12' of
  // the route has become the number 12 in `category_ids`.
  expect(searchParams.getJson()).toMatchObject({ date: null, free_or_paid: null, ...body });
  expect(searchParams).toMatchObject({ dayMark: null, placeMark });
});

test("a reset above the results keeps to the screen's categories", () => {
  ClassicSearch.open({ category_id: '12' });
  ClassicSearch.togglePayType('free');
  ClassicSearch.reset([{ id: 12, name: 'Animals' }]);
  expect(searchParams.getJson()).toMatchObject({ category_ids: [12], free_or_paid: null });
});

test('the weekend replaces today, a booking replaces the weekend, and a second tap on a day clears it', () => {
  DataStore.set({ weekend_start_date: '2031-01-03', weekend_end_date: '2031-01-04' });
  ClassicSearch.toggleToday();
  ClassicSearch.toggleWeekend();
  expect(searchParams.getJson()).toMatchObject({ date: '2031-01-03', end_date: '2031-01-04' });
  // A booking is a single day: the start moves to the 10th and the weekend's end date has to go,
  // or the range would run backwards from the 10th to the 4th.
  ClassicSearch.followBooking(dayjs('2031-01-10'));
  expect(searchParams.getJson()).toMatchObject({ date: '2031-01-10', end_date: null });
  ClassicSearch.toggleToday();
  expect(searchParams.endDate).toBeNull();
  ClassicSearch.toggleToday();
  expect(searchParams).toMatchObject({ date: null, dayMark: null });
});

describe('near me', () => {
  test.each([
    ['allowed', HERE, HERE, []],
    ['refused', 'denied' as const, null, [/permission/]],
    ['allowed where the phone finds no place', 'unknown' as const, null, [/location services/]],
  ])('%s, it stays lit and orders by distance', async (_, given, coordinates, alerts) => {
    window.deviceSetup = { position: given };
    // The last search counts, as one tap may cause several. Order by distance is expected even
    // where `coordinates` stays null.
    expect((await searchesOf(ClassicSearch.toggleNearMe)).at(-1)).toMatchObject({ order: 'distance', coordinates });
    expect(ClassicSearch.isNearMe).toBe(true);
    // Matching a list also compares its length, so the empty list of the first row means that no
    // alert was shown.
    expect(asked('alert')).toMatchObject(alerts.map((reason) => ({ message: expect.stringMatching(reason) })));
  });

  test.each([
    ['a second tap', ClassicSearch.toggleNearMe],
    ['the area picker', searchParams.leavePlace],
    ['a reset', DataStore.resetAllFilters],
  ])('turned off by %s, it ends the wait and drops the late position', async (_, turnOff) => {
    const fix = gate();
    jest.spyOn(position, 'current').mockReturnValue(fix.closed.then(() => HERE));
    ClassicSearch.toggleNearMe();
    expect(DataStore.loading).toBe(1);
    // `searchesOf` waits for `loading` to be 0 while the gate is still shut, so this passes only
    // if turning off ends the wait for the position.
    expect((await searchesOf(turnOff)).at(-1)).toMatchObject({ order: 'average_rating', coordinates: null });
    // Called for its pause: the late position gets time to arrive before the coordinates are
    // checked.
    await searchesOf(fix.open);
    expect(searchParams.coordinates).toBeNull();
  });
});

describe('45 results', () => {
  beforeEach(() => find({ activities: numbered(1, 30), total_results: 45 }));

  test('the second page is asked for past offset 2400, once, and no third', async () => {
    const pagesAt = async (...offsets: number[]) =>
      (await searchesOf(() => offsets.forEach(ClassicSearch.scrolledTo))).map(({ page }) => page);
    backend.script(SEARCH, { body: { activities: numbered(31, 15), total_results: 45 } });
    // The limit is exclusive: 2400 asks for nothing, 2401 for page 2.
    expect(await pagesAt(2400)).toEqual([]);
    ClassicSearch.scrolledTo(2401);
    // Page 2 is still under way here, so this offset must not ask for it again.
    ClassicSearch.scrolledTo(2402);
    await until(() => DataStore.searchResults.length === 45);
    // 30 and 15 rows make the full 45, so no offset, however far, asks for more.
    expect(await pagesAt(5401, 9000)).toEqual([]);
    // Bodies without a page are left out, which leaves the single request for page 2.
    expect(sent().flatMap(({ page }) => page ?? [])).toEqual([2]);
  });

  test('a second page that comes after a new query shows none of its rows', async () => {
    const late = gate();
    backend.script(SEARCH, { delay: late.closed, body: { activities: numbered(31, 15) } });
    ClassicSearch.scrolledTo(2401);
    // The held reply must be taken by page 2 before the next one is scripted for the new query.
    await until(() => sent().at(-1)?.page === 2);
    backend.script(SEARCH, { body: { activities: [{ id: 99 }], total_results: 1 } });
    searchParams.set({ q: 'park' });
    await until(() => DataStore.totalResults === 1);
    await searchesOf(late.open);
    expect(DataStore.searchResults).toEqual([{ id: 99 }]);
  });
});

describe("Riyadh's map", () => {
  const [south, north] = [
    { id: 1, latitude: 24.6, longitude: 46.6 },
    { id: 2, latitude: 24.8, longitude: 46.7 },
  ];
  const marked = (map: ResultsMap) => map.places.map(({ activity }) => activity.id);

  // Activity 3 has no coordinates, so it is among the results but never gets a marker.
  beforeEach(() => find({ activities: [south, north, { id: 3 }], total_results: 3 }));

  test('it opens on the results, searches where it is dragged, and keeps its markers when nothing is there', async () => {
    const map = new ResultsMap();
    const spans = { latitudeDelta: 1, longitudeDelta: 1 };
    // The latitude is the middle of 24.6 and 24.8. The longitude lies 0.0398925 east of the plain
    // middle, 46.65. `closeTo` allows for rounding.
    expect(map.initialRegion).toEqual({
      latitude: expect.closeTo(24.7, 9),
      longitude: expect.closeTo(46.6898925, 9),
      ...spans,
    });
    let close = () => {};
    expect(await searchesOf(() => (close = map.open()))).toEqual([]);

    const coordinates = { latitude: 20, longitude: 40 };
    expect(await searchesOf(() => map.moveTo({ ...coordinates, ...spans }))).toMatchObject([
      { bounds: true, coordinates, delta_coordinates: { latitude: 1, longitude: 1 } },
    ]);
    // The search at the new place brought nothing to mark, so the earlier markers stay until a
    // reply with places replaces them.
    expect(marked(map)).toEqual([1, 2]);
    await find({ activities: [north] });
    expect(marked(map)).toEqual([2]);

    // Closing after a move searches once more, without bounds but still around the place moved to.
    // A map closed without a move, as below, sends nothing.
    expect(await searchesOf(close)).toMatchObject([{ bounds: false, coordinates }]);
    close = new ResultsMap().open();
    expect(await searchesOf(close)).toEqual([]);
  });

  test('after a move to Dubai nothing of Riyadh is left on it, or in what it searches', async () => {
    await searchesOf(() => searchParams.set({ city: 'Riyadh', areas: [{ id: 21 }] }));
    await find({ activities: [south] });
    UserStore.editAccount({ tenant: { ...UserStore.account.tenant, id: 1, name: 'Dubai' } });
    await until(() => DataStore.searchResults.some(({ id }) => id === 501));
    expect(sent().at(-1)).toMatchObject({ city: null, area_ids: [] });
    // Precision 0 allows a difference below 0.5, so a centre left at Riyadh's 46.6 would fail.
    expect(new ResultsMap().initialRegion.longitude).toBeCloseTo(55, 0);
  });

  test('the activity that opens it is its centre, and has a marker until another is tapped', () => {
    const map = new ResultsMap({ id: 9, latitude: 21, longitude: 39, attachments: ['first.png'] });
    expect(map.initialRegion).toMatchObject({ latitude: 21, longitude: 39 });
    // The opening activity is not among the results, so its marker is added in front of theirs.
    expect([map.selected?.attachment, marked(map)]).toEqual(['first.png', [9, 1, 2]]);
    map.select(north);
    expect([map.selected, marked(map)]).toEqual([north, [1, 2]]);
    // An opening activity that is among the results already gets no second marker.
    expect(marked(new ResultsMap(south))).toEqual([1, 2]);
  });
});
