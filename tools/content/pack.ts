/** The longest side of a page, in pixels. */
export const pageLimit = 2048;

export interface Size {
  width: number;
  height: number;
}

export interface Place {
  page: number;
  x: number;
  y: number;
}

/** Places boxes on as few pages as possible, none wider or higher than `limit`. The same boxes always get the same places. */
export function pack(boxes: readonly Size[], limit: number): { places: Place[]; pages: Size[] } {
  const places: Place[] = new Array(boxes.length);
  const pages: Size[] = [];
  const size = (i: number) => boxes[i] as Size;
  // The largest boxes come first, because they are the hardest to place.
  let left = boxes.map((_, i) => i).sort((a, b) => longSide(size(b)) - longSide(size(a)) || area(size(b)) - area(size(a)) || a - b);
  while (left.length > 0) {
    const page = tightestPage(left.map(size), limit);
    left = left.filter((i) => {
      const place = page.add(size(i));
      if (place) places[i] = { page: pages.length, ...place };
      return !place;
    });
    if (page.used.width === 0) throw new Error(`${size(left[0] as number).width} pixels are too wide for a page`);
    pages.push(page.used);
  }
  return { places, pages };
}

const longSide = ({ width, height }: Size) => Math.max(width, height);
const area = ({ width, height }: Size) => width * height;

/** Returns an empty page that is just large enough for all boxes, or one of the largest size. */
function tightestPage(boxes: Size[], limit: number): Page {
  const total = boxes.reduce((sum, box) => sum + area(box), 0);
  const widest = Math.max(...boxes.map((box) => box.width));
  const highest = Math.max(...boxes.map((box) => box.height));
  for (let room = 1; total * room < limit * limit; room += 0.02) {
    const width = Math.min(limit, Math.max(widest, Math.ceil(Math.sqrt(total * room))));
    const height = Math.min(limit, Math.max(highest, Math.ceil((total * room) / width)));
    const trial = new Page(width, height);
    if (boxes.every((box) => trial.add(box))) return new Page(width, height);
  }
  return new Page(limit, limit);
}

interface Area extends Size {
  x: number;
  y: number;
}

/** A page that remembers its largest free areas, which may overlap. */
class Page {
  readonly used: Size = { width: 0, height: 0 };
  private free: Area[];

  constructor(width: number, height: number) {
    this.free = [{ x: 0, y: 0, width, height }];
  }

  /** Finds a place for the box, marks it as taken and returns it. Returns undefined if there is no room. */
  add({ width, height }: Size): { x: number; y: number } | undefined {
    let best: Area | undefined;
    let bestGap = Number.POSITIVE_INFINITY;
    for (const space of this.free) {
      const gap = Math.min(space.width - width, space.height - height);
      if (space.width >= width && space.height >= height && gap < bestGap) [best, bestGap] = [space, gap];
    }
    if (!best) return undefined;
    const { x, y } = best;
    this.take({ x, y, width, height });
    this.used.width = Math.max(this.used.width, x + width);
    this.used.height = Math.max(this.used.height, y + height);
    return { x, y };
  }

  private take(box: Area): void {
    const [right, bottom] = [box.x + box.width, box.y + box.height];
    const parts: Area[] = [];
    const whole = this.free.filter((space) => {
      const [spaceRight, spaceBottom] = [space.x + space.width, space.y + space.height];
      if (box.x >= spaceRight || right <= space.x || box.y >= spaceBottom || bottom <= space.y) return true;
      if (box.x > space.x) parts.push({ ...space, width: box.x - space.x });
      if (right < spaceRight) parts.push({ ...space, x: right, width: spaceRight - right });
      if (box.y > space.y) parts.push({ ...space, height: box.y - space.y });
      if (bottom < spaceBottom) parts.push({ ...space, y: bottom, height: spaceBottom - bottom });
      return false;
    });
    // Only the new parts can lie within another area, because the areas that are still whole didn't before.
    const useful = parts.filter(
      (part, i) =>
        !whole.some((other) => contains(other, part)) &&
        !parts.some((other, j) => j !== i && contains(other, part) && (j < i || !contains(part, other))),
    );
    this.free = [...whole, ...useful];
  }
}

const contains = (a: Area, b: Area) => a.x <= b.x && a.y <= b.y && a.x + a.width >= b.x + b.width && a.y + a.height >= b.y + b.height;
