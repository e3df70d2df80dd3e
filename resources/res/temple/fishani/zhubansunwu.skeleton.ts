/*
 * Puts two heroes, five puffs of dust and one weapon trail into a single scene, and makes two
 * animations from it. In each, strike takes the hero's own raid and lays his path across the
 * screen, the trail and the dust over it. Since both heroes are in the scene all the time, each
 * animation also has to hide the other one.
 */
import { type Point, picture } from '#art/draw';
import { scatter } from '#art/effects/scatter';
import { cloud } from '#art/effects/smoke';
import { detailed } from '#art/skeletons/detailed';
import { figure, type Limb } from '#art/skeletons/figure';
import { acting, cast } from '#art/skeletons/legend/cast';
import { sweep } from '#art/skeletons/legend/monkey';
import { monkeyParts } from '#art/skeletons/legend/monkeyParts';
import { pigParts } from '#art/skeletons/legend/pigParts';
import { monkeyRaid, pigRaid } from '#art/skeletons/legend/raids';
import { ease, sharp } from '#art/skeletons/motion';
import { fading, layered } from '#art/skeletons/strikes';
import type { AnimationSource } from '#engine/animation/SkeletonSource';

// The monkey with his staff, or the pig with his rake, runs in from the right, jumps, strikes 70 below the middle, and leaves.

const unseen = ['cloud', 'ring', 'flash', 'sweep'];
const sand = cloud('#fffbe0', '#f0dca0', '#b89a5c', '#6a5430');
/** The dust that rises at each step. */
const steps = [0.1, 0.28, 0.46, 0.64, 0.82].map((time, i) => {
  // The puffs follow the run from 860 down to 580. The monkey, for example, runs from 900 to 570
  // in 0.8 seconds, so he is near 860 at 0.1, when the first puff rises.
  const from: Point = [860 - i * 70, 40];
  // The later puffs refer to step00 instead of bringing a picture, so the first one has to keep
  // its name.
  return scatter(`step${i}`, {
    ...(i === 0 ? { things: [sand] } : { like: 'step00' }),
    count: 3,
    start: time,
    flight: 0.5,
    reach: 130,
    within: [40, 110],
    sink: -20,
    from,
    size: 0.7,
    depth: -1,
    seed: i + 2,
  });
});
const limbs: Record<string, Limb> = {
  root: { at: [0, 0] },
  ...Object.assign({}, ...steps.map((step) => step.limbs)),
  ...cast('monkey', monkeyParts, { on: 'root', at: [0, 0] }, unseen),
  ...cast('pig', pigParts('monk'), { on: 'root', at: [0, 0] }, unseen),
  sweep: { on: 'root', at: [150, -80], picture: picture(420, 320, sweep), alpha: 0, depth: 30, glow: true },
};
const scene = figure(limbs);
/**
 * This goes by the beginning of the name, so no other limb may have a name that starts with that
 * of a hero.
 */
const shown = (name: string) => scene.slots.map((slot) => slot.name).filter((slot) => slot.startsWith(name));

interface Strike {
  name: string;
  /** The name of the hero who is hidden during this animation. */
  other: string;
  raid: AnimationSource;
  /**
   * The time when the run ends, 150 to the right of the place of the blow. It must be more than
   * 0.14 before the hit, or the keys of x get out of order.
   */
  runs: number;
  /**
   * The time of the blow. The trail is visible from 0.08 before it to 0.2 after it.
   */
  hit: number;
  /** Where the hero stands when his weapon hits the middle. */
  at: Point;
}

/** The attack of one hero. He looks to the left. */
function strike({ name, other, raid, runs, hit, at: [x, y] }: Strike): AnimationSource {
  // The last key before the end is at hit + 0.7, so a raid must last longer than that: 2.2 seconds
  // for the monkey, 2.6 for the pig.
  const end = raid.duration;
  return layered(acting(name, limbs, raid, 0, end), {
    bones: {
      [name]: {
        x: [...sharp(0, 900, runs, x + 150), ...ease(runs + 0.14, x + 130, hit, x, hit + 0.5, x, end, x + 760)],
        y: [...ease(0, y, hit + 0.5, y), ...sharp(hit + 0.58, y + 40, hit + 0.7, y + 250, end, y + 420)],
        scaleX: [[0, -1]],
        angle: [...ease(hit + 0.54, 0), ...sharp(end, -300)],
      },
      sweep: {
        ...{ x: sharp(hit - 0.08, 60, hit + 0.14, -40), y: sharp(hit - 0.08, 60, hit + 0.14, -10) },
        scaleX: sharp(hit - 0.08, -1.2, hit + 0.14, -1.9),
        scaleY: sharp(hit - 0.08, 1.2, hit + 0.14, 1.9),
        angle: sharp(0, 62),
      },
      ...Object.assign({}, ...steps.map((step) => step.bones)),
    },
    slots: {
      ...fading(shown(other), [[0, 0]]),
      ...fading(shown(name), sharp(0, 0, 0.08, 1, end - 0.1, 1, end, 0)),
      sweep: { alpha: sharp(0, 0, hit - 0.08, 0, hit - 0.03, 1, hit + 0.06, 0.8, hit + 0.2, 0) },
      ...Object.assign({}, ...steps.map((step) => step.slots)),
    },
  });
}

export default {
  ...scene,
  pictures: detailed(scene.pictures, 1),
  animations: {
    hurt: strike({ name: 'monkey', other: 'pig', raid: monkeyRaid, runs: 0.8, hit: 1.5, at: [420, 120] }),
    hurt2: strike({ name: 'pig', other: 'monkey', raid: pigRaid, runs: 1.14, hit: 1.9, at: [310, 84] }),
  },
};
