/** A control point, as it is in the tables of paths. */
export interface ControlPoint {
  X: number;
  Y: number;
}

/** A point on a fish's path, and the direction in which the fish looks there: in degrees, clockwise from the right. */
export interface PathPoint {
  x: number;
  y: number;
  angle: number;
}

/** A path in three parts: into the sea, a figure in the middle of the screen, and out again. Each part has its time in seconds. */
export interface SpecialPathSet {
  path1: PathPoint[];
  time1: number;
  path2: PathPoint[];
  time2: number;
  path3: PathPoint[];
  time3: number;
}

/** The scale from the space of the tables' paths, 1136 × 640, to the screen. */
export const pathScale = 1.17;

/** At how many points a curve is computed. Its very end isn't one of them. */
const looks = 125;

/** The points of a curve that are at least `step` apart. */
export function sample(points: readonly ControlPoint[], step: number, startAngle: number): PathPoint[] {
  const [start, ...others] = points;
  if (!start) return [];
  const degree = others.length;
  // Computed relative to the first point. Otherwise rounding errors would make a horizontal line slightly uneven.
  const pulls = others.map(({ X, Y }, i) => {
    const ways = Combination(degree, i + 1);
    return { x: (X - start.X) * ways, y: (Y - start.Y) * ways };
  });
  let last: PathPoint = { x: start.X, y: start.Y, angle: startAngle };
  const path = [last];
  for (let k = 0; k < looks; k++) {
    const part = k / looks;
    let { X: x, Y: y } = start;
    pulls.forEach((pull, i) => {
      const weight = part ** (i + 1) * (1 - part) ** (degree - i - 1);
      x += pull.x * weight;
      y += pull.y * weight;
    });
    if (Math.hypot(x - last.x, y - last.y) < step) continue;
    last = { x, y, angle: heading(x - last.x, y - last.y) };
    path.push(last);
  }
  const [first, second, third] = path;
  // The first steps are too short to tell the direction, so they use the one of the third point.
  if (first && second && third && path.length > 3) first.angle = second.angle = third.angle;
  return path;
}

/**
 * The seconds for the way in, the loops and the way out, the number of loops, and then x and y of the start, of the loop's left and right
 * end, and of the path's end.
 */
export type LoopLegs = [
  time1: number,
  time2: number,
  time3: number,
  loops: number,
  startX: number,
  startY: number,
  leftX: number,
  leftY: number,
  rightX: number,
  rightY: number,
  endX: number,
  endY: number,
];

/** The path of a fish that loops between two points before it leaves. `center` is the x of the loop's middle and of the path's end. */
export function loopAround(center: number, ...legs: LoopLegs): SpecialPathSet {
  const [time1, time2, time3, loops, startX, startY, leftX, leftY, rightX, rightY, , endY] = legs;
  const half = (rightX - leftX) / 2;
  const left = { X: center - half, Y: leftY };
  const right = { X: center + half, Y: rightY };
  const middle = { X: center, Y: (leftY + rightY) / 2 };
  const v = CalcDistance(left.X, left.Y, right.X, right.Y) / 4 - 40;
  const step = time2 / (4 * loops + 2);
  const piece = (...points: ControlPoint[]) => sample(points, step, 0);
  const there = [
    ...piece(left, by(left, 0, v), by(left, v, 2 * v), by(middle, 0, v)),
    ...piece(by(middle, 0, v), by(middle, v, 2 * v), by(right, 0, v), right),
  ];
  const back = [
    ...piece(right, by(right, 0, -v), by(right, -v, -2 * v), by(middle, 0, -2 * v)),
    ...piece(by(middle, 0, -2 * v), by(middle, -v, -2 * v), by(left, 0, -v), left),
  ];
  return {
    path1: sample([{ X: startX, Y: startY }, left], time1, 0),
    time1,
    path2: [...Array.from({ length: loops }, () => [...there, ...back]).flat(), ...there],
    time2,
    path3: sample([right, { X: center, Y: endY }], time3, 0),
    time3,
  };
}

/** n! */
export function Factorial(n: number): number {
  return n > 1 ? n * Factorial(n - 1) : 1;
}

/** The number of ways to choose k out of n things. */
export function Combination(n: number, k: number): number {
  return Factorial(n) / (Factorial(k) * Factorial(n - k));
}

/** The distance between two points, or 0 if a coordinate is missing. */
export function CalcDistance(x1?: number, y1?: number, x2?: number, y2?: number): number {
  if (x1 === undefined || y1 === undefined || x2 === undefined || y2 === undefined) return 0;
  return Math.hypot(x2 - x1, y2 - y1);
}

function heading(x: number, y: number): number {
  // `|| 0` turns -0 into 0.
  return (-Math.atan2(y, x) * 180) / Math.PI || 0;
}

function by({ X, Y }: ControlPoint, x: number, y: number): ControlPoint {
  return { X: X + x, Y: Y + y };
}
