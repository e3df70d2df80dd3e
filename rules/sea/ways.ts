import { type ControlPoint, type LoopLegs, loopAround, pathScale, sample } from './curves';

/** The position of something in the sea, and the direction in which it looks: in degrees, anticlockwise from the right. */
export interface Pose {
  x: number;
  y: number;
  angle: number;
}

/** The part of a fish's record that describes its path. */
export interface WayRecord {
  Path?: number;
  /** How many seconds the fish takes for the whole path. */
  LifeTime?: number;
  PointX?: number;
  PointY?: number;
  Params?: readonly number[];
}

interface PathRow {
  ID: number;
  path: readonly ControlPoint[];
}

/** The tables that contain the paths. */
export interface PathTables {
  CfgFishPath: readonly PathRow[];
  CfgFishArrayPath: readonly PathRow[];
  CfgComposePath: readonly { ID: number; path: readonly { loop?: number; time: number; path: readonly ControlPoint[] }[] }[];
}

/** A part of a path on which the fish's speed doesn't change. */
interface Leg {
  /** The time for this part, in proportion to the other parts. */
  time: number;
  points: readonly { x: number; y: number }[];
}

/** The distance between two steps of a path, at the mean speed of its parts. */
const stride = 14;
/** Limits for the steps and loops of a path, because a record may contain absurd numbers. */
const mostSteps = 5000;
const mostLoops = 50;
/** The number of steps before and after a corner over which it is rounded. */
const rounding = 7;
/** The length of the path of a fish that swims away from a centre. */
const spreading = 1136 * pathScale;
/** The paths whose loops are described by the fish's record. */
const loops = [135, 136, 137];

/** A path through the sea. All fish that swim on it share it. */
export class Way {
  /** x, y and angle of each step. All steps take the same time. */
  private readonly steps: Float32Array;
  readonly length: number;

  constructor(parts: readonly Leg[]) {
    // Each part ends where the next one begins.
    const legs = parts.map(({ time, points }, i) => ({ time, points: [...points, ...(parts[i + 1]?.points.slice(0, 1) ?? [])] }));
    const lengths = legs.map(({ points }) => lengthOf(points));
    this.length = lengths.reduce((sum, length) => sum + length, 0);
    const time = legs.reduce((sum, leg) => sum + leg.time, 0);
    const count = Math.max(2, Math.min(Math.ceil(this.length / stride), mostSteps));
    const places = legs.flatMap((leg, i) =>
      spread(leg.points, lengths[i] ?? 0, Math.max(1, Math.min(count, Math.round((count * leg.time) / time)))),
    );
    const last = legs.at(-1)?.points.at(-1);
    if (last) places.push(last);
    this.steps = headed(legs.length > 1 ? rounded(places) : places);
  }

  /** Sets the position after a part of the path's time, from 0 to 1. */
  at(part: number, place: Pose): void {
    const { steps } = this;
    const last = steps.length / 3 - 1;
    const passed = Math.max(0, Math.min(part, 1)) * last;
    const i = Math.min(Math.floor(passed), last - 1);
    const rest = passed - i;
    const from = i * 3;
    place.x = mix(steps[from], steps[from + 3], rest);
    place.y = mix(steps[from + 1], steps[from + 4], rest);
    place.angle = mix(steps[from + 2], steps[from + 5], rest);
  }
}

/** The life of one fish on a path. */
export class Swim {
  constructor(
    readonly way: Way,
    /** The fish's whole life, in seconds. */
    readonly life: number,
    private readonly offsetX = 0,
    private readonly offsetY = 0,
  ) {}

  /** Sets the fish's position and direction at an age in seconds. */
  at(age: number, place: Pose): void {
    this.way.at(this.life > 0 ? age / this.life : 1, place);
    place.x += this.offsetX;
    place.y += this.offsetY;
  }
}

/**
 * Finds the paths of fish. Positions are measured from the lower left corner of the screen, as players at the lower seats see the sea. They
 * depend only on the fish's record, so a fish is at the same position for all players and for the server. Only loops are in the middle of
 * each screen, whatever its width.
 */
export class Ways {
  private readonly known = new Map<number, Way | null>();

  constructor(private readonly tables: PathTables) {}

  /** Returns null if no table has the path. `width` is the width of the screen. */
  swim(record: WayRecord, width = 1334): Swim | null {
    const { Path = 0, LifeTime = 0, PointX = 0, PointY = 0, Params = [] } = record;
    const way = loops.includes(Path) ? loop(Params, width) : this.way(Path);
    return way && new Swim(way, LifeTime, PointX, PointY);
  }

