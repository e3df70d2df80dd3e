import type { PropItemInfo } from '#cache/proto/schema';
import { type Awards, awardItems } from '#common/items/awardItems';
import { tellPurse } from '#common/items/awards';
import { BagData } from '#data/BagData';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { gamestate } from '#GameUtils/gamestate';
import type { Answered } from '#proto/answers';
import { ItemId } from '#rules/ItemId';

/**
 * Handles the result of an exchange and returns its awards, for use with `earns`, which then adds them to what the player has.
 * `left` has the final amounts of some items. Setting these also removes what the player has given.
 */
export function traded(awards: Awards, left: readonly Pick<PropItemInfo, 'ID' | 'Counts'>[]): Awards {
  const won = awardItems(awards);
  for (const { ID = ItemId.Gold, Counts = 0 } of left) {
    const more = won.filter((item) => (item.ID ?? ItemId.Gold) === ID).reduce((sum, item) => sum + (item.Counts ?? 0), 0);
    set(ID, Counts - more);
  }
  return awards;
}

function set(id: number, count: number): void {
  if (id === ItemId.Diamonds) setDiamonds(count);
  else if (id !== ItemId.Gold && id !== ItemId.Tickets) BagData.setItemCnt(id, count);
  // At a table, gold and tickets belong to the seat, which also knows the winnings that are still being shown.
  else if (!gamestate.chkCanSendInFishing()) PlayerRecord[id === ItemId.Gold ? 'setScore' : 'setLottery'](count);
}

/** Sets the number of diamonds that the player has left, in the lobby or at a table. */
function setDiamonds(count: number): void {
  if (gamestate.chkCanSendInFishing()) GameSceneData.updatePlayerDiamond(GameSceneData.getUserChairId(), count);
  else PlayerRecord.setDiamond(count);
  tellPurse();
}

/**
 * Sets how many diamonds are left after a payment, and returns the awards. For use with `earns`, which also gets answers that arrive
 * after the page was closed. If the server has refused, nothing was paid, and its number may be 0.
 */
export function diamondsLeft({ ResCode = 0 }: Answered, diamonds = 0, awards: Awards = []): Awards {
  if (ResCode !== 0) return [];
  setDiamonds(diamonds);
  return awards;
}
