/*
 * Draws a small kraken in a cracked egg and gives it its movements. One arm drawing goes to `arms`
 * with six placements, and the limbs that come back are joined with the head, the two egg halves
 * and the lights into one figure for `creature`. Lights and growth keys address arm sections by
 * the arm's name in `reach` plus a number, so these names must match what `arms` produces.
 */
import { ball, clipped, dots, edge, glow, line, oval, pointsOf, polygon, shape, slant, smooth, tube } from '#art/draw';
import { type Arm, arms } from '#art/skeletons/arms';
import { creature } from '#art/skeletons/creature';
import { cut } from '#art/skeletons/cut';
import { eyes } from '#art/skeletons/faces';
import { figure, type Limb } from '#art/skeletons/figure';
import { ease, sized, together, wave } from '#art/skeletons/motion';
import { moulded } from '#art/skeletons/moulded';
import { symmetric } from '#art/skeletons/points';
import { spin } from '#art/skeletons/spin';

const ink = '#1d0b4a';
const width = 3.8;
const skin = slant('#d9a8ff', '#8a3ff0 42%', '#3a14a0');
const lime = '#c8ff5a';
const piece = moulded({ ink, width, rim: '#7affe890' });
const egg = moulded({ ink: '#4a2a1a', width, rim: '#ffc27a90' });

const along = '21,0,4 18,0,12 10,0,18 -4,0,21 -16,0,20 -46,0,17 -76,0,13 -104,0,9 -126,0,5 -134,0,3';
const arm = smooth(tube(along));
const places = pointsOf('-8,11 -23,11 -38,10 -53,9 -67,8 -80,7 -93,6 -106,5');
/**
 * The radii shrink with the index to follow the tapering arm: the outer disc goes from 7.4 by 6.6
 * to 3.55 by 3.1 at the eighth place. A thirteenth place would bring the inner height to zero.
 */
const suckers = places.map(
  ([x, y], i) =>
    oval(x, y, 7.4 - i * 0.55, 6.6 - i * 0.5, '#1a6a5a') +
    oval(x, y - 0.6, 5.6 - i * 0.45, 4.8 - i * 0.4, ball('#fbffe0', `${lime} 55%`, '#4fd08a')),
);
/**
 * The outline goes down first at double width; the skin then covers its inner half and leaves 3.8
 * visible outside.
 */
const drawing =
  line(arm, ink, width * 2) +
  shape(arm, skin) +
  clipped(arm, dots('-6,-9 -28,-11 -50,-8 -72,-8 -92,-5', '#7affe8a0', 6)) +
  edge(arm, 'above', width * 1.3, '#ffffff90') +
  clipped(arm, suckers.join(''));
const left = { on: 'whole' };
const right = { on: 'whole', mirrored: true };
/**
 * The right arms reflect the left ones across x = 0: the x of `at` changes sign and the angle
 * becomes 180 minus the left one, so -36 gives 216 and 50 gives 130. Change both arms of a pair
 * together.
 */
const reach = {
  backLeft: { ...left, at: [-56, 34], angle: -36, curl: [-2, -12, -20] },
  backRight: { ...right, at: [56, 34], angle: 216, curl: [-2, -12, -20] },
  sideLeft: { ...left, at: [-62, 40], angle: 6, depth: 6, curl: [10, 2, -16, -20] },
  sideRight: { ...right, at: [62, 40], angle: 174, depth: 6, curl: [10, 2, -16, -20] },
  nearLeft: { ...left, at: [-30, 50], angle: 50, depth: 7, curl: [9, 0, -16, -18] },
  nearRight: { ...right, at: [30, 50], angle: 130, depth: 7, curl: [9, 0, -16, -18] },
} satisfies Record<string, Arm>;
const { limbs, swing } = arms({ drawing, along, ink, joints: [0, 16, 31, 46, 60, 74, 87, 100, 112] }, reach);

/** Lights between the suckers. */
const lights: Record<string, Limb> = {};
for (const name of Object.keys(reach)) {
  for (const section of [1, 4, 7]) {
    // Only the first light carries a picture; the other 17 borrow it through the fixed name
    // `backLeftLight1`. So `backLeft` must stay the first key of `reach`, and 1 the first section.
    const first = Object.keys(lights).length === 0;
    lights[`${name}Light${section}`] = {
      on: `${name}${section}`,
      at: -6,
      ...(first ? { picture: cut(oval(0, 8, 30, 26, glow(`${lime}`, `#7aff5a80 40%`, `#4fff8a00`))) } : { like: 'backLeftLight1' }),
      depth: 20,
    };
  }
}

