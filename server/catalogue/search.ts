/*
 * Checks a search request and finds the activities that answer it. searchBody fills in defaults,
 * fits then tests an activity against all criteria at once, and resultsOf ranks those that pass. A
 * criterion that is absent or empty lets everything through, so an empty search returns the view's
 * whole list. The page number is parsed here but not applied: resultsOf gives the full ordered
 * list, and cutting it is up to the caller.
 */
import { z } from 'zod';

import { subCategories } from '../data/catalogue/categories';
import type { ActivitySeed } from '../data/catalogue/types';
import { isOpenBetween, offsetOf, weekend } from './calendar';
import { ratingOf } from './reviews';
import { companyOf } from './summary';
import { agesOf, areaOf, categoryOf } from './taxonomy';
import { activitiesIn, kilometresBetween, type View } from './view';

const NEAR_IN_KILOMETRES = 10;

const point = z.object({ latitude: z.number(), longitude: z.number() });
const ids = z.array(z.number()).default([]);
const flag = z.boolean().nullish();

/**
 * Coordinates come in three forms: a bare point, one wrapped in coords, or an empty object, which
 * becomes null. The last form is strict so that a misshapen point is rejected instead of passing
 * for an empty one.
 */
export const searchBody = z.object({
  q: z.string().nullish(),
  date: z.iso.date().nullish(),
  end_date: z.iso.date().nullish(),
  order: z.enum(['', 'total_favorites', 'created_at', 'average_rating', 'distance']).optional(),
  price_order: z.enum(['', 'low_to_high', 'high_to_low']).optional(),
  environment: z.enum(['indoor', 'outdoor', 'both']).default('both'),
  time_of_day: z.enum(['anytime', 'all', 'morning', 'afternoon', 'evening']).default('anytime'),
  free_or_paid: z.enum(['free', 'paid']).nullish(),
  parent_category_ids: ids,
  category_ids: ids,
  sub_category_ids: ids,
  area_ids: ids,
  ages_list: ids,
  is_deal: flag,
  book_now: flag,
  is_class_or_workshop: flag,
  with_companies: flag,
  weekend: flag,
  whats_on: flag,
  default_near_me: flag,
  bounds: flag,
  coordinates: z
    .union([
      point,
      z.object({ coords: point }).transform(({ coords }) => coords),
      z.strictObject({}).transform(() => null),
    ])
    .nullish(),
  delta_coordinates: point.nullish(),
  page: z.int().positive().default(1),
});

export type Search = z.output<typeof searchBody>;

/** Without case, Arabic vowel marks and the hamza on an alif, which people seldom type. */
const plain = (text: string) => text.toLowerCase().normalize('NFD').replace(/\p{M}/gu, '');

/**
 * Both sides are simplified alike, so cafe finds Café. An empty part is found in every text.
 */
export const contains = (text: string, part: string) => plain(text).includes(plain(part.trim()));

/** Every word must occur, in either language. */
export function mentions(seed: ActivitySeed, words: string): boolean {
  // The words may be spread over the names of the activity, vendor, area and categories, and may
  // be parts of longer words. An empty query splits into one empty word and matches everything.
  const named = [seed, companyOf(seed), areaOf(seed), categoryOf(seed), subCategories[seed.scene]];
  const all = [seed.excerpt, ...named.map(({ name }) => name)].flatMap(({ en, ar }) => [en, ar]).join(' ');
  return words.split(/\s+/).every((word) => contains(all, word));
}

/**
 * Times are compared as text, which works only for two-digit hours: 09:00 sorts before 12:00, but
 * 9:00 would not.
 */
const PARTS_OF_DAY = {
  morning: ['00:00', '12:00'],
  afternoon: ['12:00', '17:00'],
  evening: ['17:00', '24:00'],
} as const;

function isAtTheTime(seed: ActivitySeed, { date, end_date, time_of_day, ...search }: Search): boolean {
  // A date without an end date means that one day; an end date alone is ignored.
  if (date && !isOpenBetween(seed, [offsetOf(date), offsetOf(end_date ?? date)])) return false;
  if (search.weekend && !isOpenBetween(seed, weekend())) return false;
  if (search.whats_on && seed.kind !== 'event') return false;
  if (time_of_day === 'anytime' || time_of_day === 'all') return true;
  const [from, till] = PARTS_OF_DAY[time_of_day];
  // The hours must overlap the part of day, and touching isn't enough: 10:00 to 12:00 is morning
  // but not afternoon.
  return seed.hours[0] < till && seed.hours[1] > from;
}

function isInThePlace(
  seed: ActivitySeed,
  { coordinates: centre, delta_coordinates: span, ...search }: Search,
): boolean {
  // Without a centre there is nothing to measure from, so even a search near the user lets
  // everything through.
  if (!centre) return true;
  if (search.bounds && span) {
    // The span is the full width of the map, so half of it lies on either side: 0.2 allows 0.1
    // each way. This takes precedence over the radius below.
    return (['latitude', 'longitude'] as const).every((axis) => Math.abs(seed[axis] - centre[axis]) <= span[axis] / 2);
  }
  return !search.default_near_me || kilometresBetween(centre, seed) <= NEAR_IN_KILOMETRES;
}

/**
 * One shared id is enough, so a search for ages 3 and 10 also finds what suits just one of them.
 */
const allows = (chosen: number[], ...own: number[]) => !chosen.length || own.some((id) => chosen.includes(id));

function fits(seed: ActivitySeed, search: Search): boolean {
  const sub = subCategories[seed.scene];
  // Most flags do nothing when false. is_class_or_workshop has three states: true wants classes,
  // false wants everything else, and null or undefined doesn't care.
  return (
    mentions(seed, search.q ?? '') &&
    allows(search.parent_category_ids, categoryOf(seed).parentId) &&
    allows(search.category_ids, sub.categoryId) &&
    allows(search.sub_category_ids, sub.id) &&
    allows(search.area_ids, seed.areaId) &&
    allows(search.ages_list, ...agesOf(seed)) &&
    [sub.environment, 'both'].includes(search.environment) &&
    (!search.free_or_paid || (search.free_or_paid === 'free') === (seed.price === 0)) &&
    (!search.is_deal || seed.originalPrice !== null) &&
    (!search.book_now || !!seed.book_now) &&
    (search.is_class_or_workshop == null || search.is_class_or_workshop === (seed.kind === 'class')) &&
    isAtTheTime(seed, search) &&
    isInThePlace(seed, search)
  );
}

/** Lower comes first. */
function rankOf(seed: ActivitySeed, { price_order, order, coordinates }: Search, view: View): number {
  // A price order outranks any other order. Coordinates sort by distance unless favourites are
  // asked for by name, and an order by distance without coordinates falls back to favourites.
  // Minus signs put the highest first.
  if (price_order) return price_order === 'low_to_high' ? seed.price : -seed.price;
  if (order === 'average_rating') return -ratingOf(view, [seed.id]).average_rating;
  if (order === 'created_at') return seed.addedDaysAgo;
  if (coordinates && order !== 'total_favorites') return kilometresBetween(coordinates, seed);
  return -seed.favorites;
}

/**
 * The rank is computed once per activity before sorting, as ratingOf goes through all reviews each
 * time. Equal ranks keep the order of activitiesIn.
 */
export const resultsOf = (search: Search, view: View) =>
  activitiesIn(view)
    .filter((seed) => fits(seed, search))
    .map((seed) => ({ seed, rank: rankOf(seed, search, view) }))
    .sort((a, b) => a.rank - b.rank)
    .map(({ seed }) => seed);
