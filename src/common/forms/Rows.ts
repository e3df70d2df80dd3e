import { Component } from '#engine/Component';
import { type ClickHandler, callAll } from '#engine/controls/ClickHandler';
import { VirtualList } from '#engine/controls/VirtualList';
import type { Node } from '#engine/Node';

/** What a row's buttons can ask of the page. */
export type RowAct = 'claim' | 'go' | 'buy' | 'tap';

/** A list of records. `fill` it with them. Buttons in a row call the page's methods with the row's own record. */
export class Rows<Data = unknown> extends VirtualList {
  claim: ClickHandler[] = [];
  go: ClickHandler[] = [];
  buy: ClickHandler[] = [];
  tap: ClickHandler[] = [];
  /** Shown while the list is empty. */
  note: Node | null = null;

  private items: readonly Data[] = [];

  override render = (row: Node, index: number): void => {
    row.getComponent(RowBase)?.fill(this, this.items[index], index);
  };

  fill(items: readonly Data[]): void {
    this.items = items;
    this.count = items.length;
    if (!this.note) return;
    this.note.active = items.length === 0;
    this.note.y = (0.5 - this.node.anchorY) * this.node.height;
  }

  act(what: RowAct, data: Data): void {
    callAll(this[what], data);
  }
}

/** The script of a row. `show` must set everything, because rows are reused for other records. */
export abstract class RowBase<Data = unknown> extends Component {
  /** The record that the row shows. */
  protected data: Data | null = null;
  protected rows: Rows | null = null;

  abstract show(data: Data, index: number): void;

  fill(rows: Rows, data: Data, index: number): void {
    this.rows = rows;
    this.data = data;
    this.show(data, index);
  }

  /** For the row's buttons: `click={['act', 'claim']}`. */
  act(_event: unknown, what: RowAct): void {
    this.rows?.act(what, this.data);
  }
}
