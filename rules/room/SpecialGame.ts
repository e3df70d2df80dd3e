/** The special games that a player can win with a catch, by their numbers in messages. */
export enum SpecialGame {
  Puffer = 6,
  Koi = 9,
  Laser = 13,
  Rocket = 14,
  FireRain = 15,
  DragonKing = 23,
  Pig = 32,
}

/** Whether a game needs the player or the cannon. The koi's doesn't: it is only a show, and the player goes on as usual. */
export const keepsBusy = (game: number): boolean => game > 0 && game !== SpecialGame.Koi;

/** Points that a player wins at a wheel. Messages report them like games that end at once. */
export enum SpecialPoints {
  /** These come with the wheel's result instead of a message of their own. */
  Girls = 19,
  Wealth = 20,
  Beast = 22,
}
