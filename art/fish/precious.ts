import { blend, bounds, clipped, faded, glow, oval, type Point, polygon, shape } from '../draw';

// Moving lights that make a creature look precious. Each looks the same at the `time` 0 and 1, so the movement can repeat.

const turn = 2 * Math.PI;

/**
 * Turning rays behind a creature, centred on (0,0). Every other ray is broader. They are yellow only where they are bright, because pale
 * yellow would look green on the sea.
 */
export function rays(reach: number, time: number, { count = 14, strength = 1 } = {}) {
  const wedges = (wide: number) =>
    Array.from({ length: count }, (_, i) => {
      const middle = ((i + 2 * time) * turn) / count;
      const half = ((i % 2 ? 0.22 : 0.34) * wide * turn) / count;
      const edge = (angle: number): Point => [Math.cos(angle) * reach * 1.1, Math.sin(angle) * reach * 1.1];
      return polygon([[0, 0], edge(middle - half), edge(middle + half)]);
    }).join('');
  const light = oval(0, 0, reach, reach, glow('#fff4b8', '#fff4c0 45%', '#fffdf0d0 68%', '#f0fbff00'));
  return (
    oval(0, 0, reach * 0.9, reach * 0.9, glow('#ffe47a', '#ffe88ae8 56%', '#fff8d878 76%', '#f4fcff00')) +
    [1, 0.85, 0.7, 0.55, 0.4].map((wide) => faded(0.27 * strength, clipped(wedges(wide), light))).join('')
  );
}

/** A slanting band of light that crosses a shape from left to right, followed by a pause. */
export function gleam(d: string, time: number, { wide = 18, colour = '#ffffffb0', pace = 0.7 } = {}) {
  const part = time / pace;
  if (part >= 1) return '';
  const { left, right, top, bottom } = bounds(shape(d, colour));
  const lean = (bottom - top) * 0.35;
  const x = left - lean - 2 * wide + (right - left + 2 * lean + 4 * wide) * part;
  const band = (from: number, size: number): string =>
    polygon([
      [x + from + lean / 2, top],
      [x + from + size + lean / 2, top],
      [x + from + size - lean / 2, bottom],
      [x + from - lean / 2, bottom],
    ]);
  return clipped(d, shape(band(0, wide) + band(wide * 1.3, wide * 0.25), colour));
}

/** Sparks that fly out from behind a creature, from the distance `near` to `far`, and get smaller on their way. */
export const sparks = (near: number, far: number, time: number, colours: readonly string[] = ['#ffb81e'], count = 15) =>
  Array.from({ length: count }, (_, i) => {
    const way = (time + (i * 7) / count) % 1;
    const angle = (i * turn) / count + 0.3 * (i % 3);
    const reach = near + (far - near) * way ** 0.7;
    const r = (i % 3 ? 4.6 : 6.4) * Math.sin(Math.PI * (0.12 + 0.88 * way)) ** 0.6;
    const colour = colours[i % colours.length] as string;
    return oval(Math.cos(angle) * reach, Math.sin(angle) * reach, r, r, glow('#ffffff', `${blend(colour, '#ffffff', 0.5)} 40%`, colour));
  }).join('');
