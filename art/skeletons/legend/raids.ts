/*
 * Builds the raids of the monkey and the pig from one pattern. `raid` makes the body's tracks and
 * `blow` the places of hands and weapon, which `grips` turns into bone tracks; `layered` joins
 * them. Both halves must get the same `runs`, `hit` and `duration`, or the weapon would come down
 * at another moment than the body. That is why each hero's times are kept in one object and passed
 * to both.
 */
import type { AnimationSource } from '#engine/animation/SkeletonSource';
import { ease, sharp, wave } from '../motion';
import { fading, layered } from '../strikes';
import { ready } from './fighter';
import { type Grip, grips } from './grips';
import { monkeyParts } from './monkeyParts';
import { pigParts } from './pigParts';

// A hero of the temple runs up, jumps, strikes once with all his strength, and hops away.

interface Raid {
  /**
   * Must be more than `hit` + 0.64, where the last hop begins, so that the keys stay in order. For
   * the monkey that is 2.14, and he ends at 2.4.
   */
  duration: number;
  /** He runs until this moment, with so many steps. */
  runs: number;
  /**
   * Two steps make one beat of the legs, but each step is one bounce of the body. So 5 steps give
   * 2.5 beats for the legs and 5 for the bounces.
   */
  steps: number;
  /**
   * The moment of the blow, from which the later keys are counted. It must be more than `runs` +
   * 0.4, because the take-off ends at `runs` + 0.14 and the next key of the height is at `hit` -
   * 0.26.
   */
  hit: number;
  /** How high he jumps. */
  high: number;
  /** His size while he strikes. */
  large: number;
}

/** The whole movement without the arms and the weapon. */
function raid({ duration, runs, steps, hit, high, large }: Raid): AnimationSource {
  // The highest point of the jump. The monkey is there at 1.32 and down again at 1.5, so the fall
  // is much shorter than the rise.
  const top = hit - 0.18;
  // The far leg gets a lag of 0.5, half a beat, so that the legs swing against each other.
  const stride = (size: number, lag: number) => wave(runs, size, { beats: steps / 2, lag });
  const bounces = wave(runs, 13, { beats: steps, middle: 10 });
  // The waves of the run end at `runs` and the eased keys start at `runs` + 0.14, so the joined
  // lists stay in order of time. Width and height change against each other: he is low and wide at
  // take-off and just after the blow, and narrow and tall at the top.
  return layered(ready(duration, 2, 0.3), {
    bones: {
      whole: {
        y: [
          ...bounces,
          ...ease(runs + 0.14, -30, top - 0.08, high, top, high, hit, -24, hit + 0.14, 4, hit + 0.5, 0, hit + 0.64, -16, duration, 60),
        ],
        angle: ease(0, -14, runs, -14, runs + 0.14, 4, top, 24, hit, -24, hit + 0.5, -14, duration, 6),
        scaleX: ease(
          0,
          large * 0.9,
          runs,
          large * 0.9,
          runs + 0.14,
          large * 1.06,
          top,
          large * 0.92,
          hit + 0.03,
          large * 1.2,
          hit + 0.26,
          large,
        ),
        scaleY: ease(
          0,
          large * 0.9,
          runs,
          large * 0.9,
          runs + 0.14,
          large * 0.78,
          top,
          large * 1.1,
          hit + 0.03,
          large * 0.78,
          hit + 0.26,
          large,
        ),
      },
      nearLeg: { angle: [...stride(46, 0), ...ease(runs + 0.14, 10, top, 48, hit, -20, hit + 0.6, 0)] },
      farLeg: { angle: [...stride(46, 0.5), ...ease(runs + 0.14, -10, top, 64, hit, 26, hit + 0.6, 0)] },
      head: { angle: ease(0, 6, runs, 6, top, -18, hit, 16, hit + 0.5, 8, duration, 0) },
      plumes: { angle: ease(0, 24, runs, 24, top, -24, hit + 0.06, 34, hit + 0.4, -8, duration, 0) },
      cape: { angle: ease(0, -16, runs, -16, top, 34, hit + 0.06, -36, hit + 0.4, 6, duration, 0) },
    },
    slots: fading(['cloud'], sharp(0, 0)),
  });
}

/**
 * The first is the monkey's, the second the pig's. The pig runs longer and strikes 0.4 later; both
 * have 0.9 left after the blow.
 */
const [first, second] = [
  { runs: 0.8, hit: 1.5, duration: 2.4 },
  { runs: 1.14, hit: 1.9, duration: 2.8 },
] as const;

/** How he holds the weapon: it trails behind him, is drawn back as far as possible, and comes down. */
const blow = ({ runs, hit, duration }: { runs: number; hit: number; duration: number }, lands: Grip['hand'], other: number): Grip[] => [
  { time: 0, hand: [-100, 6], weapon: 166, other: [92, -14] },
  { time: runs, hand: [-100, 6], weapon: 166, other: [92, -14] },
  { time: runs + 0.14, hand: [-104, 30], weapon: 172, other: [92, 20] },
  { time: hit - 0.24, hand: [-130, -100], weapon: 124, other: [132, -116] },
  { time: hit - 0.1, hand: [-130, -106], weapon: 136, other: [132, -110] },
  { time: hit - 0.04, hand: [40, -96], weapon: 52, other },
  { time: hit, hand: lands, weapon: -36, other },
  { time: hit + 0.06, hand: lands, weapon: -25, other },
  { time: hit + 0.14, hand: lands, weapon: -38, other },
  { time: hit + 0.5, hand: lands, weapon: -37, other },
  { time: duration, hand: [-80, 10], weapon: 60, other: [90, -80] },
];

/**
 * Taken out only for the staff's own track below. Inside `raid` and `blow` the parameters of the
 * same names are used instead.
 */
const { runs, hit, duration } = first;
/**
 * The staff is at full length at 1.4, a tenth before the blow, keeps it until 2, and is back at 1
 * at the end. This scale is a layer of its own, beside the tracks from `grips`.
 */
export const monkeyRaid = layered(
  raid({ ...first, steps: 5, high: 150, large: 1.3 }),
  { bones: grips(monkeyParts, blow(first, [86, 4], -46)) },
  // The staff grows in the air.
  {
    bones: {
      weapon: {
        scaleX: ease(0, 1, runs, 1, hit - 0.1, 1.7, hit + 0.5, 1.7, duration, 1),
        scaleY: ease(0, 1, runs, 1, hit - 0.1, 1.5, hit + 0.5, 1.5, duration, 1),
      },
    },
  },
);
export const pigRaid = layered(raid({ ...second, steps: 6, high: 170, large: 1.36 }), {
  bones: grips(pigParts('monk'), blow(second, [44, 20], 56)),
});
