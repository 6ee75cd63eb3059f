/**
 * Describes the data of a coin game: an event with its milestones and their tasks, a player's
 * coins and progress, rankings, and a prize wheel. The event and the player's profile meet in
 * `ReachedMilestone`, whose nested id names the milestone. Many fields may be absent or null, so
 * code that reads them must allow for both.
 */
export type Prize = { name?: string | null; description?: string | null; amount?: number | null };

export type MilestoneTask = {
  /** "reach_coins", or else a number of purchases. */
  task_type?: string | null;
  target_quantity?: number | null;
  user_progress?: number | null;
};

/** A player's record of a milestone that they have reached. */
export type ReachedMilestone = {
  game_event_milestone?: { id: number; coins?: number | null } | null;
  user_events_promo_code?: { status?: string | null } | null;
};

/**
 * Every field of `ReachedMilestone` is optional, so the compiler accepts a plain milestone where a
 * reached one is expected and can't tell the two apart.
 */
export type Milestone = ReachedMilestone & {
  id: number;
  coins?: number | null;
  promo_code?: Prize | null;
  milestone_tasks?: MilestoneTask[] | null;
};

export type GameEvent = {
  id?: number | null;
  /** "milestones_tasks" selects the newer game. */
  game_type?: string | null;
  name_en?: string | null;
  name_ar?: string | null;
  description_en?: string | null;
  description_ar?: string | null;
  end_date?: string | null;
  /** The lowest first. */
  game_event_milestones?: Milestone[] | null;
};

export type CoinTransaction = {
  id: number;
  rewarded_coins?: number | null;
  /** "Reservation", or else a daily visit. */
  type?: string | null;
  reservation_name?: string | null;
  created_at?: string | null;
};

export type GameProfile = {
  id?: number | null;
  coins: number;
  game_event_milestone_users: ReachedMilestone[];
  coins_history?: CoinTransaction[] | null;
  /** The event with this player's progress. */
  game_event?: GameEvent | null;
};

/**
 * The keys are required though each value may be null: test for null, not for a missing key.
 */
export type GamePromoCode = {
  id: number | null;
  name: string | null;
  promo_type: string | null;
  discount: number | null;
  topup_amount: number | null;
};

export type GamerRank = { id: number; rank: number; gamer_tag: string | null; coins: number; game_profile_id: number };
export type RankReward = { id: number; rank: number; promo_code?: Prize | null };
/**
 * Players and rewards come as two separate lists; besides an `id`, each entry has the `rank` to
 * match them by.
 */
export type RankingReply = {
  ranks_with_rewards?: { gamer_ranks?: GamerRank[] | null; game_ranks_rewards?: RankReward[] | null } | null;
};

export type TutorialStep = { header_en: string; header_ar: string; desc_en: string; desc_ar: string };

export type WheelPrize = { id: number; title?: string | null; subtitle?: string | null };
export type WheelCode = { id: number };
export type WheelReply = { wheel_prices?: WheelPrize[] | null; wheel_price_codes?: WheelCode[] | null };
