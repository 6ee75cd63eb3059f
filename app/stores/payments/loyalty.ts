import { t } from '@/i18n';
import { alert } from '@/platform/alert';
import { serverText } from '@/rules/failure';
import { amountOf } from '@/rules/money';
import { amountProblem, internationalPhone, isAffordable, localPhone, mobilyOptions } from '@/rules/payment/loyalty';
import { Api } from '@/services/api';
import { tell } from '@/services/tell';
import type { LoyaltyProgram, MobilyOption, RedeemReply, Redemption } from '@/types/payment';

import { accountSync } from '../user/account';
import { user } from '../user/state';
import { settleEarlier } from './doubt';
import { isLocked, asValue, withLock, type Turn } from './lock';
import { askToReverse, reverse } from './reversal';
import { takePoints } from './standing';
import { isNewer, payments, type Challenge } from './state';

const NAMES = {
  Qitaf: 'newLoyalty.qitaf',
  Alrajhi: 'newLoyalty.mokafaa',
  Mobily: 'newLoyalty.Mobily',
  Merit: 'newLoyalty.merit',
} as const;

function alertRefusal(failure: unknown, otherwise = t('loyalty.error')): void {
  tell(serverText(failure, 'message') ?? serverText(failure, 'msg') ?? serverText(failure) ?? otherwise);
}

/** One redemption at a time: a second would replace the first, whose points would be lost. */
const withoutRedemption = (work: (turn: Turn) => Promise<unknown>) =>
  withLock('redeeming', async (turn) => payments.redemption || work(turn));

async function redeem(
  turn: Turn,
  points: Omit<Redemption, 'transactionId'>,
  send: () => Promise<{ data: RedeemReply }>,
) {
  if (!(await settleEarlier(turn, turn.order.activity.id))) return;
  const transactionId = await takePoints(turn, points.program, send, (failure) =>
    alertRefusal(failure, isNewer() && points.program === 'Mobily' ? 'OTP Error' : undefined),
  );
  if (!transactionId) return;
  const redemption = { ...points, transactionId };
  payments.set({ redemption, chosenProgram: points.program, challenge: null, stcReservationId: null });
}

function sendCode({ program, phone: phoneNumber, amount = '', otpToken, inquiry }: Challenge, otp: string) {
  const { account_essentials: essentials } = accountSync;
  if (program === 'Qitaf') return Api.qitafRedeemRequest({ phoneNumber, otp, amount }, essentials);
  if (program === 'Alrajhi') return Api.alrajhiRedeemRequest({ phoneNumber, otp, amount, otpToken }, essentials);
  return Api.mobiliRedeemRequest({ phoneNumber, otp, uuid: inquiry?.uuid }, essentials);
}

