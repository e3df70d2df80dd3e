import { clipped, line, type Point, pair, shape, smooth } from '../draw';

export interface Veil {
  /** The point where the veil grows, and the direction of its middle in degrees: 0 points to the right, 90 down. */
  root: Point;
  angle: number;
  /** The angle between the first and the last ray, in degrees. */
  spread: number;
  length: number;
  /** The number of rays. The skin has a fold between two of them. */
  rays?: number;
  /** How much longer than the middle the outer rays are, as in a forked tail. If negative, they are shorter. */
  fork?: number;
  paint: string;
  ink: string;
  width: number;
  fold?: string;
  hem?: string;
}

/** A fin as thin as silk, with a wavy edge and folds. */
export function veil({
  root,
  angle,
  spread,
  length,
  rays = 7,
  fork = -0.2,
  paint,
  ink,
  width,
  fold = `${ink}50`,
  hem = '#ffffffb0',
}: Veil) {
  const [x, y] = root;
  const count = rays * 2 - 1;
  const at = (i: number, part: number): Point => {
    const aside = (2 * i) / (count - 1) - 1;
    const turn = ((angle + (aside * spread) / 2) * Math.PI) / 180;
    const far = part * length * (1 + fork * (Math.abs(aside) ** 1.6 - 0.5)) * (i % 2 ? 0.9 : 1);
    return [x + far * Math.cos(turn), y + far * Math.sin(turn)];
  };
  const places = Array.from({ length: count }, (_, i) => i);
  const d = smooth([root, root, at(0, 0.5), ...places.map((i) => at(i, 1)), at(count - 1, 0.5), root]);
  const lines = (odd: number, from: number, to: number) =>
    places
      .filter((i) => i % 2 === odd && i > 0 && i < count - 1)
      .map((i) => `M${pair(at(i, from))}L${pair(at(i, to))}`)
      .join('');
  return (
    line(d, ink, width * 2) +
    shape(d, paint) +
    clipped(d, line(lines(1, 0.3, 1.1), fold, length * 0.05) + line(d, hem, width * 2.4)) +
    line(lines(0, 0.15, 0.9), hem, width * 0.7)
  );
}
