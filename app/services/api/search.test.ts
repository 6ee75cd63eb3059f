/*
 * Runs the app's search calls against the local server and its sample catalogue. Most cases go
 * through idsFor, which reduces a reply to its activity ids. The later tests check which requests
 * cancel each other and how the newer search treats a position. Changing the sample activities
 * changes the ids and counts expected here.
 */
import { backend, gate, until } from '@test/stores';

import { wasCancelled } from '@/rules/failure';
import type { SearchBody } from '@/types/search';

import { dateAt } from '../../../server/catalogue/calendar';
import { tenantOf } from '../../../server/data/cities';
import { Api } from '.';

/**
 * Keeps the reply's order, so comparing with toEqual also checks the sorting. A reply without
 * activities gives undefined, which is not equal to an empty list.
 */
const idsFor = async (body: SearchBody) => (await Api.search(body)).data.activities?.map(({ id }) => id);
const marina = { latitude: 25.0805, longitude: 55.1403 };

// The app isn't started: its own first search would cancel the one under test.
beforeEach(() => Api.connect({ tenant: () => tenantOf(1, 'en') }));

// The two price rows show the order at work: 511, 516, 521 from high to low, and 521, 516, 515,
// 511 from low to high. The puppet show is missing from dateAt(0) to dateAt(2) and found at
// dateAt(3).
test.each<[string, SearchBody, number[]]>([
  ['words in any order', { q: 'safari EVENING' }, [502]],
  ['Arabic typed without its hamza', { q: 'اكواريوم' }, [505]],
  ['a category for an age', { category_ids: [5], ages_list: [1] }, [518]],
  ['free indoors', { free_or_paid: 'free', environment: 'indoor' }, [519]],
  ['classes in the evening', { is_class_or_workshop: true, time_of_day: 'evening' }, [515]],
  ['a show before it opens', { q: 'puppet', date: dateAt(0), end_date: dateAt(2) }, []],
  ['a show while it runs', { q: 'puppet', date: dateAt(3) }, [514]],
  ['deals in an area, by price', { is_deal: true, area_ids: [14], price_order: 'high_to_low' }, [511, 516, 521]],
  [
    'the region of the map',
    {
      bounds: true,
      coordinates: marina,
      delta_coordinates: { latitude: 0.03, longitude: 0.03 },
      price_order: 'low_to_high',
    },
    [521, 516, 515, 511],
  ],
])('the server finds %s', async (_, body, ids) => expect(await idsFor(body)).toEqual(ids));

test('a newer search abandons an unfinished first page, but not a further page', async () => {
  const { activities } = backend.world.catalogue;
  // Doubles the catalogue so that a second page exists. The copies get ids raised by 1000, so 510
  // also appears as 1510.
  activities.push(...activities.map((seed) => ({ ...seed, id: seed.id + 1000 })));
  const slow = gate();
  // Holds back two replies only, so the third search is answered while the first two still wait.
  backend.script('/search_results.json', { delay: slow.closed, times: 2 });
  // Catching at once turns the cancellation into a plain value, which can be checked later and is
  // never an unhandled rejection.
  const first = Api.search({ q: '' }).catch((failure) => failure);
  const further = Api.search({ q: '', page: 2 });
  // Both requests must have arrived before the third starts, or it could take one of the two
  // delays and wait for a gate that opens only after it.
  await until(() => backend.requests('/search_results.json').length === 2);

  expect(await idsFor({ q: 'rocket' })).toEqual([510, 1510]);
  slow.open();
  expect(wasCancelled(await first)).toBe(true);
  // Of 44 results the second page holds 14, so the first page takes 30.
  expect((await further).data).toMatchObject({ total_results: 44, activities: { length: 14 } });
});

test('the newer search takes a whole position record, and shows more than deals although it always asks for them', async () => {
  const body: SearchBody = {
    is_deal: true,
    coordinates: { coords: marina },
    default_near_me: true,
    free_or_paid: 'free',
  };
  // With a position only 519 is left of the free activities; with an empty record the same search
  // finds three.
  expect((await Api.tavoSearchV3(1, body)).data.search_results?.map(({ data }) => data.activity_id)).toEqual([519]);
  expect((await Api.tavoSearchV3(1, { ...body, coordinates: {} })).data.search_results).toHaveLength(3);
});
