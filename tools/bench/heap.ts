/*
 * Measures how many objects the page keeps for each round of opening and closing screens. Each
 * exported measure pairs a round with a scene; the page arrives there, plays some rounds to warm
 * up, is counted, plays many more and is counted again. The difference divided by the rounds is
 * the figure. A round must therefore end where the next one can start.
 */
import type { CDPSession, Page } from '@playwright/test';

import { arrive, button, CARD, inGame, leave, open, visit, type Bench, type Finding, type Scene } from './visit';

/**
 * Leaves the inner screen before the outer one, each time naming an element of the screen to
 * close, and so ends back at the cards.
 */
export async function openTickets(page: Page) {
  const buy = button(page, 'Buy now');
  const increase = page.getByRole('button', { name: /^Increase/ }).first();
  await page.locator(CARD).first().click();
  await buy.click();
  await increase.click();
  await leave(page, increase);
  await leave(page, buy);
}

/**
 * Starts and ends in the game: its sheets come first, then Back, three screens read one by one,
 * and the button that leads into the game again.
 */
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

/** All of the page's objects that are still in use. Its machine code and texts, which come and go, are none. */
async function countObjects(session: CDPSession) {
  // Handles given out under this name keep their objects alive until the group is released.
  const objectGroup = 'counted';
  const { result } = await session.send('Runtime.evaluate', { expression: 'Object.prototype', objectGroup });
  // The query finds whatever inherits from this prototype, arrays and functions included.
  const query = { prototypeObjectId: result.objectId ?? '', objectGroup };
  const { objects } = await session.send('Runtime.queryObjects', query);
  const count = await session.send('Runtime.callFunctionOn', {
    objectId: objects.objectId,
    functionDeclaration: 'function () { return this.length; }',
  });
  // Without this the list of the first count would hold on to every object in it and spoil the
  // second.
  await session.send('Runtime.releaseObjectGroup', { objectGroup });
  return Number(count.result.value);
}

/**
 * What the first rounds create once and then keep falls before the first count and is not taken
 * for growth.
 */
const [WARM_UP, ROUNDS] = [5, 30];
/** By each round. The store of a closed screen alone has some hundreds. */
const MOST_KEPT = 100;

type Growth = { what: string; round: (page: Page) => Promise<void> } & Scene;

async function keptByEach(page: Page, growth: Growth) {
  const session = await page.context().newCDPSession(page);
  async function objectsAfter(rounds: number) {
    for (let done = 0; done < rounds; done++) await growth.round(page);
    // What the browser's stand-ins note for tests: a phone keeps no such record.
    await page.evaluate(() => void (window.deviceLog.length = 0));
    await page.waitForTimeout(1000);
    // The query collects garbage too, but may leave the screen that closed last.
    await session.send('HeapProfiler.collectGarbage');
    return countObjects(session);
  }
  // The first count has to wait for the warm-up. With 12,000 objects after it and 13,500 after the
  // 30 further rounds, each round keeps 50.
  await arrive(page, growth);
  const before = await objectsAfter(WARM_UP);
  return ((await objectsAfter(ROUNDS)) - before) / ROUNDS;
}

const objectsKept =
  (growth: Growth) =>
  async (bench: Bench): Promise<Finding> => {
    // Rounded before it is compared, so 99.6 counts as 100 and misses the goal. A negative figure,
    // when fewer objects remain than before, meets it.
    const kept = Math.round(await visit(bench, growth, (page) => keptByEach(page, growth)));
    return {
      measure: `objects that each ${growth.what} leaves behind`,
      figure: String(kept),
      goal: `under ${MOST_KEPT}`,
      isMet: kept < MOST_KEPT,
    };
  };

export const heapOfTickets = objectsKept({ what: 'opening of an activity and its tickets', round: openTickets });

export const heapOfRound = objectsKept({
  what: 'round through the game’s sheets, a package, a vendor and a blog post',
  round: goRound,
  ...inGame,
});
