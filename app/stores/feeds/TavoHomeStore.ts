import { runInAction } from 'mobx';

import { drawableFeed, firstPageOf } from '@/rules/feed/replies';
import { sentrySwitch } from '@/services/analytics';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { FeedReplyV3, HomeList } from '@/types/feed';

import { dataState } from '../data/state';
import { popUps } from '../popUps/state';
import { createState, createStore } from '../support/state';
import { user } from '../user/state';
import { askForFeed, logFailure, thisReader } from './requests';

type ListId = number | '' | null;

const FIRST_LIST = 1;
const MOST_BLANK_PAGES = 3;

/** The loads of one list, from its first page on. `applied` resolves when all asked for so far have ended. */
const newSeries = () => ({ applied: Promise.resolve() });

const idle = { loadingHomeData: false, loadingHomeBuckets: false, pagingHomeData: false };

const state = createState(() => ({
  ...firstPageOf({}),
  ...idle,
  tavoHomeActiveBuckets: null as HomeList | null,
  /** The phone is too far from the city for a list of nearby places. */
  user_nearby: false,
  /** The page that the next load asks for. A failed page is taken back, so that `increasePage` reaches it again. */
  pageNumber: 1,
  pagingEnded: false,
  /** The last page asked for, first or later, didn't come; or several in a row brought nothing to show. */
  failed: false,
  /** Whose items these are. */
  source: { cityId: null as number | null, listId: null as ListId },
  series: newSeries(),
}));

const askForPage = (listId: ListId, page: number, isWanted: () => boolean) =>
  askForFeed((origin, sender) => Api.getNewTavoHomeData(...origin, page, listId, ...sender), isWanted);

/** The pages asked for after a failed one are given up with it, or the list would have a gap. */
function giveUp(page: number, failure: unknown) {
  logFailure(failure);
  const tavoHomeActiveBuckets = state.tavoHomeActiveBuckets ?? state.tavoHomeBuckets[0] ?? null;
  state.set({ ...idle, failed: true, pageNumber: page - 1, series: newSeries(), tavoHomeActiveBuckets });
}

const sourceOf = (listId: ListId) => ({ cityId: user.account.tenant.id, listId: listId || FIRST_LIST });

/** Should the load fail, another list's items would stand under the new title, another city's in the new currency. */
function dropOthers(listId: ListId) {
  const source = sourceOf(listId);
  if (source.cityId !== state.source.cityId) state.set({ ...firstPageOf({}), source });
  else if (source.listId !== state.source.listId) state.set({ tavoHomeItems: [], source });
}

function showFirstPage(reply: FeedReplyV3, listId: ListId) {
  const fields = firstPageOf(reply);
  runInAction(() => {
    state.set({
      ...fields,
      source: sourceOf(listId),
      tavoHomeActiveBuckets: state.tavoHomeActiveBuckets ?? fields.tavoHomeBuckets[0] ?? null,
      user_nearby: !!reply.user_nearby,
      loadingHomeData: false,
      loadingHomeBuckets: false,
    });
    dataState.set({ currentGameEvent: fields.currentGameEvent });
  });
  sentrySwitch(reply.enable_sentry).catch((error) => log('Save crash report switch error:', error));
}

async function loadFirstPage(listId: ListId, isCurrent: () => boolean) {
  try {
    const reply = await askForPage(listId, 1, isCurrent);
    if (isCurrent()) showFirstPage(reply, listId);
  } catch (failure) {
    if (isCurrent()) giveUp(1, failure);
  }
}

async function loadLaterPage(listId: ListId, page: number, isCurrent: () => boolean) {
  const sameReader = thisReader();
  const request = askForPage(listId, page, () => false);
  // Pages travel side by side, and are appended in their order.
  await Promise.allSettled([state.series.applied, request]);
  try {
    const { tavo_home_items: items } = await request;
    if (!isCurrent()) return;
    if (!sameReader()) throw new Error('The page is for another city or user');
    if (!Array.isArray(items)) throw new Error('The page has no items');
    state.set({
      ...(items.length > 0 ? { tavoHomeItems: [...state.tavoHomeItems, ...items] } : { pagingEnded: true }),
      pagingHomeData: state.pageNumber > page,
    });
  } catch (failure) {
    if (isCurrent()) giveUp(page, failure);
  }
}

/** Loads page `pageNumber` of a list; a first page supersedes all loads before it. Never rejects. */
async function getNewTavoHomeData(listId: ListId = '', quiet = false) {
  if (state.loadingHomeData) return;
  const page = state.pageNumber;
  if (page > 1) state.set({ pagingHomeData: true, failed: false });
  else {
    const loading = quiet ? {} : listId ? { loadingHomeBuckets: true } : { loadingHomeData: true };
    dropOthers(listId);
    state.set({ ...idle, ...loading, failed: false, pageNumber: 1, series: newSeries() });
  }

  const { series } = state;
  const isCurrent = () => state.series === series;
  series.applied = page > 1 ? loadLaterPage(listId, page, isCurrent) : loadFirstPage(listId, isCurrent);
  await series.applied;
}

const increasePage = () => state.set({ pageNumber: state.pageNumber + 1 });

const cardCount = () => drawableFeed(state.tavoHomeItems).length;

/** The vertical home feed: the city's lists, and the items of the active one. */
export const TavoHomeStore = createStore(state, {
  increasePage,
  getNewTavoHomeData,

  /** Shows a list from its first page. Without one it is the city's first, which its reply makes the active one. */
  openList(list: HomeList | null) {
    // A list that the family asks for may bring a cancelled survey again, as it does the advert.
    if (list) popUps.set({ closedSurvey: null });
    state.set({ pageNumber: 1, pagingEnded: false, tavoHomeActiveBuckets: list });
    return getNewTavoHomeData(list?.id ?? FIRST_LIST);
  },

  /**
   * Asks for the active list's next page, if it may have one. A page without a card doesn't move the list's end, so no
   * scroll would ask again: a few more follow by themselves, and then it is left to a Retry.
   */
  async showMore() {
    if (state.pagingEnded) return;
    const { series } = state;
    const before = cardCount();
    for (let blanks = 0; blanks < MOST_BLANK_PAGES; blanks++) {
      increasePage();
      await getNewTavoHomeData(state.tavoHomeActiveBuckets?.id ?? '', true);
      const isTakenOver = state.series !== series || state.loadingHomeData || state.pagingHomeData;
      if (isTakenOver || state.pagingEnded || cardCount() > before) return;
    }
    state.set({ failed: true });
  },
});
