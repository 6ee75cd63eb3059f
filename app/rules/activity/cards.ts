import type { Activity } from '@/types/activity';
import type { Amount } from '@/types/ticket';

import { percentOf } from '../money';
import { listText } from '../text/list';

export type LabelEntry = { type: 'age' | 'category'; name?: string | null };

/** The chips of a card: the ages' text, where there is one, and then the categories. */
export const labelsOf = (ages: string, categories: Activity['categories']): LabelEntry[] => [
  ...(ages ? [{ type: 'age', name: ages } as const] : []),
  ...(categories ?? []).map((name) => ({ type: 'category', name }) as const),
];

export const ratingOf = ({ show_reviews, average_rating }: Pick<Activity, 'show_reviews' | 'average_rating'>) =>
  show_reviews ? Math.round(average_rating ?? 0) : false;

export const placeOf = ({ location_name, branch, area_name }: Activity) => listText([location_name, branch, area_name]);

/** For a narrow card: the branch, or else the area. */
export const shortPlaceOf = ({ location_name, branch, area_name }: Activity) =>
  listText([location_name, branch || area_name]);

export const isInAbuDhabi = ({ city }: Pick<Activity, 'city'>) => city === 'abu_dhabi';

/** The whole number with which a cashback begins. */
export function wholeCashback(cashback: Amount | null | undefined): number | null {
  const digits = /^\s*\+?(\d+)/.exec(String(cashback))?.[1];
  return digits ? Number(digits) : null;
}

/** Null unless there is a saving. The old price may be a display text such as "1,200". */
export function percentOff(old: Amount | null | undefined, current: Amount | null | undefined): number | null {
  const before = Number(String(old).replaceAll(',', ''));
  const percent = percentOf(before - Number(current ?? NaN), before);
  return percent > 0 ? percent : null;
}

/** Whether a list card may show the activity's price and deal ribbon. */
export const isDealEligible = ({ book_now, ticket_url }: Activity, hasDeal: boolean) =>
  book_now === 'tavo' || (hasDeal && (book_now === 'rayna' || !!ticket_url));

/** The main button of a list card. */
export function listButtonOf({ ticket_url, has_youtube_url, book_now }: Activity): 'link' | 'book' | null {
  if (ticket_url && !has_youtube_url) return 'link';
  return book_now ? 'book' : null;
}

export const videoOf = ({ has_youtube_url, youtube_url }: Activity) => (has_youtube_url && youtube_url) || null;

/** What "activitySelected" tells of an activity. */
export const selectionOf = (activity: Activity) => ({
  activity_id: activity.id,
  activity_name: activity.name,
  vendor_name: activity.location_name,
  categories: (activity.categories ?? []).join(' | '),
  deal: activity.has_deal,
  ages: (activity.ages ?? []).join(' - '),
});
