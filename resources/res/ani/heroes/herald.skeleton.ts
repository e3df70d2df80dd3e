/*
 * Draws a parrot in a coat and hat with a trumpet, and hands the parts to `hero` as limbs. The
 * trumpet hangs on the right wing and the flag on the trumpet, so a turn of the wing carries both
 * along. In the gesture the wing turns while the trumpet also slides 64 to the left, and its angle
 * then shakes between 10 and 15. From 4.7 to 6.1 s the wings and the crest hold their pose, and by
 * 6.5 s everything is back at rest.
 */
import { star } from '#art/cannons/parts';
import { eachSide, line, lines, oval, shape, smooth } from '#art/draw';
import { eyesOf } from '#art/heroes/face';
import { hero } from '#art/heroes/hero';
import { bead, pieces, turned } from '#art/heroes/piece';
import { ease } from '#art/skeletons/motion';
import { at, symmetric } from '#art/skeletons/points';

/**
 * Serves as outline for `draw`, and also fills the larger star on the coat and the nostrils.
 */
const ink = '#3a1030';
/**
 * Assigned by position, so the two lists must keep the same order and length.
 */
const [red, blue, yellow, white, beak, gold] = ['#f0402e', '#2a8af0', '#ffc83a', '#fffaf0', '#ffd890', '#ffc23a'];
const draw = pieces(ink);

/**
 * The red feathers are shorter and come second, so the blue ones show beyond them.
 */
const tail =
  draw('-6,-40 30,-44 76,-20 110,16 98,18 104,30 78,20 62,26 44,8 10,-10', blue, line('M10 -30Q60 -10 92 16', '#0a4aa890', 4)) +
  draw('-10,-40 16,-44 50,-22 78,14 62,12 60,24 40,14 20,-4', red, line('M10 -30Q40 -10 60 12', '#a8141c90', 4));
/**
 * Without sway, and at depth -2 behind the body, which hides the tops of the legs.
 */
const feet = eachSide((side) => draw(at(0, 0, '10,-14 26,-18 40,-8 52,4 44,12 32,6 26,13 16,8 8,12', side), '#ff9a4a', '', 3.8));

/**
 * Plumage, coat and collar are laid over each other in that order. The star is drawn twice, with
 * radius 26 in ink and 21 in gold, because `shape` is given only a fill and the larger one has to
 * serve as the outline.
 */
const body =
  draw(symmetric('0,-184 -44,-178 -72,-134 -80,-78 -62,-26 -28,-6 0,-4'), red) +
  // His short coat.
  draw(
    symmetric('0,-172 -34,-172 -56,-150 -54,-100 -60,-44 -60,-44 -30,-32 0,-22'),
    '#3a5ad0',
    line('M-60 -48Q-30 -38 0 -27Q30 -38 60 -48', gold, 8) +
      line('M-30 -180Q-44 -110 -42 -40M30 -180Q44 -110 42 -40', gold, 5) +
      shape(star(0, -92, 26), ink) +
      shape(star(0, -92, 21), gold),
  ) +
  draw(
    symmetric('0,-146 -30,-152 -64,-172 -68,-156 -40,-136 0,-126'),
    white,
    line('M-60 -164L-52 -150M-40 -152L-34 -138M-18 -148L-14 -132M18 -148L14 -132M40 -152L34 -138M60 -164L52 -150', '#c8b8c8', 3),
  );

/**
 * Both strings are written for the right side, and `side` mirrors them alike, so the feathers stay
 * on the wing. The curve is computed once and stroked twice: a yellow band 20 wide, then a thin
 * line at half opacity along its middle.
 */
const wing = (outline: string, feathers: string, side = 1) => {
  const points = smooth(at(0, 0, feathers, side), false);
  return draw(at(0, 0, outline, side), blue, lines(points, [yellow, 20], ['#c8800c80', 3]));
};
/**
 * The hanging wing. With -1 its tip at [130, -48] lands at [-130, -48].
 */
const armLeft = wing(
  '50,-160 78,-156 108,-124 126,-84 130,-48 116,-62 112,-34 100,-54 92,-30 82,-54 70,-44 62,-84 50,-122',
  '62,-140 84,-112 92,-76',
  -1,
);
/**
 * The raised wing has depth 9, above the trumpet at 8, so it lies in front of the instrument it
 * holds.
 */
const armRight = wing(
  '50,-158 78,-156 110,-172 134,-184 152,-180 146,-164 152,-150 132,-144 130,-128 110,-128 100,-112 76,-116 54,-120',
  '66,-142 92,-142 122,-160',
);

/**
 * The bell is two ovals, an ink one of 8 by 29 and a brown one of 5 by 25, which looks like an
 * opening seen from the side. Trumpet and flag go through `turned` with the same arguments; if
 * only one is changed, the flag comes away from the tube.
 */
const trumpet =
  draw('90,-202 90,-214 160,-232 176,-252 190,-252 190,-252 196,-198 196,-198 184,-200 166,-212', gold) +
  oval(193, -225, 8, 29, ink) +
  oval(193, -225, 5, 25, '#a8600c') +
  bead(92, -207, 6, gold, ink);
