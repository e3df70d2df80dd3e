/*
 * Sets up a lyre cannon with the flute as its barrel, the curved arms as side art and the strings
 * as the aura. The crossbar is the first term of the barrel, so the flute passes in front of it.
 * The strings are one path given two strokes, a wide brown one and a thin pale one, which leaves a
 * dark edge along them. The muzzle value 114 goes with mouth(-114).
 */
import { cannon } from '#art/cannons/cannon';
import { knob } from '#art/cannons/inked';
import { band, bulge, column, gold, mouth, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { ring } from '#art/cannons/ways';
import { dots, line, lines, oval, smooth, tube } from '#art/draw';

/**
 * Only the outline; the gold is added where piece() takes it. The points are triples of x, y and a
 * thickness, which swells from 9 to 10 and then falls to 2 at the curled tip, so the arm tapers.
 */
const arm = smooth(tube('12,34,9 44,38,10 68,14,10 62,-24,8 48,-52,7 58,-84,6 78,-92,5 86,-80,4 78,-72,2'));

/** A golden lyre with a flute in the middle. */
export default cannon({
  light: shots[10217].light,
  muzzle: 114,
  way: ring,
  flash: smooth('0,-54 14,-14 54,0 14,14 0,54 -14,14 -54,0 -14,-14'),
  aura: lines('M-42 -62L-34 30M-30 -62L-26 34M30 -62L26 34M42 -62L34 30', ['#7a4a10', 4.4], ['#fffbe0', 2.4]),
  side: piece(arm, bulge(gold)) + dots('52,34 64,14 62,-8 55,-34', '#ff6ac0', 7),
  barrel:
    piece('M-62 -70Q0 -56 62 -70L60 -58Q0 -44 -60 -58Z', round(gold)) +
    column('17,-90 17,-90 19,-40 26,4 26,4 0,14', '#f4f0ff') +
    dots('0,-44 0,-32 0,-20', '#7a5ad8', 8) +
    band(-80, 20, 7) +
    mouth(-114, 25, gold, '#ff9ae0'),
  housing:
    piece(
      smooth('0,48 -20,44 -36,30 -46,6 -42,-14 -28,-10 -24,-28 -10,-20 0,-36 10,-20 24,-28 28,-10 42,-14 46,6 36,30 20,44'),
      bulge('#ff8ac8'),
    ) +
    line('M0 42L0 -18M-6 40L-20 -12M6 40L20 -12M-12 38L-36 2M12 38L36 2', '#b02a80a0', 3.4) +
    knob(0, 22, 11.4, 11.4, bulge('#ffffff')) +
    oval(-4, 18, 3.4, 2.6, '#ffffff'),
});
