/*
 * Buys tickets through TicketsVisit against a scripted backend and checks what the customer is
 * told, what is posted and what is debited. A test signs a member in first, then `open` builds a
 * visit, waits for its order to load and returns helpers that act for the customer. A press on
 * `buy` leads to the payment page, the address form or the summary, and `decide` then settles the
 * page opened last. Tests change `backend.world` or script replies before the step that reads
 * them. The module keeps one clean-up function, which runs after each test.
 */
import { chooseDay, optionOf, platformSlot, supplierSlot } from '@test/cart';
import { alerts, answer, debits, PHONE, points, postedBodies, pressOnPage } from '@test/checkout';
import { startAsMember } from '@test/purchase';
import { backend, gate, pause, until } from '@test/stores';
import dayjs from 'dayjs';

import { holderLines } from '@/rules/booking/holders';
import { Segment } from '@/services/analytics';
import { Api } from '@/services/api';
import type { OwnPageParams } from '@/types/purchase';

import { ConfigStore, TicketsVisit, watchPaymentPage } from '..';

const NOOR = { firstname: 'Noor', lastname: 'Nasser', date_of_birth: '05-03-2019', gender: 'female' };

/**
 * Starts as a no-op because `open` and `afterEach` call it even when no visit has been opened yet.
 */
let close = () => {};
afterEach(() => close());

async function open(id: number, counts: Record<string, number>, book_now = 'tavo') {
  const nav = { open: jest.fn(), push: jest.fn(), goBack: jest.fn(), isInFront: () => true };
  const visit = new TicketsVisit({ id, book_now }, undefined, nav);
  const { order } = visit;
  // A test may open two visits in turn. The earlier one is closed before the new one opens, so
  // `afterEach` has just the last to clean up.
  close();
  close = visit.open();
  // Options are looked up by name in the cart, so the counts have to wait for the loaded order.
  await until(() => !order.loading);
  for (const [name, count] of Object.entries(counts)) order.setCount(optionOf(order.cart, name), 'adults', count);

  // Settles the page of the latest `nav.open` call. The payment page must therefore be what was
  // opened last, not the address form or the summary, which go through the same mock.
  async function decide(decision: 'approve' | 'decline') {
    const params: OwnPageParams = nav.open.mock.lastCall[1].params;
    await pressOnPage(params.url, decision);
    // The callback hears of an end that came by status; with another kind of end the `&&` stops
    // before it.
    await watchPaymentPage(params, (end) => end.by === 'status' && params.callback?.(end.status)).close();
  }

  // Resolves once the check is over, whether the code was accepted or refused, so the caller has
  // to assert the outcome itself.
  async function apply(typed: string) {
    visit.promo.state.set({ typed });
    visit.promo.check();
    await until(() => !visit.promo.state.checking);
  }

  // Follows the dialog's order: the one-time code is requested for the phone before it is entered
  // with the amount.
  async function enterPoints(program: 'Qitaf' | 'Alrajhi', amount: string) {
    const block = visit.purchase.points;
    block.choose(program);
    block.openDialog();
    await block.requestCode(PHONE);
    block.enter({ phone: PHONE, amount, otp: '1234' });
  }

  // Reads the reservation at the time of the call, and gives an empty list until the summary has
  // one.
  const lines = () => (visit.state.reservation ? holderLines(visit.state.reservation) : []);

  // Each `updateDetails` puts a new reservation in the state, so the line is read again for each
  // person; the one captured by `forEach` would lack the names given so far. Lines without
  // `personal_details` are skipped.
  function nameEverybody() {
    lines().forEach((line, place) =>
      line.personal_details?.forEach((_, index) => visit.updateDetails(lines()[place] ?? line, index, NOOR)),
    );
  }

  return { visit, cart: order.cart, nav, decide, apply, enterPoints, lines, nameEverybody };
}

