import { bonusCards } from '#rules/shop/bonusCards';
import { BagData } from './BagData';

/** The part that the player's best bonus card adds to gold that is bought, or 0 without a card. */
export function cardBonus(): number {
  return bonusCards.find(([card]) => BagData.getItemCnt(card) > 0)?.[1] ?? 0;
}
