/*
 * Draws five round plates, `beishu_1` to `beishu_5`, and a wide plate with a mooncake at its left
 * end. The index of a colour also sets how much ornament its plate gets, so the order of the
 * colours matters.
 */
import { bulge, deep } from '#art/cannons/parts';
import { ball, dots, down, glow, line, onBothSides, oval, picture, place, polygon, shape, smooth, solid } from '#art/draw';
import { circle } from '#art/effects/emblems/things';
import { spikes } from '#art/effects/light';
import { plate } from '#art/festive';
import { glint, ink, star } from '#art/items';

/**
 * Index 0 is the plain plate. Feathers come from index 1 on, spikes from index 3, and the star
 * only at index 4, so a sixth colour would lose the star.
 */
const colours = ['#3a7ae0', '#12a08a', '#8a3ae0', '#e0308a', '#f06a1a'];
const feather = smooth('0,0 20,-12 50,-13 66,-3 66,-3 50,6 22,9');

/** The plate of the multiple. It gets richer with each of the moon lady's shots, and the room makes it larger, too. */
const multiple = (colour: string, i: number) =>
  (i > 2 ? shape(spikes(16, 84, 52, 3), glow('#ffffff 50%', '#ffe07a 75%', '#ffb02e')) : '') +
  (i > 0
    ? onBothSides(
        [-34, -8, 18]
          .map((angle) => place(38, 4, solid(feather, down('#fffbd0', '#ffc62e 55%', '#e8780c'), ink, 3), { angle, scale: 0.5 + i * 0.11 }))
          .join(''),
      )
    : '') +
  oval(0, 2, 56, 56, ink) +
  oval(0, 0, 52, 52, down('#fff8c0', '#ffcf3c 35%', '#e08a14 80%', '#ffc84a')) +
  oval(0, 0, 43, 43, ink) +
  oval(0, 0, 40, 40, ball('#ffffff', `${colour} 55%`, deep(colour))) +
  circle(8 + i * 2, 47.5)
    .map(([x, y]) => oval(x, y, 3.6, 3.6, '#5a2a08') + oval(x, y, 2.4, 2.4, '#ffffff'))
    .join('') +
  line('M-30 -14Q-24 -28 -8 -33', '#ffffffd0', 4) +
  (i === 4 ? place(0, -56, shape(star(19), ink) + shape(star(14), '#ffe45a')) : '');

/**
 * Ten petal centres on a circle of radius 38, about 23.5 apart.
 */
const petals = circle(10, 38);
/**
 * The petals are drawn in three full passes because they overlap: in a single pass, the outline of
 * one would cover its neighbour. The top sits 5 higher than the brown layer, which leaves a
 * visible side.
 */
const mooncake =
  petals.map(([x, y]) => oval(x, y + 3, 17, 17, ink)).join('') +
  petals.map(([x, y]) => oval(x, y + 3, 13.4, 13.4, '#9a4a10')).join('') +
  petals.map(([x, y]) => oval(x, y - 2, 13.4, 13.4, bulge('#f0a83a'))).join('') +
  oval(0, -2, 38, 38, bulge('#f5b54a')) +
  oval(0, -2, 29, 29, '#c8701a') +
  oval(0, -1, 26, 26, bulge('#f5b54a')) +
  place(0, -1, line(polygon(circle(5, 15)), '#a8560f', 3.4) + dots('0,0', '#a8560f', 9)) +
  glint(-22, -26, 10);

/**
 * Index 4 gives `beishu_5`, with 16 studs and feathers at scale 0.94.
 */
export default {
  ...Object.fromEntries(colours.map((colour, i) => [`beishu_${i + 1}`, picture(220, 190, multiple(colour, i))])),
  /** The golden mooncakes that the player wins. The number is to the right of the middle. */
  yuebing: picture(360, 120, plate(140, 30, '#b8286a') + place(-124, -2, mooncake)),
};
