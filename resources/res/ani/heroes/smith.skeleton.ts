/*
 * Builds the octopus smith from drawings that all share the figure's own coordinates, with the
 * ground near y 0 and height going negative. Point lists and paths become painted pieces, the
 * pieces are joined into one drawing per limb, and hero receives the limbs with the eyes and a
 * gesture. The tongs hang on the left arm and the hammer on the right, so they follow those arms.
 * Three strike times tie the blow of the hammer to the flattened work, the flash, the glint and
 * the small jolt of the whole body.
 */
import { cog } from '#art/cannons/parts';
import { eachSide, line, lines, oval, shape, smooth, tube } from '#art/draw';
import { spark } from '#art/festive';
import { eyesOf, laugh } from '#art/heroes/face';
import { halo, hero } from '#art/heroes/hero';
import { bead, pieces, trim } from '#art/heroes/piece';
import { both, ease } from '#art/skeletons/motion';
import { symmetric } from '#art/skeletons/points';

const ink = '#4a1430';
const [flesh, pale, leather, brass, iron] = ['#ff7a5a', '#ffd0b0', '#a8623a', '#ffc23a', '#8a98c0'];
const draw = pieces(ink);

/** A tentacle along these points, with its suckers below. */
const tentacle = (along: string, suckers: string, side = 1) => {
  // Each part reads as "x,y,r", so '34,-70,24' is a point at 34,-70 with radius 24. The side is
  // applied to x later, which mirrors the tentacle and leaves its thickness alone.
  const line = along.split(' ').map((part) => part.split(',').map(Number));
  // Without the test an empty list would still split into one part and paint a stray dot at 0,0.
  const dots = suckers ? suckers.split(' ').map((part) => part.split(',').map(Number)) : [];
  return draw(
    tube(line.map(([x = 0, y = 0, r = 0]) => [x * side, y, r])),
    flesh,
    dots.map(([x = 0, y = 0, r = 0]) => oval(x * side, y, r + 1.6, r + 1.2, '#c23a3a90') + oval(x * side, y, r, r * 0.9, pale)).join(''),
  );
};

/**
 * The short inner leg comes second on each side, so it paints over the root of the long outer one.
 */
const legs = eachSide(
  (side) =>
    tentacle('34,-70,24 74,-38,20 104,-10,16 132,-6,12 150,-24,9 138,-40,6', '96,0,5 112,4,5 128,4,4', side) +
    tentacle('20,-60,24 44,-24,21 62,-2,16 84,8,10 98,0,6', '52,4,5 66,10,4', side),
);
/**
 * The straps come before the apron so that its top edge covers their lower ends, and the pocket
 * goes over the apron. The replace puts the dash pattern into the first tag of the seam only, so
 * the seam has to stay a single line.
 */
const body =
  draw(symmetric('0,-186 -40,-180 -58,-140 -58,-80 -44,-34 0,-26'), flesh) +
  trim('M-36 -170L-30 -134M36 -170L30 -134', leather, 9, ink) +
  draw(
    symmetric('0,-134 -38,-140 -38,-140 -42,-112 -64,-96 -68,-44 -50,-10 0,-2'),
    leather,
    line('M-76 -94Q0 -70 76 -94', ink, 4) +
      line('M-58 -50Q-46 -16 0 -12Q46 -16 58 -50', '#ffd0a0a0', 3).replace('/>', ' stroke-dasharray="7 6"/>'),
  ) +
  draw('-26,-72 -26,-72 0,-68 26,-72 26,-72 24,-40 0,-34 -24,-40', '#c87a48', '', 3.8) +
  eachSide((side) => bead(side * 30, -130, 6, brass, ink));

const anvil = draw(
  '84,-66 84,-66 166,-66 200,-64 192,-46 164,-40 154,-24 172,-8 174,8 174,8 96,8 96,8 98,-8 116,-24 106,-42 88,-48',
  iron,
  line('M88 -60L168 -60', '#ffffff80', 4),
);
/**
 * The limb's pivot is at y -66, level with the anvil's top, while the cog's centre is at -76. When
 * a blow scales the height to 0.7, the centre sinks from 10 above the pivot to 7, and the cog
 * flattens towards the anvil.
 */
const work = shape(cog(148, -76, 20, 8), ink) + shape(cog(148, -76, 15.5, 8), '#ffd04a') + oval(148, -76, 5, 5, ink);

/**
 * The points already have negative x, so the side keeps its default of 1. The tip ends near
 * -118,-186, where the tongs are attached; move both together.
 */
const armLeft = tentacle('-46,-150,17 -84,-128,15 -116,-140,13 -128,-172,10 -112,-192,7', '-98,-122,4 -116,-128,4');
const tongs =
  trim('M-112 -186L-134 -222M-122 -184L-112 -224', iron, 6, ink) +
  shape(cog(-124, -242, 28, 8), ink) +
  shape(cog(-124, -242, 23, 8), brass) +
  oval(-124, -242, 12, 12, ink) +
  oval(-124, -242, 8.4, 8.4, '#4fd8ff') +
  oval(-127, -245, 3, 3, '#fff');
const armRight = tentacle('46,-148,17 78,-126,15 110,-136,13 126,-166,10 118,-184,7', '94,-118,4 112,-126,4');
/**
 * The hammer turns with the arm and also on its own. At 4.3 the two angles add up to 16 + 20 = 36,
 * and at 4.5 to -60 - 12 = -72, which gives a swing of 108 degrees from the two tracks.
 */
