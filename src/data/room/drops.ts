import type { PropItemInfo } from '#cache/proto/schema';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { ItemId } from '#rules/ItemId';
import { BagData } from '../BagData';
import { PlayerRecord } from '../PlayerRecord';
import { isTimeTemple } from './kinds';
import { addPlayerTimeBulletCnt, isOwnChair } from './seats';
import type { Chair } from './state';

/** The server sends these balances itself, and the god of wealth counts his own experience. */
const toldElsewhere = [ItemId.Diamonds, ItemId.Tickets, ItemId.WealthExperience];
const firstCrab = ItemId.Spades;
const lastCrab = ItemId.CrownSuit;

/** Puts the items that a catch has dropped into the player's bag at once, whatever happens to the animation that shows them. */
export function bookDrops(chair: Chair, drops: readonly PropItemInfo[] = []): void {
  for (const { ID = 0, Counts = 0 } of drops) {
    if (Counts <= 0) continue;
    if (ID === ItemId.Jade && isTimeTemple()) addPlayerTimeBulletCnt(chair, Counts);
    if (!isOwnChair(chair) || toldElsewhere.includes(ID)) continue;
    BagData.addItemCnt(ID, Counts);
    if (ID >= firstCrab && ID <= lastCrab) {
      PlayerRecord.addCrabInfo(ID, Counts);
      LNotificationCenter.postNotification(NotifyKey.ON_SUITS, ID);
    }
    if (ID === ItemId.DragonKingCoin) PlayerRecord.upDragonKingCoin(Counts);
    if (ID === ItemId.SoulStone) LNotificationCenter.postNotification(NotifyKey.update_jingpo);
  }
}
