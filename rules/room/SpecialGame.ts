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

/** Points that a player wins at a wheel. Messages report them like games that end at once. */
export enum SpecialPoints {
  /** These come with the wheel's result instead of a message of their own. */
  Girls = 19,
  Wealth = 20,
  Beast = 22,
}

/** The games that only show what was won. The koi plays while the player goes on as usual, and the others pay at once. */
const shows: readonly number[] = [SpecialGame.Koi, SpecialGame.DragonKing, SpecialGame.Pig, SpecialPoints.Wealth, SpecialPoints.Beast];

/** Whether a game needs the player or the cannon. */
export const keepsBusy = (game: number): boolean => game > 0 && !shows.includes(game);
