import dayjs, { type ConfigType } from 'dayjs';

/** A day as servers read it, "2027-03-05": Latin digits whatever the language. */
export const ymd = (date: ConfigType) => dayjs(date).locale('en').format('YYYY-MM-DD');

/** Phones read no time with a blank before its zone. */
export const readableTime = (time: string) => time.replace(/ UTC$/, '+0000').replace(/ (?=[+-]\d\d:?\d\d$)/, '');

/** Empty for a date that is missing or can't be read. */
export const dateText = (date: string | null | undefined, pattern: string) =>
  date && dayjs(date).isValid() ? dayjs(date).format(pattern) : '';
