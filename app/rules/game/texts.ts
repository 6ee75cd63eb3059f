import type { GameEvent, TutorialStep } from '@/types/game';

import { dateText } from '../dates/day';

// The server's texts of the game follow the layout's direction, not the language setting.

export const eventName = (event: GameEvent | null, isRTL: boolean) =>
  isRTL ? event?.name_ar : event?.name_en?.toUpperCase();

/** Shown only when there is one in both languages. */
export function eventDescription(event: GameEvent | null, isRTL: boolean) {
  if (event?.description_ar == null || event.description_en == null) return null;
  return isRTL ? event.description_ar : event.description_en;
}

/** Nothing only when the server has no such step: a text that it left empty stays empty. */
export function stepText(steps: TutorialStep[], place: number, kind: 'header' | 'desc', isRTL: boolean) {
  const step = steps[place];
  return step ? (step[`${kind}_${isRTL ? 'ar' : 'en'}`] ?? '') : undefined;
}

export const transactionTime = (created_at: string | null | undefined) => dateText(created_at, 'DD MMM YYYY hh:mm');
