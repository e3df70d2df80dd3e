/*
 * Builds each season's badge from the same shield, laurel, crown and star, with only the colour
 * and the printed number changing.
 */
import { deep } from '#art/cannons/parts';
import { blend, down, lines, onBothSides, picture, place, shape, smooth } from '#art/draw';
import { crown } from '#art/festive';
import { glint, ink, star, thing } from '#art/items';
import { text } from '#art/text';

const shield = smooth('0,-37 20,-30 38,-33 38,-33 39,4 22,30 0,44 -22,30 -39,4 -38,-33 -38,-33 -20,-30');
/**
 * The leaf is drawn upright, and laurel turns it along the curve. The factor 57 roughly converts
 * radians to degrees: at turn 1 the leaf sits near 26, 39 and is turned by 33.
 */
const leaf = thing('0,-13 6,-2 0,10 -6,-2', '#ffc83a', 2.6);
/** Half a laurel wreath around the lower part of the shield. */
const laurel = [0.2, 0.6, 1, 1.4]
  .map((turn) => place(Math.cos(turn) * 49, Math.sin(turn) * 49 - 2, leaf, { angle: 90 - turn * 57 }))
  .join('');

const badge = (season: number, colour: string) =>
  picture(
    124,
    130,
    onBothSides(laurel) +
      lines(shield, [ink, 13], [down('#fff2a0', '#ffc83a 45%', '#c0700c'), 7]) +
      shape(shield, down(blend(colour, '#ffffff', 0.5), `${colour} 50%`, deep(colour))) +
      shape('M-33 -27Q0 -24 33 -27L33 -10Q0 -2 -33 -10Z', '#ffffff38') +
      place(0, -41, crown(46)) +
      text(`S${season}`, { size: 38, y: 3, room: 62 }, { fill: down('#ffffff', '#fff2a0 45%', '#ffb42e'), ink, outline: 0.13 }) +
      place(0, 31, shape(star(10), ink) + shape(star(7.4), '#fffbd0')) +
      glint(-26, -20, 8),
  );

/**
 * The order fixes the seasons: the first colour becomes sj_1 with the text S1. Add new ones at the
 * end, or the existing badges change colour.
 */
const colours = ['#2a8ae8', '#e0509a', '#2aa86a', '#e0642a', '#7a3ae8', '#1fa8b8', '#d8342a'];

/** A badge for each season. */
export default Object.fromEntries(colours.map((colour, i) => [`sj_${i + 1}`, badge(i + 1, colour)]));
