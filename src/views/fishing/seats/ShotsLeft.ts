import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';

/** How many shots a seat has left, where they are counted. */
export class ShotsLeft extends Component {
  count!: Label;

  /** Null where nobody counts them. */
  show(count: number | null): void {
    this.node.active = count !== null;
    this.count.string = String(count ?? 0);
  }
}
