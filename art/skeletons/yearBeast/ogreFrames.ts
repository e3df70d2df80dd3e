/*
 * Describes the movements of a beast as timed keyframes and turns one action in one hide into
 * numbered frames. The movements lay their own bones and slots over `alive`, which keeps tail,
 * mane, head and jaw in motion. `scenes` strings them together for each action, and `ogreFrames`
 * builds the figure, picks one list of scenes and passes both to `reel`. Since `reel` takes no
 * picture at the very end of a movement, a scene that is shown several times should end in the
 * pose in which it starts.
 */
import type { AnimationSource } from '#engine/animation/SkeletonSource';
import { ease, sharp, wave } from '../motion';
import { layered, shake } from '../strikes';
import { type Hide, ogre } from './ogre';
import { reel, type Scene } from './reel';

/**
 * `satisfies` checks the entries against `Hide` but keeps the exact keys, which are the hides that
 * `ogreFrames` accepts. The four fire colours run from dark to light.
 */
const hides = {
  hui: { ink: '#1c1a30', colour: '#8f97b4', belly: '#ffb06a', fire: ['#c8201e', '#ff5a2a', '#ffa04a', '#ffe9b0'], iris: '#ff7a2a' },
  zi: { ink: '#2a0a44', colour: '#8a3fd8', belly: '#ffc8e8', fire: ['#d01a8a', '#ff4ab0', '#ffa0d8', '#fff0fa'], iris: '#ff6ac0' },
  hong: { ink: '#3a0a1a', colour: '#e03a2e', belly: '#ffd27a', fire: ['#f08a14', '#ffb92e', '#ffe36a', '#fffbe0'], iris: '#ffc21e' },
} satisfies Record<string, Hide>;

/** The fire flickers all the time. */
const alive = (duration: number, beats: number, strength = 1): AnimationSource => ({
  duration,
  bones: {
    tail: { angle: wave(duration, 12 * strength, { beats, lag: 0.2 }) },
    mane: {
      angle: wave(duration, 4, { beats, lag: 0.3 }),
      scaleX: wave(duration, 0.06, { beats: beats * 2, middle: 1.02 }),
      scaleY: wave(duration, 0.08, { beats: beats * 2, lag: 0.3, middle: 1.02 }),
    },
    head: { angle: wave(duration, 4 * strength, { beats, lag: 0.15 }), y: wave(duration, 4 * strength, { beats, lag: 0.3 }) },
    jaw: { angle: wave(duration, 4, { beats, lag: 0.4, middle: -4 }) },
  },
});

/**
 * The order counts, because `walk` pairs this list by index with the lags 0, 0.6, 0.5 and 0.1. So
 * armNear moves almost together with legFar, and legNear with armFar.
 */
const limbs = ['armNear', 'legNear', 'armFar', 'legFar'] as const;
/**
 * The lift has 0.25 more lag than the swing: armFar swings with lag 0.5 and lifts with 0.75.
 */
const step = (lag: number) => ({ angle: wave(1.2, 24, { lag }), y: wave(1.2, 11, { lag: lag + 0.25, middle: 8 }) });
/** The beast walks on its fists, like an ape. */
const walk = layered(alive(1.2, 1), {
  bones: {
    whole: { y: wave(1.2, 7, { beats: 2 }), angle: wave(1.2, 3, { lag: 0.2 }) },
    ...Object.fromEntries(limbs.map((limb, i) => [limb, step([0, 0.6, 0.5, 0.1][i] ?? 0)])),
  },
});

/**
 * One key at second 0 holds each limb in its pose, so a leap can be repeated without a jerk in the
 * limbs.
 */
const flying = {
  armNear: { angle: ease(0, 62) },
  armFar: { angle: ease(0, 74) },
  legNear: { angle: ease(0, -44) },
  legFar: { angle: ease(0, -30) },
};
const leap = layered(alive(0.6, 1, 1.4), { bones: { whole: { angle: wave(0.6, 3, { middle: 8 }), y: ease(0, 10) }, ...flying } });
/**
 * Dust that spreads and fades between `start` and `end`. A later start needs extra keys to hide it
 * until then: `slam` passes 0.74, so alpha is 0 up to 0.73 and 1 at 0.74, just before the fists
 * come down at 0.75. With a start of 0 those keys would fall before the movement, so they are left
 * out.
 */
