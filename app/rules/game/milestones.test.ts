/*
 * Checks the gift column: how far the bar fills, what the player's records do to each gift, and
 * when a badge is active. The bar cases run one standing through both progressOf and
 * calculateProgress, which differ only in the coins the last gap is measured from: the highest
 * reached milestone, or a fixed 100.
 */
import type { Milestone } from '@/types/game';

import {
  calculateProgress,
  demoMilestones,
  giftOf,
  isActive,
  mergeMilestones,
  progressOf,
  targetsOf,
} from './milestones';

const ladder = (...targets: number[]): Milestone[] => targets.map((coins, place) => ({ id: place + 1, coins }));
const local = ladder(50, 200, 500, 1000);

const standing = (coins: number, reached: Milestone[]) => ({
  coins,
  game_event_milestone_users: reached.map((game_event_milestone) => ({ game_event_milestone })),
});

// At 105 coins with one gift reached, the height is 199.21 + 42.5 + 100 * 55 / 150 = 278.38 of 4 *
// 199.21, so 0.34935; the demo counts 5 / 100 of the gap and gets 0.30961. In the last case the
// gap divides by zero, and the infinite result becomes 0.
test.each([
  ['no coins', local, 0, 0, 0, 0],
  ['before the first gift', local, 5, 0, 0.06275, 0.06275],
  ['past the first gift', local, 105, 1, 0.34935, 0.30961],
  ['past the second', ladder(100, 250, 500), 300, 2, 0.77125, 0.82144],
  ['all reached, whatever the coins', local, 5, 4, 1, 1],
  ['an event without milestones', [], 5, 0, 1, 1],
  ['a record that has not come yet', local, 50, 0, 0.17883, 0.17883],
  ['a gap of no coins', ladder(100, 100), 150, 1, 0, 0],
])('the bar and its demo: %s', (_, milestones, coins, reached, game, demo) => {
  const player = standing(coins, milestones.slice(0, reached));
  expect(progressOf(milestones, player)).toBeCloseTo(game, 4);
  expect(calculateProgress(milestones, player)).toBeCloseTo(demo, 4);
});

test('more records than milestones fill the bar', () => {
  expect(progressOf(ladder(50), standing(300, local))).toBe(1);
});

test('records open their gifts, and the event keeps its order', () => {
  const milestones = ladder(50, 200, 500, 1000).map((one) => ({ ...one, promo_code: { name: '50 SAR Cashback' } }));
  const record = (id: unknown, status: string) => ({
    game_event_milestone: { id: id as number },
    user_events_promo_code: { status },
    promo_code: null,
  });
  // Ids are compared as text, so '1' finds milestone 1, while 9 finds none and is ignored. The
  // record's null promo_code doesn't hide the prize, because the milestone is spread over the
  // record.
  const records = [record('1', 'redemeed'), record(2, 'available'), record(3, 'expired'), record(9, 'available')];
  expect(mergeMilestones(milestones, records).map(giftOf)).toMatchObject([
    { coins: 1000, isUnlocked: false },
    { coins: 500, isUnlocked: false },
    { coins: 200, isUnlocked: true, isRedeemed: false },
    { coins: 50, isUnlocked: true, isRedeemed: true, lines: ['50', 'SAR'] },
  ]);
  expect(demoMilestones(milestones).map(({ coins }) => coins)).toEqual([1000, 200, 50]);
  // The reversal works on a mapped copy; reversing the event's own array would flip it at each
  // call.
  expect(milestones[0]?.coins).toBe(50);
});

test('a milestone without a prize has empty lines', () => {
  expect(giftOf({ id: 1, promo_code: null }).lines).toEqual(['', '']);
});

const task = (user_progress: number) => ({ target_quantity: 2, user_progress });

// An empty task list falls back to the coins, but a missing one is active at once, even with no
// coins. One finished task is enough.
test.each([
  ['no tasks, and just the coins', [], 50, true],
  ['no tasks, a coin short', [], 49, false],
  ['one of two tasks done', [task(0), task(2)], 0, true],
  ['no task done, whatever the coins', [task(1)], 999, false],
  ['a missing task list', null, 0, true],
])('a badge is active or not: %s', (_, milestone_tasks, coins, active) => {
  expect(isActive({ id: 1, coins: 50, milestone_tasks }, coins)).toBe(active);
});

test('a milestone without tasks asks for its coins', () => {
  expect(targetsOf({ id: 1, coins: 50 }, 5)).toEqual([{ isCoins: true, target: 50, progress: 5, isReached: false }]);
});
