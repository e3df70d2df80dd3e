/*
 * Draws a weaver girl on a cloud with a magpie at her raised hand, and gives her an idle gesture
 * and two attacks. Each drawing is a string in the coordinates of the whole figure, and `hero`
 * turns it around the joint given in `limbs`. The magpie hangs on the right arm and its wing on
 * the magpie, so a movement of the arm carries both along. The animations address the bones by the
 * names in `limbs`.
 */
import { eachSide, line, oval, smooth } from '#art/draw';
import { eyesOf, laugh } from '#art/heroes/face';
import { alsoNamed, calm, hero, look } from '#art/heroes/hero';
import { face, hand, openHand } from '#art/heroes/person';
import { band, bead, pieces, ribbon, trim } from '#art/heroes/piece';
import { both, ease, sharp, together, wave } from '#art/skeletons/motion';
import { at, symmetric } from '#art/skeletons/points';

const ink = '#4a1838';
/**
 * The names take their colours by position, so a new colour must be added at the same place in
 * both lists.
 */
const [skin, hair, rose, white, gold, teal, crow] = ['#ffdac0', '#8a4a34', '#ff7aa8', '#fff8f4', '#ffc94a', '#4fd0c0', '#3a4a8a'];
const draw = pieces(ink);

const cloud = draw(
  '-126,4 -138,-22 -112,-42 -84,-36 -62,-58 -20,-54 0,-64 24,-54 64,-60 86,-36 116,-42 140,-20 126,6 92,14 62,8 30,18 -8,10 -44,18 -80,8 -104,14',
  '#fff0f8',
  line('M-116 -14Q-100 -30 -82 -16M-40 -20Q-20 -40 2 -22M66 -14Q84 -32 104 -16', '#f0b0d0', 5),
);

/**
 * `eachSide` calls the function once for each side, and `at` mirrors the points with `side`, so
 * only the right half is written out.
 */
const shawl = eachSide((side) => ribbon(at(0, 0, '24,-166 80,-170 124,-136 118,-92 90,-72 106,-40 146,-48', side), teal, 13, ink));

/**
 * Later pieces cover earlier ones: the bodice reaches down to -106 and hides the tops of the skirt
 * at -130 and of the white panels at -124. The teal lines on the panels are path strings that do
 * not pass through `at`, so both sides are written by hand.
 */
const gown =
  draw(
    symmetric('0,-130 -36,-126 -52,-84 -78,-36 -88,-14 -56,-8 -28,-14 0,-6'),
    rose,
    line('M-100 -24Q-40 4 0 -10Q40 4 100 -24', white, 6) + line('M-24 -110Q-38 -56 -42 0M24 -110Q38 -56 42 0M0 -110L0 0', '#c02a6a60', 4),
  ) +
  eachSide((side) =>
    draw(
      at(0, 0, '2,-124 18,-122 30,-78 26,-50 12,-58 4,-46', side),
      white,
      line(side > 0 ? 'M4 -56L28 -62' : 'M-4 -56L-28 -62', teal, 5),
      3.8,
    ),
  ) +
  draw(
    symmetric('0,-186 -22,-184 -48,-166 -44,-134 -36,-112 0,-106'),
    white,
    line('M-26 -190L12 -128', rose, 12) + line('M26 -190L-12 -128', rose, 12) + band(60, -132, 20, teal, ink, 16),
  ) +
  bead(0, -113, 9, gold, ink);

/**
 * The hand is drawn first so that the sleeve covers the wrist, and the trim comes last, on the
 * sleeve's edge. The hand's place, 122,-188, is close to the magpie's joint at 120,-186, so the
 * two should be moved together.
 */
const armRight =
  hand([122, -188], skin, ink) +
  draw('44,-170 72,-164 96,-178 116,-188 136,-168 144,-122 124,-98 94,-106 66,-120 48,-130', white) +
  trim('M102 -184Q134 -168 140 -122Q136 -106 122 -100', rose, 7, ink);
/**
 * Not a mirror image of the other arm: this hand hangs open and low, and has its own outline.
 */
const armLeft =
  openHand([-100, -58], skin, ink, -1, 168) +
  draw('-44,-170 -66,-162 -88,-142 -104,-124 -112,-86 -92,-66 -70,-82 -52,-118', white) +
  trim('M-94 -136Q-116 -112 -110 -80Q-102 -68 -90 -68', rose, 7, ink);

