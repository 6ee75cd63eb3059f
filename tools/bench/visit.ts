import type { Browser, Page } from '@playwright/test';

import { startBackend, type Backend } from '../../server';
import { deviceKeys } from '../../test/support/family';

export const CARD = '[data-testid="home-card"]';
/** Matches only as long as the very element that showed first is still there. */
export const FIRST_CARD = '[data-first-card]';
const FIRST_CARD_MARK = 'first-card';

export type Bench = { browser: Browser; pageFolder: string };

/** Starts the app with an empty cache for a member in Dubai, and runs `measure` once the home has a card. */
export async function visit<Result>(
  { browser, pageFolder }: Bench,
  rowCount: number | null,
  measure: (page: Page, firstCardAt: number) => Promise<Result>,
  prepare?: (backend: Backend) => void,
): Promise<Result> {
  const backend = await startBackend({ pageFolder });
  const context = await browser.newContext({ viewport: { width: 375, height: 812 }, isMobile: true, hasTouch: true });
  try {
    backend.world.home.rowCount = rowCount;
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
      { keys: deviceKeys(backend, { member: true }), card: CARD, mark: FIRST_CARD_MARK },
    );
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

/** The start animation has gone, and the home has its cards. */
export async function settled(page: Page) {
  await page.getByTestId('start-animation').waitFor({ state: 'detached' });
  await page.locator(CARD).first().waitFor();
}
