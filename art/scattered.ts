import { dice, faded, place } from './draw';

export interface Flight {
  /** How far they have come, and how far they have sunk by now. */
  far: number;
  sunk?: number;
  /** From 1 down to 0. */
  seen?: number;
  scale?: number;
  seed?: number;
  /** Where they start. */
  y?: number;
}

/** Things that fly apart from one place, as they lie in the air at one moment: the same seed gives each the same way. */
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