const head = piece(
  symmetric('0,-128 -34,-122 -66,-98 -82,-58 -80,-18 -66,14 -48,40 0,50'),
  skin,
  dots('-58,-72 -64,-44 60,-76 66,-48 -44,-92', '#7affe8b0', 11) + shape(smooth(symmetric('0,6 -40,12 -52,40 0,60')), '#e8c0ff80'),
);
const fin = piece(
  '-58,-66 -84,-92 -112,-102 -128,-92 -122,-74 -132,-60 -122,-44 -124,-30 -104,-22 -76,-24',
  slant('#ff9af0', '#c040e8 50%', '#5a14a8'),
  line('M-74 -56L-114 -86M-74 -48L-120 -58M-74 -40L-112 -32', `${ink}60`, 3),
);
/**
 * Corners of the jagged edge appear twice in a row, unlike the single points of the round top.
 * Keep both entries equal when moving one.
 */
const cap = egg(
  '-64,-84 -50,-122 -24,-146 4,-152 34,-142 56,-118 66,-86 66,-86 48,-98 48,-98 34,-80 34,-80 16,-98 16,-98 -2,-78 -2,-78 -20,-96 -20,-96 -38,-78 -38,-78 -50,-94 -50,-94',
  slant('#ffffff', '#fff0d0 50%', '#e0a878'),
  dots('-30,-118 8,-134 36,-112 -4,-108', '#3fc8b0', 15) + dots('-44,-100 22,-118', '#ff9a5a', 8),
);
const nest = egg(
  '-92,36 -92,36 -74,20 -74,20 -58,42 -58,42 -38,22 -38,22 -18,44 -18,44 2,24 2,24 22,44 22,44 42,22 42,22 60,42 60,42 76,20 76,20 92,36 92,36 88,76 62,108 24,124 0,126 -24,124 -62,108 -88,76',
  slant('#ffffff', '#fff0d0 45%', '#e0a878'),
  dots('-58,66 -20,92 30,76 62,64 4,112', '#3fc8b0', 20) + dots('-36,70 48,96 -62,92 6,70', '#ff9a5a', 11),
);

const look = { ink, iris: '#7affc8', skin: '#6a2fd0' };
/**
 * The x positions -32 and 34 are repeated in the `turn` movement, so change them in both places.
 */
const [leftEye, rightEye] = [eyes(-32, -42, 24, look), eyes(34, -42, 24, look)];

/**
 * Larger depths lie in front: the nest at 5 hides the lower part of the head at 2, while the near
 * arms at 7 hang over its rim.
 */
const parts = figure({
  root: { at: [0, 0] },
  whole: { on: 'root', at: [0, 0] },
  ...limbs,
  head: { on: 'whole', at: [0, 40], drawing: head, depth: 2 },
  finLeft: { on: 'head', at: [-70, -50], drawing: fin, depth: 1.5 },
  finRight: { on: 'head', at: [70, -50], like: 'finLeft', mirrored: true, angle: 180, depth: 1.5 },
  eye: { on: 'head', at: leftEye.joint, ...leftEye, depth: 3 },
  eyeRight: { on: 'head', at: rightEye.joint, ...rightEye, depth: 3 },
  mouth: {
    on: 'head',
    at: [0, 0],
    drawing:
      shape(smooth('-20,-8 0,-3 20,-8 14,12 0,18 -14,12'), '#5a0f3a') +
      oval(0, 12, 9, 5, '#ff7aa0') +
      line(smooth('-20,-8 0,-3 20,-8 14,12 0,18 -14,12'), ink, 4) +
      shape(polygon('-12,-6 -3,-5 -7,4'), '#fff') +
      oval(-54, -12, 12, 7, '#ff7ad080') +
      oval(56, -12, 12, 7, '#ff7ad080'),
    depth: 3,
  },
  cap: { on: 'whole', at: [0, -90], drawing: cap, depth: 4 },
  nest: { on: 'whole', at: [0, 70], drawing: nest, depth: 5 },
  ...lights,
});

/** How far the cap comes down to close the egg. */
const closed = -110;
/** The movement of all arms out of the egg or back into it. */
const grown = (...keys: number[]) => Object.fromEntries(Object.keys(reach).map((name) => [`${name}0`, sized(...keys)]));

