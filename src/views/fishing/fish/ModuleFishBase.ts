import { Component } from '#engine/Component';
import { Collider } from '#engine/collision/Collider';
import type { Drawable } from '#engine/draw/Drawable';
import { stage } from '#engine/Stage';
import { AudioManager } from '#GameUtils/AudioManager';
import { GAME_SFX } from '#GameUtils/GAME_SFX';
import { GreatFish } from '#rules/GreatFish';
import { pick } from '#rules/pick';
import { FishRole, isRestless } from '#rules/room/FishRole';
import type { Course } from '#rules/sea/stages';
import type { FishRow } from '#rules/Tables';
import type { FishItemInfo } from '../../../../.cache/proto/schema';
import type { Fish } from '../room/parts';
import { earshot } from '../seats/earshot';
import { Bearing } from './Bearing';
import { caught, type End, fading } from './ends';
import { addHitShape } from './hitShape';
import { Motion } from './Motion';
import type { SeaClock } from './SeaClock';
import { shadowOf } from './shadows';
import { letPart } from './voices';

/** Seconds for which a fish is red after a hit. */
const tinted = 0.5;
/** A large one is drawn also when its middle is far outside the screen. */
const large = 150;
/** Seconds in which a called fish grows to its size. */
const growth = 2;
/** Their origins lie at their feet. */
const rises: Readonly<Record<number, number>> = { [GreatFish.Weaver]: -190, [GreatFish.MoonLady]: -180 };
/** Units beyond the screen's edge where a fish still counts as seen. */
const margin = 30;
/** Seconds that a beaten boss waits for its next strike before it leaves. */
const striking = 12;
const white = 0xffffff;

/**
 * One fish: who it is, and how it is hit, dies and leaves. What it looks like is up to the classes built on it; their
 * pictures look to the right.
 */
export abstract class ModuleFishBase extends Component implements Fish {
  fishId = 0;
  kindId = 0;
  newType = 0;
  /** Its multiple or prize count. */
  Times = 0;
  fishCfg!: FishRow;
  ownerChairId = -1;
  isLive = false;
  inVisible = false;
  isBeaten = false;
  /** What shows it. */
  picture!: Drawable;
  motion!: Motion;
  private bearing!: Bearing;

  protected abstract readonly group: string;
  protected abstract readonly hitColor: number;

  /** A part of its full size: one that is called grows when it appears. */
  size = 1;
  /** So far outside the screen nothing of it can be seen, its shadow included. */
  private beyond = 0;
  private sinceHit = tinted;
  /** Seconds since it was called to appear. */
  private grown = growth;
  /** Shows that are to bring it. */
  private awaited = 0;
  private end: End | null = null;
  private sinceEnd = 0;

  /** Before its node joins the tree. */
  init(row: FishRow, record: FishItemInfo, course: Course, sea: SeaClock): void {
    const { node } = this;
    const { ID = 0, Type = 0, Times = 0 } = record;
    Object.assign(this, { fishCfg: row, kindId: row.kindId, fishId: ID, newType: Type, Times });
    this.motion = new Motion(course, record, sea, course.isStaged || isRestless(row.kindId, Type));
    this.motion.rise = rises[row.kindId] ?? 0;
    this.bearing = new Bearing(row.direction);
    node.group = this.group;
    node.zIndex = row.order;
    this.picture = this.makePicture();
    const reach = addHitShape(node, row) * row.scale;
    this.beyond = reach > large || this.motion.isStaged ? Number.POSITIVE_INFINITY : 2 * reach + 40;
    if (row.fish_shadow !== 0) this.picture.node.behind = shadowOf(reach);
    this.isLive = true;
  }

  /** Shows it from the moment when its pictures are loaded. `isNew`: it comes just now, with the movement that it has for that. */
  abstract show(isNew: boolean): void;

  /** Brings it to where it is at this moment. Answers false when its time is over. With a `dt` of 0 it looks there at once. */
  swim(sea: SeaClock, dt: number, isTurned: boolean): boolean {
    const { node, motion } = this;
    const goesOn = motion.follow(sea, dt, isTurned);
    const isSeen = !motion.isWaiting && isWithin(motion.x, motion.y, this.beyond);
    if (isSeen) this.pose(node.active ? dt : 0);
    else node.setPosition(motion.x, motion.y);
    node.active = isSeen;
    return goesOn;
  }

