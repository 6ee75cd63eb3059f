/*
 * Builds the price lookup of an activity. `priceTable` takes either the booking platform's options
 * or walks tour items, price groups and time options in order. In the walk, options that share an
 * entry each push one value onto all of its lists, so an index means the same time in every list.
 * The first such option creates the entry and thereby settles its name, sequence and unit.
 */
import type { Amount, OptionId, TicketFields, TimeOption } from '@/types/ticket';

import { amountOf, percentOf, roundMoney } from '.';

/** One ticket option. Its lists hold one value for each time at which it is offered. */
export type PriceEntry = {
  id: OptionId;
  /** An option without one comes last. */
  sequence: number;
  name: string;
  description: string;
  /** Whether `discount` is in per cent, not in money. */
  percentage: boolean;
  /**
   * An entry from `platformTable` has only this list and `discount` filled.
   */
  price_adult: number[];
  price_child: number[];
  original_price_adult: number[];
  original_price_child: number[];
  discount: number[];
};

/** By tour, then by option. */
export type PriceTable = Record<OptionId, Record<OptionId, PriceEntry>>;

export type Priced = Pick<TicketFields, 'bookingplatform_id' | 'tour_items'> & { time_options?: TimeOption[] | null };

function discountOf(original: Amount | null | undefined, price: Amount | null | undefined, inPerCent: boolean) {
  const before = amountOf(original);
  if (before === 0) return 0;
  const saved = roundMoney(before - amountOf(price));
  // Size and sign are handled apart because `percentOf` rounds halves upwards: -0.5 per cent would
  // become 0. This way 200 to 201 gives -1, the mirror of 200 to 199. A negative discount means
  // that the price rose.
  return inPerCent ? Math.sign(saved) * percentOf(Math.abs(saved), Math.abs(before)) : saved;
}

const emptyEntry = (id: OptionId, option: TimeOption, percentage: boolean): PriceEntry => ({
  id,
  sequence: option.sequence ?? Number.MAX_SAFE_INTEGER,
  name: option.name ?? '',
  description: option.description ?? '',
  percentage,
  price_adult: [],
  price_child: [],
  original_price_adult: [],
  original_price_child: [],
  discount: [],
});

function addPrices(entry: PriceEntry, option: TimeOption) {
  // The unit comes from the entry, not from the option's own group, so one list never mixes units:
  // after a first group in per cent, 200 to 150 adds 25, not 50.
  const adult = discountOf(option.original_price_adult, option.price_adult, entry.percentage);
  const child = discountOf(option.original_price_child, option.price_child, entry.percentage);
  // Only an option's first time counts the child's discount.
  entry.discount.push(entry.discount.length === 0 ? Math.max(adult, child) : adult);
  // A missing price is pushed as 0, not skipped, or later values would slide to another time's
  // index.
  for (const list of ['price_adult', 'price_child', 'original_price_adult', 'original_price_child'] as const) {
    entry[list].push(amountOf(option[list]));
  }
}

function platformTable(platformId: OptionId, options: TimeOption[]): PriceTable {
  // The position replaces the option's own `sequence`. It has to be stored, since objects list
  // whole-number keys in ascending order: ids 8 and 3 would come back as 3 and 8.
  const entries = options.map((option, sequence): [OptionId, PriceEntry] => [
    option.id,
    { ...emptyEntry(option.id, option, false), sequence, price_adult: [amountOf(option.price_adult)], discount: [0] },
  ]);
  // Of options that share an id, the last one stays.
  return entries.length > 0 ? { [platformId]: Object.fromEntries(entries) } : {};
}

export function priceTable(activity: Priced): PriceTable {
  // A platform id rules out the tour items even when there are no platform options.
  if (activity.bookingplatform_id) return platformTable(activity.bookingplatform_id, activity.time_options ?? []);

  const table: PriceTable = {};
  for (const item of activity.tour_items ?? []) {
    const isOwn = item.belongable_type === 'Tavo::TourItem';
    // Items of the same tour share one record, so a later item adds to it instead of replacing it.
    const entries = (table[Number(isOwn ? item.tavo_tour_item_id : item.rayna_id)] ??= {});
    for (const group of item.price_groups ?? []) {
      for (const option of group.time_options ?? []) {
        // Own options merge by row: two times in row 701 make one entry, whatever their own ids
        // are.
        const id = Number(isOwn ? (option.price_group_row_id ?? option.id) : option.id);
        addPrices((entries[id] ??= emptyEntry(id, option, !!group.show_as_percentage)), option);
      }
    }
  }
  return table;
}
