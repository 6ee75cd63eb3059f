/*
 * Plays the Apple Pay sheet in the browser. The answer comes from the setup if it holds one, else
 * from a dialog showing the bill, and anything but 'cancel' yields a sample token.
 */
import { choose } from '../alert/choose';
import { device } from '../device';
import { record, setup } from '../standIn';
import type { ApplePay } from './types';

export type { ApplePayApproval, ApplePayLine, ApplePayRequest, ApplePayToken } from './types';

export const applePay: ApplePay = {
  async request(request) {
    if (device.os !== 'ios') return 'unavailable';
    record('applePay', 'show', request);
    const { lines, total, currency } = request;
    // One line per entry, the total last: a ticket of 100 and a discount of -10 in SAR give
    // "Ticket: 100.00 SAR", "Discount: -10.00 SAR", then the total.
    const bill = [...lines, total].map(({ label, amount }) => `${label}: ${amount.toFixed(2)} ${currency}`).join('\n');
    const answer = setup().applePay ?? (await choose('Apple Pay', bill, { cancel: 'Cancel', approve: 'Approve' }));
    if (answer === 'cancel') return 'cancelled';
    return {
      token: {
        data: 'sample-data',
        signature: 'sample-signature',
        ephemeral_public_key: 'sample-key',
        public_key_hash: 'sample-hash',
        transaction_id: `sample-${Date.now()}`,
      },
      complete: (result) => record('applePay', 'complete', { result }),
    };
  },
};
