/*
 * Supplies cannon with the drawings of one cannon, mostly fixed strings, plus shell plates mapped
 * from a list. In the housing the gold shell is followed by a smaller dark one, which leaves a
 * gold border, then by the plates, and then by the head, which covers the lower end of the shell.
 */
import { cannon } from '#art/cannons/cannon';
import { eyes, smile } from '#art/cannons/faces';
import { splash } from '#art/cannons/flashes';
import { rod } from '#art/cannons/inked';
import { bulge, column, gold, mouth, pair, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { ring } from '#art/cannons/ways';
import { dots, line, oval, polygon, smooth, tube } from '#art/draw';

/**
 * Colours the limbs in aura and side and the head in housing; the plates bring their own greens.
 */
const jade = '#2f8a72';
/**
 * The order matters: the map in housing tests the index, and 0 is falsy, so the first plate is
 * drawn once, in the lighter colour. It is the one that spans x 0, from -15 to 15. The others list
 * one side, from x 4 outwards, and go through pair. A second centre plate added later in the list
 * would go through pair as well.
 */
const plates = [
  '0,-18 15,-9 15,9 0,18 -15,9 -15,-9',
  '19,-11 36,-18 44,-2 38,12 19,11',
  '4,22 19,14 36,17 26,32 4,36',
  '4,-22 19,-14 34,-22 22,-32 4,-34',
];

/** The black tortoise and its snake. */
export default cannon({
  light: shots[10251].light,
  muzzle: 116,
  lift: 28,
  way: ring,
  flash: splash,
  aura: pair(piece(smooth('18,30 44,38 60,58 50,72 30,68 12,52'), bulge(jade)) + line('M44 66L46 74M52 62L57 69', '#fff0c0', 4)),
  side:
    piece(smooth('14,-16 40,-40 66,-44 82,-28 78,-8 58,0 44,18 16,24'), bulge(jade)) +
    rod('M64 -40L70 -52M74 -34L84 -44M79 -22L91 -27', '#fff0c0', 4.4) +
    dots('44,-22 56,-28 58,-14 44,-6', '#7ae0b0', 5),
  barrel:
    column('20,-90 20,-90 24,-40 31,4 31,4 0,14', '#3a4a78') +
    mouth(-116, 31, gold, '#6affd8') +
    piece(smooth(tube('-36,-8,8 -28,-32,9 2,-40,9 28,-48,8 26,-66,7 0,-72,7 -24,-80,7 -34,-96,7 -46,-102,8 -58,-96,5')), bulge('#e2483c')) +
    line('M-16 -35L-12 -43M14 -42L17 -50M14 -71L12 -63M-14 -76L-11 -84', '#ffd23c', 4) +
    oval(-47, -104, 2.6, 2.8, '#fff03c') +
    line('M-60 -94L-70 -90', '#ff8a9a', 3),
  housing:
    piece(smooth('0,-42 30,-36 50,-12 50,14 34,38 0,48 -34,38 -50,14 -50,-12 -30,-36'), bulge(gold)) +
    piece(smooth('0,-34 26,-29 43,-8 42,12 28,32 0,40 -28,32 -42,12 -43,-8 -26,-29'), '#0a3a44', 1.8) +
    plates
      .map((plate, i) => (i ? pair(piece(polygon(plate), bulge('#3f9a9a'), 1.4)) : piece(polygon(plate), bulge('#5fd0b8'), 1.4)))
      .join('') +
    piece(smooth('0,26 18,28 24,42 16,58 0,64 -16,58 -24,42 -18,28'), bulge(jade)) +
    eyes(10, 40, 6, '#e88a1f') +
    smile(52, 7),
});
