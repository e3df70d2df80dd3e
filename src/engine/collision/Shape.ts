import { Matrix } from '../Matrix';
import { apartAlong, circleMeets, contains, distanceToEdge, outlinesMeet } from './outlines';

/**
 * An outline in a node's space that can be moved to the scene. It may have a margin around its corners: a circle is a single corner with a
 * margin. Two circles around its middle, one inside the shape and one around it, answer most questions without a look at the edges.
 */
export class Shape {
  /** Its middle in the scene. */
  x = 0;
  y = 0;
  /** The radius of the circle around the whole shape. */
  outer = 0;

  private inner = 0;
  private reach = 0;
  private matrix = new Matrix();
  private readonly placed: Float64Array;
  private outlined = false;

  private readonly corners: Float64Array;
  /** Its middle in the node's space. */
  readonly middle = { x: 0, y: 0 };
  /** The distance from the middle to the nearest edge. Negative if the middle lies outside the shape, as in a crescent. */
  private readonly nearest: number;
  /** The distance from the middle to the farthest corner. */
  private readonly farthest: number;

  /** `corners` has the x and y of each corner, one after another. */
  constructor(
    corners: readonly number[],
    private readonly margin = 0,
  ) {
    this.corners = Float64Array.from(corners);
    this.placed = new Float64Array(corners.length);
    const { middle } = this;
    for (let i = 0; i < corners.length; i += 2) {
      middle.x += (2 * (corners[i] as number)) / corners.length;
      middle.y += (2 * (corners[i + 1] as number)) / corners.length;
    }
    const edge = distanceToEdge(corners, middle.x, middle.y);
    this.nearest = contains(corners, middle.x, middle.y) ? edge : -edge;
    let farthest = 0;
    for (let i = 0; i < corners.length; i += 2) {
      farthest = Math.max(farthest, Math.hypot((corners[i] as number) - middle.x, (corners[i + 1] as number) - middle.y));
    }
    this.farthest = farthest;
  }

  /** The radius of the circle around the shape, in the node's space. */
  get radius(): number {
    return this.farthest + this.margin;
  }

  /** The radius of the largest circle around the middle that lies inside the shape; 0 if the middle lies outside. */
  get innerRadius(): number {
    return Math.max(0, this.nearest + this.margin);
  }

  /** Moves the shape to a place in the scene. When the matrix has changed, call it again. */
  place(matrix: Matrix): void {
    const { a, b, c, d } = matrix;
    const { x, y } = this.middle;
    this.x = a * x + c * y + matrix.tx;
    this.y = b * x + d * y + matrix.ty;
    // How long and how short a line of length 1 can become. The margin grows by the longest and stays round.
    const mean = (a * a + b * b + c * c + d * d) / 2;
    const spread = Math.sqrt(Math.max(0, mean * mean - (a * d - b * c) ** 2));
    const longest = Math.sqrt(mean + spread);
    const shortest = Math.sqrt(Math.max(0, mean - spread));
    this.reach = this.margin * longest;
    this.inner = this.nearest * (this.nearest > 0 ? shortest : longest) + this.reach;
    this.outer = this.farthest * longest + this.reach;
    this.matrix = matrix;
    this.outlined = false;
  }

  /** Whether two shapes touch. Only valid for shapes whose outer circles overlap. */
  meets(other: Shape): boolean {
    const dx = other.x - this.x;
    const dy = other.y - this.y;
    const inner = this.inner + other.inner;
    if (inner >= 0 && dx * dx + dy * dy <= inner * inner) return true;
    if (this.reach > 0) return circleMeets(this.x, this.y, this.reach + other.reach, other.outline());
    if (other.reach > 0) return circleMeets(other.x, other.y, other.reach, this.outline());
    const outline = this.outline();
    const otherOutline = other.outline();
    return !apartAlong(dx, dy, outline, otherOutline) && outlinesMeet(outline, otherOutline);
  }

  /** Whether a point of the scene lies in the shape, or at most `near` away from it. */
  covers(x: number, y: number, near = 0): boolean {
    const reach = this.reach + near;
    return reach > 0 ? circleMeets(x, y, reach, this.outline()) : contains(this.outline(), x, y);
  }

  private outline(): Float64Array {
    const { corners, placed } = this;
    if (!this.outlined) {
      const { a, b, c, d, tx, ty } = this.matrix;
      for (let i = 0; i < corners.length; i += 2) {
        const x = corners[i] as number;
        const y = corners[i + 1] as number;
        placed[i] = a * x + c * y + tx;
        placed[i + 1] = b * x + d * y + ty;
      }
      this.outlined = true;
    }
    return placed;
  }
}
