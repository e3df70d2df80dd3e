import { ResManager } from '#common/res/ResManager';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';

/** Shows a player who has just sat down which seat is the own one, until it is tapped. */
export class SelfSeatTip extends Component {
  /** Beside the cannon, towards the screen's middle: buttons stand on the other side. */
  sign!: Node;
  board!: Node;

  /** `higher`: over what lies beside the cannon. */
  standAt(isLeft: boolean, higher: number): void {
    const { sign, board } = this;
    board.scaleX = isLeft ? 1 : -1;
    sign.x = Math.abs(sign.x) * board.scaleX;
    sign.y += higher;
  }

  onTipClicked(): void {
    ResManager.instance().destroyNode(this.node);
  }
}
