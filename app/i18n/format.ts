import dayjs, { type ConfigType } from 'dayjs';

export interface NumberOptions {
  precision?: number;
  strip_insignificant_zeros?: boolean;
}

/** 1234.5 reads "1,234.50" in both languages. For showing only: the comma makes it unfit for a request. */
export function toNumber(value: number, { precision = 2, strip_insignificant_zeros }: NumberOptions = {}): string {
  const scale = 10 ** precision;
  // Without toPrecision, 1.005 * 100 is 100.49999999999999 and would round down.
  const rounded = Math.round(Number((Math.abs(value) * scale).toPrecision(15))) / scale;
  const [whole = '', decimals = ''] = rounded.toFixed(precision).split('.');
  const fraction = strip_insignificant_zeros ? decimals.replace(/0+$/, '') : decimals;
  const sign = value < 0 && rounded > 0 ? '-' : '';
  return sign + whole.replace(/\B(?=(\d{3})+$)/g, ',') + (fraction && `.${fraction}`);
}

const DATE_TOKENS: Record<string, string> = {
  '%A': 'dddd',
  '%a': 'ddd',
  '%b': 'MMM',
  '%-d': 'D',
  '%I': 'hh',
  '%M': 'mm',
  '%p': 'A',
};

/** Names are English in both languages: callers use the weekday as a key of `days_map`. */
export function strftime(date: ConfigType, pattern: string): string {
  const english = dayjs(date).locale('en');
  return pattern.replace(/%-?[A-Za-z]/g, (specifier) => {
    const token = DATE_TOKENS[specifier];
    return token ? english.format(token) : specifier;
  });
}
