export type GameEvent = { id?: number | null; game_type?: string | null };
