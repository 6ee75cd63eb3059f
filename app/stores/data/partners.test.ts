/*
 * Asks partners for rides, time slots and tables, with the server's answers scripted where a case
 * needs it. The ride tests follow the chain from product to waiting time to price and break it at
 * each link. Visitors can ask too, so the app starts without a member.
 */
import { backend, startApp } from '@test/stores';

import { DataStore } from '..';

const park = { latitude: 25.1, longitude: 55.2, name: 'The park' };
const askForRide = () => DataStore.getCareemData(25.2, 55.3, park);
const kids = (product_id: number, availibility_now = true) => ({
  product_id,
  availibility_now,
  display_name: 'Careem Kids',
});

beforeEach(() => startApp());

test('a ride has a price, a waiting time and both its ends', async () => {
  expect(await askForRide()).toMatchObject({
    estimate: expect.any(String),
    eta: expect.any(Number),
    pickup: { latitude: 25.2, longitude: 55.3 },
    dropoff: { latitude: 25.1, longitude: 55.2, nickname: 'The park' },
  });
});

test("of the children's cars the last available one is taken", async () => {
  // Car 3 is not available and car 4 has another name, which leaves 1 and 2; the later one wins.
  backend.script('/products', {
    body: { products: [kids(1), kids(2), kids(3, false), { ...kids(4), display_name: 'Go' }] },
  });
  // An empty object is still a reply: the ride then lacks a waiting time, but it exists.
  backend.script('/estimates/time', { body: {} });
  backend.script('/estimates/price', { body: { estimate: '30' } });
  expect(await askForRide()).toMatchObject({ product_id: 2, estimate: '30' });
});

// No free car, a failed request and an empty price all come out as the same null.
test.each([
  ['/products', { body: { products: [kids(1, false)] } }],
  ['/estimates/time', { status: 500 }],
  ['/estimates/price', { body: 'null' }],
])('there is no ride when %s answers %j', async (route, reply) => {
  backend.script(route, reply);
  expect(await askForRide()).toBeNull();
});

test('a partner that fails answers nothing', async () => {
  backend.script(/timeslot$|availability$/, { status: 500, times: 12 });
  expect(await DataStore.getRaynaTimeslots({})).toBeUndefined();
  expect(await DataStore.checkAvailability({ placeId: 1, date: '2027-03-05', persons: 2 })).toBeUndefined();
});
