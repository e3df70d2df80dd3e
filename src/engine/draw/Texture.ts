import type { Node } from '../Node';

/** Pixels that the renderer can show. Only the renderer uses `gpu`. */
export class Texture {
  gpu: unknown = null;
  /** Textures of the same kind may share a larger one on the graphics card. Such pictures repeat their edges around them. */
  kind: 'pictures' | 'texts' | null = null;
  /** Raise it after a change of the pixels, so that they are sent to the graphics card again. */
  version = 0;
  /** Loads the pixels again. With it, they are kept in memory only until the graphics card has them. */
  reload: (() => Promise<ImageBitmap | HTMLImageElement>) | null = null;
  /** Paints the pixels when the graphics card needs them, so that no source has to stay in memory. */
  paint: (() => TexImageSource | null) | null = null;

  constructor(
    /** An image, a canvas, or RGBA bytes whose colours are multiplied by their alpha. */
    public source: TexImageSource | Uint8Array | null,
    readonly width: number,
    readonly height: number,
  ) {}

  /** Whether the texture was removed from the graphics card and has to be loaded again. */
  get isAway(): boolean {
    return this.reload !== null && this.gpu === null && this.source === null;
  }

  /** Set by the renderer. Frees the memory that the texture uses on the graphics card. */
  static release: (texture: Texture) => void = () => {};

  /** Set by the renderer. Sends the texture to the graphics card in small pieces; sending it at its first drawing would hold up a frame. */
  static send: (texture: Texture) => Promise<void> = async () => {};

  /** Set by the renderer. Whether a picture reaches the graphics card. Some browsers refuse those that a worker has decoded. */
  static accepts: (picture: ImageBitmap) => boolean = () => true;

  /** Set by the renderer. Whether something that should be visible is still on its way to the graphics card. */
  static isMissed: () => boolean = () => false;

  /** Set by the renderer. Returns a part of the scene as it looks now, as a picture of the whole screen. */
  static portray: (node: Node) => Texture | null = () => null;

  dispose(): void {
    this.reload = null;
    Texture.release(this);
    this.letGo();
  }

  /** Forgets the pixels. Without `close`, they would stay in memory until the browser collects its garbage. */
  letGo(): void {
    if (this.source && 'close' in this.source) this.source.close();
    this.source = null;
  }
}

/** One white pixel, for drawing solid colours. */
export const whiteTexture = new Texture(new Uint8Array([255, 255, 255, 255]), 1, 1);
