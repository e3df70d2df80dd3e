import { clipped, line, type Point, type Points, pair, pointsOf, shape, smooth } from '../draw';

export interface Hem {
  /**
   * The line on the body where the hem grows, from the front to the back. The hem is on the right side of that line, or on the left
   * with the side -1.
   */
  root: Points;
  side?: 1 | -1;
  /** How far the hem reaches out from the body. */
  depth: number;
  /** How many waves fit on the hem. One wave runs along it in a swim. */
  waves?: number;
  /** How far the waves move the edge, compared with the hem's depth. */
  ripple?: number;
  phase?: number;
}

interface Look {
  paint: string;
  ink: string;
  /** The colours of the folds, where they rise and where they fall. */
  light?: string;
  dark?: string;
  /** The thickness of the outline. */
  outline?: number;
}

const steps = 36;

/** A soft hem of skin along a body, on which waves run from the front to the back. */
export function drawHem(
  { root, depth, side = 1, waves = 3, ripple = 0.3, phase = 0 }: Hem,
  { paint, ink, light = '#ffffff90', dark = `${ink}48`, outline = 2.4 }: Look,
  time: number,
) {
  const body = pointsOf(root);
  const at = (s: number): Point => {
    const place = s * (body.length - 1);
    const i = Math.min(body.length - 2, Math.max(0, Math.floor(place)));
    const [from, to] = [body[i], body[i + 1]] as [Point, Point];
    return [from[0] + (to[0] - from[0]) * (place - i), from[1] + (to[1] - from[1]) * (place - i)];
  };
  /** A point on the hem: with `far` 0 it is on the body, with 1 at the edge. */
  const hem = (s: number, far = 1): Point => {
    const [before, after] = [at(Math.max(0, s - 0.09)), at(Math.min(1, s + 0.09))];
    const size = Math.hypot(after[0] - before[0], after[1] - before[1]) || 1;
    const [dx, dy] = [(after[0] - before[0]) / size, (after[1] - before[1]) / size];
    const turn = 2 * Math.PI * (time + phase - waves * s);
    const ends = Math.min(1, s * 4, (1 - s) * 7);
    const soft = ends * (2 - ends) * far * depth;
    const [reach, slip] = [side * soft * (1 + ripple * Math.sin(turn)), soft * ripple * 0.55 * Math.cos(turn) - soft * 0.25];
    const [x, y] = at(s);
    return [x - dy * reach - dx * slip, y + dx * reach - dy * slip];
  };
  const places = Array.from({ length: steps - 1 }, (_, i) => (i + 1) / steps);
  const [start, end] = [at(0), at(1)];
  const d = smooth([start, start, ...places.map((s) => hem(s)), end, end, ...places.map(at).reverse()]);
  /** The folds at this part of each wave, from the body to the edge. */
  const folds = (part: number, width: number) =>
    Array.from({ length: Math.ceil(waves) + 2 }, (_, i) => (time + phase + part + i - 1) / waves)
      .filter((s) => s > 0.02 && s < 0.98)
      .map((s) => {
        const [left, right] = [s - width / waves, s + width / waves];
        return `M${pair(at(s))}Q${pair(hem(s - (width * 0.2) / waves, 0.6))} ${pair(hem(left, 1.1))}L${pair(hem(right, 1.1))}Q${pair(hem(s + (width * 0.2) / waves, 0.6))} ${pair(at(s))}Z`;
      })
      .join('');
  return line(d, ink, outline * 2) + shape(d, paint) + clipped(d, shape(folds(-0.25, 0.17), light) + shape(folds(0.25, 0.13), dark));
}
