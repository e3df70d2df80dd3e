/*
 * Draws the motifs for a handful of contest buttons and lays each on a coloured disc. The toad,
 * the duel and the envelope are put together here, while the fish king and the lucky bag are whole
 * pictures from elsewhere, shrunk to about a third before the disc scales them again.
 */
import { across, dots, line, onBothSides, oval, place, polygon, shape, smooth } from '#art/draw';
import { bull, dragon } from '#art/effects/emblems/animals';
import { fishKingWhole } from '#art/fishKing';
import { cheeks, skin } from '#art/heads';
import { disc, glasses, ink } from '#art/hud';
import { glint, gold, star, thing } from '#art/items';
import { luckyBagWhole } from '#art/luckyBag';

/** The face of a toad in five colours. */
const face = smooth('0,-22 28,-22 46,-4 46,16 30,32 0,38 -30,32 -46,16 -46,-4 -28,-22');
/**
 * The eyes are painted before the face, which hides their lower parts. The face is stroked 8 wide
 * and then filled, so only the outer 4 of the ink remains.
 */
const toad =
  onBothSides(skin('10,-18 12,-40 27,-48 42,-40 43,-18', '#4fc86a') + oval(27, -30, 12.6, 13, ink) + oval(27, -30, 10, 10.6, '#fff6c0')) +
  onBothSides(oval(26, -29, 6, 7.4, ink) + oval(23.6, -32.6, 2.6, 2.8, '#ffffff')) +
  line(face, ink, 8) +
  shape(face, across('#ff5a4a', '#ffae2e 26%', '#6fd83e 50%', '#35a8f5 74%', '#a85af5')) +
  shape(smooth('-36,18 0,26 36,18 26,30 0,35 -26,30'), '#fff6dca0') +
  line('M-40 4Q0 30 40 4', ink, 4.4) +
  onBothSides(oval(6, -8, 2.6, 2.2, ink)) +
  cheeks(32, 0, '#ffffff70') +
  line('M-34 -6Q-28 -15 -14 -17', '#ffffffb0', 4);

/**
 * Used for both the ink stroke and the yellow fill, so the edge follows any change of shape.
 */
const bolt = polygon('10,-50 -16,4 -2,4 -12,48 18,-10 4,-10 20,-50');

/** Two bosses with lightning between them. */
const duel =
  place(-21, 1, dragon, { scale: 0.8, angle: -8 }) +
  place(22, 1, bull, { scale: 0.8, angle: 8 }) +
  line(bolt, ink, 9) +
  shape(bolt, '#ffe03a') +
  line('M9 -42L-8 -4', '#ffffff', 4);

/**
 * An envelope. The flap is painted over the folds, and the star over the tip of the flap.
 */
const post = place(
  0,
  3,
  thing('-42,-27 -42,-27 42,-27 42,-27 42,31 42,31 -42,31 -42,31', '#5a4af0') +
    line('M-38 27L-10 2M38 27L10 2', '#b8a8ff', 3.4) +
    thing('-42,-27 -42,-27 42,-27 42,-27 6,11 -6,11', '#8a7aff') +
    dots('-24,-18 22,-19 0,-20 -32,8 33,10 -20,24 22,23', '#ffffffb0', 4) +
    place(0, 5, shape(star(27), ink) + shape(star(21.6), gold) + shape(star(12), '#fff6b8')),
  { angle: -8 },
);

/** The buttons for bets, star posts, the fishing kings' contest and the lucky bag. */
export default {
  bet_toad: disc(glasses.event, place(0, 5, toad), 0.62),
  bet_duel: disc(glasses.call, duel, 0.56),
  star_post: disc(glasses.menu, post + glint(32, -26, 9), 0.66),
  fishing_king: disc(glasses.menu, place(4, 8, fishKingWhole(10), { scale: 0.38 }), 0.72),
  lucky_bag: disc(glasses.welfare, place(0, 7, luckyBagWhole(11), { scale: 0.33 }), 0.72),
};
