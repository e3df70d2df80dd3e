import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { showPrefab } from './showPrefab';

/** Shows one prefab at a time. A prefab that is loaded only after `clear`, or after another `show`, is never seen. */
export class Slot {
  private shown: Node | null = null;
  /** A new object after each `show` and `clear`. If it has changed while a prefab was loading, the prefab isn't shown. */
  private latest = {};

  constructor(private readonly layer: Node) {}

  /** Creates a slot for each chair. */
  static forChairs(layer: Node): readonly Slot[] {
    return [0, 1, 2, 3].map(() => new Slot(layer));
  }

  /** The node that is shown now, or null. */
  get node(): Node | null {
    return this.shown?.isValid ? this.shown : null;
  }

  /** Shows a prefab in place of the last one, as soon as it is loaded. `prepare` is called with its node before the hooks run. */
  show(path: string, place: Point, prepare?: (node: Node) => void): void {
    const wish = {};
    this.latest = wish;
    showPrefab(this.layer, path, place, (node) => {
      if (wish !== this.latest) {
        node?.destroy();
        return;
      }
      this.shown?.destroy();
      this.shown = node;
      if (node) prepare?.(node);
    });
  }

  clear(): void {
    this.latest = {};
    this.shown?.destroy();
    this.shown = null;
  }
}
