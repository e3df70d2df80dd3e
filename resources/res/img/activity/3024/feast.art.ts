/*
 * Composes five festive dishes, with the parts of each ordered from back to front. Outlines that
 * serve more than one step, such as the fish's crust, are kept as constants, so that the fill and
 * the pattern on it share one edge. The cheese comes after the crab and the lobster, since it lies
 * on them, but before the shrimps in the shell. Glints are added outside the tray, over everything
 * else in the dish.
 */
import { ball, clipped, dots, line, oval, place, shape, smooth } from '#art/draw';
import { glint, gold, ink, thing } from '#art/items';
import { dish, plate, salver, steam } from '#art/kitchen/crockery';
import { cheese, leaf, lemon, onions, sprig, tomato } from '#art/kitchen/garnish';
import { cooked, crab, lobster, shrimp, squidRing } from '#art/kitchen/seafood';

/**
 * The points mirror each other around 0 and begin and end at the hinge near 6. The ribs in the
 * dish below fan out from the same place, so they must be adapted if this outline changes. A
 * second, lower shell is painted over the hinge and holds the food.
 */
const shell = '-14,6 -44,-30 -48,-52 -40,-66 -28,-64 -22,-76 -10,-74 0,-84 10,-74 22,-76 28,-64 40,-66 48,-52 44,-30 14,6';
/** Shrimps baked in a shell. */
const baked = dish(
  plate(
    '#ffb02a',
    thing(shell, '#ff9ac8', 4) +
      line('M-7 2L-34 -58M-3 2L-13 -68M3 2L13 -68M7 2L34 -58', '#c8407a', 3.6) +
      thing('-62,-12 -40,-20 0,-22 40,-20 62,-12 44,12 18,20 -18,20 -44,12', '#ff9ac8', 4) +
      cheese('-52,-12 -30,-19 0,-21 30,-19 52,-12 40,2 30,-2 20,10 8,2 -6,13 -18,2 -32,7') +
      place(-24, -22, shrimp(cooked), { scale: 0.66, angle: -10 }) +
      place(24, -22, shrimp(cooked), { scale: 0.66, angle: 10, flip: true }) +
      onions('-4,-4 8,-12 -36,-4 38,-6') +
      place(-78, 8, lemon, { scale: 0.9 }) +
      place(76, 10, sprig, { scale: 1.1 }),
  ) + steam(-84, 26),
);

/**
 * The head is on the left, and the body narrows to 14 at x = 58 before the tail spreads. The
 * outline is used once for the pastry and once, through smooth(), to clip the scales and the
 * tail's lines, whose strokes run past the edge of the body.
 */
const crust = '-74,2 -60,-22 -28,-38 10,-38 42,-22 58,-6 58,-6 86,-30 94,-24 86,2 94,26 86,30 58,8 58,8 42,24 10,32 -28,32 -60,22';
/** A pie in the shape of a fish. */
const pie = dish(
  steam(-62, 30) +
    plate(
      '#3f9af0',
      place(
        -8,
        -10,
        thing(crust, '#f0a03a', 4) +
          clipped(
            smooth(crust),
            line(
              'M-20 -50Q0 -30 -20 -10M0 -50Q20 -30 0 -10M20 -50Q40 -30 20 -10M-20 -10Q0 10 -20 30M0 -10Q20 10 0 30M20 -10Q40 10 20 30M40 -30Q60 -10 40 10M-10 30Q10 40 -10 50',
              '#b8641c',
              3.4,
            ) + line('M66 -14L84 -20M66 2L86 2M66 16L84 22', '#b8641c', 3.4),
          ) +
          line('M-36 -34Q-24 0 -36 30', ink, 3.4) +
          oval(-52, -8, 7, 7, ink) +
          oval(-52, -8, 4.4, 4.4, '#fff0c0') +
          line('M-58 8Q-52 14 -46 10', ink, 3.4) +
          line('M-20 -30Q4 -36 26 -24', '#ffffffa0', 5),
        { scale: 0.92 },
      ) +
        place(60, 18, tomato) +
        place(-74, 14, sprig),
    ),
);

/**
 * The paper is painted after the rings and hides the lower part of the front ones. Its red stripes
 * start and end 3 inside the upper and lower edges, so they leave the outline free. The rings
 * alternate between two colours, and (i * 37) % 50 turns them by 0, 37, 24, 11, 48 and 35 degrees,
 * which looks irregular but is the same in each run.
 */
