import { Component } from '#engine/Component';
import { makeNode } from '#engine/clone';
import { Layout } from '#engine/controls/Layout';
import type { Node } from '#engine/Node';

/** From the button's middle to the box, and around the buttons in it. */
const [away, margin] = [62, 14];

/** The box that opens beside a drawer's button, towards the middle of the screen and over everything else. Of several drawers one is open at a time. */
export class HallDrawer extends Component {
  /** The frame, from the middle of its left edge. */
  readonly box!: Node;
  /** Each drawer's buttons lie in a copy of it. */
  readonly row!: Node;

  private open: Node | null = null;

  /** Takes a drawer's buttons; what comes back opens them. */
  take(buttons: readonly Node[]): Node {
    const row = makeNode(this.row);
    for (const button of buttons) row.addChild(button);
    this.box.addChild(row);
    return row;
  }

  toggle(buttons: Node, beside: Node): void {
    const wasOpen = this.open === buttons;
    this.close();
    if (wasOpen) return;
    this.open = buttons;
    this.node.active = true;
    buttons.active = true;
    buttons.getComponent(Layout)?.updateLayout();
    buttons.x = margin;
    this.box.width = buttons.width + 2 * margin;
    const { x, y } = this.node.convertToNodeSpace(beside.worldPosition);
    this.box.setPosition(x > 0 ? x - away - this.box.width : x + away, y);
  }

  /** Also for a tap anywhere else. */
  close(): void {
    if (this.open) this.open.active = false;
    this.open = null;
    this.node.active = false;
  }
}
