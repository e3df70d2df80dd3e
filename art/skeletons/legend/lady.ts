/*
 * Builds the drawings of the White Bone Lady as strings, layer over layer, when the module loads.
 * She is seen from the front, so most outlines give only the right half, or take a `side` of 1 or
 * -1 that mirrors x. Helpers for bones and small skulls are shared by several parts and must stand
 * above the constants that call them. Face, skull, eyes and crown use the same coordinates, so the
 * skull can take the place of the face. The panel and the flames are drawn around their own (0,0).
 */
import { clipped, dots, down, eachSide, glow, line, oval, type Point, type Points, shape, slant, smooth } from '../../draw';
import { at, symmetric } from '../points';
import { bone, gem, gold, pieces, ribbon, trim } from './look';

// The White Bone Lady, who looks at the player. Her chin is at the height -134, her waist at 10.

const ink = '#2b0b36';
const piece = pieces(ink, { rim: '#ffc0f070' });
/**
 * Used for the silk and the face. It sets a `dusk` colour, which `piece` leaves out.
 */
const pale = pieces(ink, { rim: '#ffffff60', dusk: '#a8307a' });
const silk = slant('#ffffff', '#fff2fa 45%', '#d3a4e0');
const crimson = slant('#ff8a9a', '#e0244e 42%', '#7a0838');
const hair = slant('#9a6ae0', '#4a2380 40%', '#1d0a3c');

/** Bones along these lines, with a knob at each end. */
const sticks = (lines: readonly Points[], size: number) => {
  // All lines become one path before anything is painted. Drawn one by one, the ink of a later
  // stick would cut across an earlier one where they meet. At size 8 the ink is 16 wide, which
  // leaves a rim of 4 on each side, and the gloss is 2.8.
  const all = lines.map((points) => smooth(points, false)).join('');
  return line(all, ink, size + 8) + line(all, '#fbeccb', size) + line(all, '#ffffff', size * 0.35);
};

/**
 * The outline is given from the top (0,-290) to the bottom (0,40) for one side only, but the
 * strands are path text, so both sides are written out.
 */
export const hairBack = piece(
  symmetric('0,-290 64,-280 104,-232 110,-160 112,-96 138,-30 130,34 160,92 160,92 116,84 98,48 98,48 96,86 96,86 62,60 0,40'),
  hair,
  line('M-84 -200Q-100 -90 -112 40M-70 -190Q-74 -80 -80 60M84 -200Q100 -90 112 40M70 -190Q74 -80 80 60', '#a878f070', 6),
);

/** A long scarf that floats around her like a ring, with its ends at the sides. */
export const scarf = ribbon(
  '-300,176,2 -262,150,14 -226,112,19 -232,50,18 -258,-30,17 -246,-130,17 -184,-236,17 -92,-304,16 0,-326,15 92,-304,16 184,-236,17 246,-130,17 258,-30,17 232,50,18 226,112,19 262,150,14 300,176,2',
  ink,
  ['#a8123e', '#f03a62', '#ffb0c4'],
);

const folds =
  'M-30 20Q-60 130 -104 232M-16 20Q-36 140 -52 250M30 20Q60 130 104 232M16 20Q36 140 52 250M-44 30Q-90 130 -150 214M44 30Q90 130 150 214';
/**
 * One half of the skirt's whole outline, not just its lower edge. `skirt` uses it for the shape
 * and again for the pale border, so the two stay together.
 */
const hem = '0,-6 46,-2 60,40 92,112 134,174 176,222 176,222 138,222 112,246 112,246 78,230 46,258 46,258 20,240 0,262 0,262';
export const skirt = pale(
  symmetric(hem),
  down('#ffffff', '#ffe9f6 35%', '#e89ad8 66%', '#8a3ac0'),
  line(folds, '#8a3ab050', 7) + line(smooth(symmetric(hem)), '#ffd8f0a0', 26),
);
/** A piece of cloth that hangs from her belt. */
export const panel = piece(
  symmetric('0,-8 26,-6 34,60 40,130 30,186 0,216 0,216'),
  crimson,
  [
    line(smooth(symmetric('0,-8 26,-6 34,60 40,130 30,186 0,216 0,216')), '#ffc53a', 16),
    sticks(['0,40 0,150'], 9),
    sticks(['-20,64 0,54 20,64', '-19,92 0,82 19,92', '-16,120 0,110 16,120'], 6),
  ].join(''),
);

