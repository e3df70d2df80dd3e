/*
 * Composes one card from a clipped burst of rays, a fan of three small cards and a dark field for
 * the number.
 */
import { card, cardPane } from '#art/card';
import { clipped, down, line, lines, oval, place, polygon, shape } from '#art/draw';
import { glint, ink, star, thing } from '#art/items';

/**
 * The 14 rays are about 25.7 degrees apart and 13.8 wide, which leaves gaps of nearly 12. The
 * first points straight up.
 */
const rays = Array.from({ length: 14 }, (_, i) => {
  const at = (turn: number) => [Math.sin(turn) * 130, -20 - Math.cos(turn) * 130] as const;
  return polygon([[0, -20], at((i / 7) * Math.PI - 0.12), at((i / 7) * Math.PI + 0.12)]);
}).join('');

/** A golden card, 44 wide. */
const small =
  thing('-21,-29 -21,-29 21,-29 21,-29 21,29 21,29 -21,29 -21,29', '#ffb01e', 3.6) +
  line('M-14 -22H14V22H-14Z', '#c8780f', 2.6) +
  shape(star(14), '#a8560c') +
  place(0, -1, shape(star(12), '#fffbe0'));
/**
 * The upright card comes last so that it overlaps the tilted ones.
 */
const fan =
  place(-19, -15, small, { angle: -20, scale: 0.9 }) +
  place(19, -15, small, { angle: 20, scale: 0.9 }) +
  place(0, -22, small, { scale: 1.08 });

/**
 * It spans y 24 to 58, so its middle is at 41, where the number goes.
 */
const field = 'M-42 24H42V58H-42Z';

/** A card that shows how many golden cards it gives. The number is 41 below its middle. */
export default {
  card_gold: card(
    '#f08a14',
    clipped(cardPane, shape(rays, '#fff2a070') + oval(0, -20, 46, 46, '#fff6c050')) +
      fan +
      lines(field, [ink, 9], ['#ffe27a', 4]) +
      shape(field, down('#5a1c04', '#a8480c')) +
      glint(-26, -44, 8),
  ),
};
