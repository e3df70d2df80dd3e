/*
 * Draws the pig as SVG strings, in the armour of a marshal or the clothes of a monk. Outlines go
 * through `piece`, lines and ovals are added as detail, and the strings are joined so that later
 * ones are painted over earlier ones. `arms`, `legs`, `bodies` and `hats` have one entry for each
 * outfit under the same two keys, and `pigParts` picks from them by that key. Head, ears, eyes and
 * rake are shared by both outfits. The strings are built once, when the module is loaded.
 */
import { ball, clipped, glow, line, lines, oval, type Point, shape, slant, smooth } from '../../draw';
import { at } from '../points';
import {
  cape as capeOf,
  cloud as cloudOf,
  forearm as forearmOf,
  leg as legOf,
  pole,
  tail as tailOf,
  upperArm as upperArmOf,
} from './limbs';
import { gem, gold, pieces, spiral, steel } from './look';

// The pig who was once a marshal of heaven. He looks to the right. The middle of his head is at (14,-132), his hips are at (0,50).

const ink = '#43122e';
const piece = pieces(ink, { dusk: '#7a1a4a' });
const skin = slant('#fff0ea', '#ffb6b0 42%', '#e0607a');
const rosy = slant('#ffe0dc', '#ff94a0 45%', '#d0486e');

/**
 * The monk spreads these values and replaces only cloth and metal, so skin, ink and `stout` stay
 * equal. `pigParts` puts the joints of both outfits at the same offsets, so a change of `stout`
 * for one alone would part the limbs from that shared layout.
 */
const marshal = { ink, cloth: '#1f9a94', skin, metal: gold, stout: 1.3 };
const monk = { ...marshal, cloth: '#3a4a9c', metal: slant('#ffe9b8', '#d8a050 45%', '#8a4a1a') };
/**
 * The order is upper arm, then forearm. `pigParts` takes the pair apart by position, so swapping
 * them would put the wrong picture on each joint.
 */
export const arms = { marshal: [upperArmOf(marshal), forearmOf(marshal)], monk: [upperArmOf(monk), forearmOf(monk)] } as const;
export const legs = { marshal: legOf({ ...marshal, cloth: '#e8402e' }, '#6a2a4a'), monk: legOf({ ...monk, cloth: '#5a6ac8' }, '#4a2a1e') };

/** His rake, with nine teeth on a golden bar, at the end of a pole. He holds the pole at (0,0). */
const teeth = Array.from({ length: 9 }, (_, i): Point => [166, (i - 4) * 17])
  .map(([x, y]) =>
    piece(
      [
        [x, y - 7],
        [x, y - 7],
        [x + 30, y - 6],
        [x + 52, y + 3],
        [x + 52, y + 3],
        [x + 28, y + 7],
        [x, y + 7],
        [x, y + 7],
      ],
      steel,
    ),
  )
  .join('');
/**
 * The bar is painted after the teeth and hides their roots: the teeth start at x = 166, while the
 * bar covers about 142 to 176. The teeth stand 17 apart from y = -68 to 68, inside the bar's -82
 * to 82.
 */
export const rake =
  pole(ink, -170, 176, 9, '#b8582a', gold) +
  teeth +
  piece('146,-82 146,-82 172,-82 172,-82 176,0 172,82 172,82 146,82 146,82 142,0', gold, line('M158 -70L158 70', '#a5500c', 4)) +
  gem(159, 0, 12, ink);

export const cloud = cloudOf(ink, '-176,20,16 -140,10,30 -86,14,40 -40,24,40 -58,-12,34 104,12,40 148,16,26 186,24,14 56,22,46 8,8,46', [
  '#ffffff',
  '#d8f4ff',
  '#5ab4e8',
]);
export const tail = tailOf(ink, '6,0,8 -22,6,8 -46,-8,8 -48,-34,8 -26,-44,7 -12,-30,6 -22,-20,4', '#ff9aa4');
/**
 * Only the marshal wears it. In the same way, `pigParts` gives the cloud to the monk alone.
 */
export const cape = capeOf(
  ink,
  '30,-70 -50,-78 -98,-44 -136,0 -176,24 -216,66 -216,66 -196,84 -202,120 -202,120 -166,122 -154,146 -154,146 -100,120 -40,96 10,40',
  '#d8262e',
  'M-40 -50Q-100 10 -180 76M-20 -20Q-80 60 -140 116',
);

const belly = '-34,-72 20,-76 70,-54 102,0 104,52 74,96 4,112 -68,96 -100,52 -98,0 -70,-52';
const navel = line('M12 62Q18 70 25 62', '#c04a68', 6) + oval(-4, 8, 46, 54, glow('#ffffff90', '#ffffff00'));
/**
 * Six rows of arcs in one path. Each arc is 24 wide, and every second row is moved by half of
 * that. For example, row 1 with x = 60 gives M60 -36Q72 -14 84 -36. No column lies between -60 and
 * 60 because the vest is open there.
 */
