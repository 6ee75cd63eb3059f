import type { PaymentResponse } from '@rnw-community/react-native-payments';

import { device } from '../device';
import { noteLeaving, onceLeft, SHEET_OUT_MS } from '../modal/leaving';
import { onceActive } from '../onceActive';
import { touchAfter } from '../touch';
import type { ApplePay, ApplePayLine } from './types';

export type { ApplePayApproval, ApplePayLine, ApplePayRequest, ApplePayToken } from './types';

/** The code under which the kit reports that the person closed the sheet. */
const CANCELLED = 'payment_error';
/** By then the sheet lies over the whole app. */
const SHEET_IN_MS = 5000;

export const applePay: ApplePay = {
  async request({ id, merchantId, countryCode, currency, lines, total }) {
    // Android builds don't have the kit's native part.
    if (device.os !== 'ios') return 'unavailable';
    const kit = await import('@rnw-community/react-native-payments');
    const { Visa, Mastercard, Amex, Mada } = kit.SupportedNetworkEnum;
    const item = ({ label, amount }: ApplePayLine) => ({ label, amount: { currency, value: amount.toFixed(2) } });
    const data = {
      merchantIdentifier: merchantId,
      supportedNetworks: [Visa, Mastercard, Amex, Mada],
      countryCode,
      currencyCode: currency,
    };
    const sheet = new kit.PaymentRequest([{ supportedMethods: kit.PaymentMethodNameEnum.ApplePay, data }], {
      id,
      displayItems: lines.map(item),
      total: item(total),
    });
    if (!(await sheet.canMakePayment())) return 'unavailable';

    // The kit never answers for a sheet that iOS has dropped.
    await new Promise<void>(onceLeft);
    await new Promise<void>(onceActive);
    const answer = sheet.show().catch((error: { code?: string }) => {
      if (error.code === CANCELLED) return null;
      throw error;
    });
    const close = (approved: PaymentResponse, result: 'success' | 'fail') => {
      noteLeaving(SHEET_OUT_MS);
      approved
        .complete(result === 'success' ? kit.PaymentComplete.SUCCESS : kit.PaymentComplete.FAIL)
        .catch(() => console.info('The Apple Pay sheet was closed already.'));
    };
    // Whoever can touch the app then has no sheet over it.
    const response = await Promise.race([answer, touchAfter(SHEET_IN_MS)]);
    if (!response) {
      // Nobody waits for a sheet that comes all the same: approved, it would stay open.
      answer.then((late) => late && close(late, 'fail')).catch(() => {});
      return 'cancelled';
    }

    // Modals wait from now on, since the success screen may open its own just before it closes the sheet.
    noteLeaving(Infinity);
    const complete = (result: 'success' | 'fail') => close(response, result);
    const payment = response.details.applePayToken.paymentData;
    if (!payment.data) {
      complete('fail');
      throw new Error('Apple Pay gave no payment data.');
    }
    const token = {
      data: payment.data,
      signature: payment.signature,
      ephemeral_public_key: payment.header.ephemeralPublicKey,
      public_key_hash: payment.header.publicKeyHash,
      transaction_id: payment.header.transactionId,
    };
    return { token, complete };
  },
};
