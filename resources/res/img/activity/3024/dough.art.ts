/*
 * Composes five dishes of dough and seafood as strings of markup, with the parts ordered from back
 * to front. Layers such as bread, filling and bread again are separate outlines that overlap, so
 * moving one term in a sum changes what covers what. The steam stands behind the dumplings and the
 * squid balls, but is painted over the pizza. The export ties the drawings to the keys of their
 * foods.
 */
import { ball, dots, down, line, oval, place, shape } from '#art/draw';
import { gold, ink, post, thing } from '#art/items';
import { dish, plate, steam, steamer } from '#art/kitchen/crockery';
import { cheese, lemon, onions, sauce, sprig, tomato } from '#art/kitchen/garnish';
import { claw, cooked, lobsterTail } from '#art/kitchen/seafood';

/** A dumpling that is so thin that the shrimp is visible through it. */
const dumpling = (x: number, y: number) =>
  place(
    x,
    y,
    thing('-29,-2 -24,-13 -13,-19 0,-21 13,-19 24,-13 29,-2 24,10 12,16 -12,16 -24,10', '#fff4f0') +
      line('M-15 7Q-16 -1 -6 -3Q8 -4 13 3Q16 9 8 10', '#ff8a5a90', 7) +
      thing('-27,-7 -22,-17 -15,-16 -11,-23 -4,-20 0,-26 4,-20 11,-23 15,-16 22,-17 27,-7 14,-10 0,-11 -14,-10', '#ffe2dc', 3) +
      line('M-17 -14L-15 -10M-6 -18L-5 -12M6 -18L5 -12M17 -14L15 -10', '#d8907a', 2.4),
  );
/**
 * The dumplings overlap, since each is about 58 wide and the outer ones stand only 34 from the
 * middle. The one at 2 is nearest to the viewer and must come last.
 */
const dumplings = dish(place(0, -10, steam(-58, 34) + steamer(dumpling(-34, -10) + dumpling(34, -10) + dumpling(0, -24) + dumpling(0, 2))));

const burger = dish(
  plate(
    '#4fc83a',
    place(
      0,
      -8,
      thing('-54,8 -54,8 54,8 54,8 50,26 36,32 -36,32 -50,26', '#f0a84a') +
        thing('-62,6 -50,-4 -34,4 -18,-4 0,4 18,-4 34,4 50,-4 62,6 50,14 34,10 18,16 0,10 -18,16 -34,10 -50,14', '#6fd84a', 3.2) +
        thing('-56,-8 -40,-14 40,-14 56,-8 54,4 -54,4', '#d8883a', 3.4) +
        dots('-40,-6 -22,-2 -4,-7 14,-2 32,-7 46,-2', '#ffd88a', 3.6) +
        cheese('-50,-20 50,-20 56,-12 36,-8 26,4 16,-8 -18,-8 -28,0 -38,-8 -56,-12') +
        thing('-56,-22 -52,-48 -30,-66 0,-72 30,-66 52,-48 56,-22 56,-22 -56,-22', '#f0a03a') +
        dots('-28,-50 -10,-60 10,-54 28,-60 36,-44 -38,-36 0,-42 20,-40 -18,-38', '#fff0c8', 5.4) +
        line('M-42 -40Q-36 -54 -22 -61', '#ffffffa0', 5),
    ) +
      place(72, 12, tomato) +
      place(-74, 8, sprig),
  ),
);

/**
 * The dark oval is 3 larger on each side than the one over it, and this rim serves as the outline.
 * Sauce, light stripes and green dots follow in the order in which they lie on the ball.
 */
const squidBall = (x: number, y: number) =>
  place(
    x,
    y,
    oval(0, 0, 22, 20.4, ink) +
      oval(0, 0, 19, 17.4, ball('#ffe0a0', '#d88a34 55%', '#8a4414')) +
      sauce('-13,-8 0,-14 13,-8 14,0 6,2 2,8 -4,2 -14,2', '#5a2410') +
      line('M-10 -8L-3 0L3 -9L10 -1', '#fff2c0', 2.6) +
      dots('-6,-10 8,-8 0,-3', '#5fc83a', 2.8),
  );
