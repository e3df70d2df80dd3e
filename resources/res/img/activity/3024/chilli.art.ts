/*
 * Composes five dishes from shared crockery, garnish and seafood, each as one string of markup
 * that dish() turns into a picture. Inside a dish the terms are ordered from back to front, and in
 * all five the steam comes first, so that it rises behind the plate or pot. The export ties each
 * drawing to the key of its food.
 */
import { line, lines, oval, place } from '#art/draw';
import { gold, ink, post, thing } from '#art/items';
import { dish, iron, plate, pot, steam } from '#art/kitchen/crockery';
import { chilli, leaf, lemon, onions, sauce, sprig } from '#art/kitchen/garnish';
import { cooked, crab, fish, lobster, shrimp, squid, squidRing } from '#art/kitchen/seafood';

/**
 * Drawn around its own middle and about 24 wide, so that it fits the steps of 28 on a skewer.
 */
const pepper = (colour: string) => thing('-10,-13 10,-13 12,0 9,13 -9,13 -12,0', colour, 3) + line('M-5 -8L-6 4', '#ffffffa0', 2.8);
/**
 * The stick is painted first and the five pieces cover it at -58, -30, -2, 26 and 54. The angle
 * turns stick and pieces together, around the middle of the skewer.
 */
const skewer = (y: number, angle: number) =>
  place(
    0,
    y,
    post('-96,-2.4 84,-2.4 84,2.4 -96,2.4', '#e8b46a', 2.6) +
      place(-58, 0, pepper('#4fc83a')) +
      place(-30, 2, shrimp(cooked), { scale: 0.58 }) +
      place(-2, 0, pepper('#ffb01e')) +
      place(26, 2, shrimp(cooked), { scale: 0.58 }) +
      place(54, 0, pepper('#f0382a')),
    { angle },
  );
/**
 * Both skewers have the same tilt and lie 34 apart. The lower one comes second and overlaps the
 * upper one.
 */
const skewers = dish(
  steam(-72, 34) +
    plate(
      '#e8302a',
      skewer(-40, -9) +
        skewer(-6, -9) +
        place(66, 14, chilli(), { angle: 66, scale: 0.9 }) +
        place(-62, 18, lemon, { scale: 0.84 }) +
        place(88, -12, sprig),
    ),
);

/**
 * The second argument of fish() is a drawing for its body, here three dark marks from the grill.
 * The sauce follows the fish and runs over its lower side.
 */
const grilled = dish(
  steam(-56, 34) +
    iron(
      place(0, -16, fish('#d8782a', line('M-20 -30L-8 30M0 -30L12 30M20 -30L32 30', '#5a2208', 5)), { scale: 1.22 }) +
        sauce('-60,8 -20,12 30,12 62,8 50,20 0,24 -50,20', '#d8321a') +
        place(-46, 14, chilli(), { angle: 100, scale: 0.8 }) +
        place(44, 16, chilli('#ffb01e'), { angle: 74, scale: 0.8 }) +
        place(-4, 12, lemon, { scale: 0.8 }) +
        onions('-24,-24 2,-34 20,-20 -10,-10'),
    ),
);

/**
 * Here the sauce comes before the squid, which therefore lies on it, unlike the grilled fish.
 */
const sizzling = dish(
  steam(-66, 30) +
    iron(
      sauce('-64,8 -40,-6 0,-10 44,-6 66,8 40,22 -40,22', '#c8401a') +
        place(-4, -22, squid('#ff9a7a'), { angle: -62, scale: 0.98 }) +
        place(-44, 10, squidRing('#ffd8c0')) +
        place(52, 8, squidRing('#ffd8c0')) +
        place(16, 14, squidRing('#ffd8c0', 11)) +
        place(-14, 16, chilli(), { angle: 80, scale: 0.72 }) +
        onions('-30,-12 28,-12 0,2 60,-2'),
    ),
);

const chilliCrab = dish(
  steam(-74, 36) +
    plate(
      '#ff8a2a',
      sauce('-82,2 -60,-16 -20,-22 30,-22 66,-14 84,2 64,20 20,26 -30,26 -66,18', '#f0421a') +
        place(0, -26, crab(cooked), { scale: 1.04 }) +
        place(-56, 10, chilli(), { angle: 96, scale: 0.84 }) +
        place(52, 14, chilli(), { angle: 60, scale: 0.84 }) +
        onions('-24,8 -4,14 22,8 40,-6 -40,-4') +
        place(80, -8, sprig, { angle: 20 }),
    ),
);

/**
 * The red oval reaches only from -66 to 2, and the curved golden line over its right end parts it
 * from the rest of the soup. The lobster, chillies and leaves come after both and so seem to lie
 * in the pot. The outer place() lifts steam and pot together by 10.
 */
const hotPot = dish(
  place(
    0,
    -10,
    steam(-74, 38) +
      pot(
        gold,
        oval(-32, 2, 34, 15, '#f0301a') +
          lines('M-8 -20Q-26 -4 2 4Q20 10 6 24', [ink, 7], [gold, 3.4]) +
          place(4, -28, lobster(cooked), { scale: 0.72, angle: 16 }) +
          place(-46, -6, chilli(), { angle: 70, scale: 0.8 }) +
          place(-30, 6, chilli(), { angle: 110, scale: 0.7 }) +
          place(46, -4, leaf(), { angle: 40, scale: 0.8 }) +
          place(56, 2, leaf(), { angle: 80, scale: 0.8 }) +
          onions('30,8 42,10 -50,8'),
        '#ffe4a0',
      ),
  ),
);

/** Dishes with chillies: shrimps on skewers, a grilled fish, squid on a hot iron plate, a crab in sauce, and a lobster in a hot pot. */
export default { food_7: skewers, food_11: grilled, food_17: sizzling, food_20: chilliCrab, food_23: hotPot };