const hammer =
  trim('M112 -148L132 -212', '#c88a4a', 9, ink) +
  draw(
    '98,-236 102,-254 102,-254 172,-232 172,-232 162,-198 162,-198 92,-220 92,-220',
    iron,
    line('M116 -248L106 -218M154 -236L144 -206', brass, 7),
  );

const head =
  draw(
    symmetric('0,-368 -46,-360 -86,-326 -102,-274 -94,-222 -74,-182 -38,-160 0,-156'),
    flesh,
    [
      [-58, -318, 9],
      [-38, -332, 5],
      [66, -300, 8],
      [72, -280, 4.6],
    ]
      .map(([x = 0, y = 0, r = 0]) => oval(x, y, r, r * 0.8, '#d8483a90'))
      .join(''),
  ) +
  eachSide((side) => oval(side * 52, -194, 12, 8, '#ff4a5a70')) +
  line('M-62 -214L-48 -208M-64 -206L-52 -200', '#6a2a3a90', 4) +
  laugh(0, -194, 22, 17, ink) +
  shape(smooth('-12,-192 12,-192 10,-186 -10,-186'), '#fff');
/**
 * The strap goes first so that the lenses cover its middle. In the highlight the offsets are added
 * after the side is applied, so it starts at x 22 on one lens and -38 on the other, to the left of
 * both centres, as if lit from one place.
 */
const goggles =
  lines('M-98 -272Q0 -300 98 -272', [ink, 20], [leather, 12]) +
  eachSide(
    (side) =>
      oval(side * 30, -288, 28, 26, ink) +
      oval(side * 30, -288, 24.6, 22.6, brass) +
      oval(side * 30, -288, 17, 15.6, ink) +
      oval(side * 30, -288, 14.4, 13, '#3fb8e8') +
      line(`M${side * 30 - 8} -288Q${side * 30 - 6} -296 ${side * 30 + 2} -297`, '#ffffffe0', 4),
  );

/**
 * Moments when the hammer lands. The arm and hammer tracks repeat 4.5, 5.1 and 5.7 by hand, so
 * change them together with this list. Each time expands into a few keys: for 4.5 the work has
 * height 1 at 4.48, 0.7 at 4.54 and 1 again at 4.7. Keep the strikes more than 0.33 apart, because
 * the glint fades until 0.3 after one blow and its next keys begin 0.03 before the following one.
 */
const strike = [4.5, 5.1, 5.7];
/** The octopus who forges the cannons. */
export default hero({
  eyes: eyesOf({ at: [0, -234], apart: 36, r: 15, ink, iris: '#2f9a8a' }),
  limbs: {
    legs: { at: [0, 0], drawing: legs, depth: -3 },
    trunk: { at: [0, 0], drawing: body },
    armLeft: { at: [-50, -148], drawing: armLeft, depth: 1, sway: 3, lag: 0.3 },
    tongs: { on: 'armLeft', at: [-118, -186], drawing: tongs, depth: -1 },
    anvil: { at: [130, 0], drawing: anvil, depth: 2 },
    work: { at: [148, -66], drawing: work, depth: 2 },
    armRight: { at: [50, -146], drawing: armRight, depth: 4, sway: 2, lag: 0.7 },
    hammer: { on: 'armRight', at: [120, -176], drawing: hammer, depth: 3 },
    head: { at: [0, -166], drawing: head, depth: 3 },
    goggles: { on: 'head', at: [0, -286], drawing: goggles, depth: 6 },
    flash: {
      ...halo([150, -84], 100, '#ffb45a'),
      alpha: 0,
      depth: 8,
    },
    glint: { at: [150, -92], picture: spark, glow: true, alpha: 0, depth: 8, scale: 2 },
  },
  looks: [[1.9], [3.6]],
  gesture: {
    bones: {
      armRight: { angle: ease(4, 0, 4.3, 16, 4.5, -60, 4.85, 14, 5.1, -60, 5.45, 14, 5.7, -60, 6.2, 0) },
      hammer: { angle: ease(4, 0, 4.3, 20, 4.5, -12, 4.85, 20, 5.1, -12, 5.45, 20, 5.7, -12, 6.2, 0) },
      work: { scaleY: ease(...strike.flatMap((time) => [time - 0.02, 1, time + 0.04, 0.7, time + 0.2, 1])) },
      flash: both(ease(...strike.flatMap((time) => [time - 0.02, 0.3, time + 0.2, 1.2]))),
      glint: {
        ...both(ease(...strike.flatMap((time) => [time - 0.02, 0.3, time + 0.12, 1.4, time + 0.3, 0.4]))),
        angle: ease(4.4, 0, 6, 180),
      },
      whole: { scaleY: ease(...strike.flatMap((time) => [time - 0.04, 1, time + 0.04, 0.985, time + 0.18, 1])) },
    },
    slots: {
      flash: { alpha: ease(...strike.flatMap((time) => [time - 0.03, 0, time, 0.9, time + 0.25, 0])) },
      glint: { alpha: ease(...strike.flatMap((time) => [time - 0.03, 0, time, 1, time + 0.3, 0])) },
    },
  },
});
