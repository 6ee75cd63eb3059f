/*
 * Sends searches and keeps their results in the data state. A first page starts a new series;
 * further pages wait in it for those before them, and replies of an abandoned series are dropped.
 * `busy` counts the searches under way, so overlapping ones keep the screen busy until the last
 * has ended. `watchSearchParams` turns changes of the parameters into searches, with a pause for
 * typing and a delay for filters.
 */
import { reaction, runInAction } from 'mobx';

import { t } from '@/i18n';
import { listOf } from '@/rules/records';
import { PAGE_SIZE } from '@/rules/search/classicScreen';
import { Segment } from '@/services/analytics';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { SearchBody, SearchReply } from '@/types/search';

import { Latest } from '../support/Latest';
import { thisEra } from '../support/state';
import { watch } from '../support/watch';
import { thisCity, user } from '../user/state';
import { searchParams } from './searchParams';
import { dataState } from './state';

const TYPING_PAUSE_MS = 400;
const FILTER_DELAY_MS = 100;
const QUICK_SEARCH_DELAY_MS = 50;

type Run = { page?: number; noLoading?: boolean };

/** The pages of one search. Each is shown once those before it are, and only while this is the current series. */
const newSeries = (isWanted = thisCity()) => ({ isWanted, shown: Promise.resolve() });
let series = newSeries();

const quickLoad = new Latest();

/** Counts a search as under way, and answers the function that counts it out. */
export function busy(): () => void {
  // A sign-out sets the counter back to 0. A search from before it must not count down one that
  // began after it.
  const sameEra = thisEra();
  dataState.set({ loading: dataState.loading + 1 });
  return () => sameEra() && dataState.set({ loading: Math.max(0, dataState.loading - 1) });
}

function trackQuery(params: typeof searchParams, body: SearchBody) {
  // Chosen areas win over coordinates when both are set; an empty list of areas counts as none.
  const place = body.area_ids?.length ? 'select' : body.coordinates ? 'nearby' : 'everywhere';
  void Segment.track('freeSearchPerformed', {
    query: params.q,
    date: params.date ? params.formattedDate : null,
    categories: params.categories.map(({ id, name }) => ({ id, name })),
    location: t(`search.${place}`),
  });
}

function showFirstPage(reply: SearchReply) {
  dataState.set({
    ads: listOf(reply.ads).map((ad) => ({ ...ad, isFeature: true })),
    searchResults: listOf(reply.activities),
    companyResults: listOf(reply.companies),
    totalResults: reply.total_results ?? 0,
  });
}

/**
 * No `page` means the first one, which replaces the lists. A first page that failed changes
 * nothing here, so the last total stays.
 */
function show(reply: SearchReply | undefined, page?: number) {
  if (!page) return reply && showFirstPage(reply);
  if (reply) return dataState.set({ searchResults: [...dataState.searchResults, ...listOf(reply.activities)] });
  // The next scroll asks for this page again; those after it would leave a gap.
  dataState.set({ currentPage: page - 1 });
  // Page 3 may already be waiting when page 2 fails. With a new series it no longer matches and is
  // dropped, and `currentPage` is 1, so the next scroll asks for page 2. The city check is carried
  // over, as the search itself is still the same.
  series = newSeries(series.isWanted);
}

export const search = {
  /** Never rejects. */
  search(params: typeof searchParams, extra: object = {}, { page, noLoading }: Run = {}): Promise<void> {
    const done = noLoading ? undefined : busy();
    const body = { ...params.getJson(), ...(page && { page }) };
    if (params.q) trackQuery(params, body);
    if (!page) {
      // Makes the replies of the previous search stale before its results are cleared, so none can
      // land in the emptied list.
      series = newSeries();
      dataState.set({ searchResults: [], currentPage: 1 });
    }

    const own = series;
    // The catch turns a failure into an undefined reply. Without it one failed page would reject
    // `shown`, and each page chained to it would fail too.
    const request = Api.search(body, extra).catch((error) => log('Search error:', error));
    own.shown = Promise.all([request, own.shown]).then(([reply]) =>
      runInAction(() => {
        // Checked when the page's turn comes, not when its reply arrives. `done` runs in either
        // case, or a dropped search would leave the counter up.
        if (own === series && own.isWanted()) show(reply?.data, page);
        done?.();
      }),
    );
    return own.shown;
  },

  /** The counter also advances past the last page: the screen's scroll threshold grows with it. */
  async searchNext() {
    const page = dataState.currentPage + 1;
    // Set before the request, so that a second scroll during the load asks for the page after this
    // one.
    dataState.set({ currentPage: page });
    // Page 2 is sent only if the total is above one `PAGE_SIZE`, page 3 only if it is above two.
    if (PAGE_SIZE * (page - 1) < dataState.totalResults)
      await search.search(searchParams, {}, { page, noLoading: true });
  },

  async quickSearch(q: string) {
    const done = busy();
    // `quickLoad` drops replies to older texts, but not one for a city that was left meanwhile;
    // this check does that.
    const sameCity = thisCity();
    await quickLoad.run({
      send: () => Api.quickSearch({ q }),
      apply: ({ data: reply }) =>
        reply && sameCity() && dataState.set({ quickSearchResults: listOf(reply.activities) }),
      failed: (failure) => log('Quick search error:', failure),
    });
    done();
  },

  resetAllFilters: () => searchParams.reset(),
  resetFilters: () => searchParams.reset(false),
};

/**
 * Each filter is read here so that MobX tracks it; one that isn't in the list would change without
 * starting a search. `q` and `qq` are left out because they have watchers of their own.
 */
function watchedFilters() {
  const { date, endDate, categories, sub_categories, ages, areas, coordinates } = searchParams;
  const { sorting, environment, time_of_day, class_or_workshop, free, deals, book_now } = searchParams;
  return [
    [date, endDate, categories, sub_categories, ages, areas, coordinates],
    [sorting, environment, time_of_day, class_or_workshop, free, deals, book_now],
  ];
}

/** Searches whenever the parameters change. Answers the functions that stop it. */
export function watchSearchParams(): (() => void)[] {
  let typing: ReturnType<typeof setTimeout> | undefined;
  const run = () => search.search(searchParams);
  const runAfterPause = () => {
    // Taken when the letter is typed. If the account is reset before the pause is over, the timer
    // still fires but searches nothing.
    const sameEra = thisEra();
    clearTimeout(typing);
    typing = setTimeout(() => sameEra() && run(), TYPING_PAUSE_MS);
  };
  // The last function clears a pause that has already begun, as stopping the watcher of `q` would
  // not keep its timer from firing.
  return [
    watch(() => searchParams.q, runAfterPause),
    watch(
      () => searchParams.qq,
      () => search.quickSearch(searchParams.qq),
      QUICK_SEARCH_DELAY_MS,
    ),
    watch(watchedFilters, run, FILTER_DELAY_MS),
    // Or an activity's map would show the last city's results, and search in its areas.
    reaction(
      () => user.account.tenant.id,
      (now, before) => now !== null && before !== null && searchParams.leaveCity(),
    ),
    () => clearTimeout(typing),
  ];
}
