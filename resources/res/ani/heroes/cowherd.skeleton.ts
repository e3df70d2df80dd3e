/*
 * Draws a cowherd with a flute and a calf, and hands the parts to `hero` as limbs with a pivot, a
 * depth and a sway. The drawings share one coordinate system, with the ground near y 0 and
 * negative y upwards, so a part fits its neighbours without being moved. Limbs on `head` follow
 * the head, and the flute follows the right arm. In the gesture the calf nods and flicks its ear
 * first, then the flute rocks while the calf moves along. Those tracks begin and end at 0, so the
 * parts return to their rest.
 */
import { dots, eachSide, line, oval } from '#art/draw';
import { eyesOf, laugh } from '#art/heroes/face';
import { hero } from '#art/heroes/hero';
import { face, hand } from '#art/heroes/person';
import { band, pieces, ribbon, trim } from '#art/heroes/piece';
import { ease } from '#art/skeletons/motion';
import { at, symmetric } from '#art/skeletons/points';

/**
 * The outline colour. `draw` has it built in, but helpers such as `hand`, `ribbon` and `trim` are
 * called outside it and need it passed each time.
 */
const ink = '#3a2014';
/**
 * Names and colours are matched by position, so a new colour must go into the same place in both
 * lists.
 */
const [skin, hair, tunic, white, straw, bamboo, cow] = ['#ffcaa0', '#4a3040', '#2f9ad0', '#fff6e4', '#ffd070', '#9ad04a', '#c8804a'];
const draw = pieces(ink);

/**
 * `at` mirrors the outline for the left leg, but the stripe is a finished path that doesn't pass
 * through it, so it is written out for each side.
 */
const legs = eachSide((side) =>
  draw(at(0, 0, '8,-46 46,-46 44,-12 60,-4 60,9 10,9', side), '#8a6a4a', line(side > 0 ? 'M8 -14L50 -14' : 'M-8 -14L-50 -14', white, 7)),
);
/**
 * `symmetric` gets one half of the outline, from the middle of the neck down to the middle of the
 * hem. The second collar stroke stops at [4, -144], where it meets the first, so one side of the
 * tunic seems to lie over the other.
 */
const body = draw(
  symmetric('0,-184 -26,-184 -54,-164 -58,-120 -64,-56 -66,-34 -30,-26 0,-28'),
  tunic,
  line('M-34 -190L12 -116M14 -86L14 -20', white, 12) +
    line('M36 -190L4 -144', white, 12) +
    line('M-74 -38Q0 -20 74 -38', white, 7) +
    band(80, -112, 22, '#e8582f', ink, 20) +
    line('M-44 -74L-26 -74L-26 -56L-44 -56Z', '#8ad0f0', 4),
);
/**
 * A limb of its own, because it swings from the belt: its pivot at y -96 is also its upper edge.
 */
const knot = draw('-8,-96 8,-96 12,-60 4,-46 -2,-62 -10,-48 -14,-62', '#e8582f', '', 3.8);

/**
 * The hand comes first so that the sleeve covers the wrist, and the cuff is painted over the seam
 * last.
 */
const armLeft =
  hand([-74, -112], skin, ink, -1) +
  draw('-46,-170 -70,-160 -94,-130 -102,-104 -88,-92 -64,-98 -62,-122 -52,-134', tunic) +
  trim('M-104 -110Q-90 -92 -64 -98', white, 8, ink);
/**
 * The flute's pivot [114, -182] lies almost on this hand at [112, -178], so the flute turns in his
 * grip.
 */
const armRight =
  hand([112, -178], skin, ink) +
  draw('46,-170 74,-160 94,-166 108,-176 128,-160 118,-138 88,-122 58,-126', tunic) +
  trim('M102 -180Q122 -170 126 -152', white, 8, ink);
/**
 * The three points lie on a straight line, each 54 further right and 40 higher. The joints, holes
 * and tassel have fixed places along it and must be moved with it.
 */
const flute =
  ribbon('64,-146 118,-186 172,-226', bamboo, 11, ink) +
  line('M92 -176L100 -164M136 -208L144 -197', '#4a8a1a', 4) +
  dots('112,-182 122,-189 132,-197', ink, 5) +
  trim('M166 -218Q182 -200 174 -176', '#ff5a5a', 4, ink);

/**
 * Kept apart from the fringe so that the face can lie between them: this part has depth -1, the
 * fringe 6.
 */
const hairBack = draw(symmetric('0,-314 -56,-304 -84,-258 -80,-206 -62,-190 0,-190'), hair);
/**
 * Given in full instead of through `symmetric`, because the strands differ between left and right.
 */
const fringe = draw(
  '-76,-222 -84,-262 -56,-300 0,-312 56,-300 84,-262 76,-222 64,-248 44,-260 30,-244 14,-262 -6,-246 -22,-264 -44,-248 -62,-246',
  hair,
  line('M-60 -280Q-20 -300 20 -296', '#8a6a80', 5),
);
/**
 * The last two digits of the straw lines are their opacity: 90 is about 56 percent, 70 about 44.
 * The chin cord is added outside `draw`, as it hangs far below the brim, and it sways with the
 * hat.
 */
