import { bounds, shape } from '../draw';
import { cut } from './cut';

interface Link {
  /** The place where the link is joined to the one before, and the place farther left where the next one begins. */
  from: number;
  to: number;
  /** Half the thickness of the drawing at the joint, without the outline. With 0, that end stays as it is drawn. */
  half: number;
  /** The colour and the width of the outline. */
  ink: string;
  width: number;
}

/**
 * One link of a tail or an arm, which is drawn stretched out to the left along y = 0. Its joint is round and is put behind the link before.
 * So the outline has no gaps, however far the links bend.
 */
export function link(drawing: string, { from, to, half, ink, width }: Link): string {
  // The picture has room for the whole drawing, because parts outside of a picture can't be clipped. The atlas cuts the empty space off.
  const { left, right, top, bottom } = bounds(drawing);
  const room = shape(`M${left} ${top}L${right} ${bottom}`, 'none');
  /** A half circle to the right of the joint, on a strip that reaches to its left. */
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
