/*
 * Plays random histories of one family on a screen that pays by itself, and checks after each step
 * that the money matches what was shown. `family` owns the current screen and offers steps that
 * tap, pay, enter points or use one of the rarer moves, while `seen` collects successes and the
 * sums on display. The test draws steps from the seed, then calls `calmDown` and pays up to three
 * more times without disturbance. Choices come from one `pick`, so an added or moved draw changes
 * the histories that follow it.
 */
import { reaction } from 'mobx';

import { alerts, answer, bookedElsewhere, payByNewCard, PHONE, pressOnPage, shownPage } from '@test/checkout';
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
import { ownOrders, type OwnOrder } from '@test/ownOrders';
import { startAsMember } from '@test/purchase';
import { backend, startApp, until } from '@test/stores';

import { roundMoney } from '@/rules/money';
import type { OwnPageParams, PurchaseKind } from '@/types/purchase';

import { NewPaymentsStore as checkout, tellOpener, watchPaymentPage } from '..';

/**
 * Matches package reservations as well as plain ones, because the pattern only fixes the end of
 * the path.
 */
const POST = /^POST .*reservations$/;
const REDEEM = /redeem$/;

const questions = () => alerts().filter((shown) => /cancel loyalty/.test(shown)).length;

/**
 * Kept outside the test so that a history that fails halfway still closes its screen and stops its
 * reactions.
 */
let leave = () => {};
afterEach(() => leave());

