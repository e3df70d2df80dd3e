import type { TextureSource } from 'pixi.js';
import type { Blend } from '../draw/Pen';

/** Pictures that are drawn with one command: they follow each other, blend alike, and lie on few enough textures. */
export class PictureRun {
  /** Never used twice, so that a texture knows whether it already has its place in this run. */
  stamp = 0;
  blend: Blend = 'normal';
  /** First rectangle, and how many. */
  start = 0;
  count = 0;
  readonly textures: TextureSource[] = [];
}

/** What a frame consists of: pictures, and changes of what may be drawn on. */
export type Command = PictureRun | (() => void);
