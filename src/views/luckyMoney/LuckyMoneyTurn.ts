/*
 * Runs the wheel window in two halves that share `enter` and `turn`, once for the free wheel and
 * once for the royal one. The free draw is requested when the player starts it, while the paid one
 * is only awaited through `bought`. The labels on a disc and the multiples in the configuration
 * must have the same order, because the index of one is used for the other.
 */
import { appear, done, rise, sink, vanish } from '#common/forms/reveal';
import type { Wheel } from '#common/forms/Wheel';
import { LuckyMoneyManager } from '#data/LuckyMoneyManager';
import { backInOut, backOut, delay, fadeIn, scaleTo } from '#engine/actions/index';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import type { ResponseOf } from '#proto/messages';
import { Draw } from '#rules/luckyMoney';
import { LuckyMoneyDraw } from './LuckyMoneyDraw';

/** A free turn of the wheel, and then a paid one of the larger, royal wheel. */
export class LuckyMoneyTurn extends LuckyMoneyDraw {
  readonly freeWheel!: Wheel;
  readonly royalWheel!: Wheel;
  readonly ground!: Node;
  /** Holds the sum. */
  readonly factor!: Node;
  readonly spin!: Node;
  readonly buy!: Node;

  protected readonly royal = Draw.wheel;

  override onLoad(): void {
    // Must stay: it registers the award, fills in the base sum and finds the title's plate, which
    // `showTitle` needs.
    super.onLoad();
    write(this.freeWheel, Draw.freeWheel);
    write(this.royalWheel, Draw.wheel);
  }

  override onEnterComplete(): void {
    this.plays(() => this.enter(this.freeWheel, this.spin));
  }

  onClickDraw(): void {
    this.plays(() => this.play());
  }

  private async enter(wheel: Wheel, button: Node): Promise<void> {
    await rise(wheel.node, 1, backInOut);
    // The sum starts to appear a quarter of a second after the title, and the button follows when
    // both are there.
    await Promise.all([this.showTitle(), this.wait(0.25).then(() => appear(this.factor))]);
    await appear(button, 0.3);
  }

  private async play(): Promise<void> {
    const won = await this.ask('GoodLuckGoldAwardReq', { Type: Draw.freeWheel });
    // The button stays until the answer has come, as the wheel can't turn without a multiple.
    await vanish(this.spin);
    await this.turn(this.freeWheel, won);

    await this.wait(0.4);
    this.ground.active = true;
    await Promise.all([done(this.ground, fadeIn(0.5)), sink(this.sum.node)]);
    await Promise.all([sink(this.freeWheel.node, 0.6), this.hideTitle(), vanish(this.factor, 0.6)]);
    this.setTitle('lucky_royal_wheel');
    await this.enter(this.royalWheel, this.buy);

    const paid = await this.bought();
    await vanish(this.buy);
    await this.turn(this.royalWheel, paid);
    this.close();
  }

  private async turn(wheel: Wheel, won: ResponseOf<'GoodLuckGoldAwardReq'>): Promise<void> {
    // Three to six rounds at one second per round on average: a random 0.4 gives 1.2, rounded to
    // 1, so four rounds in four seconds.
    const rounds = 3 + Math.round(Math.random() * 3);
    // Looks in the list of the draw that was answered, so the free and the paid wheel each use
    // their own. With a list of 1, 2 and 4, a multiple of 4 gives field 2.
    const field = multiples(won.Type).indexOf(won.Multiple ?? 1);
    await wheel.stopAt(field, { rounds, seconds: rounds });
    const found = fieldsOf(wheel)[field];
    if (found) await done(found.node, scaleTo(0.3, 1.7).easing(backOut), delay(0.7));
    await this.sum.show(won);
    await this.celebrate();
  }
}

const multiples = (type = 0) => LuckyMoneyManager.instance.getConfigByType(type)?.Content ?? [];

const fieldsOf = (wheel: Wheel) => wheel.disc.getComponentsInChildren(Label);

function write(wheel: Wheel, type: Draw): void {
  fieldsOf(wheel).forEach((field, i) => {
    field.string = `x${multiples(type)[i]}`;
  });
}
