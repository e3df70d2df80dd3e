import { BagData } from '../../data/BagData';
import { diamonds, gold, tickets, vouchers } from '../../data/money';
import { PlayerRecord } from '../../data/PlayerRecord';

/** How many of an item the player has, as far as the client knows. Gold, diamonds and coupons are items too. */
export function ownedOf(id: number): number {
  if (id === gold) return PlayerRecord.Score();
  if (id === diamonds) return PlayerRecord.Diamond();
  if (id === vouchers) return PlayerRecord.SMoney();
  return id === tickets ? PlayerRecord.Lottery() : BagData.getItemCnt(id);
}
