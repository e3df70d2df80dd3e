import { appear, vanish } from '#common/forms/reveal';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { Draw } from '#rules/luckyMoney';
import { baseOf, goldOf } from './goldOf';
import type { LuckyMoneyAdd } from './LuckyMoneyAdd';
import type { LuckyMoneyDiceItem } from './LuckyMoneyDiceItem';

/** A free throw of the dice, and then the offer of one that is worth ten times as much. */
export class LuckyMoneyDice extends WinBase {
  /** The sum that is multiplied. */
  readonly base!: Label;
  /** Holds it, and the sign of the times. */
  readonly factor!: Node;
  readonly free!: LuckyMoneyDiceItem;
  readonly royal!: LuckyMoneyDiceItem;
  readonly sum!: LuckyMoneyAdd;

  private isOffering = false;

  override onLoad(): void {
    this.earns('GoodLuckGoldAwardReq', goldOf);
    this.base.string = baseOf(Draw.freeDice);
  }

  override onEnterComplete(): void {
    this.plays(() => this.play());
  }

  onClickClose(): void {
    if (this.isOffering) Mgr.showWin2('Win2LuckyMoneyChargeTip', (_window, tip) => tip.setData(Draw.dice));
    else this.close();
  }

  private async play(): Promise<void> {
    await appear(this.factor);
    await appear(this.free.node);
    const won = await this.ask('GoodLuckGoldAwardReq', { Type: Draw.freeDice });
    await this.free.roll(won.Multiple ?? 1);
    await this.sum.show(won);
    await this.celebrate();

    await vanish(this.sum.node);
    await vanish(this.free.node);
    this.setTitle('lucky_royal_dice');
    await appear(this.royal.node);
    await this.sum.offer(Draw.dice);
    this.isOffering = true;
    this.canClose = true;

    const paid = await this.comes('GoodLuckGoldAwardReq', ({ Type }) => Type === Draw.dice);
    this.canClose = false;
    await vanish(this.sum.node);
    await this.royal.roll((paid.Multiple ?? 10) / 10);
    await this.sum.show(paid);
    await this.celebrate();
    this.close();
  }
}
