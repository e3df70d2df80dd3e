import { bounds, type Point, picture, place } from '../draw';

/** Makes a part of a drawing a skeleton's picture. Its joint is at this point of the drawing. */
export function cut(drawing: string, [x, y]: Point = [0, 0]): string {
  const { left, right, top, bottom } = bounds(drawing);
  // Outlines reach a little beyond the shapes.
  const margin = 6;
  const origin: Point = [x - left + margin, y - top + margin];
  return picture(Math.ceil(right - left + 2 * margin), Math.ceil(bottom - top + 2 * margin), place(-x, -y, drawing), origin);
}

/** The width in which a slice fades at its ends. */
const soft = 16;

/**
 * Makes a slice of a drawing a skeleton's picture: only the part between two places, from left to right, or with `upright` from top to
 * bottom. Each slice is laid over the next one on its left. Where they overlap, the upper one fades in while the lower one is still fully
 * visible, and the lower one fades out underneath. So there is no visible edge where the body bends.
 */
export function slice(drawing: string, joint: Point, from: number, to: number, upright = false): string {
  const origin = joint[upright ? 1 : 0];
  const [start, end] = [from - origin - soft / 2, to - origin + soft * 1.5];
  const length = end - start;
  const stops = [
    [0, 0],
    [soft / length, 1],
    [1 - soft / length, 1],
    [1, 0],
  ].map(([offset, opacity]) => `<stop offset="${offset}" stop-color="#fff" stop-opacity="${opacity}"/>`);
  const whole = 'x="-999" y="-999" width="1998" height="1998"';
  const ends = upright ? `x2="0" y1="${start}" y2="${end}"` : `x1="${start}" x2="${end}"`;
  return cut(drawing, joint)
    .replace(
      '</defs>',
      `<linearGradient id="ends" gradientUnits="userSpaceOnUse" ${ends}>${stops.join('')}</linearGradient><mask id="slice" maskUnits="userSpaceOnUse" ${whole}><rect ${whole} fill="url(#ends)"/></mask></defs><g mask="url(#slice)">`,
    )
    .replace('</svg>', '</g></svg>');
}
