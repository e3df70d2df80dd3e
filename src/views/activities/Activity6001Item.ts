import type { ItemStrip } from '#common/forms/ItemStrip';
import { RowBase } from '#common/forms/Rows';
import { setVipBadge } from '#common/res/loading';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';

/** The gift of a VIP level, as the server sends it. */
export interface VipTier {
  readonly Value: number;
  readonly Award: readonly [id: number, count: number][];
  readonly IsGot: boolean;
}

/** Shows the free gift of one VIP level. */
export class Activity6001Item extends RowBase<VipTier> {
  readonly badge!: Sprite;
  readonly awards!: ItemStrip;
  /** The frame around the gift for the player's own level. */
  readonly own!: Node;
  readonly taken!: Node;

  show({ Value, Award, IsGot }: VipTier): void {
    setVipBadge(this.badge, Value);
    this.awards.fill(Award, IsGot);
    this.own.active = Value === PlayerRecord.VipLevel();
    this.taken.active = IsGot;
  }
}
