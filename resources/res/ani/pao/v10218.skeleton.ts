/*
 * Builds a teapot cannon: the spout is the barrel, the pot with its lid and face is the housing,
 * the handle is the aura and a cup of tea is the side art. The cup is layered from steam to bowl,
 * ear, rim and tea, so the tea lies inside the rim. The muzzle value 112 repeats the height in
 * mouth(-112) and should move with it.
 */
import { cannon } from '#art/cannons/cannon';
import { cheeks, smile } from '#art/cannons/faces';
import { smoke } from '#art/cannons/flashes';
import { knob, rod } from '#art/cannons/inked';
import { band, bulge, ink, mouth, pair, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { spit } from '#art/cannons/ways';
import { line, oval, smooth } from '#art/draw';
import { symmetric } from '#art/skeletons/points';

/**
 * Used for the spout, its mouth and the pot. The lid has a lighter colour of its own, so it stays
 * as it is when this one changes.
 */
const clay = '#c85a34';
/**
 * Two wavy strokes in one path, rising from about y -23 to about y -59. They start at x 50 and 68,
 * nine units to either side of the cup's centre at 59, so they must be moved along with the cup.
 */
const steam = 'M50 -24Q42 -34 50 -42Q58 -50 50 -60M68 -22Q60 -32 68 -40Q76 -48 68 -58';

/** A small clay teapot that fills two cups. */
export default cannon({
  light: shots[10218].light,
  muzzle: 112,
  way: spit,
  flash: smoke,
  aura:
    rod('M-38 10Q-58 -64 0 -70Q58 -64 38 10', '#e8b85a', 7.6) +
    line('M-47 -26L-40 -30M-36 -54L-32 -48M47 -26L40 -30M36 -54L32 -48', '#8a4a1a', 3.4),
  side:
    line(steam, '#ffffffa0', 5) +
    piece(smooth('34,-14 34,-14 36,16 48,32 70,32 82,16 84,-14 84,-14'), round('#f4fbff')) +
    rod('M82 -4Q98 -4 94 8Q90 16 78 16', '#dcecf8', 4) +
    knob(59, -14, 24, 6.4, '#ffffff') +
    oval(59, -13, 19, 4.4, '#a8d04a') +
    line('M46 6Q59 14 72 6', '#5fb84a', 3.4),
  barrel:
    piece(smooth(symmetric('13,-110 13,-110 13,-84 17,-60 27,-34 36,0 36,0 0,14')), round(clay)) +
    band(-62, 19, 7, '#7ad04a') +
    mouth(-112, 19, clay, '#c8f06a'),
  housing:
    knob(0, 10, 43.6, 37.6, bulge(clay)) +
    piece('M-30 -14Q0 -36 30 -14Q28 -4 0 -4Q-28 -4 -30 -14Z', bulge('#e87a4a')) +
    knob(0, -26, 6.4, 5.4, bulge('#7ad04a')) +
    pair(line('M11 12Q18 2 25 12', ink, 4)) +
    cheeks(31, 22, '#ffb08ab0') +
    smile(24, 8),
});
