/*
 * Writes a set of ages as short ranges. The ages are sorted, gathered into runs of neighbours,
 * named through `nameOf`, and joined by `listText`; for Arabic, ranges ending in "+" are first
 * wrapped in direction marks.
 */
import { OLDEST } from '../search/ages';
import { listText } from './list';

/**
 * The open-ended group is stored as 99, so it has to be joined to 12 by hand.
 */
const follows = (age: number, previous: number) => age === previous + 1 || (previous === 12 && age === OLDEST);

/** Among Arabic words the "+" of "2-13+" would move before the 2. */
const inOrder = (range: string) => range.replace(/\d.*\+$/, '\u2066$&\u2069');

/** 0, 1, 2, 5 reads "<1-2, 5", given the names of the ages. */
export function ageRanges(ages: readonly number[], nameOf: (age: number) => string, isArabic = false): string {
  const runs: { from: number; to: number }[] = [];
  // Sorted by number, since searches keep ages in text order, where 10 before 2 would break the
  // runs.
  for (const age of [...ages].sort((a, b) => a - b)) {
    const run = runs.at(-1);
    if (run && follows(age, run.to)) run.to = age;
    else runs.push({ from: age, to: age });
  }
  const names = runs.map(({ from, to }) => (from === to ? nameOf(from) : `${nameOf(from)}-${nameOf(to)}`));
  return listText(isArabic ? names.map(inOrder) : names, isArabic);
}
