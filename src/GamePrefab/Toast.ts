import { sceneBase } from '#common/navigation/sceneBase';
import { Component } from '#engine/Component';
import { Widget } from '#engine/controls/Widget';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';

/** In seconds. */
const lifetime = 2;
const narrowest = 340;
const lowest = 84;
/** The space around the text: left and right together, and above and below together. */
const margin = { x: 80, y: 36 };
/** The width in design units above which a text is wrapped. */
const longestLine = 840;
/** How far above the screen's middle the text is shown. If there is a message box, it is shown above that, so that both can be read. */
const places = { usual: 60, overBox: 328 };

/** A short text that disappears by itself. */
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
