import type { en } from './en';

type KeysOf<Node> = { [Name in keyof Node & (string | number)]: KeysAt<`${Name}`, Node[Name]> }[keyof Node &
  (string | number)];

type KeysAt<Name extends string, Entry> = Entry extends string
  ? Name
  : Entry extends readonly string[]
    ? `${Name}.${number}`
    : `${Name}.${KeysOf<Entry>}` | (Entry extends { one: string; other: string } ? Name : never);

/** The dotted path of an entry of the English table. */
export type TextKey = KeysOf<typeof en>;

/** The records and lists whose entry is chosen by a value from the server or the calendar. */
export type TextFamily =
  | 'activity.reviews'
  | 'ages'
  | 'bookings.status'
  | 'currency'
  | 'days'
  | 'days_map'
  | 'explanation'
  | 'filters.environments'
  | 'filters.time_of_days'
  | 'months'
  | 'newLoyalty'
  | 'points'
  | 'shared'
  | 'short_days';

export type TextParams = Record<string, string | number | null | undefined>;
