import dayjs, { type ConfigType } from 'dayjs';

export type Day = NonNullable<ConfigType>;

/** A date as servers read it, whatever the app's language. Without a pattern: ISO 8601 with the offset. */
export const serverDate = (date: Day, pattern?: string): string => dayjs(date).locale('en').format(pattern);
