/*
 * Draws objects as SVG strings, built once when the module loads, from a few makers for gems,
 * crystals, hearts, petals and plumes. Dark outlines are a wider stroke or a larger shape beneath
 * the coloured one, so the order of the terms in each sum decides what is seen. Sharp corners in
 * the outlines are often written as the same point twice; both have to be moved together. Several
 * objects are reused in the heads of characters, and circle gives places around a rim.
 */
import { deep } from '../../cannons/parts';
import { ball, blend, dots, down, hoop, line, lines, onBothSides, oval, type Point, place, polygon, shape, slant } from '../../draw';
import { glint, gold, ink, star, thing } from '../../items';

// Things for the emblems of prize plates, about 90 wide, centred on (0,0).

const jewel = (outline: string, facets: string, colour: string) =>
  line(polygon(outline), ink, 7) +
  shape(polygon(outline), slant(blend(colour, '#ffffff', 0.75), `${colour} 50%`, deep(colour))) +
  line(facets, '#ffffffa0', 2.4);
/**
 * The facet lines end at corners of the outline, so both strings must be changed together.
 */
const brilliant = (colour: string) =>
  jewel('-22,-24 22,-24 38,-4 0,34 -38,-4', 'M-38 -4L38 -4M-22 -24L-12 -4L0 34M22 -24L12 -4L0 34M-12 -4L0 -24L12 -4', colour);
/**
 * The blue gem is painted after the smaller ones at its sides and covers their inner edges.
 */
export const gems =
  place(-28, 10, brilliant('#f0384a'), { scale: 0.68, angle: -18 }) +
  place(28, 10, brilliant('#2fc86a'), { scale: 0.68, angle: 18 }) +
  place(0, -6, brilliant('#3fa8ff')) +
  glint(-14, -22, 11);
/**
 * At scale 1.22 the half width of 38 becomes about 46, which fills the usual width of 90. The
 * glints stay outside the scaling and keep their own size.
 */
export const pinkDiamond = place(0, 0, brilliant('#ff6ac0'), { scale: 1.22 }) + glint(-20, -24, 14) + glint(26, 8, 8);

/**
 * A pointed crystal with its foot at y 30 and its tip at -high. The shoulders are 1.5 times half
 * below the tip: high 48 and half 14 put them at -27. They must stay above the foot, so high + 30
 * has to exceed 1.5 times half.
 */
const shard = (high: number, half: number, colour: string) => {
  const d = polygon([
    [-half, 30],
    [-half, -high + half * 1.5],
    [0, -high],
    [half, -high + half * 1.5],
    [half, 30],
  ]);
  // The bright edge starts 2 above the foot and ends 3 below the tip, which keeps it off the dark
  // outline.
  return (
    line(d, ink, 7) +
    shape(d, down('#ffffff', `${colour} 45%`, deep(colour))) +
    line(`M${-half * 0.3} 28L${-half * 0.3} ${-high + half * 2}L0 ${-high + 3}`, '#ffffffb0', 3)
  );
};
/**
 * The side crystals turn about their own origin, so they lean outwards while their feet swing in
 * to about 4 from the middle, at y 27. The pale heap is painted afterwards and hides all three
 * feet.
 */
export const crystals =
  place(-20, 2, shard(30, 10, '#6ac8ff'), { angle: -32 }) +
  place(20, 2, shard(32, 10, '#6ac8ff'), { angle: 32 }) +
  shard(48, 14, '#4ab0ff') +
  thing('-40,28 -24,18 0,24 24,18 40,28 34,38 -34,38', '#eaf8ff', 3.2) +
  glint(6, -32, 11);

/**
 * The pearl covers the lower ends of the ribs, which meet near y 24.
 */
export const shell =
  thing('-14,22 -14,22 -46,8 -44,-16 -30,-34 -12,-42 0,-44 12,-42 30,-34 44,-16 46,8 14,22 14,22 12,34 -12,34', '#ff8ab8', 4) +
  line('M-8 24L-30 -18M-3 24L-12 -34M3 24L12 -34M8 24L30 -18', '#c0407a', 3.4) +
  line('M-36 -14Q-24 -32 -8 -37', '#ffffffd0', 4) +
  oval(0, 22, 15, 15, ink) +
  oval(0, 22, 12, 12, ball('#ffffff', '#fff0fa 45%', '#d8a8e8')) +
  glint(-4, 18, 8);

/**
 * The lid is 5 wider than the box on each side. The ribbon runs from the top of the lid at -20 to
 * the bottom of the box at 36, so it must be painted after both, and the knot after the bow.
 */
