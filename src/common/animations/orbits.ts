import { type Action, bezierBy, moveBy, moveTo, repeatForever, sequence } from '#engine/actions/index';
import type { Point } from '#engine/Matrix';

/** A path of two bends, with or without straight parts between them. */
export interface Orbit {
  /** The width and the height of a bend. */
  x: number;
  y: number;
  /** The length of a straight part. */
  w?: number;
  /** The seconds that a bend and a straight part take. */
  t1?: number;
  t2?: number;
}

export interface Corners {
  p1: Point;
  p2: Point;
  p3: Point;
  p4: Point;
  /** The seconds that the ways to the odd corners and to the even corners take. */
  t1: number;
  t2: number;
}

/**
 * An endless path for a spark around a picture. Kind 1 is a rounded rectangle, 2 goes from corner to corner, 3 is an oval. Kinds 4 to 6 are
 * the same paths half a lap ahead, for a second spark.
 */
export function ParticlePathFun(corners: Corners, kind: 2 | 5): Action;
export function ParticlePathFun(orbit: Orbit, kind: 1 | 3 | 4 | 6): Action;
export function ParticlePathFun(way: Orbit | Corners, kind: number): Action {
  const steps = 'p1' in way ? cornerToCorner(way) : kind % 3 === 0 ? bends(way) : roundedRectangle(way);
  const first = kind > 3 ? steps.length / 2 : 0;
  return repeatForever(sequence(...steps.slice(first), ...steps.slice(0, first)));
}

function cornerToCorner({ p1, p2, p3, p4, t1, t2 }: Corners): Action[] {
  return [p1, p2, p3, p4].map(({ x, y }, i) => moveTo(i % 2 ? t2 : t1, x, y));
}

function roundedRectangle(orbit: Orbit): Action[] {
  const { w = 0, t2 } = orbit;
  const [left, right] = bends(orbit);
  return [left, moveBy(t2 || 0.8, w, 0), right, moveBy(t2 || 0.8, -w, 0)];
}

function bends({ x, y, t1 }: Orbit): [left: Action, right: Action] {
  const bend = (out: number, up: number) => bezierBy(t1 || 0.6, { x: out, y: 0 }, { x: out, y: up }, { x: 0, y: up });
  return [bend(-x, y), bend(x, -y)];
}
