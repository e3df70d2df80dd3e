import { d } from '#common/nodes/d';
import type { Point } from '#engine/Matrix';
import { clock } from '#engine/time/Clock';

/** The player's cannon, as the trigger sees it. */
export interface Gun {
  /** Seconds between two shots. */
  readonly interval: number;
  /** Seconds between two shots without the frenzy item. A new touch never has to wait longer than this. */
  readonly steadyInterval: number;
  /** Whether something keeps the cannon from firing. */
  readonly rests: boolean;
  readonly isAutoShoot: boolean;
  /** The place of the locked fish, or null if there is none. */
  lockedPoint(): Point | null;
  turn(point: Point): void;
  fire(point: Point): void;
}

/** The seconds of a frame. When a first touch fires at once, they are added so that its shot is surely due. */
const frame = 1 / 60;

/**
 * Fires the player's cannon in its rhythm: at the finger, at the locked fish, or automatically. A touch fires at once if the last shot is
 * long enough ago. If it isn't, the touch still fires one shot as soon as that is due, even if the finger was lifted before.
 */
export class Trigger {
  /** The place of the finger, or null if no finger is down. */
  private touchesPoints: Point | null = null;
  /** The last place of a finger. Automatic fire continues there. */
  private leftPointForAutoShoot: Point | null = null;
  /** A touch that still has to fire its shot. */
  private needTouchOnce: Point | null = null;
  private lastDoTouchShootTimer = Number.NEGATIVE_INFINITY;
  /** Seconds since the last shot was due. */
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

  /** Called when the finger was lifted. */
  cancel(): void {
    this.touchesPoints = null;
  }

  /** Fires if a shot is due. Called once a frame. */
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

  /**
   * Whether a shot is due. The rhythm continues while there is no target. After a long frame only one shot is due, not all that were
   * missed.
   */
  private isDue(dt: number): boolean {
    const { interval } = this.gun;
    this.allDur += dt;
    while (this.allDur >= interval * 2) this.allDur -= interval;
    if (this.allDur <= interval) return false;
    this.allDur -= interval;
    return true;
  }
}
