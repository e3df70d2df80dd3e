/*
 * Draws the parts of an armoured tiger as picture strings: body, legs, tail, armour, flames and
 * broken pieces. Each is built once, when the module loads, with the paints and pens of the look
 * module. An outline is turned into a smooth path and then filled, with stripes or trim passed
 * along as marks. Additions paint later pieces over earlier ones, so their order decides what
 * hides what. Points given twice in an outline mark its sharp corners.
 */
import { dots, fadingDown, line, lines, oval, shape, slant, smooth, tube } from '../../draw';
import { flames } from '../flames';
import { at } from '../points';
import { fur, gold, ink, lacquer, piece, stripes } from './look';

// The body, seen from the side. It looks to the right, and each part is drawn in its place.

const back =
  '-206,-6 -204,-54 -172,-88 -120,-94 -64,-86 -14,-96 34,-124 84,-132 130,-104 156,-50 156,20 132,76 84,104 26,94 -40,70 -104,74 -168,58';
/**
 * Each stripe is a row of x, y and thickness. It starts just outside the body, so that no gap
 * shows at the edge, and tapers to 0.5 inside: the first one begins at y -134, where the back lies
 * near -124.
 */
const bodyStripes = [
  '40,-134,14 22,-80,10 36,-36,0.5',
  '-4,-112,13 -20,-56,10 -4,-8,0.5',
  '-52,-104,12 -66,-50,9 -50,-4,0.5',
  '-98,-108,12 -108,-54,9 -92,-12,0.5',
  '-146,-108,12 -146,-60,8 -128,-26,0.5',
  '10,108,10 2,68,7 16,40,0.5',
  '-34,92,10 -40,56,7 -28,28,0.5',
  '-78,92,10 -84,58,7 -74,34,0.5',
];
/**
 * The white belly comes before the stripes, which therefore run across it.
 */
export const torso = piece(smooth(back), fur, {
  marks: shape(smooth('-160,54 -70,42 20,62 90,80 130,140 -160,140'), '#ffffff') + stripes(bodyStripes),
});

/** The thick fur around the neck. */
export const ruff = piece(
  smooth(
    '70,-142 112,-150 152,-122 176,-66 178,0 166,54 154,104 154,104 130,86 108,132 108,132 86,96 56,120 56,120 52,72 22,82 22,82 34,40 6,26 6,26 26,0 8,-34 8,-34 32,-56 22,-92 22,-92 50,-104',
  ),
  fur,
  {
    marks: stripes([
      '30,-108,10 62,-76,7 84,-74,0.5',
      '10,-32,10 48,-18,7 74,-22,0.5',
      '18,40,10 52,42,7 78,32,0.5',
      '50,102,10 72,80,7 92,68,0.5',
      '108,124,9 116,92,6 128,78,0.5',
    ]),
  },
);

/**
 * The two lines part the foot into three toes. They fall between the claws only if the claws are
 * placed 4 further right, as foot and hock do: for the foot the lines start at 19 and 46, between
 * claws at 8, 35 and 63.
 */
const toes = (x: number, y: number) =>
  line(`M${x - 17} ${y - 20}Q${x - 22} ${y - 8} ${x - 17} ${y + 1}M${x + 10} ${y - 21}Q${x + 6} ${y - 8} ${x + 10} ${y + 1}`, ink, 4.5);
const claws = (x: number, y: number) =>
  [-32, -5, 23]
    .map((dx) => {
      const d = smooth(at(x + dx, y, '-7,-6 -7,-6 9,-7 9,-7 12,4 9,15 9,15 0,9'));
      return line(d, ink, 5) + shape(d, slant('#ffffff', '#ffe9b0'));
    })
    .join('');

// Each leg hangs from (0,0) and has a foot of its own.
export const arm = piece(smooth('-50,-44 -14,-66 34,-56 54,-14 46,36 36,84 26,110 0,120 -28,110 -40,72 -54,18'), fur, {
  marks: stripes([
    '-58,-6,11 -22,2,7 6,-6,0.5',
    '-54,38,11 -20,46,7 8,38,0.5',
    '-44,82,10 -18,86,6 6,80,0.5',
    '58,16,10 32,22,6 14,14,0.5',
    '50,62,9 26,66,6 10,60,0.5',
  ]),
});
export const foot =
  piece(smooth('-30,-14 0,-26 28,-14 32,22 34,50 62,62 76,86 68,112 30,118 -20,118 -38,106 -36,70 -32,28'), fur, {
    marks: stripes(['-38,12,10 -12,20,6 10,12,0.5', '-42,50,10 -12,56,6 10,48,0.5', '42,28,9 20,32,5 8,28,0.5']),
  }) +
  toes(36, 108) +
  claws(40, 114);

