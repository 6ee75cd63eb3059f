/*
 * Takes three measurements of the start: the script it fetches, how the time to the first card
 * grows with the rows, and how long held-back replies delay cards that stay. Each visit starts its
 * own backend and browser context, so no start profits from the cache of an earlier one. The times
 * come from the page's performance clock, which counts from its navigation.
 */
import type { Page } from '@playwright/test';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

import type { Backend } from '../../server';
import { FIRST_CARD, homeOf, LONG, SHORT, visit, type Bench, type Finding } from './visit';

export async function startScript(bench: Bench): Promise<Finding> {
  const addresses = await visit(bench, {}, (page, firstCardAt) =>
    page.evaluate(
      (until) =>
        performance.getEntriesByType('resource').flatMap((entry) => (entry.startTime <= until ? entry.name : [])),
      firstCardAt,
    ),
  );
  // The path is taken without its query, so a script asked for twice counts once. It must exist
  // under pageFolder, or the read below throws.
  const scripts = new Set(addresses.map((address) => new URL(address).pathname).filter((path) => path.endsWith('.js')));
  // Each file is compressed here from disk, so the sum doesn't depend on how the server sent it.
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

/**
 * An odd count, so that the median is one measured start: 7 >> 1 is 3, the fourth of the sorted
 * values.
 */
const STARTS = 7;
const median = (values: number[]) => Math.round(values.toSorted((a, b) => a - b)[values.length >> 1] ?? NaN);

export async function timeToFirstCard(bench: Bench): Promise<Finding> {
  const times = { short: [] as number[], long: [] as number[] };
  // In turns, so that a busy moment of the machine falls on both.
  for (let start = 0; start < STARTS; start++) {
    times.short.push(await visit(bench, homeOf(SHORT), async (_, at) => at));
    times.long.push(await visit(bench, homeOf(LONG), async (_, at) => at));
  }
  // Medians of 900 and 1260 ms give 1.40 ×, which meets the goal; a single slow start among the
  // seven hardly moves them.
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
  const firstRequestAt = await page.evaluate(
    () => performance.getEntriesByType('resource').find(({ name }) => name.includes('/api/'))?.startTime ?? NaN,
  );
  // With the first request at 400 ms and the card at 2900 ms this is 2.5 s. Only one element is
  // ever marked, so cards drawn anew count as vanished.
  return { seconds: (firstCardAt - firstRequestAt) / 1000, hasStayed: (await page.locator(FIRST_CARD).count()) === 1 };
}

export async function slowStart(bench: Bench): Promise<Finding> {
  const starts = [];
  // The account's reply comes with the others, just after them, and after the cards.
  for (const accountDelay of [1, 1.5, 3.5].map((times) => times * REPLY_DELAY_MS)) {
    const prepare = (backend: Backend) => {
      backend.script(ACCOUNT, { delay: accountDelay });
      backend.script(/\/api\//, { delay: REPLY_DELAY_MS, times: Infinity });
    };
    starts.push(await visit(bench, { prepare }, standingCards));
  }
  // The slowest start decides, not the average: 2.1, 2.3 and 2.9 s miss the goal.
  const slowest = Math.max(...starts.map(({ seconds }) => seconds));
  const haveStayed = starts.every(({ hasStayed }) => hasStayed);
  return {
    measure: 'first request to cards that stay, each reply held back by 1 s',
    figure: `${slowest.toFixed(2)} s${haveStayed ? '' : ', but they vanished'}`,
    goal: 'under 2.8 s',
    isMet: slowest < 2.8 && haveStayed,
  };
}
