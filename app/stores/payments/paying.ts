/*
 * Turns a press on a pay button, or on STC Pay's code step, into a posted payment. Both entry
 * points take the same lock and settle earlier payments and points first, and neither goes on when
 * that answers false. A press on pay then goes through `payBy` to the chosen method, which gathers
 * what it needs and hands a charge to `makeReservation`. STC Pay takes two presses: the first post
 * may leave `stcReservationId` in `payments`, and the code step captures that reservation. The
 * `turn` carries the order through all of it.
 */
import { t } from '@/i18n';
import { applePay } from '@/platform/applePay';
import { wasRefused } from '@/rules/failure';
import { applePayBill } from '@/rules/payment/applePay';
import { isCardRefusal, readCard } from '@/rules/payment/card';
import { captureError, isOk, mayHaveGoneThrough, refusalOf, routeReply } from '@/rules/payment/routing';
import { Api, isUnreadable } from '@/services/api';
import { log } from '@/services/log';
import { tokenizeCard } from '@/services/partners/cardGateway';
import { tell, tellWhy } from '@/services/tell';
import { settings } from '@/theme/settings';
import type { Failure } from '@/types/failure';
import type { CaptureReply, CardFields, PaymentMethod } from '@/types/payment';

import { accountSync } from '../user/account';
import { user } from '../user/state';
import { wallet } from '../user/wallet';
import { cards } from './cards';
import { isAsShown, asValue, withLock, type Turn } from './lock';
import { alertFailure } from './outcome';
import { handleResponse, makeReservation, post, showStcError } from './posting';
import { settleEarlierAndPoints } from './reversal';
import { currentSplit } from './split';
import { isNewer, payments } from './state';

async function payByNewCard(turn: Turn, fields?: CardFields) {
  // Missing fields leave `card` undefined, so an absent form is marked invalid just like one that
  // can't be read, and nothing is sent to the gateway.
  const card = fields && readCard(fields, new Date());
  payments.set({ isCardInvalid: !card });
  if (!card) return;
  // `asValue` hands a failure back beside the data instead of throwing it, so the code below can
  // tell a refused card from an outage.
  const { data: token, failure } = await turn.wait(asValue(tokenizeCard(card).then((data) => ({ data }))));
  if (token) return makeReservation(turn, { by: 'newCard', token, save: payments.saveSwitch });
  log('Card tokenisation error:', failure);
  // An outage, or a key that the gateway doesn't accept, is not the card's fault.
  if (isCardRefusal(failure)) payments.set({ isCardInvalid: true });
  else tell(t('shared.network_error'), t('shared.data_not_loaded'));
}

async function payBySavedCard(turn: Turn) {
  const { selectedCard: card, cvv } = cards;
  // Without a selected card nothing is posted.
  if (card) return makeReservation(turn, { by: 'savedCard', card, cvv });
}

/**
 * Asks for approval on the Apple Pay sheet first and posts only with the token it gives. The sheet
 * stays open during the post, because it has to be told the result.
 */
async function payByApplePay(turn: Turn) {
  const { nationality, tenant } = user.account;
  const request = applePay.request({
    id: String(turn.order.activity.id),
    merchantId: settings.applePay[settings.env === 'production' ? 'productionMerchantId' : 'merchantId'],
    countryCode: nationality.country_code || 'SA',
    currency: tenant.currency ?? '',
    ...applePayBill(turn.order.ticketOptions ?? [], currentSplit(), {
      wallet: t('newPayment.applePay.wallet'),
      points: t('newPayment.applePay.points'),
    }),
  });
  // A rejected request is logged and ends as a value that is no approval object, so the next line
  // stops before anything is posted.
  const approval = await turn.wait(request.catch((error: unknown) => log('Payment Error', error)));
  if (typeof approval !== 'object') return;
  // Starts as false so that a throw from the post still closes the sheet as failed.
  // `makeReservation` answers true for anything but a refusal or a missing reply, so a reply that
  // opens a page also counts as success.
  let taken = false;
  try {
    taken = await makeReservation(turn, { by: 'applePay', token: approval.token });
  } finally {
    approval.complete(taken ? 'success' : 'fail');
  }
}