describe('at the supplier', () => {
  /** Two places are free at half past six. */
  async function safariAt(time: string) {
    // The order of steps matters: the day and one adult come before the times are awaited, and the
    // slot can be picked only from that list. Accepting the terms leaves the time as the one thing
    // that can still refuse a press.
    await startAsMember(1);
    const { visit, cart } = await open(502, {}, 'rayna');
    chooseDay(dayjs().add(3, 'day').format('YYYY-MM-DD'));
    const option = optionOf(cart, 'Evening safari');
    visit.order.setCount(option, 'adults', 1);
    await until(() => option.availableTimes.length);
    cart.selectSupplierSlot(option, supplierSlot(cart, 'Evening safari', time));
    await until(() => option.available);
    visit.buyer.state.set({ agreesToTerms: true });
    return { visit, cart, option, count: (adults: number) => visit.order.setCount(option, 'adults', adults) };
  }

  // Twelve adults exceed the two free places, so the press ends in an alert and no post. Two
  // adults fit, so there is no alert and one post.
  test.each([
    [12, expect.stringMatching(/^Oops.*Please select a time/), 0],
    [2, undefined, 1],
  ])('a press waits until it has answered for the raised count: %i', async (adults, told, posts) => {
    const { visit, count } = await safariAt('18:30');
    const late = gate();
    backend.script('/GetTourData', { delay: late.closed });
    count(adults);
    const buying = visit.buy();
    // Gives the press time to act too early. While the gate is closed there must be neither an
    // alert nor a post.
    await pause(50);
    expect([alerts(), postedBodies()]).toEqual([[], []]);
    late.open();
    await buying;
    expect([alerts()[0], postedBodies().length]).toEqual([told, posts]);
  });

  test('a change after the press ends its wait: nobody buys an order that is still being changed', async () => {
    const { visit, count } = await safariAt('18:30');
    const late = gate();
    backend.script('/GetTourData', { delay: late.closed, times: 2 });
    count(2);
    const buying = visit.buy();
    count(1);
    // The gate is still closed here, so the press can end only because the count changed again. If
    // it went on waiting for the supplier, this line would hang.
    await buying;
    late.open();
    expect([visit.order.isWaiting, alerts(), postedBodies()]).toEqual([false, [], []]);
  });

  test('a look at another time does so too, and the next press buys that one', async () => {
    const { visit, cart, option, count } = await safariAt('18:30');
    const late = gate();
    backend.script('/GetTourData', { delay: late.closed, times: 2 });
    count(2);
    const buying = visit.buy();
    cart.selectSupplierSlot(option, supplierSlot(cart, 'Evening safari', '16:00'));
    // As above, the press has to end while the replies are held back. The gate opens afterwards,
    // and nothing may be posted late.
    await buying;
    late.open();
    expect([alerts(), postedBodies()]).toEqual([[], []]);
    await visit.buy();
    expect(postedBodies()).toMatchObject([{ time: '16:00' }]);
  });

  test('a press waits for a list that is loaded anew, from which the chosen time may have gone', async () => {
    const { visit, cart } = await safariAt('18:30');
    const day = dayjs().add(3, 'day').format('YYYY-MM-DD');
    // Fills both places after the slot was chosen, which the visit can learn only from a newly
    // loaded list.
    backend.world.partners.taken[`502 ${day} 9004`] = 2;
    const late = gate();
    backend.script('/timeslot', { delay: late.closed, times: 3 });
    // Adds another option and takes it off again. The tickets end as they were, but the list of
    // times is asked for anew.
    for (const adults of [1, 0]) visit.order.setCount(optionOf(cart, 'Safari with dinner'), 'adults', adults);
    const buying = visit.buy();
    await pause(50);
    late.open();
    await buying;
    expect([alerts(), postedBodies()]).toEqual([[expect.stringMatching(/^Oops.*Please select a time/)], []]);
  });

  test('without an answer nothing is bought, and the next press asks again', async () => {
    const { visit, count } = await safariAt('18:30');
    // Both failures must be used up by the end of the first press. The second press then gets an
    // answer, which adds one post and no further alert.
    backend.script('/GetTourData', { status: 503, times: 2 });
    count(2);
    await visit.buy();
    expect([alerts().length, postedBodies()]).toEqual([1, []]);
    await visit.buy();
    expect([alerts().length, postedBodies().length]).toEqual([1, 1]);
  });
});

function watchEvents() {
  const track = jest.spyOn(Segment, 'track');
  // Spying again on a method that is already spied on returns the same mock, so calls from earlier
  // tests have to be cleared.
  track.mockClear();
  return () => track.mock.calls.filter(([name]) => /payment/i.test(name));
}

