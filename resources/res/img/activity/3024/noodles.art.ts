/*
 * Composes five noodle dishes, three in bowls and two on plates. Noodles usually come first and
 * the seafood lies on them, with the ramen as the exception. The bowls are lifted by 7 together
 * with their steam.
 */
import { line, oval, place } from '#art/draw';
import { ink } from '#art/items';
import { bowl, dish, plate, steam } from '#art/kitchen/crockery';
import { egg, noodles, onions, sauce, sprig, sticks, tomato } from '#art/kitchen/garnish';
import { cooked, crab, lobster, shrimp, squidRing } from '#art/kitchen/seafood';

/**
 * The noodles for two of the soups, in a size that suits a bowl. The other dishes call noodles()
 * themselves, because they need another width or height.
 */
const nest = (colour = '#ffd86a') => place(0, -2, noodles(58, 20, colour));

/**
 * The right shrimp is the left one flipped, so that the two face each other.
 */
const shrimpSoup = dish(
  place(
    0,
    -7,
    steam(-52) +
      bowl(
        '#e8402e',
        nest() +
          place(-26, -18, shrimp(cooked), { scale: 0.62 }) +
          place(24, -20, shrimp(cooked), { scale: 0.62, flip: true }) +
          place(2, -6, egg, { angle: 20, scale: 0.86 }) +
          onions('-44,2 42,4 -12,8 18,8'),
      ),
  ),
);

/**
 * The function has no scale of its own. A smaller ball is therefore drawn at 0,0 and wrapped in
 * another place(), as in the soup below; a position given inside would be scaled as well.
 */
const fishBall = (x: number, y: number) =>
  place(
    x,
    y,
    oval(0, 0, 16, 15, ink) +
      oval(0, 0, 13, 12, '#fff6ea') +
      line('M-6 2A6 5 0 1 1 3 5A3.4 3 0 1 1 2 -1', '#ff6a9a', 3) +
      line('M-9 -5Q-6 -9 -1 -10', '#ffffff', 2.4),
  );
const fishBalls = dish(
  place(
    0,
    -7,
    sticks(58, -26, 26) +
      steam(-50, 22) +
      bowl(
        '#3f8af0',
        nest('#fff0b8') +
          fishBall(-32, -14) +
          fishBall(0, -20) +
          fishBall(32, -13) +
          place(-8, 2, fishBall(0, 0), { scale: 0.9 }) +
          onions('-48,0 22,6 48,2'),
      ),
  ),
);

/**
 * The pale rings come after the dark noodles and stand out against them.
 */
const inkPasta = dish(
  plate(
    '#8a5cf0',
    place(0, -12, noodles(56, 32, '#4a4a6a')) +
      place(-28, -18, squidRing()) +
      place(16, -26, squidRing()) +
      place(34, -6, squidRing()) +
      place(-6, -2, squidRing('#ffd8d8', 11)) +
      place(-52, 14, tomato) +
      place(0, -44, sprig),
  ),
);

/**
 * The crab is painted before the noodles, which cover its lower half, so that it seems to sit in
 * the soup. In the other order it would lie on top.
 */
const ramen = dish(
  place(
    0,
    -7,
    steam(-66, 34) +
      bowl(
        '#2a4a8c',
        place(0, -30, crab(cooked), { scale: 0.8 }) +
          place(0, 2, noodles(56, 14, '#ffd86a')) +
          place(-36, -4, egg, { angle: -20, scale: 0.8 }) +
          onions('30,0 42,-2 10,8 -10,6'),
        '#f0a04a',
      ),
  ),
);

/**
 * The sauce lies between noodles and lobster, and the tomatoes and the sprig are added last around
 * the edge.
 */
const spaghetti = dish(
  plate(
    '#e8302a',
    place(0, -8, noodles(70, 27, '#ffdc7a')) +
      sauce('-40,-12 -20,-26 10,-28 36,-16 40,-4 14,2 -22,2', '#f0401e') +
      place(2, -30, lobster(cooked), { scale: 0.66, angle: -74 }) +
      place(-58, 12, tomato) +
      place(58, 12, tomato) +
      place(-44, 18, tomato, { scale: 0.8 }) +
      place(74, 0, sprig, { angle: 30 }),
  ),
);

/** Noodle dishes: soup with shrimps, with fish balls, with black squid ink, with a crab, and with a lobster. */
export default { food_3: shrimpSoup, food_5: fishBalls, food_10: inkPasta, food_15: ramen, food_19: spaghetti };