export const gift =
  thing('-34,-8 -34,-8 34,-8 34,-8 31,36 31,36 -31,36 -31,36', '#3f9af5') +
  thing('-39,-20 -39,-20 39,-20 39,-20 39,-4 39,-4 -39,-4 -39,-4', '#5ab4ff') +
  thing('-8,-20 -8,-20 8,-20 8,-20 8,36 8,36 -8,36 -8,36', gold, 3) +
  onBothSides(thing('2,-22 14,-42 32,-44 34,-30 20,-22', '#ffd23e', 3.4) + line('M12 -27Q20 -35 27 -36', '#b8640a', 3)) +
  thing('-7,-28 7,-28 8,-18 -8,-18', '#ffe27a', 3);

export const bolt =
  thing('10,-50 10,-50 -28,6 -28,6 -4,6 -4,6 -14,48 -14,48 30,-12 30,-12 6,-12 6,-12 24,-50 24,-50', '#ffdc2e', 4.4) +
  line('M11 -42L-12 -7', '#ffffffe0', 5) +
  line('M-40 -18L-30 -14M-44 8L-34 8M42 10L32 8M44 -22L34 -20', '#8af0ff', 5);

/**
 * The lower tip and the notch on the middle line are doubled points, while the lobes have single
 * ones. The second half repeats the first in reverse order with x negated, which keeps the heart
 * symmetric.
 */
const heartShape = '0,36 0,36 -36,2 -38,-22 -22,-36 -6,-30 0,-18 0,-18 6,-30 22,-36 38,-22 36,2';
const heart = (colour: string) => thing(heartShape, colour, 4) + line('M-29 -12Q-28 -25 -18 -27', '#ffffffe0', 6);
export const hearts =
  place(-17, -4, heart('#ff4a7a'), { scale: 0.86, angle: -14 }) + place(19, 8, heart('#ff8ab0'), { scale: 0.7, angle: 14 });
/**
 * The wings begin at x 22, inside the heart's half width of 38, so the heart has to come after
 * them.
 */
export const wingedHeart =
  onBothSides(
    thing('22,-4 40,-30 62,-36 62,-36 56,-22 60,-12 60,-12 50,-6 50,4 50,4 30,12', '#fff6e8', 3.2) +
      line('M32 -2Q44 -16 55 -22M34 5Q42 -2 48 -4', '#d8b090', 2.6),
  ) + heart('#ff3a6a');
/**
 * The leaves come first, and the bloom covers the ends where they meet.
 */
export const rose =
  thing('-6,20 -40,12 -44,32 -24,40 0,30', '#3fb84a', 3.2) +
  thing('6,20 40,12 44,32 24,40 0,30', '#3fb84a', 3.2) +
  thing('0,-42 26,-36 40,-12 34,14 16,28 0,31 -16,28 -34,14 -40,-12 -26,-36', '#f0304a', 4) +
  line('M-28 -14Q-14 8 0 8Q14 8 28 -14M-18 -24Q-12 -4 0 -4Q12 -4 18 -24M-8 -16Q0 -32 8 -18Q2 -8 -4 -16', '#8a0a24', 3.8) +
  line('M-31 -18Q-26 -30 -14 -35', '#ffb0c0', 4.4);

/**
 * The rice shares its top points with the leaf, so their upper edges coincide; move them in both
 * outlines.
 */
export const zongzi =
  thing('0,-44 0,-44 12,-36 42,22 42,22 34,32 -34,32 -34,32 -42,22 -42,22 -12,-36', '#4fb84a', 4) +
  thing('0,-44 0,-44 12,-36 24,-12 24,-12 8,-4 0,-10 -8,-4 -24,-12 -24,-12 -12,-36', '#fffbe8', 3.2) +
  line('M-20 -6Q-14 14 -30 30M20 -6Q14 14 30 30M0 -6L0 30', '#1f7a2a', 3.4) +
  lines('M-35 8Q0 20 35 8', [ink, 9], ['#f0503a', 5]) +
  onBothSides(thing('2,14 12,6 20,12 12,20', '#f0503a', 2.6));

/**
 * The same path is stroked dark at 17 and gold at 10, which leaves a rim of 3.5. The ring has 14
 * and 7 for the same rim. The path is written out twice, so a change of shape must be made in
 * both.
 */
export const anchor =
  line('M0 -24L0 34M-18 -12L18 -12M-36 8Q-32 36 0 38Q32 36 36 8', ink, 17) +
  `<circle cy="-33" r="10" fill="none" stroke="${ink}" stroke-width="14"/><circle cy="-33" r="10" fill="none" stroke="${gold}" stroke-width="7"/>` +
  line('M0 -22L0 34M-18 -12L18 -12M-36 8Q-32 36 0 38Q32 36 36 8', gold, 10) +
  line('M-2.4 -20L-2.4 30M-16 -14L-4 -14M-37 10Q-33 30 -12 35', '#fff6c0', 3.2) +
  onBothSides(thing('36,-8 36,-8 48,14 48,14 24,14 24,14', gold, 3.2));

