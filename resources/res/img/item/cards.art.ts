/*
 * Builds the icons of lasting advantages by joining strings of SVG markup, where later pieces
 * paint over earlier ones, so the order of the sums is the order of depth. Two small makers, one
 * for cards with a percentage and one for blessings, take the parts that differ, while the shield
 * and the cannon are fixed drawings. The percentage goes straight into the label, so 30 becomes
 * "+30%". A blessing adds two hex digits of opacity to its colour, as in #8ae0ff to #8ae0ffd0, so
 * that colour must be written with six digits. Some item keys repeat a drawing with the same
 * arguments.
 */
import { ball, down, glow, line, lines, onBothSides, oval, place, shape, smooth } from '#art/draw';
import { card, coin, glint, gold, icon, ink, post, star, thing } from '#art/items';
import { text } from '#art/text';

/** A card that adds so many percent of gold to every pack. */
const bonus = (percent: number, colour: string) =>
  icon(
    card(
      colour,
      place(0, -12, coin('#ffc62e', shape(star(19), '#a8560c') + place(-1, -2, shape(star(16.5), '#fff2a8'))), { scale: 0.44 }),
    ) + text(`+${percent}%`, { size: 27, y: 18, room: 76 }, { fill: down('#ffffff', '#ffe45a'), ink, outline: 0.13 }),
  );

/** A cannon that fires automatically. */
const autoFire = icon(
  card(
    '#3f9af0',
    place(8, -16, shape(star(19, 8), '#ff9a2e') + shape(star(13, 8), '#fff6a0')) +
      place(
        -3,
        3,
        post('-6,-18 6,-18 6,-18 9,8 9,8 -9,8 -9,8 -6,-18', '#8ad0ff', 2.6) +
          post('-9,-22 -9,-22 9,-22 9,-22 9,-15 9,-15 -9,-15 -9,-15', gold, 2.4),
        { angle: 30 },
      ) +
      thing('-14,6 0,2 14,6 17,20 0,24 -17,20', gold, 2.6) +
      oval(0, 14, 5, 5, ink) +
      oval(0, 14, 3.2, 3.2, '#5ad8ff'),
  ),
);

/** A blessing, shown as a light from above. The great blessing has wings. */
const blessing = (colour: string, wings: string) =>
  icon(
    oval(0, 0, 46, 46, glow(`${colour}d0`, `${colour}60 55%`, `${colour}00`)) +
      wings +
      thing('0,-34 0,-34 9,-12 32,-11 32,-11 14,3 20,26 20,26 0,13 -20,26 -20,26 -14,3 -32,-11 -32,-11 -9,-12', '#ffdc4a') +
      line('M-4 -16L-8 -6L-19 -5', '#ffffffe0', 4) +
      lines('M-17 -38Q0 -48 17 -38Q0 -28 -17 -38Z', [ink, 9], ['#fff0a0', 4.2]) +
      glint(25, 26, 8) +
      glint(-28, 18, 5),
  );
/**
 * Drawn for the right side, from x 10 to 45. A blessing paints the wings after the glow but before
 * the large star, so the star covers their inner ends and they seem to grow from behind it.
 */
const feathers = thing('10,14 22,-10 45,-26 45,-26 45,-10 42,4 34,16 22,24', '#eaf6ff', 3) + line('M22 8L42 -8M22 16L39 6', '#8ab0e0', 2.6);
/**
 * Blessings without wings pass an empty string instead, which adds nothing to the sum.
 */
const pairOfWings = onBothSides(feathers);

/** A shield that protects against the greedy chest. */
const protection = icon(
  thing('0,-43 16,-35 36,-32 36,-32 35,2 24,26 0,43 0,43 -24,26 -35,2 -36,-32 -36,-32 -16,-35', gold) +
    shape(smooth('0,-33 12,-27 27,-24 27,-24 26,0 17,20 0,32 0,32 -17,20 -26,0 -27,-24 -27,-24 -12,-27'), ink) +
    shape(
      smooth('0,-30 12,-24 24,-21 24,-21 23,0 15,18 0,28.5 0,28.5 -15,18 -23,0 -24,-21 -24,-21 -12,-24'),
      ball('#8af0ff', '#2f9af0 50%', '#1546a8'),
    ) +
    place(0, 2, coin('#ffc62e', shape(star(19), '#a8560c') + place(-1, -2, shape(star(16.5), '#fff2a8'))), { scale: 0.42 }) +
    line('M-29 -25Q-16 -27 -8 -33', '#ffffffc0', 4),
);

/** Advantages that last for some time. */
export default {
  item_10158: blessing('#8ae0ff', ''),
  item_10168: blessing('#8ae0ff', ''),
  item_10159: blessing('#ffb0f0', pairOfWings),
  item_10169: blessing('#ffb0f0', pairOfWings),
  item_10170: protection,
  item_10301: autoFire,
  item_10731: bonus(30, '#2fb05a'),
  item_10732: bonus(50, '#2f8af0'),
  item_10733: bonus(80, '#a04af0'),
  item_10734: bonus(100, '#f0402e'),
};
