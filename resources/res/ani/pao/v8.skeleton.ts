/*
 * Draws a dragon's head as the housing, with a ribbed wing at the side and a scaled barrel. The
 * antlers and the frills come before the head, which hides their roots, and the fangs come before
 * the snout, so just their points show below it. The whiskers are added last and lie over the
 * face, thinning from 3.4 to 1.2.
 */
import { cannon } from '#art/cannons/cannon';
import { bulge, column, gold, ink, mouth, pair, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { down, line, outlined, oval, polygon, smooth, tube } from '#art/draw';

/**
 * Shared by the barrel and the head. The four ribs of the wing end exactly on the wing's doubled
 * points, at 80,-36, 94,-6, 90,24 and 64,38, so a tip and its rib have to move together.
 */
const jade = '#1fb45e';

/** A dragon with golden antlers and whiskers. */
export default cannon({
  light: shots[8].light,
  muzzle: 112,
  side:
    piece(
      smooth('12,0 44,-24 80,-36 80,-36 76,-18 94,-6 94,-6 80,6 90,24 90,24 70,22 64,38 64,38 42,24 14,26'),
      down('#ff9a3c', '#e8402a 60%', '#a01038'),
    ) + line('M24 8Q52 -20 80 -36M26 11Q60 -4 94 -6M28 14Q60 10 90 24M28 18Q46 20 64 38', '#ffe26a', 3.4),
  barrel:
    column('19,-88 19,-88 22,-40 28,4 28,4 0,14', jade) +
    line('M-11 -78Q0 -68 11 -78M-12 -64Q0 -54 12 -64M-13 -50Q0 -40 13 -50M-14 -36Q0 -26 14 -36', '#06603aa0', 3) +
    mouth(-112, 29, gold, '#3cff8a'),
  housing:
    pair(piece(smooth('14,-16 26,-38 28,-62 36,-78 36,-78 42,-56 54,-66 54,-66 52,-46 40,-36 32,-10'), round(gold))) +
    pair(piece(smooth('30,-2 46,-16 58,-12 58,-12 52,-2 62,10 62,10 50,14 52,28 52,28 32,28'), bulge('#ff7a3c'))) +
    piece(smooth('0,-26 20,-26 38,-12 36,8 26,22 28,38 16,50 0,53 -16,50 -28,38 -26,22 -36,8 -38,-12 -20,-26'), bulge(jade)) +
    pair(piece(polygon('10,40 20,36 17,52'), '#ffffff', 1.5)) +
    piece(smooth('0,8 10,14 22,24 24,36 12,41 0,40 -12,41 -24,36 -22,24 -10,14'), bulge('#5fe08a')) +
    piece(polygon('0,-22 6,-6 0,6 -6,-6'), round(gold), 2) +
    pair(
      outlined(smooth('7,4 14,-8 30,-8 30,-8 24,6 14,8'), '#ffe93c', ink, 2.6) +
        oval(19, 0, 2.4, 6, ink) +
        line('M5 -2Q14 -14 33 -14', ink, 5) +
        oval(11, 28, 4, 3, ink) +
        piece(smooth(tube('22,30,3.4 40,34,2.8 54,46,2.2 70,44,1.2')), gold, 2.2),
    ),
});
