import type { Dayjs } from 'dayjs';

import { t } from '@/i18n';
import { isNextPageDue } from '@/rules/search/classicScreen';
import { Segment } from '@/services/analytics';
import type { RouteParams } from '@/types/routes';
import type { Choice } from '@/types/search';

import { busy, search } from '../data/search';
import { searchParams } from '../data/searchParams';
import { dataState } from '../data/state';
import { createStore } from '../support/state';
import { watch } from '../support/watch';
import { city } from '../user/city';
import { locator } from './locator';

const NEAR_ME = 'Near me';
const PAY_TYPES = { free: 'free', deals: 'deals', book_now: 'book now' } as const;

let endWait: (() => void) | undefined;

/** The wait for a position counts as a search under way. */
const nearMe = locator({
  set({ coordinates, locating }) {
    if (coordinates) return searchParams.set({ coordinates });
    endWait?.();
    endWait = locating ? busy() : undefined;
  },
});

function enterCity(name: string) {
  const isChosen = searchParams.city === name;
  searchParams.leavePlace();
  if ((name !== 'dubai' && name !== 'abu_dhabi') || isChosen) return;
  searchParams.set({ city: name, placeMark: t(`shared.${name}`) });
}

const noDay = () => searchParams.set({ dayMark: null, date: null, endDate: null });

/** What the controls of the classic search screen do to `searchParams`; the searches follow by themselves. */
export const ClassicSearch = createStore(
  {},
  {
    /** The order counts: the location choice clears a city that the route then puts back. */
    open(route: NonNullable<RouteParams['Search']>) {
      searchParams.reset();
      dataState.set({ showAllCompanies: false });
      if (route.searchText !== undefined) searchParams.set({ q: route.searchText });
      enterCity(route.city ?? city.cityText);
      if (route.areas?.length) searchParams.leavePlace();
      searchParams.setFromRoute(route);
    },

    /** The reset above the results: a search within categories stays in them. */
    reset(categories: Choice[]) {
      searchParams.reset();
      searchParams.set({ categories });
    },

    toggleToday() {
      if (searchParams.dayMark === 'Today') return noDay();
      searchParams.set({ dayMark: 'Today', date: searchParams.getToday(), endDate: null });
    },

    toggleWeekend() {
      if (searchParams.dayMark === 'This weekend') return noDay();
      const { StartWeekEnd, EndWeekEnd } = searchParams.getNextWeekend();
      searchParams.set({ dayMark: 'This weekend', date: StartWeekEnd, endDate: EndWeekEnd });
    },

    /** The search beneath a booking goes on with the day that is booked. */
    followBooking(day: Dayjs) {
      searchParams.set({ dayMark: 'Pick', date: day, endDate: null });
    },

    get isNearMe() {
      return searchParams.placeMark === NEAR_ME;
    },

    toggleNearMe() {
      if (searchParams.placeMark === NEAR_ME) return searchParams.leavePlace();
      searchParams.set({ city: null, placeMark: NEAR_ME, areas: [] });
      searchParams.sortByDistance();
      void nearMe.locate();
    },

    togglePayType(type: keyof typeof PAY_TYPES) {
      void Segment.track('payTypeSelected', { filter: PAY_TYPES[type] });
      searchParams.setStoreState(type, !searchParams[type]);
    },

    scrolledTo(offset: number) {
      if (isNextPageDue(offset, dataState.currentPage)) void search.searchNext();
    },
  },
);

// A reset turns "Near me" off too, from wherever it comes.
watch(
  () => searchParams.placeMark,
  () => ClassicSearch.isNearMe || nearMe.drop(),
);
