import type { Blend } from '../draw/Pen';
import type { Surface } from './Surface';

/** Pictures that are drawn with one command: they follow each other, blend alike, and lie on few enough surfaces. */
export class PictureRun {
  blend: Blend = 'normal';
  /** First rectangle, and how many. */
  start = 0;
  count = 0;
  surfaces: readonly Surface[] = [];
}

/** What a frame consists of: pictures, and changes of what may be drawn on. */
export type Command = PictureRun | (() => void);
