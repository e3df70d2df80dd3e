/*
 * Builds the marble, the cartridge and the small outlined piece from which shots are put together,
 * each as a drawing in which later parts cover earlier ones.
 */
import { bentDrawing, oval, smooth } from '../draw';
import { bulge, gold, ink, piece, round } from './parts';

// Parts that several shots share.

export const marble = (r: number, colour: string, marks = '') =>
  oval(0, 0, r + 2.4, r + 2.4, ink) + oval(0, 0, r, r, bulge(colour)) + marks + oval(-r * 0.34, -r * 0.42, r * 0.3, r * 0.2, '#ffffffe0');
/**
 * The gold base is 1 wider than the case on either side, so a cartridge with r = 8 is 18 wide
 * before its outline. Two of them at -11 and 11 leave a gap of 4.
 */
export const cartridge = (x: number, r: number, colour: string) =>
  bentDrawing(
    piece(`M${-r} 12L${-r} -6Q${-r} -18 0 -26Q${r} -18 ${r} -6L${r} 12Z`, round(colour), 2.4) +
      piece(`M${-r - 1} 4L${r + 1} 4L${r + 1} 12L${-r - 1} 12Z`, round(gold), 2.4),
    ([dx, y]) => [x + dx, y],
  );
/**
 * A point given twice in `outline` makes a sharp corner instead of a curve.
 */
export const small = (outline: string, paint: string) => piece(smooth(outline), paint, 2.4);
