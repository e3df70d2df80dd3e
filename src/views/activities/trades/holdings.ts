import type { PropItemInfo } from '../../../../.cache/proto/schema';
import type { PageBase } from '../../../common/page/PageBase';
import { BagData } from '../../../data/BagData';
import { diamonds, gold, tickets } from '../../../data/money';
import { PlayerRecord } from '../../../data/PlayerRecord';
import { gamestate } from '../../../GameUtils/gamestate';

/** What the player has of some things after an exchange. It takes the place of what the awards beside it have added. */
export function setHoldings(page: PageBase, left: readonly Pick<PropItemInfo, 'ID' | 'Counts'>[]): void {
  const set = ({ ID = gold, Counts = 0 }: (typeof left)[number]) => {
    // At a table money is the seat's, which knows what is still on its way there.
    const isSeats = gamestate.chkCanSendInFishing();
    if (ID === gold) isSeats || PlayerRecord.setScore(Counts);
    else if (ID === diamonds) isSeats || PlayerRecord.setDiamond(Counts);
    else if (ID === tickets) isSeats || PlayerRecord.setLottery(Counts);
    else BagData.setItemCnt(ID, Counts);
  };
  // Awards are added after whoever hears the answer.
  page.scheduleOnce(() => left.forEach(set));
}
