/** How fish of a kind turn when their way turns: the column `direction` of their row. All pictures look to the right. */
export enum Turn {
  /** The picture points along the way, but is never upside down. */
  Along,
  /** The picture only looks to the left or to the right. */
  Side,
  /** Seen from above: the picture points wherever the fish swims. */
  Full,
  /** The picture never turns. */
  None,
}

/** Seconds that a fish needs to turn to the other side. */
const turning = 0.25;
/** If a way is steeper than this, in degrees, the fish keeps looking to the same side. */
const steep = 80;
/** The part of the missing angle that the picture turns in a second. */
const haste = 9;

/** The direction in which a fish looks. It follows the fish's way without sudden turns. */
export class Bearing {
  /** The picture's width as a part of its full width. Negative when the fish looks to the left. */
  side = 1;
  /** The angle of the picture, in degrees anticlockwise. */
  angle = 0;
  /** The side to which the fish looks or is turning: 1 is right, -1 left. */
  looks: 1 | -1 = 1;

  constructor(private readonly turn: Turn) {}

  /** Turns to a heading at once. */
  set(heading: number): void {
    this.choose(heading);
    this.side = this.looks;
    this.angle = this.goal(heading);
  }

  follow(heading: number, dt: number): void {
    this.choose(heading);
    const step = (2 * dt) / turning;
    this.side = this.looks > 0 ? Math.min(1, this.side + step) : Math.max(-1, this.side - step);
    const way = within(this.goal(heading) - this.angle);
    this.angle += way * Math.min(1, haste * dt);
  }

  private choose(heading: number): void {
    if (this.turn === Turn.Full || this.turn === Turn.None) return;
    const slope = Math.abs(within(heading));
    if (slope < steep) this.looks = 1;
    else if (slope > 180 - steep) this.looks = -1;
  }

  private goal(heading: number): number {
    if (this.turn === Turn.Full) return heading;
    return this.turn === Turn.Along ? within(this.looks > 0 ? heading : heading - 180) : 0;
  }
}

/** Returns the same angle as a number between -180 and 180. */
function within(angle: number): number {
  return angle - 360 * Math.round(angle / 360);
}