/**
 * Its upper edge slopes like the tube, and the pivot [137, -200] lies near the middle of that
 * edge, so the cloth swings below the trumpet.
 */
const flag = draw(
  '112,-208 112,-208 162,-220 162,-220 160,-150 160,-150 138,-166 114,-142 114,-142',
  '#ff5a4a',
  line('M108 -196L166 -210', gold, 6) + shape(star(137, -186, 13), '#ffe08a'),
);

/**
 * The white patches lie under the eyes, so they must be moved together with the `eyesOf` settings.
 * Their small strokes are written for each side because they don't pass through `at`.
 */
const head =
  draw(symmetric('0,-304 -48,-296 -78,-256 -80,-210 -58,-172 -24,-160 0,-158'), red) +
  eachSide((side) =>
    draw(
      at(0, 0, '16,-266 44,-270 66,-246 66,-208 46,-188 22,-196 12,-226', side),
      white,
      line(side > 0 ? 'M30 -200L50 -198M34 -192L46 -190' : 'M-30 -200L-50 -198M-34 -192L-46 -190', '#ff8a7a', 3),
      3.4,
    ),
  );
/**
 * The dark lower half is drawn first and the upper bill covers its top. The bill has no track of
 * its own and only follows the head.
 */
const bill =
  draw('-14,-184 0,-180 14,-184 12,-164 0,-154 -12,-164', '#5a4a5a', '', 3.8) +
  draw(
    '0,-236 20,-230 30,-208 24,-186 10,-166 2,-156 -6,-168 -24,-186 -30,-208 -20,-230',
    beak,
    oval(-8, -218, 9, 6, '#ffffffa0') + shape('M-14 -176Q0 -186 14 -176L4 -150L-4 -150Z', '#6a5060'),
  ) +
  eachSide((side) => oval(side * 9, -226, 2.8, 2.2, ink));
/**
 * The gesture stretches it to 1.2 from its pivot at y -296, so the foot stays in place while the
 * tip, 72 above it, rises to about 86. At depth 1 its roots are hidden behind the head.
 */
const crest =
  draw('10,-296 20,-330 50,-352 46,-324 62,-326 48,-300 34,-288', blue) +
  draw('-26,-292 -34,-330 -14,-368 2,-340 20,-366 26,-330 18,-292', yellow, line('M-8 -300L-12 -346M8 -300L14 -344', '#c8800c90', 4));
/**
 * The outline is uneven on purpose of the tilt, so it is given in full. The crest sticks out above
 * it, since the crown of the hat ends at y -322 and the crest reaches -368.
 */
const hat =
  draw(
    '-86,-268 -94,-292 -64,-316 -8,-322 50,-316 84,-296 88,-272 50,-284 0,-290 -46,-284',
    '#3a5ad0',
    line('M-90 -280Q0 -310 90 -282', gold, 8),
  ) + bead(-56, -300, 9, '#ff5a4a', ink);

/** The parrot who brings the news. */
export default hero({
  eyes: eyesOf({ at: [0, -230], apart: 41, r: 13.5, ink, iris: '#e08a1a' }),
  limbs: {
    tail: { at: [10, -34], drawing: tail, depth: -4, sway: 3, lag: 0.4 },
    feet: { at: [0, 0], drawing: feet, depth: -2 },
    trunk: { at: [0, 0], drawing: body },
    armLeft: { at: [-58, -146], drawing: armLeft, depth: 1, sway: 4, lag: 0.3 },
    armRight: { at: [58, -144], drawing: armRight, depth: 9, sway: 2, lag: 0.7 },
    trumpet: { on: 'armRight', at: [134, -176], drawing: turned(trumpet, 0, [0, 0], [0, 14]), depth: 8 },
    flag: { on: 'trumpet', at: [137, -200], drawing: turned(flag, 0, [0, 0], [0, 14]), depth: 8, sway: 5, lag: 0.4 },
    head: { at: [0, -166], drawing: head, depth: 2 },
    bill: { on: 'head', at: [0, -220], drawing: bill, depth: 6 },
    crest: { on: 'head', at: [0, -296], drawing: crest, depth: 1, sway: 3, lag: 0.4 },
    hat: { on: 'head', at: [0, -290], drawing: hat, depth: 7 },
  },
  looks: [[1.9], [3.6], [4.7, 6.2]],
  gesture: {
    bones: {
      trumpet: {
        x: ease(4.3, 0, 4.7, -64, 6.1, -64, 6.5, 0),
        y: ease(4.3, 0, 4.7, -8, 6.1, -8, 6.5, 0),
        angle: ease(4.3, 0, 4.7, 14, 4.9, 10, 5.1, 15, 5.3, 10, 5.5, 15, 5.7, 10, 6.1, 14, 6.5, 0),
      },
      armRight: { angle: ease(4.3, 0, 4.7, -14, 6.1, -14, 6.5, 0) },
      armLeft: { angle: ease(4.3, 0, 4.7, -30, 6.1, -26, 6.5, 0) },
      crest: { scaleY: ease(4.4, 1, 4.7, 1.2, 6.1, 1.2, 6.4, 1) },
    },
  },
});
