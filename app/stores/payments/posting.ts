import { serverText } from '@/rules/failure';
import { attemptBody, packageRequest, withBuyer } from '@/rules/payment/attempt';
import { mayHaveGoneThrough, referenceOf, routeReply, successParams, type Next } from '@/rules/payment/routing';
import { isRecord } from '@/rules/records';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { Charge, Order, ReservationReply } from '@/types/payment';

import { account } from '../user/account';
import { user } from '../user/state';
import { events } from './events';
import { settled, type Turn } from './lock';
import { alertFailure, finish } from './outcome';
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
export function handleResponse(order: Order, received: ReservationReply, next: Next): void {
  const reply = withSuggestions(received);
  const reference = referenceOf(reply, !!order.package);
  switch (next.to) {
    case 'success':
      if (next.tracksCashback && reply.game_event_cashback) events.cashbackWon(reply.game_event_cashback);
      return finish(successParams(order.activity, reply, payments.walletChecked), reply.reservation_id);
    case 'page': {
      // The cashback isn't credited before the page is through.
      const { gameCashback: _, ...success } = successParams(order.activity, reply, payments.walletChecked);
      const { navigation } = payments;
      payments.set({ page: navigation && next.route, unsettled: { reference, postedAt: Date.now(), success } });
      return navigation?.openPage(next.route, next.params);
    }
    case 'code':
      return payments.set({ stcReservationId: next.reservationId });
    case 'refusal':
      if (isNewer() && reply.message === 'request_invalid') return showStcError(reply.message, 5000);
      alertFailure(reply.message);
      if (next.offersReversal && payments.redemption) askToReverse(goBack);
  }
}

/** Posts the order once, and never again by itself. Answers whether the server took it. */
export async function makeReservation({ order, wait }: Turn, charge: Charge): Promise<boolean> {
  const { generation, walletChecked: walletTicked } = payments;
  const postedAt = Date.now();
  events.posting(order);
  const request = send(order, charge);
  payments.set({ typedCvv: null, stcReservationId: null, stcError: null, isPosting: true });
  const { data: reply, failure } = await wait(settled(request));
  payments.set({ isPosting: false });

  if (failure || !isRecord(reply)) {
    log('make reservation Error:', failure);
    if (!failure || mayHaveGoneThrough(failure)) {
      payments.set({ unsettled: { postedAt, success: successParams(order.activity, {}, walletTicked) } });
    }
    alertFailure(isNewer() && serverText(failure, 'message'));
    return false;
  }
  const next = routeReply(reply, { generation, by: charge.by, isPackage: !!order.package });
  handleResponse(order, reply, next);
  return next.to !== 'refusal';
}
