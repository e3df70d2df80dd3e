/*
 * Draws hunt tokens: a metal plate on a red cord, with a coloured field and a motif. `token` holds
 * the shared layers, and the motif comes above the field but below the shine.
 */
import { deep } from '#art/cannons/parts';
import { blend, down, line, lines, onBothSides, oval, place, shape, smooth } from '#art/draw';
import { tiger } from '#art/effects/emblems/animals';
import { glint, gold, icon, ink, star, thing } from '#art/items';
import { sword } from '#art/windows/ornaments';

/**
 * These are points, so `token` calls `smooth` where it needs a path. The field repeats them at
 * 0.78, which leaves a metal border of about 8 at the bottom.
 */
const plate = '0,-38 10,-32 26,-32 26,-32 34,-20 30,0 30,20 20,32 0,42 -20,32 -30,20 -30,0 -34,-20 -26,-32 -26,-32 -10,-32';

/** A token from a great hunt. */
const token = (metal: string, colour: string, motif: string) =>
  icon(
    lines('M0 -34Q-8 -44 0 -46Q8 -44 0 -34', [ink, 7], ['#f0503a', 3]) +
      thing(plate, metal) +
      place(0, 1, line(smooth(plate), ink, 5) + shape(smooth(plate), down(blend(colour, '#ffffff', 0.4), `${colour} 50%`, deep(colour))), {
        scale: 0.78,
      }) +
      motif +
      line('M-24 -26L-12 -27M-28 -18L-26 -6', '#ffffffd0', 3.4),
  );

/**
 * Only the left sword is placed here; `onBothSides` supplies its counterpart.
 */
const swords = onBothSides(place(-11, 15, sword, { angle: 34, scale: 0.3 }));
/**
 * The star comes after the swords and covers the place where they meet.
 */
const hero = swords + place(0, 1, shape(star(15), ink) + shape(star(11.6), down('#fff6a0', '#ffb02a'))) + oval(0, 1, 3, 3, '#e0302a');

/** The tokens that open the boxes of the great hunts: the heroes' and the white tiger's. */
export default {
  item_10141: token(gold, '#c8281e', hero),
  item_10142: token('#c8dcf4', '#2a5ad0', place(0, 2, tiger, { scale: 0.54 }) + glint(25, -24, 7)),
};
