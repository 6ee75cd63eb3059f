import { cartOf, chooseDay, optionOf } from '@test/cart';
import { asked, backend, startApp, until } from '@test/stores';

import type { Activity } from '@/types/activity';

import { DataStore, Order, PromoCode, UserStore } from '..';

const nav = { push: jest.fn() };

async function enter(promo: PromoCode, code: string) {
  promo.state.set({ typed: code });
  promo.check();
  await until(() => !promo.state.checking);
}

beforeEach(() => startApp({ member: true }));

test.each([
  [{ discount: 0 }, '0% off', 'ZERO'],
  [{ absolute: true }, 'Invalid promo code!', ''],
])('a promo reply of %j reads "%s"', async (reply, said, code) => {
  backend.script('/promo_codes', { status: 200, body: JSON.stringify(reply) });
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

  expect(await after('PARTNER15')).toEqual(['PARTNER15', 120]);
  expect(UserStore.account.promo_code_id).toBe(15);
  expect(await after('KIDS10')).toEqual(['KIDS10', 108]);
  expect(await after('SAVE20')).toEqual(['SAVE20', 100]);
  expect(await after('PARTNER15')).toEqual(['SAVE20', 100]);
  expect(await after('WRONG')).toEqual(['', 120]);
});

test('a day that is past counts as none, and one step of a bundle leaves it to the others', async () => {
  const safari: Activity = { id: 502, book_now: 'rayna' };
  chooseDay('2020-01-01');
  const step = new Order(safari, { inBundle: true });
  await step.reload();
  expect([step.choiceProblem, !!DataStore.searchParams.reservationDate]).toEqual(['date', true]);
  step.close();

  const alone = new Order(safari);
  await alone.reload();
  expect([alone.choiceProblem, DataStore.searchParams.reservationDate]).toEqual(['date', null]);
  alone.close();
});
