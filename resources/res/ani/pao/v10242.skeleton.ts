/*
 * Assembles a cannon from string drawings. Both spotted caps are filled first and then covered
 * with dots clipped to the same outline. In the housing the cap follows the stem so that it hides
 * the stem's top, and the face comes after both.
 */
import { cannon } from '#art/cannons/cannon';
import { cheeks, eyes, smile } from '#art/cannons/faces';
import { blossom } from '#art/cannons/flashes';
import { bulge, column, mouth, pair, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { bloom } from '#art/cannons/ways';
import { clipped, dots, down, line, smooth } from '#art/draw';

/**
 * Used as fill and as clip, so the spots end at the cap's edge. Those at x -52 and 52 need it: the
 * outermost points are at 54, and a dot of size 13 would stick out.
 */
const cap = smooth('-54,8 -50,-18 -28,-36 0,-42 28,-36 50,-18 54,8 30,14 0,16 -30,14');
/**
 * Needed twice in side, as the filled cap and as the clip for its four dots.
 */
const little = smooth('34,4 40,-16 60,-24 78,-12 82,8 58,12');

/** A big toadstool with small ones. */
export default cannon({
  light: shots[10242].light,
  muzzle: 112,
  way: bloom,
  flash: blossom,
  aura: pair(piece(smooth('0,40 30,30 52,40 72,34 72,34 62,58 30,66 0,64'), down('#a8e85a', '#2f8a3c'))),
  side:
    piece(smooth('50,6 68,6 70,26 64,36 52,36 46,26'), bulge('#fff0d8')) +
    piece(little, bulge('#ff9a2a')) +
    clipped(little, dots('52,-12 68,-16 74,2 56,4', '#fff6dc', 10)),
  barrel:
    column('18,-88 18,-88 21,-40 27,4 27,4 0,14', '#ffe8c8') +
    line('M-19 -72Q0 -62 19 -72M-21 -56Q0 -46 21 -56', '#d8a06a', 3.6) +
    mouth(-112, 28, '#ff5a5a', '#ffe0f0'),
  housing:
    piece(smooth('-30,4 0,0 30,4 36,28 24,46 0,51 -24,46 -36,28'), bulge('#fff0d8')) +
    piece(cap, bulge('#f0343c')) +
    clipped(
      cap,
      dots('0,-24 0,-24', '#fff6dc', 22) + dots('-30,-12 31,-12', '#fff6dc', 17) + dots('-52,6 52,6 -10,8 14,6', '#fff6dc', 13),
    ) +
    eyes(13, 25, 6.4) +
    smile(36, 7) +
    cheeks(25, 34),
});