/**
 * Three rows of two ribs. Each row further down reaches 4 less to the side: the outer end is at 66
 * in the first row, 62 in the second and 58 in the third.
 */
const ribs = [-62, -40, -18].flatMap((y, i) => [-1, 1].map((side) => at(0, y, `2,0 26,${-8 - i} ${58 - i * 4},2 ${66 - i * 4},16`, side)));
/**
 * The points are scaled around the skull's own centre before they are moved to (x,y), so `size`
 * doesn't shift it. The outline stays 8 wide at every size, while the lines of the teeth grow with
 * it.
 */
const skullAt = (x: number, y: number, size: number) => {
  const d = smooth(
    at(
      x,
      y,
      symmetric('0,-22 16,-20 24,-6 20,8 12,12 11,22 0,23').map(([a, b]): Point => [a * size, b * size]),
    ),
  );
  // Takes its offsets and radii in the units of a skull of size 1. At size 1.25 an eye socket is
  // 11.25 from the middle and has radii of 7.5 and 8.75.
  const hollow = (dx: number, dy: number, rx: number, ry: number) => oval(x + dx * size, y + dy * size, rx * size, ry * size, ink);
  return (
    line(d, ink, 8) +
    shape(d, bone) +
    hollow(-9, -2, 6, 7) +
    hollow(9, -2, 6, 7) +
    hollow(0, 8, 2.6, 3) +
    line(
      `M${x - 4 * size} ${y + 15 * size}L${x - 4 * size} ${y + 22 * size}M${x + 4 * size} ${y + 15 * size}L${x + 4 * size} ${y + 22 * size}`,
      ink,
      2.4 * size,
    )
  );
};
const bodice = '0,-150 18,-148 24,-122 62,-112 78,-92 66,-48 48,-8 52,18 0,28';
/**
 * The two trims cross close to (0,-74), the lowest point of the bare skin, and so cover its edges
 * as a neckline. If the skin's outline changes, they must follow. Ribs, belt and skull buckle come
 * afterwards, over the silk.
 */
export const torso =
  pale(
    symmetric(bodice),
    silk,
    shape(smooth('-20,-152 20,-152 26,-122 0,-74 -26,-122'), slant('#fffaf4', '#ffe2da 55%', '#e8a8b4')) +
      trim('M34 -142L-18 -36', '#7a0838', 16, '#e0244e') +
      trim('M-34 -142L18 -36', '#7a0838', 16, '#e0244e'),
  ) +
  sticks(ribs, 8) +
  piece(symmetric('0,-4 54,-8 58,14 0,24'), crimson, line('M-60 16Q0 30 60 16', '#ffc53a', 8)) +
  skullAt(0, 8, 1.05);

/** An arm in a wide sleeve, with the hand of a skeleton. */
export const sleeve = (side: number) => {
  // The open end of the sleeve, already mirrored. It is also the middle part of the sleeve's
  // outline, so its points must run from the upper edge to the lower one.
  const mouth = at(0, 0, '204,-124 204,-124 230,-74 240,0 218,86 218,86', side);
  // The finger bones come first, so that the sleeve covers their roots. In the gold line the shift
  // is `side * -22` because `mouth` is mirrored already: 204 becomes 182 and -204 becomes -182,
  // towards the body on both sides.
  return (
    sticks(
      [
        at(0, 0, '196,-98 226,-108 244,-124 246,-150', side),
        at(0, 0, '198,-94 232,-104 260,-116 268,-140', side),
        at(0, 0, '198,-90 234,-96 268,-102 284,-120', side),
        at(0, 0, '196,-98 216,-118 220,-142', side),
      ],
      8,
    ) +
    pale(
      [...at(0, 0, '50,-114 84,-118 122,-106 162,-104', side), ...mouth, ...at(0, 0, '178,92 150,58 128,8 102,-44 74,-64 50,-78', side)],
      silk,
      line(
        smooth(at(0, 0, '84,-100 130,-50 170,30 184,100', side), false) + smooth(at(0, 0, '110,-100 160,-50 200,40', side), false),
        '#8a3ab050',
        6,
      ) +
        line(smooth(mouth, false), '#7a0838', 50) +
        line(smooth(mouth, false), '#e0244e', 42) +
        line(smooth(at(side * -22, 0, mouth), false), '#ffc53a', 7),
    )
  );
};

