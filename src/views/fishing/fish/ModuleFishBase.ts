import { Component } from '#engine/Component';
import { CircleCollider } from '#engine/collision/CircleCollider';
import { Collider } from '#engine/collision/Collider';
import { PolygonCollider } from '#engine/collision/PolygonCollider';
import type { Drawable } from '#engine/draw/Drawable';
import { report } from '#engine/report';
import { stage } from '#engine/Stage';
import type { FishItemInfo } from '../../../../.cache/proto/schema';
import type { FishRow } from '../../../data/rows/rooms';
import { AudioManager } from '../../../GameUtils/AudioManager';
import { GAME_SFX } from '../../../GameUtils/GAME_SFX';
import { GlobalTimer } from '../../../GameUtils/GlobalTimer';
import { MathUtil } from '../../../GameUtils/MathUtil';
import type { Fish } from '../room/parts';
import { Bearing } from './Bearing';
import { caught, type End, fading, fleeing } from './ends';
import type { SeaClock } from './SeaClock';
import { shadowOf } from './shadows';
import type { Course } from './stages';
import type { Place } from './ways';

/** The server's role of a fish that takes others with it. */
const bomb = 5;
/** Seconds for which a fish is red after a hit, and the way that it is knocked back. */
const tinted = 0.5;
const knock = 4;
/** Units beyond the screen's edge where a fish still counts as seen. */
const margin = 30;
const white = 0xffffff;
const restless: Readonly<Record<'kinds' | 'roles', readonly number[]>> = { kinds: [319, 1300], roles: [48, 49] };

const place: Place = { x: 0, y: 0, angle: 0 };

/**
 * One fish: who it is, where its course leads it, and how it is hit, dies and leaves. What it looks like is up to the
 * classes built on it; their pictures look to the right.
 */
export abstract class ModuleFishBase extends Component implements Fish {
  fishId = 0;
  kindId = 0;
  newType = 0;
  arrayType = 0;
  /** Its multiple or prize count. */
  Times = 0;
  fishCfg!: FishRow;
  ownerChairId = -1;
  state: 'swim' | 'hited' = 'swim';
  isLive = false;
  inVisible = false;
  /** It was called by a player and waits for the show that brings it. */
  isSpecialCallFish = false;
  /** Where it swims to: degrees, anticlockwise from the right. */
  heading = 0;

  /** What shows it. */
  picture!: Drawable;
  protected abstract readonly group: string;
  protected abstract readonly hitColor: number;

  private course!: Course;
  private bearing!: Bearing;
  /** On the sea's clock. */
  private born = 0;
  private liftTime = 0;
  private isRestless = false;
  /** Seconds since the last hit. */
  private sinceHit = tinted;
  private end: End | null = null;
  private sinceEnd = 0;

  /** Before its node joins the tree. */
  init(row: FishRow, record: FishItemInfo, course: Course, sea: SeaClock): void {
    const { node } = this;
    Object.assign(this, { fishCfg: row, kindId: row.kindId, fishId: record.ID, newType: record.Type, Times: record.Times, course });
    this.bearing = new Bearing(row.direction);
    this.liftTime = record.LifeTime ?? 0;
    this.isRestless = isRestless(row.kindId, this.newType);
    this.born = this.timeOf(sea) - (record.CreateTime ? GlobalTimer.getFishDur(record.CreateTime) : 0);
    node.group = this.group;
    node.zIndex = row.order;
    this.picture = this.makePicture();
    this.addPhysicsBox();
    this.isLive = true;
  }

  /** Seconds that it has lived. */
  age(sea: SeaClock): number {
    return (this.timeOf(sea) - this.born) / 1000;
  }

  /** Brings it to where it is at this moment. Answers false when its time is over. */
  swim(sea: SeaClock, dt: number, isTurned: boolean): boolean {
    const age = this.age(sea);
    const { node, course, bearing } = this;
    course.at(age, place);
    if (isTurned) turn(place, course.isStaged === true);
    this.heading = place.angle;
    if (dt > 0) bearing.follow(place.angle, dt);
    else bearing.set(place.angle);
    if (this.sinceHit < tinted) this.recover(dt);
    const back = Math.max(0, 1 - this.sinceHit / 0.15) * knock;
    node.setPosition(place.x - bearing.looks * back, place.y);
    const { scale } = this.fishCfg;
    node.setScale(bearing.side * scale, scale);
    node.angle = bearing.angle;
    return age < this.liftTime;
  }

