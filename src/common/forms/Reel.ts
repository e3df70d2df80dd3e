import type { Node } from '#engine/Node';
import { Spin } from './Spin';

/** Things that run past a slit from above, one after the other, and of which one stops in it. */
export class Reel extends Spin {
  readonly things!: Node[];
  /** From one thing to the next. */
  step = 1;

  protected get places(): number {
    return this.things.length;
  }

  protected show(at: number): void {
    const { things, places, step } = this;
    things.forEach((thing, i) => {
      // The nearest way round, so that one leaves below while the next comes from above.
      const away = ((((i - at) % places) + places * 1.5) % places) - places / 2;
      thing.y = away * step;
    });
  }
}
