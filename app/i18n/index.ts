import dayjs from 'dayjs';
import arabicDates from 'dayjs/locale/ar';
import { observable, runInAction } from 'mobx';

import { direction } from '@/platform/direction';
import { restart } from '@/platform/restart';
import { readableTime } from '@/rules/dates/day';
import { toNumber } from '@/rules/money/amounts';

import { strftime } from './format';
import type { TextFamily, TextKey, TextParams } from './keys';
import { lookUp } from './lookup';

export type { TextFamily, TextKey, TextParams } from './keys';

const RTL: readonly string[] = ['ar'];
const RESTART_DELAY_MS = 500;

// The library's own Arabic marks the hour after noon as morning.
const ARABIC_DATES = { ...arabicDates, meridiem: (hour: number) => (hour < 12 ? 'ص' : 'م') };
dayjs.locale(ARABIC_DATES, undefined, true);

dayjs.extend((_, { prototype }) => {
  const dates = prototype as unknown as { parse: (config: { date: unknown }) => void };
  const { parse } = dates;
  dates.parse = function (config) {
    const { date } = config;
    parse.call(this, typeof date === 'string' ? { ...config, date: readableTime(date) } : config);
  };
});

const currentLocale = observable.box('en');

function setLocale(locale: string) {
  dayjs.locale(locale === 'ar' ? 'ar' : 'en');
  runInAction(() => currentLocale.set(locale));
}

// The direction outlives a restart, so it tells the language before the stored city has been read.
setLocale(direction.isRTL ? 'ar' : 'en');

/** The text of a key in the current language. `count` chooses the form of a plural entry. */
export function t(key: TextKey, params?: TextParams): string {
  return lookUp(currentLocale.get(), key, params) ?? key;
}

/** The text that a data value names: `tFrom('bookings.status', status)`. An unknown value is shown as it came. */
export function tFrom(family: TextFamily, value: string | number | null | undefined): string {
  return value == null ? '' : (lookUp(currentLocale.get(), `${family}.${value}`) ?? String(value));
}

/** The weekday "monday" as the server's records name it. */
export const serverWeekday = (weekday: string) => tFrom('days_map', weekday);

export const i18n = {
  t,
  toNumber,
  strftime,
  RTL,
  /** Fixed for one run of the app: a forced direction shows after the next start. */
  isRTL: direction.isRTL,

  /** Observable. Setting it also sets the language of dates. */
  get locale(): string {
    return currentLocale.get();
  },
  set locale(locale: string) {
    setLocale(locale);
  },

  switchLanguage(locale: string): void {
    direction.force(RTL.includes(locale));
    setLocale(locale);
    setTimeout(restart, RESTART_DELAY_MS);
  },

  IosSwitchLanguage(locale: string): void {
    direction.force(RTL.includes(locale));
    restart();
  },
};
