/*
 * Checks the parts of a visit one at a time, without a payment: promo codes, the day an order
 * keeps or drops, game discounts and the buyer's contact. A signed-in member is set up before each
 * test, and tests that need another language or account start the app again. Orders share the
 * picked day through `DataStore.searchParams`, so the tests close each order they open.
 */
import dayjs from 'dayjs';
import { cartOf, chooseDay, optionOf, platformSlot } from '@test/cart';
import { asked, backend, startApp, until } from '@test/stores';

import type { Activity } from '@/types/activity';

import type { ActivitySeed } from '../../../server/data/catalogue/types';
import { Buyer, DataStore, Order, PromoCode, UserStore } from '..';
import { SharedChoice } from '../tickets/SharedChoice';

const nav = { push: jest.fn() };
const soon = dayjs().add(3, 'day');
/**
 * Weekdays are derived from the picked day, so the cases hold on whatever day the tests run.
 */
const [itsWeekday, another] = [soon.day(), soon.add(1, 'day').day()];

/**
 * Waits for the check to finish, not for success, so refused codes pass through here too.
 */
async function enter(promo: PromoCode, code: string) {
  promo.state.set({ typed: code });
  promo.check();
  await until(() => !promo.state.checking);
}

beforeEach(() => startApp({ member: true }));

// A discount of 0 is still a discount, so the code is accepted and final. A reply without a
// discount, an empty one and a 404 are all refused, and leave no code.
test.each([
  [200, '{"discount":0}', '0% off', 'ZERO'],
  [200, '{"absolute":true}', 'Invalid promo code!', ''],
  [200, 'null', 'Invalid promo code!', ''],
  [404, '', 'Invalid promo code!', ''],
])('a promo reply with status %i and the body "%s" reads "%s"', async (status, body, said, code) => {
  backend.script('/promo_codes', { status, body });
  const promo = new PromoCode(501, nav);
  await enter(promo, 'ZERO');
  expect(JSON.stringify(asked('alert'))).toContain(said);
  expect([promo.code, promo.isFinal]).toEqual([code, !!code]);
});

test("on the older screen the order names the code whose discount shows, else a partner's", async () => {
  const cart = await cartOf(501, 'tavo');
  cart.setCount(optionOf(cart, 'Day pass'), 'adults', 2);
  const promo = new PromoCode(501, nav, cart);
  const after = async (code: string) => enter(promo, code).then(() => [promo.code, cart.grandTotal]);

  // The partner's code is named on the order but takes nothing off: the total stays at 120.
  expect(await after('PARTNER15')).toEqual(['PARTNER15', 120]);
  expect(UserStore.account.promo_code_id).toBe(15);
  // A tenth off 120 gives 108. The next code takes 20 off the full 120 and not off 108, as codes
  // replace each other and don't add up.
  expect(await after('KIDS10')).toEqual(['KIDS10', 108]);
  // Pasted from an Arabic message, with its blank and the marks of its direction.
  expect(await after('\u200fSAVE٢٠ \u200f')).toEqual(['SAVE20', 100]);
  // A partner's code doesn't displace one whose discount shows, so both name and total stay.
  expect(await after('PARTNER15')).toEqual(['SAVE20', 100]);
  // A busy server has refused nothing.
  backend.script('/promo_codes', { status: 503 });
  expect(await after('KIDS10')).toEqual(['SAVE20', 100]);
  expect(asked('alert').at(-1)).toMatchObject({ title: 'Oops.. Something went wrong' });
  // Unlike the 503 above, this is a real refusal: it removes the discount and the name with it.
  expect(await after('WRONG')).toEqual(['', 120]);
});

test('a day that is past counts as none, and one step of a bundle leaves it to the others', async () => {
  const safari: Activity = { id: 502, book_now: 'rayna' };
  chooseDay('2020-01-01');
  const step = new Order(safari, { inBundle: new SharedChoice() });
  await step.reload();
  // Both orders report the missing day, but a step of a bundle leaves the shared one in place,
  // while an order on its own sets it to null.
  expect([step.choiceProblem, !!DataStore.searchParams.reservationDate]).toEqual(['date', true]);
  step.close();

  const alone = new Order(safari);
  await alone.reload();
  expect([alone.choiceProblem, DataStore.searchParams.reservationDate]).toEqual(['date', null]);
  alone.close();
});

