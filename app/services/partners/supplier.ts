/*
 * Reads prices, availability and time slots from the tour supplier and cancels bookings there,
 * over an older and a newer interface. Price lookups share `pricesOf`, which drops prices with
 * another transfer before the callers narrow them by time option or tour.
 */
import { TRANSFER_ID } from '@/rules/booking/supplier';
import { Constants } from '@/theme/constants';
import type { PartnerBooking, SupplierAvailabilityReply, SupplierPrice, SupplierSlotsReply } from '@/types/partner';
import type { OptionId } from '@/types/ticket';

import { callExternalApi, callExternalApiNew } from '../api/client';

/**
 * The address is the same for each operation; its name and the token travel in the body.
 */
function callOlder<Data>(apiname: string, payload: object) {
  const { url, token } = Constants.raynaTours;
  return callExternalApi<Data>(`${url}GetTourData`, 'post', { apiname, payload, token });
}

/**
 * Here the operation is part of the path, and the token is handed over apart from the payload.
 */
function callNewer<Data>(operation: string, payload: object) {
  const { url, token } = Constants.raynaToursNew;
  return callExternalApiNew<Data>(`${url}/api/Tour/${operation}`, 'post', payload, token);
}

/**
 * Compares as text, so the number 90502 equals '90502'.
 */
const same = (a?: OptionId, b?: OptionId) => String(a) === String(b);

/** Rejects with false when the supplier names no prices at all. */
async function pricesOf(apiname: string, list: string, payload: object): Promise<SupplierPrice[]> {
  const { data } = await callOlder<Record<string, SupplierPrice[] | undefined> | null>(apiname, payload);
  const prices = data?.[list];
  // Rejection depends on the list before filtering: if it has prices but none with the wanted
  // transfer, the result is an empty list.
  return prices?.length ? prices.filter((price) => same(price.TransferId, TRANSFER_ID)) : Promise.reject(false);
}

export async function getRaynaPrices(payload: object, timeOptionId: OptionId) {
  const prices = await pricesOf('gettourlist_options', 'TourOptionPrice', payload);
  // Gives undefined when no price has the time option.
  return prices.find((price) => same(price.TourTimeOptionId, timeOptionId));
}

export async function getRaynaGlobalPrices(payload: { CityTourId: OptionId }) {
  const prices = await pricesOf('gettourprice', 'TourPrice', payload);
  return prices.filter((price) => same(price.CityTourId, payload.CityTourId));
}

/** The data is the text "success" when there is room. The operation's name is misspelt by the supplier. */
export const getRaynaAvailability = (payload: object) => callOlder<unknown>('touravalibility', payload);

export const getRaynaAvailabilityNew = (payload: object) =>
  callNewer<SupplierAvailabilityReply>('availability', payload);

export const getRaynaTimeslots = (payload: object) => callNewer<SupplierSlotsReply>('timeslot', payload);

export const cancelRayna = (booking: PartnerBooking) =>
  callOlder<{ error?: string }>('tourcancel', { BookingMasterId: booking.rayna_details?.[0]?.booking_master_id });
