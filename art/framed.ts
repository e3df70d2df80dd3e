import { clipped, line, picture } from './draw';
import { board } from './hud';
import { gold, ink } from './items';

/** A painting in a thin golden frame, for a page. (0,0) is its middle. */
export const framed = (wide: number, high: number, painting: string) =>
  picture(
    wide,
    high,
    line(board(wide - 8, high - 8, 18), ink, 7) +
      clipped(board(wide - 8, high - 8, 18), painting) +
      line(board(wide - 8, high - 8, 18), gold, 3.6) +
      line(board(wide - 13, high - 13, 15), `${ink}70`, 1.6),
  );
