import { Component } from '#engine/Component';

/** Keeps its node at the end of a progress bar. The bar must be its parent. */
export class BarRider extends Component {
  override lateUpdate(): void {
    const { parent } = this.node;
    if (parent) this.node.x = parent.width * (1 - parent.anchorX);
  }
}
