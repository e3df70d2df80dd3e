/*
 * Draws one row of the level gifts: the badge of the level, its awards and the face for its state.
 */
import type { ItemStrip } from '#common/forms/ItemStrip';
import { RowBase } from '#common/forms/Rows';
import { setVipBadge } from '#common/res/loading';
import type { LevelGift } from '#data/vipGifts';
import type { Sprite } from '#engine/draw/Sprite';
import type { Faces } from '#GamePrefab/Faces';

export class VipUpItemScr extends RowBase<LevelGift> {
  readonly badge!: Sprite;
  readonly awards!: ItemStrip;
  readonly face!: Faces;

  show({ level, awards, state }: LevelGift): void {
    setVipBadge(this.badge, level);
    // The flag is true only for a gift in the state 'done'; the face below gets the state itself.
    this.awards.fill(awards, state === 'done');
    this.face.shown = state;
  }
}
