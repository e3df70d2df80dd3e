/*
 * Makes the bee cannon: a striped body as the barrel, a face as the housing and two wings on the
 * side. The lower wing is listed before the upper one, so the upper wing overlaps it, and the
 * veins follow their own wing. In the barrel the honey drip comes after mouth(), which lets it run
 * over the rim. The muzzle value 110 matches mouth(-110).
 */
import { cannon } from '#art/cannons/cannon';
import { cheeks, eyes, smile } from '#art/cannons/faces';
import { knob, rod } from '#art/cannons/inked';
import { band, bulge, column, gold, mouth, pair, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { flap } from '#art/cannons/ways';
import { across, down, line, smooth } from '#art/draw';

/**
 * Shared by the three body stripes and the stalks of the feelers.
 */
const dark = '#3a2418';
/**
 * A paint for piece(), not a shape; both wings take it as their fill, so they stay alike.
 */
const glass = across('#ffffff', '#c8f2ff 45%', '#7ac8ff');

/** A bee with honey in its barrel. */
export default cannon({
  light: shots[10215].light,
  muzzle: 110,
  lift: 28,
  way: flap,
  side:
    piece(smooth('14,10 40,8 70,18 84,36 70,48 44,40 20,24'), glass) +
    line('M22 16Q52 22 72 36', '#3a8ac8a0', 2.6) +
    piece(smooth('14,6 34,-34 66,-62 94,-62 104,-40 88,-12 54,8 24,16'), glass) +
    line('M22 6Q52 -20 90 -46M30 8Q62 0 90 -26', '#3a8ac8a0', 2.6),
  barrel:
    column('18,-86 18,-86 26,-56 30,-14 29,4 0,14', '#ffc52c') +
    band(-74, 22, 11, dark) +
    band(-48, 28, 12, dark) +
    band(-20, 31, 10, dark) +
    mouth(-110, 28, gold, '#ff9a1f') +
    piece(smooth('10,-100 28,-102 29,-90 26,-78 20,-74 17,-84 12,-90'), down('#ffe26a', '#ff9a1f'), 2.4),
  housing:
    pair(rod('M11 -26Q14 -48 30 -54', dark, 3) + knob(32, -55, 4.8, 4.8, '#ffc52c')) +
    piece(smooth('0,-32 26,-28 42,-8 42,16 28,38 0,48 -28,38 -42,16 -42,-8 -26,-28'), bulge('#ffc52c')) +
    eyes(20, 4, 13, '#7a3a10') +
    smile(27, 9) +
    cheeks(33, 24),
});
