import { picture, place } from '../draw';

/** What a sea consists of, from back to front. Every sea has the same. */
export interface Sea {
  /** The water itself. It fills the screen. */
  water: string;
  /** Shapes in the haze, as wide as the water. */
  far: string;
  /** The ground and what stands on it. */
  middle: string;
  /** What grows at the screen's left and right edge, up from its lower corner. */
  left: string;
  right: string;
  /** Light to add over everything behind the fish. */
  rays: string;
  /** One of the many small things that float about. */
  speck: string;
}

/** The edges of a layer as large as the screen; (0,0) is the screen's middle. The widest screen ends 41 before them, so that it can drift. */
export const [side, foot] = [856, 384];

/** Soft things are drawn smaller, and the room shows them so many times larger: they load faster, and stay smooth. */
const wide = (drawing: string, smaller: number) =>
  picture((side * 2) / smaller, (foot * 2) / smaller, place(0, 0, drawing, { scale: 1 / smaller }));

/** Water or rays. */
export const soft = (drawing: string) => wide(drawing, 4);
export const hazy = (drawing: string) => wide(drawing, 3);
/** In the haze nobody misses a fifth of the pixels. */
export const clear = (drawing: string) => wide(drawing, 1).replace('<svg', '<svg data-scale="0.8"');

/** A layer at an edge of the screen; (0,0) is the screen's lower left corner. */
export const left = (drawing: string) => picture(320, 750, drawing, [0, 750]);
/** (0,0) is the screen's lower right corner. */
export const right = (drawing: string) => picture(320, 750, drawing, [320, 750]);
