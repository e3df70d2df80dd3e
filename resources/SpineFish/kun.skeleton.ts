/*
 * Builds a swimming fish with wings for fins, crystals on its back and glowing veins. The trunk
 * drawing bends along a row of spine points, while the tail, wings, jaw, eyes and whisker are
 * separate parts that hang at joints in the same drawing coordinates. `swimmer` receives the
 * settings for the general movement, and the `run` movement here adds a pulse of the veins and a
 * snap of the jaw.
 */
import { ball, dots, down, glow, line, lines, oval, shape, slant, smooth } from '#art/draw';
import { drawFin } from '#art/fish/fin';
import { cut } from '#art/skeletons/cut';
import { eyes, teeth } from '#art/skeletons/faces';
import { ease, together, wave } from '#art/skeletons/motion';
import { moulded } from '#art/skeletons/moulded';
import { swimmer } from '#art/skeletons/swimmer';
import { trunk } from '#art/skeletons/trunk';

const ink = '#180a3c';
const width = 4.2;
const hide = slant('#c8a0ff', '#6a3ad8 36%', '#22106a');
const light = '#8affd8';
const crystal = slant('#ffffff', '#7affe0 40%', '#0f9ac0');
const feather = slant('#ffd0f0', '#e04ac8 42%', '#5a1590');
const piece = moulded({ ink, width });
const fin = (root: string, tips: string, paint = feather) =>
  drawFin({ root, tips, rays: '#22106a60', border: '#ffd0f0b0' }, paint, ink, width);

/**
 * The same curves are drawn narrow in the body marks and wide in `veinLight`, so the glow follows
 * the veins when a curve changes.
 */
const veins =
  'M120 -44Q80 -66 40 -50Q10 -70 -30 -44Q-60 -52 -100 -22M96 -14Q60 -34 20 -16Q-20 -34 -64 -12M40 -50Q50 -34 60 -32M-30 -44Q-20 -26 -20 -28';
const body = trunk({
  outline:
    '206,6 196,-40 160,-76 104,-96 40,-98 -24,-80 -84,-54 -134,-28 -172,-12 -172,12 -134,22 -84,42 -24,70 40,90 104,92 160,76 196,44',
  paint: hide,
  ink,
  width,
  belly: '210,20 160,34 100,34 30,34 -40,24 -180,6',
  bellyPaint: down('#e8c8ff', '#a878e8'),
  marks:
    line(
      'M150 44Q154 70 140 100M120 44Q124 74 110 104M90 42Q94 74 80 104M60 42Q64 74 50 104M30 40Q34 70 20 98M0 36Q4 62 -10 88M-30 32Q-26 54 -40 74',
      '#5a2ab070',
      6,
    ) +
    lines(veins, ['#0fb0a0', 9], [light, 4]) +
    dots('136,-66 70,-80 4,-78 -56,-58 -110,-30', light, 12),
  gloss: '172,-50 148,-70 100,-86 38,-88 -28,-70 -100,-38 -28,-56 38,-72 98,-70 140,-58',
});
/**
 * The `glow` part cuts this picture at 30, -40 and uses the same point as its joint; two different
 * points would shift the light off the veins.
 */
const veinLight = line(veins, `${light}50`, 22) + oval(30, -40, 170, 60, glow('#8affd850', '#8affd800'));

/**
 * `size` scales the outline, but `lean` is an absolute shift of the tip, so the same lean tilts a
 * small crystal more. `shard(8, -78, 1.2, -16)` has its base from x -7.6 to 23.6 and its tip at
 * -8, -169.2.
 */
const shard = (x: number, y: number, size: number, lean: number) =>
  piece(
    `${x - 13 * size},${y} ${x - 16 * size + lean * 0.6},${y - 34 * size} ${x + lean},${y - 76 * size} ${x + lean},${y - 76 * size} ${x + 14 * size + lean * 0.6},${y - 30 * size} ${x + 13 * size},${y}`,
    crystal,
    line(`M${x + lean} ${y - 70 * size}L${x} ${y}`, '#ffffffb0', 4),
  );

