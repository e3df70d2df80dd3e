import { Skeleton } from '#engine/animation/Skeleton';
import { cloneNode } from '#engine/clone';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { Pool } from '../room/Pool';

/** The number of animations that are created at the start, and the greatest number of unused ones that are kept. */
const ready = 4;
const kept = 5;

/** The animations that burst out of caught fish. Their skeletons are used again in other places. */
export class Bursts {
  private readonly pool: Pool<Skeleton>;

  constructor(
    private readonly layer: Node,
    template: Skeleton,
  ) {
    this.pool = new Pool(() => {
      const burst = cloneNode(template.node).getComponent(Skeleton) as Skeleton;
      burst.cacheMode = 'shared';
      burst.onEnd = () => this.pool.give(burst);
      layer.addChild(burst.node);
      return burst;
    }, kept).fill(ready);
  }

  /** Plays an animation. `fish` is a point of the screen. */
  play(animation: string, fish: Point, size = 1): void {
    const burst = this.pool.take();
    burst.node.position = this.layer.convertToNodeSpace(fish);
    burst.node.setScale(size);
    burst.setAnimation(0, animation);
  }
}
