/*
 * Draws the lion's head as separate layers: mane, face, muzzle, jaw and three states of the eyes.
 * They all share one coordinate space, so they fit when laid over each other without further
 * shifts. The ears and the face are centred on x 0, but muzzle, jaw and eyes on x 6, which is what
 * turns the head to the right.
 */
import { ball, dots, down, eachSide, line, oval, type Point, pair, shape, slant, smooth } from '../../draw';
import { teeth } from '../faces';
import { at, symmetric } from '../points';
import { coat, fire, ink, piece, thread } from './look';

// The lion's head is centred on (0,0) and turned a little to the right.

/** Thick locks around the head. The wind blows their tips to the left. */
const mane = (count: number, r: number, tip: number, wind: number, paint: string) => {
  // Gives a point at a distance from the centre, where i counts in locks and may be a fraction.
  // The wind moves points on the left most: a wind of 34 shifts x by 34 at the far left, but only
  // by 3.4 at the far right.
  const around = (i: number, reach: number, blown = 0): Point => {
    const turn = (i / count) * 2 * Math.PI;
    return [Math.cos(turn) * reach - blown * (0.55 - 0.45 * Math.cos(turn)), Math.sin(turn) * reach + blown * 0.12];
  };
  const all = Array.from({ length: count }, (_, i) => i);
  return piece(
    all.flatMap((i) => {
      // Locks with an even number are shorter, so a tip of 150 becomes 132. With an odd count the
      // first and the last lock, which are neighbours, are both short.
      const end = around(i + 0.5, tip * (i % 2 ? 1 : 0.88), wind);
      return [
        around(i, r),
        around(i, r),
        around(i + 0.2, (r + tip) * 0.52, wind * 0.3),
        end,
        end,
        around(i + 0.82, (r + tip) * 0.5, wind * 0.3),
      ];
    }),
    paint,
    line(all.map((i) => `M${pair(around(i + 0.5, r * 0.7))}L${pair(around(i + 0.5, tip * 0.84, wind * 0.8))}`).join(''), '#3a082c60', 5),
  );
};
/**
 * The back mane reaches 150 and the front one 112, so the dark locks show around the bright ones.
 * Their different counts keep the locks from lining up.
 */
export const maneBack = mane(13, 104, 150, 34, slant('#e0507a', '#8a1654 45%', '#340a40'));
export const maneFront = mane(12, 76, 112, 20, fire);

const ear = (side: number) =>
  piece(
    at(side * 46, -54, '-16,14 -18,-8 -6,-26 14,-28 26,-10 22,14', side),
    coat,
    shape(smooth(at(side * 48, -52, '-6,10 -6,-8 6,-18 16,-6 12,10', side)), '#8a2a3a'),
  );
/**
 * The ears are painted first, so that the face covers their roots.
 */
export const face =
  ear(-1) +
  ear(1) +
  piece(
    symmetric('0,-64 28,-62 54,-46 64,-16 66,12 52,40 26,56 0,60'),
    coat,
    shape(smooth('-14,-60 6,-40 28,-60 20,-20 24,4 -12,4 -8,-20'), '#ffe6a0a0') +
      thread('-56,8 -40,16 -30,12', '#a4461c90', 5) +
      thread('60,8 50,16 42,12', '#a4461c90', 5),
  );
/**
 * The outline is made symmetric around 0 and then moved by 6, which puts it on the same axis as
 * the nose and the line below it.
 */
export const muzzle =
  teeth('-24,36 38,36', [9, 22, 9, 8, 9, 22, 9], ink) +
  piece(
    symmetric('0,2 20,0 42,10 50,28 40,44 18,46 4,40 0,36').map(([x, y]): Point => [x + 6, y]),
    slant('#fffdf0', '#ffe6b4 50%', '#d8945a'),
    dots('-28,24 -20,32 -32,34 40,24 32,32 44,34', '#b8683a', 5),
  ) +
  line('M6 14L6 36', ink, 4) +
  piece('-16,-8 6,-14 28,-8 25,6 12,15 6,16 0,15 -13,6', slant('#c86a7a', '#5a1830 50%', '#2a0c26')) +
  oval(0, -6, 7, 3, '#ffffffb0');
/**
 * The layers go from the outside in: fur, ink rim, dark mouth, tongue and then the teeth.
 */
export const jaw =
  piece('-38,26 -34,60 -18,80 -4,88 6,104 6,104 16,88 30,80 46,60 50,26 6,14', coat) +
  shape(smooth('-29,20 6,12 41,20 38,52 24,66 6,70 -12,66 -26,52'), ink) +
  shape(smooth('-24,22 6,16 36,22 33,50 21,61 6,64 -9,61 -21,50'), down('#3a0618', '#a01a3a')) +
  shape(smooth('-9,58 -6,42 6,38 18,42 21,58 6,62'), down('#ff9a9a', '#e0486a')) +
  teeth('32,60 -20,60', [8, 15, 7, 7, 15, 8], ink);
const brow = (side: number) => shape(smooth(at(6 + side * 28, -34, '-24,14 -12,2 10,-7 28,-8 28,-8 22,3 4,7 -14,16', side)), ink);
/**
 * Only the places are mirrored by the side. The highlight sits 3 to the left of the middle in both
 * eyes, as if lit from one direction.
 */
export const eyes = eachSide((side) => {
  const lid = smooth(at(6 + side * 29, -18, '-17,8 -10,-7 4,-11 18,-11 21,-2 10,8 -4,11', side));
  const x = 6 + side * 27;
  return (
    line(lid, ink, 8) +
    shape(lid, '#fffbe0') +
    oval(x, -17, 9.4, 9.6, ball('#e8fff8', '#4ff0d0 45%', '#0a7a9a')) +
    oval(x, -17, 3.8, 6.6, '#1a0c1c') +
    oval(x - 3, -21, 3, 2.6, '#fff') +
    brow(side)
  );
});
export const eyesShut = eachSide((side) => thread(at(6 + side * 28, -18, '-16,7 0,2 18,-8', side), ink, 6) + brow(side));
export const eyesCaught = eachSide((side) => {
  // The radius grows by 1 with each point and the angle by 0.8 radians, so the spiral ends at
  // radius 13 after about 1.7 turns, within the white of the eye.
  const turns = Array.from({ length: 14 }, (_, i): Point => [6 + side * 28 + Math.cos(i * 0.8) * i, -19 + Math.sin(i * 0.8) * i]);
  return oval(6 + side * 28, -19, 19, 18, ink) + oval(6 + side * 28, -19, 15.4, 14.4, '#ffffff') + thread(turns, ink, 3.4);
});
