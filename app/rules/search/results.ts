import type { SearchResult } from '@/types/search';
import type { Amount } from '@/types/ticket';

import { amountOf } from '../money';

const SCROLL_BAND = { from: 300, to: 600 };

/** The entries that have something to show. */
export const drawableResults = (entries: readonly SearchResult[]) => entries.filter((entry) => !!entry?.data);

export const activityResults = (entries: readonly SearchResult[]) =>
  drawableResults(entries).filter(({ type }) => type === 'Activity');

/** What nobody has rated yet shows all five. */
export const starsOf = (rate?: number | null) => Math.round(Number(rate) || 5);

/** An old price of 0 is none. */
export const oldPriceOf = ({ old_price }: { old_price?: Amount | null }) =>
  amountOf(old_price) === 0 ? null : old_price;

/** Whether a list at this offset counts as scrolled for analytics. */
export const isInScrollBand = (offset: number) => offset >= SCROLL_BAND.from && offset <= SCROLL_BAND.to;
