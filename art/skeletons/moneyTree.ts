/*
 * Draws the parts of the money tree as SVG strings, in which later shapes cover earlier ones. The
 * trunk, the gold bars and the sapling are built once on loading, while leaves, foliage and face
 * are functions of season, size or state. `foliage` does most of the work, and the sapling reuses
 * it together with the trunk.
 */
import { bulge, deep } from '../cannons/parts';
import { ball, blend, clipped, dice, down, eye, glow, line, oval, picture, place, polygon, shape, smooth, solid } from '../draw';
import { ink } from '../items';
import { ingot } from '../treasure';

// The money tree stands on (0,0) and is about 400 high.

const leafColours = { purple: ['#8a4af0', '#e0b0ff'], gold: ['#ffb41e', '#fff2a0'] } as const;
export type Season = keyof typeof leafColours;

const leafOutline = smooth('0,-17 0,-17 9,-6 8,6 0,15 0,15 -8,6 -9,-6');
/**
 * The parameter `ink` hides the imported `ink`, so a leaf has its own brown edge by default.
 * `deep` has to return a six-digit colour here, because the alpha `a0` is appended to it.
 */
export const leaf = (season: Season, ink = '#3a1808') => {
  const [colour, light] = leafColours[season];
  return (
    line(leafOutline, ink, 5) + shape(leafOutline, down(light, `${colour} 60%`, deep(colour))) + line('M0 -9L0 9', `${deep(colour)}a0`, 2)
  );
};

/** A ball of leaves with the radius `r`. */
export function foliage(r: number, season: Season, seed: number): string {
  const [colour, light] = leafColours[season];
  // The edge is chosen by name: a season added to `leafColours` would get the purple edge until
  // this line knows it.
  const edge = season === 'gold' ? '#7a3406' : '#2e0c6a';
  // Knobs and leaves share one sequence of rolls, so an extra roll changes everything that is
  // drawn after it.
  const roll = dice(seed);
  const knobs = Array.from({ length: 9 }, (_, i) => {
    const turn = ((i + roll() * 0.3) / 9) * 2 * Math.PI;
    return [Math.sin(turn) * r * 0.7, -Math.cos(turn) * r * 0.62, r * (0.36 + roll() * 0.1)] as const;
  });
  // Leaves don't grow with `r`, only their number does: 5 for a radius of 18, but 15 for 54. That
  // is why the sapling draws its balls three times too large and shrinks them.
  const leaves = Array.from({ length: Math.round(r / 3.6) }, (_, i) => {
    const turn = i * 2.4;
    // The square root spreads the leaves evenly over the area instead of crowding them in the
    // middle. With `r` 36, ten leaves lie from about 7 to 32 away from the centre.
    const far = r * 0.92 * Math.sqrt((i + 0.5) / Math.round(r / 3.6));
    const [x, y] = [Math.sin(turn) * far, -Math.cos(turn) * far * 0.88];
    // The leaves are light above left, and dark below right.
    const lit = Math.max(0, Math.min(1, 0.5 - (x + y * 1.4) / (r * 2.6)));
    // A leaf in the centre has `lit` 0.5. With `r` 100, one at (-50,-50) gets 0.5 + 120 / 260,
    // about 0.96.
    return place(x, y, shape(leafOutline, blend(deep(colour), blend(colour, light, 0.75), lit)), {
      angle: (x / r) * 70 + (roll() - 0.5) * 50,
      scale: 0.86 + roll() * 0.4,
    });
  }).join('');
  // All the dark discs come first, each 5 larger than its coloured one. So the edge runs around
  // the whole ball, not between the knobs.
  return (
    knobs.map(([x, y, size]) => oval(x, y, size + 5, size + 5, edge)).join('') +
    oval(0, 0, r * 0.8 + 5, r * 0.74 + 5, edge) +
    knobs.map(([x, y, size]) => oval(x, y, size, size, ball(blend(colour, light, 0.8), `${colour} 55%`, deep(colour)))).join('') +
    oval(0, 0, r * 0.8, r * 0.74, ball(blend(colour, light, 0.7), `${colour} 52%`, deep(colour))) +
    leaves +
    oval(-r * 0.3, -r * 0.46, r * 0.3, r * 0.16, glow('#ffffffb0', '#ffffff00'))
  );
}

const bark = '#b8703a';
/**
 * The boughs end near y = -244. In the sapling that becomes 38 - 244 * 0.22, about -16, which the
 * foliage covers.
 */
const trunkOutline = smooth(
  '-30,-206 -30,-206 -24,-160 -34,-112 -42,-66 -66,-26 -106,-6 -106,-6 -62,-4 -40,8 -22,-2 0,10 22,-2 42,8 62,-4 108,-6 108,-6 66,-28 42,-66 34,-112 26,-160 34,-206 34,-206 62,-232 50,-242 14,-222 -4,-236 -20,-222 -52,-244 -60,-232',
);
export const trunk =
  solid(trunkOutline, bulge(bark), ink, 4.6) +
  clipped(
    trunkOutline,
    line('M-18 -190Q-8 -150 -20 -110Q-28 -60 -60 -18M22 -184Q12 -150 22 -120Q30 -70 56 -26M0 -60Q-4 -20 0 4', '#7a3c14b0', 5) +
      line('M-24 -170Q-20 -130 -32 -90', '#ffe0b090', 6),
  );

/** The eyes. When the tree is hit, it closes them tightly. */
const eyes = (shut: boolean) =>
  shut ? line('M-26 -6L-8 2L-26 10M28 -6L10 2L28 10', ink, 5) : [-16, 18].map((x) => eye(x, 0, 11, { iris: '#2f9a3a', ink })).join('');
const mouth = (open: boolean) =>
  open
    ? shape(smooth('-16,24 0,20 18,24 14,42 0,48 -12,42'), ink) + shape(smooth('-9,36 2,32 11,36 8,42 0,44 -6,42'), '#ff7a6a')
    : shape(smooth('-18,24 0,30 20,24 12,38 0,41 -10,38'), ink) + shape(polygon('-12,27 0,31 13,27 11,30 0,34 -10,30'), '#ffffff');
export const treeFace = (struck: boolean) =>
  picture(90, 90, eyes(struck) + mouth(struck) + [-34, 36].map((x) => oval(x, 18, 8, 5, '#ff8a6a80')).join(''), [44, 30]);

/** The gold bars in which the roots stand. */
export const hoard = [
  [-92, -4, -10],
  [92, -4, 10],
  [-52, 6, 6],
  [54, 6, -6],
  [0, 12, 0],
]
  .map(([x = 0, y = 0, angle]) => place(x, y, ingot, { scale: 1.15, angle }))
  .join('');

/** A small tree for prize plates, about 90 high. */
export const sapling =
  place(0, 38, trunk, { scale: 0.22 }) +
  (
    [
      [-22, -12, 15],
      [22, -12, 15],
      [0, -28, 18],
      [0, -10, 16],
    ] as const
  )
    .map(([x, y, r], i) => place(x, y, foliage(r * 3, 'gold', i + 3), { scale: 1 / 3 }))
    .join('');
