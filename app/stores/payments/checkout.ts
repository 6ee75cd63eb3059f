import { reaction } from 'mobx';

import type { Generation, HandedOrder, PaymentMethod } from '@/types/payment';
import type { ReservationBody } from '@/types/ticket';

import { walletBalance } from '../user/balance';
import { user } from '../user/state';
import { isLocked } from './lock';
import { askToReverse, leaveTills } from './reversal';
import { currentSplit } from './split';
import { letGo, PATIENCE_MS } from './standing';
import { freshCheckout, goBack, isNewer, payments, type CheckoutNavigation } from './state';

/** Offers to give back points that have stood for a quarter of an hour. Answers the function that stops it. */
function watchIdleRedemption(): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const offer = () => isLocked() || askToReverse();
  const stop = reaction(
    () => payments.redemption,
    (redemption) => {
      clearTimeout(timer);
      if (redemption) timer = setTimeout(offer, PATIENCE_MS);
    },
  );
  return () => {
    stop();
    clearTimeout(timer);
  };
}

/** The method picker goes while wallet and points cover everything, and comes back as it first was. */
function watchCoveredTotal(): () => void {
  const { method, wantsNewCard, chosenCardId, typedCvv, saveSwitch, isCardInvalid } = freshCheckout();
  return reaction(
    () => currentSplit().rest === 0,
    () => payments.set({ method, wantsNewCard, chosenCardId, typedCvv, saveSwitch, isCardInvalid }),
  );
}

export const checkout = {
  get account() {
    return user.account;
  },

  /** The order as it was handed over; the keys of an attempt never enter it. */
  get reservationData() {
    return payments.order?.body ?? null;
  },

  /** A payment, a code capture or a loyalty request is running; `task` says which. */
  get loading() {
    return payments.task !== null;
  },

  get totalPrice() {
    return payments.order?.total ?? 0;
  },

  get acceptsTamara() {
    return !!payments.order?.activity.use_tamara;
  },

  get walletBalance() {
    return walletBalance();
  },

  get walletPaidAmount() {
    return currentSplit().wallet;
  },

  /** What the wallet pays once it is ticked. */
  get walletShare() {
    return currentSplit(true).wallet;
  },

  get loyaltyPaidAmount() {
    return currentSplit().points;
  },

  /** What is left for the chosen method. At 0 the plain pay button needs no method. */
  get remainingPrice() {
    return currentSplit().rest;
  },

  /** While this is false, every way back (control, hardware, gesture) must be stopped and handed to `leave`. */
  get mayLeave() {
    return payments.isPaid || (payments.task === null && payments.redemption === null);
  },

  /** A payment or its page is under way on some screen, which nothing may close. */
  get isMoneyMoving(): boolean {
    return !!payments.shownPage || [payments, ...payments.tills].some((till) => !till.isPaid && isLocked(till));
  },

  /** Starts a checkout. Points that an earlier one left behind are given back. */
  handOver(order: HandedOrder) {
    if (payments.redemption) letGo(payments.redemption.transactionId);
    payments.set({ ...freshCheckout(), order });
  },

  /** Completes the order with what is asked for after the hand-over, such as an address or participants. */
  addReservationPayload(keys: Partial<ReservationBody>) {
    const { order } = payments;
    if (order && !isLocked()) payments.set({ order: { ...order, body: { ...order.body, ...keys } } });
  },

  /** For the checkout screen's first layout effect. Answers the effect's clean-up, which reverses nothing. */
  attach(generation: Generation, navigation: CheckoutNavigation): () => void {
    payments.set({ generation, navigation });
    const watchers = generation === 'older' ? [watchIdleRedemption(), watchCoveredTotal()] : [];
    return () => {
      for (const stop of watchers) stop();
      if (payments.navigation === navigation) payments.set({ navigation: null, typedCvv: null });
    };
  },

  /** Goes back, after asking and reversing when points are redeemed. Does nothing while a request runs. */
  leave() {
    if (checkout.mayLeave) goBack();
    else if (!isLocked()) askToReverse(goBack);
  },

  /** For what would close any paying screen from outside, such as a link. It comes to nothing while money is moving. */
  leaveFor(elsewhere: () => void) {
    if (!payments.shownPage) leaveTills([...(payments.navigation ? [payments] : []), ...payments.tills], elsewhere);
  },

  setMethod(method: PaymentMethod) {
    if (isLocked() || method === payments.method) return;
    payments.set({ method, typedCvv: null, ...(!isNewer() && { stcReservationId: null }) });
  },

  /** A carrier payment that waits for its code was made for the old amount, so it is dropped. */
  setWalletChecked(walletChecked: boolean) {
    if (!isLocked() && walletChecked !== payments.walletChecked)
      payments.set({ walletChecked, stcReservationId: null });
  },
};
