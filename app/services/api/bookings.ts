/*
 * Turns reservations, baskets, PINs and promo codes into requests over two routes. `callApi` adds
 * the session's city and language by itself; writes on that route carry the user in the body,
 * except for packages, which send the token in the query. The `apiV2` calls get nothing added, so
 * they put city and token into the query themselves and pass the token on for the header too.
 */
import { path, withQuery } from '@/rules/address';
import { Constants } from '@/theme/constants';
import type { Account, AccountEssentials } from '@/types/account';
import type { PromoReply, ReservationReply } from '@/types/payment';
import type { ReservationsReply } from '@/types/reservation';

import { callApi, callExternalApiNew, prefix, tokenOf, userToken } from './client';

type User = Account | AccountEssentials;
type Kept = { id?: number | null };

/**
 * `as const` keeps the literal `true`; widened to boolean it would fit neither overload of
 * `callApi`.
 */
const parsed = { parseResult: true } as const;
/** Of what becomes of a table nothing is read; a ticket order counts an empty reply as none. */
const taken = { ...parsed, mayBeEmpty: true } as const;

/**
 * Pass `showError` as false to get the rejection without an alert.
 */
export function getReservations(token: string | null, deviceId: string, showError = true) {
  const address = withQuery('/reservations', { device_id: deviceId, ...userToken(token) });
  return callApi<ReservationsReply>(null, address, 'get', { ...parsed, showError });
}

export function createReservation(reservation: object, user: User) {
  return callApi<ReservationReply>({ reservation, user }, '/reservations', 'post', taken);
}

/**
 * One function under two names: a change to it reaches the callers of both.
 */
export const postReservationTavo = createReservation;

/**
 * An undefined id becomes null before it goes into the address; the whole reservation travels in
 * the body.
 */
export function updateReservation(reservation: Kept, user: User) {
  return callApi<unknown>({ reservation, user }, path`/reservations/${reservation.id ?? null}`, 'patch', taken);
}

/**
 * The body is sent here too, since `callApi` leaves it out for `get` alone.
 */
export function deleteReservation(reservation: Kept, user: User) {
  return callApi<unknown>({ reservation, user }, path`/reservations/${reservation.id ?? null}`, 'delete', taken);
}

/**
 * An empty success is a failure here, unlike for a single reservation.
 */
export function postPackageReservationTavo(package_reservation: object, tenantId: number | null, token: string | null) {
  const address = withQuery('/package_reservations', { tenant_id: tenantId, ...userToken(token) });
  return callApi<ReservationReply>({ package_reservation }, address, 'post', parsed);
}

/** The address of a reservation's PDF. It holds the token: fetch it, and never hand it to another app. */
export function ticketDocumentUrl(reservationId: number, tenantId: number | null, token: string | null) {
  // Built without `callApi`, so the session's city and language aren't added: the caller has to
  // name the city.
  const address = withQuery(path`/reservations/${reservationId}`, { tenant_id: tenantId, ...userToken(token) });
  return `${Constants.api_url}${prefix}${address}`;
}

/** The reply is text. A wrong PIN fails with status 404. */
export function redeem_via_code(pin: string, ticket: { id: number }, user: Account) {
  // Of the ticket only the id goes out; redeeming it again fails with status 422.
  return callApi({ ticket_id: ticket.id, redeem_pincode: pin, user }, '/redeem_pincode', 'post');
}

export function getReservationShareURL(essentials: AccountEssentials, reservationId: number, tenantId: number | null) {
  const token = tokenOf(essentials);
  const values = { ...userToken(token), tenant_id: tenantId, reservation_id: reservationId };
  const address = withQuery(`${Constants.apiV2.url}shared_reservations`, values);
  return callExternalApiNew<{ share_url?: string | null }>(address, 'post', {}, token);
}

export function checkPromoCode(activityId: number, user: AccountEssentials, code: string) {
  const address = withQuery(path`/activities/${activityId}/promo_codes`, { generated_codes: true });
  return callApi<PromoReply | null>({ code, user }, address, 'post', { ...parsed, mayBeEmpty: true });
}

export function createBasket(basket: object, essentials: AccountEssentials, tenantId: number | null) {
  const token = tokenOf(essentials);
  const address = withQuery(`${Constants.apiV2.url}baskets`, { ...userToken(token), tenant_id: tenantId });
  // The basket itself is the body, without a key around it.
  return callExternalApiNew<unknown>(address, 'post', basket, token);
}
