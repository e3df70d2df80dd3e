import type { Blend } from '../draw/Pen';
import type { Surface } from './Surface';

/** Pictures that are drawn with a single command: they follow each other, have the same blend mode, and use few enough textures. */
export class PictureRun {
  blend: Blend = 'normal';
  /** The first rectangle, and the number of rectangles. */
  start = 0;
  count = 0;
  surfaces: readonly Surface[] = [];
}

/** A step of drawing a frame: a run of pictures, or a change of the graphics card's settings. */
export type Command = PictureRun | (() => void);
