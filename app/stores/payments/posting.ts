import { serverText } from '@/rules/failure';
import { attemptBody, packageRequest, withBuyer } from '@/rules/payment/attempt';
import { referenceOf, routeReply, successParams, type Next } from '@/rules/payment/routing';
import { Api } from '@/services/api';
import type { Charge, Order, ReservationReply } from '@/types/payment';

import { account } from '../user/account';
import { user } from '../user/state';
import { markPaid, postOnce, setUnsettled } from './doubt';
import { events } from './events';
import type { Turn } from './lock';
import { alertFailure, showSuccess } from './outcome';
import { askToReverse } from './reversal';
import { goBack, isNewer, payments } from './state';

/** Shows a text in the STC Pay form's error line, for a while. */
export function showStcError(text: string, milliseconds: number): void {
  const stcError = { text };
  payments.set({ stcError });
  setTimeout(() => payments.stcError === stcError && payments.set({ stcError: null }), milliseconds);
}

function send(order: Order, charge: Charge) {
  const { generation, walletChecked: walletTicked, earnsWith, redemption } = payments;
  const body = attemptBody(order.body, { generation, charge, walletTicked, earnsWith, redemption });
  const { tenant, authentication_token } = user.account;
  if (order.package) {
    return Api.postPackageReservationTavo(packageRequest(order.package, body), tenant.id, authentication_token);
  }
  return Api.createReservation(isNewer() ? withBuyer(body, user.account) : body, account.account_essentials);
}

/** In the older checkout, suggestions outlast a later reply that has none. */
function withSuggestions(reply: ReservationReply): ReservationReply {
  if (reply.related_activities?.length) payments.set({ related: reply.related_activities });
  return isNewer() ? reply : { ...reply, related_activities: payments.related };
}

/** Takes the step that a reply calls for. */
export function handleResponse(order: Order, received: ReservationReply, next: Next, postedAt: number): void {
  const reply = withSuggestions(received);
  const reference = referenceOf(reply, !!order.package);
  switch (next.to) {
    case 'success':
      if (next.tracksCashback && reply.game_event_cashback) events.cashbackWon(reply.game_event_cashback);
      markPaid(payments, reply.reservation_id);
      return showSuccess(successParams(order.activity, reply, payments.walletChecked));
    case 'page': {
      // The cashback isn't credited before the page is through.
      const { gameCashback: _, ...success } = successParams(order.activity, reply, payments.walletChecked);
      const { navigation } = payments;
      setUnsettled(payments, { order, postedAt, reference, showPaid: () => showSuccess(success) });
      payments.set({ page: navigation && next.route });
      return navigation?.openPage(next.route, next.params);
    }
    case 'code':
      return payments.set({ stcReservationId: next.reservationId });
    case 'refusal':
      alertFailure(reply.message);
      if (next.offersReversal && payments.redemption) askToReverse(goBack);
  }
}

/** Posts the order with the keys of this attempt. Answers whether the server took it. */
export async function makeReservation(turn: Turn, charge: Charge): Promise<boolean> {
  const { order } = turn;
  const { generation, walletChecked } = payments;
  const showPaid = () => showSuccess(successParams(order.activity, {}, walletChecked));
  events.posting(order);
  payments.set({ typedCvv: null, stcReservationId: null, stcError: null, isPosting: true });
  const { reply, failure, postedAt } = await postOnce(turn, { order, showPaid }, () => send(order, charge));
  payments.set({ isPosting: false });

  if (!reply) {
    alertFailure(isNewer() && serverText(failure, 'message'));
    return false;
  }
  const next = routeReply(reply, { generation, by: charge.by, isPackage: !!order.package });
  const isUnservedPhone = next.to === 'refusal' && charge.by === 'stcPay' && reply.message === 'request_invalid';
  if (isNewer() && isUnservedPhone) showStcError('request_invalid', 5000);
  else handleResponse(order, reply, next, postedAt);
  return next.to !== 'refusal';
}
