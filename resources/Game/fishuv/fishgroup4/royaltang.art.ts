/*
 * Describes a crowned purple fish as data and leaves drawing and motion to fish. The outlines
 * share one coordinate system with the head at the right, so a change to the body means moving the
 * fin roots, marking, eye, mouth and crown with it. The gold gradient serves as the paint of the
 * fins.
 */
import { line, place, shape, slant, strip } from '#art/draw';
import { crown } from '#art/festive';
import { fish } from '#art/fish/fish';

const ink = '#2a0a3c';
const gold = slant('#fff6a0', '#ffc81f', '#e88a08');

/** The king of the surgeonfish. */
export default strip(
  'royaltang',
  12,
  fish({
    ink,
    body: '76,5 70,-9 54,-27 22,-39 -16,-35 -46,-17 -58,-6 -58,6 -46,17 -16,35 22,38 54,26 70,13',
    skin: ['#f0a8ff', '#b04af0 35%', '#6a1ac0'],
    finPaint: gold,
    fins: [
      { root: '-54,-7 -54,7', tips: '-90,-38 -80,-17 -73,0 -80,17 -90,38', beat: 4 },
      { root: '40,-29 -46,-13', tips: '28,-49 6,-58 -20,-54 -40,-42 -56,-26', notch: 0.1 },
      { root: '20,32 -46,13', tips: '6,54 -20,52 -40,41 -56,25' },
    ],
    side: [{ root: '24,4 20,16', tips: '6,-2 -3,7 -2,18 8,24', beat: 24 }],
    marks: shape(
      'M52 -16C40 -40 -20 -52 -70 -10L-70 10C-50 12 -30 20 -8 18C6 17 10 8 4 0C-4 -8 -14 2 -26 2C-38 2 -40 -12 -24 -18C0 -26 30 -18 44 -2Z',
      '#3a0a6a',
    ),
    eye: [52, -6, 9],
    face: line('M74 9Q68 15 61 13', ink, 2.5) + place(40, -45, crown(40), { angle: 20 }),
  }),
);
