/** A pager's row. A looping one has a copy of the last page before the first (-1), and of the first after the last. */
export type PagerRow = { count: number; loops: boolean; isRTL: boolean; pageWidth: number };

const spare = ({ loops }: PagerRow) => (loops ? 1 : 0);

/** Every place of the row, in reading order. */
export const placesOf = (row: PagerRow): number[] =>
  Array.from({ length: row.count + 2 * spare(row) }, (_, index) => index - spare(row));

/** The page that a place shows. */
export const pageAt = (place: number, { count }: PagerRow): number => (place + count) % count;

/** How far from the left the row is scrolled while it rests on a place. */
export const offsetOf = (place: number, row: PagerRow): number =>
  ((row.isRTL ? row.count - 1 - place : place) + spare(row)) * row.pageWidth;

/** The place nearest to an offset, also while the row is pulled past its end. */
export function placeAt(offset: number, row: PagerRow): number {
  const fromLeft = Math.round(offset / row.pageWidth) - spare(row);
  const place = row.isRTL ? row.count - 1 - fromLeft : fromLeft;
  return Math.max(0 - spare(row), Math.min(place, row.count - 1 + spare(row)));
}
