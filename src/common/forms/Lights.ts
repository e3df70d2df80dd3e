import type { Node } from '#engine/Node';
import { Spin } from './Spin';

/** A light that jumps from thing to thing and stops on one of them. Before it first runs or is placed, none is lit. */
export class Lights extends Spin {
  /** Code may replace them. */
  things!: Node[];
  readonly mark!: Node;

  override onLoad(): void {}

  /** Runs `rounds` full rounds from the first thing, and on to `place`, at an even speed. `step`: the seconds on each thing. */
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
