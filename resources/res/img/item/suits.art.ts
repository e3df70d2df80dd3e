/*
 * Makes playing cards from a symbol and two colours. `suit` needs finished path data, so the point
 * lists go through `smooth` first. The symbol should be centred on (0, 0) and reach about 25 at
 * most, since it is used both large and at 0.3 in the corners.
 */
import { down, place, shape, smooth, solid } from '#art/draw';
import { icon, ink, thing } from '#art/items';

/** A playing card with one large symbol. */
const suit = (sign: string, light: string, dark: string) => {
  // Turning this corner by 180 degrees about the card's centre puts the second one at (19, 27),
  // upside down.
  const small = place(-19, -27, shape(sign, dark), { scale: 0.3 });
  return icon(
    place(
      0,
      0,
      thing('-28,-39 -28,-39 28,-39 28,-39 28,39 28,39 -28,39 -28,39', '#ffffff') +
        small +
        place(0, 0, small, { angle: 180 }) +
        place(0, 1, solid(sign, down(light, dark), ink, 3), { scale: 0.92 }),
      {
        angle: 9,
      },
    ),
  );
};

/**
 * `as const` makes a pair of fixed length; TypeScript would not accept a spread `string[]` for the
 * two colour parameters.
 */
const black = ['#6a86c0', '#16244e'] as const;
const red = ['#ff8a6a', '#d01a2a'] as const;
const leaf = '0,-24 0,-24 12,-10 22,3 18,13 8,13 3,8 6,20 10,23 -10,23 -6,20 -3,8 -8,13 -18,13 -22,3 -12,-10';

/** The suits that the legendary octopus drops. */
export default {
  item_10151: suit(smooth(leaf), ...black),
  item_10152: suit(smooth('0,-10 7,-21 18,-20 23,-9 17,5 0,22 0,22 -17,5 -23,-9 -18,-20 -7,-21'), ...red),
  item_10153: suit(
    smooth('0,-24 9,-19 9,-9 6,-5 16,-9 23,-2 20,9 10,11 3,5 6,20 10,23 -10,23 -6,20 -3,5 -10,11 -20,9 -23,-2 -16,-9 -6,-5 -9,-9 -9,-19'),
    ...black,
  ),
  item_10154: suit(smooth('0,-25 0,-25 8,-11 19,0 19,0 8,11 0,25 0,25 -8,11 -19,0 -19,0 -8,-11'), ...red),
  item_10155: suit(smooth('-20,16 -20,16 -23,-12 -23,-12 -10,0 0,-20 0,-20 10,0 23,-12 23,-12 20,16 20,16'), '#ffe88a', '#d8820f'),
};
