import type { Node } from '../Node';

/** Pixels that the renderer can show. `gpu` is the renderer's own and nobody else's. */
export class Texture {
  gpu: unknown = null;
  /** On the graphics card it may lie beside others of its kind. Such pictures repeat their edges around them. */
  kind: 'pictures' | 'texts' | null = null;
  /** Raise it after the pixels have changed. */
  version = 0;
  /** Brings the pixels anew. With it, they are held only until the graphics card has them. */
  reload: (() => Promise<ImageBitmap>) | null = null;
  /** Paints the pixels when the graphics card needs them, in place of a source that would lie in memory all the time. */
  paint: (() => TexImageSource | null) | null = null;

  constructor(
    /** An image, a canvas, or RGBA bytes with the colours multiplied by their alpha. */
    public source: TexImageSource | Uint8Array | null,
    readonly width: number,
    readonly height: number,
  ) {}

  /** It has left the graphics card, and has to be fetched anew. */
  get isAway(): boolean {
    return this.reload !== null && this.gpu === null && this.source === null;
  }

  /** Set by the renderer; frees what it holds on the graphics card. */
  static release: (texture: Texture) => void = () => {};

  /** Set by the renderer; sends it to the graphics card bit by bit, as its first drawing would hold up a frame otherwise. */
  static send: (texture: Texture) => Promise<void> = async () => {};

  /** Set by the renderer: something that should be seen is still on its way to the graphics card. */
  static isMissed: () => boolean = () => false;

  /** Set by the renderer: how a part of the scene looks now, as a picture of the whole screen. */
  static portray: (node: Node) => Texture | null = () => null;

  dispose(): void {
    Texture.release(this);
    this.reload = null;
    this.letGo();
  }

  /** Forgets the pixels. They would stay until the browser tidies up. */
  letGo(): void {
    if (this.source && 'close' in this.source) this.source.close();
    this.source = null;
  }
}

/** One white pixel: solid colours are drawn with it. */
export const whiteTexture = new Texture(new Uint8Array([255, 255, 255, 255]), 1, 1);
