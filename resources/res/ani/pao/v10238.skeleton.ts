/*
 * Defines a cannon by passing cannon a set of string drawings. The ears come before the face so
 * that it covers their bases, and in the eyes the dark patch, white, pupil and glint follow one
 * another, each smaller than the last.
 */
import { cannon } from '#art/cannons/cannon';
import { cheeks, smile } from '#art/cannons/faces';
import { rod } from '#art/cannons/inked';
import { bulge, column, ink, mouth, pair, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { snap } from '#art/cannons/ways';
import { down, line, oval, smooth } from '#art/draw';

/**
 * Goes through bulge for the arm and ears, while the eye patches take it flat.
 */
const black = '#3a3a4c';
/**
 * Expects x,y pairs. Aura joins two leaves first and sends them through pair as one drawing.
 */
const leaf = (points: string) => piece(smooth(points), down('#c8f06a', '#3a9a3c'), 2.4);
/**
 * Half is half the width, so the ring runs from -half to half. Its two long edges bow up by the
 * same 8 units, which keeps it evenly thick: for joint(-70, 22) the top goes from -70 to a control
 * point at -78, the bottom from -64 to -72.
 */
const joint = (y: number, half: number) =>
  piece(`M${-half} ${y}Q0 ${y - 8} ${half} ${y}L${half} ${y + 6}Q0 ${y - 2} ${-half} ${y + 6}Z`, round('#a8d84a'), 2.4);

/** A panda with a bamboo cane. */
export default cannon({
  light: shots[10238].light,
  muzzle: 112,
  way: snap,
  aura: pair(leaf('8,-22 22,-52 48,-70 48,-70 46,-40 24,-14') + leaf('14,-8 44,-34 74,-38 74,-38 58,-12 24,4')),
  side:
    piece(smooth('18,10 40,-6 60,-8 70,6 62,22 40,32 20,34'), bulge(black)) +
    rod('M56 -34L64 34', '#7ac84a', 6) +
    line('M56 -12L62 -13M60 12L66 11', '#3a7a2a', 3),
  barrel:
    column('19,-88 19,-88 22,-40 28,4 28,4 0,14', '#6ac04a') + joint(-70, 22) + joint(-44, 24) + mouth(-112, 28, '#8ad04a', '#f0ffb0'),
  housing:
    pair(piece(smooth('16,-24 24,-44 42,-46 50,-30 42,-14'), bulge(black)) + oval(35, -31, 7, 7, '#5a5a70')) +
    piece(smooth('0,-34 28,-28 48,-4 46,22 28,42 0,48 -28,42 -46,22 -48,-4 -28,-28'), bulge('#ffffff')) +
    pair(
      piece(smooth('9,-6 20,-14 31,-4 33,12 22,18 11,8'), black, 1.4) +
        oval(20, 1, 6.4, 7.4, '#ffffff') +
        oval(19.4, 1, 4.8, 5.8, '#1d1020') +
        oval(17.6, -1.4, 2, 2.2, '#ffffff'),
    ) +
    oval(0, 17, 7, 5, ink) +
    smile(25, 9) +
    cheeks(34, 25),
});
