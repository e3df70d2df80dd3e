import { d } from '#common/nodes/d';
import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import { Node } from '#engine/Node';
import { consoleLog } from '#GameUtils/consoleLog';
import { Pool } from '../room/Pool';
import type { Bullets, Part, Room } from '../room/parts';
import { bareCannon, doubleShot } from './arms';
import { ModuleBullet, type Shot } from './ModuleBullet';

const mostParked = 50;
/** If more bullets than this are flying, nobody can fire. */
const mostFlying = 60;
/** A bullet that is further outside the screen than this is removed. */
const lost = 300;

/** All flying bullets. Those that have hit something are kept and used for later shots. */
export class ModuleBulletLayer extends Component implements Part, Bullets {
  private room!: Room;
  private bullets: ModuleBullet[] = [];
  private readonly cacheBullets = new Pool(() => this.make(), mostParked);
  /** The places of the fish that bullets follow, by fish id. Computed once a frame, in the layer's coordinates. */
  private readonly targets = new Map<number, Point>();

  join(room: Room): void {
    this.room = room;
    room.follow({
      begins: () => this.clearAllBullet(),
      leaves: (chair) => this.onPlayerStandUp(chair),
      step: (dt) => this.doUpdate(dt),
      tidies: () => this.removeUnValidBullet(),
    });
  }

  addBullet(from: Point, angle: number, bulletId: number, speed: number, fishId: number | null): void {
    const chair = GameSceneData.getUserChairId() ?? 0;
    this.launch({
      from,
      angle,
      bulletId,
      speed,
      fishId: this.room.items.runs('lock') ? fishId : null,
      chair,
      cannon: this.cannonOf(chair),
    });
  }

  addFirendBullet(
    from: Point,
    angle: number,
    bulletId: number,
    speed: number,
    fishId: number | null,
    chair: number,
    isHelp: boolean,
    isDouble: boolean,
  ): void {
    this.launch({ from, angle, bulletId, speed, fishId, chair, cannon: this.cannonOf(chair, isDouble), isHelp });
  }

  chkCanShoot(): boolean {
    return this.bullets.length <= mostFlying;
  }

  destoryBullet(bullet: ModuleBullet): void {
    const place = this.bullets.indexOf(bullet);
    if (place < 0) return;
    this.bullets.splice(place, 1);
    bullet.onBulletDead();
    this.cacheBullets.give(bullet);
  }

  doUpdate(dt: number): void {
    this.targets.clear();
    for (const bullet of this.bullets) bullet.doUpdate(dt, bullet.fishId === null ? null : this.target(bullet.fishId));
  }

  removeUnValidBullet(): void {
    for (const bullet of [...this.bullets]) {
      const { x, y } = bullet.node;
      if (x >= -lost && x <= d.w + lost && y <= lost && y >= -d.h - lost) continue;
      consoleLog('这里要移除子弹  飞出屏幕之外了,清楚子弹=-===');
      this.destoryBullet(bullet);
    }
  }

  clearBulletByFishId(id: number): void {
    this.free((bullet) => bullet.fishId === id);
  }

  onClearBulletFishId(chair: number): void {
    this.free((bullet) => bullet.getChairId() === chair);
  }

  onPlayerStandUp(chair: number): void {
    this.onClearBulletFishId(chair);
  }

  clearAllBullet(): void {
    for (const { node } of this.bullets) node.destroy();
    this.bullets = [];
  }

  private launch(shot: Shot): void {
    const bullet = this.cacheBullets.take();
    this.bullets.push(bullet);
    bullet.launch(shot);
  }

  private make(): ModuleBullet {
    const node = new Node('bullet');
    node.group = 'bullet';
    const bullet = node.addComponent(ModuleBullet);
    bullet.room = this.room;
    this.node.addChild(node);
    return bullet;
  }

  /** The cannon that decides how a chair's bullets look and how large their hit box is. */
  private cannonOf(chair: number, isDouble = false): number {
    const canDouble = GameSceneData.isByOrCPL() || GameSceneData.isRoom('temple') || GameSceneData.isRoom('match');
    if (canDouble && (isDouble || this.room.items.states.has(chair, 'double'))) return doubleShot;
    // The cannon that the chair owns, even while a special game lends it another one: borrowed cannons don't fire bullets.
    return bareCannon(GameSceneData.getPaoId(chair) ?? 0);
  }

  private target(fishId: number): Point {
    let target = this.targets.get(fishId);
    if (!target) {
      target = this.node.convertToNodeSpace(this.room.fish.getWorldPos(fishId));
      this.targets.set(fishId, target);
    }
    return target;
  }

  private free(which: (bullet: ModuleBullet) => boolean): void {
    for (const bullet of this.bullets) if (which(bullet)) bullet.fishId = null;
  }

  // For shells and pages outside of this repository

  getAllBullets(): readonly ModuleBullet[] {
    return this.bullets;
  }

  clearAllBulletFishId(): void {
    this.free(() => true);
  }
}
