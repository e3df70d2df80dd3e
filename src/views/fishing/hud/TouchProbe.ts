import { Component } from '#engine/Component';
import { CircleCollider } from '#engine/collision/CircleCollider';
import type { Collider } from '#engine/collision/Collider';
import type { Point } from '#engine/Matrix';
import { Node } from '#engine/Node';
import type { Room } from '../room/parts';

/** As large as a finger's tip. */
const radius = 30;
/** Seconds in which a bomb finds its fish. */
const pulse = 0.1;

/** Picks the fish under a finger: the group of its node tells the room's controller what for. */
export class TouchProbe extends Component {
  static override readonly requires = [CircleCollider];

  private room!: Room;
  /** Seconds that it still picks; null when that has no end. */
  private left: number | null = null;

  static make(room: Room, group: 'collsionTest' | 'collisionTestForZhaDanTou'): TouchProbe {
    const node = new Node(group);
    node.group = group;
    const probe = node.addComponent(TouchProbe);
    probe.room = room;
    probe.collider.radius = radius;
    probe.collider.enabled = false;
    return probe;
  }

  /** The point is the screen's. */
  put({ x, y }: Point): void {
    const { node, collider } = this;
    node.position = node.parent?.convertToNodeSpace({ x, y }) ?? { x, y };
    collider.enabled = true;
  }

  /** Picks only for a moment. Until that is over, it stays where it is. */
  tap(point: Point): void {
    if (this.collider.enabled) return;
    this.put(point);
    this.left = pulse;
  }

  /** Contacts are looked for after this: on a slow device, too, it has met what it lies on before it rests. */
  override update(dt: number): void {
    if (this.left === null) return;
    if (this.left <= 0) this.rest();
    else this.left -= dt;
  }

  rest(): void {
    this.collider.enabled = false;
    this.left = null;
  }

  /** The first fish counts. */
  onCollisionEnter(fish: Collider, self: Collider): void {
    this.rest();
    this.room.hits.onCollision(fish, self);
  }

  private get collider(): CircleCollider {
    return this.getComponent(CircleCollider) as CircleCollider;
  }
}
