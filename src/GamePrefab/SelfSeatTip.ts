import { Component } from '#engine/Component';
import { ResManager } from '../common/ResManager';

/** Shows a player who has just sat down which seat is the own one, until it is tapped. */
export class SelfSeatTip extends Component {
  onTipClicked(): void {
    ResManager.instance().destroyNode(this.node);
  }
}
