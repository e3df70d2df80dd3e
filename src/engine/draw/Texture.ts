/** Pixels that the renderer can show. `gpu` is the renderer's own and nobody else's. */
export class Texture {
  gpu: unknown = null;
  /** On the graphics card it may lie beside others of its kind. Such pictures repeat their edges around them. */
  kind: 'pictures' | 'texts' | null = null;
  /** Raise it after the pixels have changed. */
  version = 0;

  constructor(
    /** An image, a canvas, or RGBA bytes with the colours multiplied by their alpha. */
    public source: TexImageSource | Uint8Array | null,
    readonly width: number,
    readonly height: number,
  ) {}

  /** Set by the renderer; frees what it holds on the graphics card. */
  static release: (texture: Texture) => void = () => {};

  /** Set by the renderer; sends it to the graphics card bit by bit, as its first drawing would hold up a frame otherwise. */
  static send: (texture: Texture) => Promise<void> = async () => {};

  dispose(): void {
    Texture.release(this);
    // Its pixels would stay until the browser tidies up.
    if (this.source && 'close' in this.source) this.source.close();
    this.source = null;
  }
}

/** One white pixel: solid colours are drawn with it. */
export const whiteTexture = new Texture(new Uint8Array([255, 255, 255, 255]), 1, 1);
