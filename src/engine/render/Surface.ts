import type { TextureSource } from 'pixi.js';

/** A texture of the graphics card: one picture's or text's own, or one that many share. */
export class Surface {
  /** The last run that drew it, and its number there, in the upper half of the bits. */
  stamp = 0;
  place = 0;

  constructor(readonly source: TextureSource) {}
}
