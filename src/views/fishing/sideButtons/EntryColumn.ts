import { Layout } from '#engine/controls/Layout';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Node } from '#engine/Node';
import type { EntryGrid } from './EntryGrid';
import { FoldOut } from './FoldOut';

/**
 * A column of buttons for events or gifts that folds out of one button. That button shows a red point when something is waiting in the
 * column.
 */
export class EntryColumn extends FoldOut {
  entries!: EntryGrid;
  red!: Node;
  /** The progress of the festival whose button is in the column. */
  gauge!: ProgressBar;

  /** Updates the buttons. Must be called regularly. */
  look(): void {
    this.entries.look();
    this.red.active = this.isFold && this.entries.isLit;
    if (!this.isFold && this.isEmpty) this.fold();
    const grown = this.entries.find('qlsfBtn')?.grown ?? null;
    this.gauge.node.active = grown !== null;
    this.gauge.progress = grown ?? 0;
  }

  protected override get height(): number {
    // A column that was never shown has no height yet.
    this.entries.getComponent(Layout)?.updateLayout();
    return this.entries.node.height;
  }

  protected override get isEmpty(): boolean {
    return this.entries.count === 0;
  }
}
