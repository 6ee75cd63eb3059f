/*
 * Holds the starting values of the classic search's filters and the rules for changing them. The
 * defaults are split by which reset puts them back, and `freshFilters` joins the parts into the
 * full set from which the `Filters` type is derived. Route parameters are reduced to a partial set
 * that can be laid over those defaults. The helpers below them choose, unchoose and count without
 * altering the lists they are given.
 */
import type { Dayjs } from 'dayjs';
import type { Choice } from '@/types/search';

export type Fix = { coords: { latitude: number; longitude: number } };

/** What every reset of the classic search puts back. */
export const plainFilters = () => ({
  sorting: 'importance',
  environment: 'both',
  time_of_day: 'anytime',
  free: false,
  deals: false,
  book_now: false,
  class_or_workshop: 'all',
});

/** What only a full reset puts back. */
export const noChoices = () => ({
  q: null as string | null,
  date: null as Dayjs | null,
  endDate: null as Dayjs | null,
  categories: [] as Choice[],
  sub_categories: [] as number[],
  areas: [] as Choice[],
  coordinates: null as Fix | null,
});

/**
 * A function rather than a constant, so that each call hands out new arrays and no two sets of
 * filters share one.
 */
export const freshFilters = () => ({
  ...plainFilters(),
  ...noChoices(),
  ages: [] as number[],
  city: null as string | null,
  /** Search inside the map's region, whose span is `deltaCoordinates`. */
  bounds: false,
  deltaCoordinates: null as Fix | null,
});

/**
 * Derived from the defaults: a filter added there joins this type, and its key is then accepted
 * from a route too.
 */
export type Filters = ReturnType<typeof freshFilters>;
export type RouteFilters = Partial<Filters> & { category_id?: string | number; sub_category_id?: string | number };

/** The filters among a route's parameters. Of two keys for one filter the later holds. */
export function filtersOfRoute(route: RouteFilters): Partial<Filters> {
  // Serves only as the list of accepted keys; its values are not used.
  const known = freshFilters();
  const entries = Object.entries(route).flatMap(([key, value]) => {
    if (value === undefined) return [];
    if (key !== 'category_id' && key !== 'sub_category_id') return key in known ? [[key, value]] : [];
    // Reads leading digits, so "12" and 12 both give 12. A text such as "x" gives NaN and is
    // skipped, which leaves the default in place.
    const id = parseInt(String(value), 10);
    if (Number.isNaN(id)) return [];
    return [key === 'category_id' ? ['categories', [{ id }]] : ['sub_categories', [id]]];
  });
  return Object.fromEntries(entries) as Partial<Filters>;
}

/**
 * Compares ids, as the same item may be present as different objects.
 */
export const holds = (chosen: readonly { id: number }[], item: { id: number }) =>
  chosen.some(({ id }) => id === item.id);

/**
 * If filtering by id removed nothing, the item was not chosen yet and goes to the end.
 */
export function toggled<Item extends { id: number }>(chosen: readonly Item[], item: Item): Item[] {
  const others = chosen.filter(({ id }) => id !== item.id);
  return others.length < chosen.length ? others : [...chosen, item];
}

/**
 * Goes by count alone: two chosen of three gives all three, three of three gives none.
 */
export const allOrNone = <Item>(chosen: readonly unknown[], all: readonly Item[]) =>
  chosen.length < all.length ? [...all] : [];

/**
 * The first sorting stays even if it is "distance"; later ones of that name are dropped.
 */
export const withoutDistance = (sortings: readonly string[]) =>
  sortings.filter((sorting, place) => place === 0 || sorting !== 'distance');

/**
 * Gives 0 to 4: one for each of the three named filters that differs from its default, and one for
 * the ages.
 */
export function countFilters(filters: Filters, agesOffered: number): number {
  const plain = plainFilters();
  const changed = (['environment', 'time_of_day', 'class_or_workshop'] as const).filter(
    (name) => filters[name] !== plain[name],
  );
  // A partial choice of ages adds one, however many are chosen. All ages count like none, since
  // neither narrows the search.
  return changed.length + (filters.ages.length > 0 && filters.ages.length !== agesOffered ? 1 : 0);
}
