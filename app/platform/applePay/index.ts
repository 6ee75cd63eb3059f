import { device } from '../device';
import type { ApplePay, ApplePayLine } from './types';

export type { ApplePayApproval, ApplePayLine, ApplePayRequest, ApplePayToken } from './types';

/** The code under which the kit reports that the person closed the sheet. */
const CANCELLED = 'payment_error';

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

    const response = await sheet.show().catch((error: { code?: string }) => {
      if (error.code === CANCELLED) return null;
      throw error;
    });
    if (!response) return 'cancelled';

    const complete = (result: 'success' | 'fail') =>
      response
        .complete(result === 'success' ? kit.PaymentComplete.SUCCESS : kit.PaymentComplete.FAIL)
        .catch(() => console.info('The Apple Pay sheet was closed already.'));
    const payment = response.details.applePayToken.paymentData;
    if (!payment.data) {
      await complete('fail');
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
