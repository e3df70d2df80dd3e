/*
 * Draws an armoured orca that faces right and exports it as a swimmer. The trunk is one body
 * picture laid over a spine of nine points from chest to tail, while fins, jaw, helmet and eye are
 * separate parts, each with its own joint. The swimmer gets the general swimming settings, and own
 * adds only the bites of the jaw. Body and parts share one set of coordinates, so moving the body
 * outline means moving the parts that sit on it.
 */
import { ball, down, line, oval, shape, slant, smooth } from '#art/draw';
import { eyes, teeth } from '#art/skeletons/faces';
import { ease } from '#art/skeletons/motion';
import { moulded } from '#art/skeletons/moulded';
import { swimmer } from '#art/skeletons/swimmer';
import { trunk } from '#art/skeletons/trunk';

const ink = '#0c0f2a';
const width = 3.8;
const hide = slant('#8ea4e0', '#2e3a78 36%', '#11143c');
const white = down('#ffffff', '#cfdcf2');
const gold = slant('#fffbd0', '#ffcf3a 45%', '#c4640f');
const red = slant('#ff9a80', '#e82c3c 45%', '#8a0c2c');
const piece = moulded({ ink, width });

/**
 * The outline starts at the snout, runs along the back, where y is negative, and returns along the
 * underside. The belly patch and the gloss are placed by the same coordinates and have to follow
 * any change of the outline.
 */
const body = trunk({
  outline: '178,-4 166,-34 136,-56 90,-68 34,-70 -22,-58 -78,-38 -126,-18 -158,-8 -158,8 -126,16 -78,32 -22,52 34,64 90,62 136,48 166,26',
  paint: hide,
  ink,
  width,
  belly: '190,8 140,20 96,18 50,32 6,30 -30,12 -60,18 -100,14 -170,8',
  bellyPaint: white,
  marks:
    shape(smooth('-70,-28 -34,-30 0,-10 -20,4 -60,0 -92,-8'), '#ffffffe0') +
    line('M20 -80Q34 -50 26 -20M-2 -78Q12 -50 4 -24', '#e82c3c', 9),
  gloss: '150,-36 128,-50 86,-60 32,-62 -26,-50 -90,-26 -26,-40 32,-50 84,-48 124,-40',
});

/**
 * The lag grows from 0.3 at the near fin to 0.7 at the tail, so the movement seems to travel
 * backwards through the body. The two rows of teeth are given in opposite directions, right to
 * left on the jaw and left to right on the fangs, so that their points face each other.
 */
export default swimmer({
  body,
  beat: 1.15,
  swing: 26,
  waves: 0.5,
  spine: '44,0 20,0 -4,0 -28,0 -52,0 -76,0 -100,0 -124,0 -144,0',
  parts: {
    tail: {
      drawing: piece(
        '-140,-8 -166,-38 -200,-58 -226,-58 -216,-30 -194,-4 -216,28 -226,58 -200,58 -164,36 -140,10',
        hide,
        line('M-156 -4L-212 -48M-156 6L-212 48', '#8ea4e080', 4),
      ),
      joint: [-146, 0],
      behind: true,
      flap: 14,
      lag: 0.7,
    },
    dorsal: {
      drawing:
        piece('34,-56 22,-96 2,-140 -20,-164 -20,-164 -22,-120 -34,-84 -52,-46', hide, line('M16 -70Q0 -110 -16 -144', '#8ea4e0b0', 5)) +
        piece('30,-84 14,-92 -28,-86 -34,-100 12,-108 26,-100', gold) +
        piece(
          '-26,-98 -60,-112 -92,-100 -120,-112 -106,-92 -118,-76 -86,-82 -56,-84 -28,-84',
          red,
          line('M-34 -94Q-70 -102 -108 -92', '#ffe27a', 4),
        ),
      joint: [-4, -56],
      behind: true,
    },
    farFin: { drawing: piece('84,44 74,84 50,106 36,98 40,66 50,42', hide), joint: [68, 48], behind: true, flap: 10, lag: 0.5 },
    fin: {
      drawing: piece('66,34 50,72 10,108 -22,116 -30,98 -8,62 20,32', hide, line('M44 46Q24 84 -14 102', '#8ea4e0b0', 5)),
      joint: [44, 40],
      flap: 12,
      lag: 0.3,
    },
    // War paint, and a golden helmet.
    patch: { drawing: shape(smooth('78,-40 104,-44 126,-30 120,-16 96,-16 80,-26'), '#fff'), joint: [100, -30] },
    mouth: {
      drawing:
        line(smooth('172,-2 140,12 108,12 116,28 146,34 170,20'), ink, 7) +
        shape(smooth('172,-2 140,12 108,12 116,28 146,34 170,20'), down('#5a0b26', '#d9405a')),
      joint: [130, 16],
    },
    jaw: {
      drawing:
        teeth('166,20 116,28', [9, 11, 9, 11, 9], ink) + piece('112,22 112,22 140,32 172,16 172,16 172,34 150,48 120,50 100,38', white),
      joint: [106, 24],
    },
    fangs: { drawing: teeth('112,12 170,0', [9, 13, 10, 13, 10, 9], ink), joint: [140, 8] },
    helmet: {
      drawing:
        piece(
          '60,-66 72,-96 104,-116 104,-116 106,-96 138,-98 138,-98 134,-82 160,-72 160,-72 178,-40 184,-18 184,-18 156,-34 122,-50 88,-56 62,-54',
          gold,
          line(smooth('66,-62 100,-66 140,-54 174,-32', false), '#b8560c', 5),
        ) +
        oval(128, -70, 12, 12, ink) +
        oval(128, -70, 8.4, 8.4, ball('#ffffff', '#ff5a7a 45%', '#a80838')),
      joint: [110, -50],
    },
    eye: eyes(128, -20, 12, { ink, iris: '#ffb02e', skin: '#2e3a78', brow: '108,-38 144,-26' }),
  },
  // The values come in pairs of time and angle. In a run of 5 seconds the jaw starts to open at 2,
  // is widest at 2.4, snaps past its rest to 5 degrees at 2.7 and is still again from 3. It is
  // closed at both ends of the run, so the loop has no jump. The entry instead begins with the
  // mouth open and uses plain seconds.
  own: ({ run, limp }) => ({
    run: { bones: { jaw: { angle: ease(0, 0, run * 0.4, 0, run * 0.48, -20, run * 0.54, 5, run * 0.6, 0, run, 0) } } },
    '1': { bones: { jaw: { angle: ease(0, -20, 0.6, -20, 0.75, 6, 0.9, 0) } } },
    die: { bones: { jaw: { angle: ease(0, 0, 0.15, -18, limp, 0) } } },
  }),
});
