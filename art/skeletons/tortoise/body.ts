import { clipped, dots, edge, line, lines, type Point, shade, shape, slant, smooth, tube } from '../../draw';
import { at } from '../points';
import { gold, ink, piece, scaly, skin, width } from './look';

const claws = (x: number, y: number) =>
  [-34, -6, 22]
    .map((dx) => {
      const d = smooth(at(x + dx, y, '-10,-10 -10,-10 12,-10 12,-10 16,4 12,18 12,18 -2,10'));
      return line(d, ink, 6) + shape(d, slant('#ffffff', '#ffe0a0'));
    })
    .join('');

/** A thick leg that hangs from its hip at (0,0). */
export const pillar =
  piece(smooth('-50,-34 0,-50 48,-32 54,16 46,60 58,92 52,116 0,122 -50,116 -56,92 -46,60 -56,14'), skin, {
    marks:
      dots('-30,10 -8,28 18,8 34,34 -30,46 -4,62 26,62 -24,82 6,90 36,88', '#8a4a2a80', 15) + line('M-60 66Q0 82 60 66', '#8a4a2a90', 5),
  }) + claws(8, 114);

/** The neck between the shell and the head. Its joint is under the shell. */
export const neck = piece(smooth('-40,-56 20,-50 80,-62 120,-62 124,40 80,52 20,62 -40,60'), skin, {
  marks: line('M10 -60Q26 0 8 70M44 -64Q60 0 42 66M78 -70Q94 -6 76 62', '#8a4a2aa0', 6),
});

export const belly = piece(smooth('-196,20 0,8 196,20 188,64 110,92 0,100 -110,92 -188,64'), slant('#ffe9b0', '#e8b068 50%', '#8a4a2a'), {
  marks: line('M-120 0L-110 100M-40 0L-38 110M40 0L38 110M120 0L110 100', '#8a4a2aa0', 5),
});
export const tail = piece(smooth('30,-26 -20,-24 -62,-4 -104,28 -104,28 -60,30 -10,30 30,26'), skin, {
  marks: dots('-10,0 -34,8 10,8', '#8a4a2a80', 12),
});

/** A part of the snake along points with half the width there. Its light belly is on the left or on the right side. */
function snake(along: string, side: number) {
  const ways = along.split(' ').map((part) => part.split(',').map(Number) as [number, number, number]);
  const beside = (part: number) =>
    ways.map(([x, y, r], i): Point => {
      const [fromX, fromY] = ways[i - 1] ?? [x, y];
      const [toX, toY] = ways[i + 1] ?? [x, y];
      const step = (r * part) / (Math.hypot(toX - fromX, toY - fromY) || 1);
      return [x - (toY - fromY) * step, y + (toX - fromX) * step];
    });
  const d = smooth(tube(ways));
  const belly = smooth(beside(0.72 * side), false);
  const spots = beside(-0.22 * side).slice(1, -1);
  return (
    line(d, ink, width * 2) +
    shape(d, scaly) +
    clipped(d, lines(belly, ['#b8762a', 25], ['#ffe48a', 19]) + dots(spots, '#0f6a48', 17) + dots(spots, '#d8ff7a', 8)) +
    shape(d, shade(ink)) +
    edge(d, 'above', width, '#ffffffa0')
  );
}

/** The part of the snake that winds around the shell. */
export const coil = snake(
  '-240,104,8 -228,92,22 -200,72,28 -160,50,30 -116,32,31 -70,18,31 -22,6,31 26,-6,31 74,-20,31 120,-38,30 162,-62,29 196,-92,27 218,-118,20 226,-128,7',
  1,
);
/** The snake's neck, in two parts that a ring holds together. Both begin at (0,0). */
export const serpentLow = snake('60,70,31 30,36,31 0,0,31 -26,-38,31 -44,-78,30 -50,-122,29 -42,-162,28 -36,-178,27', 1);
export const serpentHigh = snake('-8,20,27 0,0,27 14,-34,27 38,-64,26 72,-82,25 106,-86,24 124,-84,23', 1);
export const collar = piece(smooth('-33,-12 -33,-12 0,-20 33,-12 33,-12 35,12 35,12 0,20 -35,12 -35,12'), gold, {
  marks: line('M-40 2Q0 10 40 2', '#a5500c', 4),
});
