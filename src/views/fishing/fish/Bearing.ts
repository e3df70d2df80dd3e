/** How a kind follows its way: column `direction` of its row. Pictures look to the right. */
export enum Turn {
  /** It points along its way, but never turns on its back. */
  Along,
  /** It only looks to that side. */
  Side,
  /** Seen from above, it points wherever it swims. */
  Full,
  /** It always looks the same. */
  None,
}

/** Seconds that a fish needs to turn to the other side. */
const turning = 0.25;
/** It takes no notice of a way that is steeper than this, in degrees, and keeps its side. */
const steep = 80;
/** The part of a change of angle that happens in a second. */
const haste = 9;

/** Which way a fish looks. It follows the way without sudden moves. */
export class Bearing {
  /** The picture's width compared with its full one; negative when it looks to the left. */
  side = 1;
  /** Of the picture, in degrees, anticlockwise. */
  angle = 0;
  /** The side that it has, or turns to: 1 right, -1 left. */
  looks: 1 | -1 = 1;

  constructor(private readonly turn: Turn) {}

  /** Looks there at once. */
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

/** The same angle between -180 and 180. */
function within(angle: number): number {
  return angle - 360 * Math.round(angle / 360);
}
