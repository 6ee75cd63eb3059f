import dayjs from 'dayjs';

const addLeadingZeros = (value: number) => String(value).padStart(2, '0');

/** Whole seconds until the end: 0 after it, and without a readable one. */
export const secondsLeft = (end: string | null | undefined, now: number) =>
  Math.max(0, dayjs(end ?? null).unix() - Math.floor(now / 1000)) || 0;

/** The days and the clock, in reading order. */
export function countdownParts(seconds: number, dayWord: (count: number) => string, isRTL: boolean): [string, string] {
  const count = Math.floor(seconds / 86_400);
  const days = `${count} ${dayWord(count)}`;
  const clock = [Math.floor(seconds / 3600) % 24, Math.floor(seconds / 60) % 60, seconds % 60]
    .map(addLeadingZeros)
    .join(':');
  return isRTL ? [clock, days] : [days, clock];
}
