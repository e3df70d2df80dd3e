/*
 * Builds three islands as strings of SVG markup, each a picture of 180 by 120. land() lays down
 * the water, the beach and the meadow in two greens, and each island appends its own things to
 * that string. What is appended later is painted over what came before, so the order of the terms
 * decides what stands in front.
 */
import { ball, dots, down, line, lines, onBothSides, oval, picture, place, shape, smooth } from '#art/draw';
import { glint, gold, ink, post, star, thing } from '#art/items';

// Islands on the way over the sea. Their middle is empty, because the page shows something there.

const shore = '-80,22 -66,6 -40,-2 -10,-6 24,-5 54,2 78,14 82,28 60,42 26,49 -12,50 -50,45 -76,36';
/**
 * land() uses these points three times: as a dark copy 5 lower, which shows as an edge below the
 * grass, as the outline, and as the light fill. A change here moves all three together.
 */
const meadow = '-60,12 -40,-6 -8,-13 26,-11 52,-1 60,12 44,25 8,31 -30,29';
const tufts = (colour: string) => line('M-44 22L-47 15M-40 24L-39 16M30 25L28 17M35 23L38 15M8 29L6 22', colour, 2.6);
/** The shallow water around an island, its beach, and a meadow. */
const land = (green: string, dark: string) =>
  oval(0, 30, 89, 29, '#4fe0f470') +
  line(smooth('-86,34 -60,52 0,58 60,52 86,32', false), '#ffffffc0', 3.4) +
  thing(shore, '#ffd48a', 3.4) +
  dots('-66,26 -52,36 58,34 68,24 40,42 -20,43', '#d8923e', 3.2) +
  place(0, 5, shape(smooth(meadow), dark)) +
  line(smooth(meadow), dark, 3) +
  shape(smooth(meadow), ball('#eaffa0', `${green} 55%`, green)) +
  tufts(dark);

const frond = '0,2 10,-14 28,-16 42,-2 46,14 46,14 32,4 16,2';
/**
 * Each row holds an angle, a scale and whether the frond is flipped, and later rows cover earlier
 * ones. Without "as const" the three values would all be typed as number or boolean, and would not
 * fit the options of place().
 */
const fronds = [
  [-24, 0.8, false],
  [14, 1, false],
  [-14, 1, true],
  [40, 0.8, false],
  [-44, 0.8, true],
] as const;
/**
 * The trunk ends at 8,-44 and the crown is placed at 8,-45, so a trunk of another height needs the
 * crown moved too. The nuts come after the fronds, and so hang in front of them.
 */
const palm =
  lines('M0 4Q-4 -20 8 -44', [ink, 12], ['#d8985a', 6.4]) +
  line('M-4 -6L4 -7M-3 -16L5 -18M0 -27L7 -29M4 -36L10 -39', '#8a4a1c', 2.4) +
  place(
    8,
    -45,
    fronds
      .map(([angle, scale, flip]) =>
        place(0, 0, thing(frond, '#4fc83a', 2.8) + line('M4 -2Q18 -12 38 4', '#1f7a1a', 2), { angle, scale, flip }),
      )
      .join('') + [-4, 5].map((x) => oval(x, 5, 5.4, 5.4, ink) + oval(x, 5, 3.4, 3.4, ball('#ffc890', '#b8642a', '#6a3210'))).join(''),
  );
const rock = (outline: string) => thing(outline, '#9aa6c8', 3);

const beach =
  land('#7fdc4a', '#3a9a2a') +
  place(-52, 17, palm, { scale: 0.86 }) +
  rock('50,20 53,6 64,1 77,9 80,22 66,27') +
  place(38, 40, shape(star(9), ink) + shape(star(6.4), '#ff6a4a'));

const flag =
  post('-2.6,-50 -2.6,-50 2.6,-50 2.6,-50 2.6,4 2.6,4 -2.6,4 -2.6,4', '#c8884a', 2.8) +
  thing('2,-50 2,-50 34,-45 34,-45 25,-37 32,-27 32,-27 2,-27 2,-27', '#f0302c', 3) +
  place(13, -38, shape(star(6.4), '#ffe27a'));
/**
 * The body reaches from 0 down to 17 and the lid from 0 up to -17. The gold band at 1 hides the
 * seam between them, and the lock is painted last, over both.
 */
const chest =
  thing('-17,0 -17,0 17,0 17,0 16,17 16,17 -16,17 -16,17', '#c8702f', 3) +
  thing('-18,0 -17,-12 -9,-17 9,-17 17,-12 18,0 18,0 -18,0', '#e8904a', 3) +
  line('M-17 1H17', gold, 3.4) +
  thing('-5,-4 -5,-4 5,-4 5,-4 5,6 0,9 -5,6', '#ffdc5a', 2.6);
/**
 * The flag's cloth ends near -57 + 34 = -23 and the chest begins near 60 - 18 = 42, which leaves
 * the middle free.
 */
const camp = land('#b8dc4a', '#6a9a24') + place(-57, 18, flag) + place(60, 12, chest) + glint(73, -3, 7);

const cone = '-30,20 -16,-16 -9,-31 -9,-31 9,-31 9,-31 17,-14 31,20 0,26';
/**
 * The crater's dark oval is 11 wide to each side, a little more than the cone's flat top, which
 * ends at 9, so it covers that edge. The zeros in the puffs' parameters only satisfy the type
 * checker, since each row has three numbers.
 */
const volcano =
  thing(cone, '#9a6a7a', 3.2) +
  shape(smooth('-10,-30 10,-30 13,-18 8,-6 4,-17 0,-2 -5,-14 -9,-8 -13,-18'), down('#ffe04a', '#ff7a1e')) +
  oval(0, -31, 11, 4.4, ink) +
  oval(0, -31, 8.4, 2.6, '#ffe86a') +
  [
    [2, -43, 8],
    [11, -51, 6],
  ]
    .map(([x = 0, y = 0, r = 0]) => oval(x, y, r, r * 0.8, '#ffffffb0'))
    .join('');
/**
 * The upright leaf is added last and covers the place where the two side leaves meet.
 */
const fern = onBothSides(thing('0,12 4,-6 20,-14 20,-14 18,2', '#2fae6a', 2.8)) + thing('0,13 -7,-4 0,-20 0,-20 7,-4', '#4fd88a', 2.8);
const fire = land('#4fc87a', '#1f8a4a') + place(-54, 10, volcano) + place(64, 16, fern);

export default { island_1: picture(180, 120, beach), island_2: picture(180, 120, camp), island_3: picture(180, 120, fire) };