const scales = [-60, -36, -12, 12, 36, 60]
  .flatMap((y, row) =>
    [-108, -84, -60, 60, 84, 108].map(
      (x) => `M${x - 12 + (row % 2) * 12} ${y}Q${x + (row % 2) * 12} ${y + 22} ${x + 12 + (row % 2) * 12} ${y}`,
    ),
  )
  .join('');
/**
 * Two panels, left and right of the open front. Each is filled, then gets its pattern clipped to
 * its own outline, then the border. The hem of 10 lies on ink of 18, so 4 of ink shows on either
 * side. An empty pattern adds nothing, which is how the monk's cloth stays plain.
 */
const vest = (colour: string, hem: string, pattern = '') =>
  ['-130,-100 -20,-90 -34,-50 -52,0 -56,50 -44,120 -130,130', '150,-100 40,-90 64,-40 84,10 84,60 66,120 150,130']
    .map((points) => smooth(points))
    .map((d) => shape(d, colour) + (pattern && clipped(d, pattern)) + lines(d, [ink, 18], [hem, 10]))
    .join('');
const belt = '-100,58 -100,58 -60,84 4,94 66,84 104,58 104,58 102,86 102,86 64,112 4,122 -60,112 -98,86 -98,86';
/**
 * Thirteen beads on the lower arc of an ellipse around (6,-64). The angles run from 0.28 to 2.86,
 * which add up to about pi, so the string hangs evenly: the first bead is near (69,-47), the
 * middle one near (6,-2), the last near (-57,-47). If you change the number of beads, change the
 * step of 0.215 too.
 */
const beads = Array.from({ length: 13 }, (_, i): Point => [6 + Math.cos(0.28 + i * 0.215) * 66, -64 + Math.sin(0.28 + i * 0.215) * 62]);

export const bodies = {
  marshal:
    piece(belly, skin, navel + vest('#1f9a94', '#ffc53a', line(scales, '#0a5a60', 4))) +
    piece(belt, '#e0301e', line('M-110 74Q4 118 114 74', '#ffc53a', 7)) +
    gem(6, 106, 15, ink, '#3fc8ff') +
    piece(
      '-74,-56 -40,-82 10,-90 56,-80 86,-54 86,-54 50,-44 10,-30 10,-30 -36,-42',
      gold,
      line('M-60 -56Q-20 -48 10 -38Q44 -50 74 -56', '#a5500c', 5),
    ),
  monk:
    piece(belly, skin, navel + vest('#3a4a9c', '#e8b04a')) +
    piece(belt, '#e8902e', line('M-110 74Q4 118 114 74', '#a5500c', 5)) +
    beads.map(([x, y]) => gem(x, y, 8, ink, '#c85a2a')).join(''),
};

/**
 * The points are mirrored by `side` around the ear's own origin first, and only then scaled and
 * moved to (x, y). With size 0.82 at (72,-180), the point 122,34 lands near (172,-152). Outer and
 * inner ear both go through `grown`, so they stay together.
 */
const ear = (x: number, y: number, size: number, side: number) => {
  const grown = (points: string) => at(0, 0, points, side).map(([px, py]): Point => [x + px * size, y + py * size]);
  return piece(
    grown('-14,30 -4,-20 30,-50 72,-46 106,-14 122,34 118,92 118,92 88,72 62,44 34,48 8,54'),
    skin,
    shape(smooth(grown('10,22 22,-14 54,-26 84,-4 100,34 104,66 76,38 50,20 26,28')), rosy),
  );
};
/**
 * The ear on the right is smaller because his head is turned that way. `pigParts` hangs this
 * drawing on the bone `plumes`, so tracks for `plumes` move his ears.
 */
export const ears = ear(-44, -176, 1, -1) + ear(72, -180, 0.82, 1);

const skull = '14,-218 64,-208 102,-172 114,-128 102,-88 62,-62 16,-56 -32,-62 -72,-88 -84,-128 -70,-172 -34,-208';
const snout = '2,-120 10,-144 44,-154 78,-144 88,-120 80,-98 46,-88 12,-96';
const mouth = 'M-18 -96Q24 -76 46 -78Q74 -80 90 -98Q92 -62 44 -58Q-6 -60 -18 -96Z';
/**
 * The points written twice stand where the outline turns sharply: at both corners of the base and
 * at the tip. Keep such pairs equal when you move them.
 */
