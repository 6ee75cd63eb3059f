/*
 * Pins down the request body of the classic search. The first test fixes the whole body for
 * untouched filters, and the table then changes a few filters at a time and looks only at the keys
 * they affect. Route parameters go through `filtersOfRoute` first, so those cases cover both steps
 * together.
 */
import dayjs from 'dayjs';

import { classicSearchBody } from './classicBody';
import { filtersOfRoute, freshFilters, type Filters } from './filters';

const three = [{ id: 1 }, { id: 2 }, { id: 3 }];
/**
 * Three categories and three areas are on offer but no sub-categories, so a single chosen
 * sub-category differs in count from the offer and is sent.
 */
const bodyOf = (filters: Partial<Filters>) =>
  classicSearchBody({ ...freshFilters(), ...filters }, { categories: three, areas: three, sub_categories: [] });
const point = { latitude: 25.2, longitude: 55.3 };

test('nothing chosen', () => {
  // The strict comparison also fails on a surplus key whose value is undefined, so a new field in
  // the body has to be added here.
  expect(bodyOf({})).toStrictEqual({
    with_companies: false,
    with_tavo_tour_items: true,
    date: null,
    end_date: null,
    q: null,
    order: 'average_rating',
    environment: 'both',
    category_ids: [],
    sub_category_ids: [],
    ages_list: [],
    time_of_day: 'anytime',
    free_or_paid: null,
    is_deal: null,
    city: null,
    book_now: null,
    area_ids: [],
    bounds: false,
    is_class_or_workshop: null,
    coordinates: null,
    delta_coordinates: null,
  });
});

// The two times lie ten minutes after and ten minutes before midnight, so a conversion to UTC
// would move one of the days in zones far enough from it.
test.each<[string, Partial<Filters>, object]>([
  ['all chosen is none chosen', { categories: three, areas: three }, { category_ids: [], area_ids: [] }],
  [
    'some chosen',
    { categories: three.slice(1), areas: [{ id: 1 }], sub_categories: [7] },
    { category_ids: [2, 3], area_ids: [1], sub_category_ids: [7] },
  ],
  [
    'the days are local ones',
    { date: dayjs('2027-03-05T00:10'), endDate: dayjs('2027-03-06T23:50') },
    { date: '2027-03-05', end_date: '2027-03-06' },
  ],
  ['switches', { free: true, deals: true, book_now: true }, { free_or_paid: 'free', is_deal: true, book_now: true }],
  ['no classes', { class_or_workshop: 'exclude classes' }, { is_class_or_workshop: false }],
  [
    'a position is sent flat',
    { coordinates: { coords: point }, sorting: 'distance' },
    { coordinates: point, order: 'distance' },
  ],
  [
    'a route names ids as texts',
    filtersOfRoute({ category_id: '12', sub_category_id: '4', city: 'Dubai' }),
    { category_ids: [12], sub_category_ids: [4], city: 'dubai' },
  ],
  [
    "a route's gaps and nonsense are skipped",
    filtersOfRoute({ category_id: 'x', areas: undefined }),
    { category_ids: [], area_ids: [] },
  ],
])('%s', (_, filters, expected) => {
  expect(bodyOf(filters)).toMatchObject(expected);
});

test('an unknown sorting leaves the order to the server', () => {
  // The key must be missing altogether, not null: "stars" has no entry in the table of orders.
  expect(bodyOf({ sorting: 'stars' })).not.toHaveProperty('order');
});