/** The thigh fades at its top, so that it seems to grow out of the body. */
export const thigh = fadingDown(
  -22,
  -60,
  piece(smooth('-50,-34 -22,-66 26,-66 66,-28 72,24 58,66 38,94 8,100 -12,84 -30,52 -58,14'), fur, {
    marks: stripes([
      '-72,-24,12 -28,-14,8 6,-28,0.5',
      '-66,18,12 -22,22,8 14,8,0.5',
      '-44,60,11 -10,58,7 20,44,0.5',
      '80,14,10 50,22,6 32,12,0.5',
      '70,58,9 44,62,6 28,54,0.5',
    ]),
  }),
);
/**
 * Toes and claws sit 8 further left and 4 lower than on the other foot, but keep the same distance
 * from each other.
 */
export const hock =
  piece(smooth('-24,-20 10,-30 36,-8 26,24 10,50 14,66 46,70 66,90 60,116 24,122 -26,122 -44,110 -44,82 -52,48 -40,18'), fur, {
    marks: stripes(['-50,14,10 -18,20,6 4,10,0.5', '-60,46,10 -28,52,6 -4,44,0.5', '-52,80,9 -26,84,5 -6,78,0.5']),
  }) +
  toes(28, 112) +
  claws(32, 118);

const tailShape = smooth(tube('20,0,22 -40,0,21 -100,0,20 -160,0,20 -220,0,23 -262,0,20 -292,0,6'));
/**
 * Each ring bends towards the tip of the tail in its middle. Its ends at -32 and 32 lie beyond the
 * tail, whose half thickness is at most 23.
 */
const rings = [-34, -74, -114, -154, -194].map((x) => `${x + 6},-32,8 ${x},0,9 ${x + 6},32,8`);
/**
 * The dark tip is a block larger than the tail, and only its jagged right edge, between -230 and
 * -246, is meant to be seen.
 */
export const tail = piece(tailShape, fur, {
  marks: stripes(rings) + shape('M-236 -40L-340 -40L-340 40L-236 40L-246 16L-230 0L-246 -16Z', ink),
});
/**
 * Pairs of x and half the thickness of the tail there, 30 apart. They follow the numbers of the
 * tail's shape: -180 lies a third of the way from 20 to 23, which gives 21. Change both together.
 */
export const tailJoints = [
  [0, 21.5],
  [-30, 21],
  [-60, 20.6],
  [-90, 20.2],
  [-120, 20],
  [-150, 20],
  [-180, 21],
  [-210, 22.6],
  [-240, 22],
] as const;

const studs = (places: string) => dots(places, '#8a3a0a', 9) + dots(places, '#fff0a0', 5);
/**
 * The size scales the width and the tip, but not the depth of the foot, so every spike reaches
 * equally far below its place. At size 0.8 the tip lies 24 to the left and 36.8 up.
 */
const spike = (x: number, y: number, size: number) =>
  piece(
    smooth(
      at(x, y, `${-17 * size},10 ${-17 * size},10 ${-30 * size},${-46 * size} ${-30 * size},${-46 * size} ${18 * size},8 ${18 * size},8`),
    ),
    gold,
  );
const cloth =
  '-140,-98 -140,-98 -70,-96 -14,-108 40,-136 40,-136 62,-70 44,-6 44,-6 22,2 2,44 2,44 -30,14 -62,36 -62,36 -86,8 -124,22 -124,22 -138,-16 -150,-56';
/**
 * Every other row is moved by 16, half the distance between two scales, so that the arcs overlap
 * like tiles.
 */
const scales = [-84, -58, -32, -6, 20]
  .flatMap((y, row) => [-150, -118, -86, -54, -22, 10, 42].map((x) => `M${x + (row % 2) * 16} ${y}q16 22 32 0`))
  .join('');

