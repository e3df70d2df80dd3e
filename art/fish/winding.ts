import type { Point } from '../draw';

export interface Winding {
  /** Where the head ends and where the thin end of the tail begins. Parts beyond these places don't bend. */
  nose: number;
  tail: number;
  /** How far the tail swings to each side, compared with the body's length, and which part of that the head does. */
  swing?: number;
  head?: number;
  /** How many waves fit on the body. */
  waves?: number;
  /** How late on the way to the tail the swing grows. With 1 it grows evenly. */
  late?: number;
}

const steps = 48;

/**
 * The movement of a body that bends within the picture, such as a winding eel, a whale that beats its tail up and down, or a fish seen from
 * above. The body is drawn stretched out along y = 0, and keeps its length.
 */
export function winding({ nose, tail, swing = 0.1, head = 0.25, waves = 1, late = 1.4 }: Winding, time: number) {
  const length = nose - tail;
  const step = length / steps;
  const aside = (s: number) => swing * length * (head + (1 - head) * s ** late) * Math.sin(2 * Math.PI * (time - waves * s));
  const spine: Point[] = [[nose, aside(0)]];
  for (let i = 1; i <= steps; i++) {
    const y = aside(i / steps);
    const [fromX, fromY] = spine[i - 1] as Point;
    spine.push([fromX - Math.sqrt(Math.max(step * step * 0.1, step * step - (y - fromY) ** 2)), y]);
  }
  return ([x, y]: Point): Point => {
    const along = (nose - x) / step;
    const [place, turn] = [Math.min(steps, Math.max(0, along)), directionAt(spine, along)];
    const i = Math.min(steps - 1, Math.floor(place));
    const [from, to] = [spine[i] as Point, spine[i + 1] as Point];
    const part = place - i;
    const beyond = (place - along) * step;
    const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
    return [from[0] + (to[0] - from[0]) * part + beyond * cos - y * sin, from[1] + (to[1] - from[1]) * part + beyond * sin + y * cos];
  };
}

/** The body's direction towards the head, smoothed over several joints, so that wide fins don't break. */
function directionAt(spine: readonly Point[], along: number) {
  const at = (i: number) => {
    const [a, b] = [spine[Math.max(0, i - 2)] as Point, spine[Math.min(steps, i + 2)] as Point];
    return Math.atan2(a[1] - b[1], a[0] - b[0]);
  };
  const place = Math.min(steps, Math.max(0, along));
  const i = Math.min(steps - 1, Math.floor(place));
  return at(i) + (at(i + 1) - at(i)) * (place - i);
}
