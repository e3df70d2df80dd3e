import { d } from '#common/nodes/d';
import type { Point } from '#engine/Matrix';
import { getAngleByPos, rad } from '#GameUtils/angles';
import { G } from '#GameUtils/G';

/** A target so far outside the screen is still followed. */
const nearby = 80;
/** How much more than evenly a bullet turns to its target: it comes about early and flies the rest almost straight. */
const eagerness = 2.5;

/**
 * A bullet's way: straight on, back from the edges of the screen, or after a fish. Its space has its origin in the
 * screen's upper left corner, as the layer of bullets has.
 */
export class Flight {
  x = 0;
  y = 0;
  /** Heading in degrees, clockwise from straight up. */
  angle = 0;
  /** The way in a frame. */
  speed = G.BulletSpeed;
  /** Fired from the upper side of the table. */
  isFromTop = false;

  /** So close to the screen's edge it turns back, and there it goes on. Beyond the edge they are below 0. */
  constructor(
    private readonly edge = 5,
    private readonly back = 10,
  ) {}

  /** `target`: what it follows, if that is known. */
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

  /** The place where angles begin anew lies behind the shooter, so that a bullet never goes the long way round. */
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
