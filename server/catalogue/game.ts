/*
 * Keeps the score of a coin game inside the world and shapes it for the app. Paid bookings and
 * daily visits add entries to a player's history, and coins, purchases and reached milestones are
 * all worked out from that history when asked. The event type steers everything: with null no
 * coins are won and no event is reported, and with tasks a milestone needs purchases as well as
 * coins. Player records come into being on first use through playerOf.
 */
import type { CoinTransaction, GameEvent, GameProfile, GamePromoCode, Milestone } from '../../app/types/game';
import type { OpeningAction } from '../../app/types/home';
import { text } from '../data/catalogue/types';
import { gameEvent, milestones } from '../data/game';
import type { User } from '../data/users';
import type { Locale } from '../support/http';
import type { World } from '../world';
import { dateAt } from './calendar';

const DAILY_COINS = 5;
const DAYS_LEFT = 21;
const SARA_ID = 501;

/**
 * The history is kept newest first. lastVisit holds the date of the last rewarded visit, and
 * redeemed the ids of milestones whose reward has been used.
 */
type Player = { history: (CoinTransaction & { rewarded_coins: number })[]; lastVisit?: string; redeemed: number[] };
type WheelCode = { id: number; userId: number; spent?: boolean };
type MilestoneSeed = (typeof milestones)[number];

export const gameTypes = ['milestones', 'milestones_tasks'] as const;
export type GameType = (typeof gameTypes)[number];

export const createGame = (type: GameType | null = null) => ({
  /** The kind of the running event; null while none runs. */
  type,
  /** By user id. */
  players: {} as Record<number, Player>,
  wheelCodes: (type ? [7, 8] : []).map((id): WheelCode => ({ id, userId: SARA_ID })),
});

/**
 * Creates and stores the player when missing, so even a read through it writes to the world. What
 * it returns is the stored object itself, and changes to it last.
 */
export const playerOf = (world: World, user: User) => (world.game.players[user.id] ??= { history: [], redeemed: [] });

/**
 * There is no separate balance that could drift from the history; a change of coins has to be an
 * entry.
 */
export const coinsOf = ({ history }: Player) => history.reduce((sum, entry) => sum + entry.rewarded_coins, 0);
const purchasesOf = ({ history }: Player) => history.filter(({ type }) => type === 'Reservation').length;

/**
 * The name decides the type: null means a daily login, anything else a reservation. The id is one
 * more than the present length, which stays unique as long as entries are never removed.
 */
function addCoins({ history }: Player, rewarded_coins: number, reservation_name: string | null) {
  const type = reservation_name === null ? 'DailyLogin' : 'Reservation';
  history.unshift({
    id: history.length + 1,
    rewarded_coins,
    type,
    reservation_name,
    created_at: new Date().toISOString(),
  });
}

/** A coin for each whole dirham or riyal paid, while an event runs. Answers the coins won. */
export function awardCoins(world: World, user: User, paid: number, activityName: string): number {
  if (!world.game.type) return 0;
  // A payment of 99.75 wins 99 coins. One below 1 wins none, yet still leaves an entry and so
  // counts as a purchase for the milestones.
  addCoins(playerOf(world, user), Math.floor(paid), activityName);
  return Math.floor(paid);
}

/** The first visit of a day earns coins. */
export function rewardVisit(world: World, user: User | undefined): OpeningAction | false {
  // Leaves lastVisit alone while no event runs, so a user who came earlier that day still gets the
  // coins once one starts.
  if (!user || !world.game.type) return false;
  const player = playerOf(world, user);
  if (player.lastVisit === dateAt(0)) return false;
  player.lastVisit = dateAt(0);
  addCoins(player, DAILY_COINS, null);
  return { rewarded_coins: DAILY_COINS };
}

const hasTasks = (world: World) => world.game.type === 'milestones_tasks';

/**
 * Keeps the order of the milestones table, on which the choice of the best reward depends.
 */
const reachedBy = (world: World, player: Player) =>
  milestones.filter(
    ({ coins, purchases }) => coinsOf(player) >= coins && (!hasTasks(world) || purchasesOf(player) >= purchases),
  );

const prizeOf = ({ discount }: MilestoneSeed, locale: Locale) => ({
  name: text(`Discount ${discount}%`, `خصم ${discount}%`)[locale],
  description: text(`${discount}% off your next booking`, `خصم ${discount}% على حجزك القادم`)[locale],
});

function milestoneRecord(world: World, seed: MilestoneSeed, locale: Locale, player?: Player): Milestone {
  // Without a player the progress is 0. Progress isn't capped, so it can exceed the target.
  const tasks = [
    { task_type: 'reach_coins', target_quantity: seed.coins, user_progress: player ? coinsOf(player) : 0 },
    { task_type: 'make_purchases', target_quantity: seed.purchases, user_progress: player ? purchasesOf(player) : 0 },
  ];
  // A target of 0 is no task: a milestone that needs no purchases lists just its coins.
  const milestone_tasks = hasTasks(world) ? tasks.filter((task) => task.target_quantity > 0) : [];
  return { id: seed.id, coins: seed.coins, promo_code: prizeOf(seed, locale), milestone_tasks };
}

/**
 * The type is null while no event runs, and && passes that null on as the answer. The end date is
 * counted from today, so it moves along and a running event doesn't expire by itself.
 */
export const gameEventOf = (world: World, locale: Locale, player?: Player): GameEvent | null =>
  world.game.type && {
    ...gameEvent,
    game_type: world.game.type,
    end_date: `${dateAt(DAYS_LEFT)}T20:00:00Z`,
    game_event_milestones: milestones.map((seed) => milestoneRecord(world, seed, locale, player)),
  };

/**
 * Sets profile ids apart from user ids: user 7 has profile 10007.
 */
export const profileIdOf = (userId: number) => 10_000 + userId;

export function gameProfileOf(world: World, user: User, locale: Locale): GameProfile {
  const player = playerOf(world, user);
  return {
    id: profileIdOf(user.id),
    coins: coinsOf(player),
    coins_history: player.history,
    game_event: gameEventOf(world, locale, player),
    game_event_milestone_users: reachedBy(world, player).map((seed) => ({
      game_event_milestone: { id: seed.id, coins: seed.coins },
      user_events_promo_code: { status: player.redeemed.includes(seed.id) ? 'redemeed' : 'available' },
      promo_code: prizeOf(seed, locale),
    })),
  };
}

/** The best reward that the user has unlocked and not yet used; its `id` is the milestone's. */
export function gamePromoCodeOf(world: World, user: User | undefined): GamePromoCode {
  const player = user && world.game.type ? playerOf(world, user) : undefined;
  // findLast takes the furthest milestone still unused, which is the best one as long as the table
  // runs from low to high. If milestones 1 to 3 are reached and 3 is redeemed, it picks 2.
  const best = player && reachedBy(world, player).findLast(({ id }) => !player.redeemed.includes(id));
  if (!best) return { id: null, name: null, promo_type: null, discount: null, topup_amount: null };
  return {
    id: best.id,
    name: `GAME${best.discount}`,
    promo_type: 'discount',
    discount: best.discount,
    topup_amount: null,
  };
}
