export type GameRoutes = {
  Game: undefined;
  /** The time of a spin, in milliseconds. */
  WheelModal: { duration?: number } | undefined;
  MatchingGame: undefined;
};
