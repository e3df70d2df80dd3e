import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { showPrefab } from './showPrefab';

/** Shows one prefab at a time. A prefab that is loaded only after `clear`, or after another `show`, is never seen. */
export class Slot {
  private shown: Node | null = null;
  /** Another object after each `show` and `clear`, so that a late prefab can tell that it isn't wanted any more. */
  private latest = {};

  constructor(private readonly layer: Node) {}

  /** One for each chair. */
  static forChairs(layer: Node): readonly Slot[] {
    return [0, 1, 2, 3].map(() => new Slot(layer));
  }

  /** What is there now. */
  get node(): Node | null {
    return this.shown?.isValid ? this.shown : null;
  }

  /** Takes the place of the last one as soon as it is loaded. `prepare` gets it before its hooks run. */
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
