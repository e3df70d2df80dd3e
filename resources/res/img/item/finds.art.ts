/*
 * Draws four event items, three of them upright or level first and then tilted as a group, which
 * keeps their coordinates simple. The glints are added outside the group and so are placed in the
 * coordinates of the icon. The bag's knot is one petal turned by 0, 90, 180 and 270 degrees. Those
 * petals are an array of strings and need the join with an empty string, since adding the array
 * directly would put commas into the markup. Its number tag comes after the cord and covers the
 * cord's end.
 */
import { clipped, line, lines, oval, place, shape, smooth } from '#art/draw';
import { drawn } from '#art/hud';
import { glint, gold, icon, ink, post, star, thing } from '#art/items';

/** A spatula for the kitchen. */
const spatula = icon(
  place(
    0,
    0,
    post('-6,4 -6,4 6,4 6,4 7,44 0,48 -7,44', '#b8622e', 3.4) +
      line('M-3 14L-3 38', '#ffd8a0a0', 2.6) +
      post('-4,-10 4,-10 5,8 -5,8', '#c8d8ec', 3) +
      thing('-17,-46 -17,-46 17,-46 17,-46 20,-20 12,-9 0,-6 -12,-9 -20,-20', '#c4d6ee') +
      line('M-8 -38L-8 -20M0 -38L0 -20M8 -38L8 -20', ink, 4.4) +
      line('M-13 -40L-14 -24', '#ffffff', 3) +
      post('-7,3 -7,3 7,3 7,3 7,11 7,11 -7,11 -7,11', gold, 2.8),
    { angle: 40, scale: 0.96 },
  ) + glint(34, -8, 8),
);

/** A golden shell. */
const conch = icon(
  place(
    0,
    0,
    thing('-44,-20 -44,-20 -30,-24 -14,-34 8,-34 28,-22 40,0 38,22 38,22 22,36 0,34 -16,22 -26,4 -34,-10', '#ffc42e') +
      line('M-30 -22Q-26 -8 -30 -4M-16 -32Q-8 -14 -20 8M6 -33Q12 -8 -8 26', '#b8600c', 3) +
      thing('34,-6 38,10 34,26 16,34 4,28 12,12 20,-2', '#ff9ab0', 3) +
      shape(smooth('32,0 34,12 30,22 18,28 14,24 22,10'), '#ffd8dc') +
      line('M-8 -28Q8 -30 22 -18', '#ffffffd0', 4),
    { angle: -6, scale: 0.97 },
  ) +
    glint(-26, 20, 8) +
    glint(26, -30, 6),
);

/** A magpie's feather. */
const vane = '0,-46 12,-34 16,-14 13,10 4,28 0,32 -6,24 -14,6 -16,-16 -10,-36';
/**
 * The vane's points serve twice, as the white feather and as the clip for the blue, so both follow
 * one edit. The dark band is painted over the light one. Along the middle, dark blue reaches down
 * to y -20, light blue to -6, and the rest stays white. The shaft is outside the clip on purpose
 * of its length: it ends at y 46, while the vane ends at 32.
 */
const feather = icon(
  place(
    0,
    0,
    thing(vane, '#f4f9ff') +
      clipped(
        smooth(vane),
        shape('M-20 -60L20 -60L20 -12Q0 2 -20 -16Z', '#5fb4ff') + shape('M-20 -60L20 -60L20 -26Q0 -12 -20 -30Z', '#2f4ac8'),
      ) +
      line('M-14 -8L-6 -2M-15 4L-7 10M14 -14L7 -8M14 -2L7 4', ink, 2.4) +
      drawn('M0 -30Q2 8 -2 46', '#ffdf8a', 2.8) +
      place(3, -28, shape(star(5), '#fff6b0')) +
      place(-7, -20, shape(star(3.6), '#ffffff')),
    { angle: 32, scale: 1.04 },
  ) +
    glint(-22, -22, 9) +
    glint(-30, -4, 5),
);

/** A lucky bag with a number on its cord. */
const bag = icon(
  thing('-16,-20 -28,-36 -10,-32 0,-40 10,-32 28,-36 16,-20 35,2 38,24 24,39 0,42 -24,39 -38,24 -35,2', '#e8281e') +
    shape(smooth('-34,18 -20,24 0,26 20,24 34,18 34,27 22,35 0,38 -22,35 -34,27'), '#b0101a90') +
    lines('M-18 -18Q0 -11 18 -18', [ink, 9.6], [gold, 5.2]) +
    place(
      0,
      12,
      [0, 90, 180, 270].map((angle) => place(0, 0, thing('0,-2 -10,-9 -8,-18 0,-15 8,-18 10,-9', gold, 2.6), { angle })).join('') +
        oval(0, 0, 5.6, 5.6, ink) +
        oval(0, 0, 3.6, 3.6, '#fff6c0'),
    ) +
    lines('M15 -15Q29 -12 29 0', [ink, 6.6], [gold, 2.8]) +
    place(
      29,
      9,
      thing('-9,-12 -9,-12 9,-12 9,-12 9,14 9,14 -9,14 -9,14', '#fff6dc', 3) + line('M-4 -4L4 -4M-4 2L4 2M-4 8L1 8', '#e0302a', 2.6),
      { angle: -12 },
    ) +
    line('M-28 4Q-26 -8 -18 -13', '#ffffffb0', 4.2),
);

/** Various items that events need or give. */
export default { item_10577: spatula, item_10589: conch, item_10753: feather, item_10821: bag };
