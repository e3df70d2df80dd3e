import type { Blend } from './Pen';

/** A second copy of a picture in a single colour, such as a shadow or a flash of light. Many nodes may share one. */
export interface Echo {
  /** The distance from the picture, in the directions of the screen, even if the picture is rotated. */
  x: number;
  y: number;
  color: number;
  /** 0 to 1. */
  alpha: number;
  blend: Extract<Blend, 'normal' | 'add'>;
}
