import { appear, vanish } from '#common/forms/reveal';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { ResponseOf } from '#proto/messages';
import type { goodsOf } from '#rules/luckyMoney';
import { baseOf, goldOf } from './goldOf';
import type { LuckyMoneyAdd } from './LuckyMoneyAdd';

/** Seconds for which the offer of a paid draw can't be closed. */
const offerAlone = 2;

/** A free draw of lucky money, followed by the offer of a paid one, which is worth ten times as much. */
export abstract class LuckyMoneyDraw extends WinBase {
  /** The sum that is multiplied. */
  readonly base!: Label;
  readonly sum!: LuckyMoneyAdd;

  protected abstract readonly royal: keyof typeof goodsOf;
  /** The plate behind the title. */
  private plate!: Node;
  private isOffering = false;

  override onLoad(): void {
    this.earns('GoodLuckGoldAwardReq', goldOf);
    this.base.string = baseOf(this.royal);
    this.plate = this.titleLabel?.node.parent as Node;
    this.plate.opacity = 0;
  }

  /** A player who closes the offer is asked once more. */
  onClickClose(): void {
    if (this.isOffering) Mgr.showWin2('Win2LuckyMoneyChargeTip', (_window, tip) => tip.setData(this.royal));
    else this.close();
  }

  protected showTitle(): Promise<void> {
    this.plate.opacity = 255;
    return appear(this.plate);
  }

  protected hideTitle(): Promise<void> {
    return vanish(this.plate, 0.5);
  }

  /** Resolves when the player has bought the paid draw. */
  protected async bought(): Promise<ResponseOf<'GoodLuckGoldAwardReq'>> {
    const paid = this.comes('GoodLuckGoldAwardReq', ({ Type }) => Type === this.royal);
    await Promise.race([paid, this.wait(offerAlone)]);
    this.isOffering = true;
    this.canClose = true;
    const won = await paid;
    this.canClose = false;
    return won;
  }
}
