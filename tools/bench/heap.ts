import type { Page } from '@playwright/test';

import { arrive, button, CARD, inGame, leave, open, visit, type Bench, type Finding, type Scene } from './visit';

export async function openTickets(page: Page) {
  const buy = button(page, 'Buy now');
  const increase = page.getByRole('button', { name: /^Increase/ }).first();
  await page.locator(CARD).first().click();
  await buy.click();
  await increase.click();
  await leave(page, increase);
  await leave(page, buy);
}

export async function goRound(page: Page) {
  async function read(screen: string, params: object, text: RegExp) {
    await open(page, 'ActivityFlow', { screen, params });
    await leave(page, page.getByText(text).filter({ visible: true }).last());
  }
  for (const sheet of ['Leaderboard', /^TaVO Coins/, /, locked$/]) {
    await button(page, sheet).click();
    await leave(page, page.getByRole('dialog'));
  }
  await button(page, 'Back').click();
  await read('Package', { id: 802 }, /^Read these deals/);
  await read('Vendor', { company: { id: 101 } }, /^Locations$/);
  const url = new URL('/partners/blog/posts/first-water-park', page.url()).href;
  await read('BlogDetails', { item: { url } }, /^Arrive at opening time/);
  await button(page, 'Reward game').click();
}

type Growth = { what: string; round: (page: Page) => Promise<void>; from: number; to: number; most: number } & Scene;

async function growthOf(page: Page, growth: Growth) {
  const { round, from, to } = growth;
  const session = await page.context().newCDPSession(page);
  async function heapAfter(rounds: number) {
    for (let done = 0; done < rounds; done++) await round(page);
    await page.waitForTimeout(1000);
    // What the browser's stand-ins note for tests: a phone keeps no such record.
    await page.evaluate(() => void (window.deviceLog.length = 0));
    await session.send('HeapProfiler.collectGarbage');
    return (await session.send('Runtime.getHeapUsage')).usedSize;
  }
  await arrive(page, growth);
  const before = await heapAfter(from);
  return (await heapAfter(to - from)) - before;
}

const heapGrowth =
  (growth: Growth) =>
  async (bench: Bench): Promise<Finding> => {
    const megabytes = (await visit(bench, growth, (page) => growthOf(page, growth))) / 1e6;
    return {
      measure: `heap growth, ${growth.from}th to ${growth.to}th ${growth.what}`,
      figure: `${megabytes.toFixed(2)} MB`,
      goal: `under ${growth.most} MB`,
      isMet: megabytes < growth.most,
    };
  };

const opening = { what: 'opening of an activity and its tickets', round: openTickets };

export const earlyHeap = heapGrowth({ ...opening, from: 5, to: 25, most: 2 });
export const lateHeap = heapGrowth({ ...opening, from: 25, to: 125, most: 0.5 });

export const roundHeap = heapGrowth({
  what: 'round through the game’s sheets, a package, a vendor and a blog post',
  round: goRound,
  from: 5,
  to: 25,
  most: 2,
  ...inGame,
});
