import { BagData } from '../data/BagData';
import { PlayerRecord } from '../data/PlayerRecord';

/** How many of an item the player has, as far as the client knows. Gold, diamonds and coupons are items too. */
export function ownedOf(id: number): number {
  if (id === 0) return PlayerRecord.Score();
  if (id === 1) return PlayerRecord.Diamond();
  return id === 2 ? PlayerRecord.Lottery() : BagData.getItemCnt(id);
}
