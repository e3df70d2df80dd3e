import type { Component } from '../Component';
import { loop } from '../Loop';
import type { Point } from '../Matrix';
import type { Node } from '../Node';
import { guarded } from '../report';
import type { Collider } from './Collider';
import { Contacts } from './Contacts';
import { Group } from './Group';

/** A component with this method is called for each contact that begins at its node. */
export interface CollisionListener {
  onCollisionEnter(other: Collider, self: Collider): void;
}

/** Finds colliders that have begun to touch, once after each step, and calls the components of both nodes. */
export class Collisions {
  /** If false, contacts are neither noticed nor forgotten. */
  enabled = true;

  private readonly groups = new Map<string, Group>();
  private readonly meeting: (readonly [Group, Group])[] = [];
  private readonly contacts = new Contacts();
  private readonly begun: Collider[] = [];
  private pass = 0;
  private entered = 0;

  /** From now on, nodes of these two groups can touch each other. */
  allow(one: string, other: string): void {
    const a = this.group(one);
    const b = this.group(other);
    const known = this.meeting.some(([c, d]) => (a === c && b === d) || (a === d && b === c));
    if (!known) this.meeting.push([a, b]);
  }

  /** Returns the colliders at a point of the scene, or at most `near` away from it. */
  at({ x, y }: Point, group?: string, near = 0): Collider[] {
    const groups = [...this.groups.values()].filter(({ name }) => group === undefined || name === group);
    return groups.flatMap(({ members }) => members.filter((collider) => collider.follow().covers(x, y, near)));
  }

  step(): void {
    if (!this.enabled) return;
    this.pass++;
    for (const [one, other] of this.meeting) {
      // If one group is empty, the other needn't be followed: while no bullet flies, hundreds of fish cost nothing.
      if (one.members.length === 0 || other.members.length === 0) continue;
      one.follow(this.pass);
      other.follow(this.pass);
      one.sweep(other, this.compare);
    }
    if (this.begun.length > 0) this.tell(this.begun.splice(0));
  }

  enter(collider: Collider): void {
    collider.id = ++this.entered;
    this.group(collider.node.group).add(collider);
  }

  leave(collider: Collider): void {
    for (const group of this.groups.values()) group.remove(collider);
  }

  /** Called when a collider's shape has changed. */
  reshape(collider: Collider): void {
    this.groups.get(collider.node?.group)?.update(collider);
  }

  private group(name: string): Group {
    let group = this.groups.get(name);
    if (!group) {
      group = new Group(name);
      this.groups.set(name, group);
    }
    return group;
  }

  private readonly compare = (group: Group, index: number, other: Group, otherIndex: number, sure: boolean): void => {
    if (!sure || group === other) {
      const one = group.members[index] as Collider;
      const two = other.members[otherIndex] as Collider;
      if (one.node === two.node || !(sure || one.follow().meets(two.follow()))) return;
    }
    if (!this.contacts.note(group.idOf(index), other.idOf(otherIndex), this.pass)) return;
    this.begun.push(group.members[index] as Collider, other.members[otherIndex] as Collider);
  };

  private tell(pairs: readonly Collider[]): void {
    for (let i = 0; i < pairs.length; i += 2) {
      const one = pairs[i] as Collider;
      const other = pairs[i + 1] as Collider;
      // A component that was called for an earlier contact may have ended one of these nodes.
      if (!one.awake || !other.awake) continue;
      const parts = listeners(one.node);
      const otherParts = listeners(other.node);
      for (const part of parts) hear(part, other, one);
      for (const part of otherParts) hear(part, one, other);
    }
  }
}

type Listener = Component & CollisionListener;

/** The components that want to be called, listed before any of them can change the node. */
function listeners({ components }: Node): Listener[] {
  return components.filter((part): part is Listener => 'onCollisionEnter' in part);
}

function hear(part: Listener, other: Collider, self: Collider): void {
  if (!part.life.dead) guarded('onCollisionEnter', () => part.onCollisionEnter(other, self));
}

export const collisions = new Collisions();
loop.afterStep(() => collisions.step());
