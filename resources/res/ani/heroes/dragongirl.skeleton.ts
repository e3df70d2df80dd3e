/*
 * Draws a girl with antlers, a scaled tail and a pearl, and passes the parts to `hero` with their
 * pivots, depths and sways. The limbs form chains: the tuft hangs on the tail, and the glow hangs
 * on the pearl, which hangs on the right arm. In the gesture the arm dips and swings up at 4.9 s,
 * just when the pearl has moved 34 away from the hand; it is back at 6.1 s. The glow needs no
 * track to follow it and only pulses.
 */
import { ball, eachSide, line, lines, oval, picture, smooth, tube } from '#art/draw';
import { scales } from '#art/fish/marks';
import { eyesOf, laugh } from '#art/heroes/face';
import { calm, halo, hero } from '#art/heroes/hero';
import { face, openHand } from '#art/heroes/person';
import { band, bead, pieces, trim } from '#art/heroes/piece';
import { both, ease, wave } from '#art/skeletons/motion';
import { at, symmetric } from '#art/skeletons/points';

/**
 * Outline colour for `draw`, and for the helpers that are called without it.
 */
const ink = '#152a5c';
/**
 * Matched by position. `jade` and `coral` are shared by tail and gown, so changing one recolours
 * both.
 */
const [skin, hair, robe, jade, gold, coral] = ['#ffd8ba', '#3fb4f0', '#f4fbff', '#2fc49a', '#ffc23a', '#ff5a4a'];
const draw = pieces(ink);

/**
 * The pivot [122, -114] lies at the end of the tail, which stops at [120, -118]. The tuft adds its
 * own sway of 10 to the 3 it gets from the tail.
 */
const tuft = draw(
  '104,-120 92,-146 104,-172 112,-156 128,-178 134,-154 154,-160 146,-136 152,-116 128,-106',
  coral,
  line('M116 -118Q112 -140 108 -156M122 -118L130 -154M128 -116Q138 -130 146 -150', '#ffd0a0', 4),
);
/**
 * The same small spike is drawn at four places along the back, before the tail itself, so that the
 * tail covers their roots. The tube takes x, y and width for each point and narrows from 30 to 9.
 */
const tail =
  [
    [78, -8],
    [106, -20],
    [124, -44],
    [128, -72],
  ]
    .map(([x = 0, y = 0]) => draw(at(x, y, '-10,12 2,-4 22,-8 18,8 10,20'), coral, '', 3.6))
    .join('') +
  draw(tube('20,-40,30 56,-22,26 92,-28,21 114,-56,17 116,-90,13 120,-118,9'), jade, scales([0, -130], [150, 10], 16, '#0f7a6a90'));

/**
 * Painted from the bottom up: shoes, skirt, pale panel, bodice, clasp and cords, each hiding the
 * upper edge of what came before. The cords are drawn twice, 8 wide in ink and 4 wide in coral,
 * which leaves a rim of 2 on either side.
 */
const gown =
  eachSide((side) => draw(at(0, 0, '8,-6 32,-8 44,2 40,12 10,12', side), coral)) +
  draw(
    symmetric('0,-130 -36,-126 -52,-86 -84,-30 -88,-8 -62,2 -32,0 0,8'),
    jade,
    scales([-100, -50], [110, 20], 22, '#0f7a6a90') +
      line('M-94 -16Q-46 8 0 -2Q46 8 94 -16', '#eafff4', 7) +
      line('M-30 -120Q-44 -60 -50 0M30 -120Q44 -60 50 0', '#0f7a6a70', 4),
  ) +
  draw(symmetric('0,-122 -30,-124 -54,-70 -44,-46 -22,-58 0,-36'), robe, line('M-40 -52Q-20 -70 0 -46Q20 -70 40 -52', gold, 5)) +
  draw(
    symmetric('0,-186 -22,-184 -48,-166 -44,-134 -36,-112 0,-106'),
    robe,
    line('M-26 -190L12 -128', gold, 11) + line('M26 -190L-12 -128', gold, 11) + band(60, -132, 20, coral, ink, 16),
  ) +
  bead(0, -113, 10, gold, ink) +
  eachSide((side) => lines(`M${side * 4} -100Q${side * 14} -80 ${side * 8} -58`, [ink, 8], [coral, 4]));

/**
 * Outline and cuff are both written for the right side, and `side` mirrors them. They must be
 * changed together, or the trim leaves the edge of the sleeve.
 */
const sleeve = (side: number, outline: string, cuff: string) =>
  draw(at(0, 0, outline, side), robe) + trim(smooth(at(0, 0, cuff, side), false), '#7ad8ff', 7, ink);
/**
 * The pearl is no part of this drawing. It has its own limb above the hand, so that it can leave
 * the palm while it still follows the arm.
 */
const armRight =
  openHand([130, -176], skin, ink, 1, 10) +
  sleeve(1, '44,-170 72,-164 100,-176 118,-166 140,-112 128,-86 98,-100 66,-118 48,-130', '104,-174 126,-152 140,-110 130,-88');
/**
 * The sleeve has positive x values that -1 mirrors, but the place of the hand is given directly
 * and is already negative.
 */
