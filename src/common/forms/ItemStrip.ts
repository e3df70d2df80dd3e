import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { type Awards, amountOf, awardItems } from '../items/awardItems';
import { CommProp } from '../items/CommProp';
import { ResManager } from '../res/ResManager';

const paleOpacity = 130;

/** Shows awards side by side, each in a copy of its cell, with its number or how long it lasts. */
export class ItemStrip extends Component {
  readonly cell!: Node;
  /** Whether a tap on a cell explains its item. */
  explains = true;
  /** Replaces the usual explanation. */
  explain: CommProp['explain'] | null = null;

  private readonly cells: Node[] = [];

  /** Shows the awards; those that the player has taken already are pale. */
  fill(awards: Awards, isTaken = false): void {
    this.node.opacity = isTaken ? paleOpacity : 255;
    const items = awardItems(awards);
    items.forEach((item, i) => {
      const { ID = 0, Light = 0 } = item;
      const cell = this.cells[i] ?? this.addCell();
      cell.active = true;
      const prop = cell.getComponent(CommProp);
      if (prop && this.explain) prop.explain = this.explain;
      prop?.setData({ id: ID, num: amountOf(item) }, this.explains);
      prop?.sparkle(isTaken ? 0 : Light);
    });
    for (const cell of this.cells.slice(items.length)) cell.active = false;
  }

  /** Marks the awards that have arrived, in a strip with `ticks`. */
  tick(hasCome: readonly boolean[]): void {
    this.cells.forEach((cell, i) => {
      cell.opacity = hasCome[i] ? paleOpacity : 255;
      cell.getComponent(CommProp)?.showMark(hasCome[i] ? 1 : 0);
    });
  }

  private addCell(): Node {
    const cell = ResManager.instance().instantiateNode(this.cell);
    this.cells.push(cell);
    this.node.addChild(cell);
    return cell;
  }
}
