/*
 * Draws a duck in separate parts made of SVG shapes, in which later shapes cover earlier ones,
 * together with things to wear and a plate. The parts are built once when the module loads, except
 * the body, a function because its colour and size vary. The parts share `ink`, `piece` and a few
 * paints, so changing one of these constants shows in many places. Head, beak, eye and headgear
 * use the same coordinates and fit together without being moved.
 */
import { ball, blend, down, line, oval, type Points, place, pointsOf, shape, slant, smooth } from '../draw';
import { crown as royalCrown } from '../festive';
import { star } from '../items';
import { carver } from './carve';
import { eyes } from './faces';
import { symmetric } from './points';

const ink = '#5a2404';
const width = 4.2;
const piece = carver(ink, width, '#ffb04ab0');
const gold = slant('#fffbd0', '#ffcf4a 48%', '#c0701a');
const beakPaint = slant('#ffd08a', '#ff7a1e 45%', '#c8380e');

/**
 * Multiplies both coordinates, so a shape grows away from (0,0): at size 1.2 the point -110,-42
 * becomes -132,-50.4. The body's outline, belly and highlight all need the same size, or they
 * would drift apart.
 */
const swollen = (points: Points, size: number) => pointsOf(points).map(([x, y]) => [x * size, y * size] as const);

/** The duck's body. The more it has eaten, the fatter it is. */
export const trunk = (colour: string, size: number) =>
  piece(
    smooth(swollen('-86,-14 -110,-42 -112,-64 -92,-62 -66,-40 -30,-34 20,-38 58,-26 80,2 80,32 56,58 10,68 -42,64 -76,42 -92,12', size)),
    slant(blend(colour, '#ffffff', 0.66), `${colour} 45%`, blend(colour, '#a83a00', 0.62)),
    {
      marks: shape(smooth(swollen('90,20 50,40 -10,46 -90,30 -60,80 80,80', size)), blend(colour, '#ffffff', 0.4)),
    },
  ) + shape(smooth(swollen('-60,-28 -20,-30 30,-30 58,-16 20,-20 -24,-20', size)), '#ffffffa0');

export const wing = piece(
  smooth('-22,-18 10,-24 36,-10 42,10 24,28 -4,30 -34,40 -34,40 -30,26 -54,24 -54,24 -44,10 -62,2 -62,2 -40,-8'),
  slant('#fff6a0', '#ffd02e 45%', '#e08a14'),
);
export const foot = piece(smooth('-8,-12 8,-12 10,6 34,16 34,16 28,22 34,30 34,30 16,30 10,36 4,30 -14,28 -14,28 -8,8'), beakPaint);

export const head =
  piece(smooth('-46,6 -44,-26 -22,-50 10,-54 38,-40 50,-14 46,16 26,38 -6,42 -34,32'), slant('#fffac0', '#ffd930 45%', '#e88f14')) +
  shape(smooth('-30,-22 -12,-42 12,-46 28,-36 4,-34 -16,-20'), '#ffffffc0') +
  oval(2, 18, 10, 6.4, '#ff8a5ab0');
export const look = eyes(18, -12, 15, { ink, iris: '#3a9ae8', skin: '#f0b428' });
/**
 * The root at x = 36 lies inside the head, whose outline reaches x = 50, so no gap shows between
 * them.
 */
export const upperBeak = piece(smooth('36,-8 54,-16 70,-4 96,-4 106,6 94,16 64,14 38,16'), beakPaint, {
  marks: line('M74 0L80 2', ink, 5),
});
export const lowerBeak = piece(smooth('36,10 62,14 88,18 84,28 62,32 40,26'), slant('#ff9a4a', '#d8480e'));

// The more the duck is worth, the more it wears.

export const tuft = piece(
  smooth('-10,-44 -26,-66 -20,-80 -20,-80 -8,-66 -4,-90 -4,-90 6,-68 18,-82 18,-82 16,-58 8,-46'),
  slant('#fff6a0', '#ffd02e'),
);
/**
 * `oval` adds no outline, so the badge gets one from an ink disc of radius 10 under a yellow one
 * of radius 7.
 */
export const cap =
  piece(smooth('-44,-40 -46,-66 -22,-82 16,-84 42,-70 44,-46 44,-46 0,-38'), slant('#ffffff', '#eaf4ff 50%', '#9ab8e0')) +
  piece(smooth('-48,-52 -48,-52 0,-42 48,-56 48,-56 50,-38 50,-38 0,-26 -46,-36 -46,-36'), down('#4a9af0', '#123a9a')) +
  oval(6, -42, 10, 10, ink) +
  oval(6, -42, 7, 7, '#ffd23e');
