import { deep } from '../cannons/parts';
import { ball, blend, clipped, down, line, lines, oval, place, polygon, shape, slant, smooth } from '../draw';
import { plate, tail } from '../festive';
import { ink, thing } from '../items';
import { symmetric } from '../skeletons/points';

/** The colours of the two sides of a duel, and of the prize. */
export const sides = { left: '#2a7cf4', right: '#ee3038', prize: '#7a2ad0' } as const;

const rim = symmetric('0,-104 0,-104 -34,-86 -62,-86 -84,-98 -84,-98 -90,-30 -76,34 -44,78 0,106');
const field = symmetric('0,-84 0,-84 -32,-70 -58,-70 -70,-76 -70,-76 -74,-26 -62,26 -36,62 0,84');
const water = 'M-90 22Q-66 -6 -40 22Q-16 46 8 22Q32 -4 56 22Q76 42 92 26L92 110L-90 110Z';
const fire = 'M-90 110L-90 40Q-74 36 -66 8Q-50 40 -38 24Q-24 -2 -30 -34Q2 -12 6 22Q18 18 22 -4Q42 18 40 46Q58 40 66 14Q72 50 92 46L92 110Z';

/** A shield, 180 wide and 210 high. The left one stands for water, the right one for fire. */
export function shield(side: 'left' | 'right') {
  const colour = sides[side];
  const mark = side === 'left' ? water : fire;
  return (
    thing(rim, '#ffc23a', 5) +
    shape(smooth(field), ink) +
    place(
      0,
      0,
      shape(smooth(field), slant(blend(colour, '#ffffff', 0.5), `${colour} 45%`, deep(colour))) +
        clipped(
          smooth(field),
          line(mark, `${ink}80`, 9) +
            shape(mark, down(blend(colour, '#ffffff', 0.75), colour)) +
            shape('M-80 -90L10 -90L-60 100L-100 100Z', '#ffffff26'),
        ),
      { scale: 0.94 },
    ) +
    [
      [-76, -78],
      [76, -78],
      [-70, 24],
      [70, 24],
      [0, 92],
    ]
      .map(([x = 0, y = 0]) => oval(x, y, 7, 7, ink) + oval(x, y, 4.6, 4.6, '#fff2b0'))
      .join('')
  );
}

/** A broad sword that stands on its point at (0,110). */
export const sword =
  thing('0,116 0,116 -13,92 -13,-52 -13,-52 13,-52 13,-52 13,92', '#dfeaff', 4) +
  shape(polygon('0,108 0,-50 9,-50 9,90'), '#7a9ad0b0') +
  thing('-44,-66 -44,-66 -50,-52 -40,-42 0,-48 40,-42 50,-52 44,-66 44,-66 0,-58', '#ffc23a', 4) +
  thing('-8,-104 8,-104 8,-62 8,-62 -8,-62 -8,-62', '#a83a2a', 4) +
  oval(0, -112, 14, 14, ink) +
  oval(0, -112, 10.4, 10.4, ball('#ffffff', '#ffd23e 45%', '#c8640a')) +
  oval(0, -54, 8, 8, ink) +
  oval(0, -54, 5.4, 5.4, ball('#ffffff', '#6af0ff 45%', '#1a5ad0'));

/** A ribbon for words, blue at one end and red at the other, centred on (0,0). */
export const ribbon = (half: number, high: number) =>
  place(half - 14, 6, tail(74, high * 0.72, sides.right)) +
  place(14 - half, 6, tail(74, high * 0.72, sides.left), { flip: true }) +
  plate(half, high, sides.prize);

/** Parts of a pair of scales: the post stands on (0,0), the beam is centred there, and a pan hangs from there. */
export const post =
  thing('-9,-96 9,-96 13,70 44,84 44,84 44,98 44,98 -44,98 -44,98 -44,84 -44,84 -13,70', '#ffc23a', 4.4) +
  oval(0, -96, 15, 15, ink) +
  oval(0, -96, 11, 11, ball('#ffffff', '#ffd23e 45%', '#c8640a'));
export const beam = thing('-116,-2 -104,-10 -40,-4 0,-12 40,-4 104,-10 116,-2 106,7 40,8 0,12 -40,8 -106,7', '#ffc23a', 4.4);
export const pan = (colour: string) =>
  lines('M0 0L-40 66M0 0L40 66', [ink, 7], ['#ffe27a', 3]) +
  oval(0, 48, 22, 22, ink) +
  oval(0, 48, 18, 18, ball('#ffffff', `${colour} 50%`, deep(colour))) +
  thing('-48,62 -48,62 48,62 48,62 34,82 0,90 -34,82', '#ffc23a', 4.4);
