import { d } from '#common/nodes/d';
import type { Point } from '#engine/Matrix';
import { clock } from '#engine/time/Clock';

/** What the trigger has to know of the own cannon, and does to it. */
export interface Gun {
  /** Seconds between two shots. */
  readonly interval: number;
  /** The same without a frenzy: a finger never has to wait longer. */
  readonly steadyInterval: number;
  /** Somebody keeps it from firing. */
  readonly rests: boolean;
  readonly isAutoShoot: boolean;
  /** Where the fish is that it follows; null when there is none. */
  lockedPoint(): Point | null;
  turn(point: Point): void;
  fire(point: Point): void;
}

/** Seconds that a frame takes: a first touch is brought that far beyond the moment of its shot. */
const frame = 1 / 60;

/**
 * Fires the own cannon in its rhythm: at the finger, at the fish that is locked, or by itself. A touch fires at once when
 * the last shot is long enough ago. One too short for the rhythm still gives its shot.
 */
export class Trigger {
  /** Where the finger is held. */
  private touchesPoints: Point | null = null;
  /** Where a finger was last: automatic fire goes on there. */
  private leftPointForAutoShoot: Point | null = null;
  /** A touch whose shot is still due. */
  private needTouchOnce: Point | null = null;
  private lastDoTouchShootTimer = Number.NEGATIVE_INFINITY;
  /** Seconds since a shot was last due. */
  private allDur = 0;

  constructor(private readonly gun: Gun) {}

  begin(point: Point): void {
    this.aim(point);
    if (this.needTouchOnce) return;
    this.needTouchOnce = point;
    const { steadyInterval } = this.gun;
    const now = clock.now();
    if (now - this.lastDoTouchShootTimer < steadyInterval * 1000) return;
    this.lastDoTouchShootTimer = now;
    this.allDur = 0;
    this.step(steadyInterval + frame);
  }

  move(point: Point): void {
    if (this.touchesPoints) this.aim(point);
  }

  end(point: Point): void {
    if (this.touchesPoints) this.gun.turn(point);
    this.cancel();
  }

  /** The finger was taken away. */
  cancel(): void {
    this.touchesPoints = null;
  }

  /** Once a frame. */
  step(dt: number): void {
    if (this.gun.rests) {
      this.needTouchOnce = null;
      return;
    }
    const target = this.isDue(dt) ? this.target() : null;
    if (!target) return;
    this.needTouchOnce = null;
    this.lastDoTouchShootTimer = clock.now();
    this.gun.fire(target);
  }

  private target(): Point | null {
    const { gun, touchesPoints, needTouchOnce, leftPointForAutoShoot } = this;
    const locked = gun.lockedPoint() ?? touchesPoints;
    if (locked) return locked;
    return gun.isAutoShoot ? (leftPointForAutoShoot ?? { x: d.cx, y: d.cy }) : needTouchOnce;
  }

  private aim(point: Point): void {
    this.gun.turn(point);
    this.touchesPoints = point;
    this.leftPointForAutoShoot = point;
  }

  /** Counts on, also while there is nothing to fire at. After a long frame one shot is due, not all that were missed. */
  private isDue(dt: number): boolean {
    const { interval } = this.gun;
    this.allDur += dt;
    while (this.allDur >= interval * 2) this.allDur -= interval;
    if (this.allDur <= interval) return false;
    this.allDur -= interval;
    return true;
  }
}
