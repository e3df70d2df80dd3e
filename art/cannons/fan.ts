import { bentDrawing, type Point } from '../draw';

/** Turns a drawing about (0, 8), the middle of a cannon's housing. */
export function turned(drawing: string, degrees: number) {
  const [sin, cos] = [Math.sin((degrees * Math.PI) / 180), Math.cos((degrees * Math.PI) / 180)];
  return bentDrawing(drawing, ([x, y]): Point => [x * cos - (y - 8) * sin, 8 + x * sin + (y - 8) * cos]);
}

/**
 * Spreads copies of a drawing that points upwards like a fan, from the angle `reach` on the left to the same on the right. The outermost
 * copies are at the back.
 */
export const fan = (count: number, reach: number, drawing: string) =>
  Array.from({ length: count }, (_, i) => (2 * i) / (count - 1) - 1)
    .sort((a, b) => Math.abs(b) - Math.abs(a))
    .map((part) => turned(drawing, part * reach))
    .join('');

/** Puts copies of a drawing in a circle. */
export const circle = (count: number, drawing: string) =>
  Array.from({ length: count }, (_, i) => turned(drawing, (i / count) * 360)).join('');
