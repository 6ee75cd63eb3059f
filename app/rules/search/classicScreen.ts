import type { Dayjs } from 'dayjs';

import type { Activity, Category, Company } from '@/types/activity';

import { listOf } from '../records';

export const PAGE_SIZE = 30;
const RECKONED_ROW = 100;
const ASK_AHEAD = 600;
const FLICK = 10;
const COLLAPSED_AT = 200;

export const ONLINE_AREAS = [
  { id: 1256, name: 'Online', text: 'areas.online' },
  { id: 1260, name: 'Online Store', text: 'areas.online_store' },
] as const;

/** The categories to which a search is held for as long as its screen is open. */
export function scopeOf(route: { categories?: Category[]; category_id?: number | string }, offered: Category[]) {
  const given = listOf(route.categories);
  const categories = given.length > 0 ? given : offered.filter(({ id }) => id === Number(route.category_id));
  return {
    categories,
    names: categories.map(({ name }) => name).join(', '),
    subCategories: categories.flatMap(({ sub_categories }) =>
      // One that the server has left without a name can't be offered.
      listOf(sub_categories)
        .filter(({ name }) => !!name)
        .sort((a, b) => a.name.localeCompare(b.name)),
    ),
    /** What is done at home has no day and no place. */
    isCompact: given.some(({ name }) => name === 'TaVO at Home'),
  };
}

export type Scope = ReturnType<typeof scopeOf>;

/** "Mar 5 - 6"; Arabic puts the days before the month. On its last day a weekend is one day long. */
export function chipDays(first: Dayjs, last = first): string {
  const days = last.isSame(first, 'day') ? `${first.date()}` : `${first.date()} - ${last.date()}`;
  return first.locale() === 'ar' ? `${days} ${last.format('MMM')}` : `${first.format('MMM')} ${days}`;
}

export type ResultRow = { key: string } & (
  { kind: 'activity'; activity: Activity } | { kind: 'company'; company: Company } | { kind: 'folded'; count: number }
);

type Results = { ads: Activity[]; companyResults: Company[]; searchResults: Activity[]; showAllCompanies: boolean };

/** A featured result may be among the activities too, and shows twice; one that two pages hold shows once. */
export function resultRows({ ads, companyResults, searchResults, showAllCompanies }: Results): ResultRow[] {
  const companies = showAllCompanies ? companyResults : companyResults.slice(0, 1);
  const count = companyResults.length - companies.length;
  const rows: ResultRow[] = [
    ...ads.map((activity) => ({ key: `ad-${activity.id}`, kind: 'activity', activity }) as const),
    ...companies.map((company) => ({ key: `company-${company.id}`, kind: 'company', company }) as const),
    ...(count > 0 ? [{ key: 'folded', kind: 'folded', count } as const] : []),
    ...searchResults.map((activity) => ({ key: `activity-${activity.id}`, kind: 'activity', activity }) as const),
  ];
  return [...new Map(rows.map((row) => [row.key, row])).values()];
}

export const isNextPageDue = (offset: number, page: number) => offset > PAGE_SIZE * RECKONED_ROW * page - ASK_AHEAD;

/** Where the list comes to rest when a drag whose last step was `step` leaves the chips half open. */
export function snapOffset(offset: number, step: number): number | undefined {
  if (step >= FLICK || offset >= COLLAPSED_AT) return undefined;
  const collapses = step > 0 ? offset > 40 : offset >= 160;
  return collapses ? COLLAPSED_AT : 0;
}
