/*
 * Draws one row of the VIP gift list from a LevelGift: the level's badge, the awards, and a face
 * for its state.
 */
import type { Sprite } from '#engine/draw/Sprite';
import type { ItemStrip } from '../../../common/forms/ItemStrip';
import { RowBase } from '../../../common/forms/Rows';
import { setSpriteFrame } from '../../../common/utils/loading';
import type { Faces } from '../../../GamePrefab/Faces';

export interface LevelGift {
  readonly level: number;
  readonly awards: readonly (readonly [id: number, count: number])[];
  readonly isClaimed: boolean;
  /** The player has that level. */
  readonly isReached: boolean;
}

/** The gift of a VIP level. */
export class VipUpItemScr extends RowBase<LevelGift> {
  readonly badge!: Sprite;
  readonly awards!: ItemStrip;
  readonly face!: Faces;

  show({ level, awards, isClaimed, isReached }: LevelGift): void {
    setSpriteFrame(this.badge, `res/ui/fish_ui/vip${level}`);
    this.awards.fill(awards);
    this.awards.node.opacity = isClaimed ? 130 : 255;
    // Being claimed is tested first, since a claimed gift normally belongs to a reached level too
    // and would otherwise still offer the claim.
    this.face.shown = isClaimed ? 'done' : isReached ? 'claim' : 'ahead';
  }
}
