import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';

import type { Child } from '@/types/account';

dayjs.extend(advancedFormat);

/**
 * The one reader of a child's `date_of_birth`: "YYYYMMDD" from the children editor, "DD-MM-YYYY" from the booking
 * forms, "YYYY-MM-DD" from the server. Answers the start of that day on the phone's clock, or null.
 */
export function birthDateOf(text: string | null | undefined): Date | null {
  const yearFirst = String(text).replace(/^(\d\d)-(\d\d)-(\d{4})$/, '$3-$2-$1');
  const [, year, month, day] = (/^(\d{4})-?(\d\d)-?(\d\d)(?:T|$)/.exec(yearFirst) ?? []).map(Number);
  if (!year || !month || !day) return null;
  const date = new Date(year, month - 1, day);
  return date.getMonth() === month - 1 ? date : null;
}

/** "YYYY-MM" for each child whose date of birth is known. */
export const birthMonths = (children: Child[]): string[] =>
  children.flatMap(({ date_of_birth }) => {
    const date = birthDateOf(date_of_birth);
    return date ? [`${date.getFullYear()}-${String(date.getMonth() + 1).padStart(2, '0')}`] : [];
  });

/** A picked day as the children editor writes it: Latin digits whatever the language. */
export const storedBirthDate = (day: Date) => dayjs(day).locale('en').format('YYYYMMDD');

/** "April 12th, 2018" in the app's language; nothing while the date isn't known. */
export function birthDateText({ date_of_birth }: Child): string | undefined {
  const date = birthDateOf(date_of_birth);
  return date ? dayjs(date).format(dayjs.locale() === 'ar' ? 'D MMMM YYYY' : 'MMMM Do, YYYY') : undefined;
}

export const newChild = (): Child => ({ firstname: '', lastname: '', date_of_birth: null });

export const hasBirthDate = (child: Child) => !!birthDateOf(child.date_of_birth);

/** The last name is left out: a saved child may lack it, and has it typed in for a booking. */
export const identityOf = ({ firstname, date_of_birth }: Child) =>
  `${firstname?.trim().toLowerCase()} ${birthDateOf(date_of_birth)?.getTime()}`;

/** A child gets its id with its first save. */
export const isSameChild = (one: Child, other: Child) =>
  one.id && other.id ? one.id === other.id : identityOf(one) === identityOf(other);

export const isCompleteChild = (child: Child) => !!child.firstname && hasBirthDate(child);

/** A sorted copy: the account's own list keeps its order. */
export const byFirstName = (children: Child[]): Child[] =>
  [...children].sort((a, b) => (a.firstname ?? '').localeCompare(b.firstname ?? ''));

const OLDEST_AGE = 12;
const OLDER = 99;

/** The age choice of each child, in completed years. */
export const agesOf = (children: Child[], now = new Date()): number[] =>
  children.map(({ date_of_birth }) => {
    const years = dayjs(now).diff(birthDateOf(date_of_birth), 'year');
    return years > OLDEST_AGE ? OLDER : years;
  });
