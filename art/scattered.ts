import { dice, faded, place } from './draw';

export interface Flight {
  /** How far the things have flown outwards and how far they have sunk at this moment. */
  far: number;
  sunk?: number;
  /** The things' opacity, from 1 down to 0. */
  seen?: number;
  scale?: number;
  seed?: number;
  /** The height at which they start. */
  y?: number;
}

/** Things that fly apart from one place, drawn at one moment. With the same seed, each thing always flies the same way. */
export function scattered(
  things: readonly string[],
  count: number,
  { far, sunk = 0, seen = 1, scale = 1, seed = 3, y = 0 }: Flight,
): string {
  const roll = dice(seed);
  const all = Array.from({ length: count }, (_, i) => {
    const turn = ((i + roll() * 0.8) / count) * 2 * Math.PI;
    const reach = far * (0.45 + roll() * 0.62);
    const size = scale * (0.75 + roll() * 0.5);
    const spin = roll() * 360 + far * (roll() - 0.5) * 3;
    return place(Math.sin(turn) * reach, y - Math.cos(turn) * reach * 0.86 + sunk, things[i % things.length] ?? '', {
      scale: size,
      angle: spin,
    });
  }).join('');
  return seen < 1 ? faded(seen, all) : all;
}
