import { bounds, clipped, down, edge, line, type Points, pair, palette, shade, shape, smooth } from '../draw';

export interface Trunk {
  /** The outline, from the nose along the back to the tail and back along the belly. */
  outline: Points;
  paint: string;
  ink: string;
  width: number;
  /** The upper edge of the light belly, from the nose to the tail. */
  belly?: Points;
  bellyPaint?: string;
  /** Stripes, scales and plates, cut off at the edge. */
  marks?: string;
  /** The light along the back: its upper and its lower edge, from the head to the tail. */
  gloss?: Points;
  rim?: string;
  /** The colour of the shade below right, if the outline's colour would look dirty on a light belly. */
  dusk?: string;
}

/** A long body in the common look, lit from above left. */
export function trunk({ outline, paint, ink, width, belly, bellyPaint, marks = '', gloss, rim, dusk = ink }: Trunk) {
  const d = smooth(outline);
  const { left, right, bottom } = bounds(shape(d, paint));
  const light = belly ? `${smooth(belly, false)}L${pair([left, bottom])}L${pair([right, bottom])}Z` : '';
  return (
    line(d, ink, width * 2) +
    shape(d, paint) +
    (belly ? clipped(d, shape(light, bellyPaint ?? '#fff') + line(light, `${ink}30`, 3)) : '') +
    clipped(d, marks) +
    shape(d, shade(dusk)) +
    edge(d, 'below', width * 1.4, `${rim ?? palette.rim}c0`) +
    (gloss ? shape(smooth(gloss), down('#ffffffb0', '#ffffff18')) : '')
  );
}
