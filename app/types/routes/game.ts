export type GameRoutes = {
  Game: undefined;
  WheelModal: object | undefined;
  MatchingGame: object | undefined;
};
