import type { PropItemInfo } from '../../../../.cache/proto/schema';
import { tellPurse } from '../../../common/mgr/awards';
import type { PageBase } from '../../../common/page/PageBase';
import { BagData } from '../../../data/BagData';
import { diamonds, gold, tickets } from '../../../data/money';
import { PlayerRecord } from '../../../data/PlayerRecord';
import { GameSceneData } from '../../../data/room/GameSceneData';
import { gamestate } from '../../../GameUtils/gamestate';

/** What the player has of some things after an exchange. It takes the place of what the awards beside it have added. */
export function setHoldings(page: PageBase, left: readonly Pick<PropItemInfo, 'ID' | 'Counts'>[]): void {
  const set = ({ ID = gold, Counts = 0 }: (typeof left)[number]) => {
    if (ID === diamonds) setDiamonds(Counts);
    // At a table gold and coupons are the seat's, which knows what is still on its way there.
    else if (ID === gold || ID === tickets)
      gamestate.chkCanSendInFishing() || PlayerRecord[ID === gold ? 'setScore' : 'setLottery'](Counts);
    else BagData.setItemCnt(ID, Counts);
  };
  // Awards are added after whoever hears the answer.
  page.scheduleOnce(() => {
    left.forEach(set);
    tellPurse();
  });
}

/** How many diamonds the server has left the player, in the lobby or at a table. */
export function setDiamonds(count: number): void {
  if (gamestate.chkCanSendInFishing()) GameSceneData.updatePlayerDiamond(GameSceneData.getUserChairId(), count);
  else PlayerRecord.setDiamond(count);
  tellPurse();
}