const look = { ink, skin: '#6a3ad8' };
const third = eyes(172, -34, 12, { ...look, iris: '#ff5a7a' });

/**
 * The spine runs from x 50 back to -156, and the tail joins just beyond it at -162. Parts marked
 * `behind` lie under the body, which hides the bases of the crystals.
 */
export default swimmer({
  body,
  beat: 1.9,
  swing: 24,
  waves: 0.55,
  spine: '50,0 24,0 -2,0 -28,0 -54,0 -80,0 -106,0 -132,0 -156,0',
  parts: {
    tail: {
      drawing: fin(
        '-156,-12 -156,12',
        '-190,-60 -236,-110 -276,-120 -262,-74 -228,-34 -250,-6 -262,24 -232,44 -254,80 -266,118 -230,106 -190,60',
      ),
      joint: [-162, 0],
      behind: true,
      flap: 14,
      lag: 0.8,
    },
    // The fish is turning into a bird, so its fins are wings.
    farWing: {
      drawing: fin('96,-40 40,-50', '60,-110 20,-170 -36,-216 -34,-176 -70,-180 -54,-144 -84,-138 -58,-110 -76,-92 -40,-80 -10,-62'),
      joint: [64, -50],
      behind: true,
      flap: 26,
      lag: 0.1,
    },
    crystals: {
      drawing:
        shard(-70, -50, 0.7, -26) +
        shard(-34, -64, 0.95, -20) +
        shard(90, -84, 0.7, -4) +
        shard(8, -78, 1.2, -16) +
        shard(50, -84, 0.95, -8),
      joint: [10, -70],
      behind: true,
    },
    mouth: {
      drawing:
        line(smooth('200,18 160,30 112,26 124,50 160,62 194,46'), ink, 8) +
        shape(smooth('200,18 160,30 112,26 124,50 160,62 194,46'), down('#2a0636', '#c0309a')),
      joint: [150, 34],
    },
    jaw: {
      drawing:
        teeth('190,44 126,52', [11, 14, 11, 14, 11], ink) +
        piece('112,40 112,40 150,58 198,38 198,38 198,62 170,82 130,86 100,72', slant('#f4e0ff', '#b88af0 50%', '#6a3ac0')),
      joint: [104, 44],
    },
    fangs: { drawing: teeth('118,27 198,17', [11, 16, 12, 18, 12, 16, 10], ink), joint: [150, 26] },
    glow: { picture: cut(veinLight, [30, -40]), joint: [30, -40], alpha: 0.6 },
    eye: eyes(146, -8, 18, { ...look, iris: '#ffd23c', brow: '118,-36 168,-20' }),
    eyeHigh: third,
    eyeBack: eyes(108, -26, 11, { ...look, iris: '#ff5a7a' }),
    whisker: {
      drawing:
        lines(smooth('186,50 200,84 186,112 204,136', false), [ink, 11], ['#e04ac8', 5]) +
        oval(205, 142, 15, 15, ink) +
        oval(205, 142, 11, 11, ball('#ffffff', `${light} 50%`, '#0f9ac0')),
      joint: [186, 52],
      flap: 12,
      lag: 0.4,
    },
    wing: {
      drawing:
        fin('70,26 2,22', '40,84 12,140 -42,196 -46,152 -82,170 -72,130 -106,138 -86,104 -114,98 -80,76 -44,50') +
        piece('84,20 66,2 30,-2 -4,8 -10,24 10,38 46,42 76,36', hide, dots('50,20 22,16', light, 10)),
      joint: [34, 28],
      flap: 28,
    },
  },
  // The jaw starts and ends at 0 so that the loop closes: with a run of 2 it reaches -20 at 1,
  // eases to -16 at 1.24 and is back at 1.4. The glow swings between 0.2 and 1 around its resting
  // alpha of 0.6, four times per loop.
  own: ({ run }) => ({
    run: together(
      { duration: run, slots: { glow: { alpha: wave(run, 0.4, { beats: 4, middle: 0.6 }) } } },
      { bones: { jaw: { angle: ease(0, 0, run * 0.4, -3, run * 0.5, -20, run * 0.62, -16, run * 0.7, 0, run, 0) } } },
    ),
  }),
});
