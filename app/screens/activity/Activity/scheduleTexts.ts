/*
 * Words activities, terms and prices as the lines the schedule shows, without rendering or keeping
 * state. A heading goes one of two ways: an event is worded from the dates of its term, another
 * activity from its weekly days. Missing parts turn up as empty strings, which joined drops
 * together with their separators.
 */
import { t, tFrom } from '@/i18n';
import { specialKindsOf, timeText, weekOf } from '@/rules/activity/schedule';
import { dateText } from '@/rules/dates/day';
import { listText } from '@/rules/text/list';
import type { Activity, ActivityTerm, TermPrice } from '@/types/activity';

export type Lines = { title: string; subtitle?: string };

/**
 * Leaves no separator hanging: an empty string and "04:00 PM" joined by " - " give just "04:00
 * PM".
 */
const joined = (parts: string[], by: string) => parts.filter(Boolean).join(by);

function eventHeading({ is_class_or_workshop }: Activity, { start_date, end_date, start_time }: ActivityTerm): Lines {
  // The Set compares the formatted dates, so an event that starts and ends on 2027-03-05 reads
  // "Fri 5 Mar 2027" and not the date twice.
  const days = new Set([start_date, end_date].map((date) => dateText(date, 'ddd D MMM YYYY')));
  const start = joined([dateText(start_date, 'ddd D MMM'), timeText(start_time)], ' ');
  const starts = t(is_class_or_workshop ? 'activity.term_starts' : 'shared.starts');
  return { title: joined([...days], ' - '), subtitle: start ? `${starts} ${start}` : t('shared.see_schedule') };
}

function weeklyHeading({ available_days }: Activity): Lines {
  // hours is missing when no single span fits the week, as with a Friday that ends at both 20:00
  // and 23:00. The title then names the days alone and the subtitle points to the schedule.
  const { days, isDaily, hours } = weekOf(available_days ?? [], 'day_short');
  // Begins with a space so that it can follow a single day directly. The title for several days
  // adds one more, hence the two spaces in "Every day  from".
  const times = hours ? ` ${t('shared.amount.from')} ${hours.from} ${t('shared.amount.to')} ${hours.to}` : '';
  const subtitle = hours ? undefined : t('shared.see_schedule');
  if (days.length <= 1) return { title: `${days[0] ?? ''}${times}`, subtitle };
  return { title: `${isDaily ? t('shared.everyday') : `${t('shared.every')} ${listText(days)}`} ${times}`, subtitle };
}

/** It has a second line only where the full schedule tells more. */
export const headingOf = (activity: Activity, term: ActivityTerm) =>
  activity.is_event ? eventHeading(activity, term) : weeklyHeading(activity);

export function termsLinkOf({ is_class_or_workshop }: Activity, terms: ActivityTerm[]): string {
  const kinds = specialKindsOf(terms);
  if (kinds.length > 0) return `${kinds.join(' & ')} timings are applicable`;
  // The term on show is not counted, so two terms give 1.
  const count = terms.length - 1;
  return `${count} ${is_class_or_workshop ? t('activity.more_terms', { count }) : t('activity.more_dates')}`;
}

/** A row of the choice between terms. */
export function termLinesOf(term: ActivityTerm): Lines {
  const [first = '', last = ''] = [term.start_date, term.end_date].map((date) => dateText(date, 'ddd D MMMM'));
  const kinds = specialKindsOf([term]).map((kind) => `(${kind})`);
  // With neither a date nor a time this is empty, and so is the subtitle, whereas an event's
  // heading falls back to pointing at the schedule.
  const start = joined([first, timeText(term.start_time)], ' - ');
  return {
    title: joined([joined([first, last], ' - '), ...kinds], ' '),
    subtitle: start && `${t('activity.term_starts')} ${start}`,
  };
}

/** What a price is for, and for whom. */
export function priceLinesOf({ per, peroverride, age_from, age_till }: TermPrice) {
  // Ages become labels before the Set merges them: 4 and 4 give "4", while 0 and 99 give "<1 -
  // 13+". The word for years is counted by the upper age, or by the lower one where that is
  // missing.
  const ages = joined([...new Set([age_from, age_till].map((age) => tFrom('ages', age)))], ' - ');
  return {
    unit: peroverride || tFrom('shared', per),
    ages: ages && `${ages} ${t('agePad.year', { count: age_till ?? age_from })}:`,
  };
}