test('a code, the wallet and a delivery come to 228.00, without a service fee', async () => {
  // A fee is configured on purpose, so the total would differ from 228 if this screen added one.
  backend.world.config.service_fees = { apply: true, percentage: 5, amount: 2.5 };
  await startAsMember(1);
  const [events, social] = [watchEvents(), jest.spyOn(Api, 'fbTrackCustomEvents')];
  const { visit, cart, apply, decide } = await open(501, { 'Day pass': 2, 'Family pass': 1 });
  await apply('KIDS10');
  // This code is typed but never checked, so the order must still name KIDS10.
  visit.promo.state.set({ typed: 'SAVE20' });
  cart.set({ useWallet: true });
  // The tickets cost 270, KIDS10 takes off a tenth and leaves 243, and the delivery adds 15, which
  // makes 258. The wallet pays 30 of that and the card 228.
  expect(visit.bill).toEqual({ total: 228, offersWallet: true, fromWallet: 30 });
  await visit.buy();
  await decide('approve');

  const [body = {}] = postedBodies();
  expect(body).toMatchObject({ use_wallet: true, comment: 'KIDS10', price_adult_sell: 285, price_total_sell: 270 });
  expect(Object.keys(body).filter((key) => /^(checkout_|payment_gateway|referral_code)/.test(key))).toEqual([]);
  expect(debits()).toEqual({ wallet: 30, card: 228 });
  expect(events()).toMatchObject([
    ['buyNowClickedInPayment', { activity_id: 501 }],
    ['paymentSuccessful', { activity_id: 501, amount: 228 }],
  ]);
  // The social event may come later than the outcome of the payment, so it is waited for.
  await until(() => social.mock.lastCall);
  expect(social.mock.calls).toMatchObject([
    [{ fb_content: [{ amount: 228 }], fb_content_id: 501, _valueToSum: 228 }, 'fb_mobile_purchase'],
  ]);
});

test('the wallet pays alone, once for three presses, and the next order knows what is left', async () => {
  await startAsMember(2, 150);
  const { visit, cart, nav } = await open(601, { Adult: 2 });
  cart.set({ useWallet: true });
  // The three presses start before any of them has finished, and must still lead to one post. The
  // wallet covers the whole 100, so no payment page opens.
  await Promise.all([visit.buy(), visit.buy(), visit.buy()]);
  expect([postedBodies().length, nav.open.mock.calls, visit.purchase.result]).toEqual([1, [], { paid: true }]);
  expect(debits()).toEqual({ wallet: 100 });
  await until(() => ConfigStore.wallet_balance === 50);
  // A paid visit keeps its bill: 100 from the wallet, although 50 is left in it. The next order,
  // also for 100, can take just those 50.
  expect(visit.bill).toMatchObject({ total: 0, fromWallet: 100 });

  const again = await open(601, { Adult: 2 });
  again.cart.set({ useWallet: true });
  expect(again.visit.bill).toMatchObject({ total: 50, fromWallet: 50 });
});

test.each([
  ['at once', {}],
  ['by the next order', { drop: 'after' } as const],
])('when the balance can’t be reloaded after a payment known %s, what was spent is off it', async (_, script) => {
  await startAsMember(2, 150);
  // Makes reloads of the balance fail, so the 50 expected below can't come from the server and has
  // to be worked out from the 100 spent.
  backend.script('/payment_informations', { status: 500, times: 3 });
  backend.script('POST /reservations', script);
  const first = await open(601, { Adult: 2 });
  first.cart.set({ useWallet: true });
  await first.visit.buy();
  const logged = jest.spyOn(console, 'log').mockClear();

  const { visit, cart } = await open(601, { Adult: 2 });
  cart.set({ useWallet: true });
  // With the dropped reply the first visit doesn't know that it was paid, and the press on the
  // next order finds out. In the other case a press would buy a second order and spoil the debits.
  if (!first.visit.purchase.isPaid) await visit.buy();
  await until(() => logged.mock.calls.some(([text]) => /^Wallet reload error/.test(text)));
  expect([visit.bill.total, debits()]).toEqual([50, { wallet: 100 }]);
  expect(alerts().filter((text) => /Failed/.test(text))).toEqual([]);
});

test('the wallet’s part is that of the balance now, not of the one at the app’s start', async () => {
  await startAsMember(2, 10);
  // The balance rises on the server after the start. Opening the visit reloads it, and the
  // wallet's part follows from 10 to 80.
  Object.assign(backend.world.users[0] ?? {}, { walletBalance: 80 });
  const { visit, cart } = await open(601, { Adult: 2 });
  cart.set({ useWallet: true });
  await until(() => visit.bill.fromWallet === 80);
});

test('points survive a declined card', async () => {
  await startAsMember(2);
  const events = watchEvents();
  const { visit, enterPoints, decide } = await open(601, { Adult: 2 });
  await enterPoints('Qitaf', '40');
  await visit.buy();
  await decide('decline');
  expect([visit.purchase.result?.paid, events().at(-1)?.[0]]).toEqual([false, 'paymentFailed']);
  await visit.buy();
  await decide('approve');

  const redeemed = backend.requests('POST /qitaf/redeem');
  // The order is posted twice but the points are redeemed once. Both bodies carry the same
  // transaction, and the card pays the remaining 60 of 100.
  expect(redeemed).toHaveLength(1);
  expect(JSON.stringify(redeemed[0]?.body)).toMatch(/"phoneNumber":"512345678".*"amount":"40"/);
  const partner = { transaction_id: backend.world.payments.redemptions[0]?.id, user_phone_number: PHONE };
  expect(postedBodies().map((body) => body.qitaf_partner_attributes)).toEqual([partner, partner]);
  expect(debits()).toEqual({ points: 40, card: 60 });
});

