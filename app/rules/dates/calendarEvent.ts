import dayjs, { type ConfigType, type Dayjs } from 'dayjs';

import { listText } from '../text/list';

export interface CalendarActivity {
  name?: string | null;
  location_name?: string | null;
  address?: string | null;
  start_date?: string | null;
  available_days?: { day?: string | null; start_time?: string | null }[] | null;
}

export interface DateRange {
  date?: ConfigType;
  endDate?: ConfigType;
}

/** The range holds its end date, and always its first day. */
function daysToTry(activity: CalendarActivity, { date, endDate }: DateRange, now: Dayjs): [Dayjs, ...Dayjs[]] {
  const start = date ? dayjs(date).startOf('day') : now;
  if (activity.start_date && start.isBefore(activity.start_date, 'day')) return [dayjs(activity.start_date)];
  const end = endDate ? dayjs(endDate).endOf('day') : now.add(1, 'day');
  const later = [1, 2, 3, 4, 5, 6].map((days) => start.add(days, 'day'));
  return [start, ...later.filter((day) => day.isBefore(end))];
}

/** The entry for the first day of the range on which the activity is open, at its local opening time. */
export function calendarEvent(activity: CalendarActivity, range: DateRange, now: Date) {
  // The server names the days in the city's language, which is also the date library's.
  const openingOn = (day: Dayjs) => activity.available_days?.find((entry) => entry.day === day.format('dddd'));
  const days = daysToTry(activity, range, dayjs(now));
  const day = days.find(openingOn) ?? days[0];
  const [hour, minute] = (openingOn(day)?.start_time ?? '').split(':').map((part) => Number.parseInt(part, 10));
  return {
    title: activity.name ?? '',
    location: listText([activity.location_name, activity.address]),
    startDate: day
      .startOf('day')
      .hour(hour || 0)
      .minute(minute || 0)
      .toISOString(),
  };
}
