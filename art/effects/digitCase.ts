/*
 * Draws the empty case for a row of digits as one SVG string, sized from the places of its
 * windows. A single helper makes the outlines of both the case and the windows, and each layer is
 * a slightly larger or smaller copy of the same outline, painted from back to front.
 */
import { deep } from '../cannons/parts';
import { ball, blend, down, line, onBothSides, oval, type Point, polygon, shape } from '../draw';
import { ink } from '../items';

/**
 * Returns a rectangle with round corners, where half and high are half its size. Each corner is
 * six points, 18 degrees apart, and the straight sides arise between the corners. The corner may
 * not exceed half or high, or the outline crosses itself.
 */
const rounded = (x: number, y: number, half: number, high: number, corner: number) => {
  const arc = (cx: number, cy: number, from: number) =>
    Array.from({ length: 6 }, (_, i): Point => {
      // Angle 0 is above and 90 is to the right, so the corners follow each other clockwise from
      // the top right.
      const turn = ((from + i * 18) * Math.PI) / 180;
      return [cx + Math.sin(turn) * corner, cy - Math.cos(turn) * corner];
    });
  const [a, b] = [half - corner, high - corner];
  return polygon([...arc(x + a, y - b, 0), ...arc(x + a, y + b, 90), ...arc(x - a, y + b, 180), ...arc(x - a, y - b, 270)]);
};

interface Case {
  /** The middles of the windows, and half their width. */
  windows: readonly number[];
  /**
   * Both half and high should be at least 10, since the innermost window outline is 2 smaller and
   * has corners of 8.
   */
  half: number;
  high: number;
  colour: string;
}

/** A golden case with windows for rolling digits. (0,0) is the middle of the row. */
export function digitCase({ windows, half, high, colour }: Case): string {
  // The list must not be empty, as the minimum of nothing is Infinity. Windows at -60, 0 and 60
  // with half 26 give middle 0 and wide 60 + 26 + 18 = 104.
  const [left, right] = [Math.min(...windows), Math.max(...windows)];
  const middle = (left + right) / 2;
  const wide = (right - left) / 2 + half + 18;
  const box = (more: number) => rounded(middle, 0, wide + more, high + 18 + more, 24 + more * 0.6);
  // The knobs at both ends are mirrored about x = 0, so a group moves them to the middle of a row
  // that is off centre.
  return (
    line(box(6), ink, 9) +
    shape(box(6), down('#fffbd0', '#ffd23e 35%', '#c8780f 80%', '#ffc84a')) +
    shape(box(-3), ink) +
    shape(box(-6), down(blend(colour, '#ffffff', 0.35), `${colour} 45%`, deep(colour))) +
    windows
      .map(
        (x) =>
          shape(rounded(x, 0, half + 4, high + 4, 13), ink) +
          shape(rounded(x, 0, half + 1.4, high + 1.4, 11), '#ffd24a') +
          shape(rounded(x, 0, half - 2, high - 2, 8), down('#3a2a5a', '#0c0824 30%', '#0c0824 70%', '#3a2a5a')),
      )
      .join('') +
    `<g transform="translate(${middle} 0)">${onBothSides(oval(wide + 2, 0, 12, 12, ink) + oval(wide + 2, 0, 8.6, 8.6, ball('#ffffff', '#ffc8e8 50%', '#c070b8')))}</g>` +
    line(`M${middle - wide + 24} ${-high - 12}L${middle + wide * 0.3} ${-high - 12}`, '#ffffff70', 5)
  );
}
