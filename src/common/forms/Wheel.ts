import type { Node } from '#engine/Node';
import { Spin, type SpinOptions } from './Spin';

/** A wheel of fortune, which turns clockwise. The first prize is at the top, the others follow clockwise. It stops at a chosen prize. */
export class Wheel extends Spin {
  readonly disc!: Node;
  places = 1;

  override stopAt(prize: number, options?: SpinOptions): Promise<void> {
    return super.stopAt(this.places - prize, options);
  }

  override put(prize: number): void {
    super.put(this.places - prize);
  }

  protected show(at: number): void {
    this.disc.angle = (-360 * at) / this.places;
  }
}
