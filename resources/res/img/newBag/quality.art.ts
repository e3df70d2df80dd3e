/*
 * Draws three badges on one plate outline, so that only the colour and the number of stars set
 * them apart.
 */
import { deep } from '#art/cannons/parts';
import { blend, down, lines, picture, place, shape, smooth } from '#art/draw';
import { ink, star } from '#art/items';

const plate = smooth('-34,-13 -34,-13 0,-17 34,-13 34,-13 29,0 34,13 34,13 0,17 -34,13 -34,13 -29,0');

/**
 * The stars are 18 apart and centred as a row: two stand at -9 and 9, three at -18, 0 and 18.
 */
const badge = (colour: string, stars: number) =>
  picture(
    80,
    44,
    lines(plate, [ink, 8], ['#ffd04a', 3.4]) +
      shape(plate, down(blend(colour, '#ffffff', 0.5), `${colour} 50%`, deep(colour))) +
      shape('M-30 -10Q0 -15 30 -10L28 -3Q0 -8 -28 -3Z', '#ffffff48') +
      Array.from({ length: stars }, (_, i) =>
        place((i - (stars - 1) / 2) * 18, 0, shape(star(11), ink) + shape(star(8.6), down('#fffbd0', '#ffc62e'))),
      ).join(''),
  );

/** The quality of a cannon or of wings, as one to three stars. */
export default { newBag_23: badge('#3f9af0', 1), newBag_22: badge('#a850f0', 2), newBag_21: badge('#f0502e', 3) };
