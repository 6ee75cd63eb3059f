import dayjs, { type ConfigType } from 'dayjs';

import type { Activity, ActivityTerm, OpeningDay } from '@/types/activity';

import { listOf } from '../records';
import { clockText } from './details';

const DAYS_IN_A_WEEK = 7;
const ORDINARY = 'Normal';

const distinct = <Value>(values: Value[]) => [...new Set(values)];

/** "09:30 AM". */
export const timeText = (time: string | null | undefined, locale?: string) => clockText(time, 'hh:mm A', locale);

/** "09:30 AM - 05:00 PM". */
const timeRangeText = ({ start_time, end_time }: OpeningDay, locale?: string) =>
  [timeText(start_time, locale), timeText(end_time, locale)].filter(Boolean).join(' - ');

/** The index of the last term that holds the searched date; else of the first. */
export function activeTermOf(terms: readonly ActivityTerm[], date: ConfigType): number {
  const holds = ({ start_date, end_date }: ActivityTerm) =>
    !!date && !!start_date && !!end_date && !dayjs(start_date).isAfter(date) && !dayjs(end_date).isBefore(date);
  return Math.max(terms.map(holds).lastIndexOf(true), 0);
}

export const specialKindsOf = (terms: readonly ActivityTerm[]) =>
  distinct(terms.flatMap(({ kind }) => (kind && kind !== ORDINARY ? kind : [])));

/** The days on which a place is open, and its hours if they are the same on all of them. */
export function weekOf(entries: readonly OpeningDay[], naming: 'day' | 'day_short') {
  const days = distinct(entries.map((entry) => entry[naming] ?? entry.day));
  const [from, ...otherStarts] = distinct(entries.map(({ start_time }) => timeText(start_time)));
  const [to, ...otherEnds] = distinct(entries.map(({ end_time }) => timeText(end_time)));
  const isRegular = otherStarts.length + otherEnds.length === 0;
  return { days, isDaily: days.length === DAYS_IN_A_WEEK, hours: from && to && isRegular ? { from, to } : undefined };
}

export type ScheduleRow = { title: string; hours: string };

export const weeklyRows = (entries: readonly OpeningDay[], locale?: string): ScheduleRow[] =>
  entries.map((entry) => ({ title: entry.day, hours: timeRangeText(entry, locale) }));

const WEEKDAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];

/** Turns "monday" into the name that the server uses. */
export type WeekdayNames = (weekday: string) => string;

/** The entries' weekdays, from 0 for Sunday; -1 for one that names none. */
export function weekdaysOf({ available_days }: Pick<ActivityTerm, 'available_days'>, nameOf: WeekdayNames): number[] {
  const names = WEEKDAYS.map(nameOf);
  return listOf(available_days).map((entry) => names.indexOf(String(entry?.day).toLowerCase()));
}

/** One row for each time slot on each day of a term. */
export function datedRows(term: ActivityTerm, nameOf: WeekdayNames): ScheduleRow[] {
  const rows: ScheduleRow[] = [];
  const weekdays = weekdaysOf(term, nameOf);
  const last = dayjs(term.end_date ?? null);
  if (!last.isValid()) return rows;
  for (let day = dayjs(term.start_date ?? null); day.isValid() && !day.isAfter(last, 'day'); day = day.add(1, 'day')) {
    listOf(term.available_days).forEach((entry, index) => {
      if (weekdays[index] === day.day())
        rows.push({ title: day.format('ddd D MMMM YYYY'), hours: timeRangeText(entry) });
    });
  }
  return rows;
}

/** A supplier's deal has its buttons in the header block instead. */
export const offersOptionsInSchedule = ({ book_now, tour_items, deal_info }: Activity) =>
  book_now === 'booking_platform' || (book_now === 'rayna' && !!tour_items?.length && deal_info == null);

/** A term's plain prices give way to our own and the supplier's ticket options, but not to the platform's. */
export const showsTermPrices = ({ tour_items, bookingplatform_id }: Activity) =>
  !tour_items?.length || !!bookingplatform_id;
