import type { BuyButton } from '#common/forms/BuyButton';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { LuckyMoneyManager } from '#data/LuckyMoneyManager';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { Draw, goodsOf } from '#rules/luckyMoney';

/** Opens when the player closes the offer of a paid draw, and shows once more what it may bring. */
export class LuckyMoneyChargeTip extends WinBase {
  readonly gold!: Label;
  readonly buy!: BuyButton;

  setData(type: keyof typeof goodsOf): void {
    this.setTitle(type === Draw.wheel ? 'lucky_royal_wheel' : 'lucky_royal_dice');
    this.gold.string = fullNumber(LuckyMoneyManager.instance.getMaxAwardByType(type));
    this.buy.goods = goodsOf[type];
  }

  /** Closes the offer, too. */
  onClickClose(): void {
    Mgr.closeWin2();
    Mgr.closeWin1();
  }
}
