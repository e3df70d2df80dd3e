import type { Node } from '#engine/Node';
import type { EntryGrid } from './EntryGrid';
import { FoldOut } from './FoldOut';

/** A column of events or gifts. Its head tells when something waits in it. */
export class EntryColumn extends FoldOut {
  entries!: EntryGrid;
  red!: Node;

  /** To be called now and then. */
  look(): void {
    this.entries.look();
    this.red.active = this.isFold && this.entries.isLit;
    if (!this.isFold && this.isEmpty) this.fold();
  }

  protected override get height(): number {
    return this.entries.node.height;
  }

  protected override get isEmpty(): boolean {
    return this.entries.count === 0;
  }
}
