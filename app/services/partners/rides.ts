/*
 * Asks the ride service for products, arrival times and prices by coordinates. A `product_id` from
 * the products feeds the two estimates.
 */
import { withQuery } from '@/rules/address';
import type { RidePrice, RideProduct } from '@/types/partner';

import { callCareemApi } from '../api/client';

type ProductId = RideProduct['product_id'];

export const getCareemProducts = (latitude: number, longitude: number) =>
  callCareemApi<{ products?: RideProduct[] }>(withQuery('/products', { latitude, longitude }));

export const getCareemArrivalTime = (start_latitude: number, start_longitude: number, product_id: ProductId) =>
  callCareemApi<{ times?: { eta: number }[] }>(
    withQuery('/estimates/time', { start_latitude, start_longitude, product_id }),
  );

/**
 * The compiler can't tell the four coordinates apart: start comes before end, and latitude before
 * longitude. `NOW` asks for a ride at once, not a scheduled one.
 */
export function getCareemPrice(
  start_latitude: number,
  start_longitude: number,
  end_latitude: number,
  end_longitude: number,
  product_id: ProductId,
) {
  const ride = { start_latitude, start_longitude, product_id, end_latitude, end_longitude, booking_type: 'NOW' };
  return callCareemApi<RidePrice>(withQuery('/estimates/price', ride));
}
