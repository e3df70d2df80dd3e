import { ItemId } from '../ItemId';

/** For each bonus card: the part that it adds to gold that is bought. The best card comes first. */
export const bonusCards = [
  [ItemId.BonusCard100, 1],
  [ItemId.BonusCard80, 0.8],
  [ItemId.BonusCard50, 0.5],
  [ItemId.BonusCard30, 0.3],
] as const;
