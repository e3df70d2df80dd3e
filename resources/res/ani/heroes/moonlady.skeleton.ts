/*
 * Draws a lady before a full moon with a rabbit in her arms, and animates the two together. The
 * parts are markup strings built once, then stacked by depth: light and moon at the back, the
 * rabbit at 2, and her arms at 3 so that they hold it from in front. The ears hang on the rabbit
 * and follow its jump, whereas the moon is a limb of its own and does not follow her head.
 * Drawings count y downwards, but the motion tracks count it upwards.
 */
import { ball, eachSide, line, lines, oval, smooth } from '#art/draw';
import { eyesOf, smile } from '#art/heroes/face';
import { alsoNamed, calm, halo, hero, look } from '#art/heroes/hero';
import { face, hand } from '#art/heroes/person';
import { band, bead, pieces, ribbon, trim, turned } from '#art/heroes/piece';
import { both, ease, together, wave } from '#art/skeletons/motion';
import { at, symmetric } from '#art/skeletons/points';

const ink = '#2a1a54';
const [skin, hair, robe, sash, gold, white] = ['#ffdcc4', '#4a3470', '#fff8ff', '#b48af4', '#ffc94a', '#fdfbff'];
const draw = pieces(ink);

/**
 * The ink disc of 138 shows 5 units around the disc of 133 as a rim. Each crater is a dark oval
 * under a smaller light one shifted right and down, which leaves a shadow on the upper left: a
 * radius of 18 gives 18 by 16.56 below and 14.76 by 13.32 above. The zero defaults only serve the
 * type checker, since each row holds three numbers.
 */
const moon =
  oval(0, -236, 138, 138, ink) +
  oval(0, -236, 133, 133, ball('#fffef0', '#fff2b8 55%', '#ffce6a')) +
  [
    [-88, -290, 18],
    [-104, -222, 11],
    [92, -298, 14],
    [108, -236, 19],
    [74, -142, 12],
    [-78, -158, 15],
  ]
    .map(([x = 0, y = 0, r = 0]) => oval(x, y, r, r * 0.92, '#f0b85080') + oval(x + 2, y + 2.4, r * 0.82, r * 0.74, '#ffdf90'))
    .join('');

/** A long scarf that floats around her. */
const scarf = eachSide((side) => ribbon(at(0, 0, '30,-160 92,-150 138,-112 124,-62 96,-42 112,-8 158,-10', side), '#ffa8d8', 14, ink));

/**
 * Skirt, front panel and bodice are painted in that order, each covering the upper edge of the one
 * before. On the bodice the second collar stroke crosses over the first, and the sash band follows
 * so that it lies across both.
 */
const gown =
  draw(
    symmetric('0,-130 -36,-126 -50,-86 -80,-34 -98,0 -60,8 -28,4 0,10'),
    sash,
    line('M-110 -8Q-40 18 0 6Q40 18 110 -8', gold, 7) +
      line('M-24 -110Q-40 -50 -46 10M24 -110Q40 -50 46 10', '#6a3ac070', 4) +
      eachSide((side) => line(`M${side * 58} -24Q${side * 58} -36 ${side * 68} -36Q${side * 76} -34 ${side * 74} -26`, '#fff0ff', 4)),
  ) +
  draw(symmetric('0,-124 -32,-124 -46,-66 -34,-20 0,-8'), robe, line('M-40 -34Q0 4 40 -34', gold, 5)) +
  draw(
    symmetric('0,-186 -22,-184 -48,-166 -44,-134 -36,-112 0,-106'),
    robe,
    line('M-26 -190L12 -128', sash, 12) + line('M26 -190L-12 -128', sash, 12) + band(60, -132, 20, '#ff8ac4', ink, 16),
  );

/**
 * The hand goes down first so that the sleeve hides its wrist. For the cloud marks only the centre
 * is mirrored, not the shape: with x of 74 the stroke starts at 65 on the right and at -83 on the
 * left, so the clouds curl the same way on both sleeves. The closing trim retraces the sleeve's
 * lower edge and must be changed along with the outline.
 */
