import { Component } from '../Component';
import { collisions } from './Collisions';
import type { Shape } from './Shape';

/** A shape on a node that meets the shapes of other nodes. It follows the node's place, turn and scale. */
export abstract class Collider extends Component {
  /** New each time it is switched on: what it touched before is forgotten. */
  id = 0;
  private shape!: Shape;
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

  /** The shape as it is on the node, wherever that is. */
  get outline(): Shape {
    if (this.stale) {
      this.shape = this.makeShape();
      this.stale = false;
      this.placedAt = -1;
    }
    return this.shape;
  }

  /** Brings the shape to where the node is now. */
  follow(): Shape {
    const { node, outline } = this;
    const version = node.worldVersion;
    if (version !== this.placedAt) outline.place(node.world);
    this.placedAt = version;
    return outline;
  }

  override onEnable(): void {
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
    if (this.awake) collisions.reshape(this);
  }
}