  /** For the colliders of bullets, and for whoever aims. */
  chkIsLive(): boolean {
    return this.isLive;
  }

  chkIsInScreen(): boolean {
    const { x, y } = this.node;
    return x >= -margin && y >= -margin && x <= stage.width + margin && y <= stage.height + margin;
  }

  chkInVisible(): boolean {
    return this.inVisible;
  }

  chkIsSpecialCallFish(): boolean {
    return this.isSpecialCallFish;
  }

  chkIsNewZhaDan(): boolean {
    return this.newType === bomb;
  }

  playHited(): void {
    if (!this.isLive) return;
    this.state = 'hited';
    this.sinceHit = 0;
    this.node.color = this.hitColor;
  }

  onDead(chair: number): void {
    this.ownerChairId = chair;
    this.finish(caught(this.die()));
  }

  onDeadSelf(): void {
    this.finish(this.leave());
  }

  chkAudio(): void {
    const voices = this.fishCfg.audio.split(',').filter(Boolean);
    const voice = voices[MathUtil.random(0, voices.length - 1)];
    if (voice) AudioManager.sound(`fish/${voice}`);
    if (this.fishCfg.boom_audio === 1) AudioManager.sound(GAME_SFX.effct2);
  }

  removePhysicsBody(): void {
    for (const collider of this.node.getComponents(Collider)) collider.destroy();
  }

  /** Shows it from the moment when its pictures are loaded. `isNew`: it comes just now, with the movement that it has for that. */
  abstract show(isNew: boolean): void;

  protected abstract makePicture(): Drawable;

  /** Shows how it dies. */
  protected abstract die(): End;

  /** Shows how it leaves: those that swim dart away. */
  protected leave(): End {
    return this.course.isStaged ? fading() : fleeing;
  }

  /** Goes on with its end. Answers false when nothing of it is left. */
  goOn(dt: number): boolean {
    if (!this.end) return true;
    this.sinceEnd += dt;
    return this.end(this, this.sinceEnd, dt);
  }

  private finish(end: End): void {
    if (!this.isLive) return;
    this.isLive = false;
    this.end = end;
    this.node.color = white;
    this.removePhysicsBody();
  }

  private timeOf(sea: SeaClock): number {
    return this.isRestless ? sea.restless : sea.now;
  }

  private recover(dt: number): void {
    this.sinceHit += dt;
    if (this.sinceHit < tinted) return;
    this.node.color = white;
    this.state = 'swim';
  }

  private addPhysicsBox(): void {
    const { node, fishCfg } = this;
    const { circle, vertex, kindId, scale } = fishCfg;
    if (circle.length % 3 > 0) report(new Error(`the circles of kind ${kindId} are incomplete`), 'CfgFish');
    let reach = 0;
    for (let i = 0; circle.length % 3 === 0 && i < circle.length; i += 3) {
      const [x = 0, y = 0, radius = 0] = circle.slice(i, i + 3);
      const shape = node.addComponent(CircleCollider);
      shape.offset = [x, y];
      shape.radius = radius;
      reach = Math.max(reach, Math.hypot(x, y) + radius);
    }
    if (vertex.length > 0) node.addComponent(PolygonCollider).points = vertex;
    for (let i = 0; i < vertex.length; i += 2) reach = Math.max(reach, Math.hypot(vertex[i] ?? 0, vertex[i + 1] ?? 0));
    if (fishCfg.fish_shadow !== 0) this.picture.behind = shadowOf(reach * scale);
  }
}

/** No frost holds them. */
function isRestless(kind: number, role: number): boolean {
  return restless.kinds.includes(kind) || restless.roles.includes(role);
}

/** Players across the table see the sea turned by half a turn. This is the only place that turns it. */
function turn(place: Place, isStaged: boolean): void {
  place.x = stage.width - place.x;
  if (!isStaged) place.y = stage.height - place.y;
  place.angle += 180;
}
