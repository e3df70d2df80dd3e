import { Component } from '../Component';
import { collisions } from './Collisions';
import type { Shape } from './Shape';

/**
 * The base of all colliders: a shape on a node that can touch the shapes of other nodes. It follows the node's place, rotation and scale.
 */
export abstract class Collider extends Component {
  /** A new number each time the collider is enabled, so that earlier contacts are forgotten. */
  id = 0;
  private shape!: Shape;
  private shift: readonly [number, number] = [0, 0];
  private stale = true;
  /** The node's `worldVersion` when the shape was last placed. */
  private placedAt = -1;

  /** The distance from the node's origin. */
  get offset(): readonly [number, number] {
    return this.shift;
  }
  set offset(value: readonly [number, number]) {
    this.shift = value;
    this.reshape();
  }

  /** The shape in the node's space. */
  get outline(): Shape {
    if (this.stale) {
      this.shape = this.makeShape();
      this.stale = false;
      this.placedAt = -1;
    }
    return this.shape;
  }

  /** Moves the shape to the node's current place. */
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

  /** A copy needs its own shape. */
  override copied(): void {
    this.reshape();
  }

  protected abstract makeShape(): Shape;

  /** Called when a value has changed that the shape is made of. */
  protected reshape(): void {
    this.stale = true;
    if (this.awake) collisions.reshape(this);
  }
}
