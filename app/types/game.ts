export type GameEvent = { id?: number | null; game_type?: string | null };

export type CoinTransaction = { id: number; rewarded_coins?: number | null };
export type GameProfile = {
  coins: number;
  game_event_milestone_users: object[];
  coins_history?: CoinTransaction[] | null;
};
export type GamePromoCode = {
  id: number | null;
  name: string | null;
  promo_type: string | null;
  discount: number | null;
  topup_amount: number | null;
};
