import type { GameEvent, GameProfile, Milestone, MilestoneTask, ReachedMilestone } from '@/types/game';

import { listOf } from '../records';

export const GIFT_HEIGHT = 99.21;
export const GIFT_GAP = 100;
/** What one milestone takes of the bar. */
export const SLOT_HEIGHT = GIFT_HEIGHT + GIFT_GAP;

const DEMO_LAST_REACHED = 100;

type Standing = Pick<GameProfile, 'coins' | 'game_event_milestone_users'>;

/** The lowest first. */
export const milestonesOf = (event: GameEvent | null | undefined) => listOf(event?.game_event_milestones);

/** The fill starts a little above a gift, and rises through the gap to the next one. */
function filled(milestones: Milestone[], standing: Standing, lastReached: number) {
  const { coins } = standing;
  const reached = standing.game_event_milestone_users.length;
  if (reached >= milestones.length) return 1;
  if (coins === 0) return 0;
  const next = milestones[reached]?.coins ?? NaN;
  const height =
    coins < (milestones[0]?.coins ?? 0)
      ? 40 + (GIFT_GAP * coins) / next
      : reached * SLOT_HEIGHT + 42.5 + (GIFT_GAP * (coins - lastReached)) / (next - lastReached);
  const progress = height / (milestones.length * SLOT_HEIGHT);
  return Number.isFinite(progress) ? progress : 0;
}

/** The filled share of the bar. */
export function progressOf(milestones: Milestone[], standing: Standing): number {
  const reached = standing.game_event_milestone_users.map((record) => record.game_event_milestone?.coins ?? 0);
  return filled(milestones, standing, Math.max(0, ...reached));
}

/** The same for the tutorial's demo. */
export const calculateProgress = (milestones: Milestone[], standing: Standing) =>
  filled(milestones, standing, DEMO_LAST_REACHED);

/** The event's milestones with the player's records, from the top of the column down. */
export function mergeMilestones(milestones: Milestone[], records: ReachedMilestone[] = []): Milestone[] {
  const recordOf = ({ id }: Milestone) => records.find((record) => `${record.game_event_milestone?.id}` === `${id}`);
  return milestones.map((milestone) => ({ ...recordOf(milestone), ...milestone })).reverse();
}

/** The second from the top gives its room to the demo's own box. */
export const demoMilestones = (milestones: Milestone[]) =>
  mergeMilestones(milestones).filter((_, place) => place !== 1);

/** The first two words of the prize's name, one for each line. */
export function prizeLines({ promo_code }: Milestone): [string, string] {
  const [first = '', second = ''] = promo_code?.name?.split(' ') ?? [];
  return [first, second];
}

export function giftOf(milestone: Milestone) {
  const status = milestone.user_events_promo_code?.status;
  const isRedeemed = status === 'redemeed';
  return {
    isRedeemed,
    isUnlocked: isRedeemed || status === 'available',
    coins: milestone.game_event_milestone?.coins || milestone.coins,
    lines: prizeLines(milestone),
  };
}

export type Target = { isCoins: boolean; target: number; progress: number; isReached: boolean };

function targetOf({ task_type, target_quantity, user_progress }: MilestoneTask): Target {
  const [target, progress] = [target_quantity ?? 0, user_progress ?? 0];
  return { isCoins: task_type === 'reach_coins', target, progress, isReached: progress >= target };
}

/** What a milestone asks for: its tasks, or else its coins. */
export function targetsOf(milestone: Milestone, coins: number): Target[] {
  const tasks = listOf(milestone.milestone_tasks);
  const collect = { task_type: 'reach_coins', target_quantity: milestone.coins, user_progress: coins };
  return (tasks.length > 0 ? tasks : [collect]).map(targetOf);
}

export const isActive = (milestone: Milestone, coins: number) =>
  !milestone.milestone_tasks || targetsOf(milestone, coins).some(({ isReached }) => isReached);
