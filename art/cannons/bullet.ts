/*
 * Stacks a shot from back to front: a round halo, a wide coloured tail, a narrower white one and
 * the shot's own drawing, all scaled by `size`.
 */
import { down, glow, oval, type Point, picture, shape, smooth } from '../draw';
import type { Shot } from './shots';

/** A shot that flies upwards, with a light around it and a tail of light behind it. */
export function bullet({ light, thing, size = 20 }: Shot): string {
  const tail = (wide: number, long: number, colour: string) => {
    const half: Point[] = [
      [wide * 0.7, -wide * 0.7],
      [wide, 0],
      [wide * 0.72, long * 0.36],
    ];
    // Reversed, so that the outline runs down the right side, round the tip and back up the left.
    const left = half.map(([x, y]): Point => [-x, y]).reverse();
    return shape(smooth([...half, [0, long], [0, long], ...left]), down(`${colour}ff 45%`, `${colour}d0 65%`, `${colour}00`));
  };
  return picture(
    Math.round(size * 3.2),
    Math.round(size * 4.8),
    oval(0, 0, size * 1.6, size * 1.6, glow(`${light}ff 38%`, `${light}a0 62%`, `${light}00`)) +
      tail(size * 1.02, size * 2.7, light) +
      tail(size * 0.56, size * 2, '#ffffff') +
      thing,
    [size * 1.6, size * 2],
  );
}
