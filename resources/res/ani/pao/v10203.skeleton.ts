/*
 * Describes a cannon of cracked rock in front of flames. The aura holds a red flame with a
 * smaller, yellower one painted over it, and both are repeated on the other side. On barrel and
 * housing the glowing cracks are laid over the rock, and the barrel's band and mouth come after
 * them.
 */
import { cannon } from '#art/cannons/cannon';
import { band, bulge, column, gem, gold, mouth, pair, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { down, line, lines, shape, smooth } from '#art/draw';

const rock = '#6a4658';
/**
 * The narrow yellow stroke lies on the wide orange one and leaves 1.6 of orange showing along each
 * edge.
 */
const lava = (d: string) => lines(d, ['#ff5a1a', 5.4], ['#ffe26a', 2.2]);

/** Dark rock with hot lava, and a bull's horns. */
export default cannon({
  light: shots[10203].light,
  muzzle: 108,
  aura: pair(
    piece(
      smooth('-6,52 0,-30 18,-54 20,-86 20,-86 42,-64 42,-40 58,-54 64,-82 64,-82 82,-46 72,-16 88,-24 88,-24 84,22 44,54'),
      down('#ff3c1a', '#ff8a1a'),
    ) + shape(smooth('0,46 10,-20 28,-44 30,-62 30,-62 40,-24 60,-34 66,-54 66,-54 68,-10 76,-2 64,28 34,48'), down('#ff9a1a', '#ffe23c')),
  ),
  side:
    piece(smooth('12,-8 34,-6 48,-20 50,-52 50,-52 70,-26 64,8 42,26 14,26'), round('#ffe6bc')) +
    line('M46 8L58 15M53 -6L66 -2', '#9a6230', 2.8),
  barrel:
    column('19,-84 19,-84 24,-40 31,4 31,4 0,14', rock) +
    lava('M10 -46L4 -36L12 -24L8 -10M-16 -28L-10 -18L-14 -8M-8 -80L-2 -70L-8 -60') +
    band(-56, 24, 9, gold) +
    mouth(-108, 29, '#8a5a70', '#ff8a1a'),
  housing:
    piece(smooth('-30,-22 0,-30 30,-22 42,4 34,34 0,46 -34,34 -42,4'), bulge(rock)) +
    lava('M-38 6L-28 2L-24 -10M36 -4L26 2L30 16M-16 42L-12 32L-22 26M18 40L13 31M6 -28L3 -17'),
  core: gem(15, '#ff7a1a'),
});
