import dayjs, { type ConfigType } from 'dayjs';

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
