/*
 * Assembles an old turtle with a cane, an hourglass and a leaf for a hat. Outlines are written
 * mostly for one half and mirrored, then painted back to front within each limb, while the depths
 * decide how the limbs cover one another. Beard, glasses, brows and leaf are separate limbs on the
 * head, so they follow it and can still sway or shift alone. In the gesture the glasses slip and
 * return, the brows move, and the hourglass rocks in the raised paw.
 */
import { eachSide, line, lines, oval, shape, smooth } from '#art/draw';
import { eyesOf, smile } from '#art/heroes/face';
import { hero } from '#art/heroes/hero';
import { pieces, trim } from '#art/heroes/piece';
import { ease } from '#art/skeletons/motion';
import { at, symmetric } from '#art/skeletons/points';

const ink = '#2a2a14';
/**
 * The names take the colours by position, so insert or remove both in the same place.
 */
const [green, shell, belly, white, gold, wood, red] = ['#86c85a', '#b8743a', '#ffe2a4', '#fffdf2', '#ffc23a', '#b0703c', '#e8443a'];
const draw = pieces(ink);

/**
 * Each height gives one line per side that drops 8 on its way out, for example from 60,-168 to
 * 130,-160. The lines end at x 130, beyond the shell's widest point at 126, so they reach its
 * edge.
 */
const plates = eachSide((side) =>
  [-168, -120, -70, -22].map((y) => line(`M${side * 60} ${y}L${side * 130} ${y + 8}`, '#6a3a1a', 4)).join(''),
);
/**
 * The pale ridge follows a second outline about 10 inside the first, so a change to the shell's
 * shape has to be made in both. The trunk in front is only 72 wide on each side, which leaves the
 * rest of the shell in view.
 */
const house = draw(
  symmetric('0,-206 -60,-200 -108,-158 -126,-92 -110,-28 -64,2 0,6'),
  shell,
  plates + line(smooth(symmetric('0,-196 -56,-190 -98,-152 -114,-92 -100,-34 -58,-6 0,-2')), '#e8b060', 7),
);

/**
 * The feet are painted first so that the belly covers their upper edge, and the scarf goes last,
 * over the top of the belly.
 */
const body =
  eachSide((side) =>
    draw(
      at(0, 0, '12,-22 50,-30 74,-12 76,8 44,13 12,11', side),
      green,
      [40, 52, 64].map((x) => oval(side * x, 10, 4, 5, '#fff6d8')).join(''),
    ),
  ) +
  draw(
    symmetric('0,-180 -42,-172 -66,-122 -72,-62 -56,-10 0,-2'),
    belly,
    line('M-80 -112Q0 -92 80 -112M-80 -72Q0 -50 80 -72M-80 -34Q0 -12 80 -34M0 -190L0 0', '#d09a4a', 4),
  ) +
  draw(symmetric('0,-146 -40,-154 -74,-172 -80,-156 -62,-138 -34,-124 0,-120'), red, line('M-80 -156Q0 -112 80 -156', '#ffd0a0', 5));

/**
 * The outline is written with positive x, and a side of -1 flips it. The three spots do not follow
 * the outline: they stay at x 70, 84 and 98 and y -150, -134 and -118, so a new arm shape has to
 * pass under them.
 */
const paw = (outline: string, side = 1) =>
  draw(at(0, 0, outline, side), green, [0, 1, 2].map((i) => oval(side * (70 + i * 14), -150 + i * 16, 5, 4, '#5a9a3a90')).join(''));
/**
 * This is a limb of its own and does not hang on the arm. Its pivot is at the ground, so it tilts
 * around its foot while the paw, one step nearer, covers the shaft.
 */
const cane =
  trim('M-112 8Q-106 -90 -112 -178', wood, 10, ink) +
  draw('-118,-170 -134,-180 -138,-204 -120,-218 -98,-212 -92,-192 -104,-184 -112,-196 -118,-190 -106,-172', wood) +
  line('M-112 -160L-130 -140', ink, 4) +
  draw('-130,-142 -122,-136 -123,-126 -116,-114 -122,-98 -138,-98 -144,-114 -137,-126 -138,-136', '#ffa83a', '', 3.6) +
  line('M-138 -126L-122 -126', red, 4);

/** The hourglass in his hand. */
const hourglass =
  draw(
    '100,-236 100,-236 148,-236 148,-236 146,-222 130,-204 146,-186 148,-172 148,-172 100,-172 100,-172 102,-186 118,-204 102,-222',
    '#d8f4ff',
    shape('M108 -222L140 -222L124 -204ZM100 -172L148 -172L140 -184L124 -194L108 -184Z', '#ffb52e') +
      line('M124 -206L124 -184', '#ffb52e', 3),
  ) +
  [-240, -168]
    .map((y) => draw(`94,${y - 6} 94,${y - 6} 154,${y - 6} 154,${y - 6} 154,${y + 6} 154,${y + 6} 94,${y + 6} 94,${y + 6}`, gold, '', 3.8))
    .join('');