async function payByTamara(turn: Turn, phone: string) {
  // Only the newer checkout has the phone checked against what is left to pay; the older one sends
  // no amount.
  const amount = isNewer() ? currentSplit().rest : undefined;
  const { account_essentials: essentials } = accountSync;
  const check = Api.checkTamaraPhoneNumber(essentials, user.account.tenant.id, turn.order.activity.id, phone, amount);
  const { data, failure } = await turn.wait(asValue(check));
  if (failure) log('Chack Tamara Error:', failure);
  const { availability, installments } = data?.available_payment_methods?.tamara ?? {};
  // A refusal counts as an answer, namely that Tamara is not available. An outage or an unreadable
  // body does not, and leaves `tamaraResponse` null.
  const isAnswered = failure ? wasRefused(failure) : !isUnreadable(data);
  payments.set({ tamaraResponse: isAnswered ? { availability: availability === true, installments } : null });

  // Only a literal true goes on to the post. Otherwise an unanswered check is alerted in both
  // checkouts, while a plain no is alerted only in the older one.
  if (availability === true) return makeReservation(turn, { by: 'tamara', phone, instalments: installments ?? null });
  if (!isAnswered) tellWhy(t('newTicketCheckout.Failed'), failure);
  else if (!isNewer()) tell('The service is not available for this number');
}

async function captureStcPayment(turn: Turn, reservation_id: number, otp_value: string) {
  const { order } = turn;
  const { reply, next, failure } = await post(turn, {
    reference: { reservationID: reservation_id },
    isConfirmedLater: false,
    send: () => Api.checkStcOtp(accountSync.account_essentials, { reservation_id, otp_value }, user.account.tenant.id),
    // A reply that isn't ok is still read as a refusal rather than as nothing, so it comes back
    // from `post` and its error can be shown below.
    read: (reply) =>
      isOk(reply)
        ? // Both checkouts read a capture as the newer one reads any reply.
          routeReply(reply, { generation: 'newer', by: 'none', isPackage: !!order.package })
        : { to: 'refusal', offersReversal: false },
  });
  if (next && reply && isOk(reply)) return handleResponse(order, reply, next);
  // Counts as refused only when the reply names a known refusal, or when the failure rules out
  // that the payment went through. With neither a reply nor a failure it stays false.
  const isRefused = reply ? refusalOf(reply) !== 'unknown' : !!failure && !mayHaveGoneThrough(failure);
  // Else nobody has looked at the code, or the payment may have gone through.
  if (!isRefused) return alertFailure();
  // The refusal may come as a normal reply or as the body of a failed request; the empty object
  // covers a failure without a body.
  const error = captureError(reply ?? ((failure as Failure).response?.data as CaptureReply) ?? {});
  if (error) showStcError(error, 10_000);
  else tell('OTP Error');
}

type Typed = { card?: CardFields; phone: string };

/** With a part of the wallet, the newer checkout leaves the rest to the server's page, whatever phone was typed. */
const byPhone =
  (pay: (turn: Turn, phone: string) => Promise<unknown>) =>
  (turn: Turn, { phone }: Typed) =>
    isNewer() && payments.walletChecked ? makeReservation(turn, { by: 'none' }) : pay(turn, phone);

const payBy: Record<PaymentMethod, (turn: Turn, typed: Typed) => Promise<unknown>> = {
  // Any choice other than 'new' pays by the saved card, and the typed fields are then ignored.
  creditCard: (turn, { card }) => (cards.cardChoice === 'new' ? payByNewCard(turn, card) : payBySavedCard(turn)),
  applePay: payByApplePay,
  tamara: byPhone(payByTamara),
  stcPay: byPhone((turn, phone) => makeReservation(turn, { by: 'stcPay', phone })),
};

const settleFirst = (turn: Turn) =>
  settleEarlierAndPoints(turn, { activityId: turn.order.activity.id, bodies: [turn.order.body] });

export const paying = {
  /**
   * Every pay button. It pays what is left by the chosen method, with the typed `card` when the card form shows and the
   * `phone` ("+966…") for Tamara and STC Pay. The store alerts and navigates; a press while it works does nothing.
   */
  pay({ card, phone = '' }: Partial<Typed> = {}) {
    return withLock('paying', async (turn) => {
      // With the wallet ticked, the balance has to arrive before the order is compared with what
      // was shown and before the split is read.
      if (payments.walletChecked) await turn.wait(wallet.balanceArrived());
      if (!isAsShown(turn) || !(await settleFirst(turn))) return;
      // Read after settling, since that can change what is left. With a rest of 0 the chosen
      // method is skipped, so no card or phone is needed.
      if (currentSplit().rest === 0) return makeReservation(turn, { by: 'none' });
      return payBy[payments.method](turn, { card, phone });
    });
  },

  /** The button of STC Pay's code step. A refusal shows in `stcError`, and the step stays. */
  checkSTCOtp(code: string) {
    return withLock('paying', async (turn) => {
      // Taken before the wait, so the code goes to the reservation that was open at the press. It
      // is null until a reply asks for a code, and each new post clears it.
      const { stcReservationId } = payments;
      if (stcReservationId !== null && (await settleFirst(turn))) {
        await captureStcPayment(turn, stcReservationId, code);
      }
    });
  },
};
