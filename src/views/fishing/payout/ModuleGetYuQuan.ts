import { setSpriteFrame } from '#common/res/loading';
import { resPaths } from '#common/res/resPaths';
import { delay, removeSelf, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { i18nLabel } from '#i18n/i18nLabel';

/** Shows how many coupons or stones a seat has just won. */
export class ModuleGetYuQuan extends Component {
  icon!: Sprite;
  numLabel!: Label;
  /** Congratulates the player. Only for fish that are caught for their coupons. */
  tipNode!: Node;
  cannonLabel!: Label;
  totalLabel!: Label;

  /** `multiple` is the multiple of the shot. It is only given for fish that are caught for their coupons. */
  setQuanInfo(item: number, count: number, multiple = 0): void {
    setSpriteFrame(this.icon, resPaths.imgItemPath(item));
    this.numLabel.string = `x${count}`;
    this.tipNode.active = multiple > 0;
    for (const [label, value] of [
      [this.cannonLabel, multiple],
      [this.totalLabel, count],
    ] as const) {
      const text = label.getComponent(i18nLabel);
      if (text) text.params = [value];
    }
  }

  override onLoad(): void {
    this.node.runAction(sequence(delay(3), removeSelf()));
  }
}
