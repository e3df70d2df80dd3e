/*
 * Draws the god's face from the front, as separate parts that share one set of coordinates with x
 * = 0 in the middle. Shapes across the middle are completed by `symmetric` or `onBothSides`, and
 * teeth are repeated with the sign of x changed. The eye, brow, antler, mane, ear and whisker are
 * drawn only for the right, so the other side has to come from mirroring these pictures. Later
 * shapes in a string cover earlier ones.
 */
import { ball, down, glow, line, onBothSides, oval, shape, smooth, tube } from '../../draw';
import { scales } from '../../fish/marks';
import { at, symmetric } from '../points';
import { gold, ink, ivory, piece, storm, width } from './look';

// The dragon god looks at the player. Parts that come in pairs are drawn on the right.

export const skull =
  piece(smooth(symmetric('0,-96 34,-100 70,-92 100,-66 108,-30 96,2 78,24 84,52 78,80 50,92 20,88 0,84')), gold, {
    marks:
      scales([-120, -110], [120, -20], 24, '#b8600e80') +
      shape(smooth(symmetric('0,10 30,6 52,24 66,52 92,60 90,110 0,110')), down('#fff6c8', '#ffd98a')),
  }) +
  onBothSides(
    // A nostril, the crease beside the nose, and a scale on the cheek.
    shape(smooth('14,46 34,38 48,50 36,60 20,58'), ink) +
      line('M12 64Q34 70 52 58M66 10Q88 18 92 38', '#b8600e', 5) +
      line('M26 -84Q34 -66 28 -44', '#b8600eb0', 5),
  ) +
  shape(smooth('-70,-72 -36,-88 0,-88 20,-84 -10,-72 -46,-58'), '#ffffffb0') +
  shape(smooth('-40,22 -14,14 10,16 -14,26'), '#ffffffc0');

/**
 * The highlight is off the middle on purpose of the light, so it is added after the symmetric
 * shape and not mirrored with it.
 */
export const forehead = piece(smooth(symmetric('0,-84 16,-70 24,-46 14,-22 0,-8')), storm) + oval(-5, -54, 5, 9, '#ffffffc0');

/**
 * (x, y) is the middle of the tooth's root. A positive `long` points the tip down and a negative
 * one up: `jaw` uses 122 and -24, which puts the tip at y = 98.
 */
const tooth = (x: number, y: number, half: number, long: number) => {
  const d = smooth(
    at(x, y, [
      [-half, 0],
      [-half, 0],
      [0, long],
      [0, long],
      [half, 0],
      [half, 0],
    ]),
  );
  // The outline is 1.6 * 5 = 8 wide, and the fill leaves 4 of it visible.
  return line(d, ink, width * 1.6) + shape(d, '#fffbe8');
};
/**
 * Each side gets four teeth of its own sizes, and the factor -1 moves the same four to the left,
 * which makes eight.
 */
export const fangs = [1, -1]
  .map((side) => tooth(side * 45, 78, 13, 42) + tooth(side * 24, 84, 8, 18) + tooth(side * 63, 74, 8, 20) + tooth(side * 7, 84, 7, 15))
  .join('');

/**
 * It starts at y = 66, well above the lower edge of the skull at 92, so no gap opens between them
 * when the jaw drops.
 */
export const throat =
  shape(smooth(symmetric('0,66 60,64 74,84 60,128 0,140')), down('#4a0612', '#b81e2e')) + oval(0, 122, 36, 22, '#ff7a6a');
/**
 * The teeth are added after the jaw, so their roots lie in front of it, unlike a tooth that grows
 * from behind a lip.
 */
export const jaw =
  piece(smooth(symmetric('0,126 40,122 66,98 84,72 94,84 88,118 62,146 30,158 0,160')), gold, {
    marks: shape(smooth(symmetric('0,140 36,136 60,120 80,150 0,180')), down('#fff6c8', '#ffd98a')),
  }) + [1, -1].map((side) => tooth(side * 18, 122, 7, -24) + tooth(side * 40, 114, 7, -22)).join('');

/**
 * The middle tip at (0, 236) is the longest. The strokes come in pairs with opposite x beside one
 * in the middle, because `marks` are not mirrored here.
 */
