/*
 * Lays the pig's own keys over the ground movement from `ready`: floating, being hurt, a double
 * blow, a jump out of the picture, and a march whose length and beats the caller chooses. In
 * `skill3` the `strike` events at 0.74 and 1.9 repeat the times given to `burst`, so light, event
 * and body keys have to be moved together. In `jump2` the entry for `eyes` comes after the fade of
 * all slots and replaces it, which is why it carries the same alpha keys once more; without them
 * the eyes would stay behind when the rest fades.
 */
import type { AnimationSource } from '#engine/animation/SkeletonSource';
import { ease, sharp, wave } from '../motion';
import { burst, fading, layered } from '../strikes';
import { ready, struck } from './fighter';

/**
 * The size he has in his big moves: `skill3` begins and ends with it and `jump2` starts from it,
 * so one can follow the other without a jump in size. Squashing is written as a factor of it, at
 * the first blow 1.28 * 1.1 = 1.41 wide and 1.28 * 0.82 = 1.05 high.
 */
const large = 1.28;

/** He floats on his cloud with his belly before him; his ears flap behind every move. */
const float = layered(ready(3.6, 2), {
  bones: {
    chest: {
      scaleX: wave(3.6, 0.022, { beats: 4, middle: 1 }),
      scaleY: wave(3.6, 0.026, { beats: 4, lag: 0.5, middle: 1 }),
      angle: wave(3.6, 2, { beats: 2, lag: 0.15 }),
    },
    plumes: { angle: wave(3.6, 3, { beats: 2, lag: 0.4 }), scaleY: wave(3.6, 0.13, { beats: 2, lag: 0.3, middle: 1 }) },
    farArm: { angle: ease(0, 0, 1.4, 0, 1.6, 46, 1.8, 26, 2, 46, 2.2, 26, 2.5, 0) },
  },
  slots: {
    eyes: {
      picture: [
        [0, 'eyes'],
        [1.5, 'eyesShut'],
        [2.3, 'eyes'],
      ],
    },
  },
});

/** With all his weight and all nine teeth into the ground, and, turning them round, out of it again. */
const skill3: AnimationSource = layered(ready(2.6, 2), {
  bones: {
    whole: {
      scaleX: ease(0, large, 0.5, large * 0.96, 0.74, large * 1.1, 0.95, large, 1.7, large, 1.92, large * 1.06, 2.1, large),
      scaleY: ease(0, large, 0.5, large * 1.08, 0.74, large * 0.82, 0.95, large, 1.7, large, 1.92, large * 0.94, 2.1, large),
      x: ease(0, 0, 0.3, -30, 0.74, 40, 1.3, 40, 1.6, 70, 1.92, -10, 2.6, 0),
      y: ease(0, 0, 0.25, -18, 0.52, 130, 0.74, -22, 0.95, 0, 1.3, 0, 1.6, -10, 1.92, 10, 2.2, 0),
      angle: ease(0, 0, 0.25, 6, 0.52, 14, 0.74, -18, 1.3, -14, 1.6, -20, 1.92, 12, 2.6, 0),
    },
    nearArm: { angle: ease(0, 0, 0.25, 30, 0.52, -90, 0.6, -110, 0.74, -236, 1.3, -236, 1.6, -244, 1.92, -150, 2.2, -60, 2.6, 0) },
    nearFore: { angle: ease(0, 0, 0.52, 20, 0.74, 70, 1.6, 84, 1.92, 50, 2.6, 0) },
    weapon: { angle: ease(0, 0, 0.52, 30, 0.74, 20, 1.3, 20, 1.6, 6, 1.92, 30, 2.6, 0) },
    farArm: { angle: ease(0, 0, 0.52, 70, 0.74, -40, 1.6, -40, 1.92, 50, 2.6, 0) },
    nearLeg: { angle: ease(0, 0, 0.52, -30, 0.74, 0) },
    farLeg: { angle: ease(0, 0, 0.52, 36, 0.74, 0) },
    plumes: { scaleY: ease(0, 1, 0.52, 0.7, 0.74, 1.4, 1, 0.9, 1.3, 1, 1.92, 1.2, 2.2, 1) },
    ...both(burst(0.74, 1.5).bones, burst(1.9, 1.2).bones),
  },
  slots: {
    ...fading(['cloud'], [[0, 0]]),
    ...both(burst(0.74, 1.5).slots, burst(1.9, 1.2).slots),
  },
  events: [
    [0.74, 'strike'],
    [1.9, 'strike'],
  ],
});