const arm = (side: number) =>
  hand([side * 24, -62], skin, ink, -side) +
  draw(
    at(0, 0, '44,-170 70,-162 92,-126 106,-70 98,-26 74,-16 46,-34 24,-50 30,-76 52,-92', side),
    robe,
    [
      [74, -112],
      [86, -72],
      [62, -60],
    ]
      .map(([x = 0, y = 0]) =>
        line(
          `M${side * x - 9} ${y + 5}Q${side * x - 9} ${y - 7} ${side * x + 2} ${y - 7}Q${side * x + 12} ${y - 5} ${side * x + 8} ${y + 4}`,
          '#c8a4f4',
          4,
        ),
      )
      .join(''),
  ) +
  trim(smooth(at(0, 0, '30,-76 30,-50 52,-30 78,-16 98,-26', side), false), sash, 7, ink);

/** The moon rabbit, which she carries. */
const rabbit =
  draw(symmetric('0,-124 -24,-120 -38,-96 -36,-68 -18,-54 0,-52'), white) +
  draw(symmetric('0,-164 -24,-160 -36,-138 -32,-118 -14,-108 0,-106'), white) +
  eachSide(
    (side) => oval(side * 14, -134, 5.6, 7, ink) + oval(side * 14 - 1.8, -137, 2, 2.4, '#fff') + oval(side * 23, -124, 5, 3.4, '#ff8ab080'),
  ) +
  oval(0, -126, 4, 3, '#ff7a9a') +
  line('M0 -123L0 -119M-6 -117Q-3 -114 0 -118Q3 -114 6 -117', ink, 2.8);
/**
 * Rabbit and ears are drawn 34 units higher than they are shown; the limbs below shift them all by
 * the same 34. An ear's foot at -156 thus lands at -122, next to its joint at -124. Change the
 * shift in one place and the ears come away from the head.
 */
const ear = (side: number) =>
  draw(
    at(0, 0, '6,-156 4,-182 12,-204 24,-204 28,-184 20,-156', side),
    white,
    line(side > 0 ? 'M14 -162L17 -192' : 'M-14 -162L-17 -192', '#ffa8c0', 7),
    3.8,
  );

const mane = draw(symmetric('0,-322 -60,-312 -94,-262 -90,-190 -82,-130 -60,-112 -40,-150 0,-150'), hair);
const buns =
  eachSide(
    (side) =>
      draw(at(0, 0, '14,-306 12,-350 34,-384 66,-384 82,-356 72,-322 52,-300', side), hair) +
      draw(at(0, 0, '30,-318 32,-344 44,-360 58,-358 62,-342 52,-322', side), '#fff2b8', '', 3.6),
  ) + draw('-20,-318 -26,-352 0,-378 26,-352 20,-318', hair);
/**
 * The outline runs over the top of the head and back along the hairline, which leaves the face
 * open. Each hanging ornament strokes one path twice, ink at 6 and then gold at 2.6, so 1.7 of ink
 * remains on either side.
 */
const fringe =
  draw(
    '-78,-196 -88,-250 -64,-302 0,-322 64,-302 88,-250 78,-196 70,-226 60,-252 34,-276 0,-290 -34,-276 -60,-252 -70,-226',
    hair,
    line('M-70 -262Q-42 -300 0 -306Q42 -300 70 -262', '#a88ae0b0', 6),
  ) +
  draw('-26,-322 0,-306 26,-322 30,-342 22,-330 0,-320 -22,-330 -30,-342', gold, '', 3.8) +
  bead(0, -300, 6, '#ff8ac4', ink) +
  eachSide((side) => lines(`M${side * 58} -296L${side * 64} -270`, [ink, 6], [gold, 2.6]) + bead(side * 65, -264, 5, '#ff8ac4', ink));

/**
 * The light starts with alpha 0, set after the spread so that it wins over whatever halo supplies;
 * only the alpha track in the special animation makes it visible. In the gesture the scarf's width
 * waves around a middle of 1, its resting scale. The left ear twitches alone at 2.6, and both move
 * from about 4.5 as the rabbit bobs.
 */
