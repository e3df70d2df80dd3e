import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';

/** Adapts its node to the screen's shape: at once, and whenever the window's size changes. */
export abstract class FitsScreen extends Component {
  private canvas: Node | null = null;

  protected abstract fit(): void;

  override onEnable(): void {
    this.fit();
    this.canvas = stage.scene?.getChildByName('Canvas') ?? null;
    this.canvas?.events.on('area', this.fit, this);
  }

  override onDisable(): void {
    this.canvas?.events.off('area', this.fit, this);
  }
}
