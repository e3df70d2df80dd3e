/*
 * Draws the parts of a walrus, its clothes and its instruments as SVG text, each a constant that
 * is built when the module loads. `piece` brings the common ink and line width into the outlined
 * shapes, while `eachSide`, `symmetric` and `at` make a left and a right from one set of points.
 * Within a part, whatever is added later lies on top, so the order of the sums decides what is
 * hidden.
 */
import { ball, dots, down, eachSide, line, lines, oval, type Points, shape, slant, smooth } from '../draw';
import { star } from '../items';
import { carver } from './carve';
import { at, symmetric } from './points';

const ink = '#34120e';
const width = 4.8;
const piece = carver(ink, width, '#ffc08ab0');
const hide = slant('#f0b890', '#b4704c 42%', '#5e2a22');
const gold = slant('#fffbd0', '#ffcf4a 48%', '#c0701a');
const lacquer = slant('#8af0e0', '#12a29a 42%', '#08485c');

// The walrus looks at the player.

const stripes = [-60, -28, 4, 36, 68].map((y) => `M-110 ${y}Q0 ${y + 26} 110 ${y}`).join('');
/**
 * The stripes run from x = -110 to 110, past the belly's widest point at 104, so that no end
 * shows. Each sags by 13 in the middle, half the offset of its control point: the first goes from
 * y = -60 down to -47.
 */
export const belly =
  piece(smooth(symmetric('0,-92 48,-88 82,-58 102,-10 104,40 84,84 40,104 0,108')), slant('#ffffff', '#f4f0ea 50%', '#b8b0c8'), {
    marks: line(stripes, '#2a56b8', 15),
  }) + eachSide((side) => lines(smooth(at(0, 0, '34,-90 46,-20 40,60', side), false), [ink, 15], ['#e03a2a', 7]));
export const trousers =
  piece(smooth(symmetric('0,52 54,46 98,30 100,70 82,104 60,122 22,124 0,108')), slant('#e8705a', '#c02a2a 45%', '#5a0c1c')) +
  eachSide((side) => oval(side * 41, 64, 9, 9, ink) + oval(side * 41, 63, 6, 6, '#ffd23e'));
export const foot = piece(smooth('-24,-12 16,-14 44,0 56,16 56,16 40,16 38,24 38,24 22,18 16,26 16,26 0,18 -22,16'), hide);

/**
 * The pupils sit at 26, nearer to the middle than the eyes at 29. The glint is moved by a plain -2
 * that `side` does not mirror, so it is left of the pupil's centre in both eyes, at x = 24 and
 * -28.
 */
export const head =
  piece(smooth(symmetric('0,-92 40,-86 64,-56 74,-16 76,20 58,44 0,48')), hide, {
    marks: line('M-62 -10Q-50 -2 -46 12M62 -10Q50 -2 46 12', '#5e2a22a0', 5),
  }) +
  eachSide(
    (side) =>
      oval(side * 29, -34, 14, 15, ink) +
      oval(side * 29, -34, 10.4, 11.4, ball('#ffffff', '#fff 60%', '#d0d8f0')) +
      oval(side * 26, -32, 6, 7, ink) +
      oval(side * 26 - 2, -35, 2.4, 2.4, '#fff'),
  );
const lid: Points = '8,-60 24,-67 46,-61 61,-43 44,-46 20,-52';
export const lids = eachSide((side) => piece(smooth(at(0, 0, lid, side)), slant('#8a4a34', '#5e2a22')));

const tusk: Points = '20,34 44,32 44,62 38,98 30,118 30,118 22,92 18,62';
const pad: Points = '2,-14 32,-18 62,-4 74,24 62,50 34,58 10,50 0,34';
const bristles = '18,12 34,6 50,16 22,30 40,32 56,34 30,46 48,46';
/**
 * Both tusks come before the pads: a tusk starts at y = 32 and a pad reaches down to 58, so the
 * pad hides the root.
 */
export const muzzle =
  eachSide((side) => piece(smooth(at(0, 0, tusk, side)), slant('#ffffff', '#fff2d0 50%', '#d8b078'))) +
  eachSide(
    (side) => piece(smooth(at(0, 0, pad, side)), slant('#ffe2c4', '#e4ae86 50%', '#a0644a')) + dots(at(0, 0, bristles, side), '#7a3c2c', 6),
  ) +
  piece(smooth(symmetric('0,-24 16,-22 22,-10 10,2 0,6')), slant('#7a3a34', '#34120e')) +
  oval(-5, -16, 5, 3, '#ffffffa0');