test.each<[string, 'en' | 'ar', Partial<ActivitySeed>, number, boolean]>([
  ['stays where the activity takes place on it', 'ar', { weekdays: [itsWeekday, another] }, 502, true],
  ['goes where it takes place on other days', 'en', { weekdays: [another] }, 502, false],
  ['goes there in Arabic too', 'ar', { weekdays: [another] }, 502, false],
  ['stays where the record names no weekdays', 'en', { weekdays: [] }, 502, true],
  ['goes where tickets hold on any day', 'en', {}, 501, false],
])('a day picked for another activity %s', async (_, locale, fields, id, stays) => {
  await startApp({ member: true, locale });
  Object.assign(backend.world.catalogue.activities.find((seed) => seed.id === id) ?? {}, fields);
  const { searchParams } = DataStore;
  searchParams.set({ reservationDate: soon });
  const order = new Order({ id, book_now: id === 501 ? 'tavo' : 'rayna' });
  // The first reload fails, so nothing is known about the activity's days and the picked day must
  // stay. The second reload gets the record and decides.
  backend.script(`/activities/${id}`, { status: 500 });
  await order.reload();
  expect(searchParams.reservationDate).toBe(soon);
  await order.reload();
  // `toBe` compares identity, so a day that stays has to be the very object that was picked, not
  // an equal copy.
  expect(searchParams.reservationDate).toBe(stays ? soon : null);
  order.close();
});

test('an order keeps its day, time and tickets while another is filled above it', async () => {
  const choice = ({ day, cart }: Order) => [day?.format('YYYY-MM-DD'), cart.selectedTime?.time, cart.totalAdults];
  const [early, late] = [5, 9].map((days) => dayjs().add(days, 'day').format('YYYY-MM-DD')) as [string, string];
  chooseDay(early);
  const first = new Order({ id: 503, book_now: 'booking_platform' });
  await first.reload();
  await until(() => first.cart.activity?.timeslots?.length);
  first.selectPlatformSlot(platformSlot(first.cart, '10:00'));
  first.setCount(optionOf(first.cart, 'Entry'), 'adults', 2);

  const second = new Order({ id: 502, book_now: 'rayna' });
  await second.reload();
  // Picked while the second order is open, so it belongs to that one; the first must keep its own
  // day.
  chooseDay(late);
  expect([choice(first), choice(second)[0]]).toEqual([[early, '10:00', 2], late]);
  second.close();
  // Closing the upper order brings the lower one's choice back into the shared search, here its
  // two persons.
  expect([choice(first), DataStore.searchParams.reservationPersons]).toEqual([[early, '10:00', 2], 2]);
  first.close();
});

test('an order takes off no game discount of an earlier one, and none of an account that phones share', async () => {
  const { getUserPromoCodes, userGamePromoCodes: none } = UserStore;
  backend.script(/promo_code/, { body: { id: 1, discount: 20 } });
  await getUserPromoCodes();
  expect(UserStore.userGamePromoCodes.discount).toBe(20);
  // A failed reload must reset the discount to its initial value, or the 20 of the earlier reply
  // would be taken off the next order.
  backend.script(/promo_code/, { status: 500 });
  await getUserPromoCodes();
  expect(UserStore.userGamePromoCodes).toEqual(none);

  await startApp({ account: { is_guest: true } });
  // The discount is offered on every request, so an empty result shows that it was ignored for the
  // guest and not that the script ran out.
  backend.script(/promo_code/, { body: { id: 1, discount: 20 }, times: Infinity });
  await getUserPromoCodes();
  expect(UserStore.userGamePromoCodes).toEqual(none);
});

test('a member types only what the account lacks', async () => {
  Object.assign(backend.world.users[0] ?? {}, { name: '', phone: null });
  await startApp({ member: true });
  const buyer = new Buyer();
  const typed = { name: 'Sara', email: 'other@example.test', phone: '+97150' };
  buyer.editContact(typed);
  // The account lacks a name and a phone, so the typed ones count, while its own email wins over
  // the typed one. The phone is too short and is reported.
  expect([buyer.contact, buyer.contactProblem('tickets')]).toEqual([{ ...typed, email: 'sara@example.test' }, 'phone']);
  // A partial edit keeps the name typed before, so no problem is left.
  buyer.editContact({ phone: '+971501234567' });
  expect(buyer.contactProblem('tickets')).toBeNull();
});