test('every person is named, and the socks are charged without their line', async () => {
  await startAsMember(1);
  const events = watchEvents();
  const { visit, cart, lines, nameEverybody, decide } = await open(503, { Entry: 1, Duo: 1 }, 'booking_platform');
  chooseDay(dayjs().add(3, 'day').format('YYYY-MM-DD'));
  await until(() => cart.activity?.timeslots?.length);
  cart.selectPlatformSlot(platformSlot(cart, '10:00'));
  await visit.buy();
  // Entry has one person and Duo two. The third line is the socks, which are in the total of 42
  // but have nobody to name.
  expect([visit.bill.total, lines().map((line) => line.personal_details?.length)]).toEqual([42, [1, 2, 0]]);
  await visit.completeBooking();
  expect([alerts(), postedBodies()]).toEqual([['Please fill in all details'], []]);

  nameEverybody();
  await visit.completeBooking();
  await decide('approve');
  expect(postedBodies()).toMatchObject([
    { booking_platform_details_attributes: [{ personal_details: [NOOR] }, { personal_details: [NOOR, NOOR] }] },
  ]);
  // The socks' line is dropped from the posted body alone; the summary still has three lines.
  expect([debits(), lines().length]).toEqual([{ card: 42 }, 3]);
  expect(events().at(-1)).toMatchObject(['paymentSuccessful', { amount: '42.00' }]);
});

test('points, address and persons all reach the body; the delivery is in the total and names nobody', async () => {
  const seed = backend.world.catalogue.activities.find(({ id }) => id === 515);
  Object.assign(seed ?? {}, { overrides: { ask_for_child_details: true } });
  await startAsMember(1);
  const { visit, cart, lines, enterPoints, nameEverybody, decide } = await open(515, { Class: 1 });
  await enterPoints('Alrajhi', '25');
  await visit.buy();
  // A villa of blanks counts as missing, so the form refuses it and nothing goes on to the
  // summary.
  cart.set({ deliveryAddress: { ...cart.deliveryAddress, villa_number: '12', villa: ' ' } });
  await visit.continueWithAddress(() => {});
  expect(alerts()).toEqual(['villa is required']);
  cart.set({ deliveryAddress: { ...cart.deliveryAddress, villa: 'Palm Court', area: 'Al Barsha' } });
  await visit.continueWithAddress(() => {});
  expect(lines().map(({ name, price, personal_details }) => [name, Number(price), personal_details?.length])).toEqual([
    [expect.stringMatching(/^Class/), 70, 1],
    ['Dubai', 15, undefined],
  ]);

  nameEverybody();
  await visit.completeBooking();
  await decide('approve');
  expect(postedBodies()).toMatchObject([
    {
      device_id: expect.any(String),
      delivery_detail_attributes: { area: 'Al Barsha', street: '' },
      alrajhi_partner_attributes: { user_phone_number: PHONE },
    },
  ]);
  // The class at 70 and the delivery at 15 make 85, of which the points pay 25 and the card 60.
  expect([visit.bill.total, debits()]).toEqual([85, { points: 25, card: 60 }]);
});

test('a lost reply is sought at the price after the code, with the delivery and before the wallet', async () => {
  await startAsMember(1);
  const { visit, cart, apply } = await open(501, { 'Day pass': 2 });
  await apply('KIDS10');
  cart.set({ useWallet: true });
  // The server makes the order but its reply is lost. The second press has to find that order by
  // its price, or it would post another. The price sought adds the wallet's part back to what is
  // left to pay.
  backend.script('POST /reservations', { drop: 'after' });
  await visit.buy();
  Object.assign(backend.world.reservations.at(-1) ?? {}, { status: 'confirmed' });
  await visit.buy();
  expect([visit.purchase.result, postedBodies().length]).toEqual([{ paid: true }, 1]);
});

test("a partner's activity opens only once standing points are back", async () => {
  await startAsMember(2);
  const { visit, nav, enterPoints, decide, apply } = await open(601, { Adult: 2 });
  await enterPoints('Qitaf', '40');
  await visit.buy();
  await decide('decline');
  backend.script('/promo_codes', { body: { partner: 'Sunrise Bank', promo_code_id: 15, activity_id: 602 } });
  await apply('PARTNER');
  // The declined order leaves redeemed points standing. The visit asks first, and moves to the
  // partner's activity only after OK has sent them back.
  expect(nav.push).not.toHaveBeenCalled();
  await answer('OK');
  expect([points(), nav.push.mock.lastCall]).toEqual([['reversed'], ['Activity', { id: 602, redirect_to_buy: true }]]);
});
