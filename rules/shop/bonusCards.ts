import { ItemId } from '../ItemId';

/** What each bonus card adds to bought gold, the best first. */
export const bonusCards = [
  [ItemId.BonusCard100, 1],
  [ItemId.BonusCard80, 0.8],
  [ItemId.BonusCard50, 0.5],
  [ItemId.BonusCard30, 0.3],
] as const;
