/*
 * Draws four pieces of jewellery and finery as markup strings, computed when the module loads.
 * Details that come in pairs are given for the right side only and passed through `onBothSides`.
 * The mirror, fan and tiara are turned or scaled as a whole, and their glint is added outside that
 * step, so its position is in the icon's own units.
 */
import { clipped, dots, down, line, lines, onBothSides, oval, place, shape } from '#art/draw';
import { glint, gold, icon, ink, post, thing } from '#art/items';
import { pearl as roundPearl } from '#art/windows/ornaments';

const pearl = (x: number, y: number, r: number) => place(x, y, roundPearl(r));

/**
 * One outline serves the dark edge, the fill and the clip of the mirror's glass, so the three
 * cannot drift apart.
 */
const glass = 'M0 -35C17 -35 24 -22 24 -9C24 6 13 17 0 17C-13 17 -24 6 -24 -9C-24 -22 -17 -35 0 -35Z';
/**
 * The light bands reach beyond the glass and need the clip. The frame comes after the handle and
 * covers its upper end.
 */
const mirror = icon(
  place(
    0,
    0,
    post('-5,16 5,16 6,30 5,42 0,46 -5,42 -6,30', gold) +
      pearl(0, 45, 4.4) +
      thing('0,-46 12,-42 24,-36 32,-24 34,-9 30,8 18,22 0,27 -18,22 -30,8 -34,-9 -32,-24 -24,-36 -12,-42', gold) +
      line(glass, ink, 5) +
      shape(glass, down('#e8fcff', '#8ad8ff 45%', '#3f8ae8')) +
      clipped(glass, shape('M-30 8L8 -44L20 -44L-22 18ZM-12 22L26 -30L30 -26L-4 22Z', '#ffffff78')) +
      pearl(0, -42, 5) +
      onBothSides(pearl(26, -29, 3.4) + pearl(29, 11, 3.4)),
    { angle: 24, scale: 0.92 },
  ) + glint(29, -25, 8),
);

/** The angles of the fan's ribs. */
const ribs = [-64, -38, -13, 13, 38, 64];
const leaf = (from: number, to: number, colour: string) => {
  // Turns an angle and a distance into an "x,y" point. The pivot is (0, 28), angle 0 points up and
  // positive angles go right: `at(0, 60)` is "0.0,-32.0" and `at(38, 60)` is "36.9,-19.3".
  const at = (turn: number, far: number) =>
    `${(Math.sin((turn * Math.PI) / 180) * far).toFixed(1)},${(28 - Math.cos((turn * Math.PI) / 180) * far).toFixed(1)}`;
  // The outer edge is 70 away here but 60 at the ribs, so each section bulges.
  const middle = (from + to) / 2;
  return thing(`${at(from, 8)} ${at(from, 8)} ${at(from, 60)} ${at(middle, 70)} ${at(to, 60)} ${at(to, 8)} ${at(to, 8)}`, colour, 3);
};
/**
 * `slice(1)` shifts the list by one, so `ribs[i]` is the rib before `to`: i = 0 gives the section
 * from -64 to -38, and six ribs make five sections. The pearls turn about (0, 28), which must
 * match the pivot in `leaf`.
 */
const fan = icon(
  place(
    0,
    4,
    lines('M0 30Q-3 38 4 42', [ink, 6.4], ['#ffdc5a', 2.4]) +
      ribs
        .slice(1)
        .map((to, i) => leaf(ribs[i] as number, to, i % 2 ? '#ffb8dc' : '#ff7ab8'))
        .join('') +
      ribs
        .slice(1, -1)
        .map((turn) => place(0, 28, pearl(0, -58, 3.6), { angle: turn }))
        .join('') +
      thing('-13,14 0,8 13,14 10,30 0,34 -10,30', gold, 3.2) +
      pearl(0, 21, 4.6),
    { angle: -8, scale: 0.82 },
  ) + glint(-22, -22, 8),
);

const stone =
  thing('-15,-30 -15,-30 15,-30 15,-30 24,-16 24,-16 0,10 0,10 -24,-16 -24,-16', '#3f8aff') +
  shape('M-13 -27L0 -16L-21 -16ZM13 -27L0 -16L21 -16Z', '#ffffff70') +
  shape('M-9 -16L9 -16L0 7Z', '#b0e8ff80') +
  line('M-14 -28L-8 -16L0 -28L8 -16L14 -28M-22 -16L22 -16M-8 -16L0 8L8 -16', '#e8fbff90', 1.7);
/**
 * Two half circles of radius 22.5, because an SVG arc that ends where it starts draws nothing.
 */
const hoop = 'M0 -8A22.5 22.5 0 1 1 0 37A22.5 22.5 0 1 1 0 -8Z';
const ring = icon(
  lines(hoop, [ink, 16], [down('#fff6b0', '#ffc62e 45%', '#b8640a'), 9]) +
    line('M-19 6Q-23 15 -18 25', '#ffffffc0', 3) +
    thing('-16,-10 16,-10 12,6 -12,6', gold, 3) +
    stone +
    onBothSides(pearl(20, 1, 4.2)) +
    glint(17, -31, 9),
);

/**
 * The pearls sit 3 above the tips, such as y -41 over the tip at -38, so a tip and its pearl must
 * move together.
 */
const tiara = icon(
  place(
    0,
    6,
    thing(
      '-40,22 -40,22 -44,-6 -44,-6 -30,4 -22,-18 -22,-18 -12,-2 0,-38 0,-38 12,-2 22,-18 22,-18 30,4 44,-6 44,-6 40,22 40,22 20,29 0,31 -20,29',
      '#dce8ff',
    ) +
      thing('-41,12 -20,18 0,20 20,18 41,12 40,23 20,30 0,32 -20,30 -40,23', gold, 3) +
      thing('0,-16 8,-4 0,10 -8,-4', '#ff5a9a', 2.8) +
      oval(-2.4, -6, 1.6, 3, '#ffffffc0') +
      onBothSides(thing('21,-3 26,5 21,14 16,5', '#5ad8ff', 2.4) + pearl(44, -9, 4.6) + pearl(22, -21, 4.6)) +
      pearl(0, -41, 5.8) +
      dots('-30,20 -16,24 0,25.4 16,24 30,20', '#fff6c0', 4.4),
    { scale: 0.92 },
  ) + glint(-12, -20, 7),
);

/** The queen's treasures: her mirror, fan, ring and tiara. */
export default { item_10590: mirror, item_10591: fan, item_10592: ring, item_10593: tiara };
