/*
 * Covers paying: the state of a payment, top-up coupons, the wallet, saved cards and the checks of
 * two payment methods. Most calls use callApi with the shared `parsed` options and the token in
 * the query. The last two go to apiV2 addresses through callExternalApiNew, which gets the token
 * as an argument as well.
 */
import { path, withQuery } from '@/rules/address';
import { Constants } from '@/theme/constants';
import type { AccountEssentials, SavedCard } from '@/types/account';
import type {
  AvailableMethodsReply,
  CaptureReply,
  CaptureRequest,
  CouponReply,
  PaymentStatus,
  WalletReply,
} from '@/types/payment';

import { callApi, callExternalApiNew, tokenOf, userToken } from './client';

/**
 * Spread into larger options where a call needs more, such as mayBeEmpty. `as const` keeps the
 * value's type at true instead of widening it to boolean.
 */
const parsed = { parseResult: true } as const;

/** A wallet top-up has no reservation. */
export function checkPaymentStatus(
  token: string | null,
  reservationId: number | null | undefined,
  referralCode: string | null | undefined,
  tenantId: number | null,
  reservationType?: 'package',
) {
  // An undefined reservation is turned into null first, so both ways of having none give the same
  // address. A null referral code goes the other way and becomes undefined.
  const address = withQuery(path`/reservations/${reservationId ?? null}/payment_status`, {
    tenant_id: tenantId,
    reservation_type: reservationType,
    referral_code: referralCode ?? undefined,
    ...userToken(token),
  });
  return callApi<PaymentStatus>(null, address, 'get', { ...parsed, cancelable: true });
}

export function checkCouponCode(code: string, token: string | null) {
  const address = withQuery('/promo_codes/topup_promo_code', userToken(token));
  // The reply may be empty, so the result can be null and callers must check before they read it.
  return callApi<CouponReply | null>({ code }, address, 'post', { ...parsed, mayBeEmpty: true });
}

/**
 * The three wallet calls differ in the last part of the address: transaction_logs, transaction_url
 * or pending_transactions.
 */
const walletAddress = (walletId: number, subject: string, token: string | null) =>
  withQuery(path`/wallets/${walletId}/${subject}`, userToken(token));

export function getWallet(walletId: number, token: string | null) {
  return callApi<WalletReply>(null, walletAddress(walletId, 'transaction_logs', token), 'get', parsed);
}

export function getWalletRequest(walletId: number, token: string | null) {
  return callApi<unknown>(null, walletAddress(walletId, 'transaction_url', token), 'get', parsed);
}

export function addToWallet(walletId: number, token: string | null, amount: number) {
  const address = walletAddress(walletId, 'pending_transactions', token);
  // The amount is nested under pending_transaction. The payment_link in the reply may be missing
  // or null, so check it before opening a payment page.
  return callApi<{ payment_link?: string | null }>({ pending_transaction: { amount } }, address, 'post', parsed);
}

export function getSavedPaymentInfo(userId: number | null, essentials: AccountEssentials) {
  type Info = { payment_informations?: SavedCard[] | null; wallet_balance?: number | null };
  // The page is fixed at 1, so cards on a further page would not be in the reply.
  const address = withQuery(path`/users/${userId}/payment_informations`, {
    ...userToken(tokenOf(essentials)),
    page: 1,
  });
  return callApi<Info>(null, address, 'get', parsed);
}

export function deleteSavedCardRequest(cardId: number, essentials: AccountEssentials) {
  const address = withQuery(path`/payment_informations/${cardId}`, userToken(tokenOf(essentials)));
  // Deleting may be answered without a body, which must not count as a failure.
  return callApi<unknown>(null, address, 'delete', { ...parsed, mayBeEmpty: true });
}

export function checkTamaraPhoneNumber(
  essentials: AccountEssentials,
  tenantId: number | null,
  activityId: number,
  phone: string,
  amount?: number,
) {
  const token = tokenOf(essentials);
  // A missing amount and an amount of 0 are both sent as 1, while 250 stays 250. The question
  // about available methods thus goes out before a price is known.
  const values = { ...userToken(token), tenant_id: tenantId, amount: amount || 1, activity_id: activityId, phone };
  const address = withQuery(`${Constants.apiV2.url}available_payment_methods/`, values);
  return callExternalApiNew<AvailableMethodsReply>(address, 'get', {}, token);
}

/**
 * Sends the capture data as the body, unlike the GET above, so repeating this call is not a mere
 * second look.
 */
export function checkStcOtp(essentials: AccountEssentials, capture: CaptureRequest, tenantId: number | null) {
  const token = tokenOf(essentials);
  const address = withQuery(`${Constants.apiV2.url}checkout/capture`, { ...userToken(token), tenant_id: tenantId });
  return callExternalApiNew<CaptureReply>(address, 'post', capture, token);
}
