import { d } from '#common/nodes/d';
import type { Point } from '#engine/Matrix';
import { getAngleByPos, rad } from '#GameUtils/angles';
import { G } from '#GameUtils/G';

/** How far outside the screen a target may be so that the bullet still follows it. */
const nearby = 80;
/** How much faster than evenly a bullet turns to its target. So it turns early, and flies the rest of the way almost straight. */
const eagerness = 2.5;

/**
 * A bullet's way. It flies straight on and bounces off the edges of the screen, or it follows a fish. The origin is the screen's upper left
 * corner, as in the layer of bullets, so y is negative on the screen.
 */
export class Flight {
  x = 0;
  y = 0;
  /** The direction in degrees, clockwise from straight up. */
  angle = 0;
  /** Units per frame. */
  speed = G.BulletSpeed;
  /** Whether the bullet was fired from the upper side of the table. */
  isFromTop = false;

  /**
   * A bullet that is closer to the screen's edge than `edge` turns back, at the distance `back` from it. Negative values lie outside the
   * screen.
   */
  constructor(
    private readonly edge = 5,
    private readonly back = 10,
  ) {}

  /** Moves the bullet for one frame. `target` is the place of the fish that it follows, or null. */
  step(dt: number, target: Point | null): void {
    const way = this.speed * G.FRAMERATE * dt;
    if (target && isNearby(target)) this.steer(target, way);
    this.bounce();
    const heading = rad(this.angle);
    this.x += Math.sin(heading) * way;
    this.y += Math.cos(heading) * way;
  }

  private steer(target: Point, way: number): void {
    const wanted = this.fold(getAngleByPos(this, target));
    const angle = this.fold(((this.angle % 360) + 360) % 360);
    const steps = Math.floor(Math.hypot(target.x - this.x, target.y - this.y) / way);
    this.angle = steps > 0 ? angle + ((wanted - angle) / steps) * eagerness : wanted;
  }

  /** Lets angles start behind the shooter, so that a bullet never turns the long way round. */
  private fold(angle: number): number {
    return !this.isFromTop && angle > 180 ? angle - 360 : angle;
  }

  private bounce(): void {
    const { w, h } = d;
    const { edge, back } = this;
    const across = Math.sin(rad(this.angle));
    if ((this.x <= edge && across < 0) || (this.x >= w - edge && across > 0)) {
      this.x = across < 0 ? back : w - back;
      this.angle = -this.angle;
    }
    const up = Math.cos(rad(this.angle));
    if ((this.y >= -edge && up > 0) || (this.y <= edge - h && up < 0)) {
      this.y = up > 0 ? -back : back - h;
      this.angle = 180 - this.angle;
    }
  }
}

function isNearby({ x, y }: Point): boolean {
  return x >= -nearby && x <= d.w + nearby && y <= nearby && y >= -d.h - nearby;
}
