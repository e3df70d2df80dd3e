import { ball, clipped, dots, down, edge, line, oval, shape, slant, smooth, tube } from '../../draw';
import { type Arm, arms, halfAt } from '../arms';
import { barnacles } from '../barnacles';
import { moulded } from '../moulded';

// An arm of the sea king. It is drawn lying flat to the left of its joint, 520 long, and shown larger when it fights over the whole sea.

const ink = '#2c0a30';
const width = 4.2;
const along = '42,0,48 0,0,46 -63,0,43 -126,0,39 -189,0,34 -252,0,29 -315,0,23 -371,0,18 -420,0,13 -462,0,9 -497,0,5.6 -521,0,3';
const joints = [0, 50, 99, 147, 193, 238, 281, 322, 360, 393, 423, 448, 469, 487, 503];

const d = smooth(tube(along));
const belly = smooth('63,11 -140,10 -280,7 -420,3 -532,-1 -532,28 -280,63 63,63');
/** The suckers, which reach beyond the arm's edge. */
const suckers = Array.from({ length: 21 }, (_, i) => {
  const x = 28 - 33.2 * i + 0.385 * i * i;
  return { x, y: 0.9 * halfAt(along, x), r: 16 - i * 0.64 };
});
const cups = (draw: (x: number, y: number, r: number) => string) => suckers.map(({ x, y, r }) => draw(x, y, r)).join('');

const drawing =
  cups((x, y, r) => oval(x, y, r + 3.5, r * 0.66 + 3.5, ink)) +
  line(d, ink, width * 2) +
  shape(d, down('#ffa0c4', '#d23c86 30%', '#741a70 64%', '#3c0c48')) +
  clipped(
    d,
    shape(belly, down('#ffc8a0', '#d8687a')) +
      line(belly, '#5a1450', 3.5) +
      dots('14,-28 -35,-13 -67,-29 -112,-10 -150,-25 -190,-8 -231,-20 -269,-7 -305,-14 -343,-4 -375,-9 -409,-3', '#ffc0dcb0', 10.5) +
      dots('-6,-14 -52,-24 -90,-17 -133,-14 -171,-17 -210,-13 -249,-14 -288,-8 -323,-9 -360,-7', '#ffc0dc80', 5.6),
  ) +
  edge(d, 'above', width * 1.5, '#ffe0f0a0') +
  cups(
    (x, y, r) =>
      oval(x, y, r, r * 0.66, ball('#fffbe8', '#ffd9a8 55%', '#e88a5a')) +
      oval(x, y - r * 0.04, r * 0.52, r * 0.32, ink) +
      oval(x, y + r * 0.06, r * 0.4, r * 0.2, '#a83a5a'),
  ) +
  barnacles('28,-25,9 8,-36,7 -20,-35,5.6', ink);

export const sections = joints.length;
/** The limbs of his arms, and the wave that runs along them. */
export const seaArms = (all: Record<string, Arm>) => arms({ drawing, along, ink, joints }, all);

const piece = moulded({ ink, width: 3.5 });
/** A golden ring for an arm. */
export const ring =
  piece('-12,-42 9,-42 9,-42 15,0 9,42 9,42 -12,42 -12,42 -6,0', slant('#fffbd0', '#ffcf3a 42%', '#b8560f')) +
  line(smooth('-8,-39 -1,0 -8,39', false), '#b8640a', 2.8) +
  line(smooth('6,-39 12,0 6,39', false), '#fff6c0', 2.8) +
  oval(4, -6, 10.5, 12.6, ink) +
  oval(4, -6, 7.4, 9.4, ball('#ffffff', '#6af0e0 40%', '#0d7a9a'));