const cheeks = symmetric('0,-274 48,-266 70,-228 66,-190 44,-156 16,-138 0,-134');
const petal = 'M0 -240Q-9 -228 0 -214Q9 -228 0 -240Z';
/**
 * The eyes are missing here on purpose of layering: `eyes` and `eyesShut` are drawings of their
 * own that fit over this one.
 */
export const face =
  pale(
    cheeks,
    slant('#fffdfa', '#ffeae2 50%', '#f0b4bc'),
    eachSide((side) => oval(side * 44, -172, 17, 11, glow('#ff6a8aa0', '#ff6a8a00'))),
  ) +
  shape(petal, '#e0244e') +
  oval(-8, -220, 3.4, 3.4, '#e0244e') +
  oval(8, -220, 3.4, 3.4, '#e0244e') +
  line('M-4 -172Q0 -168 5 -172', '#d88a96', 3.4) +
  shape('M-15 -155Q-7 -161 0 -157Q7 -161 15 -155Q0 -143 -15 -155Z', '#c8103e') +
  line('M-15 -155Q0 -152 15 -155', '#6a0424', 2.4);

/** Her true face, a skull. */
export const skull =
  piece(
    symmetric('0,-274 48,-266 72,-228 68,-192 50,-174 42,-150 16,-138 0,-136'),
    bone,
    line('M30 -262L20 -244L32 -234L22 -218', '#8a5a4a', 4),
  ) +
  eachSide((side) => shape(smooth(at(0, 0, '10,-198 22,-218 48,-216 58,-196 44,-178 20,-180', side)), down('#1a0428', '#5a1480'))) +
  eachSide((side) => oval(side * 33, -197, 15, 16, glow('#ffffff', '#ff9ae0 35%', '#ff2a9a60 65%', '#ff2a9a00'))) +
  shape('M0 -182L-8 -168L0 -171L8 -168Z', ink) +
  shape(smooth('-32,-160 0,-156 32,-160 26,-146 0,-142 -26,-146'), ink) +
  [-22, -11, 0, 11, 22].map((x) => line(`M${x} -157L${x} -147`, '#fff8e6', 7)).join('');

const lid = (side: number) => at(side * 32, -196, '-20,2 -12,-14 6,-18 22,-12 30,-20 30,-20 22,4 8,14 -10,13', side);
/**
 * Follows only the upper lid, and runs past the outer corner of `lid` to end in a small wing.
 */
const liner = (side: number) => line(smooth(at(side * 32, -196, '-21,4 -12,-14 6,-19 22,-12 36,-24', side), false), ink, 6);
const brow = (side: number) => line(smooth(at(side * 32, -230, '-18,8 2,-2 26,-8', side), false), '#3a1a5e', 4.5);
const shadow = (side: number) => shape(smooth(at(side * 32, -198, '-18,-8 0,-22 24,-20 42,-30 36,-6 20,4', side)), '#ff4a7a80');
/**
 * The iris is clipped to the lid's shape, and the liner comes after it to cover the cut edge. The
 * gleam sits 5 to the left of the iris in both eyes, at 29 and -39, so the light has one
 * direction.
 */
export const eyes = eachSide((side) => {
  const d = smooth(lid(side));
  return (
    shadow(side) +
    shape(d, '#ffffff') +
    clipped(
      d,
      oval(side * 34, -197, 13, 16, down('#4a1090', '#a03af0 55%', '#f09aff')) +
        oval(side * 34, -197, 6, 9, '#1a0628') +
        oval(side * 34 - 5, -204, 4.6, 5, '#ffffff'),
    ) +
    liner(side) +
    brow(side)
  );
});
/**
 * Shadow and brows are the same as in `eyes`, so only the lids seem to move when one picture
 * replaces the other.
 */
