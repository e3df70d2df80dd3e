import { bentDrawing, type Point } from '../draw';

/** The drawing turned about (0, 8), the middle of a cannon's housing. */
export function turned(drawing: string, degrees: number) {
  const [sin, cos] = [Math.sin((degrees * Math.PI) / 180), Math.cos((degrees * Math.PI) / 180)];
  return bentDrawing(drawing, ([x, y]): Point => [x * cos - (y - 8) * sin, 8 + x * sin + (y - 8) * cos]);
}

/** Like things that point upwards, from this angle on the left to the same on the right; the outermost lie at the back. */
export const fan = (count: number, reach: number, drawing: string) =>
  Array.from({ length: count }, (_, i) => (2 * i) / (count - 1) - 1)
    .sort((a, b) => Math.abs(b) - Math.abs(a))
    .map((part) => turned(drawing, part * reach))
    .join('');

/** Like things all round. */
export const circle = (count: number, drawing: string) =>
  Array.from({ length: count }, (_, i) => turned(drawing, (i / count) * 360)).join('');
