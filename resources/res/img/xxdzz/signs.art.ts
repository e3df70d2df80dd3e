/*
 * Draws a crest for each of the two camps and a versus sign. The crests share one function and
 * differ in colour, emblem and what rises behind the shield. The versus sign stacks an ink
 * outline, two halves of one burst, two crossed swords and a bolt.
 */
import { deep } from '#art/cannons/parts';
import { ball, blend, clipped, down, line, onBothSides, oval, picture, place, polygon, shape, smooth, solid } from '#art/draw';
import { flame } from '#art/effects/flame';
import { glint, ink, thing } from '#art/items';
import { crystal, sword } from '#art/windows/ornaments';

/**
 * Scales the outline about 0,0, so the inner shield at 0.8 leaves a rim of 11.2 at the corner x 56
 * and 13.2 at the lower tip.
 */
const shield = (size: number) => {
  const points = '0,-60 0,-60 24,-50 56,-48 56,-48 57,2 42,38 0,66 -42,38 -57,2 -56,-48 -56,-48 -24,-50';
  return smooth(points.split(' ').map((pair) => pair.split(',').map((value) => Number(value) * size) as [number, number]));
};
/**
 * The markup in behind is drawn first, so the shield hides its lower part. The colour must be
 * plain hex, as a stop of 50% is added to it.
 */
const crest = (colour: string, emblem: string, behind: string) =>
  picture(
    150,
    186,
    place(
      0,
      20,
      behind +
        solid(shield(1), down('#fffbd0', '#ffc62e 45%', '#b8640a'), ink, 5) +
        solid(shield(0.8), ball(blend(colour, '#ffffff', 0.5), `${colour} 50%`, deep(colour)), ink, 3.6) +
        clipped(shield(0.8), shape('M-60 -60L-6 -60L-44 60L-60 60Z', '#ffffff28')) +
        emblem +
        onBothSides(oval(47, -40, 4, 4, '#8a4a0a') + oval(46.4, -40.6, 2.6, 2.6, '#fff6c0')),
    ),
  );

const fire =
  thing('0,-48 14,-30 16,-16 24,-26 34,-4 30,20 16,36 0,40 -16,36 -30,20 -34,-4 -22,-20 -16,-8 -10,-28', '#ff8a1e', 3.6) +
  shape(smooth('2,-22 12,-4 20,8 15,26 0,33 -15,26 -19,8 -9,10 -6,-4'), '#ffd83a') +
  shape(smooth('2,4 8,14 8,24 0,29 -8,24 -7,14'), '#fffbe0');

const surf =
  thing(
    '-36,26 -36,0 -22,-24 2,-34 24,-26 32,-10 26,2 14,4 8,-4 13,-10 6,-14 -6,-8 -8,8 4,20 22,22 36,16 34,28 18,38 -14,38',
    '#4fc8ff',
    3.6,
  ) +
  line('M-26 22Q-28 -6 -4 -22M-16 28Q-18 6 -10 -6', '#ffffff', 4) +
  oval(25, -28, 5, 5, '#dff6ff') +
  oval(34, -18, 3, 3, '#dff6ff');

/**
 * The 32 points are 11.25 degrees apart: odd ones are valleys at 70, multiples of 4 are long tips
 * at 91, and the other even ones short tips at 80.
 */
const burst = polygon(
  Array.from({ length: 32 }, (_, i) => {
    const [turn, r] = [(i / 16) * Math.PI, i % 2 ? 70 : i % 4 ? 80 : 91];
    return [Math.sin(turn) * r, -Math.cos(turn) * r];
  }),
);
/**
 * Both sides use the same zigzag from 0,-100 to 0,100, so the halves meet without a gap. The outer
 * corners at 100 lie beyond the burst's reach of 91 and cut nothing off.
 */
const half = (side: number, light: string, colour: string) =>
  clipped(
    polygon([
      [0, -100],
      [14, -40],
      [-10, 2],
      [10, 40],
      [0, 100],
      [side * 100, 100],
      [side * 100, -100],
    ]),
    shape(burst, down(light, `${colour} 55%`, deep(colour))),
  );
/**
 * The first string must be a colour that occurs in sword; otherwise replaceAll changes nothing and
 * both hilts look alike.
 */
const blade = (hilt: string) => place(0, 50, sword.replaceAll('#8a3a1c', hilt), { scale: 1.02 });

/** The crests of the two camps, and the signs between them. */
export default {
  crest_red: crest('#e8302a', fire, place(-31, -40, flame(42, 15, -4)) + place(31, -40, flame(42, 15, 4)) + place(0, -44, flame(56, 18))),
  crest_blue: crest(
    '#2a7af0',
    surf,
    [-33, 33, 0].map((x) => place(x, -40, crystal(11, x ? 36 : 54, '#6ad0ff'), { angle: x * 0.5 })).join(''),
  ),
  versus: picture(
    196,
    196,
    line(burst, ink, 9) +
      half(-1, '#ffb08a', '#f0382a') +
      half(1, '#a8ecff', '#2f86f0') +
      place(0, 0, blade('#2f5ad8'), { angle: -44 }) +
      place(0, 0, blade('#e0302a'), { angle: 44 }) +
      place(0, 0, thing('8,-44 8,-44 -18,4 -18,4 -2,4 -2,4 -10,44 -10,44 20,-10 20,-10 4,-10 4,-10 20,-44 20,-44', '#ffe24a', 4), {
        scale: 1.22,
      }) +
      glint(-6, -26, 9),
  ),
};
