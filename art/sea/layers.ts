import { picture, place } from '../draw';

/** The layers of a sea, from back to front. Every sea has the same ones. */
export interface Sea {
  /** The water itself, which fills the screen. */
  water: string;
  /** Shapes in the distance, as wide as the water. */
  far: string;
  /** The ground and the things on it. */
  middle: string;
  /** Plants at the screen's left and right edge. They grow upwards from the lower corners. */
  left: string;
  right: string;
  /** Light that is added to everything behind the fish. */
  rays: string;
  /** One of the many small things that float around. */
  speck: string;
}

/**
 * The distances from the middle of the screen, (0,0), to the edges of a layer that fills it. They are 41 more than the widest screen needs,
 * so that the layer can move.
 */
export const [side, foot] = [856, 384];

/** Soft layers are drawn smaller, and the room enlarges them again. So they load faster, and still look good. */
const wide = (drawing: string, smaller: number) =>
  picture((side * 2) / smaller, (foot * 2) / smaller, place(0, 0, drawing, { scale: 1 / smaller }));

/** A layer for water or rays. */
export const soft = (drawing: string) => wide(drawing, 4);
export const hazy = (drawing: string) => wide(drawing, 3);
/** A layer with only 0.8 pixels for each design unit: under water nobody misses the others. */
export const clear = (drawing: string) => wide(drawing, 1).replace('<svg', '<svg data-scale="0.8"');

/** A layer at the left edge of the screen. (0,0) is the screen's lower left corner. */
export const left = (drawing: string) => picture(320, 750, drawing, [0, 750]);
/** A layer at the right edge of the screen. (0,0) is the screen's lower right corner. */
export const right = (drawing: string) => picture(320, 750, drawing, [320, 750]);
