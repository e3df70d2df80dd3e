import { RowBase } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';

export interface VipAdd {
  level: number;
  /** The bonus in percent. */
  add: number;
  isOwn: boolean;
}

/** Shows the bonus that a VIP level adds to lucky money. The player's own level has a mark. */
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
