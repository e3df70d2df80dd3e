/*
 * Puts together a horned beast with a mane of curls, a bell on its collar and one paw raised. Most
 * outlines are given for one side and mirrored, while the curls are computed along an arc around
 * the face. Ears, curls, brows and horn hang on the head, and their depths set the order from the
 * ears at the back to the brows and horn in front. During the gesture the raised paw waves, the
 * bell swings and the brows shift; the ears twitch earlier.
 */
import { dots, eachSide, line, oval, shape, smooth, tube } from '#art/draw';
import { eyesOf } from '#art/heroes/face';
import { hero } from '#art/heroes/hero';
import { bead, pieces, trim } from '#art/heroes/piece';
import { ease } from '#art/skeletons/motion';
import { at, symmetric } from '#art/skeletons/points';

const ink = '#28164a';
const [fur, mane, cream, gold, red] = ['#2fb4d0', '#ffa82e', '#fff2d4', '#ffc83a', '#f0402e'];
/**
 * Binds the outline colour once, so the pieces made with draw share it. Collar, beads and eyes
 * take the ink separately.
 */
const draw = pieces(ink);

/**
 * The root starts at x 60, hidden behind the trunk, so no gap opens when the tail sways around its
 * pivot at 70,-10.
 */
const tail = draw(
  '60,-20 96,-34 112,-66 100,-92 122,-88 128,-118 146,-96 166,-104 162,-74 176,-52 154,-40 140,-10 104,4 70,4',
  mane,
  line('M84 -8Q128 -20 134 -84M108 -8Q146 -30 152 -76', '#c8501490', 5),
);
/**
 * The feet are painted after the trunk and stand in front of it, each with three short lines for
 * the toes.
 */
const body =
  draw(
    symmetric('0,-170 -50,-160 -84,-110 -92,-50 -76,-4 -30,6 0,6'),
    fur,
    oval(0, -54, 46, 66, cream) + line('M-30 -84Q0 -72 30 -84M-36 -56Q0 -42 36 -56M-34 -28Q0 -14 34 -28', '#d8a86a', 4),
  ) +
  eachSide((side) =>
    draw(
      at(0, 0, '34,-26 66,-30 92,-14 94,4 78,12 40,12 28,0', side),
      fur,
      [48, 62, 76].map((x) => line(`M${side * x} 12L${side * x} 0`, ink, 3.4)).join(''),
    ),
  );
/**
 * The two poses are separate outlines, not one shape turned. The raised one shows the pads of the
 * palm, and the lowered one shows toe lines instead. The pads are a string of points outside the
 * outline, so every x in it is multiplied by the side.
 */
const paw = (side: number, up: boolean) =>
  up
    ? draw(
        at(0, 0, '50,-142 80,-146 112,-166 126,-188 152,-194 162,-174 148,-146 118,-116 82,-104 58,-108', side),
        fur,
        oval(side * 142, -174, 10, 9, '#ff9ab0') + dots(`${side * 128},-188 ${side * 144},-194 ${side * 157},-184`, '#ff9ab0', 7),
      )
    : draw(
        at(0, 0, '46,-140 74,-138 88,-104 86,-66 92,-44 80,-28 52,-28 44,-44 52,-70 48,-106', side),
        fur,
        [56, 68, 80].map((x) => line(`M${side * x} -28L${side * x} -40`, ink, 3.4)).join(''),
      );

/**
 * The limb's pivot is at y -146 and the bell's centre at -112, so it swings like a pendulum 34
 * below the pivot and takes the collar with it.
 */
const bell =
  trim('M-62 -146Q0 -112 62 -146', red, 13, ink) +
  bead(0, -112, 18, gold, ink) +
  line('M-18 -110Q0 -104 18 -110', ink, 3.6) +
  oval(0, -101, 4, 4, ink) +
  eachSide((side) => bead(side * 38, -128, 9, gold, ink));

/** Curls around the face. */
const curls = Array.from({ length: 13 }, (_, i) => {
  // Spreads the 13 curls evenly from -2.25 to 2.25 radians, with the seventh at 0. That is less
  // than a full circle, so the chin stays free. The 6 is half of the count less one; change it
  // together with the length.
  const turn = ((i - 6) / 6) * 2.25;
  // An angle of 0 points straight up, hence the sine for x and the minus before the cosine. The
  // seventh curl lands at 0,-314 and the last near 73,-180.
  const [x, y] = [Math.sin(turn) * 94, -232 - Math.cos(turn) * 82];
  // The dark disc is wider than the curl, 32 against 27, and separates it from the neighbour
  // painted before it. Each curl therefore overlaps the previous one, from left to right.
  return (
    oval(x, y, 32, 31, ink) +
    draw(
      at(x, y, '-27,0 -19,-19 0,-27 19,-19 27,0 19,19 0,27 -19,19'),
      mane,
      line(
        `M${x - 12} ${y + 8}Q${x - 14} ${y - 12} ${x + 4} ${y - 12}Q${x + 16} ${y - 8} ${x + 10} ${y + 4}Q${x + 2} ${y + 10} ${x - 2} ${y + 2}`,
        '#c8501490',
        4.4,
      ),
      2,
    )
  );
}).join('');
/**
 * Both ears are one limb with its pivot near their base at y -280, so the twitch shortens them
 * towards the head. They lie behind the curls.
 */