/** One of the magpies that build the weaver girl's bridge. */
const magpie =
  draw('138,-206 168,-196 190,-176 186,-168 160,-178 134,-192', crow, line('M140 -198L184 -174', '#9ac0ff', 3), 3.8) +
  draw('96,-216 104,-232 120,-236 140,-226 150,-208 140,-192 120,-190 104,-200', white, '', 3.8) +
  draw('92,-226 98,-244 114,-250 128,-242 132,-226 122,-216 104,-214', crow, '', 3.8) +
  draw('92,-234 74,-228 92,-222', gold, '', 3.4) +
  oval(107, -234, 5.6, 6, ink) +
  oval(105, -236, 2.2, 2.4, '#fff') +
  line('M116 -192L116 -182M126 -192L126 -182', ink, 4);
/**
 * Kept apart from the magpie's body so that it can flap. Its joint at 120,-214 lies at the front
 * end of this outline.
 */
const birdWing = draw('118,-218 140,-222 164,-206 172,-190 150,-194 128,-202', '#5a8af0', line('M130 -212L160 -198', '#fff', 4), 3.8);

/**
 * Hangs on the head but has depth -3, so it turns with the head and still lies behind the gown.
 */
const mane = draw(
  symmetric('0,-320 -60,-310 -92,-262 -88,-200 -94,-150 -82,-112 -62,-124 -46,-150 0,-150'),
  hair,
  eachSide((side) => line(smooth(at(0, 0, '78,-220 82,-170 76,-124', side), false), '#5a2418', 4)),
);
const loops = eachSide((side) => ribbon(at(0, 0, '36,-306 28,-350 50,-384 84,-376 92,-340 62,-304', side), hair, 20, ink, true));
/**
 * Five petals stand 9 from the centre, and 1.257 is about a fifth of a full turn in radians. For
 * 60,-296 the first petal is straight above at 60,-305, and the second at about 68.6,-298.8. The
 * golden centre is drawn last and covers their inner ends.
 */
const flower = (x: number, y: number) =>
  [0, 1, 2, 3, 4].map((i) => bead(x + Math.sin(i * 1.257) * 9, y - Math.cos(i * 1.257) * 9, 6.4, '#ff9ac4', ink)).join('') +
  oval(x, y, 5.4, 5.4, gold);
/**
 * The outline runs over the top of the head and back along the forehead, which leaves the face
 * open. The flowers and the hair ornament belong to the same drawing and therefore move with the
 * fringe.
 */
const fringe =
  draw(
    '-78,-198 -90,-250 -64,-302 0,-322 64,-302 90,-250 78,-198 68,-232 44,-262 20,-268 0,-284 -20,-268 -44,-262 -68,-232',
    hair,
    line('M-72 -262Q-42 -302 0 -306Q42 -302 72 -262', '#d89a7ac0', 6),
  ) +
  flower(-56, -300) +
  flower(60, -296) +
  draw('-20,-318 0,-330 20,-318 14,-302 0,-308 -14,-302', gold, '', 3.6) +
  bead(0, -316, 6, teal, ink);

/**
 * In the gesture, `whole` swings by 6 around a middle of 6, so it moves between 0 and 12 and does
 * not sink below its resting place. The magpie's hop and the strokes of its wing both run from 4.4
 * to 6 and must be shifted together.
 */
