import { sceneBase } from '#common/navigation/sceneBase';
import { Component } from '#engine/Component';
import { Widget } from '#engine/controls/Widget';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';

/** Seconds. */
const lifetime = 2;
const narrowest = 340;
const lowest = 84;
/** Room left and right of the text, together, and above and below. */
const margin = { x: 80, y: 36 };
/** A longer text is broken into lines. */
const longestLine = 840;
/** Above the screen's middle; and above a message box, which can be read, too. */
const places = { usual: 60, overBox: 328 };

/** A short text that goes by itself. */
export class Toast extends Component {
  label: Label | null = null;
  bg: Node | null = null;

  setContent(text: string): void {
    const { label, bg } = this;
    if (!label || !bg) return;
    label.string = text;
    if (label.node.width > longestLine) {
      label.node.width = longestLine;
      label.overflow = 'height';
    }
    const { width, height } = label.node;
    bg.setSize(Math.max(narrowest, width + margin.x), Math.max(lowest, height + margin.y));
  }

  override onLoad(): void {
    this.scheduleOnce(() => this.node.destroy(), lifetime);
  }

  override onEnable(): void {
    this.update();
  }

  override update(): void {
    const widget = this.getComponent(Widget);
    const centerY = sceneBase()?.getWin(4)?.name === 'Win3Alert' ? places.overBox : places.usual;
    if (!widget || widget.centerY === centerY) return;
    widget.centerY = centerY;
    widget.updateAlignment();
  }
}
