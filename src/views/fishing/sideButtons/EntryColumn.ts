import { Layout } from '#engine/controls/Layout';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Node } from '#engine/Node';
import type { EntryGrid } from './EntryGrid';
import { FoldOut } from './FoldOut';

/** A column of events or gifts. Its head tells when something waits in it. */
export class EntryColumn extends FoldOut {
  entries!: EntryGrid;
  red!: Node;
  /** How far an event has grown that is folded into it. */
  gauge!: ProgressBar;

  /** To be called now and then. */
  look(): void {
    this.entries.look();
    this.red.active = this.isFold && this.entries.isLit;
    if (!this.isFold && this.isEmpty) this.fold();
    const grown = this.entries.find('qlsfBtn')?.grown ?? null;
    this.gauge.node.active = grown !== null;
    this.gauge.progress = grown ?? 0;
  }

  protected override get height(): number {
    // One that was never seen hasn't been laid out.
    this.entries.getComponent(Layout)?.updateLayout();
    return this.entries.node.height;
  }

  protected override get isEmpty(): boolean {
    return this.entries.count === 0;
  }
}