const hat =
  draw(
    '0,-378 34,-346 84,-304 116,-278 112,-264 60,-274 0,-280 -60,-274 -112,-264 -116,-278 -84,-304 -34,-346',
    straw,
    line(
      'M0 -374L0 -280M-8 -368Q-40 -320 -62 -276M8 -368Q40 -320 62 -276M-12 -362Q-70 -310 -106 -270M12 -362Q70 -310 106 -270',
      '#c8802a90',
      3.4,
    ) + line('M-60 -322Q0 -300 60 -322M-96 -294Q0 -274 96 -294', '#c8802a70', 3.4),
  ) + trim('M-70 -262Q-72 -190 -30 -164M70 -262Q72 -190 30 -164', '#e8582f', 3.4, ink);

/** The calf that always stands beside him. */
const calf =
  draw('-122,-92 -138,-102 -154,-94 -146,-80 -126,-78', cow, line('M-130 -88L-144 -91', '#ffc8b4', 6), 3.8) +
  draw('-122,-104 -134,-122 -128,-136 -116,-124 -108,-110', '#fff0d0', '', 3.8) +
  draw('-58,-106 -46,-122 -52,-136 -64,-124 -70,-110', '#fff0d0', '', 3.8) +
  draw('-90,-112 -64,-106 -54,-80 -56,-48 -66,-28 -90,-20 -114,-28 -124,-48 -126,-80 -116,-106', cow, oval(-90, -92, 12, 26, white)) +
  draw('-90,-52 -66,-50 -58,-34 -66,-18 -90,-12 -114,-18 -122,-34 -114,-50', '#ffc8b4', '', 3.8) +
  dots('-100,-38 -80,-38', ink, 6) +
  line('M-100 -24Q-90 -18 -80 -24', ink, 3.4) +
  [-108, -72].map((x) => oval(x, -70, 7.4, 9, ink) + oval(x - 2.4, -74, 2.8, 3.2, '#fff')).join('');
/**
 * The other ear is part of the calf's head; this one is separate so that it can flick alone. It
 * still nods along, since it hangs on `calf`.
 */
const calfEar = draw('-58,-92 -42,-102 -26,-94 -34,-80 -54,-78', cow, line('M-50 -88L-36 -91', '#ffc8b4', 6), 3.8);
/**
 * Lies at depth 7, behind the head at 8, and has no sway, so the head nods over a still body.
 */
const calfBody = draw('-150,8 -152,-40 -124,-64 -80,-64 -56,-40 -54,8 -72,10 -78,-8 -126,-8 -132,10', cow, oval(-130, -40, 18, 14, white));

/** The cowherd of the legend, who waits for the weaver girl with his flute. */
export default hero({
  eyes: eyesOf({ at: [0, -220], apart: 31, r: 14, ink, iris: '#7a4a24', brow: 7, stern: -2, browColour: hair }),
  limbs: {
    legs: { at: [0, 0], drawing: legs, depth: -2 },
    trunk: { at: [0, 0], drawing: body },
    knot: { at: [0, -96], drawing: knot, sway: 3, lag: 0.4 },
    armRight: { at: [50, -156], drawing: armRight, depth: 2, sway: 2.4, lag: 0.7 },
    flute: { on: 'armRight', at: [114, -182], drawing: flute, depth: 1 },
    armLeft: { at: [-50, -158], drawing: armLeft, depth: 1, sway: 1.5, lag: 0.3 },
    head: { at: [0, -166], drawing: face(skin, ink) + laugh(0, -187, 12, 11, ink), depth: 3 },
    hair: { on: 'head', at: [0, -250], drawing: hairBack, depth: -1 },
    fringe: { on: 'head', at: [0, -290], drawing: fringe, depth: 6 },
    hat: { on: 'head', at: [0, -290], drawing: hat, depth: 7, sway: 0.8, lag: 0.4 },
    calfBody: { on: 'whole', at: [-100, 0], drawing: calfBody, depth: 7 },
    calf: { on: 'whole', at: [-90, -30], drawing: calf, depth: 8, sway: 2, lag: 0.5 },
    calfEar: { on: 'calf', at: [-58, -86], drawing: calfEar, depth: 7 },
  },
  looks: [[1.9], [3.6], [4.8, 6.2]],
  gesture: {
    bones: {
      calf: { angle: ease(0, 0, 2.4, 0, 2.7, 8, 3.1, 0, 4.6, 0, 4.9, -7, 5.3, 4, 5.7, -5, 6.2, 0) },
      calfEar: { angle: ease(2.5, 0, 2.62, 26, 2.76, -8, 2.9, 22, 3.1, 0) },
      flute: { angle: ease(4.5, 0, 4.8, 14, 5.1, -6, 5.4, 12, 5.8, 0) },
    },
  },
});
