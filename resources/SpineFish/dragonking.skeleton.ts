/*
 * Assembles the dragon king from ready drawings: a jointed tail, a robed body, a bearded head, a
 * staff and a pearl. The tail is built first, because it yields both the limbs for the figure and
 * the swing for the swim motion. The figure then sets how parts hang together, so a turn of the
 * chest carries the head and arms along. The pictures of closed and caught eyes are added before
 * the figure goes to the creature.
 */
import { bentDrawing } from '#art/draw';
import { arms } from '#art/skeletons/arms';
import { creature } from '#art/skeletons/creature';
import { cut } from '#art/skeletons/cut';
import { eyes } from '#art/skeletons/faces';
import { figure } from '#art/skeletons/figure';
import { ease, wave } from '#art/skeletons/motion';
import * as king from '#art/skeletons/palace/dragonKing';
import { upright } from '#art/skeletons/upright';

const { ink } = king;
/** Moves a drawing to the neck, because his head is drawn around it. */
const moved = (drawing: string) => bentDrawing(drawing, ([x, y]) => [x, y - 120]);
/**
 * The twelve joints bound eleven sections, which is why the tuft at the tip hangs on tail11.
 * Changing the number of joints means renaming that bone, and perhaps moving the spikes.
 */
const { limbs: tail, swing } = arms(
  { drawing: king.tail, along: king.tailLine, ink, joints: [0, 26, 52, 78, 104, 130, 155, 180, 204, 227, 248, 266] },
  { tail: { on: 'whole', at: [30, 130], angle: 150, depth: -6, curl: [4, 20, 20, -22] } },
);
const look = { ink, iris: '#ffd23c', skin: '#1f8a94' };
/**
 * The eyes are drawn in the head's own coordinates. In the figure they are placed 120 higher, like
 * the rest of the face: -78 becomes -198.
 */
const [left, right] = [eyes(-34, -78, 15, look), eyes(34, -78, 15, look)];

/**
 * The first spike holds the picture and the others reuse it, shrinking from 0.96 on tail2 to 0.54
 * on tail8. Antlers, ears and whiskers on the left are mirrored copies whose angle is 180 minus
 * the right one's, so -14 becomes 194. The arms break this symmetry, since one holds the staff and
 * the other the pearl. The light is a child of the pearl and follows it.
 */
const parts = figure({
  root: { at: [0, -30] },
  whole: { on: 'root', at: [0, -30] },
  ...tail,
  tuft: { on: 'tail11', at: -12, picture: cut(king.tuft), depth: -7 },
  ...Object.fromEntries(
    [2, 4, 6, 8].map((i) => [
      `spike${i}`,
      {
        on: `tail${i}`,
        at: -12,
        scale: 1.1 - i * 0.07,
        ...(i === 2 ? { picture: cut(king.spike, [0, 27]) } : { like: 'spike2' }),
        depth: -8,
      },
    ]),
  ),
  skirt: { on: 'whole', at: [0, 8], drawing: king.skirt, depth: 1 },
  chest: { on: 'whole', at: [0, 10], drawing: king.chest, depth: 2 },
  mane: { on: 'chest', at: [0, -150], drawing: moved(king.mane), depth: -2 },
  arm: { on: 'chest', at: [70, -86], angle: 10, picture: cut(king.arm), depth: 3 },
  armLeft: { on: 'chest', at: [-70, -86], angle: 200, mirrored: true, like: 'arm', depth: 3 },
  staff: { on: 'armLeft', at: 112, angle: 191, mirrored: true, picture: cut(king.staff), depth: 2.5 },
  pearl: { on: 'arm', at: 118, angle: -10, picture: cut(king.pearl, [0, 40]), depth: 4 },
  light: { on: 'pearl', at: 0, picture: cut(king.pearlLight, [0, 40]), depth: -1, alpha: 0.8 },
  collar: { on: 'chest', at: [0, -96], drawing: king.collar, depth: 5 },
  head: { on: 'chest', at: [0, -110], drawing: moved(king.face), depth: 7 },
  antler: { on: 'head', at: [46, -236], angle: -14, picture: cut(king.antler), depth: 6 },
  antlerLeft: { on: 'head', at: [-46, -236], angle: 194, mirrored: true, like: 'antler', depth: 6 },
  ear: { on: 'head', at: [60, -206], angle: -4, picture: cut(king.ear), depth: 6.5 },
  earLeft: { on: 'head', at: [-60, -206], angle: 184, mirrored: true, like: 'ear', depth: 6.5 },
  eye: { on: 'head', at: [-34, -198], picture: cut(left.drawing, left.joint), depth: 8 },
  eyeRight: { on: 'head', at: [34, -198], picture: cut(right.drawing, right.joint), depth: 8 },
  beard: { on: 'head', at: [0, -108], drawing: moved(king.beard), depth: 6.8 },
  whisker: { on: 'head', at: [42, -146], angle: 1, picture: cut(king.whisker), depth: 9 },
  whiskerLeft: { on: 'head', at: [-42, -146], angle: 179, mirrored: true, like: 'whisker', depth: 9 },
  brows: { on: 'head', at: [0, -214], drawing: moved(king.brows), depth: 10 },
  crown: { on: 'head', at: [0, -250], drawing: moved(king.crown), depth: 11 },
});
// The figure receives just the open eyes, so their other states are registered by hand under the
// part's name plus a suffix.
for (const [name, eye] of [
  ['eye', left],
  ['eyeRight', right],
] as const) {
  // The same joint as for the open eye keeps the eye in place when the pictures are swapped.
  parts.pictures[`${name}Shut`] = cut(eye.shut, eye.joint);
  parts.pictures[`${name}Caught`] = cut(eye.caught, eye.joint);
}

