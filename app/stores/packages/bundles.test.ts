/*
 * Runs bundles from their first step to the ledger, against a scripted backend. `stepsOf` opens
 * the steps of a package, and its `summary` opens the payment, which works on what the steps have
 * recorded, so the steps have to be gone through first. The tests then compare three things: the
 * totals on the summary, the requests that were posted, and what was debited from wallet, points
 * and card. What was opened goes into `closers`.
 */
import { when } from 'mobx';

import { chooseDay, optionOf, supplierSlot } from '@test/cart';
import { alerts, debits, PHONE, points } from '@test/checkout';
import {
  ADDRESS,
  closers,
  decide,
  enterQitaf,
  HUDA,
  inDays,
  nav,
  opened,
  POST,
  posts,
  startAsGuest,
  take,
} from '@test/packages';
import { backend, gate, startApp, until } from '@test/stores';

import { Api } from '@/services/api';
import { BundlePayment, BundleSteps, DataStore, UserStore } from '@/stores';
import type { Activity } from '@/types/activity';

async function stepsOf(packageID: number) {
  const { data } = await Api.getPackages(packageID, null);
  const bundle = { packageID, packageDiscount: data.discount_percentage ?? 0 };
  const steps = new BundleSteps({ ...bundle, activities: data.activities as [Activity] }, nav);
  closers.push(steps.open());
  // A ticket can be taken only once the activities have loaded; `open` starts the loading without
  // waiting for it.
  await until(() => steps.orders.every((order) => !order.loading));

  function summary() {
    const payment = new BundlePayment(bundle, nav);
    closers.push(payment.open());
    payment.buyer.editContact(HUDA);
    payment.buyer.state.set({ agreesToTerms: true });
    return payment;
  }
  return { steps, summary };
}

/** Two adults at 50 and two single tickets at 30, less 15 %. */
async function riyadhBundle() {
  const { steps, summary } = await stepsOf(811);
  // `steps.order` is read afresh after each move, because it is a getter that follows the index. A
  // variable kept from here would still be the first activity.
  take(steps.order, 'Adult', 2);
  await steps.forward();
  take(steps.order, 'Single ticket', 2);
  if (steps.order.cart.needsDate) chooseDay(inDays(3));
  // On the last step `forward` opens the summary screen instead of raising the index.
  await steps.forward();
  return summary();
}

