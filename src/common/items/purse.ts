import { BagData } from '#data/BagData';
import { PlayerRecord } from '#data/PlayerRecord';
import { ItemId } from '#rules/ItemId';

/** How many of an item the player has, as far as the client knows. Gold, diamonds, vouchers and tickets count as items, too. */
export function ownedOf(id: number): number {
  if (id === ItemId.Gold) return PlayerRecord.Score();
  if (id === ItemId.Diamonds) return PlayerRecord.Diamond();
  if (id === ItemId.Vouchers) return PlayerRecord.SMoney();
  return id === ItemId.Tickets ? PlayerRecord.Lottery() : BagData.getItemCnt(id);
}
