import { bounds, oval, shape } from '../draw';
import { cut } from './cut';

interface Link {
  /** Where it is joined to the link before, and where the next one begins, farther left. */
  from: number;
  to: number;
  /** Half as thick as the drawing is at its joint, without the outline. */
  half: number;
  /** Colour and width of that outline. */
  ink: string;
  width: number;
}

/**
 * One link of a tail or an arm that is drawn stretched out to the left along y = 0. Its joint is round and is to lie
 * under the link before: so the outline stays whole, however far they bend.
 */
export function link(drawing: string, { from, to, half, ink, width }: Link): string {
  // The picture has room for the whole drawing, as parts of it that lie outside can't be clipped; the atlas trims it.
  const { left, right, top, bottom } = bounds(drawing);
  const room = shape(`M${left} ${top}L${right} ${bottom}`, 'none');
  const knuckle = oval(from, 0, half + width, half + width, ink);
  const ends = `<rect x="${to}" y="-999" width="${from - to}" height="1998"/><circle cx="${from}" r="${half}"/>`;
  return cut(`${room}${knuckle}<g clip-path="url(#link)">${drawing}</g>`, [from, 0]).replace(
    '</defs>',
    `<clipPath id="link">${ends}</clipPath></defs>`,
  );
}