export const hat =
  piece(smooth('-34,-46 -34,-46 -38,-96 -38,-96 0,-102 38,-98 38,-98 34,-46 34,-46 0,-40'), slant('#7a5ae0', '#3a1a9a 45%', '#1a0a4a')) +
  piece(smooth('-37,-66 0,-60 36,-67 34,-48 0,-42 -35,-47'), down('#ff7a8a', '#c01a3a')) +
  piece(smooth('-62,-52 -30,-46 0,-42 32,-47 62,-56 54,-36 0,-26 -56,-34'), slant('#7a5ae0', '#2a1278'));
export const crown = royalCrown(104);

/**
 * The strap comes first, so that the lens, which begins at x = -4, hides its end at x = 0.
 */
export const glasses =
  line('M-44 -18L0 -18', ink, 8) +
  piece(smooth('-4,-26 44,-28 48,-10 34,4 14,4 0,-8'), slant('#6a4aff', '#1a0a3a 60%')) +
  shape('M8 -20L18 -21L10 -6L5 -8Z', '#ffffffb0');

export const scarf =
  piece(smooth('-40,30 -10,44 24,40 46,26 50,40 26,58 -10,60 -42,46'), down('#6ab0ff', '#1a4ac0')) +
  piece(smooth('20,48 44,52 58,78 58,78 40,74 32,88 32,88 14,60'), down('#4a9af0', '#123a9a'));
const links = pointsOf('-38,36 -26,46 -12,53 4,56 20,54 34,46 44,36');
/**
 * All ink discs come before the gold ones. Neighbouring links are 14 to 16.3 apart, less than 10 +
 * 6.6, so if each link were drawn whole, the ink of the next would cut into its gold.
 */
export const chain =
  links.map(([x, y]) => oval(x, y, 10, 10, ink)).join('') +
  links.map(([x, y]) => oval(x, y, 6.6, 6.6, gold)).join('') +
  oval(6, 78, 23, 23, ink) +
  oval(6, 78, 19, 19, ball('#fffbd0', '#ffd23e 45%', '#d9820f')) +
  place(6, 78, shape(star(13), '#b8640a'));
export const cloak =
  piece(
    smooth('-30,14 -66,0 -112,-8 -150,-18 -158,4 -142,40 -136,80 -136,80 -108,66 -90,94 -90,94 -62,72 -36,88 -36,88 -10,62 12,44'),
    down('#e05aff', '#9a22cc 45%', '#4a0a7a'),
    { marks: line('M-50 14Q-74 40 -88 84M-96 4Q-122 34 -130 72', '#4a0a7a', 5), rim: '#ffcf4ad0' },
  ) +
  piece(smooth('-44,28 -10,40 22,38 46,22 54,40 30,62 -10,66 -48,50'), slant('#ffffff', '#f4f0ff 50%', '#b8a8d8'), {
    marks: line('M-30 46L-28 50M-8 54L-7 58M16 53L17 57M36 42L38 46', ink, 5),
  }) +
  oval(4, 66, 15, 15, ink) +
  oval(4, 66, 11, 11, ball('#fff', '#ff5a8a 40%', '#9a0a3a'));

/** A wing to the right of the plate that shows the duck's worth. */
export const plateWing = piece(
  smooth('-30,20 -34,-8 -12,-24 20,-34 56,-38 56,-38 48,-22 62,-18 62,-18 44,-4 54,2 54,2 32,12 38,20 38,20 6,26'),
  gold,
  { marks: line('M-20 4Q16 -22 50 -34M-16 10Q16 -8 54 -16M-12 16Q14 4 46 2', '#b8640ab0', 4) },
);
/**
 * The points run from the top middle down the left side, and `symmetric` supplies the right. The
 * red field leaves a gold edge 12 wide at the sides and 10 at the top and bottom.
 */
export const plate =
  piece(smooth(symmetric('0,-34 -50,-32 -78,-24 -88,0 -78,24 -50,32 0,34')), gold) +
  piece(smooth(symmetric('0,-24 -46,-23 -68,-17 -76,0 -68,17 -46,23 0,24')), down('#ff7a5a', '#d0202e 50%', '#7a0a22'), {
    rim: '#ffcf4a60',
  });
export const plateStar = piece(star(16), slant('#fffbd0', '#ffd23e 45%', '#e08a14'));