/**
 * Four lines through the middle make eight spokes. They reach 44, while the dark hoop ends at 27 +
 * 8.5 = 35.5, so the rest sticks out as handles.
 */
export const wheel =
  [0, 45, 90, 135].map((angle) => place(0, 0, lines('M0 -44L0 44', [ink, 13], ['#c8783a', 7]), { angle })).join('') +
  hoop(27, ink, 17) +
  hoop(27, '#e09a4a', 10) +
  hoop(29, '#ffe0a0', 2.6) +
  oval(0, 0, 12, 12, ink) +
  oval(0, 0, 9, 9, ball('#fff6c0', gold, '#a85a0c'));

/**
 * The trails run up to the right, so the star seems to fall to the lower left. It is painted after
 * them and hides their lower ends.
 */
export const meteor =
  lines('M4 -6L46 -40M-8 -14L26 -46M14 8L50 -18', [ink, 13], [down('#ff8a1e', '#ffe04a'), 7]) +
  place(-10, 10, shape(star(39), ink) + shape(star(32), down('#fffde0', '#ffd83e 50%', '#ff9a1e')) + oval(-9, -9, 6, 4, '#fff'), {
    angle: -14,
  });

/**
 * Each petal points up from the middle and is then turned by its share of the circle, so five
 * petals stand 72 degrees apart. With long 40 the two tips are at y -40 and the notch between them
 * is at -34.4.
 */
const petals = (count: number, colour: string, long: number) =>
  Array.from({ length: count }, (_, i) =>
    place(
      0,
      0,
      thing(
        `0,2 ${-long * 0.42},${-long * 0.5} ${-long * 0.3},${-long} 0,${-long * 0.86} ${long * 0.3},${-long} ${long * 0.42},${-long * 0.5}`,
        colour,
        3.2,
      ),
      {
        angle: (i * 360) / count,
      },
    ),
  ).join('');
/**
 * The yellow dots lie about 12 around 0,-4, the middle of the large flower. They are not placed
 * with the petals, so moving the flower means moving them as well.
 */
export const blossom =
  lines('M-52 34Q-20 20 10 26Q34 30 52 10', [ink, 10], ['#9a5a34', 5]) +
  place(0, -4, petals(5, '#ff9ac0', 40)) +
  dots('0,-16 11,-8 7,6 -7,6 -11,-8', '#fff0a0', 5) +
  oval(0, -4, 6, 6, '#f0407a') +
  place(42, 12, petals(5, '#ffc0d8', 17), { angle: 20 });

/**
 * The caps are painted after the body and its ribs, and cover the ends of the ribs as well as the
 * inner ends of cord and tassels.
 */
export const lantern =
  line('M0 -48L0 -38M0 34L0 42', ink, 6) +
  thing('0,-34 30,-30 43,0 30,28 0,32 -30,28 -43,0 -30,-30', '#f0342a', 4) +
  line('M-14 -32Q-30 0 -14 30M14 -32Q30 0 14 30M0 -33L0 31', '#9a0f14', 3.4) +
  line('M-34 -10Q-30 -22 -22 -25', '#ffc0a0', 5) +
  thing('-17,-40 -17,-40 17,-40 17,-40 17,-30 17,-30 -17,-30 -17,-30', gold, 3) +
  thing('-17,27 -17,27 17,27 17,27 17,37 17,37 -17,37 -17,37', gold, 3) +
  line('M-8 40L-8 52M0 40L0 55M8 40L8 52', '#ffc62e', 4) +
  oval(0, 0, 12, 12, gold) +
  line('M-6 -3L6 -3M0 -7L0 8M-7 4L7 4', '#b81a1a', 3);

/**
 * The first call of dots puts a dark disc of 11 under all five baubles, and the next three colour
 * them with 8. A bauble that moves must be changed in both places.
 */
export const tree =
  thing('-7,26 -7,26 7,26 7,26 7,40 7,40 -7,40 -7,40', '#a8643a', 3.2) +
  thing('0,-30 0,-30 24,2 24,2 16,4 40,28 40,28 0,34 -40,28 -40,28 -16,4 -24,2 -24,2', '#2fae4a', 4) +
  line('M-15 1Q0 10 15 1M-29 25Q0 14 29 25', '#ffffffd0', 4.4) +
  dots('-8,-8 8,-4 -18,17 16,16 0,24', ink, 11) +
  dots('-8,-8 16,16', '#f0383a', 8) +
  dots('8,-4 -18,17', '#ffd83e', 8) +
  dots('0,24', '#5ac8ff', 8) +
  place(0, -34, shape(star(18), ink) + shape(star(13.6), down('#fffbd0', '#ffc62e')));

