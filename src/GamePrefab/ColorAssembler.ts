import { Component } from '#engine/Component';
import { Sprite } from '#engine/draw/Sprite';
import { Label } from '#engine/text/Label';

const white = 0xffffff;

/** Colours the picture or text on its node: white at the top, `endColor` at the bottom. It replaces the node's own colour. */
export class ColorAssembler extends Component {
  static override readonly single = true;

  endColor = 0x000000;

  setEndColor(color: number): void {
    this.endColor = color;
    if (this.awake) this.onEnable();
  }

  override onEnable(): void {
    this.paint([this.endColor, this.endColor, white, white]);
  }

  override onDisable(): void {
    this.paint(null);
  }

  private paint(corners: Sprite['corners']): void {
    const shown = this.getComponent(Sprite) ?? this.getComponent(Label);
    if (shown) shown.corners = corners;
  }
}
