import { Component } from '#engine/Component';
import type { ModuleFishBase } from './ModuleFishBase';

/** A picture or text about a fish. It swims along with the fish and disappears when the fish dies. */
export abstract class FishTag extends Component {
  /** The height above the fish's middle. */
  protected abstract readonly above: number;
  /** Whether the tag lies behind the fish instead of in front of it. */
  protected readonly isBehind: boolean = false;
  protected fish!: ModuleFishBase;

  /** Connects the tag with its fish. Must be called before the node is added to the scene, because the hooks need the fish. */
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
