import { Component } from '#engine/Component';
import { makeNode } from '#engine/clone';
import { Layout } from '#engine/controls/Layout';
import type { Node } from '#engine/Node';

/** Distance from the button's middle to the box, and the margin around the buttons in the box. */
const [away, margin] = [62, 14];

/** The box that opens beside a drawer's button, towards the middle of the screen and over everything else. Only one is open at a time. */
export class HallDrawer extends Component {
  /** The frame of the box. Its anchor is the middle of the left edge. */
  readonly box!: Node;
  /** The template for the row that holds a drawer's buttons. */
  readonly row!: Node;

  private open: Node | null = null;

  /** Puts buttons into a new drawer. Returns the node that `toggle` shows and hides. */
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

  /** Closes the open drawer. A tap outside the box calls this, too. */
  close(): void {
    if (this.open) this.open.active = false;
    this.open = null;
    this.node.active = false;
  }
}
