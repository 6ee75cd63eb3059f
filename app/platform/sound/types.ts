/** Plays a short sound that is packed with the app, from its start. It is loaded once and kept. Never fails. */
export type PlaySound = (source: number) => void;
