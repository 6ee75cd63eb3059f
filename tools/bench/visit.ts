import type { Browser, Locator, Page } from '@playwright/test';

import { startBackend, type Backend } from '../../server';
import { deviceKeys } from '../../test/support/family';

export const CARD = '[data-testid="home-card"]';
export const FEED_CARD = '[data-testid="feed-card"]';
/** Matches only as long as the very element that showed first is still there. */
export const FIRST_CARD = '[data-first-card]';
const FIRST_CARD_MARK = 'first-card';

export const [SHORT, LONG] = [40, 400];

export type Bench = { browser: Browser; pageFolder: string };
export type Finding = { measure: string; figure: string; goal: string; isMet: boolean };

export type Scene = {
  /** What the home's cards match, if it isn't the main home. */
  card?: string;
  prepare?: (backend: Backend) => void;
  /** Runs in the page before the app. */
  inPage?: () => void;
  /** The way from the home to where the measure begins; see `arrive`. */
  reach?: (page: Page) => Promise<unknown>;
};

export const homeOf = (rowCount: number): Scene => ({ prepare: ({ world }) => void (world.home.rowCount = rowCount) });

/** Starts the app with an empty cache for a member in Dubai, and runs `measure` once the home has a card. */
export async function visit<Result>(
  { browser, pageFolder }: Bench,
  { card = CARD, prepare, inPage }: Scene,
  measure: (page: Page, firstCardAt: number) => Promise<Result>,
): Promise<Result> {
  const backend = await startBackend({ pageFolder });
  const context = await browser.newContext({ viewport: { width: 375, height: 812 }, isMobile: true, hasTouch: true });
  try {
    prepare?.(backend);
    const page = await context.newPage();
    await page.addInitScript(
      ({ keys, card, mark }) => {
        window.deviceSetup = { position: 'denied' };
        for (const [key, value] of Object.entries(keys)) localStorage.setItem(key, String(value));
        new MutationObserver((_, observer) => {
          const first = document.querySelector(card);
          if (!first) return;
          first.setAttribute('data-first-card', '');
          observer.disconnect();
          requestAnimationFrame(() => performance.mark(mark));
        }).observe(document, { childList: true, subtree: true });
      },
      { keys: deviceKeys(backend, { member: true, account: { gameTutorial: false } }), card, mark: FIRST_CARD_MARK },
    );
    if (inPage) await page.addInitScript(inPage);
    // The measures judge the time; a busy machine must not end them.
    page.setDefaultTimeout(120_000);
    await page.goto(backend.url);
    const time = await page.waitForFunction(
      (mark) => performance.getEntriesByName(mark)[0]?.startTime,
      FIRST_CARD_MARK,
    );
    return await measure(page, Number(await time.jsonValue()));
  } finally {
    await context.close();
    backend.close();
  }
}

export async function arrive(page: Page, { reach }: Scene) {
  await page.getByTestId('start-animation').waitFor({ state: 'detached' });
  await reach?.(page);
}

/** The home greets a member with the day's coins, and those lead to the game. */
export const inGame: Scene = {
  prepare: ({ world }) => void (world.game.type = 'milestones'),
  reach: (page) => button(page, 'Check Your Progress').click(),
};

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();

export const open = (page: Page, ...to: [route: string, params?: object]) =>
  page.evaluate((target) => (window.app.open as (...to: unknown[]) => void)(...target), to);

/** Presses the phone's back button, and waits until `part` has left the page with its screen or sheet. */
export async function leave(page: Page, part: Locator) {
  const element = await part.elementHandle();
  await page.evaluate(() => window.deviceControls.pressBack());
  await page.waitForFunction((left) => !left?.isConnected, element);
  // A handle would keep the whole screen on the heap.
  await element?.dispose();
}
