/*
 * Draws four stages of a dragon's egg in the same nest. The nest is split into a back and a front,
 * and whatever lies in it is painted between the two, so it seems to sit inside. The plain egg is
 * reused for the hatching stage, where light, a gap and eyes are laid over it.
 */
import { bulge, deep } from '#art/cannons/parts';
import { ball, clipped, down, glow, line, lines, onBothSides, oval, picture, place, polygon, shape, smooth, solid } from '#art/draw';
import { cheeks, look, skin, smile } from '#art/heads';
import { glint, gold, ink, thing } from '#art/items';

const jade = '#1fb89a';

/** A pearl on the edge of the nest. */
const pearl = (x: number, y: number, r: number) =>
  oval(x, y, r + 2.6, r + 2.6, ink) + oval(x, y, r, r, ball('#ffffff', '#fff0fa 45%', '#d8a8e8'));
/**
 * Just the parts behind the occupant. Whatever must overlap it belongs in `front`.
 */
const back =
  onBothSides(thing('34,34 52,10 64,8 66,24 56,42', '#ff9ac0', 3.4)) +
  oval(0, 38, 60, 21, ink) +
  oval(0, 38, 56.4, 17.6, down('#5a1a9c', '#8a3ae0')) +
  oval(0, 41, 44, 11, ball('#d8a0ff', '#a85af5 60%', '#7a2ad0'));
/**
 * The pale line in `front` repeats this upper edge about 2 lower, and the dark folds start near
 * its dips, so change them together.
 */
const lobes = '-63,34 -50,45 -36,42 -24,51 -12,46 0,54 12,46 24,51 36,42 50,45 63,34 60,54 40,70 0,77 -40,70 -60,54';
const front =
  thing('-24,72 24,72 30,79 -30,79', gold, 3.2) +
  thing(lobes, '#ff8ab4', 3.8) +
  line('M-50 47L-26 69M-24 53L-12 73M0 56V74M24 53L12 73M50 47L26 69', '#c83a74', 3) +
  line(smooth('-60,38 -50,47 -36,44 -24,53 -12,48 0,56 12,48 24,53 36,44 50,47 60,38', false), '#ffe4f0', 2.6) +
  pearl(0, 66, 7.4) +
  pearl(-60, 37, 5.4) +
  pearl(60, 37, 5.4);
/**
 * An empty string gives the empty nest.
 */
const nest = (someone: string) => picture(140, 160, back + someone + front);

const shell = smooth('0,-62 22,-52 40,-22 44,8 34,36 0,48 -34,36 -44,8 -40,-22 -22,-52');
/**
 * Six rows of five arcs, each 20 wide. Odd rows are shifted by 10 so that the scales interlock:
 * row 0 starts at x -50 and row 1 at -40. Some arcs reach past the shell and are cut off as its
 * marks.
 */
const scales = [-44, -28, -12, 4, 20, 36]
  .flatMap((y, row) => [-40, -20, 0, 20, 40].map((x) => `M${x - 10 + (row % 2) * 10} ${y}q10 15 20 0`))
  .join('');
/**
 * The suffix `c0` adds opacity to the darkened jade, so this needs a six-digit colour.
 */
const egg =
  solid(shell, bulge(jade), ink, 4, { marks: line(scales, `${deep(jade)}c0`, 3) }) + line('M-29 -16Q-26 -36 -12 -48', '#ffffffd0', 5.4);

/**
 * A bright zigzag across the shell, clipped to it. The gap lies over its middle and leaves the
 * ends showing as cracks.
 */
const crack = 'M-42 -8L-28 -20L-18 -6L-6 -24L4 -8L16 -26L24 -8L42 -18';
/** The gap in the egg, with light and two eyes. */
const gap = '-36,-8 -24,-21 -14,-9 -2,-24 8,-10 18,-25 30,-8 38,-14 36,8 24,16 14,8 2,18 -10,8 -22,18 -34,8';
/**
 * The eyes are clipped to the gap, so the shell seems to cover the rest of them. Glow and glints
 * stay outside the group that is tilted by 7 degrees.
 */
const hatching =
  oval(0, -10, 66, 66, glow('#fffdf0', '#ffe9c890 50%', '#ffd8a000')) +
  place(
    0,
    0,
    egg +
      clipped(shell, line(crack, '#fff6b0', 9)) +
      line(polygon(gap), ink, 6) +
      shape(polygon(gap), down('#fff6a0', '#ff9a1e')) +
      clipped(polygon(gap), look(12, -2, 8, '#e0501a')) +
      line('M-6 -24L-10 -44L2 -54M-10 8L-14 28L-4 38M18 -25L26 -38', ink, 3.4),
    { angle: 7 },
  ) +
  glint(44, -38, 11) +
  glint(-46, -30, 8);

/**
 * Its root at y -46 lies within the head, which is painted later and hides it.
 */
const horn = lines('M13 -46L20 -66M17 -57L29 -62', [ink, 10], [gold, 5]);
/**
 * Wings and body come first, then horns, head and face, and the paws last, in front of the body.
 * The body ends at y 58, a little below the petals' edge at 54, so the nest covers its foot.
 */
const young =
  onBothSides(
    thing('24,8 44,-16 60,-20 60,-20 56,-6 62,4 62,4 50,10 46,22 30,24', '#ffb84a', 3.4) + line('M30 10L52 -10M32 16L52 6', '#c8700f', 2.6),
  ) +
  skin('0,2 24,8 32,30 24,52 0,58 -24,52 -32,30 -24,8', jade, 3.6) +
  shape(smooth('0,12 15,16 19,34 12,50 -12,50 -19,34 -15,16'), '#fff2c0') +
  line('M-16 26Q0 31 16 26M-17 37Q0 42 17 37', '#e0a850', 2.8) +
  onBothSides(horn + skin('30,-32 50,-42 44,-26 56,-16 42,-12 32,-14', '#ff8a3a', 3)) +
  skin('0,-54 24,-50 37,-32 36,-10 22,5 0,9 -22,5 -36,-10 -37,-32 -24,-50', jade, 3.6) +
  shape(smooth('0,-12 18,-13 24,-4 14,5 0,7 -14,5 -24,-4 -18,-13'), '#c8ffe0') +
  look(16, -24, 10.4, '#e0601a') +
  onBothSides(oval(5, -9, 2.2, 1.9, '#0a5a4a')) +
  smile(-3, 9, 4.4, true) +
  cheeks(27, -9, '#ff7a8a90') +
  thing('-7,-50 0,-60 7,-50 0,-44', '#ff8a3a', 2.8) +
  onBothSides(skin('16,24 28,20 34,30 28,40 16,38', jade, 3.2)) +
  glint(-44, -48, 9);
/**
 * Broken shell on both sides, painted after the young dragon but still behind the front of the
 * nest.
 */
const shards =
  place(-38, 32, thing('-16,6 -16,6 -12,-12 -12,-12 -3,-4 4,-16 4,-16 10,-4 18,-8 18,-8 14,12', '#e8fff4', 3.4), { angle: -14 }) +
  place(38, 34, thing('-16,8 -16,8 -16,-8 -16,-8 -6,-2 0,-14 0,-14 8,-3 16,-10 16,-10 14,12', '#e8fff4', 3.4), { angle: 12 });

/** A nest for an egg of the dragon king: empty, with an egg, with one that is hatching, and with a young dragon. */
export default { egg_0: nest(''), egg_1: nest(egg + glint(22, -36, 9)), egg_2: nest(hatching), egg_3: nest(young + shards) };
