import { stage } from '#engine/Stage';
import { rad } from '#GameUtils/angles';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { rush } from '#rules/room/templeBosses';
import { behindWhenCalled, type Course, type Leap, type Spot, Stand, strikesAt } from '#rules/sea/stages';
import type { Pose } from '#rules/sea/ways';
import type { FishItemInfo } from '../../../../.cache/proto/schema';
import type { SeaClock } from './SeaClock';

/** How the records of called fish tell that they have come. */
const called = 4;
/** Seconds that a fish makes good in a second when it isn't where it should be. */
const ease = 0.5;
/** Seconds on the way to the screen's middle. */
const coming: Leap = { seconds: 0.4 };

/** Where a fish is at each moment of its life. */
export class Motion implements Pose {
  x = 0;
  y = 0;
  /** Where it swims to: degrees, anticlockwise from the right. */
  angle = 0;
  /** It stands still, as long as it waits to be shown. */
  isWaiting = false;
  /** It stands still for a moment, and catches up afterwards. */
  isHeld = false;
  /** It leaves the sea to somebody else. */
  isRushing = false;
  /** From its way up to its origin, for all players. */
  rise = 0;

  /** On the sea's clock. */
  private readonly born: number;
  private life: number;
  /** Seconds by which it is ahead of its time; it always comes back to it, so that all players see the same again. */
  private ahead = 0;
  private isTurned = false;
  /** Where it is since it has left its way. */
  private stand: Stand | null = null;
  private lastAge = 0;

  constructor(
    public course: Course,
    { CreateTime, LifeTime = 0, OutType }: FishItemInfo,
    sea: SeaClock,
    /** No frost holds it. */
    private readonly isRestless: boolean,
  ) {
    const created = CreateTime || GlobalTimer.getServerTimer();
    const ahead = OutType === called ? behindWhenCalled(course, LifeTime) * 1000 : 0;
    this.born = (isRestless ? created : sea.at(created)) - ahead;
    this.life = LifeTime;
  }

  /** Seconds. */
  age(sea: SeaClock): number {
    return (this.now(sea) - this.born) / 1000;
  }

  /** Seconds that it still has. */
  get left(): number {
    return Math.max(0, this.life - this.lastAge);
  }

  /** Goes on to this moment. Answers false when its time is over. */
  follow(sea: SeaClock, dt: number, isTurned: boolean): boolean {
    // What frost holds neither hurries nor catches up.
    if (this.isRestless || !sea.isStill) this.shift(sea, dt);
    const age = this.age(sea) + this.ahead;
    this.course.at(age, this);
    this.lastAge = age;
    this.isTurned = isTurned;
    if (isTurned) this.turn();
    if (!this.isStaged) this.y += this.rise;
    return age < this.life;
  }

  /** From now on it lives for so many seconds. */
  renew(seconds: number): void {
    this.life = this.lastAge - this.ahead + seconds;
  }

  /** It comes to the middle of the screen, where those of its kind strike, unless it has a place already. */
  gather(kind: number): void {
    if (!this.stand) this.goTo(strikesAt[kind] ?? 0, coming);
  }

  /** It leaves its way for a place on the screen, and stays there. */
  goTo(place: number | Spot, leap: Leap): void {
    this.stop().goTo(place, leap);
  }

  /** It leaves its way, and stands where it is. */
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

  /** It has a place of its own on the screen. */
  get isStaged(): boolean {
    return this.course.isStaged === true;
  }

  /** Gets ahead of its time, falls behind it, or comes back to it. */
  private shift(sea: SeaClock, dt: number): void {
    // Whoever has a place of its own needs no way for its time.
    if (this.isHeld || (this.isWaiting && !this.isStaged)) this.ahead -= dt;
    else if (this.isRushing) this.ahead += (rush - 1) * dt;
    else if (this.ahead !== 0) this.ahead -= Math.max(-this.haste(sea, dt) * dt, Math.min(this.ahead, ease * dt));
  }

  /** Seconds that a late one makes up in a second, so that its way ends when the server's does. */
  private haste(sea: SeaClock, dt: number): number {
    return Math.max(ease, -this.ahead / Math.max(dt, this.life - this.age(sea)));
  }

  private now(sea: SeaClock): number {
    return this.isRestless ? sea.restless : sea.now;
  }

  /** Players across the table see the sea turned by half a turn. This is the only place that turns it. */
  private turn(): void {
    this.x = stage.width - this.x;
    if (!this.isStaged) this.y = stage.height - this.y;
    this.angle += 180;
  }
}
