import { setVipBadge } from '#common/res/loading';
import { delay, fadeOut, moveBy, parallel, removeSelf, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import { stage } from '#engine/Stage';
import type { Label } from '#engine/text/Label';

/** Announces a VIP player who has sat down. A lamp with the name shines for a moment and drives away. */
export class VipEnter extends Component {
  badge!: Sprite;
  nameLabel!: Label;

  init(level: number, name: string): void {
    setVipBadge(this.badge, level);
    this.nameLabel.string = name;
  }

  override onLoad(): void {
    const { node } = this;
    node.setScale(0.3);
    const leaves = parallel(moveBy(0.4, -stage.width / 2 - 300, 0), fadeOut(0.4));
    node.runAction(sequence(scaleTo(0.2, 1.1), scaleTo(0.1, 1), delay(1.4), leaves, removeSelf()));
  }
}
