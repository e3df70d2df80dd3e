/*
 * Draws a striped shark that faces right and exports it as a swimmer that snaps its jaws. The
 * trunk supplies the body, a small helper gives the fins one common look, and the mouth is layered
 * from a dark hollow, a jaw that can turn and a fixed upper row of teeth. The swimmer moves body
 * and fins; own moves only the jaw.
 */
import { across, blend, down, line, pointsOf, shape, slant, smooth } from '#art/draw';
import { drawFin } from '#art/fish/fin';
import { eyes, teeth } from '#art/skeletons/faces';
import { ease } from '#art/skeletons/motion';
import { at } from '#art/skeletons/points';
import { swimmer } from '#art/skeletons/swimmer';
import { trunk } from '#art/skeletons/trunk';

const ink = '#0b1c46';
const width = 3.4;
const skin = slant('#a9d4f5', '#4f8fd0 40%', '#24488c');
const white = down('#ffffff', '#cfe3f4');

/**
 * Each point is the lower tip of a stripe, and giving it twice makes the tip sharp. For 28,4 the
 * shape runs from (28,4) through (32,-30), (30,-80) and (18,-70) to (20,-30). The upper end rises
 * above the back, so the trunk has to trim it.
 */
const stripes = pointsOf('28,4 0,-2 -28,-4 -56,-2 -84,-2 -110,0')
  .map(([x, y]) => smooth([...at(x, y, '0,0 0,0'), ...at(x, -30, '4,0 2,-50 -10,-40 -8,0')]))
  .join('');

const body = trunk({
  outline:
    '186,-12 174,-30 140,-50 92,-63 34,-60 -30,-42 -92,-20 -134,-9 -146,0 -134,9 -92,22 -34,46 24,60 66,62 98,54 110,38 96,20 96,20 128,12 160,8 182,2',
  paint: skin,
  ink,
  width,
  belly: '190,0 150,2 110,6 70,16 20,20 -40,16 -100,6 -150,2',
  bellyPaint: white,
  marks: shape(stripes, '#1a356f90'),
  gloss: '158,-34 126,-51 80,-57 20,-52 -50,-32 -104,-14 -50,-26 20,-42 84,-45 130,-40',
});

/**
 * Doubled points make sharp corners. The ink follows this line while it is open, and only the fill
 * closes it through 66,44, so no ink line appears where the jaw meets the cheek.
 */
const jaw = '90,24 90,24 112,34 138,37 164,32 164,32 160,50 134,66 96,68 62,62';

const fin = (root: string, tips: string) => drawFin({ root, tips, rays: '#0b1c4638' }, skin, ink, width);

export default swimmer({
  body,
  spine: '46,0 24,0 2,0 -20,0 -42,0 -64,0 -86,0 -108,0 -128,0',
  parts: {
    tail: {
      drawing: fin('-132,-8 -132,8', '-160,-46 -184,-76 -194,-78 -186,-44 -166,-4 -176,24 -190,50 -178,52 -154,30'),
      joint: [-136, 0],
      behind: true,
      flap: 12,
      lag: 0.8,
    },
    dorsal: {
      drawing: fin('52,-50 -22,-40', '22,-92 -8,-118 -20,-116 -18,-84 -30,-56'),
      joint: [14, -50],
      behind: true,
    },
    mouth: { drawing: shape(smooth('90,14 168,0 160,30 120,50 90,44'), down('#4a0b26', '#c2384f')), joint: [96, 22], behind: true },
    jaw: {
      drawing:
        teeth('162,34 104,33', [8, 11, 12, 11, 9], ink) +
        line(smooth(jaw, false), ink, width * 2) +
        shape(smooth(`${jaw} 66,44`), across('#ccd4e0', '#e6ecf5 30%', '#f6fafe 60%', '#dbe8f4')) +
        line('M158 50Q134 63 98 65', '#ffc27ac0', width * 1.4),
      joint: [94, 26],
    },
    fangs: { drawing: teeth('102,17 176,3', [9, 12, 14, 14, 13, 11, 8], ink), joint: [110, 10] },
    eye: eyes(122, -20, 12, { ink, iris: '#ffd23c', skin: blend('#4f8fd0', ink, 0.2), brow: '102,-38 138,-26' }),
    gills: { drawing: line('M78 -16Q68 6 78 26M62 -18Q52 6 62 28M46 -18Q36 6 46 28', ink, 3.4), joint: [60, 0] },
    fin: {
      drawing: fin('46,28 10,32', '8,66 -26,96 -40,96 -30,68 -8,42'),
      joint: [28, 30],
      flap: 9,
      lag: 0.3,
    },
  },
  // In a run of 5 seconds the jaw opens from 2.5, is widest at 2.8, overshoots shut at 3 and rests
  // from 3.3. The entry starts with it open and closes it in plain seconds.
  own: ({ run }) => ({
    run: { bones: { jaw: { angle: ease(0, 0, run * 0.5, 0, run * 0.56, -16, run * 0.6, 7, run * 0.66, 0, run, 0) } } },
    '1': { bones: { jaw: { angle: ease(0, -20, 0.55, -20, 0.7, 7, 0.85, 0) } } },
  }),
});
