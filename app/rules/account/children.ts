import type { Child } from '@/types/account';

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
