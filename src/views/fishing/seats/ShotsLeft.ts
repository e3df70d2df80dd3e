import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';

/** Shows how many shots a seat has left, in games where they are limited. */
export class ShotsLeft extends Component {
  count!: Label;

  /** Shows the number. Null hides it, because the shots aren't limited. */
  show(count: number | null): void {
    this.node.active = count !== null;
    this.count.string = String(count ?? 0);
  }
}
