import type { BuyButton } from '#common/forms/BuyButton';
import { WinBase } from '#common/windows/WinBase';
import { ConfigTables } from '#data/ConfigTables';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';

/** The values in the column `OS` of rows that are meant for every client, and of those for this one. */
const clients: readonly number[] = [0, 1];

/**
 * Offers gold to players who can't pay for another shot. The amount depends on the room and the cannon's multiple. Without an offer the
 * window closes, and the cannon fires again.
 */
export class Win1BreakBag extends WinBase {
  readonly gold!: Label;
  readonly buy!: BuyButton;
  multiple = GameSceneData.getPaoTimes(GameSceneData.getUserChairId());

  override onLoad(): void {
    const offer = offerFor(this.multiple);
    if (!offer) {
      this.close();
      return;
    }
    this.gold.string = fullNumber(offer.score);
    this.buy.goods = offer.payID;
  }
}

function offerFor(multiple: number) {
  return ConfigTables.find('cfgloseout').find(
    ({ OS, gamename, level, cannonrange: [least, most] }) =>
      clients.includes(OS) && GameSceneData.isRoom(gamename, level) && multiple >= least && multiple <= most,
  );
}
