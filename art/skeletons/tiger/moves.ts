/*
 * Holds the tiger's animations, from its walk in armour to its death. Most begin with a gait or
 * the crouch, to which `together` or `layered` adds tracks for the bones, and for the slots that
 * choose pictures and visibility. Tracks list times with values, and the times within one move are
 * tuned to each other: a burst, a roar and a change of eyes belong to the same moment. The armour
 * flies off in '2', so the later numbered moves and `die` hide it with `bare`. The exported table
 * replaces two of the moves with versions that `leadInto` makes.
 */
import type { AnimationSource } from '#engine/animation/SkeletonSource';
import { leadInto } from '../leadInto';
import { ease, sharp, together, wave } from '../motion';
import { burst, fading, layered, shake } from '../strikes';
import { burning, ready, roar, steps, walk } from './gait';
import { scraps, spoils } from './parts';
import { bare, body, burnt, fires, legs, loses } from './wear';

/**
 * A burst or the lost armour needs both its bones and its slots, made with the same time: '2'
 * passes 0.58 to each call, between the crouch at 0.5 and the leap at 0.66, and the armour has
 * faded by 0.58 + 0.9 = 1.48. Tracks for the fore legs start at the angles of `ready`, -8 and 14,
 * so that nothing jumps at time 0. The events come 0.02 before the end of their moves. `hurt` has
 * no slots, so it leaves the pictures of the animation beneath it alone. `satisfies` checks the
 * entries but keeps their exact keys for the lookups below.
 */
