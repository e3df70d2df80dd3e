import type { BoneTracks, Key } from '#engine/animation/SkeletonSource';
import { bounds, type Point, type Points, picture, place, pointsOf } from '../draw';
import { thousandth } from '../rounding';
import { linked } from './chain';
import type { Limb } from './figure';

interface Serpent {
  /** The drawing, which lies flat to the left of its joint at (0,0). */
  drawing?: string;
  /** The name of another serpent whose pictures are used. */
  like?: string;
  sections: number;
  /** The length of one section. */
  step: number;
  /** Returns half the thickness at the joint of a section. */
  half: (section: number) => number;
  /** The line that the serpent follows at rest, from its joint on. Its points are those of the whole figure. */
  along: Points;
  on: string;
  /** The depth of the first section. The others are behind it, or in front of it with a negative `sink`. */
  depth: number;
  sink?: number;
}

/** Something long that follows a line and bends, such as a dragon's body. Its drawing is cut into sections on a chain of bones. */
export function serpent(
  name: string,
  { drawing = '', like, sections, step, half, along, on, depth, sink = 0.01 }: Serpent,
): Record<string, Limb> {
  const line = walked(pointsOf(along), step, sections);
  // The drawing runs to the left, so a section points away from the next one.
  const headings = line.slice(1).map(([x, y], i) => (Math.atan2(y - (line[i]?.[1] ?? 0), (line[i]?.[0] ?? 0) - x) * 180) / Math.PI);
  return linked(name, {
    root: { on, at: line[0] as Point, angle: headings[0] ?? 0 },
    joints: Array.from({ length: sections }, (_, i) => -i * step),
    curl: headings.slice(1).map((heading, i) => ((heading - (headings[i] ?? 0) + 540) % 360) - 180),
    depth,
    sink,
    look: (i) =>
      like
        ? { like: `${like}${i}` }
        : { picture: section(drawing, -i * step, i === sections - 1 ? 999 : step, i === 0 ? 999 : half(i) + outline) },
  });
}

/** How far a section fades in over the next one. */
const soft = 8;
/** How far outlines reach beyond the shapes. */
const outline = 5;

/**
 * The part of the drawing to the left of its joint at `x`. Its other end is round and is put behind the section before, so that a bend has
 * no gap.
 */
function section(drawing: string, x: number, long: number, round: number): string {
  const box = bounds(drawing);
  const [left, right, top] = [box.left - outline, box.right + outline, box.top - outline];
  const [start, end] = [Math.max(x - long - soft / 2, left), Math.min(x + round, right)];
  const high = Math.ceil(box.bottom + outline - top);
  const ends = `<linearGradient id="ends" gradientUnits="userSpaceOnUse" x1="${start}" x2="${start + soft}"><stop stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#fff"/></linearGradient>`;
  const area = (to: number) => `x="${start}" y="${top}" width="${to - start}" height="${high}"`;
  const cap = `<circle cx="${x}" r="${round}" fill="#fff"/>`;
  const mask = `<mask id="section" maskUnits="userSpaceOnUse" ${area(end)}>${cap}<rect ${area(x)} fill="url(#ends)"/></mask>`;
  // The drawing library loses clipped marks in a picture that is much narrower than the whole drawing. The empty space is cut off later.
  const wide = Math.ceil(Math.max(end - start, (right - left) * 0.65));
  const origin: Point = [x - (start + end - wide) / 2, -top];
  return picture(wide, high, place(-x, 0, `<g mask="url(#section)">${drawing}</g>`), origin).replace('</defs>', `${ends}${mask}</defs>`);
}

interface Ripple {
  beats?: number;
  /** The number of waves on the chain at the same time. */
  waves?: number;
  lag?: number;
  /** Returns an additional bend of a section at a moment, in degrees. */
  bend?: (time: number, section: number) => number;
}

/** A wave that runs from the joint to the end. It grows on its way, up to `size` degrees for each section. */
export function ripple(
  name: string,
  sections: number,
  duration: number,
  size: number,
  { beats = 1, waves = 0.8, lag = 0, bend }: Ripple = {},
): Record<string, BoneTracks> {
  const keys = Math.ceil(bend ? duration * 20 : 12 * beats);
  return Object.fromEntries(
    Array.from({ length: sections }, (_, i) => {
      const [grown, late] = [0.35 + (0.65 * i) / sections, lag + (waves * i) / sections];
      const angle = Array.from({ length: keys + 1 }, (_, k): Key => {
        const time = (duration * k) / keys;
        const swing = size * grown * Math.sin(2 * Math.PI * ((beats * k) / keys - late));
        return [thousandth(time), thousandth(swing + (bend?.(time, i) ?? 0))];
      });
      return [`${name}${i}`, { angle }];
    }),
  );
}

/** Points at equal distances on a smooth line through the given points. */
function walked(through: readonly Point[], step: number, steps: number): Point[] {
  const fine: Point[] = [];
  for (let i = 0; i < through.length - 1; i++) {
    const at = (k: number) => through[Math.max(0, Math.min(through.length - 1, k))] as Point;
    const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    for (let k = 0; k < 24; k++) {
      const t = k / 24;
      const mix = (n: 0 | 1) =>
        0.5 *
        (2 * b[n] + (c[n] - a[n]) * t + (2 * a[n] - 5 * b[n] + 4 * c[n] - d[n]) * t ** 2 + (3 * b[n] - a[n] - 3 * c[n] + d[n]) * t ** 3);
      fine.push([mix(0), mix(1)]);
    }
  }
  const line: Point[] = [fine[0] as Point];
  for (const point of fine) {
    let from = line[line.length - 1] as Point;
    let rest = Math.hypot(point[0] - from[0], point[1] - from[1]);
    while (rest >= step) {
      from = [from[0] + ((point[0] - from[0]) * step) / rest, from[1] + ((point[1] - from[1]) * step) / rest];
      line.push(from);
      rest -= step;
    }
  }
  // Beyond its end, the line goes straight on.
  while (line.length <= steps) {
    const [[x0, y0], [x1, y1]] = line.slice(-2) as [Point, Point];
    line.push([2 * x1 - x0, 2 * y1 - y0]);
  }
  return line;
}
