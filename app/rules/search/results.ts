import type { SearchResult } from '@/types/search';

const SCROLL_BAND = { from: 300, to: 600 };

/** The entries that have something to show. */
export const drawableResults = (entries: readonly SearchResult[]) => entries.filter((entry) => !!entry?.data);

export const activityResults = (entries: readonly SearchResult[]) =>
  drawableResults(entries).filter(({ type }) => type === 'Activity');

/** What nobody has rated yet shows all five. */
export const starsOf = (rate?: number | null) => Math.round(Number(rate) || 5);

/** Whether a list at this offset counts as scrolled for analytics. */
export const isInScrollBand = (offset: number) => offset >= SCROLL_BAND.from && offset <= SCROLL_BAND.to;
