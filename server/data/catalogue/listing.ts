/*
 * Turns one compact table row into a full activity: the city and a rough position come from the
 * row's area, the other gaps from defaults or arithmetic on the id.
 */
import type { Scene } from '../../pictures';
import type { Translated } from '../../support/http';
import { areas } from './areas';
import type { ActivitySeed, Booking } from './types';

type Facts = [id: number, companyId: number, areaId: number, scene: Scene, booking: Booking, price: number];

const SOLD_IN_APP: Booking[] = ['tavo', 'rayna', 'booking_platform'];

/**
 * Friday and Saturday. Rows that use it share this one array, so it must not be mutated.
 */
export const WEEKEND = [5, 6];

/** A row of the tables. What it leaves open is filled in from its id, so every start has the same catalogue. */
export function listing(
  [id, companyId, areaId, scene, booking, price]: Facts,
  name: Translated,
  excerpt: Translated,
  more: Partial<ActivitySeed> = {},
): ActivitySeed {
  const area = areas.find((entry) => entry.id === areaId);
  if (!area) throw new Error(`Activity ${id} names the unknown area ${areaId}`);
  // Shifts the activity at most 0.008 degrees from its area's point: 701 with step 5 gives 3505 %
  // 17 = 3, so -0.005.
  const near = (degrees: number, step: number) => Number((degrees + (((id * step) % 17) - 8) / 1000).toFixed(4));
  // `more` is spread last and wins over every field here, but `book_now` still follows the booking
  // in the tuple.
  return {
    id,
    cityId: area.cityId,
    areaId,
    companyId,
    scene,
    name,
    excerpt,
    booking,
    book_now: SOLD_IN_APP.includes(booking) ? booking : null,
    price,
    originalPrice: null,
    ages: [2, 99],
    kind: 'place',
    runs: [-60, 300],
    weekdays: [1, 2, 3, 4, 5, 6, 0],
    hours: ['10:00', '20:00'],
    latitude: near(area.latitude, 5),
    longitude: near(area.longitude, 11),
    cashback: 0,
    promoCode: null,
    hasDocument: false,
    hasVideo: false,
    featured: false,
    favorites: 20 + ((id * 37) % 180),
    views: 0,
    addedDaysAgo: 3 + ((id * 53) % 120),
    ...more,
  };
}
