/**
 * Small rules for filter choices: toggles for numbers, price and place, and helpers that order
 * lists. They work out the next value from the current one and return it. The arrays passed in are
 * copied before sorting or filtering, so callers keep theirs unchanged.
 */
export type Place = 'indoor' | 'outdoor';

export const toggledNumber = (chosen: readonly number[], value: number) =>
  chosen.includes(value) ? chosen.filter((other) => other !== value) : [...chosen, value];

/** There is no way back to "either" but clearing all filters. */
export const toggledFree = (current: 'free' | 'paid' | null) => (current === 'free' ? 'paid' : 'free');

export const includesPlace = (environment: string, place: Place) => environment === place || environment === 'both';

/** With both chosen, a tap keeps the tapped one. */
export function environmentAfter(current: string, tapped: Place): string {
  // Never true from "both", since a tap names one place.
  if (current === tapped) return 'none';
  return current === 'indoor' || current === 'outdoor' ? 'both' : tapped;
}

/**
 * The comparator is needed because a bare sort compares numbers as texts and would put 10 before
 * 2.
 */
export const ascending = (numbers: readonly number[]) => [...numbers].sort((a, b) => a - b);

/**
 * [3, 1] and [1, 2] give [1, 2, 3].
 */
export const eachOnceAscending = (...lists: (readonly number[])[]) => ascending([...new Set(lists.flat())]);

/**
 * With an undefined or unknown id the first part is empty, and the items keep their order.
 */
export const withFirst = <Item extends { id: number }>(items: readonly Item[], id: number | undefined) => [
  ...items.filter((item) => item.id === id),
  ...items.filter((item) => item.id !== id),
];
