import { TextureSource, type WebGLRenderer } from 'pixi.js';
import { Surface } from './Surface';

/** Cells across and down. Which ones of a row are taken stands in the bits of one number. */
const cells = 32;

interface Cells {
  /** Pixels on a side. */
  size: number;
  /** Smaller copies, that of full size counted, for pictures that are shown smaller. A cell has at least a pixel on each. */
  levels: number;
  /** Pixels left free around each picture, for those without borders of their own. */
  margin: number;
}

/** Cells of a sheet. */
export interface Place {
  x: number;
  y: number;
  across: number;
  down: number;
}

/** A texture of the graphics card that many pictures share, so that all of them are drawn with one command. */
export class Sheet {
  readonly surface: Surface;
  private readonly rows = new Int32Array(cells);

  constructor(
    private readonly pixi: WebGLRenderer,
    private readonly cell: Cells,
  ) {
    const side = cells * cell.size;
    this.surface = new Surface(new TextureSource({ width: side, height: side, mipLevelCount: cell.levels, autoGarbageCollect: false }));
  }

  get isEmpty(): boolean {
    return this.rows.every((row) => row === 0);
  }

  /** Takes the first free place for so many pixels; null when there is none. */
  take(width: number, height: number): Place | null {
    const { size, margin } = this.cell;
    const across = Math.ceil((width + 2 * margin) / size);
    const down = Math.ceil((height + 2 * margin) / size);
    for (let y = 0; y + down <= cells; y++) {
      for (let x = 0; x + across <= cells; x++) {
        const place = { x, y, across, down };
        const bits = bitsOf(place);
        if (this.rows.subarray(y, y + down).some((row) => (row & bits) !== 0)) continue;
        for (let row = y; row < y + down; row++) (this.rows[row] as number) |= bits;
        return place;
      }
    }
    return null;
  }

  free(place: Place): void {
    for (let row = place.y; row < place.y + place.down; row++) (this.rows[row] as number) &= ~bitsOf(place);
  }

  /** Where pixels on a place begin, and how large they are, as parts of the sheet. */
  partOf({ x, y }: Place, width: number, height: number) {
    const { size, margin } = this.cell;
    const side = cells * size;
    return { u: (x * size + margin) / side, v: (y * size + margin) / side, width: width / side, height: height / side };
  }

  /** Puts pixels on a place, in all sizes, and nothing around them. */
  write({ x, y, across, down }: Place, pixels: TexImageSource): void {
    const { pixi, cell } = this;
    const { gl } = pixi;
    const { texture } = pixi.texture.getGlSource(this.surface.source);
    const [from, to] = [gl.createFramebuffer(), gl.createFramebuffer()];
    const attach = (target: number, buffer: WebGLFramebuffer, level: number) => {
      gl.bindFramebuffer(target, buffer);
      gl.framebufferTexture2D(target, gl.COLOR_ATTACHMENT0, gl.TEXTURE_2D, texture, level);
    };
    attach(gl.DRAW_FRAMEBUFFER, to, 0);
    gl.enable(gl.SCISSOR_TEST);
    gl.scissor(x * cell.size, y * cell.size, across * cell.size, down * cell.size);
    gl.clearBufferfv(gl.COLOR, 0, [0, 0, 0, 0]);
    gl.disable(gl.SCISSOR_TEST);
    gl.bindTexture(gl.TEXTURE_2D, texture);
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, !(pixels instanceof ImageBitmap));
    gl.texSubImage2D(gl.TEXTURE_2D, 0, x * cell.size + cell.margin, y * cell.size + cell.margin, gl.RGBA, gl.UNSIGNED_BYTE, pixels);
    for (let level = 1; level < cell.levels; level++) {
      attach(gl.READ_FRAMEBUFFER, from, level - 1);
      attach(gl.DRAW_FRAMEBUFFER, to, level);
      const area = (size: number) => [x * size, y * size, (x + across) * size, (y + down) * size] as const;
      gl.blitFramebuffer(...area(cell.size >> (level - 1)), ...area(cell.size >> level), gl.COLOR_BUFFER_BIT, gl.LINEAR);
    }
    gl.bindFramebuffer(gl.FRAMEBUFFER, null);
    gl.deleteFramebuffer(from);
    gl.deleteFramebuffer(to);
    // The renderer has to learn that things aren't as it left them.
    pixi.resetState();
  }
}

const bitsOf = ({ x, across }: Place) => (across === cells ? -1 : (1 << across) - 1) << x;
