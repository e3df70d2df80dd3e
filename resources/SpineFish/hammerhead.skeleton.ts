/*
 * Draws a hammer-headed shark with scars, an anchor mark and a ringed fin, and hands it to
 * `swimmer` as a trunk plus named parts. `swimmer` gets the spine, the beat and each part's joint,
 * and `own` adds jaw movements to three animations. The head is made of separate parts (face,
 * mouth, jaw, fangs, hammer, eyes) that are drawn in the same coordinates, so shifting one means
 * shifting its neighbours.
 */
import { bentDrawing, blend, down, line, lines, oval, type Point, palette, shape, slant, smooth } from '#art/draw';
import { drawFin } from '#art/fish/fin';
import { eyes, teeth } from '#art/skeletons/faces';
import { ease } from '#art/skeletons/motion';
import { moulded } from '#art/skeletons/moulded';
import { swimmer } from '#art/skeletons/swimmer';
import { trunk } from '#art/skeletons/trunk';

/**
 * This colour is also written out, with an alpha added, in the rays of the fins and in the lines
 * on the dorsal fin. Change those along with it.
 */
const ink = '#2b2033';
const width = 3.5;
const skin = slant('#ffffff', '#b9c3d6 38%', '#5d6687');
const white = down('#fffdf5', '#ffe6cf');
const piece = moulded({ ink, width });
/** A healed cut with its stitches. */
const scar = (d: string, stitches: string) => lines(d, ['#7d2f45', 7], ['#ff9fa8', 3.4]) + line(stitches, '#7d2f45', 3);

const anchor = 'M-24 -26L-24 15M-35 -16L-13 -16M-45 0Q-41 17 -24 17Q-7 17 -3 0M-50 6L-45 -2L-38 4M-10 4L-3 -2L2 6';
const body = trunk({
  outline:
    '176,-8 150,-34 108,-48 62,-54 16,-52 -34,-40 -84,-24 -126,-10 -142,-2 -126,8 -84,22 -34,40 16,52 62,56 98,50 118,38 104,22 104,22 136,22 170,14',
  paint: skin,
  ink,
  dusk: '#7a4a78',
  width,
  belly: '170,14 110,14 70,24 20,26 -40,20 -100,8 -150,2',
  bellyPaint: white,
  marks:
    oval(-24, -31, 6, 6, '#c8203c') +
    oval(-24, -31, 2.6, 2.6, '#e8edf6') +
    line(anchor, '#c8203c', 5.4) +
    line('M74 -66Q60 -46 66 -30M52 -68Q40 -46 44 -34M30 -66Q18 -50 22 -38', '#5d668790', 8) +
    lines('M-98 -16L-86 2M-88 -20L-73 4M-78 -23L-62 3', ['#7d2f45', 6], ['#ff9fa8', 2.8]),
  gloss: '130,-26 100,-38 60,-46 14,-44 -40,-32 -90,-17 -40,-24 14,-33 62,-35 104,-29',
});

const fin = (root: string, tips: string) => drawFin({ root, tips, rays: '#2b203340' }, skin, ink, width);
/**
 * The two rows of fangs meet at 152,11, which is a point on the upper edge of this outline. Move
 * the edge and the fangs need the same shift.
 */
const mouth = '98,4 128,10 152,11 178,6 206,-8 204,22 184,46 150,54 118,48 102,28';
/**
 * The ink line is left open, so it skips the short edge between 100,44 and 100,22, beside the
 * joint. It is stroked at twice the width and the white shape then covers its inner half. The
 * teeth come before both in the string, so the lip hides their roots.
 */
const jaw = '100,22 100,22 124,36 152,39 180,32 204,14 204,14 202,40 182,62 150,70 116,64 100,44';

const face = piece(
  '96,-52 130,-60 168,-52 196,-30 208,-2 202,24 182,42 150,50 116,46 94,28 82,0 82,-30',
  skin,
  shape(smooth('70,10 110,-2 150,4 212,-12 212,60 70,60'), white),
);
/** Tilts the hammer in the direction in which he swims. It is drawn level, centred on (0,0). */
const lean = ([x, y]: Point): Point => [138 + x * 0.97 - y * 0.24, -56 + x * 0.22 + y];
/**
 * The scar is bent together with the head, and the eyes and brows pass through the same `lean`,
 * which keeps them in place on the hammer. `lean` takes (0,0) to (138,-56), the joint of this
 * part. The eye at (86,-4) lands near (222,-41) and the far one at (-84,-4) near (57,-78), so the
 * front end hangs lower.
 */
