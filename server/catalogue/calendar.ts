/*
 * Reckons opening days in offsets from today, where 0 is today and 1 tomorrow, and puts them into
 * words. An activity's run is a pair of such offsets, while its weekdays are numbers from 0 for
 * Sunday. An offset means another date once the day has changed, so what is to last should be kept
 * as a date.
 */
import type { OpeningDay } from '../../app/types/activity';
import { type ActivitySeed, text } from '../data/catalogue/types';
import type { Locale } from '../support/http';

const DAY = 86_400_000;
const FRIDAY = 5;
const SATURDAY = 6;

/**
 * Sunday comes first, to match the numbers of getUTCDay.
 */
const weekdays = [
  text('Sunday', 'الأحد'),
  text('Monday', 'الإثنين'),
  text('Tuesday', 'الثلاثاء'),
  text('Wednesday', 'الأربعاء'),
  text('Thursday', 'الخميس'),
  text('Friday', 'الجمعة'),
  text('Saturday', 'السبت'),
];

// Days are counted from today and held as midnights of UTC, so that no clock change shifts them.
function dayAt(offset: number): Date {
  // The day is that of the machine's own time zone: at 01:00 on 5 May in UTC+3 it is 5 May, though
  // UTC still has the 4th. Date.UTC carries days beyond the month's end into the next.
  const now = new Date();
  return new Date(Date.UTC(now.getFullYear(), now.getMonth(), now.getDate() + offset));
}

export const dateAt = (offset: number) => dayAt(offset).toISOString().slice(0, 10);
export const offsetOf = (date: string) => Math.round((Date.parse(date) - dayAt(0).getTime()) / DAY);

/**
 * Arabic keeps Latin digits and the Gregorian calendar. The zone must be UTC, as the dates are its
 * midnights: west of it, they would show as the day before.
 */
export const dayText = (date: Date, locale: Locale) =>
  date.toLocaleDateString(locale === 'ar' ? 'ar-u-nu-latn-ca-gregory' : 'en-GB', {
    day: 'numeric',
    month: 'short',
    timeZone: 'UTC',
  });

/** What is left of this Friday and Saturday. */
export function weekend(): [number, number] {
  const today = dayAt(0).getUTCDay();
  // On a Wednesday (3) this is [2, 3], on a Friday [0, 1], on a Saturday [0, 0] and on a Sunday
  // [5, 6].
  return [Math.max(FRIDAY - today, 0), SATURDAY - today];
}

export function isOpenBetween({ runs, weekdays: open }: ActivitySeed, [from, till]: [number, number]): boolean {
  // Only days in both the asked range and the run are tried, ends included. If the two don't
  // overlap, the loop never starts and the answer is no.
  for (let day = Math.max(from, runs[0]); day <= Math.min(till, runs[1]); day++) {
    if (open.includes(dayAt(day).getUTCDay())) return true;
  }
  return false;
}

export const openingDaysOf = ({ weekdays: open, hours }: ActivitySeed, locale: Locale): OpeningDay[] =>
  open.map((weekday) => {
    const day = weekdays[weekday]?.[locale] ?? '';
    // Only English is cut to three letters, as in "Fri"; Arabic keeps the whole name.
    return { day, day_short: locale === 'en' ? day.slice(0, 3) : day, start_time: hours[0], end_time: hours[1] };
  });

/**
 * Events are told by the dates of their run, others by weekday: all seven become "Every day", and
 * [5, 6] becomes "Friday, Saturday".
 */
export function datesTextOf({ kind, runs, weekdays: open }: ActivitySeed, locale: Locale): string {
  if (kind === 'event') return runs.map((day) => dayText(dayAt(day), locale)).join(' – ');
  if (open.length === weekdays.length) return text('Every day', 'كل يوم')[locale];
  return open.map((weekday) => weekdays[weekday]?.[locale]).join(text(', ', '، ')[locale]);
}
