import { ball, bent, line, oval, shape } from './draw';
import { ink } from './items';

/** The outline of a heart that reaches `size` up and down from (0,0). */
export const heart = (size: number) =>
  bent('M0 1C-1.5-.1 -1.2-1.05 -.56-1C-.2-1 0-.66 0-.44C0-.66 .2-1 .56-1C1.2-1.05 1.5-.1 0 1Z', ([x, y]) => [x * size, y * size]);

/** A glossy red heart. */
export const love = (size: number) =>
  line(heart(size), ink, 7) +
  shape(heart(size), ball('#ffd0dc', '#ff3a6a 50%', '#b80a3a')) +
  oval(-size * 0.46, -size * 0.46, size * 0.24, size * 0.18, '#ffffff');
