import type { Prefab } from '../assets/Prefab';
import { makeNode } from '../clone';
import { Node } from '../Node';
import { guarded } from '../report';
import { ClickHandler } from './ClickHandler';
import { ListLines } from './ListLines';
import { ScrollView } from './ScrollView';

/** If a drag ends faster than this, in units a second, it turns the page, however short it was. */
const flick = 250;
/** The seconds that a page takes when the mouse wheel turns it. */
const wheelTime = 0.3;

/**
 * A scroll view for long lists. It makes nodes only for the visible rows and reuses them for other rows, so `render` must set everything in
 * a row. Unused rows are inactive. If `pages` is set, the node emits 'page' with the number of each newly chosen page.
 */
export class VirtualList extends ScrollView {
  /** What rows are made of: a prefab, or a node that is copied for each row. */
  row: Prefab | Node | null = null;
  /** Fills a row with content. It gets the row's node and its index. */
  render: ((row: Node, index: number) => void) | ClickHandler | null = null;
  /** How many rows lie side by side. In a horizontal list, one above the other. */
  columns = 1;
  spacingX = 0;
  spacingY = 0;
  /** The space before the first row and after the last one. */
  padding = 0;
  /** If true, each row is a page as large as the view, and scrolling always ends at a page. */
  pages = false;
  /** Returns the height of a row, for lists whose rows differ. In a horizontal list, the width. */
  lengthOf: ((index: number) => number) | null = null;

  private total = 0;
  private chosen = -1;
  private lines: ListLines | null = null;
  private stale = true;
  #cell: { width: number; height: number } | null = null;
  readonly #shown = new Map<number, Node>();
  readonly #spare: Node[] = [];

  get count(): number {
    return this.total;
  }
  /** Setting the count also fills the visible rows again, even if it stays the same. */
  set count(value: number) {
    this.total = Math.max(0, Math.floor(value) || 0);
    this.lines = null;
    if (this.awake) this.refit();
  }

  /** The number of the chosen page; -1 while the list is empty. */
  get page(): number {
    return this.chosen;
  }

  /** Scrolls until a row is at the beginning of the view, as far as the list is long enough. */
  scrollTo(index: number, seconds = 0): void {
    this.measure();
    const row = Math.max(0, Math.min(this.total - 1, Math.floor(index)));
    const line = this.pages ? this.turnTo(row) : Math.floor(row / this.columns);
    const offset = (this.lines?.start(line) ?? 0) - (this.pages ? 0 : this.padding);
    this.scrollToOffset(offset, offset, seconds);
  }

  override onLoad(): void {
    this.measure();
  }

