/*
 * Checks that the number of rows a list keeps mounted does not grow with its length. Every measure
 * describes a list and a scene that fills it to a given length; the same visit is made with a
 * short and a long one, and rows are counted at the top and again after scrolling to the end. Most
 * scenes get their length by rewriting the backend's replies, which has to be arranged in
 * `prepare`, while the home has a scene of its own.
 */
import type { Locator, Page } from '@playwright/test';

import type { Backend } from '../../server';
import type { LoggedRequest, Route } from '../../server/support/traffic';
import {
  arrive,
  CARD,
  FEED_CARD,
  homeOf,
  LONG,
  open,
  SHORT,
  visit,
  type Bench,
  type Finding,
  type Scene,
} from './visit';

type List = {
  measure: string;
  scene: (length: number) => Scene;
  /**
   * The test id of the element that scrolls; `row` is a selector within it.
   */
  list: string;
  row: string;
  /** What the list shows only at its very end. */
  lastText: string;
};

/** Lists mount in batches: the count is taken when it has stopped changing. */
async function mounted(rows: Locator, before = -1): Promise<number> {
  // Starting from -1, the first count can never match, so at least two are taken: 12, 20, 20 ends
  // with the third. It goes on for as long as the number keeps changing.
  await rows.page().waitForTimeout(1500);
  await rows.page().evaluate(() => new Promise((resolve) => requestIdleCallback(resolve)));
  const count = await rows.count();
  return count === before ? count : mounted(rows, count);
}

async function countRows(page: Page, scene: Scene, { list, row, lastText }: List) {
  await arrive(page, scene);
  const rows = page.getByTestId(list).locator(row);
  await rows.first().waitFor();
  const top = await mounted(rows);
  // Has to be taken before scrolling: it counts the rows that begin above the bottom edge and left
  // of the right edge of the window, not those mounted beyond.
  const screenful = await rows.evaluateAll(
    (all) =>
      all.map((one) => one.getBoundingClientRect()).filter((box) => box.top < innerHeight && box.left < innerWidth)
        .length,
  );
  // The list grows as it is scrolled.
  await page.waitForFunction(
    ([id, text]) => {
      const scroller = document.querySelector(`[data-testid="${id}"]`);
      if (!scroller) return false;
      // Judged before this step scrolls on, so the end counts only if the step before had reached
      // it. The 1 allows for fractions of a pixel. Being at the end is not enough, as more entries
      // may still load: the last text must be there too.
      const isAtEnd = scroller.scrollTop + scroller.clientHeight >= scroller.scrollHeight - 1;
      scroller.scrollTop += scroller.clientHeight;
      return isAtEnd && scroller.textContent?.includes(text);
    },
    [list, lastText] as const,
    { polling: 50, timeout: 300_000 },
  );
  return { top, end: await mounted(rows), screenful };
}

const rowsMounted =
  (list: List) =>
  async (bench: Bench): Promise<Finding> => {
    const count = (scene: Scene) => visit(bench, scene, (page) => countRows(page, scene, list));
    const short = await count(list.scene(SHORT));
    const long = await count(list.scene(LONG));
    // The short list sets the allowance. With a screenful of 6, 14 rows against 17 pass, and 14
    // against 21 fail; the larger of the differences at the top and at the end decides.
    return {
      measure: `${list.measure}, ${LONG} entries against ${SHORT}`,
      figure: `${long.top} and ${short.top} at the top, ${long.end} and ${short.end} at the end`,
      goal: `the same, within a screenful (${short.screenful})`,
      isMet: Math.max(Math.abs(long.top - short.top), Math.abs(long.end - short.end)) <= short.screenful,
    };
  };

const FIRST_ID = 100_000;
const LAST_TEXT = 'The last entry';

type Entry = Record<string, object>;

/** Makes the list under `key` so many copies of its first entry, all on the first page; `named` names the last. */
function lengthen(backend: Backend, route: Route, key: string, length: number, named: (entry: Entry) => object) {
  const edit = (reply: Record<string, Entry[]>) => {
    const [first] = reply[key] ?? [];
    // Looks at every request logged for the route, not just the latest: once a further page has
    // been asked for, all replies from then on hold an empty list, which tells the page that
    // nothing follows.
    const isFirstPage = backend.requests(route).every(isOfFirstPage);
    if (!first || !isFirstPage) return { ...reply, [key]: [] };
    const entries = [...Array<object>(length - 1).fill(first), named(first)];
    // The copies share one id, so each gets its own by place. A length of 3 gives 100000, 100001
    // and 100002, the last being the named one.
    return { ...reply, [key]: entries.map((entry, index) => ({ ...entry, id: FIRST_ID + index })) };
  };
  // Without end, since the page may ask for the route more than once.
  backend.script(route, { edit, times: Infinity });
}

/**
 * The page number may come in the query or in the body, as text or number; a request without one
 * asks for the first.
 */
const isOfFirstPage = ({ query, body }: LoggedRequest) =>
  Number(query.page ?? (body as { page?: number }).page ?? 1) === 1;

export const homeRows = rowsMounted({
  measure: 'cards mounted on the home',
  scene: homeOf,
  list: 'home-list',
  row: CARD,
  lastText: 'Places families love',
});

export const feedRows = rowsMounted({
  measure: 'rows mounted in the vertical feed',
  scene: (length) => ({
    card: FEED_CARD,
    prepare(backend) {
      backend.world.config.home_screen = 2;
      // Here the name sits inside `item_data`, so the copy is made at both levels to leave the
      // other copies' shared object unchanged.
      lengthen(backend, '/v3/tavo_home', 'tavo_home_items', length, (item) => ({
        ...item,
        item_data: { ...item.item_data, name: LAST_TEXT },
      }));
    },
  }),
  list: 'feed-list',
  row: FEED_CARD,
  lastText: LAST_TEXT,
});

export const searchRows = rowsMounted({
  measure: 'rows mounted in the classic search',
  scene: (length) => ({
    prepare(backend) {
      backend.world.config.home_screen = 1;
      lengthen(backend, '/v1/search_results.json', 'activities', length, (one) => ({ ...one, name: LAST_TEXT }));
    },
    // The list is not on the screen where the visit arrives, so the scene says how to get there.
    reach: (page) => open(page, 'Search'),
  }),
  list: 'results',
  row: '[data-testid="result"]',
  lastText: LAST_TEXT,
});

export const reviewRows = rowsMounted({
  measure: 'rows mounted in the reviews feed',
  scene: (length) => ({
    prepare(backend) {
      backend.world.config.home_screen = 1;
      // A pattern, since the path may end with a slash or without.
      lengthen(backend, /streams\/?$/, 'streams', length, (entry) => ({ ...entry, content: LAST_TEXT }));
    },
    reach: (page) => page.getByRole('tab', { name: /Review/ }).click(),
  }),
  list: 'reviews',
  row: '[data-testid^="review-"]',
  lastText: LAST_TEXT,
});
