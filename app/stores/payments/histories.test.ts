import {
  bookedElsewhere,
  GOOD_CARD,
  openCheckout,
  payByNewCard,
  PHONE,
  shownPage,
  warnings,
  type Screen,
} from '@test/checkout';
import {
  disturb,
  drawClock,
  drawing,
  expectSound,
  paidOnes,
  seeds,
  STEPS,
  withoutZeros,
  type Draw,
} from '@test/histories';
import { backend, until } from '@test/stores';

import { NewPaymentsStore as store } from '.';

/** What the rows read, by the ledger's names. */
function shown(isNewer: boolean) {
  const { method, walletChecked, walletPaidAmount: wallet, loyaltyPaidAmount: points, remainingPrice } = store;
  // With a part of the wallet, the newer checkout leaves the rest to the server's card page.
  const byPhone = isNewer && walletChecked ? {} : { tamara: 'instalments', stcPay: 'carrier' };
  const source = (byPhone as Record<string, string>)[method] ?? 'card';
  return withoutZeros({ wallet, points, [source]: remainingPrice });
}

function family(pick: Draw, screen: Screen, isNewer: boolean) {
  const shownFor = new Map<number, object>();

  const tap = () =>
    pick(
      () => store.setWalletChecked(!store.walletChecked),
      () => store.setMethod(pick('creditCard', 'creditCard', 'tamara', 'stcPay')),
      () => store.setCardChoice(pick('new', 'saved')),
      () => store.selectCard(pick(31, 32)),
    )();

  /** Presses twice and taps about while the request is out. */
  async function impatiently(route: RegExp, press: () => unknown, mayBeLost = true) {
    const mend = disturb(pick, route, mayBeLost);
    const presses = [press(), press()];
    tap();
    await Promise.all(presses);
    await until(() => !store.loading);
    mend();
  }

  async function watched(press: () => Promise<unknown>) {
    const rows = shown(isNewer);
    await press();
    for (const { id } of backend.world.payments.all) if (!shownFor.has(id)) shownFor.set(id, rows);
  }

  async function onPage() {
    const { page, press } = shownPage(screen);
    const decision = pick('approve', 'decline', 'decline', null);
    const address = decision && (await press(decision));
    if (address && pick(true, false)) page.addressChanged(address);
    await impatiently(/payment_status$/, pick(page.close, page.abandon));
  }

  async function pay() {
    store.setCvv(pick('123', '000'));
    const input = { card: GOOD_CARD, phone: pick(PHONE, PHONE, '+966512345699') };
    await watched(() =>
      impatiently(pick(/^POST .*reservations$/, /^POST .*reservations$/, /^GET /), () => store.pay(input)),
    );
    if (store.page) await onPage();
  }

  async function redeem() {
    const amount = pick('10', '40', '99');
    const program = pick('Qitaf', 'Alrajhi', 'Mobily', 'Merit');
    // A redemption whose reply is lost leaves the app no id to reverse it by.
    if (program === 'Merit') return impatiently(/redeem$/, () => store.meritRedeem('1111', amount), false);
    if (program === 'Mobily') await store.inquireMobily(PHONE);
    else await store.requestCode(program, PHONE, amount);
    if (store.mobilyOptions.length) await store.authenticateMobily(pick(...store.mobilyOptions));
    await impatiently(/redeem$/, () => store.redeemWithCode(pick('1234', '1234', '0000')), false);
  }

  async function cancel() {
    const asks = !isNewer && store.redemption && !store.loading;
    const cancelling = store.cancelRedeem();
    if (asks) window.deviceControls.pressAlertButton('OK');
    await cancelling;
    await until(() => !store.loading);
  }

  async function capture() {
    if (store.stcReservationId) await impatiently(/capture$/, () => store.checkSTCOtp(pick('1234', '0000')));
  }

  return {
    shownFor,
    step: () => pick<() => unknown>(tap, tap, tap, pay, pay, redeem, capture, () => impatiently(/reverse$/, cancel))(),
    async payAtLast() {
      store.setMethod('creditCard');
      await watched(() => payByNewCard());
      if (store.page) await shownPage(screen).decide('approve');
    },
    async dropLostPoints() {
      if (!backend.world.payments.redemptions.some(({ status }) => status === 'held')) await cancel();
    },
  };
}

test.each(seeds)('whatever a family does, it pays once, and what it was shown: seed %i', async (seed) => {
  const pick = drawing(seed);
  const generation = pick('newer', 'older');
  const scene = { balance: pick(0, 30, 33.1, 99.3, 150), option: pick('Adult', 'Short visit'), count: pick(1, 2, 3) };
  const screen = await openCheckout({ generation, ...scene });
  const { step, dropLostPoints, payAtLast, shownFor } = family(pick, screen, generation === 'newer');
  backend.world.clock = drawClock(pick);
  if (pick(true, false)) bookedElsewhere({ secondsAgo: 30, price: store.totalPrice });

  // A family that is warned looks at its tickets, and stops if this order is among them.
  let hasStopped = false;
  for (const next of [...Array.from({ length: STEPS }, () => step), dropLostPoints, payAtLast, payAtLast]) {
    const warned = warnings();
    await next();
    expectSound({
      successes: screen.showSuccess.mock.calls.length,
      shownFor,
      transactionId: store.redemption?.transactionId,
    });
    hasStopped = warnings() > warned && paidOnes().length > 0;
    if (hasStopped || store.isPaid) break;
  }
  expect([paidOnes().length, screen.showSuccess.mock.calls.length]).toEqual([1, hasStopped ? 0 : 1]);
});
