/*
 * Builds a jointed octopus out of code-drawn pictures and exports it with its movements. One arm
 * drawing is made first and handed to arms, which returns the bones of eight limbs and a swing
 * function that moves them together. figure then joins those limbs with the head, the face and the
 * loot that some arms carry. The swim and turn movements address bones by the names given there,
 * so a renamed part has to be renamed in the movements too.
 */
import { ball, blend, clipped, dots, edge, line, oval, pointsOf, shape, slant, smooth, tube } from '#art/draw';
import { arms } from '#art/skeletons/arms';
import { creature } from '#art/skeletons/creature';
import { cut } from '#art/skeletons/cut';
import { eyes } from '#art/skeletons/faces';
import { figure } from '#art/skeletons/figure';
import { galleon } from '#art/skeletons/galleon';
import { ease, together, wave } from '#art/skeletons/motion';
import { moulded } from '#art/skeletons/moulded';
import { symmetric } from '#art/skeletons/points';
import { spin } from '#art/skeletons/spin';

const ink = '#4a0a24';
const width = 4;
const skin = slant('#ffc08a', '#ff5a4a 40%', '#b3123f');
const piece = moulded({ ink, width, dusk: '#b3103f' });

/**
 * The third number of each point sets the thickness, which falls from 27 at the root to 3 at the
 * tip. The same string goes to arms, so that the bones follow the drawn shape.
 */
const along = '16,0,27 -20,0,27 -60,0,24 -100,0,20 -140,0,15 -176,0,10 -204,0,5 -212,0,3';
const arm = smooth(tube(along));
/**
 * The suckers shrink towards the tip by 0.5 a step: the first has a radius of 8.4, the eleventh
 * 8.4 - 10 * 0.5 = 3.4. More than 16 points would bring the radius below zero.
 */
const suckers = pointsOf('-9,17 -28,17 -46,16 -63,14 -80,13 -97,11 -113,10 -128,9 -143,8 -158,6 -172,5').map(([x, y], i) => {
  const r = 8.4 - i * 0.5;
  return (
    oval(x, y, r, r * 0.72, ink) +
    oval(x, y - 1, r * 0.78, r * 0.5, ball('#fffbe0', '#ffd98a 60%', '#f0a04a')) +
    oval(x, y - 1, r * 0.3, r * 0.2, '#a8452a')
  );
});
/**
 * The ink goes down first at double width, because the skin then covers its inner half and leaves
 * 4 showing outside. The suckers come last, above the pale underside.
 */
const drawing =
  line(arm, ink, width * 2) +
  shape(arm, skin) +
  clipped(
    arm,
    shape(smooth('40,10 -60,9 -140,5 -214,1 -214,30 40,40'), '#ffd0a0') +
      dots('-14,-10 -44,-14 -70,-6 -98,-11 -124,-5 -148,-8', '#ffe08a90', 8),
  ) +
  edge(arm, 'above', width * 1.4, '#ffffff90') +
  clipped(arm, suckers.join(''));

const left = { on: 'whole' };
/**
 * A right arm mirrors its left partner: x changes sign and the angle becomes 180 minus the left
 * one, as with 42 and 138 for the low pair. Change both sides together.
 */
const right = { on: 'whole', mirrored: true };
const { limbs, swing } = arms(
  { drawing, along, ink, joints: [0, 19, 37, 55, 72, 89, 105, 121, 136, 151, 165, 179] },
  {
    farLeft: { ...left, at: [-44, 26], angle: -34, scale: 0.86, curl: [-4, -10, -14] },
    farRight: { ...right, at: [44, 26], angle: 214, scale: 0.86, curl: [-4, -10, -14] },
    highLeft: { ...left, at: [-52, 40], angle: 4, depth: 2, curl: [6, 2, -20, -22] },
    highRight: { ...right, at: [52, 40], angle: 176, depth: 2, curl: [6, 2, -20, -22] },
    lowLeft: { ...left, at: [-40, 54], angle: 42, depth: 3, curl: [4, -2, -18, -22] },
    lowRight: { ...right, at: [40, 54], angle: 138, depth: 3, curl: [4, -2, -18, -22] },
    nearLeft: { ...left, at: [-17, 62], angle: 74, depth: 4, curl: [6, 0, -16, -22] },
    nearRight: { ...right, at: [17, 62], angle: 106, depth: 4, curl: [6, 0, -16, -22] },
  },
);

