import { repeatForever, rotateBy } from '#engine/actions/index';
import type { Node } from '#engine/Node';
import { FishTag } from './FishTag';
import type { ModuleFishBase } from './ModuleFishBase';

/** Light that turns behind a fish. */
export class FishRays extends FishTag {
  protected readonly above = 0;
  wheels: Node[] = [];

  override show(fish: ModuleFishBase): void {
    super.show(fish);
    this.node.zIndex = fish.node.zIndex - 1;
  }

  override onLoad(): void {
    for (const [i, wheel] of this.wheels.entries()) wheel.runAction(repeatForever(rotateBy(2.4, i ? 360 : -360)));
  }
}
