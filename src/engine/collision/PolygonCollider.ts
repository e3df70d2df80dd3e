import { Collider } from './Collider';
import { Shape } from './Shape';

/** A polygon, convex or not, its corners given either way round. */
export class PolygonCollider extends Collider {
  private corners: readonly number[] = [];

  /** x and y of each corner in turn. */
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
