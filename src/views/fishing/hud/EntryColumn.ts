import { Layout } from '#engine/controls/Layout';
import type { Node } from '#engine/Node';
import type { EntryGrid } from './EntryGrid';
import { FoldOut } from './FoldOut';

/** A column of events or gifts. Its head tells when something waits in it. */
export class EntryColumn extends FoldOut {
  entries!: EntryGrid;
  red!: Node;
  /** Its row would cover this one's. */
  other?: EntryColumn;

  /** To be called now and then. */
  look(): void {
    this.entries.look();
    this.red.active = this.isFold && this.entries.isLit;
    if (!this.isFold && this.isEmpty) this.fold();
  }

  override unfold(): void {
    if (this.other && !this.other.isFold) this.other.fold();
    super.unfold();
  }

  /** Opens at once, for a hand that points at one of its buttons. */
  reveal(entry: string): Node | undefined {
    const button = this.entries.find(entry);
    if (!button) return undefined;
    if (this.isFold) this.unfold();
    this.row.stopAllActions();
    this.row.scale = 1;
    this.entries.getComponent(Layout)?.updateLayout();
    return button.node;
  }

  protected override get isEmpty(): boolean {
    return this.entries.count === 0;
  }
}
