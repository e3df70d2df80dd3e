import type { Node } from '#engine/Node';
import { Spin } from './Spin';

/** A slot machine's reel: things run through a window from top to bottom, and one of them stops in it. */
export class Reel extends Spin {
  readonly things!: Node[];
  /** The distance between two things. */
  step = 1;

  protected get places(): number {
    return this.things.length;
  }

  protected show(at: number): void {
    const { things, places, step } = this;
    things.forEach((thing, i) => {
      // Take the shorter way round, so that one thing leaves at the bottom while the next one comes in at the top.
      const away = ((((i - at) % places) + places * 1.5) % places) - places / 2;
      thing.y = away * step;
    });
  }
}
