import { ResManager } from '#common/res/ResManager';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';

/** Shows players who have just sat down which seat is theirs. It disappears when it is tapped. */
export class SelfSeatTip extends Component {
  /** It is beside the cannon, on the side of the screen's middle, because there are buttons on the other side. */
  sign!: Node;
  board!: Node;

  /** Turns the sign to the seat's side of the screen. */
  turn(isLeft: boolean): this {
    const { sign, board } = this;
    board.scaleX = isLeft ? 1 : -1;
    sign.x = Math.abs(sign.x) * board.scaleX;
    return this;
  }

  onTipClicked(): void {
    ResManager.instance().destroyNode(this.node);
  }
}
