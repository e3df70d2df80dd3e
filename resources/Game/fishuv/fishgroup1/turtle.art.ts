/*
 * Describes a shelled swimmer for `fish`, with the head and belly built here and passed as
 * `behind`, the shell standing in as the body, and `skin` shared by the head and the fins so that
 * they match.
 */
import { dots, line, slant, smooth, solid, strip } from '#art/draw';
import { fish } from '#art/fish/fish';

const ink = '#15331c';
const skin = slant('#d8f58a', '#7cc94a 50%', '#3d8f3a');
const head = smooth('104,-4 98,-20 82,-27 66,-20 50,-6 50,14 72,12 94,9');
const belly = smooth('58,8 40,22 0,29 -44,22 -64,8 0,0');

/**
 * With `swing` at 0 the stiffness of the shell is kept, and the movement asked for comes from the
 * fins. In `marks`, the last line runs along the shell through the middle points of the four cross
 * lines, such as -12 -14 and 22 -14. Move those points in both places, or the plates no longer
 * meet.
 */
export default strip(
  'turtle',
  12,
  fish({
    ink,
    width: 3,
    swing: 0,
    behind: solid(head, skin, ink, 3) + solid(belly, '#ffe9a8', ink, 3),
    body: '64,8 56,-14 34,-32 2,-40 -32,-34 -58,-15 -70,8 -70,8 -40,14 0,16 40,14 64,8',
    skin: ['#e9a04a', '#b8692a 50%', '#7c3f1c'],
    finPaint: skin,
    fins: [
      {
        root: '-48,10 -58,6',
        tips: '-64,28 -84,38 -98,30 -84,14',
        beat: 16,
        phase: 0.3,
        marks: dots('-70,22 -80,28 -86,24', '#2f7d34', 6),
      },
      { root: '50,8 40,12', tips: '50,30 34,50 22,52 26,30', beat: 20, phase: 0.08, marks: '' },
    ],
    side: [
      {
        root: '44,6 28,6',
        tips: '40,28 18,52 -12,66 -24,60 -10,40 10,22',
        beat: 26,
        marks: dots('30,18 26,30 16,40 18,28 4,48 -8,56', '#2f7d34', 6.5),
      },
    ],
    marks: line(
      'M-22 -40L-12 -14L-24 16M16 -40L22 -14L14 16M48 -24L48 -6L46 16M-54 -24L-44 -8L-52 16M-70 -6L-44 -8L-12 -14L22 -14L48 -6L66 -8',
      '#5e2c12',
      4,
    ),
    eye: [86, -11, 7.5],
    face: line('M102 0Q94 5 86 2', ink, 2.4),
  }),
);
