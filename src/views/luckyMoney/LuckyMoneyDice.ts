/*
 * Plays the throws of the dice window as one sequence of awaited steps: the free throw, the change
 * to the royal die, the offer, and the paid throw. The same die and the same sum serve both
 * halves, so each must be out of sight or at rest before it is filled again.
 */
import { appear, rise, sink, vanish } from '#common/forms/reveal';
import type { Node } from '#engine/Node';
import { Draw } from '#rules/luckyMoney';
import type { LuckyMoneyDiceItem } from './LuckyMoneyDiceItem';
import { LuckyMoneyDraw } from './LuckyMoneyDraw';

/** A free throw of the dice, and then a paid, royal one. */
export class LuckyMoneyDice extends LuckyMoneyDraw {
  /** Holds the sum and the multiplication sign. */
  readonly factor!: Node;
  readonly die!: LuckyMoneyDiceItem;

  protected readonly royal = Draw.dice;

  override onEnterComplete(): void {
    this.plays(() => this.play());
  }

  private async play(): Promise<void> {
    await Promise.all([appear(this.factor), appear(this.die.node)]);
    await this.showTitle();
    const won = await this.ask('GoodLuckGoldAwardReq', { Type: Draw.freeDice });
    await this.die.roll(won.Multiple ?? 1);
    await this.sum.show(won);
    await this.celebrate();

    await Promise.all([this.hideTitle(), vanish(this.factor, 0.5), sink(this.sum.node)]);
    await this.die.ennoble();
    this.setTitle('lucky_royal_dice');
    await appear(this.factor);
    await this.showTitle();
    this.sum.offer(this.royal);
    await rise(this.sum.node);

    const paid = await this.bought();
    await sink(this.sum.node);
    // The royal multiples are ten times the number on the side: 60 gives 6, the sixth picture, and
    // 100 gives 10, the star.
    await this.die.roll((paid.Multiple ?? 10) / 10);
    await this.sum.show(paid);
    await this.celebrate();
    this.close();
  }
}
