/*
 * Turns the classic search's filters into the body of a search request. Days become date texts,
 * chosen records become ids, and switches that are off become null. A list chosen in full is sent
 * empty, which is why the caller also passes what was on offer. Arrays are copied, so the body
 * shares none with the filters.
 */
import type { SearchBody } from '@/types/search';

import { ymd } from '../dates/day';
import type { Filters, Fix } from './filters';

const ORDERS: Record<string, string> = {
  popular: 'total_favorites',
  recent: 'created_at',
  importance: 'average_rating',
  distance: 'distance',
};
/**
 * "all" has no entry and ends up as null. The lookup falls back with `??`, because `||` would turn
 * the false of "exclude classes" into null as well.
 */
const CLASSES: Record<string, boolean> = { 'classes only': true, 'exclude classes': false };

/**
 * Just the lengths of these lists are read, so their entries may be of any type.
 */
type Offered = Record<'categories' | 'sub_categories' | 'areas', readonly unknown[]>;

// Choosing everything is sent like choosing nothing; the count decides, not the contents.
const unlessAll = (ids: number[], offered: readonly unknown[]) => (ids.length === offered.length ? [] : [...ids]);
const idsOf = (choices: { id: number }[]) => choices.map(({ id }) => id);
/**
 * Lifts the two numbers out of `coords` and leaves behind whatever else a position carries; null
 * stays null.
 */
const flat = (fix: Fix | null) => (fix ? { latitude: fix.coords.latitude, longitude: fix.coords.longitude } : null);

export function classicSearchBody(filters: Filters, offered: Offered): SearchBody {
  // Undefined for a sorting outside the table; spreading it below then adds no `order` key at all.
  const order = ORDERS[filters.sorting];
  return {
    with_companies: false,
    with_tavo_tour_items: true,
    date: filters.date ? ymd(filters.date) : null,
    end_date: filters.endDate ? ymd(filters.endDate) : null,
    q: filters.q,
    ...(order && { order }),
    environment: filters.environment,
    category_ids: unlessAll(idsOf(filters.categories), offered.categories),
    sub_category_ids: unlessAll(filters.sub_categories, offered.sub_categories),
    ages_list: [...filters.ages],
    time_of_day: filters.time_of_day.toLowerCase(),
    free_or_paid: filters.free ? 'free' : null,
    is_deal: filters.deals || null,
    city: filters.city?.toLowerCase() || null,
    book_now: filters.book_now || null,
    area_ids: unlessAll(idsOf(filters.areas), offered.areas),
    bounds: filters.bounds,
    is_class_or_workshop: CLASSES[filters.class_or_workshop] ?? null,
    coordinates: flat(filters.coordinates),
    delta_coordinates: flat(filters.deltaCoordinates),
  };
}
