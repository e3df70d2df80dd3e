import { bulge, deep } from './cannons/parts';
import { ball, clipped, dots, line, lines, oval, type Points, place, polygon, shape, smooth, solid } from './draw';
import { gold, ink, post, star, thing } from './items';

// The golden egg and the hammer that opens it. The egg stands on (0,0) and is about 150 high.

const outline = '0,-152 26,-144 50,-108 60,-66 54,-30 32,-8 0,0 -32,-8 -54,-30 -60,-66 -50,-108 -26,-144';

const band = (y: number, colour: string) => lines(`M-70 ${y - 4}Q0 ${y + 14} 70 ${y - 4}`, [ink, 19], [colour, 13]);
const marks =
  band(-36, '#e8302a') +
  dots('-46,-34 -28,-30 -9,-28 9,-28 28,-30 46,-34', '#ffe9a0', 6) +
  line('M-60 -112L-44 -100L-30 -114L-15 -98L0 -112L15 -98L30 -114L44 -100L60 -112', '#b8600c', 6) +
  place(0, -72, shape(star(22), '#b8600c') + place(-1, -1.6, shape(star(18.6), '#fff6c0')));
const shine = line('M-38 -92Q-32 -122 -14 -136', '#ffffffe0', 8) + line('M-45 -74L-45 -66', '#ffffffe0', 8);

const part = (points: Points, over = '') => thing(points, '#ffc42e', 4.6) + clipped(smooth(points), marks + over);

export const goldenEgg = part(outline) + shine;

const tear = 'M-62 -78L-44 -92L-28 -72L-10 -94L8 -70L26 -90L42 -72L62 -86';
/** The egg after a blow, with light coming through its cracks. */
export const crackedEgg =
  goldenEgg +
  clipped(smooth(outline), lines(`${tear}M-10 -94L-16 -126M26 -90L34 -122M-28 -72L-36 -44M8 -70L14 -34`, [ink, 11], ['#fffbe0', 5.4]));

const farRim = '-57,-74 -46,-86 -32,-77 -16,-91 0,-79 16,-91 32,-79 46,-87 57,-76 30,-52 -30,-52';
/** The part of the egg that stays on its stand: first the far side with the hollow, then the near side. */
export const eggHollow = line(polygon(farRim), ink, 8) + shape(polygon(farRim), deep(deep(gold)));
export const halfEgg = part(
  '-60,-76 -60,-76 -44,-62 -44,-62 -28,-76 -28,-76 -10,-56 -10,-56 8,-74 8,-74 26,-56 26,-56 42,-72 42,-72 60,-78 60,-78 54,-30 32,-8 0,0 -32,-8 -54,-30',
);
/** The top of the egg, which flies off. */
export const eggTop = place(
  0,
  112,
  part(
    '0,-152 26,-144 50,-108 59,-86 59,-86 42,-72 42,-72 26,-90 26,-90 8,-70 8,-70 -10,-94 -10,-94 -28,-72 -28,-72 -44,-92 -44,-92 -59,-82 -59,-82 -50,-108 -26,-144',
    line('M-38 -92Q-32 -122 -14 -136', '#ffffffe0', 8),
  ),
);
export const eggShards = ['-16,-12 12,-16 18,6 -4,16', '-14,-8 8,-16 16,10 -8,12', '-12,-12 14,-6 6,14'].map((corners) =>
  solid(polygon(corners), bulge(gold), ink, 3.6),
);

const emblem = 'M0 -22C10 -22 17 -6 17 4C17 15 10 20 0 20C-10 20 -17 15 -17 4C-17 -6 -10 -22 0 -22Z';
/** A hammer with a golden egg on its head. The hand holds it at (0,40). */
export const mallet =
  post('-5,-4 -5,-4 5,-4 5,-4 6,47 6,47 -6,47 -6,47', '#c8804a', 3.2) +
  line('M-5 30L5 33M-5 37L5 40', '#e0302a', 3.4) +
  thing('-36,-36 -36,-36 -28,-40 28,-40 36,-36 36,-36 36,-3 36,-3 28,1 -28,1 -36,-3 -36,-3', '#e8402e') +
  thing('-38,-37 -38,-37 -28,-41 -26,-41 -26,-41 -26,2 -26,2 -38,-2 -38,-2', gold, 3) +
  thing('38,-37 38,-37 28,-41 26,-41 26,-41 26,2 26,2 38,-2 38,-2', gold, 3) +
  place(
    0,
    -19,
    line(emblem, ink, 5) + shape(emblem, ball('#ffffff', '#ffdc4a 45%', '#e08a14')) + line('M-8 -3Q-7 -12 -2 -14', '#ffffff', 3),
    { scale: 0.72 },
  );

/** A red cushion in a golden cup, with its top at (0,0). */
export const eggStand =
  thing('-13,16 13,16 13,16 19,36 19,36 -19,36 -19,36', gold, 3.6) +
  thing('-40,33 -40,33 40,33 40,33 47,46 47,46 -47,46 -47,46', gold, 3.6) +
  thing('-56,-8 -30,-16 30,-16 56,-8 56,4 -56,4', '#e8302a', 3.6) +
  thing('-62,2 -62,2 62,2 62,2 46,18 22,24 -22,24 -46,18', gold, 4) +
  [-36, 0, 36].map((x) => oval(x, 11, 6, 6, ink) + oval(x, 11, 4, 4, x ? '#5ad8ff' : '#ff6a8a')).join('');
