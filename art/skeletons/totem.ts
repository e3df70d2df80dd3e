/*
 * Draws three carved heads for a totem, each around its own (0,0) and built on the same `block`.
 * Horns, wings and feathers are painted before the block, which covers their inner ends, and the
 * face is added last on top. Features that exist twice are given for the right side only and
 * repeated for the left.
 */
import { ball, blend, dots, line, oval, type Points, place, shape, slant, smooth } from '../draw';
import { star } from '../items';
import { carver } from './carve';
import { at, symmetric } from './points';

/**
 * Must stay a colour of six hex digits, because `block` appends two more for the transparency. The
 * colours given to `wood` are used in a blend and as they are.
 */
const ink = '#3a1408';
const width = 4;
const piece = carver(ink, width, '#ffd08ab0');
const gold = slant('#fffbd0', '#ffcf4a 48%', '#c0701a');
const wood = (colour: string) => slant(blend(colour, '#ffffff', 0.55), `${colour} 42%`, blend(colour, '#2a0618', 0.55));

/** A carved head, centred on (0,0): a block with a band above and below. */
const block = (colour: string, face: string) =>
  piece(smooth(symmetric('0,-46 44,-46 54,-40 56,0 54,40 44,46 0,46')), wood(colour), {
    marks: line('M-40 -20Q-30 10 -44 40M44 -24Q34 0 42 34', `${ink}40`, 4),
  }) +
  piece(smooth(symmetric('0,-52 52,-52 60,-46 60,-38 52,-34 0,-34')), gold) +
  dots('-40,-43 -20,-43 0,-43 20,-43 40,-43', '#b8540c', 7) +
  face;

/**
 * The outline is an oval 4 larger on all sides, under the white. `looking` moves the pupil and its
 * glint sideways: `grim` passes 3 for the left eye and -3 for the right, so it squints inwards,
 * while `smug` passes 4 twice and looks to the right.
 */
const round = (x: number, y: number, r: number, looking = 0) =>
  oval(x, y, r + 4, r + 4, ink) +
  oval(x, y, r, r, ball('#ffffff', '#fff 60%', '#d8c8b8')) +
  oval(x + looking, y + 1, r * 0.55, r * 0.6, ink) +
  oval(x + looking - r * 0.24, y - r * 0.28, r * 0.24, r * 0.24, '#fff');
const both = (points: Points, paint: string) => [1, -1].map((side) => piece(smooth(at(0, 0, points, side)), paint)).join('');
/**
 * The `sizes` are the middles of the teeth. Each is 12 wide at the top, 10 at the bottom and 11
 * high: -22 gives a tooth from -28 to -16. All are joined into one path, so one `shape` fills
 * them.
 */
const teeth = (y: number, sizes: readonly number[]) =>
  sizes.map((x) => `M${x - 6} ${y}L${x + 6} ${y}L${x + 5} ${y + 11}L${x - 5} ${y + 11}Z`).join('');

/** The grim head at the bottom, which carries the others. */
export const grim =
  both('52,20 74,28 92,48 92,48 70,50 50,40', gold) +
  block(
    '#8a4ae0',
    both('8,-18 30,-30 48,-24 46,-16 30,-18 12,-8', gold) +
      round(-24, -6, 10, 3) +
      round(24, -6, 10, -3) +
      shape(smooth('-36,12 -36,12 36,12 36,12 32,34 32,34 -32,34 -32,34'), ink) +
      shape(teeth(14, [-22, -8, 8, 22]), '#fff6dc') +
      shape('M-28 33L-16 33L-22 22ZM16 33L28 33L22 22Z', '#fff6dc'),
  );

/** The cheerful head in the middle, with wings. */
export const merry =
  both('50,-24 84,-44 124,-46 124,-46 114,-30 128,-22 128,-22 108,-12 116,0 116,0 90,4 52,8', wood('#18b890')) +
  block(
    '#f04438',
    round(-23, -10, 14, 2) +
      round(23, -10, 14, 2) +
      piece(smooth('-8,-2 8,-2 13,12 0,18 -13,12'), gold) +
      shape(smooth('-34,18 -34,18 0,24 34,18 34,18 22,38 0,42 -22,38'), ink) +
      shape(smooth('-16,34 0,30 16,34 0,40'), '#ff8a7a'),
  );

/** The smug head on top, with a crown of feathers. */
export const smug =
  piece(smooth(symmetric('0,-128 14,-100 12,-48 0,-40')), slant('#ffe27a', '#ff7a2e 60%', '#d3213a')) +
  both('10,-46 16,-90 44,-116 44,-116 44,-84 28,-46', wood('#18b890')) +
  both('26,-44 44,-72 72,-86 72,-86 66,-58 46,-38', wood('#3f8af0')) +
  block(
    '#ffb62a',
    both('10,-14 28,-22 46,-14 42,-6 26,-10 12,-4', wood('#d0541a')) +
      round(-24, 0, 11, 4) +
      round(24, 0, 11, 4) +
      line('M-26 24Q4 36 30 16', ink, 6) +
      oval(-36, 16, 7, 4, '#ff6a4ab0'),
  ) +
  place(0, -62, oval(0, 0, 17, 17, ink) + oval(0, 0, 13, 13, ball('#fff', '#6af0e0 40%', '#0d7a9a')) + shape(star(7), '#ffffffc0'));
