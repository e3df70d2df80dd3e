import { bright, deep } from '../cannons/parts';
import { bentDrawing, blend, clipped, glow, line, oval, type Point, type Points, pointsOf, polygon, shape } from '../draw';

// Creatures seen from above swim to the right and are the same on both sides. The game turns them half round when they swim
// to the left, so their light falls from straight above: a half turn doesn't show in it.

/** The drawing and its twin on the other side of the line that the creature swims along. */
export const bothSides = (drawing: string) => otherSide(drawing) + drawing;
export const otherSide = (drawing: string) => bentDrawing(drawing, ([x, y]) => [x, -y]);

interface Look {
  width?: number;
  /** What the colour becomes towards the outline, and the thin light just inside it. */
  dark?: string;
  rim?: string;
}

/** A part that bulges towards us, brightest in its middle. */
export const domed = (d: string, colour: string, ink: string, { width = 3.2, dark = deep(colour), rim = bright(colour) }: Look = {}) =>
  line(d, ink, width * 2) +
  shape(d, glow(blend(bright(colour), '#ffffff', 0.4), `${colour} 52%`, dark)) +
  clipped(d, line(d, `${dark}90`, width * 4.4) + line(d, `${rim}b0`, width * 1.1));

/** A jewel with a facet on top, set in gold. */
export const jewel = (x: number, y: number, r: number, colour: string, ink: string) =>
  oval(x, y, r + 4.4, r + 4.4, ink) +
  oval(x, y, r + 2.4, r + 2.4, '#ffcf4a') +
  oval(x, y, r, r, glow(blend(bright(colour), '#ffffff', 0.5), `${colour} 60%`, deep(colour))) +
  oval(x, y, r * 0.42, r * 0.42, '#ffffff90');

/** Moves what trails behind x = `from` sideways, in a wave that grows along the next `reach` units. */
export const trailing =
  (time: number, from: number, reach: number, swing: number, waves = 0.7) =>
  ([x, y]: Point): Point => {
    const far = Math.max(0, (from - x) / reach);
    return [x, y + swing * far ** 1.5 * Math.sin(2 * Math.PI * (time - waves * far))];
  };

/** A cut stone: a bright table, and facets around it that catch the light by turns. */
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
