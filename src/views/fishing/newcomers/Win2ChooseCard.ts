import { appear, done } from '#common/forms/reveal';
import { WinBase } from '#common/windows/WinBase';
import { easeIn, fadeOut, moveTo, parallel, scaleTo } from '#engine/actions/index';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';

/** Shows the gold cards that a draw has won. Then they fly to the place where they are counted. */
export class Win2ChooseCard extends WinBase {
  readonly aniNode!: Node;
  readonly numLabel!: Label;
  /** The rays behind the cards, until they fly. */
  readonly glory!: Node;

  private target: Node | null = null;

  setCardNum(cards: number, target: Node): void {
    this.numLabel.string = `X${cards}`;
    this.target = target;
  }

  override async onEnterComplete(): Promise<void> {
    await appear(this.aniNode);
    await this.wait(1.2);
    this.glory.active = false;
    const end = this.target?.isValid && this.target.worldPosition;
    const { x, y } = end ? this.node.convertToNodeSpace(end) : { x: 0, y: 0 };
    await done(this.aniNode, parallel(moveTo(1, x, y).easing(easeIn(2)), scaleTo(1, 0.2), fadeOut(1)));
    this.close();
  }
}