const dusty = (start: number, end: number) => ({
  bones: { shock: { scaleX: ease(start, 0.4, end, 1.3), scaleY: ease(start, 0.5, end, 1.15) } },
  slots: { shock: { alpha: start > 0 ? sharp(0, 0, start - 0.01, 0, start, 1, end, 0) : sharp(0, 1, end, 0) } },
});
/**
 * The body is squashed, rebounds a little too far at 0.3 and settles. In four pictures, `reel`
 * shows the seconds 0, 0.15, 0.3 and 0.45.
 */
const landing = layered(
  alive(0.6, 1, 0.5),
  {
    bones: {
      whole: { y: ease(0, -26, 0.3, 4, 0.6, 0), scaleX: ease(0, 1.12, 0.3, 0.98, 0.6, 1), scaleY: ease(0, 0.8, 0.3, 1.05, 0.6, 1) },
      head: { angle: ease(0, -18, 0.4, 0) },
    },
  },
  dusty(0, 0.6),
);
/**
 * Ends close to the pose that `tense` holds (y -30 and -32, scaleY 0.84 and 0.83), so the two join
 * smoothly in `tiao`.
 */
const crouch = layered(alive(0.9, 1, 0.5), {
  bones: {
    whole: { y: ease(0, 0, 0.6, -24, 0.9, -30), scaleX: ease(0, 1, 0.9, 1.09), scaleY: ease(0, 1, 0.9, 0.84), x: ease(0, 0, 0.9, -14) },
    head: { angle: ease(0, 0, 0.9, 10) },
  },
});

/**
 * A tremble made for two pictures: they fall on 0 and 0.1, exactly on the x keys -18 and -11. The
 * third key equals the first, so it can repeat.
 */
const tense = layered(alive(0.2, 1, 0.5), {
  bones: { whole: { y: ease(0, -32), scaleX: ease(0, 1.1), scaleY: ease(0, 0.83), x: sharp(0, -18, 0.1, -11, 0.2, -18) } },
});

/**
 * The jaw starts at -4, the middle of its movement in `alive`, and opens towards the -30 around
 * which it moves in `roar` and `fire`.
 */
const breathIn = layered(alive(0.6, 1, 0.3), {
  bones: {
    head: { angle: ease(0, 0, 0.6, 22), x: ease(0, 0, 0.6, -20) },
    whole: { angle: ease(0, 0, 0.6, 6) },
    jaw: { angle: ease(0, -4, 0.6, -18) },
  },
});
const agape = {
  head: { angle: wave(0.6, 2, { beats: 2, middle: -4 }), x: ease(0, 10) },
  jaw: { angle: wave(0.6, 3, { beats: 2, middle: -30 }) },
};
/**
 * The `head` below replaces the whole `head` of `agape`, including its x of 10, so only the jaw is
 * taken from there.
 */
const roar = layered(alive(0.6, 1, 0.4), {
  bones: {
    whole: { x: shake(0, 0.6, 5), angle: ease(0, 7), y: ease(0, 6) },
    ...agape,
    head: { angle: wave(0.6, 5, { beats: 2, middle: 12 }) },
    mane: { scaleX: wave(0.6, 0.08, { beats: 2, middle: 1.22 }), scaleY: wave(0.6, 0.08, { beats: 2, lag: 0.3, middle: 1.26 }) },
    armNear: { angle: ease(0, 16) },
  },
});
/**
 * Whole numbers of beats let the waves close after 0.6 seconds, which matters because `ph` shows
 * this six times in a row. No other movement here sets the alpha of the breath.
 */
const fire = layered(alive(0.6, 1, 0.4), {
  bones: {
    whole: { x: shake(0, 0.6, 4), angle: ease(0, -3) },
    ...agape,
    breath: {
      scaleX: wave(0.6, 0.07, { beats: 2, middle: 1 }),
      scaleY: wave(0.6, 0.2, { beats: 2, lag: 0.3, middle: 1.05 }),
      angle: wave(0.6, 4, { beats: 1 }),
    },
  },
  slots: { breath: { alpha: [[0, 1]] } },
});

