/*
 * Works out which part of the map to show for a set of results. `widened` stretches a box around
 * their positions, `boxOrSeed` replaces a box that is still without points, and `regionOf` turns
 * the outcome into a centre and spans. The order matters, because an empty box has limits that
 * make no sensible region.
 */
import type { Activity } from '@/types/activity';
import type { City, MapCoords, Tenant } from '@/types/city';

import { positionOf } from '../activity/details';
import { mapSeedOf } from '../city';

const MARGIN = 1.1;
const LEAST_SPAN = 1;

/** Each side by itself, because a seed's minimum may exceed its maximum. */
export function widened(box: MapCoords, activities: readonly Activity[]): MapCoords {
  // An activity without a position yields an empty list, which flatMap drops, so it cannot pull
  // the box anywhere.
  const places = activities.flatMap((activity) => positionOf(activity) ?? []);
  const latitudes = places.map(({ latitude }) => latitude);
  const longitudes = places.map(({ longitude }) => longitude);
  // The box's own limits take part in each comparison, so without places it comes back with the
  // same values.
  return {
    min_latitude: Math.min(box.min_latitude, ...latitudes),
    max_latitude: Math.max(box.max_latitude, ...latitudes),
    min_longitude: Math.min(box.min_longitude, ...longitudes),
    max_longitude: Math.max(box.max_longitude, ...longitudes),
  };
}

/**
 * No latitude exceeds 90, so a higher minimum marks a box that no point has entered.
 */
const holdsPoint = (box: MapCoords) => box.min_latitude <= 90;

/** The box, or a seed near the city while it holds no point. */
export function boxOrSeed(box: MapCoords, tenant: Pick<Tenant, 'id' | 'country_code'>, cities: readonly City[]) {
  const city = cities.find(({ id }) => id === tenant.id);
  // The English name comes first, as the seeds are looked up by names such as "Jeddah".
  const own = mapSeedOf(city?.names?.en ?? city?.name ?? null);
  // The box wins over the city's seed, and the country's seed is used when neither holds a point.
  return [box, own].find(holdsPoint) ?? mapSeedOf(tenant.country_code === 'SA' ? 'Riyadh' : 'Dubai/Abu Dhabi');
}

/**
 * A single point has a span of 0 and gets the least span, 1 degree; a span of 2 becomes 2.2, with
 * the centre unmoved.
 */
export function regionOf({ min_latitude, max_latitude, min_longitude, max_longitude }: MapCoords) {
  return {
    latitude: (min_latitude + max_latitude) / 2,
    longitude: (min_longitude + max_longitude) / 2,
    latitudeDelta: Math.max(LEAST_SPAN, (max_latitude - min_latitude) * MARGIN),
    longitudeDelta: Math.max(LEAST_SPAN, (max_longitude - min_longitude) * MARGIN),
  };
}
