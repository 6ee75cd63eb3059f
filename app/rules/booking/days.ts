import dayjs, { type ConfigType } from 'dayjs';

export type Day = NonNullable<ConfigType>;

/**
 * A day or time as the text names it: with an offset it is the place's own, wherever the phone is. One that ends in "Z"
 * is read by the phone's clock.
 */
export const placeTime = (text?: string | null) => dayjs(text?.replace(/(:\d\d.*?) ?[+-]\d\d:?\d\d$/, '$1') || null);

/** A date as servers read it, whatever the app's language. Without a pattern: ISO 8601 with the offset. */
export const serverDate = (date: Day, pattern?: string): string => dayjs(date).locale('en').format(pattern);
