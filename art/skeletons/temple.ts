/*
 * Draws a pagoda, its light and a flag as picture strings that are built once, when the module
 * loads. The pagoda is stacked from the ground at y 0 upwards, which means towards negative y, and
 * each storey or roof is painted over the top of what carries it. The heights are plain numbers
 * that overlap a little: the first roof peaks at -58 and the second storey stands at -57. Whoever
 * changes one height must therefore move everything above it.
 */
import { ball, down, glow, line, lines, oval, shape, slant, smooth } from '../draw';
import { moulded } from './moulded';
import { at } from './points';

const ink = '#4a1608';
const piece = moulded({ ink, width: 3 });
const gold = slant('#fffbd0', '#ffcf3a 45%', '#c9700f');

/** A roof with raised corners. It reaches `half` to each side, and stands on the height y. */
const roof = (y: number, half: number, high: number) =>
  piece(
    at(
      0,
      y,
      `${-half - 9},-9 ${-half - 9},-9 ${-half * 0.62},${-high * 0.55} ${-half * 0.34},${-high} ${-half * 0.34},${-high} ${half * 0.34},${-high} ${half * 0.34},${-high} ${half * 0.62},${-high * 0.55} ${half + 9},-9 ${half + 9},-9 ${half},3 0,6 ${-half},3`,
    ),
    slant('#b8ffe0', '#26b89a 42%', '#0c5f6a'),
    [-0.66, -0.33, 0, 0.33, 0.66]
      .map((part) => line(`M${part * half * 0.5} ${y - high}L${part * half * 1.2} ${y + 6}`, '#0b4a5460', 3))
      .join(''),
  ) + line(`M${-half - 7} ${y - 7}Q${-half} ${y + 2} 0 ${y + 4}Q${half} ${y + 2} ${half + 7} ${y - 7}`, '#ffd75a', 3.4);

/** A floor between red columns, with lit windows. */
const storey = (y: number, half: number, high: number, windows: readonly number[]) =>
  piece(
    at(0, y, `${-half},0 ${-half},0 ${-half},${-high} ${-half},${-high} ${half},${-high} ${half},${-high} ${half},0 ${half},0`),
    down('#fff0c8', '#f2c07a'),
  ) +
  windows
    .map((x) => {
      // The window scales with its storey: at a height of 30 its sides rise 16.5 and the point of
      // its arch 23.4.
      const d = smooth(at(x, y, `-6,0 -6,0 -6,${-high * 0.55} 0,${-high * 0.78} 6,${-high * 0.55} 6,0 6,0`));
      return line(d, ink, 5) + shape(d, down('#fff8a0', '#ff9a2e'));
    })
    .join('') +
  [-half + 4, half - 4].map((x) => lines(`M${x} ${y}L${x} ${y - high}`, [ink, 9], ['#e8323c', 5])).join('');

/** A pagoda with two floors and a pearl on top, which stands on (0,0). */
export const temple =
  piece('-84,16 -84,16 -72,-2 -72,-2 72,-2 72,-2 84,16 84,16 0,22', gold, line('M-80 8Q0 14 80 8', '#b8560c90', 3)) +
  piece('-56,4 -56,4 -50,-10 -50,-10 50,-10 50,-10 56,4 56,4 0,8', gold) +
  line('M-17 16L-13 -8M17 16L13 -8M-16 10L16 10M-15 4L15 4M-14 -2L14 -2', '#8f430a', 3) +
  storey(-9, 38, 30, [-18, 0, 18]) +
  roof(-36, 50, 22) +
  storey(-57, 23, 22, [-7, 7]) +
  roof(-77, 34, 20) +
  lines('M0 -96L0 -114', [ink, 9], ['#ffcf3a', 4]) +
  oval(0, -120, 11, 11, ink) +
  oval(0, -120, 8, 8, ball('#ffffff', '#ffd0f0 50%', '#e070b8'));

/**
 * The glows are centred on the lower windows and on the pearl at 0,-120, so they must move along
 * with those. Their last colour repeats the one before it at zero opacity, which lets the light
 * fade out without a change of hue.
 */
export const templeLight =
  oval(0, -22, 46, 24, glow('#ffd86090', '#ffb03040 50%', '#ffb03000')) +
  oval(0, -120, 26, 26, glow('#ffd0ffb0', '#ff90e050 45%', '#ff90e000'));

/**
 * The pole stands on 0,0, and the cloth flies to the left from its upper end.
 */
export const flag =
  lines('M0 0L0 -40', [ink, 7], ['#ffcf3a', 3.2]) +
  piece('-2,-38 -20,-40 -34,-34 -46,-38 -40,-28 -46,-18 -32,-18 -18,-22 -2,-18', slant('#ff8a7a', '#e8203c', '#8f0f2c'));
