import { RowBase } from '#common/forms/Rows';
import type { CommProp } from '#common/items/CommProp';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { shortNumber } from '#GameUtils/numbers';

/** An item in a pool, and whether the player has a share in it. */
export interface InPool {
  readonly item: number;
  readonly value: number;
  readonly isOwn: boolean;
}

export class FateCell extends RowBase<InPool> {
  readonly item!: CommProp;
  readonly amount!: Label;
  readonly jiangTip!: Node;

  show({ item, value, isOwn }: InPool): void {
    this.item.setData({ id: item }, true);
    this.amount.string = shortNumber(value);
    this.jiangTip.active = isOwn;
  }
}
