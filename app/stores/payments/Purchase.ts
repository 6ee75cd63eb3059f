import { device } from '@/platform/device';
import { serverText } from '@/rules/failure';
import { roundMoney } from '@/rules/money';
import { packagesRequest, ticketsRequest, type Stamp } from '@/rules/payment/purchase';
import { referenceOf, routeReply, verdictOf } from '@/rules/payment/routing';
import { Api } from '@/services/api';
import type { Activity } from '@/types/activity';
import type { PaymentStatus } from '@/types/payment';
import type { OwnPageParams, Posting, Press, PurchaseKind, PurchaseResult } from '@/types/purchase';

import { config } from '../config/state';
import { localState } from '../support/state';
import { account } from '../user/account';
import { user } from '../user/state';
import { wallet } from '../user/wallet';
import { alertPending, isNoRepeat, isSurelyUnpaid, markPaid, postOnce, setUnsettled } from './doubt';
import { isLocked, lockTill, type TillTurn } from './lock';
import { failureText } from './outcome';
import { Points } from './Points';
import { askToReverse, leaveTills, reverseQuietly } from './reversal';
import { freshTill, payments, type Till } from './state';

type Screen = {
  kind: PurchaseKind;
  /** What the screen shows as left to pay: after the wallet, before points. */
  total(): number;
  /** Opens "TavoPayment". */
  openPage(params: OwnPageParams): void;
};

/**
 * The payment of a screen that posts its order itself. Like a cart it lives as long as the screen, which calls `open`
 * at its start and `close` at its end, and hands it to the forms that follow.
 */
export class Purchase {
  readonly points: Points;
  private readonly till: Till = localState(freshTill());
  private readonly shown = localState({
    result: null as PurchaseResult | null,
    related: [] as Activity[],
    isPosting: false,
  });

  constructor(private readonly screen: Screen) {
    this.points = new Points(this.till, screen.kind, screen.total);
  }

  /** A press or a reversal is under way. */
  get isBusy() {
    return this.till.task !== null;
  }

  /** The order itself is on its way to the server. */
  get isPosting() {
    return this.shown.isPosting;
  }

  /** While this is true, nothing of the order may change. */
  get isLocked() {
    return isLocked(this.till);
  }

  get isPaid() {
    return this.till.isPaid;
  }

  /** While this is false, every way out of the screen must be stopped and handed to `leaveFor`. */
  get mayLeave() {
    return this.isPaid || (!this.isLocked && !this.till.redemption);
  }

  /** The result box that shows. */
  get result() {
    return this.shown.result;
  }

  /** The last suggestions that came with a reply. */
  get related() {
    return this.shown.related;
  }

  /** From now on, links wait for this payment. Answers `close`, for an effect's clean-up. */
  readonly open = (): (() => void) => {
    payments.set({ tills: [this.till, ...payments.tills] });
    return this.close;
  };

  /** Points that still stand are given back; an unknown outcome is remembered for the activity's next order. */
  readonly close = (): void => {
    reverseQuietly(this.till);
    this.till.set({ visit: {}, task: null, redemption: null });
    payments.set({ tills: payments.tills.filter((till) => till !== this.till) });
  };

  /** For back, and for all that opens over the order. It asks about standing points, and does nothing while locked. */
  readonly leaveFor = (elsewhere: () => void): void => leaveTills([this.till], elsewhere);

  readonly closeResult = (): void => this.shown.set({ result: null });

  /** Every button that buys. It alerts, opens the page or sets `result`; a press while it is locked does nothing. */
  readonly buy = (press: Press): Promise<void> =>
    lockTill(this.till, 'paying', async (turn) => {
      if (!(await isSurelyUnpaid(turn)) || !(await isNoRepeat(turn, press.activityId))) return;
      const { redemption } = this.till;
      if (redemption && roundMoney(this.screen.total()) < roundMoney(redemption.amount)) {
        return askToReverse(() => void this.buy(press), this.till);
      }
      if (press.signUp && !(await turn.wait(press.signUp()))) return;
      const deviceId = await turn.wait(device.id());
      if (!(await this.points.redeem(turn))) return;
      const posting = press.next();
      if (posting) await this.post(turn, press.activityId, posting, deviceId);
    });

  /** For a button that hands the order to a checkout instead. It redeems nothing, and stops at an order that is paid. */
  readonly passOn = (handOver: (deviceId: string) => void): Promise<void> =>
    lockTill(this.till, 'paying', async (turn) => {
      if (await isSurelyUnpaid(turn)) handOver(await turn.wait(device.id()));
    });

  private send(posting: Posting, deviceId: string) {
    const { program, panel, earns, redemption } = this.points;
    const stamp: Stamp = { deviceId, program, panel, earns, redemption };
    if (!posting.package)
      return Api.postReservationTavo(ticketsRequest(posting.body, stamp), account.account_essentials);
    const request = packagesRequest(posting.package, this.screen.kind, stamp);
    return Api.postPackageReservationTavo(request, user.account.tenant.id, user.account.authentication_token);
  }

  private async post(turn: TillTurn, activityId: number, posting: Posting, deviceId: string): Promise<void> {
    const isPackage = !!posting.package;
    const order = {
      activity: { id: activityId },
      ...(posting.package ? { total: 0, package: { id: posting.package.package_id } } : { total: posting.price }),
    };
    const walletLeft = roundMoney(config.wallet_balance - (posting.fromWallet ?? 0));
    const attempt = { order, walletLeft, showPaid: () => this.showPaid(posting, walletLeft) };
    this.shown.set({ isPosting: true });
    const { reply, failure, postedAt } = await postOnce(turn, attempt, () => this.send(posting, deviceId));
    this.shown.set({ isPosting: false });
    if (!reply) return this.showRefusal(serverText(failure, 'message'));
    if (reply.related_activities?.length) this.shown.set({ related: reply.related_activities });

    // Tickets are read as in the newer checkout, packages as in the older one.
    const next = routeReply(reply, { generation: isPackage ? 'older' : 'newer', by: 'none', isPackage });
    if (next.to === 'success') {
      markPaid(this.till, reply.reservation_id);
      return attempt.showPaid();
    }
    if (next.to !== 'page') return this.showRefusal(reply.message);
    setUnsettled(this.till, { ...attempt, postedAt, reference: referenceOf(reply, isPackage) });
    this.till.set({ page: 'TavoPayment' });
    this.screen.openPage({
      ...next.params,
      callback: (status) => this.pageEnded(posting, status),
      onLeft: () => this.till.set({ page: null }),
    });
  }

  private pageEnded(posting: Posting, status: PaymentStatus): void {
    const { page, unsettled } = this.till;
    if (!page || !unsettled) return;
    this.till.set({ page: null });
    const verdict = verdictOf(status);
    if (verdict === 'paid') {
      markPaid(this.till, unsettled.reference?.reservationID);
      unsettled.showPaid();
    }
    if (verdict === 'pending') alertPending(this.till);
    if (verdict === 'failed') setUnsettled(this.till, null);
    if (verdict === 'failed' || verdict === 'unsaid') {
      this.shown.set({ result: { paid: false, message: typeof status.message === 'string' ? status.message : '' } });
      posting.onDeclined?.();
    }
    posting.onStatus?.();
  }

  private showPaid(posting: Posting, walletLeft: number): void {
    this.shown.set({ result: { paid: true } });
    posting.onPaid?.();
    wallet.reloadBalance(walletLeft);
  }

  private showRefusal(said: unknown): void {
    this.shown.set({ result: { paid: false, message: failureText(said) } });
  }
}
