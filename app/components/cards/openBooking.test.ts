/*
 * Checks what `openBooking` does with an activity of another city: whether it asks, which press
 * counts and when the booking screen opens. The member starts in city 2 while the activity belongs
 * to city 1, so a booking has to pass the question unless the city is unknown.
 */
import { answer } from '@test/checkout';
import { asked, backend, gate, pause, startApp, until } from '@test/stores';

import { DataStore, UserStore } from '@/stores';

import { openBooking } from './openBooking';

const favourite = { id: 501, name: 'Splash Bay', tenant: 1 };

function card() {
  const screen = { isFront: true, open: jest.fn() };
  // The closures work on `screen` itself, so `leave` changes what `isInFront` answers, even after
  // a test has taken the two apart.
  return { ...screen, isInFront: () => screen.isFront, leave: () => (screen.isFront = false) };
}

beforeEach(() => startApp({ member: true, city: 2 }));

test('an activity of an unknown city is booked without a question', async () => {
  const { open, isInFront } = card();
  openBooking({ open, isInFront }, { ...favourite, tenant: 77 });
  await until(() => open.mock.calls.length);
  expect([asked('alert'), UserStore.currency]).toEqual([[], 'SAR']);
});

test('while the cities load, only the last card pressed asks for its city, once', async () => {
  DataStore.set({ tenants: [] });
  // Holds the cities back until all three presses are made. The second card takes the wait over
  // from the first, and its own second press is dropped.
  const slow = gate();
  backend.script('/tenants', { delay: slow.closed });
  const [first, last] = [card(), card()];
  for (const pressed of [first, last, last]) openBooking(pressed, favourite);
  slow.open();
  await until(() => asked('alert').length);
  await answer('Yes');
  await pause(0);
  const opened = [first, last].map(({ open }) => open.mock.calls.length);
  expect([asked('alert').length, opened, UserStore.currency]).toEqual([1, [0, 1], 'AED']);
});

test('a screen that is left while the cities load asks for none, and the next press does', async () => {
  DataStore.set({ tenants: [] });
  const pressed = card();
  openBooking(pressed, favourite);
  pressed.leave();
  await until(() => DataStore.tenants.length);
  await pause(0);
  // Empty lists alone could mean that the wait was too short, hence the pause after the cities
  // have come.
  expect([asked('alert'), pressed.open.mock.calls]).toEqual([[], []]);
  openBooking(card(), favourite);
  await until(() => asked('alert').length);
});
