/*
 * Describes a cannon held by a monster, with the arms made by one helper. The barrel arm comes
 * after the column and the mouth, so it wraps across the front. In the housing the spiked shape
 * lies behind the head, and the eyes and teeth are painted over both.
 */
import { cannon } from '#art/cannons/cannon';
import { bulge, column, ink, mouth, pair, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { dots, glow, line, outlined, oval, polygon, smooth, tube } from '#art/draw';

const skin = '#7a2ae0';
/**
 * The first string holds triples of x, y and thickness; the last number falls along the arm, from
 * 12 to 2 for instance, which makes it taper. The suckers are plain x and y pairs that don't
 * follow the arm by themselves, so the two strings have to be edited together.
 */
const arm = (along: string, suckers: string) => piece(smooth(tube(along)), bulge(skin)) + dots(suckers, '#6affd0', 5.4);

/** A sea monster with its arms around an iron gun. */
export default cannon({
  light: shots[10].light,
  muzzle: 110,
  side:
    arm('14,34,12 46,50,10 74,42,8 86,20,6.4 76,4,4.6 66,14,2', '46,52 62,48 77,35 83,20') +
    arm('14,12,12 48,8,10 72,-14,8.4 76,-44,6.6 62,-60,4.6 54,-48,2', '48,8 64,-5 74,-24 73,-44'),
  barrel:
    column('20,-88 20,-88 24,-40 30,4 30,4 0,14', '#52607e') +
    mouth(-110, 30, '#7688aa', '#3cffc0') +
    arm('-36,0,8 -30,-34,8 0,-46,7.4 26,-56,6.4 24,-74,5 4,-78,2.6', '-28,-32 -14,-43 4,-48 20,-55'),
  housing:
    piece(polygon('-38,-12 -54,-44 -22,-28 0,-46 22,-28 54,-44 38,-12'), bulge(skin)) +
    piece(smooth('0,-32 28,-24 44,-2 36,22 26,30 24,46 12,40 0,54 -12,40 -24,46 -26,30 -36,22 -44,-2 -28,-24'), bulge(skin)) +
    pair(
      outlined(smooth('6,10 12,-6 34,-12 34,-12 32,6 20,14'), glow('#ffffff', '#fff03c 45%', '#ff9a1a'), ink, 3) +
        oval(20, 1, 2.8, 7, ink) +
        line('M3 4Q12 -12 36 -18', ink, 5),
    ) +
    piece(polygon('-16,24 16,24 0,38'), '#2a1030', 1.6) +
    outlined(polygon('-12,24 -4,24 -8,32') + polygon('4,24 12,24 8,32'), '#ffffff', ink, 1.4),
});