/**
 * The glowing shapes are smaller than the dark holes and sit lower in the eyes: 4 of dark shows
 * above them but only 1 below, which makes the shell look thick.
 */
export const pumpkin =
  thing('-4,-28 -8,-46 4,-50 8,-44 6,-28', '#4f9a3a', 3.2) +
  thing('0,-30 22,-34 42,-18 46,6 36,28 14,36 0,33 -14,36 -36,28 -46,6 -42,-18 -22,-34', '#ff8a1e', 4) +
  line('M-14 -31Q-26 0 -14 33M14 -31Q26 0 14 33', '#c0500a', 3.2) +
  shape('M-27 -4L-17 -18L-8 -4ZM27 -4L17 -18L8 -4Z', '#4a1408') +
  shape('M-30 9L-18 13L-12 8L-4 14L4 14L12 8L18 13L30 9Q22 28 0 28Q-22 28 -30 9Z', '#4a1408') +
  shape('M-24 -5L-17 -14L-11 -5ZM24 -5L17 -14L11 -5Z', '#ffe44a') +
  shape('M-25 13L-17 17L-12 13L-4 18L4 18L12 13L17 17L25 13Q18 25 0 25Q-18 25 -25 13Z', '#ffe44a');

/**
 * Three stars of falling size give the outline, the body and a pale sheen, and the largest hides
 * the roots of the wings.
 */
export const wingedStar =
  onBothSides(
    thing('18,-6 34,-34 64,-44 64,-44 58,-28 62,-16 62,-16 50,-8 52,2 52,2 40,6 26,14', '#ffffff', 3.4) +
      line('M30 -8Q42 -26 57 -33M34 0Q46 -14 55 -17M34 7Q42 0 48 0', '#8ab0e8', 2.8),
  ) +
  shape(star(45), ink) +
  shape(star(38), down('#fffde0', '#ffd83e 48%', '#ff8f14')) +
  shape(star(21), '#ffffff70') +
  glint(-8, -12, 10);

/**
 * Three jewels sit on the points and one on the front; each gets a dark disc 3 larger beneath it.
 * Without as const the rows would be mixed arrays, and x, y and r would not be known as numbers.
 */
export const crown =
  thing('-36,26 -36,26 -46,-20 -46,-20 -20,2 0,-36 0,-36 20,2 46,-20 46,-20 36,26 36,26 0,32', gold, 4.4) +
  thing('-36,14 0,20 36,14 36,14 35,27 35,27 0,33 -35,27 -35,27', '#c81a4a', 3) +
  (
    [
      [-46, -22, 6.4, '#5ae0ff'],
      [0, -39, 8, '#ff4a6a'],
      [46, -22, 6.4, '#5ae0ff'],
      [0, 4, 8, '#5a8aff'],
    ] as const
  )
    .map(([x, y, r, colour]) => oval(x, y, r + 3, r + 3, ink) + oval(x, y, r, r, ball('#fff', `${colour} 45%`, deep(colour))))
    .join('') +
  glint(-26, 0, 9);

/**
 * Drawn upright, with the eye of the feather at y -32, so that feathers can fan it out by angle
 * alone.
 */
const plume =
  thing('0,20 -9,0 -12,-28 0,-52 12,-28 9,0', '#1fc0b0', 3) +
  line('M0 18L0 -44', '#0a7a7a', 2.6) +
  oval(0, -32, 8, 9.6, gold) +
  oval(0, -31, 5.4, 6.6, '#2a3ac8') +
  oval(-1, -33, 2, 2.4, '#ffffff');
/**
 * The plumes turn about 0,22, outermost pair first, so the middle one ends on top. Scaled by 1.06,
 * their eyes form an arc about 34 from that point. The red knob covers the place where the plumes
 * cross.
 */
export const feathers =
  [-68, 68, -46, 46, -23, 23, 0].map((angle) => place(0, 22, plume, { angle, scale: 1.06 })).join('') +
  oval(0, 24, 13, 13, ink) +
  oval(0, 24, 10, 10, ball('#ffffff', '#ff8a6a 40%', '#c01a2a'));

/** Places in a circle, for rays and bulbs around a rim. */
export const circle = (count: number, reach: number): Point[] =>
  Array.from({ length: count }, (_, i) => [Math.sin((i / count) * 2 * Math.PI) * reach, -Math.cos((i / count) * 2 * Math.PI) * reach]);
