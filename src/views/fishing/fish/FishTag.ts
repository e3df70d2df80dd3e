import { Component } from '#engine/Component';
import type { ModuleFishBase } from './ModuleFishBase';

/** Something that is told about a fish as long as it lives, and swims along with it. */
export abstract class FishTag extends Component {
  /** From the fish's middle. */
  protected abstract readonly above: number;
  /** It lies under the fish, not on it. */
  protected readonly isBehind: boolean = false;
  protected fish!: ModuleFishBase;

  /** Before any hook. */
  show(fish: ModuleFishBase): void {
    this.fish = fish;
    this.node.zIndex = fish.node.zIndex - (this.isBehind ? 1 : 0);
    this.follow();
  }

  override lateUpdate(): void {
    if (this.fish.isValid && this.fish.isLive) this.follow();
    else this.node.destroy();
  }

  private follow(): void {
    const { node, size } = this.fish;
    this.node.setPosition(node.x, node.y + this.above);
    this.node.scale = size;
  }
}
