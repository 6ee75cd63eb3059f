export type GameRoutes = {
  Game: object | undefined;
  WheelModal: object | undefined;
  MatchingGame: object | undefined;
};
