import { stage } from '#engine/Stage';
import { type ControlPoint, type LoopLegs, loopAround, type PathPoint, type SpecialPathSet, sample } from '#rules/sea/curves';

// Ways by their points, for callers outside. Fish find theirs by `Ways`, which client and server share.

/** One leg of a way that has several. */
interface ComposePathSegment {
  path: PathPoint[];
  /** Seconds. */
  time: number;
  /** Where the fish looks at the leg's end. */
  lastAngle: number;
}

interface ComposePath {
  path: readonly { loop?: number; time: number; path: readonly ControlPoint[] }[];
}

/** Places over which a fish turns from one leg into the next. */
const turn = 5;

/** Ways by path and step. Fish that come together share one. */
const sampled = new Map<string, PathPoint[]>();

/**
 * Turns the control points of one curve into places at least `step` apart. With the path's id it is done once, and all
 * get the same list: nobody may change it.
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

/** The way of a fish that loops between a left and a right point before it leaves. The loop lies in the middle of any screen. */
export function getSpecialPointArr1(...legs: LoopLegs): SpecialPathSet {
  return loopAround(stage.width / 2, ...legs);
}

/** The legs of a way, in the order in which they are swum. At the begin of each the fish turns out of the one before. */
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
