import type { FishItemInfo } from '#cache/proto/schema';
import { stage } from '#engine/Stage';
import { rad } from '#GameUtils/angles';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { OutType } from '#rules/room/OutType';
import { rush } from '#rules/room/templeBosses';
import { behindWhenCalled, type Course, type Leap, type Spot, Stand, strikesAt } from '#rules/sea/stages';
import type { Pose } from '#rules/sea/ways';
import type { SeaClock } from './SeaClock';

/** Seconds by which a fish comes closer to its proper time in each second, when it is ahead or late. */
const ease = 0.5;
/** The leap to the screen's middle. */
const coming: Leap = { seconds: 0.4 };

/**
 * Whether a fish of this age, in seconds, has just come. Only then it shows how it arrives, greets, and lets clouds cover the sea. Players who
 * join later don't see that.
 */
export const isNew = (age: number): boolean => age < 2;

/** Computes where a fish is at each moment of its life. */
export class Motion implements Pose {
  x = 0;
  y = 0;
  /** The direction in which the fish swims: degrees, anticlockwise from the right. */
  angle = 0;
  /** Whether the fish waits for the show that brings it. It stands still meanwhile. */
  isWaiting = false;
  /** Whether the fish stands still for a moment. It catches up afterwards. */
  isHeld = false;
  /** Whether the fish hurries away because a boss wants the sea for itself. */
  isRushing = false;
  /** How far the fish is drawn above its way. It is up on every player's screen, also where the sea is turned. */
  rise = 0;

  /** When the fish was created, in milliseconds on the sea's clock. */
  private readonly born: number;
  private life: number;
  /** Seconds by which the fish is ahead of its proper time. They always shrink to 0 again, so that all players see the same. */
  private ahead = 0;
  private isTurned = false;
  /** The place on the screen to which the fish went when it left its way. Null while it still follows its way. */
  private stand: Stand | null = null;
  private lastAge = 0;

  constructor(
    public course: Course,
    { CreateTime, LifeTime = 0, OutType: out }: FishItemInfo,
    sea: SeaClock,
    /** Whether frost doesn't stop this fish. */
    private readonly isRestless: boolean,
  ) {
    const created = CreateTime || GlobalTimer.getServerTimer();
    const ahead = out === OutType.Called ? behindWhenCalled(course, LifeTime) * 1000 : 0;
    this.born = (isRestless ? created : sea.at(created)) - ahead;
    this.life = LifeTime;
  }

  /** The fish's age in seconds. */
  age(sea: SeaClock): number {
    return (this.now(sea) - this.born) / 1000;
  }

  /** The seconds that the fish still has. */
  get left(): number {
    return Math.max(0, this.life - this.lastAge);
  }

  /** Moves the fish to its place at this moment. Returns false when its time is over. */
  follow(sea: SeaClock, dt: number, isTurned: boolean): boolean {
    // A frozen fish neither hurries nor catches up.
    if (this.isRestless || !sea.isStill) this.shift(sea, dt);
    const age = this.age(sea) + this.ahead;
    this.course.at(age, this);
    this.lastAge = age;
    this.isTurned = isTurned;
    if (isTurned) this.turn();
    if (!this.isStaged) this.y += this.rise;
    return age < this.life;
  }

  /** From now on the fish lives for so many seconds. */
  renew(seconds: number): void {
    this.life = this.lastAge - this.ahead + seconds;
  }

  /**
   * Brings the fish to the place where its kind strikes, usually the screen's middle. If it already has a place of its own, it stays there.
   */
  gather(kind: number): void {
    if (!this.stand) this.goTo(strikesAt[kind] ?? 0, coming);
  }

  /** The fish leaves its way, leaps to a place on the screen and stays there. */
  goTo(place: number | Spot, leap: Leap): void {
    this.stop().goTo(place, leap);
  }

  /** The fish leaves its way and stays where it is. */
  stop(): Stand {
    const { isTurned, x, y, angle } = this;
    this.stand ??= new Stand(
      (isTurned ? stage.width - x : x) - stage.width / 2,
      y - stage.height / 2,
      false,
      Math.cos(rad(angle)) < 0 !== isTurned,
    );
    this.course = this.stand;
    this.isHeld = false;
    return this.stand;
  }

  isOver(sea: SeaClock): boolean {
    return this.age(sea) >= this.life;
  }

  /** Whether the fish has a place of its own on the screen instead of a way through the sea. */
  get isStaged(): boolean {
    return this.course.isStaged === true;
  }

  /** Changes by how much the fish is ahead of its proper time. */
  private shift(sea: SeaClock, dt: number): void {
    // A fish with its own place on the screen loses no time by waiting, because it has no way to swim.
    if (this.isHeld || (this.isWaiting && !this.isStaged)) this.ahead -= dt;
    else if (this.isRushing) this.ahead += (rush - 1) * dt;
    else if (this.ahead !== 0) this.ahead -= Math.max(-this.haste(sea, dt) * dt, Math.min(this.ahead, ease * dt));
  }

  /** The seconds that a late fish makes up in each second, so that it reaches the end of its way when it does so on the server. */
  private haste(sea: SeaClock, dt: number): number {
    return Math.max(ease, -this.ahead / Math.max(dt, this.life - this.age(sea)));
  }

  private now(sea: SeaClock): number {
    return this.isRestless ? sea.restless : sea.now;
  }

  /** Players on the other side of the table see the sea turned by 180 degrees. This is the only place that turns the fish. */
  private turn(): void {
    this.x = stage.width - this.x;
    if (!this.isStaged) this.y = stage.height - this.y;
    this.angle += 180;
  }
}
