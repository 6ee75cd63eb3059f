/*
 * Turns the booking platform's replies into the options and slots that the ticket screens work
 * with. An activity's document goes through `readJsonApi`, which puts the linked price groups in
 * place, and then its groups and packages become one list of options, groups first. Free slots
 * come from separate availability entries and don't pass through that reader.
 */
import type { Amount, BookableOption, OptionId, PlatformDetails, PlatformSlot } from '@/types/ticket';

import { readableTime } from '../dates/day';
import { readJsonApi } from './jsonApi';

type Priced = { id: OptionId; name: string; price: Amount };
/**
 * A number of tickets of one price group. It serves both as a condition on a group and as a part
 * of a package.
 */
type Share = { amount: Amount; price_group: Priced | null };
type Group = Priced & { kind: string; price_rules?: Share[] | null };
type Package = Priced & { packages_price_groups?: Share[] | null };
type PlatformActivity = {
  price_groups: Group[];
  packages?: Package[] | null;
  timeslots?: unknown;
  availability?: number | null;
};

export type PlatformAvailability = { id: OptionId; start_time: string; capacity: Amount; taken: Amount };

/**
 * A rule whose price group is null is dropped, since there is no id to compare it with. A
 * mandatory group is marked as required, which makes `freshChoice` start it with one adult.
 */
const groupOption = ({ id, name, price, kind, price_rules }: Group): BookableOption => ({
  name,
  id,
  price_adult: price,
  type: kind,
  isRequired: kind === 'mandatory',
  rules: (price_rules ?? []).flatMap(({ amount, price_group }) =>
    price_group ? [{ amount: Number(amount), option: price_group.id }] : [],
  ),
});

/**
 * Parts of 2 "Adult" and 1 "Child" in a package "Family" give "Family (2 Adult, 1 Child)" and a
 * `totalTickets` of 3. A part without a group shows its amount alone and still counts; without
 * parts the name has no brackets.
 */
function packageOption({ id, name, price, packages_price_groups }: Package): BookableOption {
  const parts = packages_price_groups ?? [];
  const contents = parts.map(({ amount, price_group }) => [amount, price_group?.name].join(' ').trim());
  const listed = contents.filter(Boolean).join(', ');
  return {
    name: [name, listed && `(${listed})`].filter(Boolean).join(' '),
    id,
    price_adult: price,
    type: 'package',
    totalTickets: parts.reduce((sum, part) => sum + Number(part.amount), 0),
  };
}

/** Throws on a document that doesn't describe an activity. */
export function platformDetails(document: unknown): PlatformDetails {
  // The cast checks nothing: a record without `price_groups` fails only at the `map` below.
  const { price_groups, packages, timeslots, availability } = readJsonApi(document) as PlatformActivity;
  return {
    options: [...price_groups.map(groupOption), ...(packages ?? []).map(packageOption)],
    timeslots,
    capacity: availability ?? null,
  };
}

/** A time that names no zone is one in UTC too. */
const clockInUtc = (time: string) =>
  new Date(readableTime(time).replace(/^(\S{10})[T ]([\d:.]+)$/, '$1T$2Z')).toISOString().slice(11, 16);

/**
 * A capacity of "10" with 8 taken leaves 2. Full and overbooked entries go, and so do those whose
 * counts aren't numbers, as NaN isn't above 0. The filter comes before the time is converted, so
 * an unreadable time throws only on an entry with room.
 */
export const freePlatformSlots = (entries: PlatformAvailability[]): PlatformSlot[] =>
  entries
    .map((entry) => ({ ...entry, free: Number(entry.capacity) - Number(entry.taken) }))
    .filter(({ free }) => free > 0)
    .map(({ id, start_time, free }) => ({
      time: clockInUtc(start_time),
      capacity: free,
      id,
    }));