async function family(pick: Draw, kind: PurchaseKind) {
  // Both maps go by payment id: `shownFor` holds the split into wallet, points and card, `billFor`
  // the bill as the screen gave it.
  const seen = {
    ...{ successes: 0, sameElsewhere: 0 },
    ...{ shownFor: new Map<number, object>(), billFor: new Map<number, object>() },
  };
  const opened: { page?: OwnPageParams; checkout?: boolean } = {};
  const go = jest.fn().mockImplementation((route, to) => {
    if (route === 'ModalNavigator') opened.page = to.params;
    if (route === 'PackageCheckout') opened.checkout = true;
  });
  const openScreen = await ownOrders[kind](pick, { open: go, push: go, goBack() {}, isInFront: () => true });
  let screen: OwnOrder;
  // The points that stood when the order was last sent. They are caught at that moment because the
  // redemption may be gone once the press has ended.
  let standing = 0;
  let isCareful = false;

  // Each entry brings a new `purchase`, so the reactions must be attached again and `leave` must
  // point at the new ones.
  async function enter() {
    screen = await openScreen();
    const { purchase, close } = screen;
    const stops = [
      reaction(
        () => purchase.result,
        (result) => result?.paid && (seen.successes += 1),
      ),
      reaction(
        () => purchase.isPosting,
        (isPosting) => isPosting && (standing = purchase.points.redemption?.amount ?? 0),
      ),
    ];
    leave = () => [close, ...stops].forEach((stop) => stop());
  }

  // The first note for a payment wins, so a bill that changes later cannot replace what was shown
  // when the payment appeared.
  const noteNew = (notes: Map<number, object>, shown: object) =>
    backend.world.payments.all.forEach(({ id }) => notes.has(id) || notes.set(id, shown));

  /** Presses twice and taps about while the request is out; a question about the points gets either answer. */
  async function impatiently(route: RegExp, press: () => unknown) {
    const mend = isCareful ? () => {} : disturb(pick, route);
    const asked = questions();
    // Both presses start before either is awaited, so the second one meets the lock of the first.
    const presses = [press(), press()];
    if (screen.purchase.isLocked) screen.tap();
    await Promise.all(presses);
    if (questions() > asked) await answer(isCareful ? 'OK' : pick('OK', 'OK', 'Cancel'));
    // An answered question can start a reversal or another press that `presses` does not contain,
    // so only the till itself tells when all is over.
    await until(() => !screen.purchase.isBusy);
    mend();
  }

  // With null the page is left without a decision.
  const decision = () => (isCareful ? 'approve' : pick('approve', 'decline', 'decline', null));

  async function closeApp() {
    // Read before the restart, since `enter` replaces the screen.
    const bill = screen.bill();
    await restart(pick, screen.buy);
    // The press that it interrupted may go through.
    const card = roundMoney(bill.total - standing);
    noteNew(seen.shownFor, withoutZeros({ wallet: bill.wallet, points: standing, card }));
    opened.page = undefined;
    leave();
    await enter();
  }

  function otherPhone() {
    // The other phone buys for a bundle too, but that purchase is not counted.
    if (otherPhoneBuys(pick, screen.booking()) && kind !== 'bundle') seen.sameElsewhere += 1;
  }

  async function onPage(params: OwnPageParams) {
    const decided = decision();
    if (decided) await pressOnPage(params.url, decided);
    if (!isCareful && pick(true, false, false, false)) return closeApp();
    const page = watchPaymentPage(params, tellOpener(params));
    await impatiently(
      /payment_status$/,
      isCareful ? page.close : pick(page.close, page.close, page.lost, page.abandon),
    );
  }

  /** Where a guest goes after a failed try. One attempt, and back. */
  async function inCheckout(total: number) {
    const view = { openPage: jest.fn(), showSuccess: jest.fn(), goBack: jest.fn() };
    const detach = checkout.attach('older', view);
    await impatiently(POST, () => payByNewCard());
    // The checkout takes the whole total by card: neither wallet nor points have a share here.
    noteNew(seen.shownFor, { card: total });
    if (checkout.page) {
      const [{ page, press }, decided] = [shownPage(view), decision()];
      if (decided) await press(decided);
      await impatiently(/payment_status$/, page.close);
    }
    // The reaction in `enter` sees only the screen's own result, so successes of the checkout are
    // added here.
    seen.successes += view.showSuccess.mock.calls.length;
    detach();
  }

  async function pay() {
    const bill = screen.bill();
    await impatiently(pick(POST, POST, POST, POST, POST, /^GET /, /^GET /, /guest$/, /reverse$/, REDEEM), screen.buy);
    // The total is what the wallet leaves: with 100 to pay and 40 in points, the card is expected
    // to bear 60.
    const card = roundMoney(bill.total - standing);
    noteNew(seen.shownFor, withoutZeros({ wallet: bill.wallet, points: standing, card }));
    noteNew(seen.billFor, bill);
    const { page, checkout: wasHandedOver } = opened;
    // Cleared before the page is handled, so that a later press does not find an old page.
    Object.assign(opened, { page: undefined, checkout: false });
    if (page) await onPage(page);
    if (wasHandedOver) await inCheckout(bill.total);
    screen.purchase.closeResult();
  }

  async function enterPoints() {
    const block = screen.purchase.points;
    await impatiently(/reverse$/, () => block.choose(pick('Qitaf', 'Alrajhi')));
    block.openDialog();
    if (!(await block.requestCode(PHONE))) return;
    block.enter({ phone: PHONE, amount: pick('10', '40', '99'), otp: pick('1234', '1234', '1234', '0000') });
  }

  const dropPoints = () => impatiently(/reverse$/, () => screen.purchase.points.choose(null));

  async function orderAnew() {
    let hasLeft = false;
    await impatiently(/reverse$/, () => screen.purchase.leaveFor(() => (hasLeft = true)));
    // `hasLeft` stays false if the family refuses to give its points back. A paid screen is kept,
    // so that its bill can still be compared at the end.
    if (!hasLeft || screen.purchase.isPaid) return;
    leave();
    await enter();
  }

  const tap = () => screen.tap();
  await enter();
  return {
    seen,
    screen: () => screen,
    // The inner `pick` is an argument, so it draws on every step, even when its move is not
    // chosen. The four rare moves share one of eight places.
    step: () =>
      pick<() => unknown>(
        ...[tap, tap, pay, pay, pay, enterPoints, enterPoints],
        pick(dropPoints, orderAnew, otherPhone, closeApp),
      )(),
    pay,
    async calmDown() {
      isCareful = true;
      // Of a wrong code, and of points that the server no longer holds, the family has been told.
      const own = screen.purchase.points.redemption?.transactionId;
      // Also false when no points stand. Dropping then merely clears the chosen programme, and the
      // last presses pay without points.
      const isHeld = backend.world.payments.redemptions.some(({ id, status }) => id === own && status === 'held');
      // The second refusal lets them go.
      if (!isHeld) await dropPoints();
      if (!isHeld) await dropPoints();
    },
  };
}

test.each(seeds)(
  'on a screen that pays by itself, a family pays once, and what it was shown: seed %i',
  async (seed) => {
    const pick = drawing(seed);
    const kind = pick('tickets', 'package', 'bundle');
    if (kind === 'package' || pick(true, false, false)) await startApp({ city: 2, account: { is_guest: true } });
    else await startAsMember(2, pick(0, 30, 33.1, 99.3, 500));
    backend.world.clock = drawClock(pick);
    drawForm(pick);
    const { step, calmDown, pay, screen, seen } = await family(pick, kind);
    if (pick(true, false)) bookedElsewhere({ price: screen().bill().total });

    let hasEnded = false;
    // Several calm presses are allowed because one may be spent on settling an earlier order or on
    // a warning.
    for (const next of [...Array.from({ length: STEPS }, () => step), calmDown, pay, pay, pay]) {
      const warned = warnings();
      await next();
      expectSound(seen);
      // A history also ends without a success box, if this step warned the family and a paid order
      // exists.
      hasEnded = seen.successes > 0 || (warnings() > warned && paidOnes().length > 0);
      if (hasEnded) break;
    }
    expect(hasEnded).toBe(true);
    const [paid] = paidOnes();
    const paidBill = paid && seen.billFor.get(paid.id);
    if (screen().purchase.isPaid && paidBill) expect(screen().bill()).toEqual(paidBill);
  },
);
