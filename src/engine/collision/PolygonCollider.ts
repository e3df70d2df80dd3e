import { Collider } from './Collider';
import { Shape } from './Shape';

/** A polygon. It needn't be convex, and its corners may go either way round. */
export class PolygonCollider extends Collider {
  private corners: readonly number[] = [];

  /** The x and y of each corner, one after another. */
  get points(): readonly number[] {
    return this.corners;
  }
  set points(value: readonly number[]) {
    this.corners = value;
    this.reshape();
  }

  protected makeShape(): Shape {
    return new Shape(this.corners.map((value, index) => value + (this.offset[index % 2] as number)));
  }
}
