import { bounds, shape } from '../draw';
import { cut } from './cut';

interface Link {
  /** Where it is joined to the link before, and where the next one begins, farther left. */
  from: number;
  to: number;
  /** Half as thick as the drawing is at its joint, without the outline; 0 leaves that end as it is drawn. */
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
  /** Half a disc to the right of the joint, on a strip that reaches to the left of it. */
  const end = (r: number, reach: number, high = r) => {
    const [tip, bow] = [from + r, r * 0.5523];
    const round = `C${from + bow} ${-r} ${tip} ${-bow} ${tip} 0C${tip} ${bow} ${from + bow} ${r} ${from} ${r}`;
    return `M${from - reach} ${-high}L${from} ${-high}L${from} ${-r}${round}L${from} ${high}L${from - reach} ${high}Z`;
  };
  const knuckle = half ? shape(end(half + width, 1), ink) : '';
  const part = half ? end(half, from - to, 999) : `M${to} -999L999 -999L999 999L${to} 999Z`;
  return cut(`${room}${knuckle}<g clip-path="url(#link)">${drawing}</g>`, [from, 0]).replace(
    '</defs>',
    `<clipPath id="link"><path d="${part}"/></clipPath></defs>`,
  );
}