const head =
  draw(
    symmetric('0,-306 -44,-300 -74,-260 -76,-214 -56,-176 -24,-160 0,-158'),
    green,
    oval(-22, -288, 9, 6, '#6aa83e') + oval(6, -294, 6, 4, '#6aa83e') + oval(30, -284, 10, 6, '#6aa83e'),
  ) + smile(0, -180, 12, 4, ink);
/**
 * The moustache is written around its own centre and moved to 0,-194, so its point 66,32 lands at
 * 66,-162. It shares a limb with the beard and sways with it. The gap between the two, near y
 * -180, leaves the head's smile visible.
 */
const beard =
  draw(
    symmetric('0,-172 -22,-176 -42,-190 -44,-160 -30,-118 -14,-84 0,-70'),
    white,
    line('M-26 -168Q-20 -120 -4 -88M26 -168Q20 -120 4 -88M0 -164L0 -84', '#c8c0a0', 3.4),
  ) + eachSide((side) => draw(at(0, -194, '0,-3 16,-9 38,-4 60,14 66,32 48,20 24,12 0,7', side), white, '', 3.8));
/**
 * A separate limb in front of the glasses, so that the gesture can shift the brows by 6 and hold
 * them there from 4.8 to 6.1.
 */
const brows = eachSide((side) =>
  draw(at(0, 0, '14,-266 34,-280 62,-274 86,-252 90,-226 76,-244 54,-256 30,-256 16,-254', side), white, '', 3.8),
);
/**
 * The rims are written as plain ellipses without a fill, because a filled oval would hide the eyes
 * behind them. Ink of width 9 under gold of width 4 leaves an edge of 2.5 on either side. Their
 * centres at 33 and -230 match the eyes below, so move both together.
 */
const glasses =
  lines('M-12 -232Q0 -240 12 -232M-54 -236L-76 -244M54 -236L76 -244', [ink, 8], [gold, 3.4]) +
  eachSide(
    (side) =>
      `<ellipse cx="${side * 33}" cy="-230" rx="23" ry="24" fill="none" stroke="${ink}" stroke-width="9"/><ellipse cx="${side * 33}" cy="-230" rx="23" ry="24" fill="none" stroke="${gold}" stroke-width="4"/>`,
  );

/**
 * The flower comes after the leaf, so its base at y -342 overlaps the leaf's upper edge.
 */
const leaf =
  draw(
    '-76,-284 -86,-306 -62,-334 -20,-348 24,-348 64,-334 88,-306 78,-284 52,-294 28,-284 0,-296 -28,-284 -52,-294',
    '#3f9a4a',
    line(
      'M0 -346L0 -298M-10 -344Q-40 -326 -52 -298M10 -344Q40 -326 52 -298M-24 -342Q-62 -326 -80 -296M24 -342Q62 -326 80 -296',
      '#a8e07a90',
      4,
    ),
  ) +
  draw(
    '-10,-342 -30,-356 -26,-378 -12,-370 0,-392 12,-370 26,-378 30,-356 10,-342',
    '#ff8ab8',
    line('M-8 -346Q-12 -362 -2 -380M8 -346Q12 -362 2 -380', '#ffe0ee', 3.4),
  );

/** Grandfather turtle. */
export default hero({
  eyes: eyesOf({ at: [0, -230], apart: 33, r: 12.5, ink, iris: '#5a7a2a' }),
  limbs: {
    house: { at: [0, 0], drawing: house, depth: -4 },
    trunk: { at: [0, 0], drawing: body },
    cane: { at: [-110, 0], drawing: cane, depth: 1, sway: 0.8 },
    armLeft: { at: [-58, -146], drawing: paw('48,-158 76,-148 104,-126 126,-106 120,-88 100,-88 76,-104 54,-122', -1), depth: 2 },
    armRight: {
      at: [60, -142],
      drawing: paw('48,-150 76,-146 100,-156 118,-170 138,-168 136,-148 112,-124 80,-112 56,-116'),
      depth: 2,
      sway: 2.4,
      lag: 0.7,
    },
    hourglass: { on: 'armRight', at: [124, -168], drawing: hourglass, depth: -1 },
    head: { at: [0, -166], drawing: head, depth: 3 },
    beard: { on: 'head', at: [0, -186], drawing: beard, depth: 4, sway: 2, lag: 0.4 },
    glasses: { on: 'head', at: [0, -230], drawing: glasses, depth: 6 },
    leaf: { on: 'head', at: [0, -294], drawing: leaf, depth: 8, sway: 1.4, lag: 0.4 },
    brows: { on: 'head', at: [0, -262], drawing: brows, depth: 7 },
  },
  looks: [[1.9], [2.15], [5, 6.2]],
  gesture: {
    bones: {
      glasses: { y: ease(4.2, 0, 4.5, -5, 4.8, 0) },
      brows: { y: ease(4.4, 0, 4.8, 6, 6.1, 6, 6.4, 0) },
      hourglass: { angle: ease(4.5, 0, 4.8, 12, 5.1, -10, 5.4, 8, 5.8, 0) },
    },
  },
});
