/*
 * Turns a ride estimate into a link and a title; the stops are flattened into single keys, since a
 * query holds no nested values.
 */
import type { RideEstimate, RideStop } from '@/types/partner';

import { withQuery } from '../address';

/**
 * It has no "?", so `withQuery` adds one before the first parameter.
 */
export const RIDE_SCHEME = 'careem://';

/**
 * Gives keys such as "pickup[latitude]", whose brackets are encoded later by `query`.
 */
const stopValues = (name: string, { latitude, longitude, nickname }: RideStop) => ({
  [`${name}[latitude]`]: latitude,
  [`${name}[longitude]`]: longitude,
  [`${name}[nickname]`]: nickname,
});

/** Opens the ride app with both stops filled in. */
export const rideLink = ({ product_id, pickup, dropoff }: RideEstimate) =>
  withQuery(RIDE_SCHEME, {
    ...{ action: 'setPickup', product_id },
    ...stopValues('pickup', pickup),
    ...stopValues('dropoff', dropoff),
  });

/** "AED 20-24 in 7 min", in every language. */
export const rideTitle = ({ estimate, eta }: Pick<RideEstimate, 'estimate' | 'eta'>) =>
  [estimate, eta != null && `in ${Math.round(eta / 60)} min`].filter(Boolean).join(' ');