const moves = {
  // The tiger walks heavily in its armour, and shows its teeth now and then.
  '1': together(walk(4.8, 4), { bones: roar(2.3, 2.6, 3.1, 3.5) }),

  // It cowers under the blows, breaks out of the armour, shakes itself and roars.
  '2': layered(ready(3.4, 2), {
    bones: {
      whole: {
        x: shake(0.1, 0.55, 12),
        y: ease(0, 0, 0.5, -26, 0.66, 46, 0.95, 0, 1.85, 0, 2.1, -14, 2.35, 8, 3, 0),
        scaleX: ease(0, 1, 0.5, 1.07, 0.66, 0.95, 0.95, 1.03, 1.2, 1),
        scaleY: ease(0, 1, 0.5, 0.86, 0.66, 1.12, 0.95, 0.96, 1.2, 1),
        angle: ease(0, 0, 0.5, -5, 0.7, 9, 1, 0, 1.85, 0, 2.1, -5, 2.35, 5, 3, 4, 3.4, 0),
      },
      head: {
        angle: [...ease(0, 0, 0.5, -16, 0.7, 12, 1.05, 0), ...shake(1.15, 1.75, 16).slice(1), ...ease(2.1, -10, 2.35, 9, 3, 7, 3.4, 0)],
      },
      ...roar(2.05, 2.3, 3, 3.3),
      foreNearUpper: { angle: ease(0, -8, 0.5, -16, 0.68, 26, 0.95, -8) },
      foreFarUpper: { angle: ease(0, 14, 0.5, 4, 0.68, 44, 0.95, 14) },
      ...loses(0.58).bones,
      ...scraps.bones,
      ...burst(0.58, 1.5).bones,
    },
    slots: {
      ...loses(0.58).slots,
      ...scraps.slots,
      ...burst(0.58, 1.5).slots,
      eyes: {
        picture: [
          [0, 'eyes'],
          [0.08, 'eyesShut'],
          [0.62, 'eyes'],
          [1.12, 'eyesShut'],
          [1.8, 'eyes'],
        ],
      },
    },
    events: [[3.38, 'free']],
  }),

  // It defends itself: it draws a paw back, strikes, and growls.
  '3': together(ready(3.6, 2), {
    bones: {
      whole: { x: ease(0, 0, 1.2, -16, 1.45, -24, 1.62, 34, 2, 10, 2.6, 0), angle: ease(0, 0, 1.1, -2, 1.45, 13, 1.62, -7, 2, -2, 2.5, 0) },
      foreNearUpper: { angle: ease(0, -8, 1.05, -8, 1.35, 48, 1.48, 58, 1.64, 12, 1.8, -18, 2.3, -8, 3.6, -8) },
      foreNearFoot: { angle: ease(0, 8, 1.05, 8, 1.2, -34, 1.35, 0, 1.48, 10, 1.62, 10, 1.8, 14, 2.3, 8, 3.6, 8) },
      slash: {
        scaleX: ease(1.5, 0.6, 1.66, 1.15, 1.95, 1.25),
        scaleY: ease(1.5, 0.5, 1.66, 1.15, 1.95, 1.25),
        x: ease(1.5, -30, 1.95, 26),
      },
      ...roar(1.4, 1.62, 2.3, 2.7),
    },
    slots: { ...bare, slash: { alpha: ease(0, 0, 1.52, 0, 1.6, 1, 1.74, 1, 1.98, 0) } },
  }),

  // It crouches while its stripes catch fire, stands up on its hind legs, and bursts into flames.
  '4': layered(ready(3.8, 3), burning(3.8, 12), {
    bones: {
      whole: {
        x: shake(0.3, 1.7, 7),
        y: ease(0, 0, 1.6, -34, 1.95, 56, 2.5, 50, 2.75, -12, 3, 0),
        scaleX: ease(0, 1, 1.6, 1.08, 1.95, 0.96, 2.5, 1, 2.75, 1.06, 3, 1),
        scaleY: ease(0, 1, 1.6, 0.84, 1.95, 1.1, 2.5, 1.04, 2.75, 0.93, 3, 1),
        angle: ease(0, 0, 1.6, -8, 1.95, 26, 2.5, 24, 2.75, -3, 3, 0),
      },
      head: { angle: ease(0, 0, 1.6, -20, 1.95, -8, 2.5, -12, 2.8, 4, 3.2, 0), y: ease(0, -8, 1.6, -30, 1.95, 0, 3, -8) },
      foreNearUpper: { angle: ease(0, -8, 1.6, -18, 1.95, 48, 2.5, 40, 2.75, -8) },
      foreNearFoot: { angle: ease(0, 8, 1.6, 20, 1.95, -60, 2.5, -40, 2.75, 8) },
      foreFarUpper: { angle: ease(0, 14, 1.6, 4, 1.95, 66, 2.5, 76, 2.75, 14) },
      foreFarFoot: { angle: ease(0, -6, 1.6, 10, 1.95, -50, 2.5, -70, 2.75, -6) },
      hindNearUpper: { angle: ease(0, -10, 1.6, -10, 1.95, -30, 2.5, -30, 2.75, -10) },
      hindFarUpper: { angle: ease(0, 14, 1.6, 14, 1.95, -14, 2.5, -14, 2.75, 14) },
      maneFire: {
        scaleX: ease(0, 0.2, 1.85, 0.2, 2.1, 1.35, 2.5, 1.1, 3.8, 1.08),
        scaleY: ease(0, 0.2, 1.85, 0.2, 2.1, 1.4, 2.5, 1.12, 3.8, 1.1),
      },
      ...roar(1.8, 1.98, 3.2, 3.6),
      ...burst(1.92, 2).bones,
    },
    slots: {
      ...bare,
      ...burst(1.92, 2).slots,
      ...burnt([0.4, true], [0.7, false], [0.9, true], [1.1, false], [1.25, true]),
      ...fading(['maneFire', 'backFire', 'tailFire', ...legs.map((leg) => `${leg}Fire`)], ease(0, 0, 1.86, 0, 2, 1, 3.8, 1)),
      aura: { alpha: ease(0, 0, 0.3, 0, 1.7, 0.8, 3.8, 0.55) },
      eyes: {
        picture: [
          [0, 'eyes'],
          [0.35, 'eyesShut'],
          [1.85, 'eyesFire'],
        ],
      },
    },
    events: [[3.78, 'burning']],
  }),

  // It gallops in flames.
  '5': layered(steps(1.2, { beats: 2, stride: 40, lift: 46, order: [0, 0.5, 0.1, 0.6], bob: 0, pitch: 6 }), burning(1.2, 4), {
    bones: {
      whole: { y: wave(1.2, 15, { beats: 2, lag: 0.3, middle: 6 }), scaleX: wave(1.2, 0.04, { beats: 2, lag: 0.1, middle: 1.04 }) },
      tail0: { angle: wave(1.2, 6, { beats: 2, middle: 22 }) },
      jaw: { y: wave(1.2, 8, { beats: 2, middle: -22 }) },
    },
    slots: {
      ...bare,
      ...fading(fires, [[0, 1]]),
      ...burnt([0, true]),
      aura: { alpha: [[0, 0.55]] },
      eyes: { picture: [[0, 'eyesFire']] },
    },
  }),

  // A blow in the face, which is played on top of any other animation.
  hurt: {
    duration: 0.5,
    bones: {
      whole: { x: sharp(0, 0, 0.05, -20, 0.13, 10, 0.22, -6, 0.34, 0), scaleY: ease(0, 1, 0.07, 0.93, 0.22, 1.03, 0.5, 1) },
      head: { angle: ease(0, 0, 0.07, 14, 0.24, -6, 0.5, 0), x: ease(0, 0, 0.07, -10, 0.3, 0) },
      eyes: { scaleY: ease(0, 1, 0.05, 0.25, 0.22, 0.3, 0.36, 1) },
      jaw: { y: ease(0, 0, 0.08, -18, 0.4, 0) },
    },
  },

  // The fire goes out. The tiger staggers, sits down, sees stars and falls over, and all its treasure pours out.
  die: layered(ready(3.6, 3), burning(3.6, 12), {
    bones: {
      whole: {
        x: [...shake(0, 0.4, 16), ...ease(0.9, 26, 1.25, -10, 1.7, 0)],
        y: ease(0, 0, 0.5, 14, 0.9, 0, 1.2, 24, 1.45, -112, 1.6, -96, 1.72, -112, 3.6, -112),
        angle: ease(0, 0, 0.5, 10, 0.9, -9, 1.2, 7, 1.45, 0),
        scaleX: ease(1.35, 1, 1.47, 1.12, 1.65, 1.02, 3, 1.02, 3.12, 1.1, 3.6, 0.2),
        scaleY: ease(1.35, 1, 1.47, 0.82, 1.65, 1, 3, 1, 3.12, 1.1, 3.6, 0.2),
      },
      // It lies flat on its belly, with all legs stretched out.
      foreNearUpper: { angle: ease(0, -8, 1.2, -8, 1.45, 78, 1.7, 70) },
      foreFarUpper: { angle: ease(0, 14, 1.2, 14, 1.45, 88, 1.7, 80) },
      hindNearUpper: { angle: ease(0, -10, 1.2, -10, 1.45, -66, 1.7, -60) },
      hindFarUpper: { angle: ease(0, 14, 1.2, 14, 1.45, -50, 1.7, -46) },
      hindNearFoot: { angle: ease(0, 12, 1.2, 12, 1.45, -10) },
      head: {
        angle: ease(0, 0, 0.4, -18, 0.9, 16, 1.2, -12, 1.5, -12, 1.7, -6, 2.4, -10, 3, -6),
        y: ease(0, -8, 1.2, 0, 1.48, -60, 1.62, -44, 1.75, -52),
      },
      jaw: { y: ease(0, 0, 0.2, -34, 0.9, -20, 3.6, -24) },
      ...spoils.bones,
      ...burst(1.42, 1.4).bones,
    },
    slots: {
      ...bare,
      ...spoils.slots,
      ...burst(1.42, 1.4).slots,
      ...burnt([0, true], [0.6, false]),
      ...fading(fires, ease(0, 1, 0.3, 1, 0.9, 0)),
      ...fading(body, ease(0, 1, 3.1, 1, 3.6, 0)),
      eyes: {
        picture: [
          [0, 'eyesShut'],
          [0.45, 'eyesCaught'],
        ],
      },
    },
  }),
} satisfies Record<string, AnimationSource>;

/**
 * The spread has to come first, because a later key wins: '2' and '4' then replace the plain
 * versions, while the other moves pass through unchanged. Each is paired with the move whose
 * number follows it, '2' with '3' and '4' with '5', so a change to the stance of '3' or the gallop
 * of '5' can also affect the move before it. Both arguments are read from `moves`, not from this
 * table, so the result does not depend on the order of these two lines. Callers look moves up by
 * any string, and the type does not warn them about a key that is absent.
 */
export const tigerMoves: Record<string, AnimationSource> = {
  ...moves,
  '2': leadInto(moves['3'], moves['2']),
  '4': leadInto(moves['5'], moves['4']),
};