/**
 * The cloth covers the feet of the spikes. The replacement rewrites each arc with absolute points,
 * for example M-150 -84 becomes M-150 -84Q-134 -60 -118 -84, and it depends on the exact text that
 * the scales are written with. The plus signs turn the matched text into numbers before adding.
 * Inside the clip only the inner half of each border line shows, which leaves from the edge
 * inwards a light band of 4, gold up to 12 and brown up to 15.
 */
export const saddle =
  spike(-116, -98, 0.8) +
  spike(-62, -98, 1) +
  spike(-4, -112, 1.15) +
  line(smooth(cloth), ink, 10) +
  shape(smooth(cloth), lacquer) +
  `<g clip-path="url(#clip|${smooth(cloth)})">${line(
    scales.replace(/M(-?\d+) (-?\d+)q16 22 32 0/g, (_, x, y) => `M${x} ${y}Q${+x + 16} ${+y + 24} ${+x + 32} ${y}`),
    '#ff9a7a90',
    4,
  )}${line(smooth(cloth), '#8a3a0a', 30)}${line(smooth(cloth), '#ffc53a', 24)}${line(smooth(cloth), '#fff0a0', 8)}</g>`;

/**
 * Only the width follows the size. The height stays the same, so the plates can be stacked at even
 * distances.
 */
const lame = (y: number, size: number) =>
  piece(
    smooth(
      at(
        0,
        y,
        `${-56 * size},-14 0,-28 ${58 * size},-12 ${66 * size},20 ${66 * size},20 ${28 * size},32 0,42 0,42 ${-28 * size},32 ${-64 * size},20 ${-64 * size},20`,
      ),
    ),
    gold,
  );
const plate = '-62,0 -56,-44 -14,-72 40,-60 66,-20 70,20 70,20 30,26 0,42 0,42 -34,28 -66,22 -66,22';
const rhomb = smooth(at(0, -14, '-24,0 0,-22 24,0 0,22'));
/**
 * The plates are painted from the lowest and narrowest upwards, so each one overlaps the one below
 * it.
 */
export const pauldron =
  lame(60, 0.78) +
  lame(30, 0.94) +
  piece(smooth(plate), lacquer, { marks: lines(smooth(plate), ['#8a3a0a', 26], ['#ffc53a', 20]), light: '#ffe9b0b0' }) +
  line(rhomb, ink, 7) +
  shape(rhomb, gold) +
  oval(0, -14, 8, 8, '#d81f3a');

/**
 * The two grooves run past both edges of the metal, and the studs sit between them.
 */
export const greave =
  piece(smooth('-42,-12 -42,-12 0,-34 38,-12 38,-12 42,26 36,60 36,60 0,70 -40,60 -40,60 -44,26'), gold, {
    marks: line('M-50 10L50 10M-50 44L50 44', '#a5500c', 4),
  }) + studs('-22,27 0,28 22,27');

/**
 * The feet run from the lower right over the top to the lower left. The tips reach 250 to the left
 * but only 190 to the right, so the fire seems to blow backwards.
 */
export const maneFire = flames({
  feet: '40,96 104,66 118,10 112,-52 74,-104 8,-128 -62,-116 -112,-72 -134,-12 -112,46 -50,92',
  tips: '132,112 186,40 190,-64 150,-164 62,-240 -62,-246 -170,-190 -250,-96 -236,4 -166,96',
  heart: [0, -10],
  curl: -0.2,
});
/** Flames along the back that blow backwards. They grow on the line from the neck to the tail. */
export const backFire = flames({
  feet: '110,44 64,-10 10,-20 -46,-14 -100,-4 -146,20 -150,50',
  tips: '54,-104 -22,-112 -96,-94 -158,-66 -214,-16',
  heart: [-20, 24],
  curl: -0.22,
});
export const wisp = flames({
  feet: '36,16 30,-22 -4,-36 -36,-22 -44,8 -20,30',
  tips: '34,-84 -36,-116 -88,-68 -100,-6',
  heart: [0, 2],
  curl: -0.22,
});
/**
 * This piece and the next use the gold and lacquer of the armour, so they look as if broken from
 * it.
 */
export const chip = piece(smooth('-20,-14 -20,-14 18,-20 18,-20 24,8 24,8 -6,22 -6,22'), gold);
/**
 * The gold line follows the edge between the first two corners, like the trim on the larger
 * plates.
 */
export const shard = piece(smooth('-16,-18 -16,-18 20,-6 20,-6 2,22 2,22'), lacquer, { marks: line('M-16 -18L20 -6', '#ffc53a', 10) });