const ears = eachSide((side) =>
  draw(
    at(0, 0, '58,-282 84,-322 116,-332 118,-300 98,-266', side),
    fur,
    line(smooth(at(0, 0, '78,-288 104,-318', side), false), '#ff9ab0', 12),
  ),
);

/**
 * The order builds the mouth from the inside out: first the opening, then the fangs, then the
 * muzzle, whose lower edge at y -180 hides the fangs' roots at -188. Nose and whisker dots go on
 * top.
 */
const head =
  draw(symmetric('0,-306 -50,-298 -82,-258 -84,-212 -64,-172 -28,-154 0,-152'), fur) +
  eachSide((side) => draw(at(0, 0, '50,-208 70,-214 84,-204 80,-186 62,-180', side), '#ff8a9a', '', 2)) +
  draw(
    symmetric('0,-208 -30,-206 -60,-196 -60,-172 -34,-150 0,-146'),
    red,
    shape('M-60 -180Q0 -168 60 -180L60 -140L-60 -140Z', '#7a1424') + oval(0, -154, 26, 12, '#ff8a8a'),
  ) +
  eachSide((side) => draw(at(0, 0, '36,-186 50,-188 48,-168 40,-160', side), '#fffbe8', '', 3)) +
  draw(symmetric('0,-216 -22,-218 -52,-212 -60,-194 -46,-180 -20,-180 0,-186'), cream) +
  draw(symmetric('0,-232 -22,-230 -24,-214 -10,-204 0,-203'), red, oval(-8, -224, 6, 3.6, '#ffffffb0'), 3.8) +
  dots('-42,-198 -32,-192 32,-192 42,-198', '#c89a5a', 4);
const brows = eachSide((side) =>
  draw(at(0, 0, '12,-270 30,-284 50,-282 66,-296 74,-282 88,-286 82,-268 62,-260 36,-262 16,-258', side), mane, '', 3.8),
);
/**
 * Three numbers per point again give a position and a radius, here narrowing from 20 at the base
 * to 3 at the tip. The stripes are wider than the horn so that they run from edge to edge.
 */
const horn = draw(
  tube('0,-290,20 2,-322,17 10,-352,11 24,-378,3'),
  gold,
  line('M-22 -304Q0 -294 24 -306M-18 -324Q2 -314 24 -328M-8 -344Q8 -336 26 -350', '#b8640c', 4),
);

/** The tamed year beast, which now loves fireworks. */
export default hero({
  eyes: eyesOf({ at: [0, -242], apart: 37, r: 15, ink, iris: '#e0682a' }),
  limbs: {
    tail: { at: [70, -10], drawing: tail, depth: -4, sway: 6, lag: 0.3 },
    trunk: { at: [0, 0], drawing: body },
    armLeft: { at: [-58, -132], drawing: paw(-1, false), depth: 1, sway: 1 },
    armRight: { at: [58, -130], drawing: paw(1, true), depth: 2, sway: 3, lag: 0.7 },
    bell: { at: [0, -146], drawing: bell, depth: 2, sway: 2, lag: 0.4 },
    ears: { on: 'head', at: [0, -280], drawing: ears, depth: 2 },
    curls: { on: 'head', at: [0, -230], drawing: curls, depth: 3 },
    head: { at: [0, -166], drawing: head, depth: 4 },
    brows: { on: 'head', at: [0, -268], drawing: brows, depth: 6 },
    horn: { on: 'head', at: [0, -296], drawing: horn, depth: 6 },
  },
  looks: [[1.9], [3.6], [4.7, 6.2]],
  gesture: {
    bones: {
      armRight: { angle: ease(4.3, 0, 4.7, 16, 4.95, -6, 5.2, 16, 5.45, -6, 5.7, 16, 6.2, 0) },
      ears: { scaleY: ease(2.5, 1, 2.6, 0.84, 2.75, 1.06, 2.9, 1) },
      brows: { y: ease(4.4, 0, 4.7, 6, 6.1, 6, 6.4, 0) },
      bell: { angle: ease(4.3, 0, 4.6, 7, 4.9, -7, 5.2, 7, 5.5, -6, 5.8, 4, 6.2, 0) },
    },
  },
});
