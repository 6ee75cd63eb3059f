/*
 * Describes the five screens of the cover picture. A scene names its family, may change the
 * backend before the app starts, and walks from the home to its screen; the photograph is taken
 * after reach has resolved. That is why each walk ends by waiting for something that the finished
 * screen shows, and a new scene has to do the same.
 */
import type { Page } from '@playwright/test';

import type { Backend } from '../../server';
import type { Family } from '../../test/support/family';
import { button, CARD, open } from '../bench/visit';

export type Scene = {
  family: Family;
  prepare?: (backend: Backend) => void;
  /** The way from the home; it ends when the screen shows what it has loaded. */
  reach: (page: Page) => Promise<unknown>;
};

const inDubai: Family = { city: 1, locale: 'en' };
const inRiyadh: Family = { city: 2, locale: 'ar' };
const WATER_PARK = { id: 501, book_now: 'tavo' };
const FUN_PARK = { id: 601 };

const home = (family: Family): Scene => ({ family, reach: (page) => page.locator(CARD).first().waitFor() });

const checkout: Scene = {
  family: inDubai,
  async reach(page) {
    await open(page, 'ActivityFlow', { screen: 'NewTickets', params: { activity: WATER_PARK } });
    await button(page, /^Increase/).click();
    await button(page, 'Buy Now').click();
    await button(page, 'Pay Now').waitFor();
  },
};

const activity: Scene = {
  family: inRiyadh,
  async reach(page) {
    await open(page, 'ActivityFlow', { screen: 'Activity', params: { activity: FUN_PARK } });
    await page.getByText('اقرأ المزيد').first().waitFor();
  },
};

const game: Scene = {
  family: inDubai,
  prepare({ world }) {
    world.game.type = 'milestones_tasks';
    const booking = { id: 1, type: 'Reservation', rewarded_coins: 120, created_at: new Date().toISOString() };
    // Keyed by the id of the world's first user, or by 0 when there is none.
    world.game.players[world.users[0]?.id ?? 0] = { history: [booking], redeemed: [] };
  },
  async reach(page) {
    await button(page, 'Check Your Progress').click();
    // The pattern is open at the front, so whatever name ends in ", unlocked" will do.
    await button(page, /, unlocked$/).waitFor();
  },
};

/** From left to right: the English screens, then the Arabic ones. */
export const scenes = [home(inDubai), checkout, game, activity, home(inRiyadh)];
