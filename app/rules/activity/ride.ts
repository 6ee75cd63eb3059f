import type { RideEstimate, RideStop } from '@/types/partner';

export const RIDE_SCHEME = 'careem://';

const stopQuery = (name: string, { latitude, longitude, nickname }: RideStop) =>
  `${name}[latitude]=${latitude}&${name}[longitude]=${longitude}&${name}[nickname]=${encodeURIComponent(nickname)}`;

/** Opens the ride app with both stops filled in. */
export const rideLink = ({ product_id, pickup, dropoff }: RideEstimate) =>
  [
    `${RIDE_SCHEME}?action=setPickup&product_id=${encodeURIComponent(product_id)}`,
    stopQuery('pickup', pickup),
    stopQuery('dropoff', dropoff),
  ].join('&');

/** "AED 20-24 in 7 min", in every language. */
export const rideTitle = ({ estimate, eta }: Pick<RideEstimate, 'estimate' | 'eta'>) =>
  [estimate, eta != null && `in ${Math.round(eta / 60)} min`].filter(Boolean).join(' ');
