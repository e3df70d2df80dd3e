import { clipped, line, type Point, type Points, pointsOf, shape, smooth } from '../draw';

/** Returns a function that moves points from around (0,0) to this place, and turns them clockwise. */
export function laid(x: number, y: number, angle: number) {
  const turn = (angle * Math.PI) / 180;
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  return (points: Points) => pointsOf(points).map(([px, py]): Point => [x + px * cos - py * sin, y + px * sin + py * cos]);
}

interface Plumage {
  /** The colours from the root of the feather to its tip. */
  colours: readonly [root: string, middle: string, tip: string];
  shaft: string;
  ink: string;
  width: number;
  /** The outline of a feather that is 1 long and reaches 1 to both sides. */
  form: Points;
}

/** Returns a function that draws single feathers. Each starts at a place, and its direction is in degrees, clockwise from the right. */
export const feathers =
  ({ colours: [root, middle, tip], shaft, ink, width, form }: Plumage) =>
  (x: number, y: number, angle: number, length: number, half: number) => {
    const lie = laid(x, y, angle);
    const sized = (points: Points) => lie(pointsOf(points).map(([px, py]): Point => [px * length, py * half]));
    const d = smooth(sized(form));
    return (
      line(d, ink, width * 2) +
      shape(d, middle) +
      clipped(
        d,
        shape(smooth(sized('0.7,-1.5 0.56,0 0.72,1.5 1.4,1.5 1.4,-1.5')), tip) +
          shape(smooth(sized('-0.2,-1.5 0.34,-1.5 0.44,0 0.3,1.5 -0.2,1.5')), root) +
          line(smooth(sized('0.05,-0.7 0.35,-0.94 0.8,-0.76'), false), '#ffffff70', width * 1.2),
      ) +
      line(smooth(sized('0.06,0 0.5,-0.06 0.86,0'), false), shaft, width * 0.7)
    );
  };

/** Feathers side by side. `draw` gets the part of the row that lies before the feather, from 0 to 1. */
export const row = (count: number, draw: (part: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i / (count - 1))).join('');
export const mix = (from: number, to: number, part: number) => from + (to - from) * part;
