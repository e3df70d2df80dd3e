import { RowBase } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';

export interface VipAdd {
  level: number;
  /** In percent. */
  add: number;
  isOwn: boolean;
}

/** What a VIP level adds to lucky money. The player's own is ticked. */
export class VipAddCell extends RowBase<VipAdd> {
  readonly level!: Label;
  readonly add!: Label;
  readonly own!: Node;

  show({ level, add, isOwn }: VipAdd): void {
    this.level.string = `VIP${level}`;
    this.add.string = `${add}%`;
    this.own.active = isOwn;
  }
}
