import { BagData } from './BagData';

/** What each bonus card adds to bought gold, the best first. */
const cards = [
  [10734, 1],
  [10733, 0.8],
  [10732, 0.5],
  [10731, 0.3],
] as const;

/** The part that the player's best bonus card adds to bought gold; 0 without a card. */
export function cardBonus(): number {
  return cards.find(([card]) => BagData.getItemCnt(card) > 0)?.[1] ?? 0;
}
