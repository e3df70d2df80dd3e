import type { TextureSource } from 'pixi.js';
import type { Blend } from '../draw/Pen';

/** Pictures that are drawn with one command: they follow each other, blend alike, and lie on few enough textures. */
export class PictureRun {
  blend: Blend = 'normal';
  /** First rectangle, and how many. */
  start = 0;
  count = 0;
  textures: readonly TextureSource[] = [];
}

/** What a frame consists of: pictures, and changes of what may be drawn on. */
export type Command = PictureRun | (() => void);
