import { deep } from '../cannons/parts';
import { down, type Point, picture, polygon, shape } from '../draw';
import type { Limb } from '../skeletons/figure';
import { bolt, lit } from './lightning';

// A band across the sea in the colours of both sides of a duel. The slanting lightning between them marks the border.

const high = 128;
const lean = 44;

/** A part of the band between two borders, each given by its place at the upper and at the lower edge. */
function piece(colour: string, [top0, foot0]: Point, [top1, foot1]: Point): string {
  const strip = (from: number, to: number, paint: string) => {
    const at = (top: number, foot: number, y: number): Point => [top + ((foot - top) * (y + high)) / (2 * high), y];
    return shape(polygon([at(top0, foot0, from), at(top1, foot1, from), at(top1, foot1, to), at(top0, foot0, to)]), paint);
  };
  const [dark, darker] = [deep(colour), deep(deep(colour))];
  const rim = (y: number) =>
    strip(y - 3, y, '#3a1408') + strip(y, y + 9, down('#fff0a0', '#ffc23a', '#c8700f')) + strip(y + 9, y + 12, '#3a1408');
  const field = strip(-high, high, down(darker, `${dark} 20%`, colour, `${dark} 80%`, darker));
  return picture(204, 2 * high + 20, field + rim(-high) + rim(high - 9));
}

/** How many times wider than it is drawn the plain part of each half is shown. */
export const widened = 25.1;

/** One half of the band, on the bone `name`. The game makes its part `nameField` wider. */
export const halfBand = (name: string, on: string, side: -1 | 1, colour: string): Record<string, Limb> => ({
  [name]: { on, at: [0, 0] },
  [`${name}Field`]: { on: name, at: [side * 804, 0], picture: piece(colour, [-30, -30], [30, 30]) },
  [`${name}End`]: {
    on: name,
    at: [0, 0],
    picture: side < 0 ? piece(colour, [-100, -100], [lean, -lean]) : piece(colour, [lean, -lean], [100, 100]),
    depth: 0.1,
  },
});

export const seam = lit(bolt([lean + 8, -high - 24], [-lean - 8, high + 24], 8, 4, 5), 40);