const hammer = bentDrawing(
  piece(
    '-108,-10 -104,-28 -86,-34 -64,-26 -34,-24 -10,-30 10,-30 34,-24 64,-26 88,-34 106,-28 112,-8 108,16 92,28 72,26 52,18 26,22 0,28 -26,22 -52,18 -72,26 -92,26 -106,14',
    skin,
    line('M-50 -12Q0 -20 50 -12', '#ffffffb0', 5) + line('M-28 12L-22 2M28 12L22 2', ink, 3.4),
  ) + scar('M28 -34Q40 -12 58 6', 'M30 -12L46 -20M42 2L58 -8'),
  lean,
);
const look = { ink, iris: '#ffb02e', skin: blend('#b9c3d6', ink, 0.2) };

/**
 * The dorsal fin uses this twice: the whole loop is drawn before the fin and its upper arc again
 * after it, so the ring seems to pass through the fin.
 */
const ring = (d: string) => lines(d, [ink, 13], ['#e08a1a', 7.4], ['#fff0a0', 2.6]);

/**
 * The spine runs from the front to the tail in steps of 22, with a last one of 20, and ends just
 * before the tail's joint at -134. The tail has the largest `flap` and `lag` of the parts.
 */
export default swimmer({
  body,
  middle: [22, -6],
  beat: 0.95,
  swing: 28,
  waves: 0.65,
  spine: '48,0 26,0 4,0 -18,0 -40,0 -62,0 -84,0 -106,0 -126,0',
  parts: {
    tail: {
      drawing: fin('-130,-8 -130,8', '-158,-50 -186,-88 -198,-90 -190,-50 -168,-4 -178,22 -188,44 -176,48 -152,28'),
      joint: [-134, 0],
      behind: true,
      flap: 13,
      lag: 0.8,
    },
    dorsal: {
      drawing:
        ring('M2 -84C-4 -104 -34 -98 -32 -78C-30 -60 -6 -60 0 -74') +
        piece(
          '50,-44 34,-78 14,-108 0,-118 -4,-108 0,-96 -8,-92 -4,-80 -10,-62 -24,-40',
          skin,
          line('M36 -50L12 -96M18 -50L6 -74', '#2b203340', 3),
        ) +
        ring('M4 -82C0 -100 -28 -104 -32 -82'),
      joint: [16, -46],
      behind: true,
    },
    farFin: { drawing: fin('84,30 60,36', '84,66 76,92 66,96 58,70 52,50'), joint: [72, 34], behind: true, flap: 9, lag: 0.5 },
    gills: { drawing: line('M70 -14Q60 6 70 24M56 -16Q46 6 56 26M42 -16Q32 6 42 26', ink, 3.4), joint: [56, 0] },
    fin: { drawing: fin('44,30 8,34', '6,70 -28,102 -44,100 -32,70 -10,44'), joint: [26, 32], flap: 10, lag: 0.3 },
    face: { drawing: face + scar('M92 -26Q106 -16 104 -2', 'M92 -11L108 -17M97 -4L112 -9'), joint: [120, 0] },
    mouth: { drawing: line(smooth(mouth), ink, 7) + shape(smooth(mouth), down('#4a0b26', '#d9405a')), joint: [120, 10] },
    jaw: {
      drawing:
        teeth('198,18 152,36', [10, 12, 11], ink) +
        teeth('152,36 106,28', [11, 12, 9], ink) +
        line(smooth(jaw, false), ink, width * 2) +
        shape(smooth(jaw), white) +
        line('M188 50Q152 74 112 54', `${palette.rim}c0`, 4),
      joint: [104, 22],
    },
    fangs: { drawing: teeth('104,4 152,11', [10, 14, 12, 10], ink) + teeth('152,11 202,-4', [11, 13, 15, 9], ink), joint: [150, 8] },
    hammer: { drawing: hammer, joint: [138, -56] },
    farEye: eyes(...lean([-84, -4]), 15, { ...look, brow: [lean([-100, -27]), lean([-66, -15])] }),
    eye: eyes(...lean([86, -4]), 16, { ...look, brow: [lean([66, -10]), lean([103, -32])] }),
  },
  // The keys are pairs of time and angle, and the times must rise, so `limp` has to be later than
  // 0.15. In `run` the jaw rests for half the loop, turns to -18, overshoots to 6 and is back at 0
  // by 66%. In `1` it starts already turned to -20.
  own: ({ run, limp }) => ({
    run: { bones: { jaw: { angle: ease(0, 0, run * 0.5, 0, run * 0.56, -18, run * 0.6, 6, run * 0.66, 0, run, 0) } } },
    '1': { bones: { jaw: { angle: ease(0, -20, 0.55, -20, 0.7, 7, 0.85, 0) } } },
    die: { bones: { jaw: { angle: ease(0, 0, 0.15, -20, limp, 0) } } },
  }),
});