export const mouth =
  shape(smooth(symmetric('0,40 30,44 34,66 18,84 0,88')), ink) +
  shape(smooth(symmetric('0,46 24,50 26,66 14,78 0,80')), '#9a1a2a') +
  oval(0, 74, 14, 7, '#ff8a7a');

/** A straw hat, with its brim around (0,0). */
export const boater =
  piece(smooth(symmetric('0,-52 44,-50 54,-44 56,-6 0,4')), slant('#fff8d0', '#ffdc7a 50%', '#d0923a'), {
    marks: line('M-60 -38Q0 -30 60 -38M-60 -26Q0 -18 60 -26', '#c8883aa0', 3),
  }) +
  piece(smooth('-56,-24 0,-14 56,-24 57,-4 0,6 -57,-4'), down('#ff6a5a', '#b8182a')) +
  piece(smooth(symmetric('0,-4 56,-10 92,-10 94,0 60,12 0,16')), slant('#fff8d0', '#ffdc7a 50%', '#d0923a'));

// The accordion consists of two boxes, with bellows between them that stretch.

const corner = '-26,-58 -26,-58 26,-58 26,-58 26,58 26,58 -26,58 -26,58';
export const box =
  piece(smooth(corner), lacquer) +
  line('M-17 -48L17 -48L17 48L-17 48Z', '#ffcf4a', 5) +
  oval(0, 0, 13, 13, ink) +
  shape(star(11), '#ffd23e') +
  dots('0,-36 0,-24 0,24 0,36', '#ffffff', 9);
const folds = Array.from({ length: 9 }, (_, i) => -64 + i * 16);
/**
 * Goes along the upper edge and back along the lower one. The index counts from the other end on
 * the way back, but with nine folds its parity stays the same, so each fold is narrow or wide on
 * both edges: x = -48 has -46 above and 46 below. An even number of folds would break this.
 */
const zigzag = [
  ...folds.map((x, i) => `${x},${i % 2 ? -46 : -54} ${x},${i % 2 ? -46 : -54}`),
  ...folds.toReversed().map((x, i) => `${x},${i % 2 ? 46 : 54} ${x},${i % 2 ? 46 : 54}`),
].join(' ');
export const bellows = piece(smooth(zigzag), slant('#ff8a7a', '#d8283a 45%', '#7a0a2a'), {
  marks: folds.map((x, i) => line(`M${x} -54L${x} 54`, i % 2 ? '#5a0820' : '#ffcf4a', i % 2 ? 5 : 3.4)).join(''),
});

/** A flipper that points to the right from the shoulder at (0,0). */
export const arm =
  piece(smooth('-22,-20 14,-28 56,-20 92,-8 116,-14 132,2 122,18 130,30 108,32 88,24 50,20 4,22'), hide) +
  piece(smooth('-26,-22 14,-32 50,-26 52,24 6,28 -24,20'), slant('#ffffff', '#f4f0ea 50%', '#b8b0c8'), {
    marks: line('M2 -40L4 40M28 -40L30 40', '#2a56b8', 11),
  });

const note = (x: number, y: number) => oval(x, y, 11, 8.4, ink) + oval(x, y - 0.6, 7, 5, '#ffe27a');
export const notes =
  line('M9 -2L9 -44L43 -52L43 -10', ink, 10) +
  line('M9 -44L43 -52', ink, 14) +
  line('M9 -2L9 -44L43 -52L43 -10M9 -41L43 -49', '#ffe27a', 4) +
  note(0, 0) +
  note(34, -8);

/**
 * The skin lies 2 higher than the golden rim, so the rim looks wider in front: 7 below the skin,
 * but 3 above it.
 */
export const drum =
  piece(
    smooth('-112,-36 -112,-36 112,-36 112,-36 106,30 106,30 60,46 0,52 -60,46 -106,30 -106,30'),
    slant('#9a6af0', '#5a2ac0 45%', '#260a6a'),
    {
      marks: line('M-112 -30L-76 40L-38 -26L0 46L38 -26L76 40L112 -30', '#ffcf4a', 6),
    },
  ) +
  piece(smooth('-110,20 -110,20 -62,36 0,42 62,36 110,20 110,20 110,40 110,40 62,56 0,62 -62,56 -110,40 -110,40'), gold) +
  oval(0, -38, 121, 27, ink) +
  oval(0, -38, 116, 22, gold) +
  oval(0, -40, 104, 17, ball('#ffffff', '#fff2dc 50%', '#d8b8a0'));
