import { clipped, dots, down, line, lines, oval, place, polygon, shape } from '#art/draw';
import { glint, icon, ink, star, thing } from '#art/items';

const phoneFace =
  thing('-22,-42 22,-42 22,-42 22,42 22,42 -22,42 -22,42 -22,-42', '#3a4a7a') +
  shape('M-17.5 -34L17.5 -34L17.5 33L-17.5 33Z', ink) +
  shape('M-16 -32.5L16 -32.5L16 31.5L-16 31.5Z', down('#8af0ff', '#3f9af0 50%', '#7a4af0')) +
  oval(0, 37, 2.4, 2.4, '#c8e4ff') +
  line('M-5 -38L5 -38', '#c8e4ff', 2.4) +
  shape('M-16 -32.5L6 -32.5L-16 10Z', '#ffffff50');

const phone = icon(
  place(0, 0, phoneFace + place(0, 0, shape(star(12), ink) + shape(star(9.6), '#ffe45a')), { angle: 12, scale: 0.94 }) + glint(20, -28, 8),
);

/** A piece of a card with a rough edge. */
const piece = polygon('-34,-20 -12,-26 2,-17 16,-26 30,-12 22,2 32,16 10,26 -4,18 -22,27 -36,12 -28,-4');
/** The line along which the phone is broken. */
const crack = 'M-23.5 4L-13 13L-4 0L6 12L14 -2L23.5 7';

const receiver = 'M-11 -13Q-12 2 -1 10Q7 16 13 13';
const handset = lines(receiver, [ink, 13], ['#ffffff', 7]);

const creditFace =
  thing('-40,-26 -40,-26 40,-26 40,-26 40,26 40,26 -40,26 -40,26', '#2fb05a') +
  shape('M-40 -16L40 -16L40 -8L-40 -8Z', '#0c5a2a') +
  place(-17, 8, handset, { scale: 0.72 }) +
  line('M8 4L30 4M8 13L24 13', '#ffffffd0', 4);

const credit = icon(place(0, 0, creditFace, { angle: -14 }) + glint(30, -24, 8));

const cart = 'M-26 -12L-18 -12L-12 10L12 10L17 -6L-16 -6';
const shopping = icon(
  place(
    0,
    0,
    thing('-40,-27 -40,-27 40,-27 40,-27 40,27 40,27 -40,27 -40,27', '#ff8a2a') +
      shape('M17 -27L27 -27L27 27L17 27Z', '#e0302a') +
      place(-9, 2, lines(cart, [ink, 9], ['#ffffff', 4.4]) + dots('-9,17 9,17', ink, 9) + dots('-9,17 9,17', '#ffffff', 5)) +
      place(
        22,
        -27,
        thing('0,0 0,0 -17,-11 -19,2 -13,9', '#ff5a4a', 2.8) +
          thing('0,0 0,0 17,-11 19,2 13,9', '#ff5a4a', 2.8) +
          oval(0, 1, 4.4, 4.4, ink),
      ),
    { angle: -10, scale: 0.98 },
  ) + glint(-28, 24, 8),
);

/** Goods that are sent to the winner's home. */
export default {
  item_888: shopping,
  /** Phone credit: a piece of the card, and the whole card. */
  item_10514: icon(
    place(0, 2, line(piece, ink, 7.6) + clipped(piece, place(2, 0, creditFace, { scale: 1.15 })) + line(piece, '#ffffffb0', 1.8), {
      angle: -14,
    }),
  ),
  item_10515: credit,
  item_10523: phone,
  /** The same phone, for lists of prizes that don't say how players get it. */
  item_11000: phone,
  item_10524: icon(
    place(-3, 18, clipped(`${crack}L30 0L30 -60L-30 -60L-30 0Z`, phoneFace) + line(crack, ink, 4), {
      angle: 12,
      scale: 1.14,
    }) + glint(20, -22, 8),
  ),
};
