import type { FishItemInfo } from '#cache/proto/schema';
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
/** A fish that reaches further than this from its middle is drawn even when its middle is far outside the screen. */
const large = 150;
/** Seconds in which a called fish grows to its full size. */
const growth = 2;
/** These kinds are drawn lower by so much, because the origin of their skeletons is at their feet, not in the middle. */
const rises: Readonly<Record<number, number>> = { [GreatFish.Weaver]: -190, [GreatFish.MoonLady]: -180 };
/** A fish counts as seen up to this distance outside the screen. */
const margin = 30;
/** Seconds that a beaten boss waits for the server's next strike before it leaves. */
const striking = 12;
const white = 0xffffff;

/** One fish: its identity, and how it is hit, dies and leaves. Subclasses decide what it looks like. All pictures look to the right. */
export abstract class ModuleFishBase extends Component implements Fish {
  fishId = 0;
  kindId = 0;
  newType = 0;
  /** The multiple that the fish pays, or the number of its prizes. */
  Times = 0;
  fishCfg!: FishRow;
  ownerChairId = -1;
  isLive = false;
  inVisible = false;
  isBeaten = false;
  /** The component that draws the fish. */
  picture!: Drawable;
  motion!: Motion;
  private bearing!: Bearing;

  protected abstract readonly group: string;
  protected abstract readonly hitColor: number;

  /** The size as a part of the full size. A called fish grows from 0 to 1 when it appears. */
  size = 1;
  /** The distance outside the screen from which on neither the fish nor its shadow can be seen. */
  private beyond = 0;
  private sinceHit = tinted;
  /** Seconds since the called fish began to appear. */
  private grown = growth;
  /** The number of shows that must end before the fish appears. */
  private awaited = 0;
  private end: End | null = null;
  private sinceEnd = 0;

  /** Must be called before the node is added to the scene. */
  init(row: FishRow, record: FishItemInfo, course: Course, sea: SeaClock): void {
    const { node } = this;
    const { ID = 0, Type = 0, Times = 0 } = record;
    Object.assign(this, { fishCfg: row, kindId: row.kindId, fishId: ID, newType: Type, Times });
    this.motion = new Motion(course, record, sea, course.isStaged || isRestless(row.kindId, Type));
    this.motion.rise = rises[row.kindId] ?? 0;
    this.bearing = new Bearing(row.direction);
    node.group = this.group;
    node.zIndex = row.order;
    // Players who sit down while a beaten boss strikes for its catcher still see it, but nobody can hit it any more.
    const [hit = 0, hits = 0] = record.Params ?? [];
    this.isBeaten = hits > 0 && hit >= hits;
    this.inVisible = this.isBeaten;
    this.picture = this.makePicture();
    const reach = addHitShape(node, row) * row.scale;
    this.beyond = reach > large || this.motion.isStaged ? Number.POSITIVE_INFINITY : 2 * reach + 40;
    if (row.fish_shadow !== 0) this.picture.node.behind = shadowOf(reach);
    this.isLive = true;
  }

  /** Loads the pictures and shows them. If `isNew`, the fish has just arrived and plays the movement for its arrival. */
  abstract show(isNew: boolean): void;

  /**
   * Moves the fish to its place at this moment. Returns false when its time is over. If `dt` is 0, it turns at once instead of gradually.
   */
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

  /** Continues the animation of the fish's death or departure. Returns false when it has finished. */
  goOn(dt: number): boolean {
    if (!this.end) return true;
    this.sinceEnd += dt;
    return this.end(this, this.sinceEnd, dt);
  }

  /** Hides the fish until the show that brings it has ended. If it is called several times, all these shows must end. */
  wait(): void {
    this.awaited++;
    this.motion.isWaiting = true;
    this.size = 0;
    this.node.active = false;
  }

  /** Called when a show that brings the fish has ended. After the last one the fish appears. */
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

  /** Starts to show how the fish dies. */
  protected abstract die(): End;

  /** Starts to show how the fish leaves. */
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

/** Whether a point is on the screen, or at most `way` outside of it. */
function isWithin(x: number, y: number, way: number): boolean {
  return x >= -way && y >= -way && x <= stage.width + way && y <= stage.height + way;
}
