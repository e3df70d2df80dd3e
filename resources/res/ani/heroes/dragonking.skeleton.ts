/*
 * Draws a dragon king with robe, trident and crown, and gives the parts to `hero` with their
 * pivots and depths. The trident doesn't hang on the arm, so the gesture moves both with separate
 * tracks that share the same times: they lift from 4.3 to 4.7 s and come down at 4.86 s. Around
 * that blow the whole figure is squashed to 0.982 and springs back, while the brows stay shifted
 * until 6.2 s. A change to the time of the blow has to be made in each of these tracks.
 */
import { dots, eachSide, line, oval, smooth, tube } from '#art/draw';
import { scales } from '#art/fish/marks';
import { eyesOf, laugh } from '#art/heroes/face';
import { hero } from '#art/heroes/hero';
import { band, bead, medallion, pieces, trim } from '#art/heroes/piece';
import { ease } from '#art/skeletons/motion';
import { at, symmetric } from '#art/skeletons/points';

/**
 * Used by `draw` for the outlines and passed by hand to beads, trims and the rims of the waves.
 */
const ink = '#3a1a14';
/**
 * Matched by position. `mane` colours the ruff, the beard and the brows alike.
 */
const [green, pale, robe, red, gold, mane, blue] = ['#2fb87a', '#d8f4b0', '#ffb52e', '#e0342e', '#ffd04a', '#fff2dc', '#4fb4ff'];
const draw = pieces(ink);

/**
 * Hangs from a pivot near the shoulders at y -170 and lies at depth -4, behind the robe.
 */
const cape = draw(symmetric('0,-180 -60,-176 -96,-120 -118,-40 -122,6 -60,2 0,8'), red, line('M-112 -30Q0 30 112 -30', gold, 8));
/**
 * Seven ringed ovals for the hem, 32 apart and 24 wide to each side, so that neighbours overlap by
 * 16 and each covers the edge of the one before. The row ends at x 120, wider than the robe it
 * decorates.
 */
const waves = [-96, -64, -32, 0, 32, 64, 96]
  .map((x) => oval(x, 6, 24, 26, ink) + oval(x, 6, 21, 23, blue) + oval(x, 8, 13, 15, '#fff') + oval(x, 10, 8, 10, blue))
  .join('');
/**
 * The shoes come first so that the robe hides their tops. Within the robe the red stripes end at y
 * -30, ten above the crests of the waves at -20, and the collar is laid over their upper ends.
 */
const gown =
  eachSide((side) => draw(at(0, 0, '10,-8 40,-14 58,-2 58,12 12,12', side), '#5a3a4a')) +
  draw(
    symmetric('0,-186 -36,-182 -66,-156 -82,-100 -88,-40 -78,-2 -40,8 0,10'),
    robe,
    waves + line('M-18 -190L-18 -30M18 -190L18 -30', red, 7) + band(100, -90, 26, red, ink),
  ) +
  draw(
    symmetric('0,-188 -34,-188 -66,-166 -86,-138 -58,-128 -40,-112 -18,-116 0,-100'),
    red,
    line('M-80 -138Q-40 -128 0 -108Q40 -128 80 -138', gold, 6),
  ) +
  bead(0, -54, 15, '#4fe0c0', ink);

/**
 * The three nails are one outline repeated at different heights and drawn after the paw. For the
 * right paw at [138, -136] the first nail has `dy` -8, and its tip lies at [162, -144].
 */
const claw = (x: number, y: number, side: number) =>
  draw(at(x, y, '-14,-8 -4,-16 10,-15 18,-4 14,10 1,16 -13,11', side), green) +
  [-8, 1, 10].map((dy) => draw(at(x, y, `8,${dy - 4} 14,${dy - 6} 24,${dy} 14,${dy + 4}`, side), '#fff6d8', '', 2.8)).join('');
/**
 * Unlike the paws, the sleeves aren't mirrored: the arms are held differently, so each passes its
 * own outline and cuff. `x` and `y` are the centre of the medallion.
 */
const sleeve = (outline: string, cuff: string, x: number, y: number) =>
  draw(outline, robe, medallion(x, y, 19, '#e0662a')) + trim(cuff, red, 9, ink);

/** His trident, the symbol of his power. */
const trident =
  trim('M142 14L142 -226', gold, 9, ink) +
  draw(
    '142,-336 156,-300 150,-264 164,-264 166,-290 160,-306 184,-284 184,-252 162,-230 142,-224 122,-230 100,-252 100,-284 124,-306 118,-290 120,-264 134,-264 128,-300',
    gold,
  ) +
  bead(142, -240, 9, '#ff5a4a', ink);
/**
 * The paw lies over the shaft, which runs at x 142: this arm has depth 2 and the trident 1, so he
 * seems to grip it.
 */
const armRight =
  claw(138, -136, 1) +
  sleeve('50,-172 84,-168 114,-156 134,-136 136,-92 110,-74 84,-94 60,-120', 'M120 -154Q144 -132 134 -88Q126 -74 110 -74', 102, -122);
/**
 * The coordinates are already those of the left side; only the paw is turned round by its -1.
 */
const armLeft =
  claw(-92, -76, -1) +
  sleeve('-50,-172 -78,-162 -104,-124 -116,-86 -110,-64 -78,-62 -70,-90 -58,-120', 'M-116 -86Q-108 -66 -76 -64', -88, -114);

/**
 * Depth 1 keeps it behind the face at 3, so only the jagged rim shows around the head. The strokes
 * multiply x by `side` to match the mirrored outline.
 */
