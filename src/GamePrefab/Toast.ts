import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';

/** Seconds. */
const lifetime = 2;
const narrowest = 340;
const height = 84;
/** Room left and right of the text, together. */
const margin = 80;
/** A longer text is broken into lines, and gets smaller until they fit. */
const longestLine = 840;
const textHeight = 66;

/** A short text that goes by itself. */
export class Toast extends Component {
  label: Label | null = null;
  bg: Node | null = null;

  setContent(text: string): void {
    const { label, bg } = this;
    if (!label || !bg) return;
    label.string = text;
    if (label.node.width > longestLine) {
      label.node.setSize(longestLine, textHeight);
      label.wrap = true;
      label.overflow = 'shrink';
    }
    bg.setSize(Math.max(narrowest, label.node.width + margin), height);
  }

  override onEnable(): void {
    this.scheduleOnce(() => this.node.destroy(), lifetime);
  }
}