const cone = '-58,-20 58,-20 58,-20 34,40 -34,40';
/** Golden squid rings in paper. */
const rings = dish(
  plate(
    '#8a5cf0',
    place(
      -10,
      -14,
      [
        [-34, -30],
        [0, -38],
        [34, -30],
        [-18, -52],
        [18, -54],
        [0, -70],
      ]
        .map(([x = 0, y = 0], i) => place(x, y, squidRing(i % 2 ? '#ffc24a' : '#f0a02e', 17), { angle: (i * 37) % 50 }))
        .join('') +
        thing(cone, '#fff4e0') +
        shape('M-44 -17L-30 -17L-22 37L-30 37ZM-8 -17L8 -17L6 37L-6 37ZM30 -17L44 -17L30 37L22 37Z', '#f0402e'),
    ) +
      place(
        62,
        4,
        oval(0, 0, 24, 15, ink) +
          oval(0, 0, 21, 12, '#ffffff') +
          oval(0, 1, 16, 8, ball('#fff8c0', '#ffd03a 55%', '#f0981c')) +
          line('M-10 -2Q-4 -6 3 -5', '#ffffff', 2.6),
      ) +
      place(-74, 10, lemon, { scale: 0.84 }),
  ),
);

/**
 * Position and angle of a leaf both follow from x. The leaf at 66 is turned by 79.2 degrees and
 * stands at about 4, while the one at 34 is turned by 40.8 and stands at about 6, so the leaves
 * spread like a fan behind the crab.
 */
const feastCrab = dish(
  steam(-80, 40) +
    salver(
      [-66, -34, 34, 66].map((x) => place(x, 8 - Math.abs(x) * 0.06, leaf(), { angle: x * 1.2, scale: 1.06 })).join('') +
        place(0, -26, crab(cooked), { scale: 1.08 }) +
        place(0, -22, cheese('-34,-8 -16,-16 16,-16 34,-8 36,4 24,14 14,6 2,18 -10,8 -22,14 -36,4')) +
        onions('-18,-24 2,-28 20,-22') +
        place(-58, 14, lemon, { scale: 0.8 }) +
        place(58, 14, lemon, { scale: 0.8 }),
    ) +
    glint(66, -74, 10) +
    glint(-78, -40, 7),
);

/**
 * Drawn around its own middle, with jewels on the band. The dish below sets it at -79 to fit the
 * lobster's head, after the lobster itself; if the lobster is moved or scaled, the crown has to
 * follow.
 */
const crown =
  thing('-15,8 -15,8 -20,-13 -20,-13 -9,-3 0,-19 0,-19 9,-3 20,-13 20,-13 15,8 15,8 0,11', gold, 3) + dots('0,3 -8,2 8,2', '#f0303c', 4.2);
/** A lobster on a golden tray. */
const royal = dish(
  salver(
    [-78, -52, 52, 78].map((x) => place(x, 4 - Math.abs(x) * 0.06, leaf(), { angle: x * 1.1, scale: 1.1 })).join('') +
      place(0, -32, lobster(cooked), { scale: 0.92 }) +
      place(0, -79, crown, { scale: 0.8 }) +
      place(0, -8, cheese('-14,-18 0,-22 14,-18 16,0 10,11 4,4 -3,15 -10,6 -16,0')) +
      place(-56, -2, shrimp(cooked), { scale: 0.64 }) +
      place(56, -2, shrimp(cooked), { scale: 0.64, flip: true }) +
      place(-28, 15, lemon, { scale: 0.8 }) +
      place(28, 15, lemon, { scale: 0.8 }) +
      [-72, -50, 50, 72].map((x) => place(x, 18 - Math.abs(x) * 0.1, tomato, { scale: 0.66 })).join(''),
  ) +
    glint(84, -74, 12) +
    glint(-84, -62, 9) +
    glint(-22, -104, 7),
);

/** Dishes baked with cheese, for feasts: shrimps in a shell, a fish pie, squid rings, a crab, and a lobster on a golden tray. */
export default { food_12: baked, food_16: pie, food_21: rings, food_24: feastCrab, food_25: royal };
