/*
 * Builds the New Year pictures as strings of SVG markup and exports them by item id. Pieces are
 * joined with +, and a later piece is painted over an earlier one, so the order of the terms is
 * the layering. Every picture is computed once, when the module loads, so a helper such as
 * `tassel` or `plum` must stand above the constants that call it.
 */
import { ball, clipped, dots, down, glow, line, lines, oval, place, shape, smooth } from '#art/draw';
import { drawn } from '#art/hud';
import { coin, glint, gold, icon, ink, post, thing } from '#art/items';

/**
 * The point x, y is the middle of the top edge, not the centre: the lantern's `tassel(0, 30)`
 * hangs from y 30 to 45.
 */
const tassel = (x: number, y: number, colour = '#ffc62e') =>
  place(x, y, thing('-4,0 4,0 4,0 8,15 8,15 -8,15 -8,15 -4,0', colour, 2.8) + line('M-3 6L-4 13M2 6L3 13', '#a8480c', 1.8));

/** A plum blossom. */
const plum = (colour: string, scale: number) => {
  const petals = (r: number, paint: string) =>
    [0, 72, 144, 216, 288].map((angle) => place(0, 0, oval(0, -8.4, r, r + 0.2, paint), { angle }));
  // All five dark petals come before the coloured ones. Neighbouring petals overlap, so drawing
  // them one by one would put dark rims across finished petals. The radii 7.8 and 5.6 leave a rim
  // of 2.2.
  return place(0, 0, [...petals(7.8, ink), ...petals(5.6, colour)].join('') + oval(0, 0, 5, 5, '#ffe45a') + dots('0,0', '#d8780c', 3), {
    scale,
  });
};

/**
 * The ribs run past the body at both ends, so they are clipped to its outline. That point list is
 * written twice and must stay the same in both places. The gold caps come late to hide the ends of
 * the cord, the tassel and the ribs.
 */
const lantern = icon(
  lines('M0 -34L0 -45', [ink, 7], [gold, 3]) +
    tassel(0, 30) +
    thing('0,-28 22,-25 37,-8 37,6 22,22 0,25 -22,22 -37,6 -37,-8 -22,-25', '#f0382a') +
    clipped(
      smooth('0,-28 22,-25 37,-8 37,6 22,22 0,25 -22,22 -37,6 -37,-8 -22,-25'),
      line('M0 -30L0 26M-15 -28Q-27 -2 -15 25M15 -28Q27 -2 15 25', '#ffb03a', 3),
    ) +
    oval(0, -2, 17, 20, glow('#fff6b0d0', '#ffd23e60 55%', '#ffd23e00')) +
    thing('-17,-36 -17,-36 17,-36 17,-36 19,-24 19,-24 -19,-24 -19,-24', gold, 3.2) +
    thing('-17,21 -17,21 17,21 17,21 15,32 15,32 -15,32 -15,32', gold, 3.2) +
    line('M-26 -14Q-30 -4 -26 6', '#ffffffb0', 4),
);

const cracker = (x: number, y: number, angle: number) =>
  place(
    x,
    y,
    post('-6,-11 -6,-11 6,-11 6,-11 6,11 6,11 -6,11 -6,11', '#f0382a', 3) +
      post('-6.6,-12 -6.6,-12 6.6,-12 6.6,-12 6.6,-7 6.6,-7 -6.6,-7 -6.6,-7', gold, 2.4),
    { angle },
  );
const pop = 'M0 -13L3 -4L12 -6L5 1L11 9L2 6L-2 14L-4 5L-13 6L-6 0L-12 -8L-3 -5Z';
/**
 * Each y gives a left and a right cracker, the right one 3 lower, and odd rows move 1 outwards: y
 * -2 gives (-16, -2) and (18, 1).
 */
const crackers = icon(
  drawn('M14 -42Q2 -34 2 -18Q2 4 0 22', '#ffdc8a', 3.4) +
    [-20, -2, 16, 32].map((y, i) => cracker(-15 - (i % 2), y, 62) + cracker(17 + (i % 2), y + 3, -62)).join('') +
    place(16, -36, shape(pop, ink), { scale: 1.16 }) +
    place(16, -36, shape(pop, '#ffe45a'), { scale: 0.86 }),
);

/**
 * The dark stroke shows 2.3 on each side of the red one, which makes a later rope seem to pass
 * over an earlier one.
 */
const rope = (d: string) => lines(d, [ink, 11], ['#e8281e', 6.4], ['#ff9a80', 1.6]);
/**
 * These offsets serve as both x and y. In the knot, short upright pieces are laid over the level
 * ropes only where i + k is even, at five of the nine crossings, which gives the woven look.
 */
const strands = [-13, 0, 13];
/** A decorative knot, made of one cord. */
const knot = icon(
  rope('M0 -24Q-8 -38 0 -42Q8 -38 0 -24') +
    tassel(-7, 25, '#f0382a') +
    tassel(7, 25, '#f0382a') +
    place(
      0,
      -4,
      strands.map((x) => rope(`M${x} -18Q${x + 6.5} -29 ${x + 13} -18M${x - 13} 18Q${x - 6.5} 29 ${x} 18`)).join('') +
        strands.map((y) => rope(`M-18 ${y}Q-29 ${y - 6.5} -18 ${y - 13}M18 ${y + 13}Q29 ${y + 6.5} 18 ${y}`)).join('') +
        strands.map((y) => rope(`M-18 ${y}L18 ${y}`)).join('') +
        strands.map((x, i) => strands.map((y, k) => ((i + k) % 2 ? '' : rope(`M${x} ${y - 4.6}L${x} ${y + 4.6}`))).join('')).join(''),
      { angle: 45, scale: 0.86 },
    ),
);

/**
 * The studs stand 30 degrees apart on a circle of radius 25 around (0, -10), between the face's
 * dark edge at 21 and the red rim's end at 28.8. For example, i = 3 gives (25, -10).
 */
const rattle = icon(
  place(
    0,
    0,
    post('-4,16 4,16 4,45 -4,45', '#c8702f', 3.2) +
      drawn('M-26 -14Q-38 -8 -40 4M26 -14Q38 -8 40 4', '#ffdc8a', 2.4) +
      [-40, 40].map((x) => oval(x, 7, 6.4, 6.4, ink) + oval(x, 7, 4, 4, ball('#fff', gold, '#a8580c'))).join('') +
      oval(0, -10, 32, 32, ink) +
      oval(0, -10, 28.8, 28.8, down('#ff7a5a', '#d81e24')) +
      dots(
        Array.from({ length: 12 }, (_, i) => [Math.sin((i * Math.PI) / 6) * 25, -10 - Math.cos((i * Math.PI) / 6) * 25] as const),
        '#ffdc5a',
        4.6,
      ) +
      oval(0, -10, 21, 21, ink) +
      oval(0, -10, 18.6, 18.6, ball('#ffffff', '#fff0d0 55%', '#e0b880')) +
      place(0, -10, plum('#ff6a8a', 0.86)),
    { angle: 18, scale: 0.95 },
  ),
);

/** Decorations and a toy for the New Year, and the token for which they are exchanged. */
export default {
  item_10578: lantern,
  item_10579: crackers,
  item_10580: knot,
  item_10584: rattle,
  item_10585: icon(coin('#e8302a', plum('#ffd0dc', 1.25)) + glint(24, -22, 8)),
};
