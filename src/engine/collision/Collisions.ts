import type { Component } from '../Component';
import { loop } from '../Loop';
import type { Point } from '../Matrix';
import { guarded } from '../report';
import type { Collider } from './Collider';
import { Group } from './Group';

/** A component with this method hears of each contact that begins at its node. */
export interface CollisionListener {
  onCollisionEnter(other: Collider, self: Collider): void;
}

/** Finds which colliders begin to touch, once after each step, and tells the components of both nodes. */
export class Collisions {
  /** Off: contacts are neither noticed nor forgotten. */
  enabled = true;

  private readonly groups = new Map<string, Group>();
  /** From left to right as of the last step, so that sorting again costs little. */
  private readonly colliders: Collider[] = [];
  private readonly meeting: (readonly [Group, Group])[] = [];
  private readonly begun: Collider[] = [];
  private pass = 0;
  private entered = 0;

  /** Nodes of these two groups meet from now on. */
  allow(one: string, other: string): void {
    const a = this.group(one);
    const b = this.group(other);
    const known = this.meeting.some(([c, d]) => (a === c && b === d) || (a === d && b === c));
    if (!known) this.meeting.push([a, b]);
  }

  /** The colliders that cover a point of the scene. */
  at(point: Point, group?: string): Collider[] {
    return this.colliders.filter(
      (collider) => (group === undefined || collider.node.group === group) && collider.follow().covers(point.x, point.y),
    );
  }

  step(): void {
    if (!this.enabled) return;
    this.pass++;
    this.sort();
    for (const [one, other] of this.meeting) one.sweep(other, this.compare);
    if (this.begun.length > 0) this.tell(this.begun.splice(0));
  }

  enter(collider: Collider): void {
    collider.id = ++this.entered;
    this.colliders.push(collider);
  }

  leave(collider: Collider): void {
    const index = this.colliders.indexOf(collider);
    if (index >= 0) this.colliders.splice(index, 1);
  }

  private group(name: string): Group {
    let group = this.groups.get(name);
    if (!group) {
      group = new Group();
      this.groups.set(name, group);
    }
    return group;
  }

  private sort(): void {
    const { colliders, groups } = this;
    for (let i = 0; i < colliders.length; i++) {
      const collider = colliders[i] as Collider;
      const shape = collider.follow();
      collider.left = shape.x - shape.outer;
      // Insertion is cheap for a list that is nearly in order.
      let place = i;
      for (; place > 0; place--) {
        const before = colliders[place - 1] as Collider;
        if (before.left <= collider.left) break;
        colliders[place] = before;
      }
      colliders[place] = collider;
    }
    for (const group of groups.values()) group.clear();
    for (const collider of colliders) {
      // One node at a place that is no number must not end the sweep for all others.
      if (!Number.isNaN(collider.left)) groups.get(collider.node.group)?.add(collider);
    }
  }

  private readonly compare = (one: Collider, other: Collider): void => {
    if (one.node === other.node || !one.shape.meets(other.shape)) return;
    const begins = one.id > other.id ? one.touches.note(other.id, this.pass) : other.touches.note(one.id, this.pass);
    if (begins) this.begun.push(one, other);
  };

  private tell(pairs: readonly Collider[]): void {
    for (let i = 0; i < pairs.length; i += 2) {
      const one = pairs[i] as Collider;
      const other = pairs[i + 1] as Collider;
      // An earlier contact of this step may have ended either.
      if (!one.life.on || !other.life.on) continue;
      const parts = [...one.node.components];
      const otherParts = [...other.node.components];
      for (const part of parts) hear(part, other, one);
      for (const part of otherParts) hear(part, one, other);
    }
  }
}

function hear(part: Component & Partial<CollisionListener>, other: Collider, self: Collider): void {
  if (part.onCollisionEnter && !part.life.dead) guarded('onCollisionEnter', () => part.onCollisionEnter?.(other, self));
}

export const collisions = new Collisions();
loop.afterStep(() => collisions.step());
