import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { AmountWindow } from './AmountWindow';

/** The window for a phoenix or a similarly rare fish. The player can go on firing below it. */
export class Win1PhoenixEffect extends AmountWindow {
  override isBlockInput = false;
  /** Two sets of feathers that shine in turn. */
  readonly aniNode!: Node;
  readonly aniNode1!: Node;
  /** The part of the win that a rune has added. */
  readonly plusNode!: Node;
  readonly plus!: Label;

  /** `counted` is called when the number has counted up. */
  init(score: number, runeScore = 0, counted?: () => void): void {
    this.plusNode.active = runeScore > 0;
    this.plus.string = `+${fullNumber(runeScore)}`;
    this.roll(score - runeScore, 0.2, counted);
  }

  override onEnable(): void {
    this.shineInTurn(this.aniNode, this.aniNode1);
    this.scheduleOnce(this.close, 3.5);
  }
}
