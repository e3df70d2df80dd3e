import { setSpriteFrame } from '#common/res/loading';
import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import { BoxCollider } from '#engine/collision/BoxCollider';
import type { Collider } from '#engine/collision/Collider';
import { Sprite } from '#engine/draw/Sprite';
import type { Point } from '#engine/Matrix';
import { G } from '#GameUtils/G';
import type { Bullet, Room } from '../room/parts';
import { bulletPicture, contactRect } from './arms';
import { Flight } from './Flight';

/** Everything that a bullet needs to know when it is fired. */
export interface Shot {
  /** The point on the screen where the bullet starts. */
  from: Point;
  /** The direction in degrees, clockwise from straight up. */
  angle: number;
  bulletId: number;
  /** Units per frame. */
  speed: number;
  /** The id of the fish that the bullet follows, or null. */
  fishId: number | null;
  chair: number;
  /** The number of the cannon that decides how the bullet looks. */
  cannon: number;
  isHelp?: boolean;
}

/** An ordinary bullet. The component is used again for later shots. */
export class ModuleBullet extends Component implements Bullet {
  static override readonly requires = [Sprite, BoxCollider];

  room!: Room;
  isLive = false;
  fishId: number | null = null;
  readonly isRocket = false;

  private readonly flight = new Flight();
  private bulletId = 0;
  private chairId = 0;
  private paoId = 0;
  private isHelp = false;
  private picture = '';

  launch({ from, angle, bulletId, speed, fishId, chair, cannon, isHelp = false }: Shot): void {
    const { node, flight } = this;
    const multiple = GameSceneData.getPaoTimes(chair);
    const { x, y } = node.parent?.convertToNodeSpace(from) ?? from;
    // A bullet without speed would stay in the sea forever, so it gets the usual speed.
    Object.assign(flight, { x, y, angle, speed: speed || G.BulletSpeed, isFromTop: GameSceneData.getViewChairId(chair) >= 2 });
    Object.assign(this, { bulletId, fishId, chairId: chair, paoId: cannon, isHelp, isLive: true });
    const box = node.getComponent(BoxCollider) as BoxCollider;
    const size = contactRect(cannon, multiple);
    if (box.size[0] !== size[0] || box.size[1] !== size[1]) box.size = size;
    const picture = bulletPicture(cannon, multiple);
    if (picture !== this.picture) setSpriteFrame(node.getComponent(Sprite) as Sprite, picture);
    this.picture = picture;
    this.place();
  }

  /** Moves the bullet. Called once a frame. */
  doUpdate(dt: number, target: Point | null): void {
    this.flight.step(dt, target);
    this.place();
  }

  onBulletDead(): void {
    this.isLive = false;
  }

  onCollisionEnter(other: Collider, self: Collider): void {
    this.room.hits.onCollision(other, self);
  }

  getChairId(): number {
    return this.chairId;
  }

  getBulletId(): number {
    return this.bulletId;
  }

  getPaoId(): number {
    return this.paoId;
  }

  chkIsHelp(): boolean {
    return this.isHelp;
  }

  getBulletWorldPos(): Point {
    return this.node.worldPosition;
  }

  rotation(): number {
    return this.flight.angle;
  }

  private place(): void {
    const { x, y, angle } = this.flight;
    this.node.setPosition(x, y);
    this.node.rotation = angle;
  }
}