const lady = hero({
  eyes: eyesOf({ at: [0, -222], apart: 32, r: 14.5, ink, iris: '#8a4ae0', lashes: true, brow: 4, stern: -2, browColour: hair }),
  limbs: {
    light: {
      ...halo([0, -236], 280, '#ffe4c0'),
      alpha: 0,
      depth: -10,
    },
    moon: { at: [0, -236], drawing: moon, depth: -9 },
    scarf: { at: [0, -160], drawing: scarf, depth: -5 },
    gown: { at: [0, 0], drawing: gown },
    rabbit: { at: [0, -26], drawing: turned(rabbit, 0, [0, 0], [0, 34]), depth: 2 },
    earLeft: { on: 'rabbit', at: [-12, -124], drawing: turned(ear(-1), 0, [0, 0], [0, 34]), depth: 1, sway: 2.4 },
    earRight: { on: 'rabbit', at: [12, -124], drawing: turned(ear(1), 0, [0, 0], [0, 34]), depth: 1, sway: -2.4 },
    armLeft: { at: [-48, -158], drawing: arm(-1), depth: 3, sway: 1 },
    armRight: { at: [48, -158], drawing: arm(1), depth: 3, sway: -1 },
    head: { at: [0, -166], drawing: face(skin, ink) + smile(0, -187, 10, 4, ink), depth: 1 },
    mane: { on: 'head', at: [0, -280], drawing: mane, depth: -3 },
    buns: { on: 'head', at: [0, -310], drawing: buns, depth: -2 },
    fringe: { on: 'head', at: [0, -290], drawing: fringe, depth: 6 },
  },
  looks: [[1.9], [3.6], [4.7, 6.2]],
  gesture: {
    bones: {
      scarf: { scaleX: wave(calm, 0.05, { beats: 2, middle: 1 }), angle: wave(calm, 1.5, { lag: 0.3 }) },
      earLeft: { angle: ease(2.6, 0, 2.72, 16, 2.86, -4, 3, 0, 4.4, 0, 4.55, 22, 4.7, 0, 4.85, 20, 5.1, 0) },
      earRight: { angle: ease(4.5, 0, 4.65, -22, 4.8, 0, 4.95, -20, 5.2, 0) },
      rabbit: { y: ease(4.4, 0, 4.6, 6, 4.8, 0, 5, 5, 5.2, 0) },
      head: { angle: ease(0, 0, 4.4, 0, 4.9, -5, 5.9, -5, 6.5, 0) },
    },
  },
  // The arms open before the leap, at 0.7, and close by 3.5, after the landing at 3.3. The rabbit
  // crouches to 0.86 at 0.9, travels to 132 sideways and 206 up, then dips by 8 on landing. The
  // light's size starts at 0.6 and ends at 0.7, a difference nobody sees because its alpha is 0 up
  // to 1 and again from 4.
  own: (breathe) => ({
    // The rabbit jumps over the moon, and moonlight falls on the fish.
    animation: together(together(breathe(5, 2), look(5, [[0.5], [1.3, 3.6]])), {
      bones: {
        rabbit: {
          x: ease(0.9, 0, 1.5, 132, 2.7, 132, 3.3, 0),
          y: ease(0.6, 0, 0.9, -8, 1.5, 178, 2.1, 206, 2.7, 178, 3.3, 0, 3.45, -8, 3.6, 0),
          angle: ease(0.9, 0, 1.5, -12, 2.1, 10, 2.7, -10, 3.3, 0),
          scaleY: ease(0.6, 1, 0.9, 0.86, 1.1, 1.1, 1.5, 1),
        },
        armLeft: { angle: ease(0.7, 0, 1.1, -34, 3.1, -34, 3.5, 0) },
        armRight: { angle: ease(0.7, 0, 1.1, 34, 3.1, 34, 3.5, 0) },
        moon: both(ease(1, 1, 1.7, 1.16, 3, 1.16, 3.8, 1)),
        light: both(ease(1, 0.6, 1.8, 1.15, 2.4, 1, 3, 1.15, 4, 0.7)),
      },
      slots: { light: { alpha: ease(1, 0, 1.6, 1, 3, 1, 4, 0) } },
    }),
  }),
});

/** The moon lady and her rabbit. */
export default alsoNamed(lady, { daiji: 'idle' });