describe('a bundle', () => {
  test('is paid once, in the order of its steps, with the wallet beside the bodies', async () => {
    await startApp({ member: true });
    chooseDay(inDays(2));
    const { steps, summary } = await stepsOf(801);
    // The day chosen before the bundle was opened is forgotten, so it can't slip into a step
    // unseen.
    expect(DataStore.searchParams.reservationDate).toBeNull();
    take(steps.order, 'Day pass', 1);
    await steps.forward();
    chooseDay(inDays(3));
    const safari = steps.order;
    take(safari, 'Evening', 2);
    take(safari, 'Evening', 1, 'childs');
    const option = optionOf(safari.cart, 'Evening');
    await until(() => option.availableTimes.length > 0 && !option.checkingTimes);
    // The first question about the chosen time gets no answer, which leaves the time unconfirmed
    // until the button is pressed.
    backend.script('/GetTourData', { drop: 'before' });
    safari.cart.selectSupplierSlot(option, supplierSlot(safari.cart, 'Evening', '16:00'));

    await steps.previous();
    take(steps.order, 'Day pass', 2);
    // Going back loses nothing: the orders live as long as the bundle's visit, so the safari still
    // has its three tickets and its time.
    expect([steps.order.getTotal(), safari.getTotal()]).toEqual([135, 466]);
    // The second half of a double tap comes when the next step shows already, and that one is complete too.
    await Promise.all([steps.forward(), when(() => steps.index === 1).then(steps.forward)]);
    // The second press fell into the rest after the move, while `isMoving` was still true. Without
    // that rest it would have recorded the safari and opened the summary.
    expect([steps.index, opened()]).toEqual([1, []]);
    // The answer about the time got lost, so the press asks for it again, and moves nobody who has left meanwhile, even if they are back.
    const late = gate();
    backend.script('/GetTourData', { delay: late.closed });
    const leaving = steps.forward();
    // Possible because the hanging press is still checking and hasn't begun its move, so
    // `isMoving` is false.
    await steps.previous();
    await steps.forward();
    late.open();
    await leaving;
    expect([steps.index, opened(), alerts()]).toEqual([1, [], []]);
    await steps.forward();

    const payment = summary();
    await UserStore.getPaymentInfoAndWallet();
    // The first step has been recorded three times by now, yet the terms have one entry for it and
    // one for the second step.
    expect(payment.terms.match(/-[A-Z]/g)).toHaveLength(2);
    // The bundle's 10 % comes off the sum: 586 less 58.6 is 527.4.
    expect(payment.totals).toEqual({ sum: 586, fromWallet: 0, toPay: 527.4 });
    payment.toggleWallet();
    await payment.makeReservation();
    await decide('approve');
    await until(() => UserStore.account.wallet.balance === 0);

    // The balance has been read again as 0, but the totals stay at what was paid: 30 from the
    // wallet and 497.4 by card.
    expect(payment.totals).toEqual({ sum: 586, fromWallet: 30, toPay: 497.4 });
    const bodies = [
      { activity_id: 501, persons: 2, use_wallet: false },
      { activity_id: 502, persons: 3, time: '16:00' },
    ];
    expect(posts()).toMatchObject([{ package_id: 801, use_wallet: true, reservations_list: bodies }]);
    expect(posts()[0]).not.toHaveProperty('package_quantities');
    expect(debits()).toEqual({ wallet: 30, card: 497.4 });
  });

  test('after a 500 the next press looks the order up, and posts the points that stand', async () => {
    backend.world.users.reverse();
    await startApp({ city: 2, member: true });
    const payment = await riyadhBundle();
    expect(payment.totals).toEqual({ sum: 160, fromWallet: 0, toPay: 136 });
    await enterQitaf(payment.purchase, '40');
    backend.script(POST, { status: 500 });
    await payment.makeReservation();
    expect(payment.purchase.result).toMatchObject({ paid: false });

    const lookUps = backend.requests('GET /reservations').length;
    await payment.makeReservation();
    await decide('approve');
    // One look-up shows that the failed post left no order, so the second press may post again.
    // The points were redeemed by the first press and are not taken twice.
    expect(backend.requests('GET /reservations')).toHaveLength(lookUps + 1);
    expect(backend.requests('/qitaf/redeem')).toHaveLength(1);
    const transaction_id = backend.world.payments.redemptions[0]?.id;
    const withPoints = { email: 'khalid@example.test', qitaf_partner_attributes: { transaction_id } };
    expect(posts()).toMatchObject([withPoints, withPoints]);
    expect(JSON.stringify(posts()[1]?.reservations_list)).not.toContain('qitaf');
    // 136 less the 40 points leaves 96 for the card.
    expect(debits()).toEqual({ points: 40, card: 96 });
  });

  test('a balance that changes the sums after the press shows them, and charges nothing', async () => {
    await startApp({ city: 2, member: true });
    const payment = await riyadhBundle();
    await UserStore.getPaymentInfoAndWallet();
    payment.toggleWallet();
    // More than can be used: after the wallet's 30 only 106 of the 136 is open, so 106 points are
    // redeemed.
    await enterQitaf(payment.purchase, '120');
    const redeeming = gate();
    backend.script('/qitaf/redeem', { delay: redeeming.closed });
    const paying = payment.makeReservation();
    // The wallet empties while the redemption is still under way, so the sum the customer agreed
    // to no longer holds.
    backend.script('/payment_informations', { body: { wallet_balance: 0 } });
    await UserStore.getPaymentInfoAndWallet();
    redeeming.open();
    await paying;
    expect([payment.totals.toPay, posts()]).toEqual([136, []]);
    await payment.makeReservation();
    await decide('approve');
    // The 106 points still stand from the first press. With the wallet at 0, the card pays the
    // remaining 30.
    expect(debits()).toEqual({ points: 106, card: 30 });
  });

  test('a summary that lay open overnight sells no day that has passed, and takes no points for it', async () => {
    await startApp({ city: 2, member: true });
    const payment = await riyadhBundle();
    // Puts the recorded day of the second step in the past, as if the summary had been left open.
    Object.assign(payment.steps[1] ?? {}, { reservation_date: '05-03-2020' });
    await enterQitaf(payment.purchase, '40');
    await payment.makeReservation();
    // The empty list of points shows that the day is checked before the redemption, so there is
    // nothing to give back.
    expect([alerts(), posts(), points()]).toEqual([[expect.stringMatching(/Please select a date$/)], [], []]);
  });

  test("a new guest's typed details stand in every body", async () => {
    await startAsGuest(2);
    const payment = await riyadhBundle();
    await payment.makeReservation();
    await decide('approve');
    // The steps recorded the contact of an account that had not been signed up yet. The details
    // typed on the summary have to replace it in both bodies, as well as stand beside them.
    expect(posts()).toMatchObject([{ email: HUDA.email, phone: PHONE, reservations_list: [HUDA, HUDA] }]);
    expect([UserStore.isLoggedIn, debits()]).toEqual([true, { card: 136 }]);
  });

  test('a step with goods is recorded only with its address', async () => {
    await startApp({ member: true });
    const { steps } = await stepsOf(806);
    take(steps.order, 'Class', 1);
    await steps.forward();
    // `forward` stops before recording: the index is still 0 and the list of reservations is
    // empty.
    expect([steps.state.asksForAddress, steps.index, DataStore.reservations]).toEqual([true, 0, []]);
    steps.order.cart.set({ deliveryAddress: { ...steps.order.cart.deliveryAddress, ...ADDRESS } });
    // Called directly, as the address form would do it. It records the step and moves on without
    // running the checks of `forward` again.
    await steps.makeReservation();
    expect([steps.index, DataStore.reservations]).toMatchObject([1, [{ delivery_detail_attributes: ADDRESS }]]);
  });
});