const tusk = (x: number) => {
  const d = smooth([
    [x - 8, -84],
    [x - 8, -84],
    [x - 4, -104],
    [x + 2, -112],
    [x + 2, -112],
    [x + 8, -98],
    [x + 8, -82],
    [x + 8, -82],
  ]);
  return line(d, ink, 7) + shape(d, '#fffbe8');
};
/**
 * The order matters: the ink line of 7 goes under the mouth's fill, so only its outer half shows,
 * and the snout comes after mouth and tusks to cover them where they meet. The eyes are left out
 * because they are a part of their own that can change its picture.
 */
export const head =
  piece(skull, skin, oval(-46, -104, 26, 18, glow('#ff5a7a90', '#ff5a7a00')) + oval(96, -110, 20, 16, glow('#ff5a7a90', '#ff5a7a00'))) +
  line(mouth, ink, 7) +
  shape(mouth, '#7a1430') +
  clipped(mouth, oval(40, -58, 26, 14, '#ff7a90')) +
  tusk(-2) +
  tusk(82) +
  piece(snout, rosy) +
  oval(30, -122, 7, 11, ink) +
  oval(60, -122, 7, 11, ink) +
  oval(28, -144, 14, 5, '#ffffffb0');

/**
 * The sizes follow `r`, but iris and pupil are moved 3 and 4 to the right by fixed amounts, so
 * that he looks that way. With r = 15 the iris ends 14.4 from the middle, still inside the white.
 * Below r = 12.5 it would stick out.
 */
const gaze = (x: number, r: number) =>
  oval(x, -154, r * 1.2, r * 1.3, ink) +
  oval(x, -154, r, r * 1.1, '#ffffff') +
  oval(x + 3, -152, r * 0.76, r * 0.9, ball('#8ae0ff', '#2a7ad8 50%', '#123a8a')) +
  oval(x + 4, -152, r * 0.42, r * 0.56, '#1a0a24') +
  oval(x - 2, -160, r * 0.32, r * 0.34, '#ffffff');
const brows = line('M-42 -186Q-22 -190 -4 -178M92 -188Q76 -190 62 -180', '#7a2a3a', 11);
export const eyes = gaze(-20, 17) + gaze(74, 15) + brows;
export const eyesShut = line('M-38 -150Q-20 -166 -2 -150M60 -152Q74 -166 90 -152', ink, 7) + brows;
/**
 * The spirals sit at the same places as the open eyes, -20 and 74, so a change of picture doesn't
 * make the eyes jump. The brows are left out here.
 */
export const eyesCaught = spiral(-20, -154, 18, ink) + spiral(74, -154, 16, ink);

const plume =
  '14,-256 -2,-292 -40,-318 -92,-316 -130,-286 -142,-246 -142,-246 -118,-262 -116,-236 -116,-236 -92,-262 -78,-240 -78,-240 -62,-256 -46,-226 -10,-206 24,-226';
/**
 * Mirrored by `side` and scaled around its own root, then moved to (x,-190). The marshal's right
 * wing is the smaller one, like his right ear.
 */
const wing = (x: number, side: number, size: number) =>
  piece(
    at(0, 0, '0,10 10,-20 40,-46 76,-52 76,-52 66,-30 82,-24 82,-24 62,-6 70,6 70,6 40,16 14,24', side).map(
      ([px, py]): Point => [x + px * size, -190 + py * size],
    ),
    gold,
  );
/**
 * The plume and the wings come first, so that the helmet covers their roots. The keys must be the
 * same as in `bodies`, since `pigParts` looks up both with one name.
 */
export const hats = {
  marshal:
    piece(plume, '#f0402a', line('M0 -262Q-50 -300 -120 -262M-10 -252Q-50 -276 -84 -250', '#ffb07a', 5)) +
    wing(-62, -1, 0.8) +
    wing(94, 1, 0.66) +
    piece(
      '-76,-172 -62,-210 -18,-238 16,-242 52,-238 94,-210 108,-174 108,-174 64,-190 40,-184 16,-164 16,-164 -8,-184 -34,-188 -76,-168 -76,-168',
      gold,
      line('M-70 -182Q-30 -202 -6 -194L16 -176L38 -194Q66 -204 104 -186M16 -242L16 -208', '#a5500c', 5),
    ) +
    gem(16, -212, 13, ink) +
    piece('6,-238 6,-238 2,-256 14,-274 14,-274 28,-256 24,-238 24,-238', gold),
  monk:
    piece(
      '-70,-172 -70,-172 -66,-214 -40,-244 14,-254 70,-244 98,-214 104,-176 104,-176 60,-194 14,-198 -32,-192',
      '#3a3050',
      line('M14 -256L14 -196', '#6a5a8a', 8),
    ) +
    piece('-76,-166 -76,-166 -72,-188 -30,-206 14,-212 60,-208 106,-190 106,-190 108,-168 108,-168 60,-188 14,-192 -32,-186', gold) +
    gem(16, -200, 11, ink, '#2fc8a0'),
};
