import { type Texture, whiteTexture } from './Texture';

/** A picture: a part of a texture, and the size of the transparent edges that were trimmed off. Lengths are in design units. */
export class SpriteFrame {
  /** Texture coordinates, 0 to 1 from the top left. */
  readonly u0: number;
  readonly v0: number;
  readonly u1: number;
  readonly v1: number;

  constructor(
    readonly name: string,
    readonly texture: Texture,
    /** The place on the texture, in its pixels. */
    x: number,
    y: number,
    pixelWidth: number,
    pixelHeight: number,
    /** The size of the visible part. */
    readonly width: number,
    readonly height: number,
    /** The distance from the whole picture's left and top edges to the visible part. */
    readonly left = 0,
    readonly top = 0,
    /** The size of the whole picture, with its transparent edges. */
    readonly fullWidth = width,
    readonly fullHeight = height,
  ) {
    this.u0 = x / texture.width;
    this.v0 = y / texture.height;
    this.u1 = (x + pixelWidth) / texture.width;
    this.v1 = (y + pixelHeight) / texture.height;
  }

  /** Makes a picture of a whole texture. `scale` is how many of its pixels make one design unit. */
  static whole(texture: Texture, scale = 1, name = ''): SpriteFrame {
    const { width, height } = texture;
    return new SpriteFrame(name, texture, 0, 0, width, height, width / scale, height / scale);
  }
}

export const whiteFrame = SpriteFrame.whole(whiteTexture, 1, 'white');
