import { Component } from '../Component';
import { collisions } from './Collisions';
import type { Shape } from './Shape';
import { Touches } from './Touches';

/** A shape on a node that meets the shapes of other nodes. It follows the node's place, turn and scale. */
export abstract class Collider extends Component {
  /** New each time it is switched on: what it touched before is forgotten. */
  id = 0;
  /** Where it was at the last step. */
  shape!: Shape;
  /** The shape's left edge, by which colliders are sorted. */
  left = 0;

  readonly touches = new Touches();

  private shift: readonly [number, number] = [0, 0];
  private stale = true;
  /** The node's place that the shape was last brought to. */
  private placedAt = -1;

  /** From the node's origin. */
  get offset(): readonly [number, number] {
    return this.shift;
  }
  set offset(value: readonly [number, number]) {
    this.shift = value;
    this.reshape();
  }

  /** Brings the shape to where the node is now. */
  follow(): Shape {
    const version = this.node.worldVersion;
    if (this.stale) this.shape = this.makeShape();
    if (this.stale || version !== this.placedAt) this.shape.place(this.node.refreshWorld());
    this.stale = false;
    this.placedAt = version;
    return this.shape;
  }

  override onEnable(): void {
    this.touches.clear();
    collisions.enter(this);
  }

  override onDisable(): void {
    collisions.leave(this);
  }

  /** It needs a shape of its own. */
  override copied(): void {
    this.reshape();
  }

  protected abstract makeShape(): Shape;

  /** After a change of the values that the shape is made of. */
  protected reshape(): void {
    this.stale = true;
  }
}
