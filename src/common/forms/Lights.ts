import type { Node } from '#engine/Node';
import { Spin } from './Spin';

/** A light that runs over things in their order. None is lit before it has run or was put there. */
export class Lights extends Spin {
  /** Code may give others. */
  things!: Node[];
  readonly mark!: Node;

  override onLoad(): void {}

  /** From the first one on, at one pace: so many rounds, and on to that place. `step`: seconds for which it lies on each. */
  run(place: number, rounds: number, step: number): Promise<void> {
    this.put(0);
    return this.stopAt(place, { rounds, seconds: step * (place + rounds * this.places), easing: (part) => part });
  }

  protected get places(): number {
    return this.things.length;
  }

  protected show(at: number): void {
    const thing = this.things[Math.floor(at) % this.places];
    this.mark.active = thing !== undefined;
    if (thing) this.mark.setPosition(thing.x, thing.y);
  }
}
