import { type Awards, awardItems } from '#common/items/awardItems';
import { tellPurse } from '#common/items/awards';
import { BagData } from '#data/BagData';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { gamestate } from '#GameUtils/gamestate';
import { ItemId } from '#rules/ItemId';
import type { PropItemInfo } from '../../../../.cache/proto/schema';

/**
 * What a trade brings, for `earns`, which adds it to what the player has. `left` tells how much of some things that is in the
 * end: with it go those that were given.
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
  // At a table gold and coupons are the seat's, which knows what is still on its way there.
  else if (!gamestate.chkCanSendInFishing()) PlayerRecord[id === ItemId.Gold ? 'setScore' : 'setLottery'](count);
}

/** How many diamonds the server has left the player, in the lobby or at a table. */
function setDiamonds(count: number): void {
  if (gamestate.chkCanSendInFishing()) GameSceneData.updatePlayerDiamond(GameSceneData.getUserChairId(), count);
  else PlayerRecord.setDiamond(count);
  tellPurse();
}

/** For `earns`, which also hears what is answered after the page has gone: so many diamonds are left of those that paid for the awards. */
export function diamondsLeft(diamonds: number | undefined, awards: Awards = []): Awards {
  if (diamonds !== undefined) setDiamonds(diamonds);
  return awards;
}
