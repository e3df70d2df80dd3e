import { clipped, down, line, oval, place, shape } from '#art/draw';
import { mallet } from '#art/goldenEgg';
import { harpoon } from '#art/harpoon';
import { drawn } from '#art/hud';
import { glint, icon, ink, star } from '#art/items';

/** A harpoon with a rope. */
const thrown = icon(
  drawn('M-28 30C-44 14 -34 -4 -22 2C-10 8 -22 26 -34 20', '#e8c88a', 4) +
    place(0, 0, harpoon, { angle: 42, scale: 1.06 }) +
    glint(30, -18, 8),
);

const [whole, slice] = ['M0 0L0 -34A34 34 0 1 0 32.3 -10.5Z', 'M0 0L32.3 -10.5A34 34 0 0 0 0 -34Z'];
const face =
  shape('M-40 -40L40 -40L40 40L-40 40Z', down('#fffbd0', '#ffcf3c 45%', '#e08a14')) +
  oval(0, 0, 27, 27, '#b8660f') +
  oval(0, 0.8, 25.4, 25.4, down('#f0a01e', '#ffd04a')) +
  shape(star(17), '#a8560c') +
  place(-1, -1.4, shape(star(15), '#fff6c0'));
/** A part of a thick coin. */
const golden = (d: string) => place(0, 6, line(d, ink, 7) + shape(d, '#b05c0c')) + line(d, ink, 7) + clipped(d, face);
/** A share of a pool: a large coin with a piece taken out. */
const share = icon(
  place(-4, 4, golden(whole) + line('M-27 -12Q-22 -25 -7 -30', '#ffffffd0', 3.4)) +
    place(7, -6, golden(slice) + line('M7 -30Q18 -27 24 -20', '#ffffffd0', 3)) +
    glint(-22, 24, 8),
);

/** The harpoon for the dragon, the share of the pool that the dragon may drop, and the hammer for golden eggs. */
export default {
  item_10126: thrown,
  item_10127: share,
  item_10128: icon(place(0, 0, mallet, { angle: 34, scale: 0.9 }) + glint(32, 8, 7)),
};
