import dayjs from 'dayjs';

import type { Activity, Coordinates, OpeningDay } from '@/types/activity';

import { linkAddress } from '../links/webAddress';
import { priceTable, type PriceEntry, type Priced } from '../money/priceTable';

export type TabKind = 'prices' | 'terms' | 'location' | 'days';

export function tabsOf(activity: Activity): TabKind[] {
  const kinds = [
    Object.keys(priceTable(activity)).length > 0 && 'prices',
    !!activity.activity_terms && 'terms',
    !!activity.location_name && 'location',
    !!activity.available_days?.length && 'days',
  ] as const;
  return kinds.filter((kind) => kind !== false);
}

export type ListedOption = { key: string; timeOption: string; entry: PriceEntry; percentOff?: number };

/** Every ticket option, tour by tour; within a tour in the server's order, or by id. */
export function listedOptions(activity: Priced, order: 'sequence' | 'id' = 'sequence'): ListedOption[] {
  return Object.entries(priceTable(activity)).flatMap(([tour, options]) =>
    Object.entries(options)
      .sort(([, one], [, other]) => Number(one[order]) - Number(other[order]))
      .map(([timeOption, entry]) => ({
        key: `${tour} ${timeOption}`,
        timeOption,
        entry,
        percentOff: entry.percentage ? Math.round(Math.max(...entry.discount)) : undefined,
      })),
  );
}

/** Tickets that the app sells itself or through the supplier; a deal on those has a header block of its own. */
export const isOwnOrSupplied = ({ book_now }: Pick<Activity, 'book_now'>) =>
  book_now === 'tavo' || book_now === 'rayna';

export const isMailLink = (link?: string | null): link is string => /^\s*mailto:/i.test(link ?? '');

/** What the footer does: book in the app, write to the business, or leave for its web site or the phone. */
export function footerActionOf({ book_now, ticket_url }: Activity): 'book' | 'message' | 'link' | undefined {
  if (!ticket_url) return book_now ? 'book' : undefined;
  if (isMailLink(ticket_url)) return 'message';
  return linkAddress(ticket_url) ? 'link' : undefined;
}

/** Places that nobody has located come with nothing, or with zeros; mistyped ones lie off the globe. */
export function positionOf(place: Pick<Activity, 'latitude' | 'longitude'>): Coordinates | undefined {
  const [latitude, longitude] = [Number(place.latitude), Number(place.longitude)];
  const isOnGlobe = Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180;
  return latitude && longitude && isOnGlobe ? { latitude, longitude } : undefined;
}

/** Empty for a time that can't be read. It is written in the app's language unless `locale` names another. */
export function clockText(time: string | null | undefined, pattern: string, locale = dayjs.locale()): string {
  const [, hour, minute] = /^(\d{1,2}):(\d\d)/.exec(time ?? '') ?? [];
  // A day of its own: on the day that the clocks change, today lacks an hour.
  return hour
    ? dayjs(new Date(2000, 0, 1, Number(hour), Number(minute)))
        .locale(locale)
        .format(pattern)
    : '';
}

/** "9:30 AM - 5:00 PM". */
export const hoursText = ({ start_time, end_time }: OpeningDay) =>
  [start_time, end_time]
    .map((time) => clockText(time, 'h:mm A'))
    .filter(Boolean)
    .join(' - ');

/** How the events of the map, the contacts and the schedule name a place. */
export const placeFactsOf = ({ name, location_name }: Pick<Activity, 'name' | 'location_name'>) => ({
  activityname: name,
  vendor: location_name,
});

/** How the booking events name an activity. */
export const bookingFactsOf = ({ id, name, location_name }: Activity) => ({
  activity_id: id,
  activity_name: name,
  vendor_name: location_name,
});
