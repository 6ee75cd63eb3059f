/*
 * Takes five measurements of the running app and gives each as a Finding. An exported function
 * opens the app through visit, which hands a callback the page and the moment its first card
 * showed; the callback reads raw numbers out of the page, and the verdict is worked out from them
 * in Node. The visits within a function are awaited in turn, so they don't compete for the
 * machine. Where a figure is rounded for reading, isMet compares the value before that rounding.
 */
import type { Page } from '@playwright/test';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

import { CARD, FIRST_CARD, settled, visit, type Bench } from './visit';

export type Finding = { measure: string; figure: string; goal: string; isMet: boolean };

const [SHORT, LONG] = [40, 400];

export async function startScript(bench: Bench): Promise<Finding> {
  // Both times are on the page's own clock, so they can be compared. A script whose request began
  // before the card counts even if it arrived later.
  const addresses = await visit(bench, null, (page, firstCardAt) =>
    page.evaluate(
      (until) =>
        performance.getEntriesByType('resource').flatMap((entry) => (entry.startTime <= until ? entry.name : [])),
      firstCardAt,
    ),
  );
  const scripts = new Set(addresses.map((address) => new URL(address).pathname).filter((path) => path.endsWith('.js')));
  const bytes = [...scripts].reduce(
    (sum, path) => sum + gzipSync(readFileSync(join(bench.pageFolder, path))).length,
    0,
  );
  return {
    measure: 'script fetched before the first card, compressed',
    figure: `${Math.round(bytes / 1000)} KB`,
    goal: 'at most 800 KB',
    isMet: bytes <= 800_000,
  };
}

const STARTS = 7;
/**
 * Sorts a copy by number, as the default order would compare text. Of seven values it takes index
 * 3, the fourth; an empty list gives NaN, which meets no goal.
 */
const median = (values: number[]) => Math.round(values.toSorted((a, b) => a - b)[values.length >> 1] ?? NaN);

export async function timeToFirstCard(bench: Bench): Promise<Finding> {
  const times = { short: [] as number[], long: [] as number[] };
  // In turns, so that a busy moment of the machine falls on both.
  for (let start = 0; start < STARTS; start++) {
    times.short.push(await visit(bench, SHORT, async (_, at) => at));
    times.long.push(await visit(bench, LONG, async (_, at) => at));
  }
  const [short, long] = [median(times.short), median(times.long)];
  return {
    measure: `time to that card, ${LONG} rows against ${SHORT}`,
    figure: `${(long / short).toFixed(2)} × (${long} and ${short} ms)`,
    goal: 'at most 1.5 ×',
    isMet: long / short <= 1.5,
  };
}

const REPLY_DELAY_MS = 1000;
const ACCOUNT = /GET .*\/users\/\d+$/;

async function standingCards(page: Page, firstCardAt: number) {
  await page.waitForFunction(() => window.app.stores.UserStore.initialized);
  // The account's reply starts a reload of the configuration, and that may ask for the home again.
  await page.waitForTimeout(3 * REPLY_DELAY_MS);
  // Entries come in order of start time, so the first match is the earliest request. Without one,
  // NaN runs through to the verdict and fails it, since NaN < 2.8 is false.
  const firstRequestAt = await page.evaluate(
    () => performance.getEntriesByType('resource').find(({ name }) => name.includes('/api/'))?.startTime ?? NaN,
  );
  return { seconds: (firstCardAt - firstRequestAt) / 1000, hasStayed: (await page.locator(FIRST_CARD).count()) === 1 };
}

export async function slowStart(bench: Bench): Promise<Finding> {
  const starts = [];
  // The account's reply comes with the others, just after them, and after the cards.
  for (const accountDelay of [1, 1.5, 3.5].map((times) => times * REPLY_DELAY_MS)) {
    starts.push(
      await visit(bench, null, standingCards, (backend) => {
        backend.script(ACCOUNT, { delay: accountDelay });
        backend.script(/\/api\//, { delay: REPLY_DELAY_MS, times: Infinity });
      }),
    );
  }
  const slowest = Math.max(...starts.map(({ seconds }) => seconds));
  const haveStayed = starts.every(({ hasStayed }) => hasStayed);
  return {
    measure: 'first request to cards that stay, each reply held back by 1 s',
    figure: `${slowest.toFixed(2)} s${haveStayed ? '' : ', but they vanished'}`,
    goal: 'under 2.8 s',
    isMet: slowest < 2.8 && haveStayed,
  };
}

/** Lists mount in batches: the count is taken when it has stopped changing. */
async function mountedCards(page: Page, before = -1): Promise<number> {
  await page.waitForTimeout(1500);
  await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve)));
  const count = await page.locator(CARD).count();
  // The -1 at the beginning equals no count, so at least two rounds are run: counts of 12, 18 and
  // 18 end with the third.
  return count === before ? count : mountedCards(page, count);
}