/** It raises both fists and beats the ground with them. */
const slam = layered(
  alive(1.2, 1, 0.6),
  {
    bones: {
      whole: {
        angle: ease(0, 0, 0.45, 24, 0.6, 24, 0.75, -5, 1.2, 0),
        y: ease(0, 0, 0.45, 10, 0.6, 12, 0.75, -14, 1.2, 0),
        scaleY: ease(0.7, 1, 0.76, 0.9, 1.05, 1),
      },
      armNear: { angle: ease(0, 0, 0.45, 100, 0.6, 106, 0.75, 6, 1.2, 0) },
      armFar: { angle: ease(0, 0, 0.45, 112, 0.6, 116, 0.75, 12, 1.2, 0) },
      legNear: { angle: ease(0, 0, 0.45, -22, 0.6, -22, 0.75, 0) },
      legFar: { angle: ease(0, 0, 0.45, -22, 0.6, -22, 0.75, 0) },
      head: { angle: ease(0, 0, 0.45, -16, 0.75, 6, 1.2, 0) },
      jaw: { angle: ease(0, -4, 0.45, -26, 0.9, -26, 1.2, -4) },
    },
  },
  dusty(0.74, 1.2),
);

const dizzy = layered(alive(0.9, 1), {
  bones: {
    whole: { angle: wave(0.9, 5), x: wave(0.9, 8, { lag: 0.25 }) },
    head: { angle: wave(0.9, 13, { lag: 0.2, middle: -6 }), y: wave(0.9, 5, { lag: 0.4, middle: -10 }) },
    jaw: { angle: wave(0.9, 5, { middle: -18 }) },
  },
  slots: { eye: { picture: [[0, 'dizzy']] } },
});
const wary = layered(alive(0.6, 1), {
  bones: { whole: { x: ease(0, 0, 0.3, -10, 0.6, 0) }, head: { scaleX: ease(0, 1), angle: wave(0.6, 10, { middle: 6 }) } },
});

/** It curls up in its own fire. */
const curls = (slots: readonly string[]) =>
  layered(alive(0.9, 2), {
    bones: {
      whole: { scaleX: ease(0, 1, 0.9, 0.34), scaleY: ease(0, 1, 0.9, 0.4), angle: ease(0, 0, 0.9, -60) },
      mane: { scaleX: ease(0, 1.1, 0.9, 3), scaleY: ease(0, 1.1, 0.9, 3) },
    },
    slots: {
      eye: { picture: [[0, 'shut']] },
      ...Object.fromEntries(
        slots.filter((name) => !/mane|breath|shock/.test(name)).map((name) => [name, { alpha: sharp(0, 1, 0.6, 1, 0.9, 0.2) }]),
      ),
    },
  });

/**
 * A function, because `curls` must know the figure's slot names to fade them. A scene gives
 * `count` times `times` pictures: `tiao` has 5 + 4 + 4 + 1 + 4 = 18. Changing either number
 * therefore changes how many frames the action has.
 */
const scenes = (slots: readonly string[]) =>
  ({
    cc: [
      { move: leap, count: 2, times: 3 },
      { move: landing, count: 4 },
      { move: roar, count: 4, times: 4 },
      { move: alive(0.6, 1), count: 4, times: 2 },
    ],
    zd: [{ move: walk, count: 8 }],
    ty: [{ move: dizzy, count: 6, times: 2 }],
    sw: [
      { move: breathIn, count: 3 },
      { move: roar, count: 4, times: 6 },
      { move: alive(0.3, 1), count: 2 },
    ],
    tp: [
      { move: wary, count: 4, times: 4 },
      { move: crouch, count: 5 },
      { move: leap, count: 2, times: 5 },
    ],
    xs: [{ move: curls(slots), count: 6 }],
    tiao: [
      { move: crouch, count: 5 },
      { move: tense, count: 2, times: 2 },
      { move: leap, count: 2, times: 2 },
      { move: leap, count: 1 },
      { move: landing, count: 4 },
    ],
    ph: [
      { move: breathIn, count: 4 },
      { move: fire, count: 4, times: 6 },
      { move: alive(0.3, 1), count: 2 },
    ],
    pd: [{ move: slam, count: 8, times: 4 }],
  }) satisfies Record<string, Scene[]>;

/** The frames of one of the fire beast's actions, in this hide. */
export function ogreFrames(hide: keyof typeof hides, action: keyof ReturnType<typeof scenes>) {
  const figure = ogre(hides[hide]);
  // The frames are called `ns_2_hui_ph_0` and so on. For `ph` the figure stands further left, at
  // -40 instead of -14, which leaves more room on its right.
  return reel(
    `ns_2_${hide}_${action}`,
    { figure, scale: 0.56, at: [action === 'ph' ? -40 : -14, -8] },
    scenes(figure.slots.map((slot) => slot.name))[action],
  );
}
