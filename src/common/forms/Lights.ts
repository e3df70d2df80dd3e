import type { Node } from '#engine/Node';
import { Spin } from './Spin';

/** A light that runs over things in their order. */
export class Lights extends Spin {
  /** Code may give others. */
  things!: Node[];
  readonly mark!: Node;

  protected get places(): number {
    return this.things.length;
  }

  protected show(at: number): void {
    const thing = this.things[Math.floor(at) % this.places];
    this.mark.active = thing !== undefined;
    if (thing) this.mark.setPosition(thing.x, thing.y);
  }
}