/** Two blows' light, one after the other. */
function both<Tracks extends object>(first: Record<string, Tracks>, second: Record<string, Tracks>): Record<string, Tracks> {
  // Appends the second blow's keys to the first's, track by track, so that one slot or bone can
  // flash twice. Only the second's keys after 1.5 are taken: its opening keys would otherwise
  // stand behind later ones and break the order in time. A key at 0 is dropped, for example, and
  // one at 1.9 is kept. So the first blow must be over by 1.5, and all that matters of the second
  // must come after it. Names are read from the first; each must exist in the second too, or the
  // lookup throws, while a missing track merely adds nothing.
  return Object.fromEntries(
    Object.entries(first).map(([name, tracks]) => [
      name,
      Object.fromEntries(
        Object.entries(tracks).map(([track, keys]) => [
          track,
          [...keys, ...((second[name] as Record<string, [number, number][]>)[track] ?? []).filter(([time]) => time > 1.5)],
        ]),
      ) as Tracks,
    ]),
  );
}

/** The steps of the marshal: two to a beat, his belly and his ears after them. */
export const march = (duration: number, beats: number): AnimationSource =>
  layered(ready(duration, beats), {
    bones: {
      whole: { y: wave(duration, 7, { beats: beats * 2, lag: 0.1, middle: 4 }), angle: wave(duration, 3, { beats }) },
      nearLeg: { angle: wave(duration, 30, { beats, middle: 4 }), y: wave(duration, 9, { beats, lag: 0.25, middle: 5 }) },
      farLeg: { angle: wave(duration, 30, { beats, lag: 0.5, middle: -8 }), y: wave(duration, 9, { beats, lag: 0.75, middle: 5 }) },
      farArm: { angle: wave(duration, 24, { beats }) },
      nearArm: { angle: wave(duration, 6, { beats, lag: 0.5 }) },
      plumes: { scaleY: wave(duration, 0.14, { beats: beats * 2, lag: 0.3, middle: 1 }), angle: wave(duration, 3, { beats, lag: 0.3 }) },
      crown: { angle: wave(duration, 2, { beats, lag: 0.4 }) },
    },
  });

/** What the pig can do. `slots` are all that he shows. */
export const pigMoves = (slots: readonly string[]): Record<string, AnimationSource> => ({
  float,
  hurt: layered(ready(0.6, 1, 0.4), { bones: struck(0.6), slots: { eyes: { picture: [[0, 'eyesCaught']] } } }),
  skill3,

  // He wipes his brow, takes a run, and jumps out of the picture like a ball.
  jump2: layered(ready(2, 1), {
    bones: {
      whole: {
        scaleX: ease(0, large, 0.9, large * 1.16, 1.1, large * 0.86, 1.9, 0.5),
        scaleY: ease(0, large, 0.9, large * 0.72, 1.1, large * 1.2, 1.9, 0.5),
        x: ease(0, 0, 0.9, -50, 1.9, 860),
        y: [...ease(0, 0, 0.9, -36, 1.45, 300), ...sharp(1.95, 60)],
        angle: ease(0, 0, 0.9, 8, 1.1, 0, 1.95, -420),
      },
      farArm: { angle: ease(0, 0, 0.2, 70, 0.35, 50, 0.5, 74, 0.65, 50, 0.9, -40, 1.1, 60) },
      nearLeg: { angle: ease(0.9, 0, 1.15, -40) },
      farLeg: { angle: ease(0.9, 0, 1.15, 40) },
      ...burst(0.98, 1).bones,
    },
    slots: {
      ...fading(
        slots.filter((name) => !/cloud|ring|flash/.test(name)),
        sharp(0, 1, 1.8, 1, 2, 0),
      ),
      ...fading(['cloud'], [[0, 0]]),
      ...burst(0.98, 1).slots,
      eyes: {
        picture: [
          [0, 'eyesShut'],
          [0.8, 'eyes'],
        ],
        alpha: sharp(0, 1, 1.8, 1, 2, 0),
      },
    },
  }),
});