  /** A copied list makes its own rows, so the copies of the original's rows are destroyed. */
  override copied(original: this, copyOf: <T>(thing: T) => T): void {
    for (const row of [...original.#shown.values(), ...original.#spare]) if (copyOf(row) !== row) copyOf(row).destroy();
  }

  /** In page mode, the wheel turns one page at a time, however many events it sends meanwhile. */
  override wheel(right: number, down: number): boolean {
    if (!this.pages) return super.wheel(right, down);
    const way = Math.sign(right || down);
    if (way === 0 || this.total < 2) return false;
    if (!this.moving) this.scrollTo(this.chosen + way, wheelTime);
    return true;
  }

  protected override refit(): void {
    this.lines = null;
    this.stale = true;
    if (this.pages) this.scrollTo(this.chosen);
    super.refit();
  }

  protected override measure(): void {
    this.content ??= this.makeContent();
    if (!this.lines) {
      this.lines = this.layLines();
      const { width, height, anchorX, anchorY } = this.view;
      this.content.setPosition(-anchorX * width, (1 - anchorY) * height);
      this.content.setSize(this.horizontal ? this.lines.length : width, this.horizontal ? height : this.lines.length);
    }
    super.measure();
  }

  protected override place(): void {
    super.place();
    if (this.awake) this.showRows();
  }

  /** The list sets the size of its content itself, so only the view's size matters. */
  protected override get sized(): Node[] {
    return [this.view];
  }

  protected override restAfter(offset: number, speed: number): number | null {
    if (!this.pages || !this.lines) return null;
    const page = Math.abs(speed) > flick ? this.chosen + Math.sign(speed) : Math.round(offset / this.viewLength);
    return this.lines.start(this.turnTo(page));
  }

  private get viewLength(): number {
    return this.horizontal ? this.view.width : this.view.height;
  }

  /** Chooses a page and returns its number, limited to the pages that exist. */
  private turnTo(page: number): number {
    const next = Math.min(Math.max(0, page), this.total - 1);
    if (next !== this.chosen) {
      this.chosen = next;
      if (next >= 0) this.node.events.emit('page', next);
    }
    return next;
  }

  private makeContent(): Node {
    const content = new Node('content');
    content.setAnchor(0, 1);
    this.node.addChild(content);
    return content;
  }

  private layLines(): ListLines {
    if (this.pages) return new ListLines(this.total, () => this.viewLength);
    const lengthOf = (line: number) => {
      const rows = Array.from({ length: this.columns }, (_, i) => line * this.columns + i).filter((index) => index < this.total);
      return Math.max(...rows.map((index) => this.rowLength(index)));
    };
    return new ListLines(Math.ceil(this.total / this.columns), lengthOf, this.horizontal ? this.spacingX : this.spacingY, this.padding);
  }

  private rowLength(index: number): number {
    return this.lengthOf?.(index) ?? (this.horizontal ? this.cell.width : this.cell.height);
  }

  /** The size of a row, measured at the first one. */
  private get cell(): { width: number; height: number } {
    if (!this.#cell) {
      const row = this.makeRow();
      if (!row) return { width: 0, height: 0 };
      this.#spare.push(row);
      this.#cell = { width: row.width * row.scaleX, height: row.height * row.scaleY };
    }
    return this.#cell;
  }

  private makeRow(): Node | null {
    return this.row && makeNode(this.row);
  }

  private showRows(): void {
    if (!this.lines) return;
    const from = this.horizontal ? this.offset.x : this.offset.y;
    const [firstLine, endLine] = this.lines.between(from, from + this.viewLength);
    const first = firstLine * this.columns;
    const end = Math.min(endLine * this.columns, this.total);
    for (const [index, row] of this.#shown) {
      if (index >= first && index < end) continue;
      this.#shown.delete(index);
      this.#spare.push(row);
    }
    const all = this.stale;
    this.stale = false;
    for (let index = first; index < end; index++) {
      const shown = this.#shown.get(index);
      if (shown && !all) continue;
      const row = shown ?? this.#spare.pop() ?? this.makeRow();
      if (!row) return;
      this.#shown.set(index, row);
      this.show(row, index);
    }
    for (const row of this.#spare) row.active = false;
  }

  private show(row: Node, index: number): void {
    this.put(row, index);
    if (!row.parent) this.content?.addChild(row);
    row.active = true;
    const render = this.render;
    if (render instanceof ClickHandler) render.call(row, index);
    else guarded('render', () => render?.(row, index));
  }

  private put(row: Node, index: number): void {
    const { lines, cell, columns, horizontal } = this;
    if (!lines) return;
    const length = this.rowLength(index);
    const line = Math.floor(index / columns);
    // A page that is smaller than the view is centred.
    const along = lines.start(line) + (this.pages ? (this.viewLength - length) / 2 : 0);
    const breadth = horizontal ? cell.height : cell.width;
    const step = breadth + (horizontal ? this.spacingY : this.spacingX);
    const room = (horizontal ? this.view.height : this.view.width) - (step * (columns - 1) + breadth);
    const across = room / 2 + step * (index % columns);
    if (this.lengthOf) {
      if (horizontal) row.width = length / row.scaleX;
      else row.height = length / row.scaleY;
    }
    const left = horizontal ? along : across;
    const top = horizontal ? across : along;
    row.setPosition(left + row.anchorX * row.width * row.scaleX, -top - (1 - row.anchorY) * row.height * row.scaleY);
  }
}
