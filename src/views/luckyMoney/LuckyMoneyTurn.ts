import { appear, vanish } from '#common/forms/reveal';
import type { Wheel } from '#common/forms/Wheel';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { LuckyMoneyManager } from '#data/LuckyMoneyManager';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import type { ResponseOf } from '#proto/messages';
import { Draw } from '#rules/luckyMoney';
import { baseOf, goldOf } from './goldOf';
import type { LuckyMoneyAdd } from './LuckyMoneyAdd';

/** A free turn of the wheel, and then the offer of one that is worth ten times as much. */
export class LuckyMoneyTurn extends WinBase {
  readonly free!: Wheel;
  readonly royal!: Wheel;
  /** The sum that is multiplied. */
  readonly base!: Label;
  readonly spin!: Node;
  readonly sum!: LuckyMoneyAdd;

  private isOffering = false;

  override onLoad(): void {
    this.earns('GoodLuckGoldAwardReq', goldOf);
    this.base.string = baseOf(Draw.freeWheel);
    write(this.free, Draw.freeWheel);
    write(this.royal, Draw.wheel);
  }

  onClickDraw(): void {
    this.plays(() => this.play());
  }

  onClickClose(): void {
    if (this.isOffering) Mgr.showWin2('Win2LuckyMoneyChargeTip', (_window, tip) => tip.setData(Draw.wheel));
    else this.close();
  }

  private async play(): Promise<void> {
    const won = await this.ask('GoodLuckGoldAwardReq', { Type: Draw.freeWheel });
    await vanish(this.spin);
    await this.turn(this.free, won);

    await vanish(this.sum.node);
    await vanish(this.free.node);
    this.setTitle('lucky_royal_wheel');
    await appear(this.royal.node);
    await this.sum.offer(Draw.wheel);
    this.isOffering = true;
    this.canClose = true;

    const paid = await this.comes('GoodLuckGoldAwardReq', ({ Type }) => Type === Draw.wheel);
    this.canClose = false;
    await vanish(this.sum.node);
    await this.turn(this.royal, paid);
    this.close();
  }

  private async turn(wheel: Wheel, won: ResponseOf<'GoodLuckGoldAwardReq'>): Promise<void> {
    const rounds = 3 + Math.round(Math.random() * 3);
    await wheel.stopAt(multiples(won.Type).indexOf(won.Multiple ?? 1), { rounds, seconds: rounds });
    await this.wait(0.6);
    await this.sum.show(won);
    await this.celebrate();
  }
}

const multiples = (type = 0) => LuckyMoneyManager.instance.getConfigByType(type)?.Content ?? [];

function write(wheel: Wheel, type: Draw): void {
  wheel.disc.getComponentsInChildren(Label).forEach((field, i) => {
    field.string = `x${multiples(type)[i]}`;
  });
}
