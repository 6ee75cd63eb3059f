/*
 * Posts the checkout's order and acts on the reply. `makeReservation` builds the request from the
 * charge and the checkout's state, `post` sends it through `postOnce`, and `handleResponse` shows
 * success, opens a page, waits for a code or alerts. The capture of an STC Pay code uses `post`
 * and `handleResponse` too, without `makeReservation`. Replies are routed to a `next` step by the
 * caller's `read`, so `post` itself knows nothing of the payment method.
 */
import { reasonOf } from '@/rules/failure';
import { attemptBody, packageRequest, withBuyer } from '@/rules/payment/attempt';
import { postedOrder } from '@/rules/payment/lookUp';
import { isConfirmedLater, routeReply, successParams, type Next } from '@/rules/payment/routing';
import { roundMoney } from '@/rules/money';
import { Api } from '@/services/api';
import type { Charge, HandedOrder, ReservationReply } from '@/types/payment';

import { accountSync } from '../user/account';
import { walletBalance } from '../user/balance';
import { user } from '../user/state';
import { postOnce, type Post } from './doubt';
import { events } from './events';
import { isAsShown, type Turn } from './lock';
import { alertFailure, showSuccess } from './outcome';
import { askToReverse } from './reversal';
import { currentSplit } from './split';
import { goBack, isNewer, payments } from './state';

/** Shows a text in the STC Pay form's error line, for a while. */
export function showStcError(text: string, milliseconds: number): void {
  // A new object for each message, because the timer compares by identity. If one text is shown
  // for 10 seconds and another follows after 6 for 5 seconds, the first timer finds a different
  // object at 10 and leaves it; the second clears it at 11.
  const stcError = { text };
  payments.set({ stcError });
  setTimeout(() => payments.stcError === stcError && payments.set({ stcError: null }), milliseconds);
}

function send(order: HandedOrder, charge: Charge) {
  const { generation, walletChecked: walletTicked, earnsWith, redemption } = payments;
  const body = attemptBody(order.body, { generation, charge, walletTicked, earnsWith, redemption });
  const { tenant, authentication_token } = user.account;
  if (order.package) {
    return Api.postPackageReservationTavo(packageRequest(order.package, body), tenant.id, authentication_token);
  }
  // Only the newer checkout adds the buyer to the body. Packages have already left by their own
  // endpoint above.
  return Api.createReservation(isNewer() ? withBuyer(body, user.account) : body, accountSync.account_essentials);
}

/** In the older checkout, suggestions outlast a later reply that has none. */
function withSuggestions(reply: ReservationReply): ReservationReply {
  // An empty list is not stored, so it can't wipe suggestions from an earlier reply.
  if (reply.related_activities?.length) payments.set({ related: reply.related_activities });
  return isNewer() ? reply : { ...reply, related_activities: payments.related };
}

/** Takes the step that a reply calls for. */
export function handleResponse({ activity }: HandedOrder, reply: ReservationReply, next: Next): void {
  switch (next.to) {
    case 'success':
      if (next.tracksCashback && reply.game_event_cashback) events.cashbackWon(reply.game_event_cashback);
      return showSuccess(successParams(activity, reply, payments.walletChecked));
    case 'page': {
      const { navigation } = payments;
      // Without a navigation the checkout is gone, so no page is recorded and none is opened.
      payments.set({ page: navigation && next.route });
      return navigation?.openPage(next.route, next.params);
    }
    case 'code':
      // Nothing is paid yet: the stored id is what `checkSTCOtp` needs before it does anything.
      return payments.set({ stcReservationId: next.reservationId });
    case 'refusal':
      alertFailure(reply.message);
      if (next.offersReversal && payments.redemption) askToReverse(goBack);
  }
}

type Request = Pick<Post, 'reference' | 'isConfirmedLater' | 'send' | 'read'>;

/** What moves the money of the checkout's order: its post, or the capture of one that waited for a code. */
export async function post(turn: Turn, { read, ...request }: Request) {
  const { activity, body, total, package: offer } = turn.order;
  // Read before the post, so a change of the tick during the wait doesn't alter what `showPaid`
  // reports.
  const { walletChecked } = payments;
  let said: ReservationReply = {};
  const order = postedOrder({ activityId: activity.id, bodies: [body], price: total });
  // Keeps the reply while routing it, because `showPaid` and the returned value need it as well as
  // the `next` step.
  const readAndKeep = (reply: ReservationReply) => read((said = withSuggestions(reply)));
  const posted = await postOnce(
    turn,
    { ...request, order, isPackage: !!offer, read: readAndKeep },
    {
      // A checkout's order doesn't change, as long as the checkout is there.
      isUnchanged: () => payments.navigation !== null,
      showPaid() {
        // The cashback isn't credited before the payment is through.
        const { gameCashback: _, ...success } = successParams(activity, said, walletChecked);
        showSuccess(success);
      },
      walletLeft: roundMoney(walletBalance() - currentSplit().wallet),
    },
  );
  // The reply is handed back only together with a `next` step, so one that was never routed isn't
  // taken for an answer.
  return { ...posted, reply: posted.next && said };
}

/** Posts the order with the keys of this attempt. Answers whether the server took it. */
export async function makeReservation(turn: Turn, charge: Charge): Promise<boolean> {
  const { order } = turn;
  const { generation } = payments;
  const { by } = charge;
  // Stops before any state is touched, and without an alert, when the order no longer matches what
  // was shown.
  if (!isAsShown(turn)) return false;
  events.posting(order);
  // Clears what belonged to the previous attempt. With the old reservation id gone, a code can't
  // be sent for it while this post runs.
  payments.set({ typedCvv: null, stcReservationId: null, stcError: null, isPosting: true });
  const { reply, next, failure } = await post(turn, {
    isConfirmedLater: isConfirmedLater(by, currentSplit().rest),
    send: () => send(order, charge),
    read: (reply) => routeReply(reply, { generation, by, isPackage: !!order.package }),
  });
  payments.set({ isPosting: false });

  // No usable reply came. The newer checkout passes on the reason for the failure, the older one
  // alerts without it.
  if (!next || !reply) {
    alertFailure(isNewer() && reasonOf(failure));
    return false;
  }
  // In the newer checkout this one refusal goes to the STC Pay form's error line for 5 seconds
  // instead of an alert.
  const isUnservedPhone = next.to === 'refusal' && by === 'stcPay' && reply.message === 'request_invalid';
  if (isNewer() && isUnservedPhone) showStcError('request_invalid', 5000);
  else handleResponse(order, reply, next);
  // True also when a page or a code step follows, so it means that the server took the order, not
  // that it is paid.
  return next.to !== 'refusal';
}