const ruff = draw(
  symmetric('0,-306 -50,-304 -96,-300 -88,-272 -124,-258 -100,-234 -130,-208 -100,-196 -118,-164 -84,-162 -78,-132 -44,-140 0,-128'),
  mane,
  eachSide((side) =>
    line(
      `M${side * 70} -270L${side * 106} -254M${side * 74} -230L${side * 110} -208M${side * 70} -196L${side * 100} -170M${side * 56} -170L${side * 72} -146`,
      '#d0a070',
      4,
    ),
  ),
);
/**
 * The order makes the mouth work: the fangs are painted over the open mouth, and the pale muzzle
 * then covers their upper ends. The small beard comes before the mouth and hangs down to y -104.
 */
const head =
  draw(symmetric('0,-302 -48,-294 -78,-256 -78,-214 -60,-180 -30,-164 0,-162'), green, scales([-90, -304], [100, -250], 18, '#0f7a5a80')) +
  draw('-26,-164 0,-172 26,-164 20,-130 0,-104 -20,-130', mane, line('M-8 -160L-4 -124M8 -160L4 -124', '#d0a070', 3)) +
  laugh(0, -186, 34, 18, ink) +
  eachSide((side) => draw(at(0, 0, '20,-186 30,-187 26,-172', side), '#fffbe8', '', 2.6)) +
  draw(symmetric('0,-222 -24,-226 -56,-214 -66,-196 -50,-182 -22,-184 0,-180'), pale) +
  eachSide((side) => draw(at(0, 0, '8,-220 22,-228 34,-216 28,-204 14,-204', side), green, '', 3.6)) +
  dots('-22,-212 22,-212', ink, 8);
/**
 * Separate from the face because the gesture moves them on their own; both brows share one limb
 * and move together.
 */
const brows = eachSide((side) => draw(at(0, 0, '10,-260 30,-272 56,-272 80,-290 84,-272 66,-256 40,-254 14,-248', side), mane, '', 3.8));
/**
 * Called once for each side instead of through `eachSide`, because each whisker needs its own
 * pivot. Their sways of 6 and -6 make them swing as mirror images.
 */
const whisker = (side: number) => trim(smooth(at(0, 0, '52,-204 86,-212 108,-186 128,-176 150,-190', side), false), gold, 7, ink);
/**
 * Each branch gets thinner by 2.6 per point: 12, 9.4, 6.8 and 4.2 for the main one. The side
 * branch starts at [64, -330], close to the second point of the main one, so if one is moved, the
 * other must follow.
 */
const antlers = eachSide(
  (side) =>
    draw(tube(at(0, 0, '44,-292 62,-322 64,-350 84,-378', side).map(([x, y], i) => [x, y, 12 - i * 2.6])), gold) +
    draw(tube(at(0, 0, '64,-330 88,-340 108,-362', side).map(([x, y], i) => [x, y, 9 - i * 2.6])), gold, '', 3.8),
);
/**
 * Four strings of three beads hang from the board, at y -322, -309 and -296. The odd index makes
 * the middle bead white and the outer two red. The space between -34 and 34 leaves the large bead
 * free.
 */
const crown =
  draw('-42,-296 0,-306 42,-296 38,-336 0,-344 -38,-336', red, line('M-44 -306Q0 -318 44 -306', gold, 9)) +
  draw('-72,-336 -72,-336 72,-336 72,-336 62,-354 62,-354 -62,-354 -62,-354', gold, line('M-66 -340L66 -340', '#a85a10', 3)) +
  [-58, -34, 34, 58].map((x) => [0, 1, 2].map((i) => bead(x, -322 + i * 13, 4.2, i % 2 ? '#ffffff' : '#ff5a4a', ink)).join('')).join('') +
  bead(0, -316, 9, '#4fe0c0', ink);

/** The king of the dragons, who rules the sea. */
export default hero({
  eyes: eyesOf({ at: [0, -238], apart: 35, r: 14, ink, iris: '#e0742a' }),
  limbs: {
    cape: { at: [0, -170], drawing: cape, depth: -4, sway: 0.8, lag: 0.3 },
    gown: { at: [0, 0], drawing: gown },
    armLeft: { at: [-60, -152], drawing: armLeft, depth: 1, sway: 2.4, lag: 0.3 },
    trident: { at: [142, -140], drawing: trident, depth: 1 },
    armRight: { at: [60, -152], drawing: armRight, depth: 2 },
    ruff: { on: 'head', at: [0, -230], drawing: ruff, depth: 1, sway: 0.8, lag: 0.3 },
    antlers: { on: 'head', at: [0, -290], drawing: antlers, depth: 1 },
    face: { on: 'head', at: [0, -166], drawing: head, depth: 3 },
    whiskerLeft: { on: 'head', at: [-56, -204], drawing: whisker(-1), depth: 4, sway: 6, lag: 0.3 },
    whiskerRight: { on: 'head', at: [56, -204], drawing: whisker(1), depth: 4, sway: -6, lag: 0.3 },
    brows: { on: 'head', at: [0, -260], drawing: brows, depth: 6 },
    crown: { on: 'head', at: [0, -300], drawing: crown, depth: 7 },
  },
  looks: [[1.9], [3.6], [5.1, 6.3]],
  gesture: {
    bones: {
      trident: { y: ease(4.3, 0, 4.7, 20, 4.86, 0, 4.95, 3, 5.05, 0) },
      armRight: { angle: ease(4.3, 0, 4.7, 11, 4.86, 0) },
      brows: { y: ease(4.3, 0, 4.7, 5, 6.2, 5, 6.5, 0) },
      whole: { scaleY: ease(4.84, 1, 4.92, 0.982, 5.2, 1) },
    },
  },
});
