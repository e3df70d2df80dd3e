/*
 * Composes five rice dishes, again from back to front, where mound() supplies the rice for three
 * of them. Sushi and paella have no steam. The vessels do not take their arguments in the same
 * order: plate() and pot() begin with a colour, but pan() begins with its contents.
 */
import { line, oval, place } from '#art/draw';
import { ink, thing } from '#art/items';
import { dish, pan, plate, pot, steam, wood } from '#art/kitchen/crockery';
import { leaf, lemon, mound, onions, sauce, sprig } from '#art/kitchen/garnish';
import { cooked, crab, lobster, shrimp } from '#art/kitchen/seafood';

/**
 * The shrimps at the sides lean in opposite directions, and only the right one is flipped. The
 * third lies at the top of the mound.
 */
const friedRice = dish(
  steam(-66) +
    plate(
      '#3f9af0',
      mound(58, 50, '#ffe49a', ['#4fc83a', '#ff8a2a']) +
        place(-24, -30, shrimp(cooked), { scale: 0.62, angle: -14 }) +
        place(26, -27, shrimp(cooked), { scale: 0.62, flip: true, angle: 14 }) +
        place(2, -52, shrimp(cooked), { scale: 0.62 }) +
        place(56, 16, sprig),
    ),
);

/**
 * The fish is wider than the rice, from -32 to 33 against -27 to 27, and is painted second, so
 * that it hangs over both ends.
 */
const nigiri = (x: number, y: number) =>
  place(
    x,
    y,
    thing('-27,0 -22,-8 22,-8 27,0 26,18 -26,18', '#ffffff') +
      thing('-32,-2 -27,-17 -8,-24 14,-23 29,-14 33,0 20,-2 0,-4 -18,-2', '#ff8a4a') +
      line('M-18 -17L-12 -4M-4 -22L2 -5M11 -21L17 -4', '#ffd8b8', 3.6) +
      line('M-22 -13Q-10 -20 4 -20', '#ffffffa0', 2.6),
    { scale: 1.08 },
  );
/** Rice and fish in seaweed. */
const roll = (x: number, y: number) =>
  place(
    x,
    y,
    thing('-18,-6 18,-6 18,14 12,20 -12,20 -18,14', '#2a4a3a') +
      oval(0, -6, 20.4, 13, ink) +
      oval(0, -6, 17.4, 10, '#ffffff') +
      oval(0, -6, 8.4, 5.4, '#ff7a3a') +
      line('M-12 6L-12 14', '#ffffff60', 3),
  );
/**
 * The pieces are listed by depth: first the leaf, then the row between -30 and -24, then the row
 * at 2 and 4, which covers the lower edge of the row behind it. A new piece must be put in at its
 * own depth.
 */
const sushi = dish(
  place(
    0,
    8,
    wood(
      place(74, -30, leaf(), { angle: 26, scale: 1.2 }) +
        roll(-62, -26) +
        roll(-18, -30) +
        nigiri(38, -24) +
        nigiri(-46, 2) +
        nigiri(22, 4) +
        place(76, 8, sauce('-12,-8 0,-12 12,-7 12,5 0,9 -12,4', '#7ac83a')),
    ),
  ),
);

/**
 * Three ovals inside each other make the dark edge, 3 wide, the ring of squid, 3.4 wide, and the
 * filling.
 */
const slice = (x: number, y: number) =>
  place(
    x,
    y,
    oval(0, 0, 21, 19, ink) +
      oval(0, 0, 18, 16, '#d8547a') +
      oval(0, 0, 14.6, 12.8, '#fff4e0') +
      onions('-6,-3 5,2 1,-7 -3,6') +
      line('M-14 -7Q-8 -13 0 -14', '#ffffffb0', 2.4),
  );
/**
 * The slices are 42 wide and stand 28 apart, so each covers 14 of the one before it. Their y rises
 * from -6 to 4, which makes the row come towards the viewer, and the first slice hides the cut end
 * of the body.
 */
const stuffedSquid = dish(
  steam(-40, 30) +
    plate(
      '#f0a02a',
      place(
        -44,
        -4,
        thing('-34,-2 -30,-14 -12,-22 16,-20 20,-4 16,12 -12,14 -30,8', '#d8547a') +
          thing('-24,-12 -44,-28 -40,0 -44,20 -24,8', '#c83a6a', 3.2) +
          line('M-20 -14Q-6 -18 8 -16', '#ffffffb0', 3),
      ) +
        slice(-14, -6) +
        slice(14, -2) +
        slice(42, 4) +
        sauce('-34,20 0,15 44,20 52,26 0,30 -40,27', '#a8481a') +
        place(66, -6, sprig, { angle: 20 }),
    ),
);

/**
 * Unlike in the ramen, the crab comes after the rice and lies on it in full view.
 */
const claypot = dish(
  place(
    0,
    -9,
    steam(-58, 34) +
      pot(
        '#b8562e',
        place(0, 4, mound(60, 22, '#fff6dc', ['#4fc83a'])) +
          place(0, -26, crab(cooked), { scale: 0.78 }) +
          onions('-50,-4 48,-6 -36,6 38,6'),
        '#fff2cc',
      ),
  ),
);

/**
 * The lobster is turned by 78 degrees to lie across the pan. The lemons and the small shrimps come
 * after it, and so stay in front.
 */
const paella = dish(
  pan(
    place(0, 8, mound(66, 22, '#ffcf3a', ['#4fc83a', '#f0402e'], 9)) +
      place(-4, -26, lobster(cooked), { scale: 0.7, angle: 78 }) +
      place(-58, 6, lemon, { scale: 0.9 }) +
      place(56, 8, lemon, { scale: 0.9 }) +
      place(-36, 14, shrimp(cooked), { scale: 0.44 }) +
      place(34, 16, shrimp(cooked), { scale: 0.44, flip: true }),
    '#f0a82a',
  ),
);

/** Rice dishes: fried rice with shrimps, sushi, a stuffed squid, a clay pot with crab, and paella with lobster. */
export default { food_1: friedRice, food_2: sushi, food_6: stuffedSquid, food_9: claypot, food_14: paella };
