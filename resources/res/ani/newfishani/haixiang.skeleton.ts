/*
 * Builds a walrus with an accordion and two animations for him. `plays` makes the music for any
 * length, and `together` lays more keys over it: two floating notes in `tanzou1`, and the jump
 * through the drum in `xiaoshi`. In the second one, single keys such as `[[0, 0]]` hold still what
 * would otherwise go on swaying. The coins leave the drum between 0.95 and 1.2 and fly for 0.75,
 * so the last one is done at 1.95, when the animation ends.
 */
import { coins } from '#art/festive';
import { cut } from '#art/skeletons/cut';
import { figure } from '#art/skeletons/figure';
import { ease, sharp, sized, together, wave } from '#art/skeletons/motion';
import { shower } from '#art/skeletons/shower';
import { fades } from '#art/skeletons/shown';
import { arm, bellows, belly, boater, box, drum, foot, head, lids, mouth, muzzle, notes, trousers } from '#art/skeletons/walrus';
import type { Key } from '#engine/animation/SkeletonSource';

/** The gold that his last chord shakes out of the drum. */
const gold = shower('coin', {
  things: coins,
  count: 30,
  from: [0, 120],
  wide: 150,
  start: 0.95,
  end: 1.2,
  flight: 0.75,
  up: 330,
  aside: 360,
  down: 60,
  depth: 1,
  seed: 9,
});

/**
 * The drum and the feet hang on `whole` and not on the body, so the body can jump and sink while
 * the drum stays. The boxes hang beside the bellows, not on them, so that the stretching doesn't
 * distort them. Left limbs borrow the right picture and mirror it, which turns the arm's -66 into
 * 180 + 66 = 246. The fallen hat is a separate limb on the root, because the hat on the head fades
 * with the walrus. Its slot keys come after those of `fades`, which would otherwise replace them.
 */
const walrus = figure({
  root: { at: [0, 0] },
  whole: { on: 'root', at: [0, 196], scale: 0.92 },
  drum: { on: 'whole', at: [0, 142], picture: cut(drum), depth: 2 },
  body: { on: 'whole', at: [0, 92], picture: cut(belly, [0, 108]), depth: 3 },
  trousers: { on: 'body', at: [0, -16], picture: cut(trousers), depth: 4 },
  footRight: { on: 'whole', at: [40, 92], picture: cut(foot), depth: 5 },
  footLeft: { on: 'whole', at: [-40, 92], angle: 180, mirrored: true, like: 'footRight', depth: 5 },
  bellows: { on: 'body', at: [0, 20], picture: cut(bellows), depth: 7 },
  boxRight: { on: 'body', at: [86, 20], angle: -6, drawing: box, depth: 8 },
  boxLeft: { on: 'body', at: [-86, 20], angle: 6, like: 'boxRight', depth: 8 },
  armRight: { on: 'body', at: [84, -66], angle: -66, drawing: arm, depth: 9 },
  armLeft: { on: 'body', at: [-84, -66], angle: 246, mirrored: true, like: 'armRight', depth: 9 },
  head: { on: 'body', at: [0, -108], picture: cut(head, [0, 30]), depth: 10 },
  mouth: { on: 'head', at: [0, -98], picture: cut(mouth, [0, 40]), depth: 11 },
  muzzle: { on: 'head', at: [0, -138], picture: cut(muzzle), depth: 12 },
  lids: { on: 'head', at: [0, -188], picture: cut(lids, [0, -50]), depth: 12 },
  hat: { on: 'head', at: [10, -214], angle: -7, drawing: boater, depth: 13 },
  fallenHat: { on: 'root', at: [0, -140], like: 'hat', depth: 13, alpha: 0 },
  note: { on: 'root', at: [130, -40], angle: 8, drawing: notes, depth: 14, alpha: 0 },
  note2: { on: 'root', at: [-150, -70], angle: -10, like: 'note', depth: 14, alpha: 0 },
  ...gold.limbs,
});

