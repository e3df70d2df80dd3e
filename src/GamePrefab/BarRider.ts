import { Component } from '#engine/Component';

/** Rides on the end of a progress bar, its parent. */
export class BarRider extends Component {
  override lateUpdate(): void {
    const { parent } = this.node;
    if (parent) this.node.x = parent.width * (1 - parent.anchorX);
  }
}
