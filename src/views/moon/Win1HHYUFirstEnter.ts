import type { ItemStrip } from '#common/forms/ItemStrip';
import { alertTxt } from '#common/navigation/overlays';
import { rememberMoonGreeting } from '#common/navigation/specialRoom';
import { WinBase } from '#common/windows/WinBase';
import { moonGift } from '#rules/moon';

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
      rememberMoonGreeting();
      if (ResCode) alertTxt('tip_13');
      await this.celebrate();
      if (!ResCode || ResCode === taken) this.close();
    });
  }
}
