import dayjs, { type Dayjs } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import type { DayLimits, Run } from '@/types/activity';

dayjs.extend(advancedFormat);

const SEARCH_DAYS_AHEAD = 90;
const DAYS_OF_A_WEEK = 7;

/** "Jan 5th"; Arabic puts the day first. */
export const shortDay = (day: Dayjs) => day.format(day.locale() === 'ar' ? 'D MMMM' : 'MMM Do');

/** The weeks that a month touches, each from the language's first weekday. */
export function weeksOf(month: Dayjs): Dayjs[][] {
  const first = month.startOf('month').startOf('week');
  const weeks = Array.from({ length: 6 }, (_, week) =>
    Array.from({ length: 7 }, (__, day) => first.add(week * 7 + day, 'day')),
  );
  return weeks.filter((days) => days.some((day) => day.isSame(month, 'month')));
}

/** The day that the text names in its own zone, wherever the phone is. */
const namedDay = (text?: string | null) => dayjs(text?.match(/^\d{4}-\d\d-\d\d/)?.[0] ?? text ?? '');

/** An activity limits the days only when it has both of its dates. */
export function runOf({ startDate, endDate }: Run) {
  const [first, last] = [namedDay(startDate), namedDay(endDate)];
  return first.isValid() && last.isValid() ? { first, last } : null;
}

function isWithin(day: Dayjs, limits: Run) {
  const run = runOf(limits);
  return !run || (!day.isBefore(run.first, 'day') && !day.isAfter(run.last, 'day'));
}

/** Days before this one can't be tapped. */
export const firstOpenDay = ({ todayDisabled }: DayLimits, now = dayjs()) =>
  now.startOf('day').add(todayDisabled ? 1 : 0, 'day');

/** The day itself, or null when it is past or lies outside the activity's dates. */
export function bookableDay(day: Dayjs | null, limits: DayLimits, now = dayjs()): Dayjs | null {
  return day && !day.isBefore(firstOpenDay(limits, now), 'day') && isWithin(day, limits) ? day : null;
}

const takesPlaceOn = (day: Dayjs | null, { openings = [] }: DayLimits) =>
  !!day && openings.some((opening) => opening.weekdays.includes(day.day()) && isWithin(day, opening));

/** The first bookable day from tomorrow on, if there is one: where it is known, one on which the activity takes place. */
export function presetDay(limits: DayLimits, now = dayjs()): Dayjs | null {
  const tomorrow = now.startOf('day').add(1, 'day');
  const first = bookableDay(tomorrow, limits, now) ?? laterStart(limits, tomorrow, now);
  return first && (firstOpening(first, limits, now) ?? first);
}

/** Today comes last, for the end of the run. Of each opening only one day is looked at: a course can have hundreds. */
function firstOpening(from: Dayjs, limits: DayLimits, now: Dayjs) {
  const days = (limits.openings ?? []).flatMap((opening) => {
    const start = runOf(opening)?.first;
    const first = start?.isAfter(from) ? start : from;
    const week = Array.from({ length: DAYS_OF_A_WEEK }, (_, later) => first.add(later, 'day'));
    const day = week.find((one) => opening.weekdays.includes(one.day()));
    return day && isWithin(day, opening) && bookableDay(day, limits, now) ? [day] : [];
  });
  const [next] = days.sort((one, other) => one.diff(other));
  const today = now.startOf('day');
  return next ?? (takesPlaceOn(today, limits) ? bookableDay(today, limits, now) : null);
}

/** Known to take place on other days only, of which one can still be booked. */
export const isClosedOn = (day: Dayjs, limits: DayLimits, now = dayjs()) =>
  !takesPlaceOn(day, limits) && takesPlaceOn(presetDay(limits, now), limits);

function laterStart(limits: DayLimits, tomorrow: Dayjs, now: Dayjs) {
  const first = runOf(limits)?.first;
  return first?.isAfter(tomorrow) ? bookableDay(first, limits, now) : null;
}

export const isTooFarToSearch = (day: Dayjs, now = dayjs()) => day.isAfter(now.add(SEARCH_DAYS_AHEAD, 'day'), 'day');

/** `focus` is the end that the next tap sets. */
export type DayRange = { startDate: Dayjs; endDate: Dayjs | null; focus: 'startDate' | 'endDate' };

/** A second tap after the start ends the range; every other tap starts one. */
export function rangeAfterTap({ startDate, focus }: DayRange, day: Dayjs): DayRange {
  return focus === 'endDate' && day.isAfter(startDate, 'day')
    ? { startDate, endDate: day, focus: 'startDate' }
    : { startDate: day, endDate: null, focus: 'endDate' };
}
