/*
 * Draws the stall for the secret shop's button from back to front: the dark box, the glow clipped
 * to it, the sack, the counter, the awning and the lanterns. `awning` and `sack` stand first
 * because `stall` reads them on load.
 */
import { ball, clipped, down, glow, line, lines, oval, place, shape, smooth } from '../draw';
import { glint, gold, ink, thing } from '../items';
import { text } from '../text';

const awning = [-32, -16, 0, 16, 32]
  .map((x, i) => {
    // Stripes lie 16 apart below and 16 * 0.78 = 12.48 above. They are 16 and 12.6 wide there, so
    // neighbours meet without a gap. The stripe at 32 has its upper middle at 24.96.
    const [top, left, right] = [x * 0.78, x - 8, x + 8];
    const d = `M${top - 6.3} -42L${top + 6.3} -42L${right} -20Q${right} -11 ${x} -11Q${left} -11 ${left} -20Z`;
    return line(d, ink, 7) + shape(d, i % 2 ? down('#ffe9a0', '#f0a82a') : down('#b06af8', '#5a1fb0'));
  })
  .join('');
const sack = smooth('-10,-10 -17,-20 -6,-17 0,-21 6,-17 17,-20 10,-10 23,6 24,20 14,28 -14,28 -24,20 -23,6');

/** A market stall at night, with a mysterious sack in the light of a lantern. */
export const stall =
  thing('-36,-20 -36,-20 36,-20 36,-20 36,38 36,38 -36,38 -36,38', '#3a1a58') +
  clipped('M-33 -18H33V36H-33Z', oval(0, 8, 40, 34, glow('#ffe89a', '#ffb84a90 45%', '#ff8a2a00'))) +
  place(
    0,
    4,
    line(sack, ink, 7) +
      shape(sack, ball('#ffb08a', '#d8502e 50%', '#8a1a20')) +
      lines('M-11 -9Q0 -5 11 -9', [ink, 7], [gold, 3.6]) +
      text('?', { size: 31, y: 9 }, { fill: '#fff6c0', ink: '#5a1408', outline: 0.13 }),
  ) +
  thing('-42,30 -42,30 42,30 42,30 40,43 40,43 -40,43 -40,43', '#c8743a') +
  awning +
  [-1, 1]
    .map((side) =>
      place(
        side * 33,
        -4,
        line('M0 -8L0 -3', ink, 5) +
          oval(0, 5, 8.6, 9.6, ink) +
          oval(0, 5, 6, 7, ball('#fffbe0', '#ffd23e 50%', '#f0801c')) +
          line('M-4 -2.4H4M-4 12.4H4', ink, 3.4),
      ),
    )
    .join('') +
  glint(20, -33, 8);
