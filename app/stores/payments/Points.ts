import { t } from '@/i18n';
import { reasonOf } from '@/rules/failure';
import { isComplete, mokafaaRequest, pointsWorth, qitafRequest } from '@/rules/payment/purchase';
import { latinDigits } from '@/rules/text/digits';
import { Api } from '@/services/api';
import { tell } from '@/services/tell';
import type { Failure } from '@/types/failure';
import type { EnteredPoints, PointsProgram, PurchaseKind } from '@/types/purchase';

import { localState } from '../support/state';
import { accountSync } from '../user/account';
import { isLocked, asValue, type TillTurn } from './lock';
import { askToReverse } from './reversal';
import { takePoints } from './standing';
import type { Till } from './state';

type PayingProgram = Exclude<PointsProgram, 'Mobily'>;

const refusalText = (failure: Failure) => reasonOf(failure) ?? t('loyalty.error');

/** The loyalty block of a screen that pays by itself. Its dialogs only collect: the points are redeemed on the press. */
export class Points {
  private readonly state = localState({
    program: null as PointsProgram | null,
    panel: null as PointsProgram | null,
    dialog: null as PayingProgram | null,
    earns: false,
    isRequestingCode: false,
    /** The chosen programme's points have been taken. */
    hasPaid: false,
  });
  private readonly entered: Partial<Record<PayingProgram, EnteredPoints>> = {};
  private otpToken?: string | null;

  constructor(
    private readonly till: Till,
    private readonly kind: PurchaseKind,
    private readonly shownTotal: () => number,
  ) {}

  get programs(): PointsProgram[] {
    return this.kind === 'bundle' ? ['Qitaf', 'Alrajhi'] : ['Qitaf', 'Alrajhi', 'Mobily'];
  }

  /** The programme that the order names. It goes with its points, whether they were spent or given back. */
  get program() {
    return this.state.hasPaid && !this.redemption ? null : this.state.program;
  }

  /** The programme whose panel shows. */
  get panel() {
    return this.program && this.state.panel;
  }

  get dialog() {
    return this.state.dialog;
  }

  /** Once chosen, it stays. */
  get earns() {
    return this.state.earns;
  }

  get isRequestingCode() {
    return this.state.isRequestingCode;
  }

  /** Redeemed points stand until the order is paid, or until they are given back. */
  get redemption() {
    return this.till.redemption;
  }

  get total() {
    return this.shownTotal();
  }

  /** A tap on a programme, or with null on the close button. Standing points are given back first, after asking. */
  readonly choose = (program: PointsProgram | null): void => {
    if (isLocked(this.till)) return;
    const choose = () => this.state.set({ program, panel: program, dialog: null, hasPaid: !!this.redemption });
    if (this.redemption && this.redemption.program !== program) askToReverse(choose, this.till);
    else choose();
  };

  /** For when the order has been emptied. The panel of standing points stays: they must not get out of sight. */
  readonly fold = (): void => {
    if (!isLocked(this.till) && !this.redemption) this.state.set({ panel: null, dialog: null });
  };

  /** A package can earn at Qitaf only, whatever Mobily's alert says. */
  readonly earn = (): void => {
    const { panel } = this;
    if (isLocked(this.till) || !panel || panel === 'Alrajhi') return;
    if (panel === 'Qitaf' || this.kind === 'tickets') this.state.set({ earns: true });
    tell(`${panel} Earning`, 'You will earn your points after Complete the payment!');
  };

  readonly openDialog = (): void => {
    const { panel } = this;
    if (!isLocked(this.till) && !this.redemption && panel !== 'Mobily') this.state.set({ dialog: panel });
  };

  /** Has the open dialog's programme send its code. Answers whether it did; if not, the family has been told why. */
  readonly requestCode = async (typedPhone: string): Promise<boolean> => {
    const { dialog, isRequestingCode } = this.state;
    if (!dialog || isRequestingCode) return false;
    const phone = latinDigits(typedPhone);
    const { account_essentials: essentials } = accountSync;
    this.state.set({ isRequestingCode: true });
    const { failure } = await asValue<unknown>(
      dialog === 'Qitaf'
        ? Api.authenticateQitafRequest(phone.replace(/\s/g, ''), essentials)
        : Api.authenticateAlrajhiRequest(phone, essentials).then((reply) => {
            this.otpToken = reply.data.otpToken;
            return reply;
          }),
    );
    this.state.set({ isRequestingCode: false });
    if (failure) tell(refusalText(failure));
    return !failure;
  };

  /** Closes the dialog, and keeps its values for the press. */
  readonly enter = ({ phone, amount, otp }: EnteredPoints): void => {
    const { dialog } = this;
    if (dialog)
      this.entered[dialog] = { phone: latinDigits(phone), amount: latinDigits(amount), otp: latinDigits(otp) };
    this.state.set({ dialog: null });
  };

  /** Closes the dialog. A code that was entered before goes too, so that no points are spent. */
  readonly cancelDialog = (): void => {
    if (this.dialog) delete this.entered[this.dialog];
    this.state.set({ dialog: null });
  };

  /** The loyalty step of a press, for `Purchase`. Answers whether the press may go on. */
  async redeem(turn: TillTurn): Promise<boolean> {
    const { panel: program, total } = this;
    if (this.redemption || total <= 0 || !program || program === 'Mobily') return true;
    const entered = this.entered[program];
    const goesOn = isComplete(entered) ? await this.send(turn, program, entered) : this.withoutCode(program);
    if (!goesOn && program === 'Alrajhi' && this.kind === 'bundle') this.state.set({ program: null, panel: null });
    return goesOn;
  }

  /** Qitaf may have been chosen only to earn; Mokafaa can only pay. */
  private withoutCode(program: PayingProgram): boolean {
    if (program === 'Alrajhi') tell(`${t('loyalty.alrajhi.FillPhone')}\t${t('loyalty.WrongOTP')}`);
    else if (this.kind !== 'tickets') tell('', '');
    return program === 'Qitaf';
  }

  private async send(turn: TillTurn, program: PayingProgram, entered: EnteredPoints): Promise<boolean> {
    const { total, otpToken } = this;
    const { account_essentials: essentials } = accountSync;
    const send = () =>
      program === 'Qitaf'
        ? Api.qitafRedeemRequest(qitafRequest(entered, total), essentials)
        : Api.alrajhiRedeemRequest({ ...mokafaaRequest(entered, total, this.kind), otpToken }, essentials);
    let isRefused = false;
    const transactionId = await takePoints(turn, program, send, (failure) => {
      isRefused = true;
      tell('', refusalText(failure));
    });
    // A code serves once; only Mokafaa's may be tried again after a refusal.
    if (!isRefused || program === 'Qitaf') delete this.entered[program];
    // After an answer that got lost, the next press goes on without points.
    if (!transactionId && !isRefused) this.state.set({ program: null, panel: null });
    if (!transactionId) return false;
    this.state.set({ hasPaid: true });
    this.till.set({
      redemption: { program, transactionId, amount: pointsWorth(entered, total), phone: entered.phone },
    });
    return true;
  }
}
