import { RowBase } from '#common/forms/Rows';
import type { CommProp } from '#common/items/CommProp';
import type { Node } from '#engine/Node';
import { shortNumber } from '#GameUtils/numbers';
import type { BagItem } from './bagItems';

const missing = 110;

/** A cell of the bag. Items that the player doesn't have are pale. */
export class BagItemScr extends RowBase<BagItem> {
  readonly cell!: CommProp;
  readonly choosedTip!: Node;

  show({ row, count, isChosen }: BagItem): void {
    this.cell.setData({ id: row.ID, num: shortNumber(count) });
    this.cell.node.opacity = count > 0 ? 255 : missing;
    this.choosedTip.active = isChosen;
  }
}
