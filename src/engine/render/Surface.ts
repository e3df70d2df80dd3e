import { TextureSource, type WebGLRenderer } from 'pixi.js';

/** Pixels of a surface, from its left and top. */
export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A texture of the graphics card, which pixels are written on. */
export class Surface {
  /** The last run that drew it, and its number there, in the upper half of the bits. */
  stamp = 0;
  place = 0;

  readonly source: TextureSource;

  constructor(
    private readonly pixi: WebGLRenderer,
    readonly width: number,
    readonly height: number,
    /** Smaller copies, that of full size counted, for pictures that are shown smaller. */
    private readonly levels: number,
  ) {
    this.source = new TextureSource({ width, height, mipLevelCount: levels, autoGarbageCollect: false });
  }

  /** In bytes. All smaller copies together take a third of the first. */
  get size(): number {
    return this.width * this.height * 4 * (this.levels > 1 ? 4 / 3 : 1);
  }

  /** Makes an area transparent. */
  clear({ x, y, width, height }: Area): void {
    this.change((gl, texture) => {
      const buffer = this.attach(gl.DRAW_FRAMEBUFFER, texture, 0);
      gl.enable(gl.SCISSOR_TEST);
      gl.scissor(x, y, width, height);
      gl.clearBufferfv(gl.COLOR, 0, [0, 0, 0, 0]);
      gl.disable(gl.SCISSOR_TEST);
      gl.deleteFramebuffer(buffer);
    });
  }

  /** Writes some rows of pixels that lie at (x, y) as a whole. */
  write(pixels: TexImageSource | Uint8Array, { x, y, width }: Area, from: number, rows: number): void {
    this.change((gl, texture) => {
      gl.bindTexture(gl.TEXTURE_2D, texture);
      gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, !(pixels instanceof ImageBitmap || pixels instanceof Uint8Array));
      gl.pixelStorei(gl.UNPACK_SKIP_ROWS, from);
      // Either kind of pixels has a form of its own, with the same arguments.
      gl.texSubImage2D(gl.TEXTURE_2D, 0, x, y + from, width, rows, gl.RGBA, gl.UNSIGNED_BYTE, pixels as TexImageSource);
      gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
    });
  }

  /** Brings an area that was written to the smaller copies. */
  shrink({ x, y, width, height }: Area): void {
    if (this.levels === 1) return;
    this.change((gl, texture) => {
      const edges = (level: number) => {
        const [left, top] = [x >> level, y >> level];
        return [left, top, Math.max(left + 1, (x + width) >> level), Math.max(top + 1, (y + height) >> level)] as const;
      };
      for (let level = 1; level < this.levels; level++) {
        const buffers = [this.attach(gl.READ_FRAMEBUFFER, texture, level - 1), this.attach(gl.DRAW_FRAMEBUFFER, texture, level)];
        gl.blitFramebuffer(...edges(level - 1), ...edges(level), gl.COLOR_BUFFER_BIT, gl.LINEAR);
        for (const buffer of buffers) gl.deleteFramebuffer(buffer);
      }
    });
  }

  private attach(target: number, texture: WebGLTexture, level: number): WebGLFramebuffer {
    const { gl } = this.pixi;
    const buffer = gl.createFramebuffer();
    gl.bindFramebuffer(target, buffer);
    gl.framebufferTexture2D(target, gl.COLOR_ATTACHMENT0, gl.TEXTURE_2D, texture, level);
    return buffer;
  }

  private change(act: (gl: WebGL2RenderingContext, texture: WebGLTexture) => void): void {
    const { pixi } = this;
    act(pixi.gl, pixi.texture.getGlSource(this.source).texture);
    pixi.gl.bindFramebuffer(pixi.gl.FRAMEBUFFER, null);
    // The renderer has to learn that things aren't as it left them.
    pixi.resetState();
  }
}