/**
 * The back row of three is painted before the front row of four, which covers its lower part. The
 * front balls stand 44 apart, just their own width, so they touch without overlapping. The back
 * row is moved 8 to the left, to -54, -8 and 38, and the stick comes last, so that it stands in
 * the ball at 38.
 */
const squidBalls = dish(
  steam(-46, 30) +
    thing('-104,-6 -92,-14 92,-14 104,-6 78,28 66,34 -66,34 -78,28', '#f0d8a0') +
    line('M-88 8L88 8M-78 20L78 20', '#b88a4a', 2.6) +
    [-46, 0, 46].map((x) => squidBall(x - 8, -26)).join('') +
    [-66, -22, 22, 66].map((x) => squidBall(x, -6)).join('') +
    place(40, -44, post('-2,-26 2,-26 2,22 -2,22', '#e8b46a', 2.6), { angle: 24 }),
);

/**
 * An ellipse of 92 by 42 around the middle. It takes two arcs, because an SVG arc that ends where
 * it starts draws nothing.
 */
const disc = 'M-92 0A92 42 0 1 0 92 0A92 42 0 1 0 -92 0Z';
/**
 * The two ovals at 12 and 10 show below the disc and give the crust its thickness. The disc is
 * first stroked and then filled, so the fill hides the inner half of the stroke and 3.7 of its 7.4
 * stays visible outside. In the rows for the claws stand x, y and angle. The steam is added
 * outside place(), and is therefore not lifted by 6 with the pizza.
 */
const pizza = dish(
  place(
    0,
    -6,
    oval(0, 12, 98, 44, ink) +
      oval(0, 10, 94, 42, '#a8581c') +
      line(disc, ink, 7.4) +
      shape(disc, down('#ffd08a', '#e89a44 50%', '#b8641c')) +
      oval(0, 0, 78, 33, '#d8281a') +
      cheese('-74,-2 -60,-20 -30,-29 4,-30 40,-26 66,-14 74,2 58,20 26,28 -8,30 -42,26 -64,16') +
      [
        [-44, -6, -30],
        [2, -16, 10],
        [44, -4, 50],
        [-14, 12, -100],
        [30, 16, 120],
      ]
        .map(([x = 0, y = 0, angle = 0]) => place(x, y, claw(cooked), { angle, scale: 0.86 }))
        .join('') +
      onions('-24,-20 24,-22 -52,10 8,4 58,10 -30,22 12,24') +
      place(-8, -6, tomato, { scale: 0.7 }) +
      place(60, -6, tomato, { scale: 0.6 }),
  ) + steam(-46, 40),
);

/**
 * The rear half of the bread comes first, then the claws and the tail, then the salad, and the
 * front half after them. The salad and the front half hide the lower ends of the meat; placed
 * earlier, they would leave these ends in view.
 */
const lobsterRoll = dish(
  plate(
    gold,
    thing('-82,-14 -70,-34 -30,-42 30,-42 70,-34 82,-14 70,0 -70,0', '#e8963a') +
      place(-34, -34, claw(cooked), { angle: -46, scale: 1.25 }) +
      place(-2, -32, lobsterTail(cooked), { angle: -84, scale: 0.8 }) +
      place(50, -34, claw(cooked), { angle: 40, scale: 1.25 }) +
      thing('-74,-14 -56,-24 -38,-14 -20,-24 0,-14 20,-24 38,-14 56,-24 74,-14 60,-4 -60,-4', '#6fd84a', 3.2) +
      thing('-84,-6 -60,-12 60,-12 84,-6 78,16 58,26 -58,26 -78,16', '#f0a84a') +
      line('M-60 0Q0 -6 52 -2', '#ffffffa0', 5) +
      line('M-50 12Q-40 4 -30 12T-10 12T10 12T30 12T50 10', '#fff6d0', 4.4) +
      place(84, 4, lemon, { scale: 0.9 }),
  ),
);

/** Dishes with dough: dumplings with shrimps, a burger with fish, balls with squid, a pizza with crab, and a roll with lobster. */
export default { food_4: dumplings, food_8: burger, food_13: squidBalls, food_18: pizza, food_22: lobsterRoll };
