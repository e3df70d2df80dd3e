/*
 * Draws a pirate captain with a hook, an eye patch and a plumed hat, and assembles him as a hero
 * skeleton. Scarf, patch, beard, plume and hat all hang on the head and turn with it, stacked by
 * depth from 5 to 7. In the gesture he raises the hook arm to 16 twice, and the hat alone lifts by
 * 7 and settles again; the plume belongs to the head, not to the hat, so it does not rise with it.
 */
import { dots, eachSide, line, lines, oval, shape, smooth } from '#art/draw';
import { eyesOf, laugh } from '#art/heroes/face';
import { hero } from '#art/heroes/hero';
import { face, hand } from '#art/heroes/person';
import { band, bead, pieces, trim, turned } from '#art/heroes/piece';
import { ease } from '#art/skeletons/motion';
import { at, symmetric } from '#art/skeletons/points';

const ink = '#3a1218';
const [coat, navy, gold, skin, hair, linen] = ['#c2304a', '#34509a', '#ffc23a', '#f6b083', '#8a4424', '#fff3dc'];
const draw = pieces(ink);

const legs = eachSide(
  (side) =>
    draw(at(0, 0, '10,-44 52,-44 52,-14 76,-6 76,10 12,10', side), '#4a2a34') +
    trim(side > 0 ? 'M12 -30L54 -30' : 'M-12 -30L-54 -30', gold, 6, ink),
);

/**
 * Each shirt stripe sags in the middle: the one at -150 has its control point at -124 and so hangs
 * to -137. Trousers and belt come after the stripes and cover the lowest of them, and the coat
 * goes over all of it. The buttons step outwards with the coat's edge: x is 58 at y -128 and 65.2
 * at y -104.
 */
const body =
  draw(
    symmetric('0,-184 -40,-180 -62,-150 -66,-96 -62,-40 0,-30'),
    linen,
    [-150, -124, -98, -72].map((y) => line(`M-80 ${y}Q0 ${y + 26} 80 ${y}`, '#4a7ad0', 10)).join('') +
      shape('M-90 -76Q0 -48 90 -76L90 0L-90 0Z', '#4a5a8a') +
      band(90, -96, 24, '#8a4a24', ink, 30),
  ) +
  bead(0, -69, 13, gold, ink) +
  // His open coat.
  eachSide((side) =>
    draw(
      at(0, 0, '26,-184 58,-172 78,-130 82,-80 98,-22 70,-14 46,-22 40,-90 30,-140 14,-180', side),
      coat,
      line(smooth(at(0, 0, '20,-182 36,-140 46,-90 54,-14', side), false), gold, 9),
    ),
  ) +
  eachSide((side) => [-128, -104].map((y) => bead(side * (58 + (y + 128) * 0.3), y, 5, gold, ink)).join(''));

/**
 * Hand, sleeve and cuff are painted in this order, so the cuff hides the seam where the hand
 * enters the sleeve.
 */
const armLeft =
  hand([-100, -64], skin, ink, -1) +
  draw('-52,-172 -78,-166 -104,-132 -118,-92 -112,-78 -86,-78 -76,-100 -58,-124', coat) +
  draw('-124,-104 -80,-96 -76,-76 -92,-72 -122,-80', gold, line('M-118 -92L-80 -84', coat, 4));
/** The arm with his hook. */
const armRight =
  lines('M134 -190Q134 -216 150 -222Q170 -226 170 -206Q168 -194 156 -196', [ink, 15], ['#dfeaf6', 7]) +
  bead(134, -184, 13, '#8a5a34', ink) +
  draw('50,-172 78,-164 104,-166 118,-180 146,-166 142,-146 118,-128 84,-122 58,-122', coat) +
  draw('104,-184 120,-194 150,-174 152,-158 140,-152 110,-170', gold, line('M112 -180L146 -160', coat, 4));

/**
 * The mouth is part of the beard, so the two sway together. It is painted over the beard and under
 * the moustache. The moustache's points are relative to 0,-194: 58,-18 ends up at 58,-212 on the
 * right and at -58,-212 on the left.
 */