export default creature({
  ...parts,
  beat: 1.3,
  // The body tilts at half the beat but at least once: four beats give two tilts, and one beat
  // still gives one. `strength` scales the bones but not the lights, whose alpha swings between
  // 0.25 and 0.95, each light 0.17 later than the one before.
  swim: (duration, beats, strength) => ({
    duration,
    bones: {
      ...swing(duration, 9 * strength, { beats, lag: 0.1 }),
      whole: { y: wave(duration, 10 * strength, { beats }), angle: wave(duration, 5 * strength, { beats: Math.max(1, beats / 2) }) },
      head: { y: wave(duration, 5 * strength, { beats, lag: 0.25 }), angle: wave(duration, 4 * strength, { beats, lag: 0.1 }) },
      cap: {
        y: wave(duration, 8 * strength, { beats, lag: 0.3, middle: 2 * strength }),
        angle: wave(duration, 5 * strength, { beats, lag: 0.3 }),
      },
      finLeft: { angle: wave(duration, 12 * strength, { beats: beats * 2 }) },
      finRight: { angle: wave(duration, -12 * strength, { beats: beats * 2 }) },
    },
    slots: Object.fromEntries(
      Object.keys(lights).map((name, i) => [name, { alpha: wave(duration, 0.35, { beats, lag: i * 0.17, middle: 0.6 }) }]),
    ),
  }),
  // Entry keys are fractions of its length. With an entry of 2, the egg rocks until 1.1, the arms
  // grow from 0.03 at 1 to 1.15 at 1.36 and settle at 1.6, and the cap goes from `closed` at 1 to
  // 74 above its rest at 1.4. Death uses fixed times, so `die` must exceed 1.5 to keep its last
  // angle keys in order. Both movements pair a head of 0.34 with a cap of 1.34, so that the closed
  // egg can hold the head.
  own: ({ '1': entry, turn, die }) => ({
    // An egg appears, shakes and opens.
    '1': {
      bones: {
        ...grown(entry * 0.5, 0.03, entry * 0.68, 1.15, entry * 0.8, 1),
        whole: {
          x: ease(0, -90, entry * 0.35, 0),
          y: ease(0, -40, entry * 0.35, 0, entry * 0.55, 0, entry * 0.7, 22, entry, 0),
          angle: ease(0, -70, entry * 0.3, 8, entry * 0.37, -9, entry * 0.43, 9, entry * 0.49, -9, entry * 0.55, 0),
          ...sized(0, 0.05, entry * 0.3, 1),
        },
        head: sized(entry * 0.5, 0.34, entry * 0.66, 1.12, entry * 0.8, 1),
        cap: {
          ...sized(entry * 0.5, 1.34, entry * 0.6, 1),
          y: ease(entry * 0.5, closed, entry * 0.7, 74, entry * 0.9, -4, entry, 0),
          angle: ease(entry * 0.5, 0, entry * 0.7, 26, entry * 0.9, 0),
        },
      },
    },
    turn: together(spin(turn, 86, { eye: -32, eyeRight: 34, mouth: 0 }), {
      bones: {
        ...swing(turn, 14, { beats: 2 }),
        whole: { angle: ease(0, 0, turn * 0.3, -9, turn * 0.7, 9, turn, 0), y: ease(0, 0, turn * 0.5, 34, turn, 0) },
      },
    }),
    // The krakenling hides in its egg again.
    die: {
      bones: {
        ...grown(0.4, 1, 0.7, 0.03),
        whole: {
          angle: ease(0, 0, 0.1, 12, 0.2, -12, 0.3, 8, 0.4, 0, 0.85, 0, 1.15, 24, 1.5, -20, die, 14),
          y: ease(0, 0, 0.3, 26, 0.85, 10, die, -110),
        },
        head: sized(0.45, 1, 0.72, 0.34),
        cap: { ...sized(0.6, 1, 0.8, 1.34), y: ease(0, 0, 0.4, 26, 0.6, 26, 0.8, closed), angle: ease(0, 0, 0.4, 12, 0.8, 0) },
      },
      slots: {
        still: { alpha: [[0, 0]] },
        cap: { picture: [[0, 'cap']], alpha: ease(1.3, 1, die, 0) },
        nest: { picture: [[0, 'nest']], alpha: ease(1.3, 1, die, 0) },
      },
    },
  }),
});
