import { Component } from '#engine/Component';
import { stage } from '#engine/Stage';

/** Width to height of the screen that backgrounds are drawn for. */
const designAspect = 1334 / 750;

/** Makes a background cover a screen that is wider than the design. */
export class BgFit extends Component {
  /** How much a background grows on this screen; never less than 1. */
  static scale(): number {
    return Math.max(1, stage.frame.width / stage.frame.height / designAspect);
  }

  override onLoad(): void {
    const { node } = this;
    const scale = BgFit.scale();
    if (scale === 1) return;
    if (node.name === 'jinggao') {
      // The red alarm frame.
      node.setScale(1.5);
      node.x = stage.width / 2;
    } else {
      node.setScale(scale, node.name === 'qixibg' ? 1 : scale);
    }
  }
}