/** The walrus plays his accordion, taps his feet and sings. Each beat has two bars. */
function plays(duration: number, beats: number) {
  // Two beats in 2.4 seconds give four bars of 0.6 seconds. The feet, the mouth and the nodding
  // follow the bars, and the bellows and the arms follow the slower beats.
  const bars = { beats: beats * 2 };
  // Moves the right box by 22 to each side in the same beats in which the bellows stretch by 0.27.
  // The two amplitudes have to fit each other, or the boxes part from the bellows' ends.
  const pull = wave(duration, 22, { beats });
  // The same times with opposite values: where the right box is at 22, the left one is at -22. The
  // arms take 0.3 of this, 6.6. The return type `Key` is needed because TypeScript would infer a
  // plain array of numbers.
  const press = pull.map(([time, value]): Key => [time, -value]);
  // The lags grow from the body at 0.1 through the head at 0.2 and the muzzle at 0.3 to the hat at
  // 0.4, so a movement seems to travel upwards through him. The feet differ by a lag of 0.5 and
  // tap in turn.
  return {
    duration,
    bones: {
      body: { angle: wave(duration, 4, { beats, lag: 0.1 }), scaleY: wave(duration, 0.025, { ...bars, middle: 1 }) },
      bellows: { scaleX: wave(duration, 0.27, { beats, middle: 1.04 }), scaleY: wave(duration, -0.04, { beats, middle: 1 }) },
      boxRight: { x: pull, angle: wave(duration, 7, { beats, lag: 0.1 }) },
      boxLeft: { x: press, angle: wave(duration, -7, { beats, lag: 0.1 }) },
      armRight: { x: pull.map(([time, value]): Key => [time, value * 0.3]), angle: wave(duration, 12, { beats }) },
      armLeft: { x: press.map(([time, value]): Key => [time, value * 0.3]), angle: wave(duration, -12, { beats }) },
      head: { angle: wave(duration, 8, { beats, lag: 0.2 }), y: wave(duration, 4, { ...bars, lag: 0.2 }) },
      muzzle: { y: wave(duration, 4, { ...bars, lag: 0.3, middle: 2 }) },
      mouth: { scaleY: wave(duration, 0.3, { ...bars, lag: 0.3, middle: 0.95 }) },
      lids: { y: wave(duration, 3, { beats, lag: 0.4, middle: -3 }) },
      hat: { angle: wave(duration, 7, { beats, lag: 0.4 }), y: wave(duration, 4, { ...bars, lag: 0.5, middle: 3 }) },
      footRight: { angle: wave(duration, 12, { ...bars, middle: 10 }) },
      footLeft: { angle: wave(duration, 12, { ...bars, lag: 0.5, middle: -10 }) },
      drum: { scaleY: wave(duration, 0.025, { ...bars, lag: 0.7, middle: 1 }) },
    },
  };
}

/**
 * A note climbs 150 in 1.1 seconds and swings on the way: an `aside` of 16 leads to 16, -6.4 and
 * 16 again. A negative value mirrors the path, as for the second note.
 */
const rises = (start: number, aside: number) => ({
  y: ease(start, 0, start + 1.1, 150),
  x: ease(start, 0, start + 0.4, aside, start + 0.8, -aside * 0.4, start + 1.1, aside),
  ...sized(start, 0.3, start + 0.3, 1.05, start + 1.1, 0.8),
});
/**
 * Takes the same start as `rises`, since both last 1.1 seconds. The start must lie after 0, where
 * the first key is, and early enough to finish: 1.2 ends at 2.3, within the 2.4 of the music.
 */
const sounds = (start: number) => ({ alpha: ease(0, 0, start, 0, start + 0.15, 1, start + 0.8, 1, start + 1.1, 0) });

/** The walrus with his accordion, on the drum of his band. */
export default {
  ...walrus,
  animations: {
    tanzou1: together(plays(2.4, 2), {
      bones: { note: rises(0.1, 16), note2: rises(1.2, -16) },
      slots: { note: sounds(0.1), note2: sounds(1.2) },
    }),
    // The last chord: he jumps up and falls through the drum, and his hat follows.
    xiaoshi: together(plays(1.95, 1), {
      bones: {
        bellows: { scaleX: ease(0, 1, 0.2, 0.7, 0.45, 1.7, 0.9, 1.5), scaleY: [[0, 1]] },
        boxRight: { x: ease(0, 0, 0.2, -24, 0.45, 58, 0.9, 40), angle: [[0, 0]] },
        boxLeft: { x: ease(0, 0, 0.2, 24, 0.45, -58, 0.9, -40), angle: [[0, 0]] },
        armRight: { x: ease(0, 0, 0.45, 14), angle: ease(0, 0, 0.2, -10, 0.45, 44) },
        armLeft: { x: ease(0, 0, 0.45, -14), angle: ease(0, 0, 0.2, 10, 0.45, -44) },
        mouth: { scaleY: ease(0, 1, 0.45, 1.6, 0.9, 1.6) },
        body: {
          y: ease(0, 0, 0.2, -8, 0.6, 110, 0.95, -40),
          scaleX: ease(0, 1, 0.2, 1.1, 0.5, 0.92, 0.95, 0.8),
          scaleY: ease(0, 1, 0.2, 0.86, 0.5, 1.08, 0.84, 1, 0.95, 0.1),
          angle: [[0, 0]],
        },
        footRight: { y: ease(0.2, 0, 0.6, 96, 0.9, 0) },
        footLeft: { y: ease(0.2, 0, 0.6, 96, 0.9, 0) },
        drum: { scaleX: ease(0.88, 1, 0.98, 1.14, 1.15, 0.95, 1.3, 1), scaleY: ease(0.88, 1, 0.98, 0.7, 1.15, 1.15, 1.3, 1) },
        fallenHat: {
          y: ease(0.8, -60, 1.42, -232, 1.5, -222, 1.58, -232),
          x: ease(0.8, 0, 1, 26, 1.2, -22, 1.42, 0),
          angle: ease(0.8, 0, 1, 18, 1.2, -16, 1.42, 0),
        },
        ...gold.bones,
      },
      slots: {
        ...fades(
          walrus.slots.filter(({ name }) => name !== 'drum'),
          0.88,
          1,
          0.95,
          0,
        ),
        drum: { alpha: ease(1.7, 1, 1.95, 0) },
        fallenHat: { alpha: sharp(0, 0, 0.88, 0, 0.95, 1, 1.7, 1, 1.95, 0) },
        ...gold.slots,
      },
    }),
  },
};
