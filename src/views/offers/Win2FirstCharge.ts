import { takesVouchers } from '#common/charges/takesVouchers';
import type { BuyButton } from '#common/forms/BuyButton';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { UserConfigData } from '#data/UserConfigData';
import type { Label } from '#engine/text/Label';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { fullNumber } from '#GameUtils/numbers';
import { ItemId } from '#rules/ItemId';
import { prizeCount } from '#rules/offerPrize';

/** Sells the pack of the first charge, once to each player. It also raises the cannon's multiple to 100. */
export class Win2FirstCharge extends WinBase {
  readonly gold!: Label;
  readonly diamonds!: Label;
  readonly buy!: BuyButton;

  private taskIds: readonly number[] = [];

  /** Must be called before the window opens. `ids` are the newcomers' open tasks, which this pack completes. */
  setTaskIds(ids: readonly number[]): void {
    this.taskIds = ids;
  }

  override onLoad(): void {
    GameSceneData.setAutoUnlockCannon(false);
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_FIRST_RECHARGE_COMPLETED, this.close);
    this.buy.setLeft(UserConfigData.getFirstRecharge(this.buy.goods) ? 0 : 1);
    this.buy.extre = () => ({ cannon: PlayerRecord.Cannon(), taskid: this.taskIds });
    const pack = FuncCfg.getPaymentCfgById(this.buy.goods);
    this.gold.string = fullNumber(prizeCount(pack, ItemId.Gold));
    this.diamonds.string = fullNumber(prizeCount(pack, ItemId.Diamonds));
  }

  onOrdered(): void {
    LNotificationCenter.postNotification(G.NotifyKey.ON_AUTO_SHOOT_RESUME);
    // A payment with vouchers is complete at once.
    if (takesVouchers(this.buy.goods)) this.close();
  }
}
