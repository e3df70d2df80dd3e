/*
 * Draws the cards, flasks, boxes and heart as separate pictures. The cards share one frame and
 * differ in colour and content, and the flasks differ only in their liquid. The boxes and their
 * lids are generated in pairs from a table.
 */
import { bulge, deep } from '#art/cannons/parts';
import { card, cardPane } from '#art/card';
import { blend, down, line, onBothSides, oval, picture, place, shape, smooth, solid } from '#art/draw';
import { goldCoin } from '#art/effects/coin';
import { boxFrontOf, boxLidOf } from '#art/effects/surpriseBox';
import { ink, star, thing } from '#art/items';
import { heap } from '#art/treasure';

/**
 * Each x adds two crossing diagonals, which lean 34 to either side over a height of 136. All of
 * them form one path, so a single line call paints the lattice.
 */
const lattice = [-60, -30, 0, 30, 60].map((x) => `M${x - 34} -68L${x + 34} 68M${x + 34} -68L${x - 34} 68`).join('');
/**
 * Keeps the lattice within the card's pane. The reference is built from cardPane itself, so it
 * follows a change of that outline.
 */
const clip = (drawing: string) => `<g clip-path="url(#clip|${cardPane})">${drawing}</g>`;

/** A jester on a playing card. */
const jester =
  onBothSides(
    thing('0,-30 20,-52 44,-46 50,-18 36,-10 24,-24 8,-16', '#e0302c', 4) + oval(50, -12, 8, 8, ink) + oval(50, -12, 5, 5, '#ffd23e'),
  ) +
  thing('-30,-14 0,-26 30,-14 30,14 0,44 -30,14', '#fff0dc', 4) +
  onBothSides(oval(12, 2, 5, 7, ink) + oval(13, 0, 1.8, 2.4, '#ffffff') + line('M4 -10L20 -6', ink, 4)) +
  line('M-16 20Q0 34 16 20', '#c8181e', 5) +
  oval(0, 12, 6, 6, '#e0302c');

const heart = smooth('0,30 -34,-2 -30,-26 -12,-30 0,-16 12,-30 30,-26 34,-2');
/**
 * The liquid is painted over the glass and spans about y 2 to 40, inside a body that ends at 46.
 * The stopper comes later, so it covers the top edge of the neck.
 */
const flask = (colour: string) =>
  picture(
    100,
    110,
    thing('-12,-46 12,-46 12,-18 38,22 30,46 -30,46 -38,22 -12,-18', '#d8f0ff', 4) +
      shape(smooth('-24,8 0,2 24,8 32,24 26,40 -26,40 -32,24'), down(blend(colour, '#ffffff', 0.4), colour, deep(colour))) +
      oval(-8, 20, 5, 5, '#ffffff90') +
      oval(10, 28, 4, 4, '#ffffff70') +
      thing('-14,-54 14,-54 14,-42 -14,-42', '#c8782a', 3.6) +
      line('M-22 14L-14 0', '#ffffff', 4),
  );

/**
 * Each pair holds the colour of the front and then that of the lid. Its position gives the number,
 * so the first pair becomes box_1 and lid_1.
 */
const boxes = [
  ['#2a8af0', '#1fb8d8'],
  ['#a04af0', '#f0408a'],
  ['#e8302c', '#ff9a1e'],
] as const;

/** Things for the games of caught fish: cards, the elixirs of a furnace, and boxes for three levels of difficulty. */
export default {
  card_back: card('#7a3ae0', clip(line(lattice, '#ffffff38', 5)) + place(0, 0, shape(star(36), ink) + shape(star(29), '#ffd84a'))),
  card_coin: card('#1f8ae0', place(0, 0, goldCoin(0), { scale: 1.6 })),
  card_coins: card('#1fa84a', place(0, 34, heap(40, 44, 7))),
  card_joker: card('#4a1a6a', jester),
  ...Object.fromEntries(
    boxes.flatMap(([front, lid], i) => [
      [`box_${i + 1}`, picture(190, 180, place(0, -18, boxFrontOf(front)))],
      [`lid_${i + 1}`, picture(200, 120, place(0, 28, boxLidOf(lid)))],
    ]),
  ),
  heart: picture(80, 76, solid(heart, bulge('#f0302c'), ink, 4) + line('M-22 -8Q-22 -20 -12 -21', '#ffffff', 5)),
  flask_1: flask('#3ac85a'),
  flask_2: flask('#2a8af0'),
  flask_3: flask('#b04af0'),
  flask_4: flask('#f0408a'),
  flask_5: flask('#ffae1e'),
};