/**
 * The run animation replaces the one from the upright poses. The arm reaches its highest angle,
 * 20, at 0.52 of the run, and the light swells to 1.9 right after it, at 0.58. In a run of 5 these
 * fall at 2.6 and 2.9. The light is back at its normal size by 0.8, before the arm comes to rest.
 */
export default creature({
  ...parts,
  beat: 2.2,
  // Different lags keep the parts from moving in step: the chest follows at 0.1, the head at 0.4
  // and the beard at 0.7, so a sway rises through the body and runs out into the hair. Left and
  // right whiskers and ears are half a beat apart.
  swim: (duration, beats, strength) => {
    // Strength scales the turns, whereas the stretching of mane, beard and skirt and the pulse of
    // the light keep their size. The light's alpha moves around 0.7 by 0.25, which stays below 1.
    const turn = (size: number, lag = 0) => ({ angle: wave(duration, size * strength, { beats, lag }) });
    return {
      duration,
      bones: {
        ...swing(duration, 6 * strength, { beats, lag: 0.08 }),
        whole: { y: wave(duration, 9 * strength, { beats }) },
        tuft: turn(14, 0.9),
        skirt: { ...turn(2.4, 0.3), scaleX: wave(duration, 0.03, { beats, middle: 1 }) },
        chest: turn(1.6, 0.1),
        head: turn(3.4, 0.4),
        mane: {
          scaleX: wave(duration, 0.04, { beats: beats * 2, middle: 1 }),
          scaleY: wave(duration, 0.04, { beats: beats * 2, lag: 0.3, middle: 1 }),
        },
        beard: { ...turn(5, 0.7), scaleY: wave(duration, 0.05, { beats, lag: 0.2, middle: 1 }) },
        whisker: turn(9, 0.2),
        whiskerLeft: turn(9, 0.7),
        ear: turn(7, 0.3),
        earLeft: turn(7, 0.8),
        arm: turn(7, 0.2),
        armLeft: turn(5, 0.6),
        staff: turn(4, 0.8),
        pearl: { y: wave(duration, 6, { beats: beats * 2 }) },
      },
      slots: { light: { alpha: wave(duration, 0.25, { beats: beats * 2, middle: 0.7 }) } },
    };
  },
  own: ({ run, ...others }) => ({
    ...upright()({ run, ...others }),
    // The dragon king lifts his pearl, and it flashes.
    run: {
      bones: {
        arm: { angle: ease(0, 0, run * 0.2, 6, run * 0.4, -5, run * 0.52, 20, run * 0.7, 17, run * 0.82, -4, run, 0) },
        light: {
          scaleX: ease(0, 1, run * 0.5, 1, run * 0.58, 1.9, run * 0.7, 1.6, run * 0.8, 1),
          scaleY: ease(0, 1, run * 0.5, 1, run * 0.58, 1.9, run * 0.7, 1.6, run * 0.8, 1),
        },
      },
    },
  }),
});