const weaver = hero({
  eyes: eyesOf({ at: [0, -222], apart: 32, r: 14.5, ink, iris: '#c0582a', lashes: true, brow: 4, stern: -2, browColour: hair }),
  limbs: {
    cloud: { on: 'whole', at: [0, 0], drawing: cloud, depth: -7 },
    shawl: { at: [0, -160], drawing: shawl, depth: -5 },
    gown: { at: [0, 0], drawing: gown },
    armLeft: { at: [-48, -158], drawing: armLeft, depth: 1, sway: 3, lag: 0.3 },
    armRight: { at: [48, -158], drawing: armRight, depth: 1, sway: 2, lag: 0.7 },
    magpie: { on: 'armRight', at: [120, -186], drawing: magpie, depth: 2 },
    birdWing: { on: 'magpie', at: [120, -214], drawing: birdWing, depth: 2 },
    head: { at: [0, -166], drawing: face(skin, ink) + laugh(0, -187, 9, 8, ink), depth: 3 },
    mane: { on: 'head', at: [0, -280], drawing: mane, depth: -3, sway: 1 },
    loops: { on: 'head', at: [0, -304], drawing: loops, depth: -2, sway: 0.8, lag: 0.4 },
    fringe: { on: 'head', at: [0, -290], drawing: fringe, depth: 6 },
  },
  looks: [[1.9], [3.6], [4.8, 6.2]],
  gesture: {
    bones: {
      cloud: { x: wave(calm, 5), scaleX: wave(calm, 0.025, { beats: 2, middle: 1 }) },
      whole: { y: wave(calm, 6, { beats: 2, middle: 6 }) },
      shawl: { scaleX: wave(calm, 0.05, { beats: 2, middle: 1 }), angle: wave(calm, 1.6, { lag: 0.3 }) },
      magpie: { y: ease(4.4, 0, 4.7, 26, 5.1, 20, 5.5, 28, 6, 0), angle: ease(2.4, 0, 2.6, 8, 2.9, 0, 4.4, 0, 4.7, -8, 6, 0) },
      birdWing: { angle: ease(4.4, 0, 4.55, 70, 4.7, -20, 4.85, 70, 5, -20, 5.15, 70, 5.3, -20, 5.45, 70, 5.6, -20, 5.8, 50, 6, 0) },
    },
  },
  // In both attacks the length given to `breathe` and `look` is also the last time of the body's
  // keys, 1.5 or 3.15, so a new length has to be changed in all of them. The magpie is drawn
  // facing left. `scaleX` turns it round after its farthest point, at 0.88 or 1.7, and back again
  // when it is home. The wing's wave of 45 around 25 covers -20 to 70, the same range as in the
  // gesture. The movements end at 0 or 1, the resting values.
  own: (breathe) => ({
    // The usual attack: the weaver girl lets her magpie fly, and it dives at the fish.
    accack1: together(together(breathe(1.5, 1), look(1.5, [[0.5, 1.2]])), {
      bones: {
        whole: { angle: ease(0, 0, 0.28, 7, 0.5, -9, 0.9, -5, 1.5, 0), y: ease(0, 0, 0.28, -10, 0.5, 18, 1.5, 0) },
        armRight: { angle: ease(0, 0, 0.28, 30, 0.48, -30, 1, -22, 1.5, 0) },
        armLeft: { angle: ease(0, 0, 0.28, -16, 0.55, 14, 1.5, 0) },
        magpie: {
          x: ease(0.34, 0, 0.6, -150, 0.88, -430, 1.14, -250, 1.42, 0),
          y: ease(0.34, 0, 0.6, 70, 0.88, -130, 1.14, -60, 1.42, 0),
          angle: ease(0.34, 0, 0.6, 10, 0.75, 36, 0.88, 0, 1.14, 24, 1.42, 0),
          scaleX: sharp(0, 1, 0.88, 1, 0.92, -1, 1.4, -1, 1.44, 1),
        },
        birdWing: { angle: wave(1.5, 45, { beats: 7, middle: 25 }) },
        shawl: { scaleX: ease(0, 1, 0.28, 0.9, 0.55, 1.16, 1.5, 1) },
      },
    }),
    // The great attack: the weaver girl rises on her cloud, gathers her magic, and throws it over the whole sea.
    accack2: together(together(breathe(3.15, 1), look(3.15, [[1.4, 2.8]])), {
      bones: {
        whole: {
          y: ease(0, 0, 0.9, 56, 1.3, 66, 1.55, 20, 2.4, 26, 3.15, 0),
          angle: ease(0, 0, 0.5, -5, 1, 5, 1.3, 0, 1.55, -6, 3.15, 0),
          ...both(ease(0, 1, 1.3, 0.94, 1.6, 1.16, 2.6, 1.1, 3.15, 1)),
        },
        armRight: { angle: ease(0, 0, 0.9, 58, 1.3, 64, 1.55, -26, 2.5, -20, 3.15, 0) },
        armLeft: { angle: ease(0, 0, 0.9, -58, 1.3, -64, 1.55, 26, 2.5, 20, 3.15, 0) },
        magpie: {
          x: ease(0.6, 0, 1.2, -130, 1.6, -420, 2.3, -300, 2.9, 0),
          y: ease(0.6, 0, 1.2, 130, 1.6, -60, 2.3, 60, 2.9, 0),
          scaleX: sharp(0, 1, 1.7, 1, 1.76, -1, 2.88, -1, 2.92, 1),
        },
        birdWing: { angle: wave(3.15, 45, { beats: 14, middle: 25 }) },
        shawl: { scaleX: ease(0, 1, 1.3, 0.84, 1.6, 1.34, 2.6, 1.2, 3.15, 1) },
        cloud: both(ease(0, 1, 1.3, 0.92, 1.6, 1.2, 3.15, 1)),
      },
    }),
  }),
});

/** The weaver girl of the legend, who crosses the sky once a year. */
export default alsoNamed(weaver, { animation: 'idle' });
