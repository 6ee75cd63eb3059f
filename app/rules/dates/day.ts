import dayjs, { type ConfigType } from 'dayjs';

/** A day as servers read it, "2027-03-05": Latin digits whatever the language. */
export const ymd = (date: ConfigType) => dayjs(date).locale('en').format('YYYY-MM-DD');
