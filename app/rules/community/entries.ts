import dayjs from 'dayjs';

import type { StreamEntry } from '@/types/review';

import { listOf } from '../records';

const ISO_DATE = /^\d{4}-\d{2}-\d{2}/;

/** When something was posted. The stream may send a text that is ready to show, such as "25 Dec". */
export function postedText(date: string | null | undefined): string {
  if (!date) return '';
  return ISO_DATE.test(date) && dayjs(date).isValid() ? dayjs(date).format('ddd D MMMM YYYY hh:mm A') : date;
}

type Words = Record<'photo' | 'review' | 'activity' | 'at', string>;

/** Who did what, and where. */
export function sentenceOf({ type, author, activity }: StreamEntry, words: Words): string {
  const place = activity?.location_name ? [words.at, activity.location_name] : [];
  const isAboutActivity = type === 'photo' || type === 'review';
  const deed = isAboutActivity ? [words[type], activity?.name, ...place] : type === 'activity' ? [words.activity] : [];
  return [author, ...deed].filter(Boolean).join(' ');
}

export type Hidden = { reviews: readonly number[]; comments: readonly number[] };

/** An entry that loses no comment stays the same record, so that its card isn't drawn again. */
export function withoutHidden(entries: readonly StreamEntry[], hidden: Hidden): StreamEntry[] {
  return entries
    .filter(({ id }) => !hidden.reviews.includes(id))
    .map((entry) => {
      const all = listOf(entry.comments);
      const comments = all.filter(({ id }) => !hidden.comments.includes(id));
      return comments.length === all.length ? entry : { ...entry, comments };
    });
}
