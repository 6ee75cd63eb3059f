/*
 * Finds screens that keep working while another screen covers them. Before the app loads,
 * countWakings wraps the page's schedulers so that each callback run is counted; motionOf clears
 * the counts, waits, and reads them together with the videos. faultOf does this for a scene in
 * front and then covered, and coveredScreens gathers the faults of all scenes into one Finding.
 */
import type { Page } from '@playwright/test';

import type { Backend } from '../../server';
import { arrive, FEED_CARD, inGame, open, visit, type Bench, type Finding, type Scene } from './visit';

declare global {
  interface Window {
    wakings: { frames: number; timers: number };
  }
}

function countWakings() {
  window.wakings = { frames: 0, timers: 0 };
  for (const name of ['requestAnimationFrame', 'setTimeout', 'setInterval'] as const) {
    // The original is kept, bound to window, so that the wrapper put in its place below doesn't
    // call itself.
    const schedule = window[name].bind(window) as (task: unknown, ...rest: unknown[]) => number;
    Object.assign(window, {
      // Passes on the id that the original returns, so the app can still cancel. A task counts
      // when it runs, not when it is scheduled.
      [name]: (task: (...given: unknown[]) => void, ...rest: unknown[]) =>
        schedule(
          (...given: unknown[]) => {
            window.wakings[name === 'requestAnimationFrame' ? 'frames' : 'timers'] += 1;
            task(...given);
          },
          ...rest,
        ),
    });
  }
}

/** Longer than any pager waits before it turns. */
const WATCH_MS = 7000;
const TRANSITION_MS = 3000;

/** Frames drawn, timers run and videos playing. An embedded player counts as playing: it can't be asked. */
async function motionOf(page: Page) {
  await page.waitForTimeout(TRANSITION_MS);
  // A new object drops what the transition counted; the wrappers look up window.wakings at each
  // run, so they go on in this one.
  await page.evaluate(() => (window.wakings = { frames: 0, timers: 0 }));
  await page.waitForTimeout(WATCH_MS);
  return page.evaluate(() => ({
    ...window.wakings,
    videos:
      [...document.querySelectorAll('video')].filter(({ paused }) => !paused).length +
      document.querySelectorAll('iframe').length,
  }));
}

const home = (home_screen: number | string, app_theme: string) => (backend: Backend) =>
  void Object.assign(backend.world.config, { home_screen, app_theme });

/**
 * The text '1' and the number 1 are used for two different homes here, so the type of home_screen
 * must be kept.
 */
const screens: Record<string, Scene> = {
  'main home': { prepare: home('1', 'ramadan2') },
  'classic home': { prepare: home(1, 'newyear') },
  'vertical feed': { card: FEED_CARD, prepare: home(2, 'summer') },
  'horizontal feed': { card: FEED_CARD, prepare: home(3, 'ramadan2') },
  activity: { reach: (page) => open(page, 'ActivityFlow', { screen: 'Activity', params: { activity: { id: 501 } } }) },
  'blog post': {
    reach(page) {
      const content = `<iframe src="${new URL('/partners/youtube/embed/family-day', page.url())}"></iframe>`;
      return open(page, 'ActivityFlow', { screen: 'BlogDetails', params: { item: { title: 'A film', content } } });
    },
  },
  game: inGame,
};

type Motion = Awaited<ReturnType<typeof motionOf>>;

const moves = (motion: Motion) => Object.values(motion).some((count) => count > 0);
const told = ({ frames, timers, videos }: Motion) => `${frames} frames, ${timers} timers, ${videos} videos`;

async function faultOf(page: Page, scene: Scene) {
  await arrive(page, scene);
  const inFront = await motionOf(page);
  // Without this check a scene that never came to life would pass as one that rests when covered.
  if (!moves(inFront)) return 'nothing moved in front either';
  // A page with a title: in its place a header would show the season's moving logo.
  await open(page, 'ActivityFlow', { screen: 'Hours', params: { hours: [] } });
  const covered = await motionOf(page);
  return moves(covered) ? told(covered) : undefined;
}

export async function coveredScreens(bench: Bench): Promise<Finding> {
  const faults = [];
  for (const [name, screen] of Object.entries(screens)) {
    // inPage comes after the spread, so it would replace one that a scene brings.
    const fault = await visit(bench, { ...screen, inPage: countWakings }, (page) => faultOf(page, screen));
    if (fault) faults.push(`${name}: ${fault}`);
  }
  return {
    measure: `frames, timers and videos of ${Object.keys(screens).length} moving screens, each under another for ${WATCH_MS / 1000} s`,
    figure: faults.join('; ') || 'none',
    goal: 'none',
    isMet: faults.length === 0,
  };
}