const armLeft =
  openHand([-96, -56], skin, ink, -1, 170) +
  sleeve(-1, '44,-170 68,-156 92,-122 104,-96 106,-54 82,-46 66,-76 52,-120', '78,-96 104,-96 108,-60 84,-48');

/**
 * Drawn around [0, 0], unlike the other parts, because it becomes a picture that the limb places.
 * The radius of 33 leaves 3 units to the edge of the 72 wide picture, and the inner disc of 29
 * leaves an ink rim of 4.
 */
const pearl =
  oval(0, 0, 33, 33, ink) +
  oval(0, 0, 29, 29, ball('#ffffff', '#fff0fa 35%', '#e0a8f0 75%', '#8ae0ff')) +
  oval(-10, -12, 8, 6, '#ffffff') +
  line('M10 20Q19 15 22 6', '#ffffffa0', 4);

/**
 * The long hair at the back has the lowest depth, -6, behind even the tail and its tuft. Its
 * strands are drawn once and mirrored.
 */
const mane = draw(
  '0,-322 -60,-312 -98,-262 -96,-200 -106,-150 -98,-96 -108,-54 -76,-70 -60,-48 -50,-90 0,-130 50,-90 60,-48 76,-70 108,-54 98,-96 106,-150 96,-200 98,-262 60,-312',
  hair,
  eachSide((side) => line(smooth(at(0, 0, '82,-220 92,-160 82,-96 92,-66', side), false), '#1a6ab890', 4)),
);
/**
 * The fins at the ears and the gold band belong to this drawing, so they lie over the hair and
 * share its depth of 6. The lines on the fins multiply x by `side`, since their path doesn't go
 * through `at`.
 */
const fringe =
  draw(
    '-76,-186 -90,-250 -66,-302 0,-322 66,-302 90,-250 76,-186 68,-226 50,-256 40,-282 24,-256 8,-250 4,-286 -12,-256 -34,-250 -46,-274 -58,-238',
    hair,
    line('M-74 -264Q-46 -302 -8 -306M18 -306Q52 -300 72 -268', '#c4f0ffc0', 6),
  ) +
  eachSide((side) =>
    draw(
      at(0, 0, '70,-238 92,-258 110,-250 100,-238 112,-226 96,-220 98,-208 82,-206 72,-214', side),
      '#7ae0c8',
      line(`M${side * 76} -228L${side * 100} -246M${side * 78} -222L${side * 102} -226`, '#0f7a6a90', 3),
    ),
  ) +
  draw('-30,-318 0,-328 30,-318 24,-300 0,-306 -24,-300', gold, '', 3.8) +
  bead(0, -314, 8, coral, ink);
/**
 * The width comes from the index of the point: the main branch gets 9, 7, 5 and 3, the side branch
 * 6.5, 4.5 and 2.5. A sixth point on the main branch would get a width of -1, so a longer one
 * needs a smaller step.
 */
const antlers = eachSide(
  (side) =>
    draw(tube(at(0, 0, '38,-300 46,-328 44,-350 54,-372', side).map(([x, y], i) => [x, y, 9 - i * 2])), gold) +
    draw(tube(at(0, 0, '46,-332 64,-344 76,-362', side).map(([x, y], i) => [x, y, 6.5 - i * 2])), gold, '', 3.8),
);

/** The dragon king's daughter with her pearl. */
export default hero({
  eyes: eyesOf({ at: [0, -222], apart: 32, r: 15, ink, iris: '#e0862a', lashes: true, brow: 4, stern: -2, browColour: '#2a7ac0' }),
  limbs: {
    mane: { on: 'head', at: [0, -280], drawing: mane, depth: -6, sway: 1.4, lag: 0.35 },
    tail: { at: [20, -36], drawing: tail, depth: -4, sway: 3, lag: 0.3 },
    tuft: { on: 'tail', at: [122, -114], drawing: tuft, depth: -5, sway: 10, lag: 0.5 },
    gown: { at: [0, 0], drawing: gown },
    armLeft: { at: [-48, -158], drawing: armLeft, depth: 1, sway: 3, lag: 0.3 },
    armRight: { at: [50, -156], drawing: armRight, depth: 1, sway: 2, lag: 0.7 },
    pearl: { on: 'armRight', at: [146, -238], picture: picture(72, 72, pearl), depth: 1 },
    light: { on: 'pearl', ...halo([146, -238], 90, '#ffc0f0'), depth: 0.9 },
    head: { at: [0, -166], drawing: face(skin, ink) + laugh(0, -186, 10, 9, ink), depth: 3 },
    antlers: { on: 'head', at: [0, -300], drawing: antlers, depth: 2 },
    fringe: { on: 'head', at: [0, -290], drawing: fringe, depth: 6 },
  },
  looks: [[1.9], [3.6], [4.8, 6.1]],
  gesture: {
    bones: {
      light: both(wave(calm, 0.1, { beats: 3, middle: 1 })),
      pearl: { y: ease(0, 0, 1.2, 5, 2.4, 0, 3.6, 5, 4.4, 0, 4.9, 34, 5.5, 38, 6.1, 0, 7.2, 0) },
      armRight: { angle: ease(4.3, 0, 4.6, -5, 4.9, 6, 6, 0) },
    },
  },
});
