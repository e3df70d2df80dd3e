/*
 * Builds three bonus pictures that grow richer with the grade. Each stacks a burst, treasure and
 * glints around the same origin, and the order of the joined strings is the order of painting. The
 * burst grows from 76 to 84 to 92, and wings join it from the second grade on.
 */
import { deep, rays } from '#art/cannons/parts';
import { ball, blend, down, glow, line, onBothSides, picture, place, shape } from '#art/draw';
import { crown } from '#art/festive';
import { coin, glint, gold, ink, star, thing } from '#art/items';
import { diamond, heap, openChest } from '#art/treasure';

/** A burst of light behind a bonus, in the bonus's colour. The higher the bonus, the larger it is. */
const burst = (reach: number, points: number, colour: string) => {
  // One outline serves for the dark rim, the gold and, at 0.86 of the size, the coloured middle,
  // so the points stay aligned. A reach of 76 gives radii of 62.32 and 76.
  const outline = rays(0, points, reach * 0.82, reach);
  return (
    line(outline, ink, 9) +
    shape(outline, down('#fff2a0', gold, '#c8760c')) +
    place(0, 0, line(outline, ink, 5) + shape(outline, ball(blend(colour, '#ffffff', 0.72), `${colour} 55%`, deep(colour))), {
      scale: 0.86,
    }) +
    place(0, 0, shape(rays(0, points, reach * 0.2, reach * 0.76), glow('#ffffff', '#ffffff90 40%', '#ffffff00')))
  );
};
/**
 * The origin is 108 from the top, not at the middle, which leaves 82 below it.
 */
const bonus = (drawing: string) => picture(240, 190, drawing, [120, 108]);
const gem = (colour: string) =>
  thing('-14,-18 -14,-18 14,-18 14,-18 24,-5 24,-5 0,22 0,22 -24,-5 -24,-5', colour, 3.4) +
  shape('M-12 -15L0 -5L-20 -5ZM12 -15L0 -5L20 -5Z', '#ffffff60') +
  line('M-12 -16L-7 -5L0 -16L7 -5L12 -16M-21 -5L21 -5M-7 -5L0 20L7 -5', '#ffffff80', 1.8);
/**
 * The pale star is smaller and shifted up and left, so the dark one shows as an edge at the lower
 * right.
 */
const big = coin('#ffbb2c', shape(star(19), '#a8560c') + place(-1, -1.4, shape(star(16.6), '#fff6b8')), 30);

/**
 * Drawn for the right side and mirrored where it is used. The burst is painted after it and hides
 * its root, so the tip at x 109 must stay beyond the burst's reach.
 */
const wing =
  thing('30,12 56,-18 100,-42 100,-42 98,-26 109,-24 97,-8 103,-2 87,10 91,18 64,26 38,28', '#ffffff', 4) +
  line('M48 8L88 -20M50 16L86 -2M50 22L78 12', '#9ab8e8', 3.4);

/** Three grades of bonus: good, great and legendary. */
export default {
  ani_0: bonus(
    place(0, -14, burst(76, 14, '#5fc83a')) +
      place(0, -22, big) +
      place(0, 60, heap(62, 16, 4)) +
      place(-36, 36, gem('#4fd86a'), { angle: -14 }) +
      glint(48, -50, 12),
  ),
  ani_1: bonus(
    place(0, -16, onBothSides(wing) + burst(84, 16, '#2f8af0')) +
      place(0, 58, openChest, { scale: 0.46 }) +
      place(-46, 46, diamond, { scale: 0.58, angle: -16 }) +
      place(46, 46, diamond, { scale: 0.58, angle: 16 }) +
      glint(58, -62, 14) +
      glint(-52, -50, 9),
  ),
  ani_2: bonus(
    place(0, -14, onBothSides(wing) + burst(92, 18, '#b03af0')) +
      place(0, 60, openChest, { scale: 0.52 }) +
      place(0, -44, crown(66)) +
      place(0, 66, heap(84, 14, 9)) +
      place(-58, 48, gem('#ff5ac8'), { angle: -14 }) +
      place(58, 48, gem('#5ad8ff'), { angle: 14 }) +
      glint(66, -64, 16) +
      glint(-62, -58, 12) +
      glint(24, -84, 8),
  ),
};
