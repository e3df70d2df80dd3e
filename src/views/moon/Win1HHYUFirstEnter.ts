import type { ItemStrip } from '../../common/forms/ItemStrip';
import { alertTxt } from '../../common/mgr/overlays';
import { WinBase } from '../../common/windows/WinBase';
import { moonGift } from '../../data/moon';
import { PlayerRecord } from '../../data/PlayerRecord';
import { LS } from '../../GameUtils/LS';

/** Why there is no gift: it was taken. */
const taken = 1;

/** Greets whoever comes to the full moon's festival for the first time, with a gift. */
export class Win1HHYUFirstEnter extends WinBase {
  readonly gift!: ItemStrip;

  override onLoad(): void {
    this.gift.fill(moonGift);
    this.needsRoom();
    this.earns('HuaHaoYueYuanBeginResp');
  }

  onClaim(): void {
    this.plays(async () => {
      const { ResCode } = await this.ask('HuaHaoYueYuanBeginResp');
      LS.set(`newhhyyFirst${PlayerRecord.UserID()}`, 'false');
      if (ResCode) alertTxt('tip_13');
      await this.celebrate();
      if (!ResCode || ResCode === taken) this.close();
    });
  }
}
