import { stage } from '#engine/Stage';
import { FitsScreen } from './FitsScreen';

/** The ratio of width to height that backgrounds are drawn for. */
const designAspect = 1334 / 750;

/** Makes a background cover screens that are wider than the design. */
export class BgFit extends FitsScreen {
  /** By how much a background grows on this screen. It is never less than 1. */
  static scale(): number {
    return Math.max(1, stage.frame.width / stage.frame.height / designAspect);
  }

  private own = { scaleX: 1, scaleY: 1, x: 0 };

  override onLoad(): void {
    const { scaleX, scaleY, x } = this.node;
    this.own = { scaleX, scaleY, x };
  }

  protected fit(): void {
    const { node, own } = this;
    const scale = BgFit.scale();
    if (scale === 1) {
      node.setScale(own.scaleX, own.scaleY);
      node.x = own.x;
    } else if (node.name === 'jinggao') {
      // The red alarm frame.
      node.setScale(1.5);
      node.x = stage.width / 2;
    } else {
      node.setScale(scale, node.name === 'qixibg' ? 1 : scale);
    }
  }
}
