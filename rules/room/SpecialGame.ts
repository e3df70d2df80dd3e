/** What a catch can win for a seat, as messages number it. */
export enum SpecialGame {
  Puffer = 6,
  Koi = 9,
  Laser = 13,
  Rocket = 14,
  FireRain = 15,
  DragonKing = 23,
  Pig = 32,
}

/** Points that wheels bring are told like games that end at once. */
export enum SpecialPoints {
  Wealth = 20,
  Beast = 22,
}
