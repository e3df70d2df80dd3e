import { stage } from '#engine/Stage';
import { type ControlPoint, type LoopLegs, loopAround, type PathPoint, type SpecialPathSet, sample } from '#rules/sea/curves';

// Fish paths as lists of points, for callers outside of this repository. The game's own fish use `Ways`, which the client and the server
// share.

/** One part of a path that consists of several. */
interface ComposePathSegment {
  path: PathPoint[];
  /** In seconds. */
  time: number;
  /** The direction in which the fish looks at the end of this part. */
  lastAngle: number;
}

interface ComposePath {
  path: readonly { loop?: number; time: number; path: readonly ControlPoint[] }[];
}

/** The number of points over which a fish turns from one part into the next. */
const turn = 5;

/** The calculated paths. Fish that come together share one. */
const sampled = new Map<string, PathPoint[]>();

/**
 * Turns the control points of a curve into points that are at least `step` apart. If a path's id is given, this is done only once and all
 * callers get the same array, which must not be changed.
 */
export function getPathPointArray(points: readonly ControlPoint[], step: number, cacheId: number | null = 0, startAngle = 0): PathPoint[] {
  if (!cacheId) return sample(points, step, startAngle);
  const key = `${cacheId}_${step}`;
  const path = sampled.get(key) ?? sample(points, step, startAngle);
  sampled.set(key, path);
  return path;
}

export function clearPathCatch(): void {
  sampled.clear();
}

/**
 * Returns the path of a fish that swims in loops between a left and a right point before it leaves. The loops are in the middle of the
 * screen, whatever its size.
 */
export function getSpecialPointArr1(...legs: LoopLegs): SpecialPathSet {
  return loopAround(stage.width / 2, ...legs);
}

/**
 * Returns the parts of a path in the order in which the fish swims them. At the start of each part, the fish turns from its previous
 * direction.
 */
export function getComposeArray(compose: ComposePath): ComposePathSegment[] {
  const segments: ComposePathSegment[] = [];
  for (const { loop = 1, time, path: points } of compose.path) {
    const before = segments.at(-1)?.lastAngle;
    const path = sample(points, time, before ?? 0);
    const lastAngle = path.at(-1)?.angle ?? 0;
    if (before !== undefined) turnInto(path, before);
    for (let i = 0; i < Math.max(1, loop); i++) segments.push({ path, time, lastAngle });
  }
  return segments;
}

export function pMidpoint(a: { x: number; y: number }, b: { x: number; y: number }): { x: number; y: number } {
  return { x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 };
}

function turnInto(path: PathPoint[], before: number): void {
  const goal = path[turn - 1]?.angle;
  if (goal === undefined || path.length <= turn) return;
  for (const [i, point] of path.slice(0, turn).entries()) point.angle = before + (i * (goal - before)) / turn;
}