async function countCards(page: Page) {
  await settled(page);
  const top = await mountedCards(page);
  // Has to be taken before the scrolling. A card that shows only in part counts, and one further
  // along a sideways row doesn't.
  const screenful = await page
    .locator(CARD)
    .evaluateAll(
      (cards) =>
        cards
          .map((card) => card.getBoundingClientRect())
          .filter((box) => box.top < innerHeight && box.left < innerWidth).length,
    );
  // The list grows as it is scrolled; the local server's last row is that of the vendors.
  await page.waitForFunction(
    () => {
      const list = document.querySelector('[data-testid="home-list"]');
      if (!list) return false;
      // Read before the scroll below, so the end is reported only when a poll finds the list
      // already there: with 700 of 3000 px in view, from a scrollTop of 2299 on. The 1 px allows
      // for fractional positions.
      const isAtEnd = list.scrollTop + list.clientHeight >= list.scrollHeight - 1;
      list.scrollTop += list.clientHeight;
      return isAtEnd && list.textContent?.includes('Places families love');
    },
    undefined,
    { polling: 50, timeout: 300_000 },
  );
  return { top, end: await mountedCards(page), screenful };
}

export async function cardsMounted(bench: Bench): Promise<Finding> {
  const short = await visit(bench, SHORT, countCards);
  const long = await visit(bench, LONG, countCards);
  // With 14 and 12 cards at the top, and 16 and 11 at the end, the larger gap is 5, which a
  // screenful of 6 allows.
  return {
    measure: `cards mounted, ${LONG} rows against ${SHORT}`,
    figure: `${long.top} and ${short.top} at the top, ${long.end} and ${short.end} at the end`,
    goal: `the same, within a screenful (${short.screenful})`,
    isMet: Math.max(Math.abs(long.top - short.top), Math.abs(long.end - short.end)) <= short.screenful,
  };
}

async function openAndClose(page: Page) {
  const buy = page.getByRole('button', { name: 'Buy now', exact: true }).last();
  const increase = page.getByRole('button', { name: /^Increase/ }).first();
  const back = () => page.evaluate(() => window.deviceControls.pressBack());
  await page.locator(CARD).first().click();
  await buy.click();
  await increase.click();
  await back();
  // Each press is followed by a wait until its part has left the page, so the next press or
  // opening doesn't meet a screen on its way out.
  await increase.waitFor({ state: 'detached' });
  await back();
  await buy.waitFor({ state: 'detached' });
}

async function heapGrowthOf(page: Page) {
  const session = await page.context().newCDPSession(page);
  async function heapAfter(openings: number) {
    for (let opened = 0; opened < openings; opened++) await openAndClose(page);
    await page.waitForTimeout(1000);
    // Garbage is collected first, so that usedSize counts what is still held.
    await session.send('HeapProfiler.collectGarbage');
    return (await session.send('Runtime.getHeapUsage')).usedSize;
  }
  await settled(page);
  // What the first five openings load once and keep belongs to the base. With 41.2 MB here and
  // 42.6 MB after twenty more, the growth is 1.4 MB.
  const fifth = await heapAfter(5);
  return (await heapAfter(20)) - fifth;
}

export async function heapGrowth(bench: Bench): Promise<Finding> {
  const megabytes = (await visit(bench, null, heapGrowthOf)) / 1e6;
  return {
    measure: 'heap growth, 5th to 25th opening of an activity and its tickets',
    figure: `${megabytes.toFixed(2)} MB`,
    goal: 'under 2 MB',
    isMet: megabytes < 2,
  };
}