export const eyesShut = eachSide(
  (side) => shadow(side) + line(smooth(at(side * 32, -194, '-21,-4 -4,8 16,4 34,-12', side), false), ink, 6) + brow(side),
);

/**
 * The mirrored loop has to be text again for `ribbon`, so the numbers are read, x is multiplied
 * and they are joined with commas. For side -1, '12,-330,15' becomes '-12,-330,15'; the third
 * number keeps its sign.
 */
const loop = (side: number) =>
  ['18,-282,12', '12,-330,15', '44,-374,18', '92,-366,19', '108,-322,17', '76,-286,12', '40,-280,8']
    .map((point) => point.split(',').map(Number))
    .map(([x = 0, y, r]) => [x * side, y, r].join())
    .join(' ');
/**
 * The foot is 18 wide around (x,y). With (-46,-280,-30,52) the tip is at (-76,-332), and a `lean`
 * of 0 puts it straight above the foot.
 */
const spike = (x: number, y: number, lean: number, long: number) =>
  piece(
    [
      [x - 9, y],
      [x - 9, y],
      [x - 11 + lean * 0.4, y - long * 0.55],
      [x + lean, y - long],
      [x + lean, y - long],
      [x + 8 + lean * 0.5, y - long * 0.5],
      [x + 9, y],
      [x + 9, y],
    ],
    bone,
  );
/**
 * The spikes go from the outer ones to the tallest in the middle, which overlaps its neighbours.
 * The gold band must follow them because it hides their feet, and the skull is set on the band.
 */
export const crown =
  eachSide((side) => ribbon(loop(side), ink, ['#2c1256', '#5a2f9c', '#b48af8'])) +
  eachSide((side) =>
    piece(
      at(0, 0, '0,-284 44,-296 84,-270 96,-216 90,-164 104,-112 104,-112 78,-128 68,-168 66,-204 50,-238 24,-256 0,-258', side),
      hair,
      line(smooth(at(0, 0, '8,-274 50,-270 76,-220 78,-150', side), false), '#a878f090', 6),
    ),
  ) +
  spike(-46, -280, -30, 52) +
  spike(46, -280, 30, 52) +
  spike(-25, -286, -14, 74) +
  spike(25, -286, 14, 74) +
  spike(0, -288, 0, 96) +
  piece(symmetric('0,-300 34,-296 62,-280 62,-280 56,-262 30,-272 0,-276'), gold) +
  skullAt(0, -290, 1.1) +
  eachSide((side) => gem(side * 42, -280, 6, ink) + trim(`M${side * 82} -140L${side * 84} -112`, ink, 4) + gem(side * 84, -106, 6, ink));

/** A cold flame, centred on (0,0), and one with a skull in it. */
const tongue = '0,-62 0,-62 14,-34 30,-8 26,18 0,32 -26,18 -30,-8 -14,-30';
/**
 * The inner flame is the same outline at 0.62 of the size, moved down so that it sits low in the
 * outer one: its tip is at about -31 and the outer tip at -62.
 */
export const wisp =
  oval(0, -4, 58, 66, glow('#d070ffb0', '#9a3aff50 50%', '#9a3aff00')) +
  shape(smooth(tongue), down('#ff8af0', '#a03aff')) +
  shape(smooth(at(0, 6, tongue).map(([x, y]): Point => [x * 0.62, y * 0.62 + 4])), '#f8c8ff') +
  dots('0,12', '#ffffff', 20);
/**
 * At size 1.25 the skull is 30 wide to each side, which still fits inside the flame's 38.
 */
export const ghost =
  oval(0, 0, 74, 74, glow('#e07affc0', '#a03aff60 50%', '#a03aff00')) +
  shape(smooth('0,-76 0,-76 20,-44 38,-14 34,22 0,36 -34,22 -38,-14 -18,-40'), down('#ff9af4', '#9a34f0')) +
  skullAt(0, -2, 1.25);
/**
 * The last colour is fully transparent, so the glow fades out without an edge.
 */
export const aura = oval(0, 0, 150, 160, glow('#ff9ae0a0', '#c04aff60 45%', '#7a2aff00'));
