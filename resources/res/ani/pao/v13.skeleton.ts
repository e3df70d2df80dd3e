/*
 * Draws a striped planet as the housing and a starry barrel above it. The planet's ring is painted
 * last and its path holds just the near half, from one edge of the planet to the other, which
 * makes the rest seem to pass behind.
 */
import { cannon } from '#art/cannons/cannon';
import { bulge, column, gold, mouth, piece, round, star } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { dots, line, smooth } from '#art/draw';

/**
 * Base colour of the barrel. The white dots are added after the column, or it would hide them.
 */
const night = '#3a3ad8';

/** A planet with its ring among moons and stars. */
export default cannon({
  light: shots[13].light,
  muzzle: 112,
  side: piece('M20 -6Q60 -8 62 -58Q96 -20 74 16Q54 44 16 30Z', round(gold)) + piece(star(48, -52, 15), bulge('#fff07a')),
  barrel:
    column('19,-86 19,-86 23,-40 30,4 30,4 0,14', night) +
    dots('-8,-74 4,-60 -10,-48 9,-42 -4,-34 12,-72', '#ffffff', 3) +
    mouth(-112, 29, gold, '#9af0ff'),
  housing:
    piece(smooth('0,-30 28,-22 40,8 28,38 0,48 -28,38 -40,8 -28,-22'), bulge('#b05af0')) +
    line('M-30 -12Q0 0 32 -10M-36 22Q0 36 36 20', '#ffb0f0a0', 5) +
    piece('M-40 2Q-64 14 -52 24Q-20 40 22 22Q64 4 54 -8Q50 -14 40 -12Q46 -4 18 8Q-16 22 -36 16Q-46 12 -40 2Z', round('#ffd87a')),
});
