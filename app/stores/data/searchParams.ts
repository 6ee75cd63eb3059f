/*
 * Keeps the filters of the classic search in one observable state, together with the marks of its
 * summary and the booking fields. The methods work out the next value with rule functions and
 * write it through `params.set`; the getters derive texts and counts from the same state. Where a
 * choice is measured against everything on offer, the offer is read from `dataState`, except for
 * areas, which the caller hands in.
 */
import dayjs, { type Dayjs } from 'dayjs';

import { t, tFrom } from '@/i18n';
import { ymd } from '@/rules/dates/day';
import { toggledAge } from '@/rules/search/ages';
import { allAreasOrNone } from '@/rules/search/areas';
import { classicSearchBody } from '@/rules/search/classicBody';
import {
  allOrNone,
  countFilters,
  filtersOfRoute,
  freshFilters,
  noChoices,
  plainFilters,
  toggled,
  withoutDistance,
  type RouteFilters,
} from '@/rules/search/filters';
import type { Area } from '@/types/activity';
import type { Choice } from '@/types/search';

import { choiceText } from '../support/choiceText';
import { createState, createStore } from '../support/state';
import { user } from '../user/state';
import { dataState } from './state';

/** Which chips of the classic search made the choice of day and place, in the words of its summary. */
const noMarks = () => ({
  dayMark: null as 'Today' | 'This weekend' | 'Pick' | null,
  placeMark: null as string | null,
});

/**
 * A factory and not a constant, so that each call builds new arrays and objects instead of sharing
 * them.
 */
const fresh = () => ({
  ...freshFilters(),
  ...noMarks(),
  /** The text of the quick search, in the activity picker. */
  qq: '',
  sortingPossiblities: ['popular', 'importance'],

  // The one booking date and party size that all booking screens and carts share.
  reservationDate: null as Dayjs | null,
  reservationPersons: null as number | null,
  reservationChilds: null as number | null,
});

/**
 * Derived from the factory, so a field added to `fresh` is accepted by `setStoreState` at once.
 */
type Fields = ReturnType<typeof fresh>;

const params = createState(fresh);

export const searchParams = createStore(params, {
  environments: ['indoor', 'outdoor', 'both'],
  time_of_days: ['all', 'morning', 'afternoon', 'evening'],
  class_or_workshops: ['classes only', 'exclude classes', 'all'],

  // Spreading `false` adds nothing, so `reset(false)` leaves the choices and marks to what
  // `plainFilters` says. The city is written last and therefore wins over one from the spreads; an
  // empty city on the account becomes null.
  reset(full = true) {
    params.set({ ...(full && { ...noChoices(), ...noMarks() }), ...plainFilters(), city: user.account.city || null });
  },

  // The coordinates go, so the order by distance has to go with them.
  leavePlace(): void {
    params.set({ city: null, placeMark: null, coordinates: null });
    searchParams.sortByDefault();
  },

  // Areas belong to a city, so they can't outlive it; `leavePlace` alone keeps them.
  leaveCity(): void {
    searchParams.leavePlace();
    params.set({ areas: [] });
  },

  getJson: () => classicSearchBody(params, dataState),

  /** Like `set`, for a route's parameters: reads `category_id` and `sub_category_id`, and skips what is no filter. */
  setFromRoute(route?: RouteFilters | null) {
    params.set(filtersOfRoute(route ?? {}));
  },

  setStoreState<Name extends keyof Fields>(name: Name, value: Fields[Name]) {
    params.set({ [name]: value });
  },

  toggleCategory(category?: Choice | null) {
    if (category) params.set({ categories: toggled(params.categories, category) });
  },

  toggleAllCategories() {
    params.set({ categories: allOrNone(params.categories, dataState.categories) });
  },

  toggleAge(age: number) {
    params.set({ ages: toggledAge(params.ages, age) });
  },

  toggleArea(area: Choice) {
    params.set({ areas: toggled(params.areas, area) });
  },

  toggleAllAreas(offered: readonly Area[]) {
    params.set({ areas: allAreasOrNone(params.areas, offered) });
  },

  // The Set keeps a repeated call from listing the entry twice: popular and importance become
  // popular, importance and distance, and stay so.
  sortByDistance() {
    params.set({ sorting: 'distance', sortingPossiblities: [...new Set([...params.sortingPossiblities, 'distance'])] });
  },

  sortByDefault() {
    params.set({ sorting: 'importance', sortingPossiblities: withoutDistance(params.sortingPossiblities) });
  },

  /** Invalid dates until the home data have arrived. */
  getNextWeekend: () => ({
    StartWeekEnd: dayjs(dataState.weekend_start_date),
    EndWeekEnd: dayjs(dataState.weekend_end_date),
  }),

  getToday: () => dayjs(),

  // `month()` counts from 0, so 5 March gives "5 " and the entry at index 2 of the month names.
  get formattedDate() {
    return params.date ? `${params.date.date()} ${tFrom('months', params.date.month())}` : '';
  },

  get ymdDate() {
    return params.date ? ymd(params.date) : null;
  },

  get filterCount() {
    return countFilters(params, dataState.ages.length);
  },

  get categoriesText() {
    return choiceText(params.categories, dataState.categories.length, t('shared.all_categories'));
  },
});
