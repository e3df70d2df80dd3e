import type { Graphics } from './Graphics';
import { mostTextures } from './shader';

/** An area of a surface, in pixels from its upper left. */
export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A texture on the graphics card. */
export class Surface {
  /** The last list of textures that contained this surface, and its number there, in the upper 16 bits. */
  stamp = 0;
  place = 0;
  /** Created with the first pixels, and null again after `destroy`. */
  texture: WebGLTexture | null = null;

  constructor(
    private readonly graphics: Graphics,
    readonly width: number,
    readonly height: number,
    /**
     * The number of copies, each half as large as the one before, with the full size as the first. They are used for pictures that are
     * shown smaller.
     */
    private readonly levels: number,
  ) {}

  /** The size in bytes. All smaller copies together take a third of the full size. */
  get size(): number {
    return this.width * this.height * 4 * (this.levels > 1 ? 4 / 3 : 1);
  }

  /** Makes an area transparent. */
  clear({ x, y, width, height }: Area): void {
    const { gl } = this.bind();
    const buffer = this.attach(gl.DRAW_FRAMEBUFFER, 0);
    gl.enable(gl.SCISSOR_TEST);
    gl.scissor(x, y, width, height);
    gl.clearBufferfv(gl.COLOR, 0, [0, 0, 0, 0]);
    gl.disable(gl.SCISSOR_TEST);
    gl.deleteFramebuffer(buffer);
  }

  /** Runs `draw`, which then draws on this surface instead of the screen. */
  drawOn(draw: () => void): void {
    const { gl } = this.graphics;
    const buffer = this.attach(gl.FRAMEBUFFER, 0);
    const mask = gl.createRenderbuffer();
    gl.bindRenderbuffer(gl.RENDERBUFFER, mask);
    gl.renderbufferStorage(gl.RENDERBUFFER, gl.STENCIL_INDEX8, this.width, this.height);
    gl.framebufferRenderbuffer(gl.FRAMEBUFFER, gl.STENCIL_ATTACHMENT, gl.RENDERBUFFER, mask);
    draw();
    gl.deleteRenderbuffer(mask);
    gl.deleteFramebuffer(buffer);
  }

  /** Writes some rows of a picture. (x, y) is the place of the whole picture. */
  write(pixels: TexImageSource | Uint8Array, { x, y, width }: Area, from: number, rows: number): void {
    const { gl } = this.bind();
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, !(pixels instanceof ImageBitmap || pixels instanceof Uint8Array));
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, from);
    // There are two versions of this call, one for each type of pixels. Their arguments are the same.
    gl.texSubImage2D(gl.TEXTURE_2D, 0, x, y + from, width, rows, gl.RGBA, gl.UNSIGNED_BYTE, pixels as TexImageSource);
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
  }

  /** Copies an area of another surface to an area of the same size. */
  copy(from: Surface, { x, y, width, height }: Area, to: Area): void {
    this.copyLevel(from, 0, { x, y, width, height }, to);
    this.shrink(to);
  }

  /** Copies an area from one of another surface's smaller copies. */
  copyLevel(from: Surface, level: number, { x, y, width, height }: Area, to: Area): void {
    const { gl } = this.graphics;
    const buffers = [from.attach(gl.READ_FRAMEBUFFER, level), this.attach(gl.DRAW_FRAMEBUFFER, 0)];
    const [left, top, across, down] = [x >> level, y >> level, width >> level, height >> level] as const;
    const target = [to.x, to.y, to.x + across, to.y + down] as const;
    gl.blitFramebuffer(left, top, left + across, top + down, ...target, gl.COLOR_BUFFER_BIT, gl.NEAREST);
    for (const buffer of buffers) gl.deleteFramebuffer(buffer);
  }

  /** Updates the smaller copies of an area that was written. */
  shrink({ x, y, width, height }: Area): void {
    if (this.levels === 1) return;
    const { gl } = this.bind();
    const edges = (level: number) => {
      const [left, top] = [x >> level, y >> level];
      return [left, top, Math.max(left + 1, (x + width) >> level), Math.max(top + 1, (y + height) >> level)] as const;
    };
    for (let level = 1; level < this.levels; level++) {
      const buffers = [this.attach(gl.READ_FRAMEBUFFER, level - 1), this.attach(gl.DRAW_FRAMEBUFFER, level)];
      gl.blitFramebuffer(...edges(level - 1), ...edges(level), gl.COLOR_BUFFER_BIT, gl.LINEAR);
      for (const buffer of buffers) gl.deleteFramebuffer(buffer);
    }
  }

  destroy(): void {
    this.graphics.gl.deleteTexture(this.texture);
    this.texture = null;
  }

  private bind(): Graphics {
    const { gl } = this.graphics;
    // Uses a slot after those from which pictures are drawn, so that these stay bound.
    gl.activeTexture(gl.TEXTURE0 + mostTextures);
    if (!this.texture) {
      this.texture = gl.createTexture();
      gl.bindTexture(gl.TEXTURE_2D, this.texture);
      gl.texStorage2D(gl.TEXTURE_2D, this.levels, gl.RGBA8, this.width, this.height);
      gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_MIN_FILTER, this.levels > 1 ? gl.LINEAR_MIPMAP_LINEAR : gl.LINEAR);
      gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_WRAP_S, gl.CLAMP_TO_EDGE);
      gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_WRAP_T, gl.CLAMP_TO_EDGE);
    } else gl.bindTexture(gl.TEXTURE_2D, this.texture);
    return this.graphics;
  }

  private attach(target: number, level: number): WebGLFramebuffer {
    const { gl } = this.graphics;
    const buffer = gl.createFramebuffer();
    gl.bindFramebuffer(target, buffer);
    gl.framebufferTexture2D(target, gl.COLOR_ATTACHMENT0, gl.TEXTURE_2D, this.texture, level);
    return buffer;
  }
}
