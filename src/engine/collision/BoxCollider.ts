import { Collider } from './Collider';
import { Shape } from './Shape';

/** A rectangle around its offset. Without a size, it acts as a point. */
export class BoxCollider extends Collider {
  private extent: readonly [number, number] = [0, 0];

  /** The width and height. */
  get size(): readonly [number, number] {
    return this.extent;
  }
  set size(value: readonly [number, number]) {
    this.extent = value;
    this.reshape();
  }

  protected makeShape(): Shape {
    const [x, y] = this.offset;
    const [width, height] = this.extent;
    const left = x - width / 2;
    const bottom = y - height / 2;
    return new Shape([left, bottom, left + width, bottom, left + width, bottom + height, left, bottom + height]);
  }
}
