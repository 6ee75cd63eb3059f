import { device } from '@/platform/device';
import { reasonOf } from '@/rules/failure';
import { roundMoney } from '@/rules/money';
import { choiceOf, postedOrder, type Basket } from '@/rules/payment/lookUp';
import { packagesRequest, ticketsRequest, type Stamp } from '@/rules/payment/purchase';
import { routeReply, showsFailure, verdictOf } from '@/rules/payment/routing';
import { Api } from '@/services/api';
import type { Activity } from '@/types/activity';
import type { PaymentStatus } from '@/types/payment';
import type { OwnPageParams, Posting, Press, PurchaseKind, PurchaseResult } from '@/types/purchase';

import { localState } from '../support/state';
import { accountSync } from '../user/account';
import { walletBalance } from '../user/balance';
import { user } from '../user/state';
import { wallet } from '../user/wallet';
import { alertPending, lastUnsettled, markFailed, markPaid, settleEarlier, postOnce } from './doubt';
import { isLocked, lockTill, type TillTurn } from './lock';
import { failureText } from './outcome';
import { Points } from './Points';
import { askToReverse, leaveTills, settleEarlierAndPoints } from './reversal';
import { letGo } from './standing';
import { freshTill, payments, type Till } from './state';

type Screen = {
  kind: PurchaseKind;
  /** The order as it stands now. */
  basket(): Basket;
  /** What the screen shows as left to pay: after the wallet, before points. */
  total(): number;
  /** The wallet is ticked. */
  usesWallet(): boolean;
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
    if (this.till.redemption) letGo(this.till.redemption.transactionId);
    this.till.set({ orderToken: {}, task: null, redemption: null });
    payments.set({ tills: payments.tills.filter((till) => till !== this.till) });
  };

  /** For back, and for all that opens over the order. It asks about standing points, and does nothing while locked. */
  readonly leaveFor = (elsewhere: () => void): void => leaveTills([this.till], elsewhere);

  readonly closeResult = (): void => this.shown.set({ result: null });

  /** Every button that buys. It alerts, opens the page or sets `result`; a press while it is locked does nothing. */
  readonly buy = (press: Press): Promise<void> =>
    lockTill(this.till, 'paying', async (turn) => {
      const shown = this.screen.total();
      // A balance that arrives after the press may change the sums. They then only show.
      const isAsShown = () => this.screen.total() === shown;
      if (this.screen.usesWallet()) await turn.wait(wallet.balanceArrived());
      if (!isAsShown() || !(await settleEarlierAndPoints(turn, this.screen.basket()))) return;
      const { redemption } = this.till;
      if (redemption && roundMoney(this.screen.total()) < roundMoney(redemption.amount)) {
        return askToReverse(() => void this.buy(press), this.till);
      }
      if (press.signUp && !(await turn.wait(press.signUp()))) return;
      const deviceId = await turn.wait(device.id());
      if (!isAsShown() || !(await this.points.redeem(turn)) || !isAsShown()) return;
      const posting = press.next();
      if (posting) await this.post(turn, posting, deviceId);
    });

  /** For a button that hands the order to a checkout instead. It redeems nothing, and stops at an order that is paid. */
  readonly passOn = (handOver: (deviceId: string) => void): Promise<void> =>
    lockTill(this.till, 'paying', async (turn) => {
      if (await settleEarlier(turn, this.screen.basket().activityId)) handOver(await turn.wait(device.id()));
    });

  private send(posting: Posting, deviceId: string) {
    const { program, panel, earns, redemption } = this.points;
    const stamp: Stamp = { deviceId, program, panel, earns, redemption };
    if (!posting.package)
      return Api.postReservationTavo(ticketsRequest(posting.body, stamp), accountSync.account_essentials);
    const request = packagesRequest(posting.package, this.screen.kind, stamp);
    return Api.postPackageReservationTavo(request, user.account.tenant.id, user.account.authentication_token);
  }

  private async post(turn: TillTurn, posting: Posting, deviceId: string): Promise<void> {
    const isPackage = !!posting.package;
    const basket = this.screen.basket();
    const choice = choiceOf(basket);
    const toPay = roundMoney(this.screen.total() - (this.till.redemption?.amount ?? 0));
    const showPaid = () => this.showPaid(posting);
    this.shown.set({ isPosting: true });
    const { reply, next, failure } = await postOnce(
      turn,
      {
        order: postedOrder(basket),
        // The server's page takes whatever wallet and points leave.
        isConfirmedLater: toPay > 0,
        isPackage,
        send: () => this.send(posting, deviceId),
        // Tickets are read as in the newer checkout, packages as in the older one.
        read: (reply) => routeReply(reply, { generation: isPackage ? 'older' : 'newer', by: 'none', isPackage }),
      },
      {
        isUnchanged: () => choiceOf(this.screen.basket()) === choice,
        showPaid,
        walletLeft: roundMoney(walletBalance() - (posting.fromWallet ?? 0)),
      },
    );
    this.shown.set({ isPosting: false });
    if (!next) return this.showRefusal(reasonOf(failure));
    if (reply.related_activities?.length) this.shown.set({ related: reply.related_activities });
    if (next.to === 'success') return showPaid();
    if (next.to !== 'page') return this.showRefusal(reply.message);
    this.till.set({ page: 'TavoPayment' });
    this.screen.openPage({
      ...next.params,
      callback: (status) => this.pageEnded(posting, status),
      onLeft: () => this.till.set({ page: null }),
    });
  }

  private pageEnded(posting: Posting, status: PaymentStatus): void {
    const entry = lastUnsettled(this.till);
    if (!this.till.page) return;
    this.till.set({ page: null });
    if (!entry) return;
    const verdict = verdictOf(status);
    if (verdict === 'paid') {
      markPaid(entry);
      this.showPaid(posting);
    }
    if (verdict === 'pending') alertPending(this.till);
    if (showsFailure(verdict)) {
      markFailed(entry, verdict);
      this.shown.set({ result: { paid: false, message: typeof status.message === 'string' ? status.message : '' } });
      posting.onDeclined?.();
    }
    posting.onStatus?.();
  }

  private showPaid(posting: Posting): void {
    this.shown.set({ result: { paid: true } });
    posting.onPaid?.();
  }

  private showRefusal(said: unknown): void {
    this.shown.set({ result: { paid: false, message: failureText(said) } });
  }
}
