/*
 * Draws a golden dragon fish with flame-coloured fins, antlers and whiskers, and gives it to the
 * swimmer. The trunk bends along the spine, and the remaining parts hang on it by their joints.
 * Fins share one helper, so that their rays, border and ink match. The own animations move the jaw
 * alone, which is why it is a part apart from the trunk, with the mouth's dark inside behind it.
 */
import { blend, dots, down, line, lines, oval, shape, slant, smooth, tube } from '#art/draw';
import { drawFin, type Fin } from '#art/fish/fin';
import { scales } from '#art/fish/marks';
import { eyes, teeth } from '#art/skeletons/faces';
import { ease } from '#art/skeletons/motion';
import { swimmer } from '#art/skeletons/swimmer';
import { trunk } from '#art/skeletons/trunk';

const ink = '#5a1a05';
const width = 3.4;
const gold = slant('#fff6b8', '#ffc53a 40%', '#d9720f');
const flame = down('#ffdf6a', '#ff6a1f 45%', '#c81e1e');

/**
 * The scales and the gill line are marks on the trunk, so they belong to the same drawing as the
 * body and bend with it.
 */
const body = trunk({
  outline:
    '158,0 150,-14 122,-22 106,-44 72,-54 26,-52 -26,-42 -80,-26 -124,-12 -136,0 -124,12 -80,27 -26,42 26,50 70,48 104,38 112,22 96,12 96,12 130,14 152,12',
  paint: gold,
  ink,
  width,
  belly: '160,8 100,12 66,20 20,24 -40,20 -136,6',
  bellyPaint: down('#fffbe0', '#ffe7a8'),
  marks: scales([-130, -56], [58, 26], 15, '#b8560c90') + line('M72 -60Q44 -8 70 50', '#b8560cb0', 4),
  gloss: '96,-40 66,-49 24,-47 -30,-36 -84,-20 -30,-29 26,-38 70,-39',
});

/**
 * An open curve along the jaw's visible edge. The ink follows it as it is, while the fill adds a
 * point at the back, so no line separates jaw and head.
 */
const jaw = '88,16 88,16 112,25 140,24 140,24 136,38 112,48 82,49 54,46';
/**
 * One beam and two branches, which start at about (66, -62) and (38, -80), right on the beam.
 * Below, the three are inked first and filled afterwards, so no ink crosses the forks. The last
 * number of each point narrows to 1 at the tips.
 */
const antler = [
  smooth(tube('92,-38,8 68,-62,7 34,-82,5 4,-92,1')),
  smooth(tube('66,-62,5 58,-84,4 62,-104,1')),
  smooth(tube('38,-80,4 26,-98,3 28,-112,1')),
];
/**
 * Two strokes over the same path: the gold one of 3.6 leaves 2.2 of ink showing on either side.
 */
const whisker = (d: string) => lines(d, [ink, 8], ['#ffd75a', 3.6]);

/**
 * The extra settings are spread last and can therefore override the shared rays and border. The
 * tail uses this to set its notch.
 */
const fin = (root: string, tips: string, more?: Partial<Fin>) =>
  drawFin({ root, tips, rays: '#5a1a0560', border: '#ffe9a0b0', ...more }, flame, ink, width);

/**
 * The lag grows towards the back, from 0.3 at the mane to 0.6 at the keel and 0.85 at the tail, so
 * the movement seems to travel through the fish.
 */
export default swimmer({
  body,
  swing: 30,
  waves: 0.75,
  spine: '44,0 24,0 4,0 -16,0 -36,0 -56,0 -76,0 -96,0 -116,0',
  parts: {
    tail: {
      drawing: fin('-122,-10 -122,10', '-146,-44 -178,-70 -200,-66 -188,-44 -208,-26 -190,-8 -210,12 -188,26 -200,54 -172,56 -144,38', {
        notch: 0.08,
      }),
      joint: [-126, 0],
      behind: true,
      flap: 14,
      lag: 0.85,
    },
    mane: {
      drawing: fin('52,-48 -40,-36', '30,-78 6,-96 -6,-74 -30,-90 -38,-64 -62,-74 -62,-50 -84,-54 -70,-34'),
      joint: [8, -46],
      behind: true,
      flap: 3,
      lag: 0.3,
    },
    keel: {
      drawing: fin('-20,36 -66,26', '-34,62 -58,72 -64,56 -88,58 -84,36'),
      joint: [-42, 32],
      behind: true,
      flap: 6,
      lag: 0.6,
    },
    mouth: { drawing: shape(smooth('88,8 150,8 136,30 110,38 86,34'), down('#5c0f1c', '#d9432f')), joint: [90, 16], behind: true },
    jaw: {
      drawing:
        teeth('138,24 104,25', [8, 8, 8], ink) +
        line(smooth(jaw, false), ink, width * 2) +
        shape(smooth(`${jaw} 58,30`), slant('#ffe9a8', '#ffc95a 60%', '#ea942a')),
      joint: [90, 18],
    },
    fangs: { drawing: teeth('98,12 150,14', [7, 13, 8, 8, 12], ink), joint: [110, 10] },
    antler: {
      drawing:
        antler.map((d) => line(d, ink, width * 2)).join('') +
        antler.map((d) => shape(d, slant('#ffffff', '#ffe3a0 60%', '#d99a45'))).join(''),
      joint: [88, -40],
      behind: true,
    },
    eye: eyes(100, -18, 11, { ink, iris: '#ff5a3c', skin: blend('#ffc53a', ink, 0.25), brow: '82,-36 118,-26' }),
    nose: { drawing: oval(146, -5, 3.4, 2.6, ink) + dots('60,2 70,10 58,14', '#fff3b0', 5), joint: [140, 0] },
    whisker: { drawing: whisker('M142 2C176 -6 176 -48 142 -52C118 -54 112 -70 92 -66'), joint: [142, 2], flap: 6, lag: 0.25 },
    beard: {
      drawing: whisker('M128 44C126 64 104 60 92 70C82 78 70 74 62 82') + whisker('M110 48C104 60 88 56 74 62'),
      joint: [122, 44],
      flap: 8,
      lag: 0.35,
    },
    fin: {
      drawing: fin('40,18 14,26', '16,56 -6,78 -14,60 -34,68 -28,46 -40,40 -8,28'),
      joint: [27, 22],
      flap: 12,
      lag: 0.3,
    },
  },
  // The jaw opens twice by 7 during a run, at a quarter and at three quarters, and is closed at
  // both ends. Animation '1' begins with the jaw open at -18, holds it until 0.6 and closes it by
  // 1.
  own: ({ run }) => ({
    run: { bones: { jaw: { angle: ease(0, 0, run * 0.25, -7, run * 0.5, 0, run * 0.75, -7, run, 0) } } },
    '1': { bones: { jaw: { angle: ease(0, -18, 0.6, -18, 1, 0) } } },
  }),
});
