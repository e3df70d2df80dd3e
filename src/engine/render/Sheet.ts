import type { Graphics } from './Graphics';
import { type Area, Surface } from './Surface';

/** Cells across and down. Which ones of a row are taken stands in the bits of one number. */
const cells = 32;

/** A surface that many pictures share, so that all of them are drawn with one command. */
export class Sheet extends Surface {
  private readonly rows = new Int32Array(cells);

  constructor(
    graphics: Graphics,
    /** Pixels on a side of a cell; each smaller copy of it has at least one. */
    private readonly cell: number,
    levels: number,
  ) {
    super(graphics, cells * cell, cells * cell, levels);
  }

  get isEmpty(): boolean {
    return this.rows.every((row) => row === 0);
  }

  /** Takes the first free place for so many pixels; null when there is none. */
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
        return { x: x * cell, y: y * cell, width: across * cell, height: down * cell };
      }
    }
    return null;
  }

  free({ x, y, width, height }: Area): void {
    const { cell, rows } = this;
    const bits = bitsOf(x / cell, width / cell);
    for (let row = y / cell; row < (y + height) / cell; row++) (rows[row] as number) &= ~bits;
  }
}

const bitsOf = (x: number, across: number) => (across === cells ? -1 : (1 << across) - 1) << x;