  private pose(dt: number): void {
    const { bearing, motion } = this;
    if (dt > 0) bearing.follow(motion.angle, dt);
    else bearing.set(motion.angle);
    if (this.grown < growth) this.grow(dt);
    const scale = this.fishCfg.scale * this.size;
    if (this.sinceHit < tinted) this.recover(dt);
    this.node.pose(motion.x, motion.y, bearing.angle, bearing.side * scale, scale);
  }

  /** Goes on with its end. Answers false when nothing of it is left. */
  goOn(dt: number): boolean {
    if (!this.end) return true;
    this.sinceEnd += dt;
    return this.end(this, this.sinceEnd, dt);
  }

  /** It is hidden until a show is over that brings it. There may be several. */
  wait(): void {
    this.awaited++;
    this.motion.isWaiting = true;
    this.size = 0;
    this.node.active = false;
  }

  /** One of them is over. */
  appear(grows = true): void {
    if (!this.motion.isWaiting || --this.awaited > 0) return;
    this.motion.isWaiting = false;
    this.grown = grows ? 0 : growth;
    this.size = grows ? 0 : 1;
    this.node.setScale(0);
    this.node.active = true;
  }

  get left(): number {
    return this.motion.left;
  }

  chkIsLive(): boolean {
    return this.isLive;
  }

  chkIsInScreen(): boolean {
    return isWithin(this.node.x, this.node.y, margin);
  }

  chkInVisible(): boolean {
    return this.inVisible;
  }

  chkIsSpecialCallFish(): boolean {
    return this.motion.isWaiting;
  }

  chkIsNewZhaDan(): boolean {
    return this.newType === FishRole.Bomb;
  }

  playHited(): void {
    if (!this.isLive) return;
    this.sinceHit = 0;
    this.node.color = this.hitColor;
  }

  pause(seconds: number): void {
    const { motion } = this;
    if (motion.isStaged) return;
    motion.isHeld = true;
    this.scheduleOnce(() => {
      motion.isHeld = false;
    }, seconds);
  }

  playStruck(_params: readonly number[]): void {
    this.playHited();
  }

  strike(_blow: number, _chair: number, _station?: number): void {
    this.inVisible = true;
    this.isBeaten = true;
    this.motion.gather(this.kindId);
    this.motion.renew(striking);
  }

  onDead(chair: number): void {
    this.ownerChairId = chair;
    this.finish(() => caught(this.die()));
  }

  onDeadSelf(): void {
    this.finish(() => this.leave());
  }

  chkAudio(): void {
    const voice = pick(this.fishCfg.audio.split(',').filter(Boolean));
    const volume = earshot(this.ownerChairId);
    if (voice) AudioManager.sound(`fish/${voice}`, false, volume);
    if (this.fishCfg.boom_audio === 1) AudioManager.sound(GAME_SFX.effct2, false, volume);
    letPart(this.kindId, 'dies', volume);
  }

  removePhysicsBody(): void {
    for (const collider of this.node.getComponents(Collider)) collider.destroy();
  }

  protected abstract makePicture(): Drawable;

  /** Shows how it dies. */
  protected abstract die(): End;

  /** Shows how it leaves. */
  protected leave(): End {
    return fading();
  }

  private finish(end: () => End): void {
    if (!this.isLive) return;
    this.isLive = false;
    if (!this.motion.isWaiting) this.node.active = true;
    this.end = end();
    this.node.color = white;
    this.removePhysicsBody();
  }

  private recover(dt: number): void {
    this.sinceHit += dt;
    if (this.sinceHit >= tinted) this.node.color = white;
  }

  private grow(dt: number): void {
    this.grown += dt;
    this.size = Math.min(1, this.grown / growth);
  }
}

/** Whether a point is on the screen, or so close to it. */
function isWithin(x: number, y: number, way: number): boolean {
  return x >= -way && y >= -way && x <= stage.width + way && y <= stage.height + way;
}
