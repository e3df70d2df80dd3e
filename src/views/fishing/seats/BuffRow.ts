import { Mgr } from '#common/Mgr';
import { Res } from '#common/res/Res';
import { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';

/** The size of an icon, and the gap between two icons as a part of that. */
const iconSize = 100;
const gap = 0.015;
const glowWidth = 328;
const tipAbove = 120;

/** The icons of what a seat has bought for this room. */
export class BuffRow extends Component {
  /** The light behind the icons of the player's own seat. */
  glow!: Node;

  private shown = '';

  show(items: readonly number[], scale: number, glows: boolean): void {
    const key = items.join();
    if (key === this.shown) return;
    this.shown = key;
    for (const child of [...this.node.children]) if (child !== this.glow) child.destroy();
    const step = iconSize * (scale + gap);
    this.glow.active = glows && items.length > 0;
    this.glow.scaleX = (step * (items.length + 0.6)) / glowWidth;
    for (const [i, item] of items.entries()) {
      const icon = Res.imgItemTips(item, (node, id) => Mgr.showWin3Tips(over(node), { itemid: id, desc: '' }));
      icon.setPosition((i - (items.length - 1) / 2) * step, 0);
      icon.scale = scale;
      this.node.addChild(icon);
    }
  }
}

function over(node: Node): Point {
  const { x, y } = node.worldPosition;
  return { x, y: y + tipAbove };
}
