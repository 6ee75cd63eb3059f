/*
 * Talks to the loyalty partners, whose points can pay: a call proves who owns the phone number, a
 * second one redeems, and cancelRedeem reverses. Each address is built by addressOf with the
 * account's token in the query. All but the Qitaf authentication go through post, which asks for a
 * parsed reply.
 */
import { withQuery, type QueryValue } from '@/rules/address';
import type { AccountEssentials } from '@/types/account';
import type { MobilyInquiry, PointsRequest, RedeemReply } from '@/types/payment';

import { callApi, tokenOf, userToken } from './client';

/**
 * The extra values are spread after the token's, so one of the same name would win. So far only
 * cancelRedeem passes any.
 */
const addressOf = (path: string, essentials: AccountEssentials, values?: Record<string, QueryValue>) =>
  withQuery(path, { ...userToken(tokenOf(essentials)), ...values });

/**
 * A call whose success may come without a body must pass true for mayBeEmpty, as
 * authenticateMobilyRequest and cancelRedeem do.
 */
const post = <Data>(body: object, address: string, mayBeEmpty = false) =>
  callApi<Data>(body, address, 'post', { parseResult: true, mayBeEmpty });

/** The reply is text, also that of a refusal. */
export const authenticateQitafRequest = (phoneNumber: string, essentials: AccountEssentials) =>
  callApi({ phoneNumber }, addressOf('/qitaf/authenticate', essentials), 'post');

export const qitafRedeemRequest = (body: PointsRequest, essentials: AccountEssentials) =>
  post<RedeemReply>(body, addressOf('/qitaf/redeem', essentials));

/**
 * The otpToken of this reply has its place in the body of alrajhiRedeemRequest, so a caller has to
 * keep it between the two steps.
 */
export const authenticateAlrajhiRequest = (phoneNumber: string, essentials: AccountEssentials) =>
  post<{ otpToken?: string | null }>({ phoneNumber, currency: 'SAR' }, addressOf('/alrajhi/authenticate', essentials));

export const alrajhiRedeemRequest = (
  body: PointsRequest & { otpToken?: string | null },
  essentials: AccountEssentials,
) => post<RedeemReply>(body, addressOf('/alrajhi/redeem', essentials));

export const authenticateInquireMobilyiRequest = (phone_number: string, essentials: AccountEssentials) =>
  post<MobilyInquiry>({ phone_number }, addressOf('/mobily/auth_inquire', essentials));

/**
 * The body goes out as it is given. It spells phone_number where mobiliRedeemRequest spells
 * phoneNumber, so one object can't serve both steps.
 */
export const authenticateMobilyRequest = (
  body: { phone_number: string; token?: string | null; redeem_code: string },
  essentials: AccountEssentials,
) => post<unknown>(body, addressOf('/mobily/authenticate', essentials), true);

export const mobiliRedeemRequest = (
  body: { phoneNumber: string; otp: string; uuid?: string | null },
  essentials: AccountEssentials,
) => post<RedeemReply>(body, addressOf('/mobily/redeem', essentials));

export const meritRedeemRequest = (
  body: { card_number: string; redemption_amount: string | number },
  essentials: AccountEssentials,
) => post<RedeemReply>(body, addressOf('/merit/redeem', essentials));

/**
 * The tenant and the transaction go in the query, not in the body. The result may be null, which
 * callers must expect.
 */
export const cancelRedeem = (
  body: object,
  essentials: AccountEssentials,
  tenantId: number | null,
  transactionId: string,
) =>
  post<RedeemReply | null>(
    body,
    addressOf('/loyalty_partners/reverse', essentials, { tenant_id: tenantId, transaction_id: transactionId }),
    true,
  );
