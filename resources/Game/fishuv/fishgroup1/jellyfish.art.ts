/*
 * Draws a jellyfish without the `fish` helper: `swim` makes the whole picture for one moment, and
 * `fitted` and `strip` receive that function. The bell is built once and then bent for each
 * moment, while the arms are computed afresh. Time enters only through sines that repeat after 1,
 * so times 0 and 1 give the same picture and the swim can loop without a jump.
 */
import { bentDrawing, dots, eye, fitted, glow, line, lines, oval, type Point, shape, slant, smooth, solid, strip } from '#art/draw';

const ink = '#3b1466';
const outline = smooth('58,0 50,-24 28,-40 2,-42 -8,-36 -2,-28 -9,-20 -3,-10 -10,0 -3,10 -9,20 -2,28 -8,36 2,42 28,40 50,24');

const bell =
  solid(outline, slant('#ffd6fb', '#e27af0 45%', '#8b3fd6'), ink, 2.6) +
  line('M-3 -28Q20 -26 40 -14M-4 -10Q18 -9 46 -3M-4 10Q18 10 46 5M-3 28Q20 26 40 15', '#ffffff50', 2.4) +
  shape(smooth('8,-35 8,-35 28,-33 44,-19 44,-19 28,-25'), '#ffffffb0') +
  dots('2,-20 4,0 2,20 16,-10 16,22', '#ffd6fb90', 6) +
  eye(31, -6, 8.5, { ink }) +
  oval(28, 10, 8, 5, glow('#ff5fa8b0', '#ff5fa800')) +
  line('M50 6Q47 13 40 11', ink, 2.4);

/** Arms and threads that trail behind. A wave runs along them once in a swim. */
function arm(y: number, length: number, width: number, colour: string, time: number) {
  const points = Array.from({ length: 7 }, (_, i): Point => {
    const far = i / 6;
    // `far` is 0 at the bell and 1 at the tip. The wave's height is therefore 0 where the arm is
    // attached and grows to 7 at its end. `y / 90` shifts the wave, so that neighbouring arms
    // don't move in step.
    return [-2 - far * length, y * (1 - far * 0.25) + 7 * far ** 0.7 * Math.sin(2 * Math.PI * (time + far * 1.1 + y / 90))];
  });
  const d = smooth(points, false);
  return lines(d, [ink, width + 4.6], [colour, width]);
}

/** The bell closes quickly, which pushes the jellyfish forwards, and opens slowly. */
function swim(time: number) {
  // The inner sine makes the phase run 1.5 times as fast around time 0, where the squeeze grows,
  // and half as fast around time 0.5, where it fades.
  const squeeze = Math.sin(2 * Math.PI * time + 0.5 * Math.sin(2 * Math.PI * time));
  // At a full squeeze, x = -10 moves to -13 and x = 40 to 42, so the rim stretches back much more
  // than the front. The height shrinks by a tenth at x = 0 and by less towards the front.
  const pulse = ([x, y]: Point): Point => [x + (x > 0 ? 0.05 : -0.3) * squeeze * Math.abs(x), y * (1 - 0.1 * squeeze * (1 - x / 90))];
  return (
    [-30, -10, 10, 30].map((y, i) => arm(y, 62 + (i % 2) * 10, 2.4, '#8ff0ff', time)).join('') +
    [-20, 0, 20].map((y, i) => arm(y, 44 + (i % 2) * 12, 7, i % 2 ? '#ffb3ec' : '#f58ae0', time)).join('') +
    bentDrawing(bell, pulse)
  );
}

export default strip('jellyfish', 12, fitted(swim));