/** Phones may be given in either form, amounts as typed. Refusals are alerted here, and leave the step as it was. */
export const loyalty = {
  /** The newer checkout starts on Qitaf, the older on none. */
  get program(): LoyaltyProgram | null {
    return payments.chosenProgram ?? (isNewer() ? 'Qitaf' : null);
  },

  /** Where the programme's form stands; "options" is Mobily's alone. */
  get loyaltyStep(): 'start' | 'inputs' | 'options' | 'code' | 'redeemed' {
    if (payments.redemption) return 'redeemed';
    if (payments.challenge) return payments.challenge.amount ? 'code' : 'options';
    return payments.loyaltyPayClicked ? 'inputs' : 'start';
  },

  /** All that Mobily offers for the phone, also what is worth more than the order. */
  get mobilyOptions() {
    return mobilyOptions(payments.challenge?.inquiry);
  },

  /**
   * A tap on a programme. The newer checkout asks before it drops what was begun, and gives redeemed points back; the
   * older one ignores the tap while points are redeemed.
   */
  chooseProgram(chosenProgram: LoyaltyProgram) {
    if (isLocked() || (!isNewer() && payments.redemption)) return;
    const opensForm = !isNewer() && chosenProgram === 'Merit' && payments.chosenProgram !== 'Merit';
    const choose = () => payments.set({ chosenProgram, challenge: null, loyaltyPayClicked: opensForm });
    if (!isNewer() || (!payments.earnsWith && loyalty.loyaltyStep === 'start')) return choose();
    const loyaltyProgram = t(NAMES[loyalty.program ?? 'Qitaf']);
    alert('', t('newPayment.loyaltyProgram.cancelConfirmation', { loyaltyProgram }), [
      { text: t('shared.confirm'), onPress: () => void reverse(choose) },
      { text: t('shared.cancel'), style: 'cancel' },
    ]);
  },

  /** For when the loyalty row closes: what was only begun is dropped, redeemed points stay. */
  putLoyaltyAway() {
    if (isLocked() || payments.redemption) return;
    payments.set({ chosenProgram: null, earnsWith: null, challenge: null, loyaltyPayClicked: false });
  },

  /** Whether the booking earns points at the chosen programme; `earnsWith` shows it. */
  setEarning(earns: boolean) {
    if (!isLocked()) payments.set({ earnsWith: earns ? loyalty.program : null });
  },

  /** True leads to the step "inputs", false back to "start". */
  setLoyaltyPayClicked(loyaltyPayClicked: boolean) {
    if (!isLocked()) payments.set({ loyaltyPayClicked, challenge: null });
  },

  /** Qitaf and Mokafaa: has the programme send its code. Leads to the step "code". */
  requestCode(program: 'Qitaf' | 'Alrajhi', phone: string, amount: string) {
    return withoutRedemption(async ({ order, wait }) => {
      if (amountProblem(amount, order.total)) return;
      const { account_essentials: essentials } = accountSync;
      const request =
        program === 'Alrajhi'
          ? Api.authenticateAlrajhiRequest(localPhone(phone), essentials)
          : Api.authenticateQitafRequest(localPhone(phone), essentials).then(() => ({ data: {} }));
      const { data, failure } = await wait(asValue<{ otpToken?: string | null } | undefined>(request));
      if (!data) return alertRefusal(failure);
      payments.set({ challenge: { program, phone: internationalPhone(phone), amount, otpToken: data.otpToken } });
    });
  },

  /** Mobily: asks what the phone's points are worth. Leads to the step "options". */
  inquireMobily(typedPhone: string) {
    return withoutRedemption(async ({ wait }) => {
      const phone = internationalPhone(typedPhone);
      const request = Api.authenticateInquireMobilyiRequest(phone, accountSync.account_essentials);
      const { data: inquiry, failure } = await wait(asValue(request));
      if (!inquiry) return alertRefusal(failure);
      payments.set({ challenge: { program: 'Mobily', phone, inquiry } });
    });
  },

  /** Mobily: has the code for one of `mobilyOptions` sent. Leads to the step "code"; nothing counts as paid yet. */
  authenticateMobily(option: MobilyOption) {
    return withoutRedemption(async ({ order, wait }) => {
      const { challenge } = payments;
      if (!challenge?.inquiry || !isAffordable(option, order.total)) return;
      const body = { phone_number: challenge.phone, token: challenge.inquiry.token, redeem_code: option.redeem_code };
      const { failure } = await wait(asValue(Api.authenticateMobilyRequest(body, accountSync.account_essentials)));
      if (failure) return alertRefusal(failure);
      payments.set({ challenge: { ...challenge, amount: String(amountOf(option.redeem_amount)) } });
    });
  },

  /** The button of the step "code", for all three programmes that have it. Leads to "redeemed". */
  redeemWithCode(code: string) {
    return withoutRedemption(async (turn) => {
      const { challenge } = payments;
      if (!challenge?.amount) return;
      const { program, phone, amount } = challenge;
      await redeem(turn, { program, phone, amount: Number(amount) }, () => sendCode(challenge, code));
    });
  },

  /** Merit needs no code. Leads to "redeemed". */
  meritRedeem(card_number: string, redemption_amount: string) {
    return withoutRedemption(async (turn) => {
      if (amountProblem(redemption_amount, turn.order.total)) return;
      const phone = user.account.phone || (turn.order.body.phone ?? null);
      await redeem(turn, { program: 'Merit', phone, amount: Number(redemption_amount) }, () =>
        Api.meritRedeemRequest({ card_number, redemption_amount }, accountSync.account_essentials),
      );
    });
  },

  /** The cancel button of redeemed points; the older checkout asks first. They stay if the server can't undo them. */
  async cancelRedeem() {
    if (isLocked() || !payments.redemption) return;
    if (isNewer()) await reverse();
    else askToReverse();
  },
};
