import { RowBase } from '#common/forms/Rows';
import { setSpriteFrame } from '#common/res/loading';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { seats, type TableEntry } from './tables';

/** A table in the list, with the number of its players. */
export class TableRow extends RowBase<TableEntry> {
  readonly number!: Label;
  /** For usual tables, which show the number of players. Private ones only show whether they are free. */
  readonly usual!: Node;
  readonly count!: Label;
  readonly bar!: ProgressBar;
  readonly free!: Node;
  readonly full!: Node;

  override show({ Count, isPrivate }: TableEntry, index: number): void {
    this.number.string = `${index + 1}`;
    this.usual.active = !isPrivate;
    this.count.string = `${Count}/${seats}`;
    this.bar.progress = Count / seats;
    const bar = this.bar.bar?.getComponent(Sprite);
    if (bar) setSpriteFrame(bar, `res/ui/kit/${Count >= seats - 1 ? 'bar_gold' : 'bar_green'}`);
    if (bar) bar.node.color = Count >= seats ? 0xff8a74 : 0xffffff;
    this.free.active = isPrivate && Count < 1;
    this.full.active = isPrivate && Count >= 1;
  }
}
