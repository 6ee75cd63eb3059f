import { reaction } from 'mobx';

import { log } from '@/services/log';
import type { Generation, Order, PaymentMethod } from '@/types/payment';
import type { ReservationBody } from '@/types/ticket';

import { user } from '../user/state';
import { isLocked } from './lock';
import { askToReverse, requestReversal } from './reversal';
import { currentSplit, freshCheckout, isNewer, payments, walletBalance, type CheckoutNavigation } from './state';

const REDEMPTION_PATIENCE_MS = 15 * 60_000;

/** Offers to give back points that have stood for a quarter of an hour. Answers the function that stops it. */
function watchIdleRedemption(): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const offer = () => isLocked() || askToReverse({ thenLeave: false });
  const stop = reaction(
    () => payments.redemption,
    (redemption) => {
      clearTimeout(timer);
      if (redemption) timer = setTimeout(offer, REDEMPTION_PATIENCE_MS);
    },
  );
  return () => {
    stop();
    clearTimeout(timer);
  };
}

/** The method picker goes while wallet and points cover everything, and comes back as it first was. */
function watchCoveredTotal(): () => void {
  const { method, wantsNewCard, chosenCardId, typedCvv, savesCard, isCardInvalid } = freshCheckout();
  return reaction(
    () => currentSplit().rest === 0,
    () => payments.set({ method, wantsNewCard, chosenCardId, typedCvv, savesCard, isCardInvalid }),
  );
}

export const checkout = {
  get account() {
    return user.account;
  },

  get currency() {
    return user.account.tenant.currency;
  },

  /** The order as it was handed over; the keys of an attempt never enter it. */
  get reservationData() {
    return payments.order?.body ?? null;
  },

  /** A payment, a code capture or a loyalty request is running; `task` says which. */
  get loading() {
    return payments.task !== null;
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

  /** Starts a checkout. Nothing of an earlier one stays, and points that it left behind are given back. */
  handOver(order: Order) {
    const { redemption } = payments;
    if (redemption && !isLocked()) requestReversal(redemption).catch((error) => log('Reversal error:', error));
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
    if (checkout.mayLeave) payments.navigation?.goBack();
    else if (!isLocked()) askToReverse({ thenLeave: true });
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
