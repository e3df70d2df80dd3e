import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';
import type { ModuleFishBase } from './ModuleFishBase';

/** From the fish's middle. */
const below = 112;

/** How many coupons a fish brings, written below it. It ends with the fish. */
export class FishCoupons extends Component {
  count!: Label;
  private fish: ModuleFishBase | null = null;

  show(fish: ModuleFishBase): void {
    this.fish = fish;
    this.count.string = String(fish.Times);
    this.node.zIndex = fish.node.zIndex;
    this.follow(fish);
  }

  override lateUpdate(): void {
    if (this.fish?.isLive) this.follow(this.fish);
    else this.node.destroy();
  }

  private follow({ node }: ModuleFishBase): void {
    this.node.setPosition(node.x, node.y - below);
  }
}
