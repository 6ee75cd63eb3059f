export type Activity = { id: number; name?: string | null };