export const beard = piece(
  smooth(symmetric('0,140 34,140 60,120 78,150 78,150 58,152 60,186 60,186 36,168 26,216 26,216 12,186 0,236 0,236')),
  storm,
  {
    marks: line('M0 150L0 216M20 150Q26 170 24 200M-20 150Q-26 170 -24 200M42 144Q54 160 56 176M-42 144Q-54 160 -56 176', '#5a1aa0', 5),
    light: '#ffd0ffb0',
  },
);

/** A glowing eye with its lid. */
export const eye =
  shape(smooth('18,-20 40,-40 78,-38 96,-18 80,2 44,6'), ink) +
  shape(smooth('26,-19 44,-33 74,-32 88,-18 76,-4 46,0'), ball('#ffffff', '#9dfff2 40%', '#19b8e8')) +
  shape(smooth('55,-32 62,-18 56,-1 49,-17'), ink) +
  oval(44, -23, 5, 4, '#ffffff');
export const brow = piece(
  smooth('10,-16 22,-40 52,-56 86,-58 126,-84 126,-84 118,-50 140,-46 140,-46 110,-24 90,-32 60,-32 34,-20'),
  storm,
  { marks: line('M26 -32Q60 -50 110 -54', '#5a1aa0', 5), light: '#ffd0ffb0' },
);
/**
 * The glow is centred on (0,0) and not on the eye, so it grows and shrinks around its own middle.
 * Its colour ends fully transparent, which leaves no rim.
 */
export const flare = oval(0, 0, 52, 52, glow('#9dfff2d0', '#2fd8ff60 45%', '#2fd8ff00'));

/**
 * The third number of a point is half the thickness, from 17 at the root to 2 at the tips. The
 * second and third branch start inside the first.
 */
const branches = [
  tube('36,-78,17 60,-130,17 104,-170,14 130,-220,9 124,-262,2'),
  tube('64,-136,12 60,-186,11 78,-230,2'),
  tube('106,-172,11 150,-186,9 184,-222,2'),
].map((points) => smooth(points));
/**
 * The three outlines come before the three fills, so that no ink crosses the forks. The gold ring
 * is last and covers the root at (36, -78).
 */
export const antler =
  branches.map((d) => line(d, ink, width * 2)).join('') +
  branches.map((d) => shape(d, ivory)).join('') +
  line('M42 -92Q62 -136 100 -166', '#ffffffc0', 6) +
  piece(smooth('22,-74 30,-96 52,-100 64,-86 56,-70 36,-64'), gold);

/**
 * Only the right half of the mane. Doubled points are the tips of its six locks, and each of the
 * six strokes in `mane` ends just before one of them.
 */
const locks =
  '60,-110 96,-130 130,-178 130,-178 140,-124 178,-134 222,-176 222,-176 206,-112 214,-96 276,-104 276,-104 218,-56 206,-32 268,-14 268,-14 196,10 178,26 232,66 232,66 158,64 140,76 164,130 164,130 112,106 84,96 40,90 0,40';
export const mane = piece(smooth(locks), storm, {
  marks: line(
    'M80 -90Q110 -120 126 -160M100 -80Q160 -110 208 -160M110 -60Q180 -80 256 -96M112 -30Q180 -26 248 -14M108 0Q160 24 214 58M96 30Q130 70 154 116',
    '#5a1aa0a0',
    7,
  ),
  light: '#ffd0ffc0',
});
export const ear = piece(smooth('88,-46 122,-56 168,-62 206,-82 206,-82 192,-42 172,-22 136,-14 96,-20'), gold, {
  marks: shape(smooth('104,-36 140,-44 184,-60 160,-32 124,-24'), '#ff8a7a'),
});

/**
 * It narrows from 9 to 2 along its curve. `whisker` puts ink 10 wide under it, of which 5 shows on
 * each side.
 */
const hair = smooth(tube('44,58,9 90,56,9 130,84,8 166,80,7 196,44,6 232,40,5 250,66,4 236,88,2'));
export const whisker = line(hair, ink, width * 2) + shape(hair, ivory) + line('M50 54Q88 52 128 80', '#ffffffc0', 3);
