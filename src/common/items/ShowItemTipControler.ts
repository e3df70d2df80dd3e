import { Component } from '#engine/Component';
import { showItemTipsByID } from '../navigation/tips';
import { TapButton } from '../windows/TapButton';

/** Explains an item when its node is tapped. */
export class ShowItemTipControler extends Component {
  static override readonly requires = [TapButton];

  /** The item's number, or -1 for none. */
  popId = -1;

  override onLoad(): void {
    this.node.events.on('click', this.onItemClicked, this);
  }

  onItemClicked(): void {
    if (this.popId !== -1) showItemTipsByID(this.node, this.popId);
  }
}
