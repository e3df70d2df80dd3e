import type { Point } from '../draw';
import type { Sway } from './sway';

const steps = 36;

/** The movement of a long body seen from its side: a wave in the picture's plane, small at the head, runs down to the tail. */
export function slither({ nose, tail, swing = 0.1, waves = 1.2 }: Sway, time: number) {
  const length = nose - tail;
  const aside = (i: number) => swing * length * (0.2 + (0.8 * i) / steps) * Math.sin(2 * Math.PI * (time - (waves * i) / steps));
  const spine: Point[] = [[nose, aside(0)]];
  // The body keeps its length, so a steep piece of it covers less ground.
  for (let i = 1; i <= steps; i++) {
    const rise = aside(i) - aside(i - 1);
    spine.push([(spine[i - 1]?.[0] ?? 0) - Math.sqrt(Math.max(0, (length / steps) ** 2 - rise ** 2)), aside(i)]);
  }
  const at = (i: number) => spine[Math.min(steps, Math.max(0, i))] as Point;
  const forward = (i: number): Point => {
    const [from, to] = [at(i + 1), at(i - 1)];
    const size = Math.hypot(to[0] - from[0], to[1] - from[1]);
    return [(to[0] - from[0]) / size, (to[1] - from[1]) / size];
  };
  return ([x, y]: Point): Point => {
    const place = ((nose - x) / length) * steps;
    const i = Math.min(steps - 1, Math.max(0, Math.floor(place)));
    const inside = Math.min(1, Math.max(0, place - i));
    const mix = (a: Point, b: Point): Point => [a[0] + (b[0] - a[0]) * inside, a[1] + (b[1] - a[1]) * inside];
    const [fx, fy] = mix(forward(i), forward(i + 1));
    const [px, py] = mix(at(i), at(i + 1));
    // What lies before the nose or behind the tail goes straight on.
    const ahead = ((i + inside - place) * length) / steps;
    return [px + fx * ahead - fy * y, py + fy * ahead + fx * y];
  };
}