const head =
  piece(
    symmetric('0,-176 -40,-170 -78,-144 -96,-104 -92,-64 -74,-34 -66,-10 -72,18 -64,48 -40,66 0,72'),
    skin,
    dots('-58,-118 -38,-142 -66,-92 -20,-152 60,-112 44,-138 68,-86 74,-64', '#ffe08ab0', 15) +
      dots('-48,-96 -8,-132 22,-146 52,-90', '#ffe08a90', 8),
  ) + shape(smooth('-76,-110 -60,-140 -28,-160 6,-164 -24,-148 -52,-124 -64,-98'), '#ffffffb0');
/** A golden ring that the octopus has taken from a ship. */
const ring =
  piece('-8,-27 6,-27 6,-27 10,0 5,26 5,26 -9,26 -9,26 -4,0 -8,-27', slant('#fffbd0', '#ffcf3a 45%', '#c4640f')) +
  oval(2, -4, 6, 6, ink) +
  oval(2, -4, 4, 4, '#3fe0d0');
const look = { ink, iris: '#ffc928', skin: blend('#ff5a4a', ink, 0.2) };
const [leftEye, rightEye] = [
  eyes(-30, -14, 21, { ...look, brow: '-58,-44 -10,-30' }),
  eyes(32, -14, 21, { ...look, brow: '10,-30 60,-44' }),
];

/**
 * Loot hangs on numbered arm bones, so it follows the curl of its arm. Its depth lies half a step
 * above that arm, for example 2.5 on a high arm of depth 2, which keeps it below the next pair at
 * 3.
 */
const parts = figure({
  root: { at: [0, 24] },
  whole: { on: 'root', at: [0, 24] },
  ...limbs,
  ringHigh: { on: 'highLeft3', at: -8, picture: cut(ring), depth: 2.5 },
  ringLow: { on: 'lowRight4', at: -8, like: 'ringHigh', scale: 0.94, depth: 3.5 },
  ringNear: { on: 'nearLeft6', at: -8, like: 'ringHigh', scale: 0.8, depth: 4.5 },
  ship: { on: 'highRight7', at: -4, picture: cut(galleon, [0, 22]), angle: 8, scale: 0.9, depth: 2.5 },
  head: { on: 'whole', at: [0, 40], drawing: head, depth: 5 },
  mouth: { on: 'head', at: [2, 34], drawing: line(smooth('-22,24 -12,36 4,40 20,34 30,20', false), ink, 5), depth: 6 },
  eye: { on: 'head', at: leftEye.joint, ...leftEye, depth: 6 },
  eyeRight: { on: 'head', at: rightEye.joint, ...rightEye, depth: 6 },
});

export default creature({
  ...parts,
  beat: 1.6,
  swim: (duration, beats, strength) => ({
    duration,
    bones: {
      ...swing(duration, 8 * strength, { beats }),
      whole: { y: wave(duration, 10 * strength, { beats }) },
      head: {
        scaleX: wave(duration, 0.04 * strength, { beats, middle: 1 }),
        scaleY: wave(duration, 0.05 * strength, { beats, lag: 0.5, middle: 1 }),
      },
    },
  }),
  // The numbers given to spin are the x places of the eyes and the mouth on the head, and must
  // change with them. Every ease here ends on its starting value, so the octopus leaves the turn
  // in its resting pose.
  own: ({ turn }) => ({
    // The octopus spins with its arms stretched out.
    turn: together(spin(turn, 84, { eye: -30, eyeRight: 32, mouth: 2 }), {
      bones: {
        ...swing(turn, 16, { beats: 2 }),
        whole: { angle: ease(0, 0, turn * 0.3, -9, turn * 0.7, 9, turn, 0), y: ease(0, 0, turn * 0.5, 34, turn, 0) },
        head: { scaleX: ease(0, 1, turn * 0.5, 0.94, turn, 1), scaleY: ease(0, 1, turn * 0.5, 1.08, turn, 1) },
      },
    }),
  }),
});
