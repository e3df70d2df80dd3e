/*
 * Puts a cannon together from drawings in string form, with the tentacles in aura and side made by
 * frill. Those in side run from the bottom up, so a higher one overlaps the one below. In the
 * housing the bell comes first, then two spots mapped from x -14 and 14, joined with '' to keep
 * commas out of the string, then face and crown.
 */
import { cannon } from '#art/cannons/cannon';
import { cheeks, eyes, smile } from '#art/cannons/faces';
import { smoke } from '#art/cannons/flashes';
import { band, bulge, mouth, pair, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { bloom } from '#art/cannons/ways';
import { dots, glow, line, oval, polygon, slant, smooth, tube } from '#art/draw';

/**
 * Along holds triples of x, y and size: '0,34,7 6,54,8 -6,72,6 0,87,3' swells from 7 to 8 and
 * narrows to 3 at the end. Colour is passed to bulge, so it must be a plain colour. That strand
 * starts and ends on x 0 and is added outside pair, unlike the others in aura.
 */
const frill = (along: string, colour: string) => piece(smooth(tube(along)), bulge(colour));

/** The moon jellyfish, queen of the deep sea. */
export default cannon({
  light: shots[10252].light,
  muzzle: 118,
  lift: 28,
  way: bloom,
  flash: smoke,
  aura:
    pair(frill('10,30,7 22,52,8 12,70,7 20,88,3', '#ff8af0') + frill('24,26,7 44,44,8 38,64,6 50,80,3', '#8a8aff')) +
    frill('0,34,7 6,54,8 -6,72,6 0,87,3', '#6af0ff'),
  side:
    frill('20,20,8 48,32,9 66,20,8 88,32,6 104,20,3', '#6a8aff') +
    frill('16,4,8 46,8,9 66,-12,8 88,-6,6 100,-24,3', '#b07aff') +
    frill('12,-12,8 36,-22,9 52,-44,8 74,-44,6 82,-62,3', '#ff8af0'),
  barrel:
    piece(polygon('-19,-92 0,-96 19,-92 28,4 0,14 -28,4'), slant('#ffffff', '#9af0ff 40%', '#6a6af8')) +
    line('M-7 -94L-9 8M8 -94L10 8M-19 -64L-8 -54L9 -66L22 -54', '#ffffffc0', 2.4) +
    band(-36, 27, 8, '#f0f0ff') +
    mouth(-118, 31, '#e8e4ff', '#6af0ff'),
  housing:
    piece(
      smooth('0,-40 28,-34 48,-10 50,14 50,14 40,26 30,18 20,30 10,20 0,32 -10,20 -20,30 -30,18 -40,26 -50,14 -50,14 -48,-10 -28,-34'),
      glow('#ffffff', '#d0b0ff 45%', '#7a5af0'),
    ) +
    [-14, 14].map((x) => oval(x, -20, 10, 8, '#ff8af0') + oval(x, -19, 6, 4.4, '#e8d0ff')).join('') +
    eyes(18, 2, 8, '#5a3ad8') +
    smile(12, 6) +
    cheeks(32, 10, '#ff6ad0a0') +
    piece(polygon('-16,-34 -20,-58 -8,-48 0,-64 8,-48 20,-58 16,-34 0,-38'), round('#f4f0ff')) +
    dots('0,-46 0,-46', '#4ae0ff', 7),
});