const beard =
  draw(
    symmetric('0,-186 -24,-190 -52,-200 -72,-230 -78,-196 -64,-158 -38,-132 -14,-128 0,-116'),
    hair,
    line('M-60 -196Q-50 -160 -30 -142M60 -196Q50 -160 30 -142M-24 -180Q-18 -150 -6 -132M24 -180Q18 -150 6 -132', '#c87a4890', 4),
  ) +
  laugh(0, -180, 20, 15, ink) +
  eachSide((side) => draw(at(0, -194, '0,-4 16,-12 38,-8 58,-18 66,-14 56,8 34,16 12,12 0,6', side), hair, '', 3.8));

const scarf = draw(
  symmetric('0,-300 -50,-292 -80,-258 -77,-244 -44,-262 0,-270'),
  '#e8443a',
  dots('-54,-268 -28,-276 0,-282 28,-276 54,-268', '#ffe0c0', 7),
);
/**
 * The strap goes first so that the patch covers its middle. The patch spans x from 12 to 52,
 * centred on the right eye at about 31,-226; moving the eyes means moving the patch.
 */
const patch =
  line('M-74 -250Q-10 -256 74 -214', ink, 5) +
  draw('12,-244 34,-250 52,-240 52,-214 34,-202 14,-214', '#4a3040', '', 3.6) +
  line('M24 -238L42 -216M42 -238L24 -216', gold, 3.6);

const skull =
  oval(0, -322, 19, 17, ink) +
  oval(0, -322, 16, 14, '#fffbe8') +
  shape('M-9 -314L9 -314L7 -301L-7 -301Z', '#fffbe8') +
  dots('-6,-322 6,-322', ink, 8.4) +
  line('M-3 -308L-3 -302M3 -308L3 -302', ink, 2);
/**
 * The hat is drawn 16 units too high and is lowered where the limb is made. The plume gets the
 * same shift, which brings its foot from -346 to -330, beside its joint at -328. Keep the two
 * shifts equal, or the plume parts from the hat.
 */
const hat =
  draw(
    '-104,-288 -72,-296 0,-282 72,-296 104,-288 118,-318 92,-350 46,-366 0,-352 -46,-366 -92,-350 -118,-318',
    navy,
    line('M-112 -306Q-96 -344 -46 -356Q0 -342 46 -356Q96 -344 112 -306', gold, 7),
  ) + skull;
const plume = draw(
  '52,-346 66,-376 96,-398 130,-396 152,-376 136,-366 146,-350 120,-350 112,-336 84,-336',
  '#ff6a4a',
  line('M58 -346Q90 -372 140 -378', '#ffd0b0', 4),
);

/** The pirate captain. */
export default hero({
  eyes: eyesOf({ at: [0, -226], apart: 31, r: 14, ink, iris: '#2f8a4a', brow: 8, stern: 1, browColour: '#6a3018' }),
  limbs: {
    legs: { at: [0, 0], drawing: legs, depth: -2 },
    trunk: { at: [0, 0], drawing: body },
    armLeft: { at: [-62, -150], drawing: armLeft, depth: 1, sway: 3, lag: 0.3 },
    armRight: { at: [62, -148], drawing: armRight, depth: 1, sway: 3, lag: 0.7 },
    head: { at: [0, -166], drawing: face(skin, ink), depth: 3 },
    scarf: { on: 'head', at: [0, -270], drawing: scarf, depth: 5 },
    patch: { on: 'head', at: [0, -226], drawing: patch, depth: 6 },
    beard: { on: 'head', at: [0, -190], drawing: beard, depth: 6, sway: 1.2, lag: 0.4 },
    plume: { on: 'head', at: [56, -328], drawing: turned(plume, 0, [0, 0], [0, 16]), depth: 6, sway: 4, lag: 0.35 },
    hat: { on: 'head', at: [0, -274], drawing: turned(hat, 0, [0, 0], [0, 16]), depth: 7 },
  },
  looks: [[1.9], [3.6], [4.8, 6.1]],
  gesture: {
    bones: { armRight: { angle: ease(4.4, 0, 4.8, 16, 5.1, 2, 5.4, 16, 5.7, 2, 6.2, 0) }, hat: { y: ease(4.7, 0, 4.9, 7, 5.2, 0) } },
  },
});
