/*
 * Draws the parts of the bull's head as separate strings, so that each can be moved on its own.
 * The jaw, eyes, brow and forelock share the coordinates of the head and fit it without being
 * shifted, whereas the horn, ear, ring and bell are drawn around their own (0,0) and have to be
 * placed. The steam puts the blue outlines of its puffs before the white fillings, so that no
 * outline crosses a neighbouring puff.
 */
import { ball, down, line, lines, oval, shape, smooth, tube } from '../../draw';
import { eyes } from '../faces';
import { coat, cream, fur, gold, ink, piece, width } from './look';

// The head looks to the right. The neck ends at (0,0).

export const head =
  piece(smooth('-36,-28 -24,-62 10,-82 52,-80 84,-56 104,-22 120,8 116,40 84,52 50,50 20,54 -8,48 -32,22'), coat) +
  piece(smooth('62,12 84,-8 114,-8 138,8 146,30 136,54 108,66 78,62 60,42'), cream, { marks: oval(84, 50, 18, 9, '#ff9a8a90') }) +
  oval(124, 14, 8, 6, ink) +
  line('M142 36Q124 50 100 48Q86 46 80 38', ink, 4.4) +
  shape(smooth('-14,-50 14,-72 48,-70 66,-58 44,-60 12,-56'), '#ffffff80');

/**
 * The upper edge at y 48 lies above the muzzle's lowest point at 66, an overlap that leaves room
 * for the jaw to move without a gap.
 */
export const jaw = piece(smooth('72,48 104,56 130,48 130,62 112,80 82,78 64,62'), cream);

export const look = eyes(62, -30, 18, { ink, iris: '#ff8a1e', skin: '#b8582a' });
export const brow = piece(smooth('30,-66 60,-60 86,-40 92,-28 92,-28 66,-38 38,-44 26,-54'), fur, { light: '#ffb88060' });

/** Curls on the forehead, between the horns. */
export const forelock = piece(
  smooth(
    '-30,-58 -14,-88 12,-98 40,-92 62,-76 72,-56 72,-56 56,-60 58,-42 58,-42 40,-54 36,-36 36,-36 20,-52 10,-34 10,-34 0,-52 -16,-36 -16,-36 -18,-54',
  ),
  fur,
  { light: '#ffb88070', marks: line('M-6 -84Q10 -70 12 -48M22 -90Q36 -74 38 -50M46 -84Q56 -74 58 -56', '#d07a4a90', 4) },
);

/**
 * From the root the horn sweeps back to x -52 and then forwards to its tip at (16,-104). The third
 * number shrinks from 23 to 2 on the way, which makes it taper.
 */
const curve = '4,14,23 -32,0,21 -52,-34,18 -46,-70,14 -18,-96,8 16,-104,2';
const d = smooth(tube(curve));
/** A horn that grows from (0,0) and points forwards. */
export const horn =
  piece(d, gold, { marks: line('M-58 0L-22 -28M-80 -36L-28 -42M-70 -78L-26 -66', '#a85a14b0', 5) }) +
  line('M-52 -18Q-62 -50 -42 -78', '#ffffffc0', 5) +
  piece(smooth('-22,24 -26,6 -8,-8 14,-2 22,14 10,30 -8,32'), down('#ff7a6a', '#d0202e 50%', '#7a0a22'));

export const ear = piece(smooth('12,-8 -14,-18 -48,-14 -74,4 -74,4 -50,18 -18,18 10,12'), coat, {
  marks: shape(smooth('4,-2 -20,-8 -56,2 -24,10 4,8'), '#ff9a8a'),
});

/**
 * The path is left open between (-6,0) and (10,-2), so the ring seems to pass through the nose
 * there.
 */
export const ring =
  lines('M-6 0Q-18 16 -4 28Q14 34 18 16Q18 4 10 -2', [ink, 13], ['#ffcf4a', 6]) + line('M-10 12Q-10 22 -2 26', '#fff6c0', 2.4);

/**
 * The clapper, centred on the bell's lower edge at y 46, is drawn before the bell, so only its
 * lower half shows. The strap likewise disappears under the top.
 */
export const bell =
  line('M0 -8L0 8', ink, 12) +
  oval(0, 46, 9, 9, ink) +
  piece(smooth('-10,2 10,2 20,20 24,40 30,46 30,46 -30,46 -30,46 -24,40 -20,20'), gold) +
  line('M-22 36L22 36', '#a85a14', 4) +
  shape(smooth('-12,12 -6,8 -10,32 -16,32'), '#ffffffb0');

/** Steam from the nose. */
export const steam = [
  [0, 0, 16],
  [26, -10, 22],
  [54, -4, 17],
  [34, 12, 15],
]
  .map(([x = 0, y = 0, r = 0]) => oval(x, y, r + width * 0.7, r + width * 0.7, '#7aa4d0'))
  .concat(
    [
      [0, 0, 16],
      [26, -10, 22],
      [54, -4, 17],
      [34, 12, 15],
    ].map(([x = 0, y = 0, r = 0]) => oval(x, y, r, r, ball('#ffffff', '#ffffff 55%', '#cfe4f8'))),
  )
  .join('');
