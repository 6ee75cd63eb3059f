/*
 * Turns a reservation body and one press on a pay button into the body to send. attemptBody first
 * strips the payment and loyalty keys that the body may still carry, then lays the wallet tick,
 * the loyalty keys and the keys of the chosen method over it. withBuyer settles name and e-mail.
 * packageRequest copies payment keys out of the body it is given, so that body must have been
 * through attemptBody before.
 */
import type { Account } from '@/types/account';
import type { Charge, Generation, LoyaltyProgram, HandedOrder, Redemption } from '@/types/payment';
import type { PaymentKeys, ReservationBody } from '@/types/ticket';

import { loyaltyKeys } from '../booking/loyalty';

/** All that one press on a pay button sends beside the order. Nothing of it outlives the press. */
export type Attempt = {
  generation: Generation;
  charge: Charge;
  walletTicked: boolean;
  earnsWith: LoyaltyProgram | null;
  redemption: Redemption | null;
};

/**
 * payment_gateway isn't matched here, but each branch of paymentKeys sets it, so an old value
 * can't survive.
 */
const KEY_OF_AN_ATTEMPT = /^(checkout|tamara|apple_pay)_|_partner_attributes$/;

function paymentKeys({ generation, charge, walletTicked }: Attempt): PaymentKeys {
  const newer = generation === 'newer';
  const plain = { checkout_payment_token: '', payment_gateway: 1, checkout_save_payment: 'false' } as const;
  // The generations mark a missing token differently: the newer keeps it as "" and sends a null
  // gateway when the wallet is ticked, the other sends a null token and gateway 1.
  const withoutToken: PaymentKeys = newer
    ? { ...plain, payment_gateway: walletTicked ? null : 1, apple_pay_token_data: null }
    : { ...plain, checkout_payment_token: null, apple_pay_token_data: null };
  const byPhone = newer ? { ...plain, apple_pay_token_data: null } : plain;

  switch (charge.by) {
    case 'none':
      return withoutToken;
    // The code is left out when blank, so no empty checkout_cvv is sent.
    case 'savedCard':
      return {
        ...withoutToken,
        checkout_customer_id: charge.card.customer_id,
        checkout_last4: charge.card.last4,
        ...(charge.cvv !== '' && { checkout_cvv: charge.cvv }),
      };
    // The newer generation gets the save value as it stands, or "false"; the other gets the text
    // "true" or "false".
    case 'newCard':
      return {
        ...plain,
        checkout_payment_token: charge.token,
        checkout_save_payment: newer ? (charge.save ?? 'false') : `${!!charge.save}`,
        apple_pay_token_data: null,
      };
    case 'applePay':
      return { ...plain, apple_pay_token_data: charge.token };
    case 'tamara':
      return {
        ...byPhone,
        payment_gateway: 'tamara',
        tamara_instalments: charge.instalments,
        tamara_phone: charge.phone,
      };
    // The nulls must come after byPhone, whose gateway of 1 they replace.
    case 'stcPay':
      return {
        ...byPhone,
        ...(newer && { payment_gateway: null, checkout_customer_id: null }),
        checkout_payment_channel: 'stcpay',
        checkout_stc_number: charge.phone,
      };
  }
}

/**
 * A redemption decides the programme and its keys even if points are earned with another;
 * loyalty_earn depends on earnsWith alone.
 */
function pointsKeys({ earnsWith, redemption }: Attempt) {
  const keys = redemption
    ? loyaltyKeys(redemption.program, redemption.transactionId, redemption.phone)
    : loyaltyKeys(earnsWith, null);
  return { loyalty_earn: earnsWith !== null, ...keys };
}

/** The order with the wallet tick, the loyalty keys now standing, and the keys of this attempt's method only. */
export function attemptBody(body: ReservationBody, attempt: Attempt): ReservationBody {
  const order = Object.fromEntries(Object.entries(body).filter(([key]) => !KEY_OF_AN_ATTEMPT.test(key))) as typeof body;
  return { ...order, use_wallet: attempt.walletTicked, ...pointsKeys(attempt), ...paymentKeys(attempt) };
}

type Buyer = Pick<Account, 'name' | 'email' | 'is_guest' | 'authentication_token'>;

/** A member books under the account's name and e-mail, if it has them; a guest under what they typed. */
export function withBuyer(body: ReservationBody, { name, email, is_guest, authentication_token }: Buyer) {
  // An account without a token counts as a guest, whatever is_guest says.
  const isGuest = is_guest || !authentication_token;
  // An empty text counts as missing, so the other source steps in.
  const first = (typed?: string | null, own?: string | null) => (isGuest ? typed || own : own || typed);
  return { ...body, name: first(body.name, name), email: first(body.email, email) };
}

/** A package repeats the payment keys of its one body. */
export function packageRequest({ id, quantity }: NonNullable<HandedOrder['package']>, body: ReservationBody) {
  const { email, phone, use_wallet, device_id, checkout_payment_token, apple_pay_token_data } = body;
  const { checkout_customer_id, checkout_cvv, checkout_last4 } = body;
  // The save flag becomes a boolean here, from a text or a boolean alike; code and last digits go
  // along only with a customer id.
  return {
    reservations_list: [body],
    package_id: id,
    email,
    phone,
    use_wallet,
    package_quantities: quantity,
    device_id,
    checkout_payment_token,
    apple_pay_token_data,
    checkout_save_payment: String(body.checkout_save_payment) === 'true',
    ...(checkout_customer_id && { checkout_customer_id, checkout_cvv, checkout_last4 }),
  };
}
