/*
 * Supplies the base class with a shape of one point and a radius, and has it rebuilt when the
 * radius changes.
 */
import { Collider } from './Collider';
import { Shape } from './Shape';

/** A circle around its offset. */
export class CircleCollider extends Collider {
  private reach = 0;

  get radius(): number {
    return this.reach;
  }
  set radius(value: number) {
    this.reach = value;
    this.reshape();
  }

  protected makeShape(): Shape {
    return new Shape(this.offset, this.reach);
  }
}
