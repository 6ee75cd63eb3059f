/*
 * Plays random purchase histories against the payments store and checks after each step that money
 * and screens still agree. `family` holds what one household has seen and answers its possible
 * moves; the test draws them from a seed, so a failing history can be repeated by that seed. Each
 * history ends with a few plain attempts to pay, and must by then have come to a success or to a
 * warning about a paid order.
 */
import { cartOf, optionOf } from '@test/cart';
import {
  answer,
  bookedElsewhere,
  checkoutOf,
  GOOD_CARD,
  payByNewCard,
  PHONE,
  shownPage,
  type Screen,
} from '@test/checkout';
import {
  disturb,
  drawClock,
  drawForm,
  drawing,
  expectSound,
  otherPhoneBuys,
  paidOnes,
  restart,
  seeds,
  STEPS,
  warnings,
  withoutZeros,
  type Draw,
} from '@test/histories';
import { startAsMember } from '@test/purchase';
import { backend, until } from '@test/stores';

import type { Generation } from '@/types/payment';

import { NewPaymentsStore as store } from '.';

async function family(pick: Draw, generation: Generation) {
  const isNewer = generation === 'newer';
  const [option, count] = [pick('Adult', 'Short visit'), pick(1, 2, 3)];
  // Maps a payment's id on the server to the sums the rows showed when it was made.
  const shownFor = new Map<number, object>();
  const screens: Screen[] = [];
  let sameElsewhere = 0;

  async function enter() {
    const cart = await cartOf(601, 'tavo');
    cart.setCount(optionOf(cart, option), 'adults', count);
    screens.push(checkoutOf(cart, generation));
  }

  /** What the rows read, by the ledger's names. */
  function shown() {
    const { method, walletChecked, walletPaidAmount: wallet, loyaltyPaidAmount: points, remainingPrice } = store;
    // With a part of the wallet, the newer checkout leaves the rest to the server's card page.
    const byPhone = isNewer && walletChecked ? {} : { tamara: 'instalments', stcPay: 'carrier' };
    // A price of 100 with 30 from the wallet and `tamara` chosen reads as wallet 30 and
    // instalments 70 on the older checkout, but as wallet 30 and card 70 on the newer.
    const source = (byPhone as Record<string, string>)[method] ?? 'card';
    return withoutZeros({ wallet, points, [source]: remainingPrice });
  }

  const tap = () =>
    pick(
      () => store.setWalletChecked(!store.walletChecked),
      () => store.setMethod(pick('creditCard', 'creditCard', 'tamara', 'stcPay')),
      () => store.setCardChoice(pick('new', 'saved')),
      () => store.selectCard(pick(31, 32)),
    )();

  /** Presses twice and taps about while the request is out. */
  async function impatiently(route: RegExp, press: () => unknown) {
    const mend = disturb(pick, route);
    // Both presses start before either is awaited, so the second arrives while the first is still
    // at work.
    const presses = [press(), press()];
    tap();
    await Promise.all(presses);
    await until(() => !store.loading);
    mend();
  }

  async function watched(press: () => unknown) {
    // The rows are read before the press, because the press may change them. Payments that are new
    // afterwards get these sums; known ones keep their first.
    const rows = shown();
    await press();
    for (const { id } of backend.world.payments.all) if (!shownFor.has(id)) shownFor.set(id, rows);
  }

  const pressPay = () => {
    store.setCvv(pick('123', '000'));
    return store.pay({ card: GOOD_CARD, phone: pick(PHONE, PHONE, '+966512345699') });
  };

  const closeApp = () =>
    watched(async () => {
      // The restart is handed a way to pay, so a payment may arise within it; `watched` records
      // that one too.
      await restart(pick, pressPay);
      await enter();
    });

  async function onPage() {
    const { page, press } = shownPage(screens.at(-1) as Screen);
    const decision = pick('approve', 'decline', 'decline', null);
    const address = decision && (await press(decision));
    if (pick(true, false, false, false)) return closeApp();
    // The return address reaches the page only sometimes. Otherwise the store has to learn the
    // outcome without it.
    if (address && pick(true, false)) page.addressChanged(address);
    await impatiently(/payment_status$/, pick(page.close, page.close, page.lost, page.abandon));
  }

  async function pay() {
    await watched(() => impatiently(pick(/^POST .*reservations$/, /^POST .*reservations$/, /^GET /), pressPay));
    if (store.page) await onPage();
  }

  async function redeem() {
    const amount = pick('10', '40', '99');
    const program = pick('Qitaf', 'Alrajhi', 'Mobily', 'Merit');
    if (program === 'Merit') return impatiently(/redeem$/, () => store.meritRedeem('1111', amount));
    if (program === 'Mobily') await store.inquireMobily(PHONE);
    else await store.requestCode(program, PHONE, amount);
    if (store.mobilyOptions.length) await store.authenticateMobily(pick(...store.mobilyOptions));
    await impatiently(/redeem$/, () => store.redeemWithCode(pick('1234', '1234', '0000')));
  }

  async function cancel() {
    // This is read before the call, which may change it. The alert is then pressed before the
    // await, as the cancelling may be waiting for an answer.
    const asks = !isNewer && store.redemption && !store.loading;
    const cancelling = store.cancelRedeem();
    if (asks) window.deviceControls.pressAlertButton('OK');
    await cancelling;
    await until(() => !store.loading);
  }

  async function capture() {
    if (store.stcReservationId) await impatiently(/capture$/, () => store.checkSTCOtp(pick('1234', '0000')));
  }

  async function leaveAndComeBack() {
    const mend = disturb(pick, /reverse$/);
    const left = screens.at(-1)?.goBack.mock.calls.length;
    const asks = !store.mayLeave;
    store.leave();
    if (asks) await answer('OK');
    mend();
    // Only a screen that really went back is replaced by a new one; a refused leave stays on the
    // same checkout.
    if (screens.at(-1)?.goBack.mock.calls.length !== left) await enter();
  }

  function otherPhone() {
    if (otherPhoneBuys(pick, { price: store.totalPrice, persons: count, date: null })) sameElsewhere += 1;
  }

  await enter();
  return {
    /** Answers whether a success has shown. */
    check(): boolean {
      // Summed over all screens, so that a second success on a later screen is noticed as well.
      const successes = screens.reduce((sum, { showSuccess }) => sum + showSuccess.mock.calls.length, 0);
      expectSound({ successes, shownFor, sameElsewhere });
      return successes > 0;
    },
    step: () =>
      pick<() => unknown>(
        ...[tap, tap, tap, pay, pay, pay, redeem, capture],
        ...[() => impatiently(/reverse$/, cancel), pick(otherPhone, closeApp, leaveAndComeBack)],
      )(),
    /** As the server's refusal asks of them. The second refusal lets them go. */
    async dropLostPoints() {
      if (backend.world.payments.redemptions.some(({ status }) => status === 'held')) return;
      await cancel();
      await cancel();
    },
    async payAtLast() {
      store.setMethod('creditCard');
      await watched(() => payByNewCard());
      if (store.page) await shownPage(screens.at(-1) as Screen).decide('approve');
    },
  };
}

test.each(seeds)('whatever a family does, it pays once, and what it was shown: seed %i', async (seed) => {
  const pick = drawing(seed);
  await startAsMember(2, pick(0, 30, 33.1, 99.3, 150));
  const { step, check, dropLostPoints, payAtLast } = await family(pick, pick('newer', 'older'));
  backend.world.clock = drawClock(pick);
  drawForm(pick);
  if (pick(true, false)) bookedElsewhere({ secondsAgo: 30, price: store.totalPrice });

  let hasEnded = false;
  for (const next of [...Array.from({ length: STEPS }, () => step), dropLostPoints, payAtLast, payAtLast, payAtLast]) {
    const warned = warnings();
    await next();
    // A warning counts as an end only if it came in this step and something is paid: the family
    // then knows of its payment without a success screen.
    hasEnded = check() || (warnings() > warned && paidOnes().length > 0);
    if (hasEnded) break;
  }
  expect(hasEnded).toBe(true);
});