  private way(id: number): Way | null {
    let way = this.known.get(id);
    if (way === undefined) {
      const legs = this.legs(id);
      way = legs ? new Way(legs) : null;
      this.known.set(id, way);
    }
    return way;
  }

  private legs(id: number): Leg[] | null {
    const row = [...this.tables.CfgFishPath, ...this.tables.CfgFishArrayPath].find(({ ID }) => ID === id);
    if (row) return [{ time: 1, points: curve(row.path) }];
    const compose = this.tables.CfgComposePath.find(({ ID }) => ID === id);
    if (!compose) return null;
    return compose.path.flatMap(({ loop = 1, time, path }) => {
      const points = curve(path);
      return Array.from({ length: Math.max(1, loop) }, () => ({ time, points }));
    });
  }
}

/** The path of a fish that loops in the middle of the screen. Returns null if its record doesn't describe the loops. */
function loop(params: readonly number[], width: number): Way | null {
  const legs = params.slice(1, 13) as LoopLegs;
  if (params.length < 13 || legs[3] > mostLoops) return null;
  const { path1, time1, path2, time2, path3, time3 } = loopAround(width / 2, ...legs);
  return new Way([
    { time: time1, points: path1 },
    { time: time2, points: path2 },
    { time: time3, points: path3 },
  ]);
}

/** The path of a fish that swims away from a centre: straight ahead, until it has left even the widest screen. */
export function ray(x: number, y: number, degrees: number): Way {
  const turn = (degrees * Math.PI) / 180;
  const end = { x: x + spreading * Math.cos(turn), y: y + spreading * Math.sin(turn) };
  return new Way([{ time: 1, points: [{ x, y }, end] }]);
}

/** The points of a curve on the screen, including its very end. */
function curve(points: readonly ControlPoint[]): { x: number; y: number }[] {
  const end = points.at(-1);
  const path: { x: number; y: number }[] = sample(points, 1, 0);
  if (end && points.length > 1) path.push({ x: end.X, y: end.Y });
  for (const place of path) {
    place.x *= pathScale;
    place.y *= pathScale;
  }
  return path;
}

function lengthOf(points: readonly { x: number; y: number }[]): number {
  return points.reduce((sum, { x, y }, i) => sum + (i > 0 ? Math.hypot(x - (points[i - 1]?.x ?? x), y - (points[i - 1]?.y ?? y)) : 0), 0);
}

/** `count` points at equal distances, without the end. */
function spread(points: readonly { x: number; y: number }[], length: number, count: number): { x: number; y: number }[] {
  const places: { x: number; y: number }[] = [];
  let passed = 0;
  points.forEach((to, i) => {
    const from = points[i - 1] ?? to;
    const step = Math.hypot(to.x - from.x, to.y - from.y);
    while (places.length < count && (places.length * length) / count <= passed + step) {
      const part = step > 0 ? ((places.length * length) / count - passed) / step : 0;
      places.push({ x: mix(from.x, to.x, part), y: mix(from.y, to.y, part) });
    }
    passed += step;
  });
  return places;
}

/** Replaces each point by the mean of the points around it, so that a fish swims around corners in a curve. */
function rounded(places: readonly { x: number; y: number }[]): { x: number; y: number }[] {
  return places.map((_, i) => {
    const reach = Math.min(rounding, i, places.length - 1 - i);
    const near = places.slice(i - reach, i + reach + 1);
    return {
      x: near.reduce((sum, { x }) => sum + x, 0) / near.length,
      y: near.reduce((sum, { y }) => sum + y, 0) / near.length,
    };
  });
}

/** Adds the angle of each point. Angles may exceed a full turn, so that they change evenly from point to point. */
function headed(places: readonly { x: number; y: number }[]): Float32Array {
  const steps = new Float32Array(places.length * 3);
  let angle = 0;
  places.forEach(({ x, y }, i) => {
    const before = places[i - 1] ?? { x, y };
    const after = places[i + 1] ?? { x, y };
    if (after.x !== before.x || after.y !== before.y) {
      const next = (Math.atan2(after.y - before.y, after.x - before.x) * 180) / Math.PI;
      angle = i === 0 ? next : next + 360 * Math.round((angle - next) / 360);
    }
    const at = i * 3;
    steps[at] = x;
    steps[at + 1] = y;
    steps[at + 2] = angle;
  });
  return steps;
}

function mix(from = 0, to = 0, part = 0): number {
  return from + (to - from) * part;
}
