import type { Graphics } from './Graphics';
import { type Area, Surface } from './Surface';

/** The number of cells across and down. Each row is a number whose bits say which cells are taken. */
const cells = 32;

/** A surface that many pictures share, so that all of them can be drawn with one command. */
export class Sheet extends Surface {
  /** The number of cells that are taken. */
  used = 0;
  private readonly rows = new Int32Array(cells);

  constructor(
    graphics: Graphics,
    /**
     * The length of a cell's side in pixels. It is large enough that even in the smallest copy of the sheet, each cell has a pixel of its
     * own.
     */
    private readonly cell: number,
    levels: number,
  ) {
    super(graphics, cells * cell, cells * cell, levels);
  }

  /** The part of the sheet that is free, 0 to 1. */
  get gaps(): number {
    return 1 - this.used / cells ** 2;
  }

  /** Reserves the first free area for this many pixels. Returns null if there is none. */
  take(width: number, height: number): Area | null {
    const { cell, rows } = this;
    const across = Math.ceil(width / cell);
    const down = Math.ceil(height / cell);
    for (let y = 0; y + down <= cells; y++) {
      for (let x = 0; x + across <= cells; x++) {
        const bits = bitsOf(x, across);
        let row = y;
        while (row < y + down && ((rows[row] as number) & bits) === 0) row++;
        if (row < y + down) continue;
        for (row = y; row < y + down; row++) (rows[row] as number) |= bits;
        this.used += across * down;
        return { x: x * cell, y: y * cell, width: across * cell, height: down * cell };
      }
    }
    return null;
  }

  free({ x, y, width, height }: Area): void {
    const { cell, rows } = this;
    const bits = bitsOf(x / cell, width / cell);
    for (let row = y / cell; row < (y + height) / cell; row++) (rows[row] as number) &= ~bits;
    this.used -= (width * height) / cell ** 2;
  }
}

const bitsOf = (x: number, across: number) => (across === cells ? -1 : (1 << across) - 1) << x;
