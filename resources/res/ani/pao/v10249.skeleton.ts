/*
 * Forms a cannon out of string drawings whose order decides what lies on top. In the housing the
 * gold heart comes first, and the ruby leaves a border of it because its points lie further in, 40
 * against 54 at y 10. Facet lines, glint and crown follow. In side the neck comes after the body,
 * and beak, eye and crown after the neck.
 */
import { cannon } from '#art/cannons/cannon';
import { fan } from '#art/cannons/fan';
import { heart } from '#art/cannons/flashes';
import { band, bulge, gold, ink, mouth, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { bloom } from '#art/cannons/ways';
import { dots, down, line, oval, polygon, slant, smooth, tube } from '#art/draw';

/**
 * Eight triples of x, y and size lead from the body to the head: 12 at the start, 17 at the
 * thickest, 7 in the upper bend and 8 at 80,-66, where the head sits. Beak, eye and crown have
 * their own coordinates around that point, so moving it means moving them too.
 */
const neck = smooth(tube('26,40,12 62,38,17 84,14,12 76,-12,8 62,-34,7 64,-58,7 80,-66,8 88,-60,5'));

/** Two swans with a ruby. */
export default cannon({
  light: shots[10249].light,
  muzzle: 118,
  lift: 28,
  way: bloom,
  flash: heart,
  aura: fan(9, 112, piece(smooth('0,-88 0,-88 12,-62 10,-30 8,8 -8,8 -10,-30 -12,-62'), down('#fff6c0', '#ffb0d8 50%', '#f05aa0'))),
  side:
    piece(smooth('20,20 44,4 66,14 92,6 92,6 88,26 100,28 100,28 80,48 44,54 18,46'), down('#ffffff', '#ffd8ea')) +
    piece(neck, bulge('#ffffff')) +
    piece(smooth('86,-66 102,-58 102,-58 88,-54'), '#ffa02a', 2.2) +
    oval(78, -66, 2.6, 3, ink) +
    piece(polygon('66,-74 64,-88 71,-81 76,-91 80,-81 87,-86 84,-73'), gold, 2),
  barrel:
    piece(polygon('-21,-92 0,-96 21,-92 30,4 0,14 -30,4'), slant('#ffffff', '#ff9ad0 40%', '#e03a8a')) +
    line('M-7 -92L-10 8M8 -92L11 8M-21 -60L-8 -50L10 -62L24 -50', '#ffffffb0', 2.6) +
    band(-40, 28, 9) +
    mouth(-118, 31, gold, '#ff8ac8'),
  housing:
    piece(smooth('0,60 -34,36 -54,10 -50,-20 -28,-36 -8,-28 0,-14 0,-14 8,-28 28,-36 50,-20 54,10 34,36 0,60'), round(gold)) +
    piece(polygon('0,48 -40,10 -40,-10 -26,-24 -10,-18 0,-4 10,-18 26,-24 40,-10 40,10'), slant('#ff9ac0', '#f0245a 45%', '#9a0a3a')) +
    line('M0 -4L0 48M0 -4L-20 10L0 48M0 -4L20 10L0 48M-40 10L-20 10L-26 -24M40 10L20 10L26 -24', '#ffc0d8a0', 2.4) +
    oval(-25, -12, 7, 4, '#ffffffd0') +
    piece(polygon('-20,-24 -25,-52 -11,-40 0,-58 11,-40 25,-52 20,-24 0,-18'), round(gold)) +
    dots('0,-32 0,-32', '#ff3a72', 9),
});
