// What the browser's tour and the phones' share: the legs, their scenes, and what no screen may show.
import { en } from '@/i18n/en';
import type { TextKey } from '@/i18n/keys';
import { lookUp } from '@/i18n/lookup';

import type { Backend } from '../../../server';
import type { Family } from '../family';
import { OPEN_PAYMENT, type Samples } from './samples';
import { ASKS_FOR_NAMES, stops } from './stops';
import type { AnyStop, Generation, Guide, Scene } from './types';

export { loadSamples } from './samples';
export type { Generation, Guide };

export const GENERATIONS = ['classic', 'newer'] as const;

/** Few enough to fit a test's time on a busy machine. */
const STOPS_PER_LEG = 16;
const TABS = ['Home', 'Bookings', 'Profile'];

function visitOf(route: string, stop: AnyStop, generation: Generation) {
  const { scene = 'member', back, reaches = route, as } = stop;
  const key = typeof back === 'object' && back ? back[generation] : back;
  const exits: TextKey[] = key === undefined ? ['a11y.back', 'a11y.close'] : key ? [key] : [];

  async function go(guide: Guide, samples: Samples) {
    if ('way' in stop) return stop.way(guide, samples);
    const target = { screen: route, params: stop.params?.(samples) };
    if (!TABS.includes(stop.in)) return guide.open(stop.in, target);
    // A tab's stack that is opened at an inner route would have nothing beneath it.
    await guide.open('BetweenNavigator', { screen: stop.in, params: { screen: stop.in } });
    await guide.open('BetweenNavigator', { screen: stop.in, params: target });
  }
  return { name: as ? `${route}-${as}` : route, scene, reaches, exits, go };
}

export type Visit = ReturnType<typeof visitOf>;

/** The table, or some of its routes, cut into what one start of the app visits. */
export function legsOf(generation: Generation, routes?: string[]) {
  const table: Record<string, AnyStop | AnyStop[]> = stops;
  const visits = Object.entries(table).flatMap(([route, entry]) =>
    [entry]
      .flat()
      .filter(({ only = generation }) => only === generation && (!routes || routes.includes(route)))
      .map((stop) => visitOf(route, stop, generation)),
  );
  const legs: { scene: Scene; visits: Visit[] }[] = [];
  for (const visit of visits) {
    const leg = legs.find(({ scene, visits }) => scene === visit.scene && visits.length < STOPS_PER_LEG);
    if (leg) leg.visits.push(visit);
    else legs.push({ scene: visit.scene, visits: [visit] });
  }
  return legs.map((leg) => ({ ...leg, title: leg.visits.map(({ name }) => name).join(', ') }));
}

export function setScene({ world }: Backend, scene: Scene, generation: Generation): void {
  const feeds: Partial<Record<Scene, number>> = { vertical: 2, horizontal: 3 };
  world.config.home_screen = feeds[scene] ?? (generation === 'classic' ? 1 : '1');
  world.config.force_update = scene === 'update';
  if (scene === 'game') world.game.type = 'milestones';
  if (scene === 'tasks') world.game.type = 'milestones_tasks';
  Object.assign(world.users[0] ?? {}, { favoriteIds: [501, 505] });
  const activity = world.catalogue.activities.find(({ id }) => id === ASKS_FOR_NAMES);
  Object.assign(activity ?? {}, { overrides: { ask_for_child_details: true } });
  world.payments.all.push({
    ...{ id: 1, userId: 501, deviceId: null, purpose: 'topUp', status: null, bookingIds: [], wallet: 0 },
    ...{ currency: 'AED', rest: { source: 'card', amount: 50 }, pageKey: OPEN_PAYMENT },
  });
}

export const familyOf = (scene: Scene): Family => ({ member: scene !== 'visitor' });

export const goHome = (guide: Guide) => guide.open('BetweenNavigator', { screen: 'Home', params: { screen: 'Home' } });

export const textIn = (locale: string) => (key: TextKey) => (lookUp(locale, key, { count: 1 }) ?? key).trim();

const LEAK = new RegExp(
  [
    String.raw`(?<![\w@./-])(${Object.keys(en).join('|')})\.[A-Za-z_][\w.]*`,
    String.raw`(?<![A-Za-z])(undefined|null|NaN|Invalid Date|\[object \w+\])(?![a-z])`,
    String.raw`\{\{\w+\}\}|%\{\w+\}`,
  ].join('|'),
);

/** Of a screen's texts and labels: a key, a missing value, an unfilled place, or the page of a fault. */
export function faultsIn(texts: string[], guide: Guide): string[] {
  const failures = [guide.text('shared.data_not_loaded'), guide.text('shared.network_error')];
  return texts.filter((text) => LEAK.test(text) || failures.includes(text.trim())).map((text) => `shows "${text}"`);
}
