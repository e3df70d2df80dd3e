import { setSpriteFrame } from '#common/res/loading';
import { FuncCfg } from '#data/FuncCfg';
import type { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import { lookOf } from '../fish/looks';

/** The size of each fighter on its card, however small the fish is in the sea. */
const size = 172;

/** One of the two fighters in a duel. It swims on its card. */
export class DuelFighter extends Component {
  readonly skeleton!: Skeleton;
  /** The picture of a fish that has no skeleton. */
  readonly picture!: Sprite;

  show(kind: number): void {
    const row = FuncCfg.findCfg('CfgFish').find(({ kindId }) => kindId === kind);
    if (!row) return;
    const look = lookOf(row);
    this.skeleton.node.scale = this.picture.node.scale = size / reachOf(row.vertex);
    if ('skeletons' in look) {
      const path = look.skeletons.find((one) => assets.hasSkeleton(one)) ?? '';
      assets.load('skeleton', path, (_error, data) => {
        if (!data || !this.isValid) return;
        this.skeleton.data = data;
        this.skeleton.setAnimation(0, look.moves.swims, true);
      });
    } else {
      setSpriteFrame(this.picture, `${look.atlas}/${look.stem}0`);
    }
  }
}

/** The longer side of an outline, which is a list of x, y, x, y and so on. */
function reachOf(outline: readonly number[]): number {
  const sides = [0, 1].map((axis) => outline.filter((_, i) => i % 2 === axis));
  return Math.max(...sides.map((side) => Math.max(...side) - Math.min(...side)));
}
