import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';

/** Shows what lies in its node only where the screen is as wide as this: decorations that would else lie under buttons. */
export class NeedsWidth extends Component {
  width = 0;
  private canvas: Node | null = null;

  override onEnable(): void {
    this.fit();
    this.canvas = stage.scene?.getChildByName('Canvas') ?? null;
    this.canvas?.events.on('size', this.fit, this);
  }

  override onDisable(): void {
    this.canvas?.events.off('size', this.fit, this);
  }

  private fit(): void {
    for (const child of this.node.children) child.active = stage.width >= this.width;
  }
}
