import { bright, deep } from '../cannons/parts';
import { bentDrawing, blend, clipped, glow, line, lines, oval, type Point, type Points, pointsOf, polygon, shape } from '../draw';

// Creatures that are seen from above swim to the right and look the same on both sides. When they swim to the left, the game turns them by
// half a turn. So their light comes from straight above, where a half turn doesn't change it.

/** The drawing and its mirror image on the other side of the line along which the creature swims. */
export const bothSides = (drawing: string) => otherSide(drawing) + drawing;
export const otherSide = (drawing: string) => bentDrawing(drawing, ([x, y]) => [x, -y]);

interface Look {
  width?: number;
  /** The colour near the outline, and the colour of the thin light just inside it. */
  dark?: string;
  rim?: string;
}

/** A part that bulges towards the viewer and is brightest in its middle. */
export const domed = (d: string, colour: string, ink: string, { width = 3.2, dark = deep(colour), rim = bright(colour) }: Look = {}) =>
  line(d, ink, width * 2) +
  shape(d, glow(blend(bright(colour), '#ffffff', 0.4), `${colour} 52%`, dark)) +
  clipped(d, lines(d, [`${dark}90`, width * 4.4], [`${rim}b0`, width * 1.1]));

/** A jewel with a facet on top, set in gold. */
export const jewel = (x: number, y: number, r: number, colour: string, ink: string) =>
  oval(x, y, r + 4.4, r + 4.4, ink) +
  oval(x, y, r + 2.4, r + 2.4, '#ffcf4a') +
  oval(x, y, r, r, glow(blend(bright(colour), '#ffffff', 0.5), `${colour} 60%`, deep(colour))) +
  oval(x, y, r * 0.42, r * 0.42, '#ffffff90');

/** Moves everything behind x = `from` sideways, in a wave that grows along the next `reach` units. */
export const trailing =
  (time: number, from: number, reach: number, swing: number, waves = 0.7) =>
  ([x, y]: Point): Point => {
    const far = Math.max(0, (from - x) / reach);
    return [x, y + swing * far ** 1.5 * Math.sin(2 * Math.PI * (time - waves * far))];
  };

/** A cut gem with a bright face and facets around it, which are alternately light and dark. */
export function cutStone(outline: Points, colour: string, ink: string, width = 2.4) {
  const corners = pointsOf(outline);
  const middle = (axis: 0 | 1) => corners.reduce((sum, corner) => sum + corner[axis], 0) / corners.length;
  const [left, top] = [middle(0) * 0.48, middle(1) * 0.48];
  const table = corners.map(([x, y]): Point => [left + x * 0.52, top + y * 0.52]);
  const facet = (i: number) => {
    const next = (i + 1) % corners.length;
    const paint = [blend(colour, '#ffffff', 0.45), colour, deep(colour)][i % 3] as string;
    return shape(polygon([corners[i], corners[next], table[next], table[i]] as Point[]), paint);
  };
  return (
    line(polygon(corners), ink, width * 2) +
    corners.map((_, i) => facet(i)).join('') +
    shape(polygon(table), glow('#ffffff', `${blend(bright(colour), '#ffffff', 0.3)} 40%`, colour))
  );
}
