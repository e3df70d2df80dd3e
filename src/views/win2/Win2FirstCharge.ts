import type { Label } from '#engine/text/Label';
import type { BuyButton } from '../../common/forms/BuyButton';
import { changleBigNum } from '../../common/utilFunc/numbers';
import { WinBase } from '../../common/WinBase';
import { FuncCfg } from '../../data/FuncCfg';
import { PlayerRecord } from '../../data/PlayerRecord';
import { GameSceneData } from '../../data/room/GameSceneData';
import { G } from '../../GameUtils/G';
import { LNotificationCenter } from '../../GameUtils/LNotificationCenter';

const [GOLD, DIAMONDS] = [0, 1];

/** The pack of the first charge, once for each player. With it the cannon's multiple rises to 100. */
export class Win2FirstCharge extends WinBase {
  readonly gold!: Label;
  readonly diamonds!: Label;
  readonly buy!: BuyButton;

  private taskIds: readonly number[] = [];

  /** For the opener: the newcomers' tasks that are open, which the pack completes. */
  setTaskIds(ids: readonly number[]): void {
    this.taskIds = ids;
  }

  override onLoad(): void {
    GameSceneData.setAutoUnlockCannon(false);
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_FIRST_RECHARGE_COMPLETED, this.close);
    this.buy.extre = () => ({ cannon: PlayerRecord.Cannon(), taskid: this.taskIds });
    const { prize = [] } = FuncCfg.getPaymentCfgById(this.buy.goods) ?? {};
    const countOf = (item: number) => changleBigNum(Number(prize.find(([id]) => id === item)?.[1] ?? 0));
    this.gold.string = countOf(GOLD);
    this.diamonds.string = countOf(DIAMONDS);
  }

  onOrdered(): void {
    LNotificationCenter.postNotification(G.NotifyKey.ON_AUTO_SHOOT_RESUME);
    // Vouchers pay at once.
    const price = FuncCfg.getPaymentCfgById(this.buy.goods)?.pay_money ?? 0;
    if (PlayerRecord.SMoney() >= price) this.close();
  }
}
