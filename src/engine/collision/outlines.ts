// An outline is a closed polygon: the x and y of each corner, one after another. It needn't be convex, and may go either way round.
type Outline = ArrayLike<number>;

/** Whether two outlines touch or overlap. */
export function outlinesMeet(a: Outline, b: Outline): boolean {
  let x = a[a.length - 2] as number;
  let y = a[a.length - 1] as number;
  for (let i = 0; i < a.length; i += 2) {
    const nextX = a[i] as number;
    const nextY = a[i + 1] as number;
    if (edgeMeets(x, y, nextX, nextY, b)) return true;
    x = nextX;
    y = nextY;
  }
  // No edges cross: either one outline lies inside the other, or they don't touch.
  return contains(b, x, y) || contains(a, b[0] as number, b[1] as number);
}

/** Whether a straight line at a right angle to the direction (x, y) separates the two outlines. `b` must lie further in that direction. */
export function apartAlong(x: number, y: number, a: Outline, b: Outline): boolean {
  let end = Number.NEGATIVE_INFINITY;
  let begin = Number.POSITIVE_INFINITY;
  for (let i = 0; i < a.length; i += 2) end = Math.max(end, x * (a[i] as number) + y * (a[i + 1] as number));
  for (let i = 0; i < b.length; i += 2) begin = Math.min(begin, x * (b[i] as number) + y * (b[i + 1] as number));
  return end < begin;
}

export function circleMeets(x: number, y: number, radius: number, outline: Outline): boolean {
  return distanceToEdge(outline, x, y) <= radius || contains(outline, x, y);
}

/** The distance from a point, inside or outside, to the nearest edge. */
export function distanceToEdge(outline: Outline, x: number, y: number): number {
  let least = Number.POSITIVE_INFINITY;
  let fromX = outline[outline.length - 2] as number;
  let fromY = outline[outline.length - 1] as number;
  for (let i = 0; i < outline.length; i += 2) {
    const toX = outline[i] as number;
    const toY = outline[i + 1] as number;
    const dx = toX - fromX;
    const dy = toY - fromY;
    const length = dx * dx + dy * dy;
    const along = length > 0 ? ((x - fromX) * dx + (y - fromY) * dy) / length : 0;
    const part = Math.max(0, Math.min(1, along));
    const gapX = fromX + dx * part - x;
    const gapY = fromY + dy * part - y;
    least = Math.min(least, gapX * gapX + gapY * gapY);
    fromX = toX;
    fromY = toY;
  }
  return Math.sqrt(least);
}

/** Whether a point lies inside the outline. It counts the edges to the right of the point: an odd number means inside. */
export function contains(outline: Outline, x: number, y: number): boolean {
  let inside = false;
  let fromX = outline[outline.length - 2] as number;
  let fromY = outline[outline.length - 1] as number;
  for (let i = 0; i < outline.length; i += 2) {
    const toX = outline[i] as number;
    const toY = outline[i + 1] as number;
    if (fromY > y !== toY > y && x < fromX + ((toX - fromX) * (y - fromY)) / (toY - fromY)) inside = !inside;
    fromX = toX;
    fromY = toY;
  }
  return inside;
}

/** Whether the edge from a to b crosses or touches an edge of the outline. */
function edgeMeets(ax: number, ay: number, bx: number, by: number, outline: Outline): boolean {
  const dx = bx - ax;
  const dy = by - ay;
  let fromX = outline[outline.length - 2] as number;
  let fromY = outline[outline.length - 1] as number;
  // On which side of the line through a and b a corner lies: positive is left, 0 is on the line.
  let fromSide = dx * (fromY - ay) - dy * (fromX - ax);
  for (let i = 0; i < outline.length; i += 2) {
    const toX = outline[i] as number;
    const toY = outline[i + 1] as number;
    const toSide = dx * (toY - ay) - dy * (toX - ax);
    if (fromSide * toSide <= 0) {
      const aSide = (toX - fromX) * (ay - fromY) - (toY - fromY) * (ax - fromX);
      const bSide = (toX - fromX) * (by - fromY) - (toY - fromY) * (bx - fromX);
      if (aSide * bSide <= 0) {
        const inLine = fromSide === 0 && toSide === 0;
        if (!inLine || (overlap(ax, bx, fromX, toX) && overlap(ay, by, fromY, toY))) return true;
      }
    }
    fromX = toX;
    fromY = toY;
    fromSide = toSide;
  }
  return false;
}

function overlap(a: number, b: number, c: number, d: number): boolean {
  return Math.max(a, b) >= Math.min(c, d) && Math.max(c, d) >= Math.min(a, b);
}
