import type { GamerRank, Prize, RankReward } from '@/types/game';

import { listOf } from '../records';

const SHOWN = 10;

export function leaderboardOf(ranking: GamerRank[] | null, rewards: RankReward[] | null, profileId?: number | null) {
  const own = listOf(ranking).find(({ game_profile_id }) => profileId != null && game_profile_id === profileId);
  return {
    own,
    rows: listOf(ranking).slice(0, SHOWN),
    /** The player's own row, where the list doesn't reach it. */
    below: own && own.rank > SHOWN ? own : undefined,
    prize: own && listOf(rewards).find(({ rank }) => rank === own.rank)?.promo_code,
  };
}

/** In whole units; empty for a prize that has no amount. */
export const prizeAmount = (prize: Prize | null | undefined, currency: string) =>
  prize?.amount == null ? '' : `${Math.round(prize.amount)} ${currency}`;
