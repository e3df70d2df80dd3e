/*
 * Turns a coat and an action into the frames of the lion. The moves are tracks for bones and
 * slots, whose names must match the limbs of `lion`, and they all build on `alive`, a common sway
 * of the head and the soft parts. `scenes` lists the moves that make up an action, and
 * `lionFrames` hands this list to `reel` together with the figure. The moves do not depend on the
 * coat, so one set serves them all.
 */
import type { AnimationSource } from '#engine/animation/SkeletonSource';
import { ease, sharp, wave } from '../motion';
import { layered, shake } from '../strikes';
import { type Coat, lion } from './lion';
import { reel, type Scene } from './reel';

/**
 * `satisfies` checks each entry against `Coat` but keeps the keys as literal types, so
 * `lionFrames` accepts just these names. The key also becomes part of the reel's name, as in
 * `ns_1_lv_zd`.
 */
const coats = {
  lv: { ink: '#0e3a2a', colour: '#2fb05e', mane: '#ffb92e', fringes: ['#fff2c8', '#e8402a'], accent: '#e8402a' },
  lan: { ink: '#102458', colour: '#2f86e8', mane: '#ff8a2e', fringes: ['#ffffff', '#ffc53a'], accent: '#ff5a2e' },
  zi: { ink: '#2c104e', colour: '#9a48e0', mane: '#ff6aa0', fringes: ['#ffe9b0', '#2fc8b0'], accent: '#ffb92e' },
} satisfies Record<string, Coat>;

/** The head sways, and the soft parts follow it. */
const alive = (duration: number, beats: number, strength = 1): AnimationSource => ({
  duration,
  bones: {
    tail: { angle: wave(duration, 13 * strength, { beats, lag: 0.2 }) },
    head: { angle: wave(duration, 5 * strength, { beats, lag: 0.1 }), y: wave(duration, 5 * strength, { beats, lag: 0.3 }) },
    jaw: { y: wave(duration, 7, { beats, lag: 0.55, middle: -6 }) },
    brows: { y: wave(duration, 3, { beats, lag: 0.5 }) },
    horn: { angle: wave(duration, 2, { beats, lag: 0.4 }) },
    collar: { angle: wave(duration, 4, { beats, lag: 0.35 }) },
  },
});

/**
 * The lift lags the swing by 0.25, so that a paw moves in a loop and not to and fro on one line.
 * `walk` gives diagonal legs almost the same lag, 0 and 0.05 or 0.5 and 0.55, so the two pairs
 * step by turns.
 */
const step = (lag: number) => ({ angle: wave(1.2, 24, { lag }), y: wave(1.2, 11, { lag: lag + 0.25, middle: 8 }) });
const walk = layered(alive(1.2, 1), {
  bones: {
    whole: { y: wave(1.2, 7, { beats: 2 }), angle: wave(1.2, 2.4, { lag: 0.2 }) },
    hindNear: step(0),
    foreNear: step(0.5),
    hindFar: step(0.55),
    foreFar: step(0.05),
  },
});

/** The lion stands up on its hind legs and shakes its head to the drum. */
const dance = layered(alive(1.2, 2, 1.5), {
  bones: {
    whole: { angle: wave(1.2, 7, { middle: 4 }), y: wave(1.2, 9, { beats: 2, middle: -6 }) },
    head: { angle: wave(1.2, 13, { beats: 2 }) },
    foreNear: { angle: wave(1.2, 26, { middle: 24 }), y: wave(1.2, 10, { middle: 14 }) },
    foreFar: { angle: wave(1.2, 26, { lag: 0.5, middle: 24 }), y: wave(1.2, 10, { lag: 0.5, middle: 14 }) },
    hindNear: { angle: wave(1.2, 5, { middle: -12 }) },
    hindFar: { angle: wave(1.2, 5, { middle: -12 }) },
  },
});

/**
 * The lion grows from a fifth of its size, lands at 0.66 seconds and is squashed at 0.74, when it
 * is 1.14 wide and 0.78 high. The tracks of `whole` end at 0 or 1, their values at rest, so that
 * the next move can take over.
 */
const arrival = layered(alive(1.2, 1), {
  bones: {
    whole: {
      y: [...sharp(0, -20), ...ease(0.45, 26), ...sharp(0.66, 0), ...ease(0.8, -22, 1, 6, 1.2, 0)],
      angle: ease(0, 24, 0.45, 10, 0.66, -4, 1.2, 0),
      scaleX: sharp(0, 0.2, 0.3, 0.8, 0.66, 0.94, 0.74, 1.14, 1, 0.98, 1.2, 1),
      scaleY: sharp(0, 0.2, 0.3, 0.8, 0.66, 1.08, 0.74, 0.78, 1, 1.04, 1.2, 1),
    },
    puff: { scaleX: ease(0, 1, 0.4, 1.5), scaleY: ease(0, 1, 0.4, 1.4), y: ease(0, 20, 0.4, 60) },
  },
  slots: { puff: { alpha: sharp(0, 1, 0.18, 0.8, 0.4, 0) } },
});

/**
 * A single key at time 0 holds the pose throughout. For bones a positive y goes up, the reverse of
 * the drawings: the jaw drops by 52 while the brows rise by 10. `roar` spreads this after its own
 * `head`, so a `head` added here would replace that one.
 */
const agape = { jaw: { y: ease(0, -52) }, muzzle: { y: ease(0, 10) }, eyes: { y: ease(0, 6) }, brows: { y: ease(0, 10) } };
const breathIn = layered(alive(0.45, 1, 0.3), {
  bones: {
    head: { angle: ease(0, 0, 0.45, 20), x: ease(0, 0, 0.45, -22) },
    whole: { angle: ease(0, 0, 0.45, 5) },
    jaw: { y: ease(0, 0, 0.45, -14) },
  },
});
/**
 * The head is thrust forward at once, from the -22 at the end of `breathIn` to 16. `call` moves
 * outwards and fades within one pass, so each repeat sends out a new wave.
 */
const roar = layered(alive(0.6, 1, 0.4), {
  bones: {
    whole: { x: shake(0, 0.6, 5), angle: ease(0, -3) },
    head: {
      angle: wave(0.6, 3, { beats: 2, middle: -6 }),
      x: ease(0, 16),
      scaleX: wave(0.6, 0.02, { beats: 2, middle: 1.08 }),
      scaleY: wave(0.6, 0.02, { beats: 2, middle: 1.08 }),
    },
    ...agape,
    call: { x: sharp(0, 20, 0.6, 70), scaleX: sharp(0, 0.7, 0.6, 1.1), scaleY: sharp(0, 0.7, 0.6, 1.1) },
  },
  slots: { call: { alpha: sharp(0, 1, 0.3, 1, 0.6, 0.3) } },
});

/**
 * The picture's name has to be the key that `lion` adds to the figure's pictures.
 */
const dizzy = layered(alive(0.9, 1), {
  bones: {
    whole: { angle: wave(0.9, 6), x: wave(0.9, 8, { lag: 0.25 }) },
    head: { angle: wave(0.9, 15, { lag: 0.2 }), y: wave(0.9, 5, { lag: 0.4, middle: -8 }) },
    jaw: { y: wave(0.9, 6, { middle: -20 }) },
    brows: { y: ease(0, 12) },
  },
  slots: { eyes: { picture: [[0, 'dizzy']] } },
});

const afraid = layered(alive(0.6, 1, 0.5), {
  bones: {
    whole: { x: shake(0, 0.6, 7), scaleY: ease(0, 0.95) },
    jaw: { y: ease(0, -36) },
    brows: { y: ease(0, 18) },
    eyes: { scaleX: ease(0, 1.1), scaleY: ease(0, 1.12) },
  },
});
/** It turns around, runs on the spot, and disappears in a cloud. */
const flight = layered(alive(1.8, 3), {
  bones: {
    whole: {
      scaleX: [[0, -1]],
      x: ease(0, 0, 0.9, 30, 1.4, -60),
      angle: wave(1.8, 4, { beats: 3, middle: -6 }),
      y: wave(1.8, 10, { beats: 6, middle: 6 }),
    },
    ...Object.fromEntries(
      ['hindNear', 'foreNear', 'hindFar', 'foreFar'].map((leg, i) => [leg, { angle: wave(1.8, 40, { beats: 3, lag: i * 0.27 }) }]),
    ),
    puff: { scaleX: ease(1, 0.4, 1.35, 1.4, 1.8, 1.7), scaleY: ease(1, 0.4, 1.35, 1.3, 1.8, 1.5), angle: ease(1, 0, 1.8, 40) },
  },
  slots: { puff: { alpha: sharp(0, 0, 1, 0, 1.1, 1, 1.45, 1, 1.79, 0) } },
});
/**
 * Hides the lion at 1.3 seconds, while the cloud of `flight` is opaque, from 1.1 to 1.45. `puff`
 * is left out because it has its own track there and must outlast the lion, and `call` because the
 * 1 at the start would make it visible.
 */
const gone = (slots: readonly string[]): AnimationSource =>
  layered(flight, {
    slots: Object.fromEntries(
      slots.filter((name) => name !== 'puff' && name !== 'call').map((name) => [name, { alpha: sharp(0, 1, 1.3, 1, 1.32, 0) }]),
    ),
  });

/** It stamps its feet and shakes its coat. */
const shaken = layered(alive(1.35, 1, 1.5), {
  bones: {
    whole: { angle: wave(1.35, 5), x: wave(1.35, 12, { lag: 0.25 }), y: wave(1.35, 9, { beats: 2, lag: 0.1, middle: 2 }) },
    head: { angle: wave(1.35, 17, { beats: 2, lag: 0.15 }) },
    foreNear: { angle: wave(1.35, 22, { middle: 14 }), y: wave(1.35, 14, { middle: 14 }) },
    foreFar: { angle: wave(1.35, 22, { lag: 0.5, middle: 14 }), y: wave(1.35, 14, { lag: 0.5, middle: 14 }) },
    jaw: { y: wave(1.35, 16, { beats: 2, middle: -26 }) },
  },
});

type Action = 'cc' | 'zd' | 'ty' | 'nh' | 'tp' | 'sw';

/**
 * The moves of a list follow one another. `gone` has to stay last in its list, because at its end
 * both the lion and the cloud are invisible.
 */
const scenes = (action: Action, slots: readonly string[]): Scene[] =>
  ({
    cc: [
      { move: arrival, count: 8 },
      { move: dance, count: 8, times: 5 },
      { move: alive(1, 1), count: 3 },
    ],
    zd: [{ move: walk, count: 8, times: 2 }],
    ty: [
      { move: dizzy, count: 6, times: 2 },
      { move: dizzy, count: 1 },
    ],
    nh: [
      { move: breathIn, count: 3 },
      { move: roar, count: 4, times: 5 },
      { move: alive(0.45, 1), count: 3 },
    ],
    tp: [
      { move: afraid, count: 4, times: 3 },
      { move: gone(slots), count: 13 },
    ],
    sw: [{ move: shaken, count: 9, times: 2 }],
  })[action];

/** The frames of one of the lion's actions, in this coat. */
export function lionFrames(coat: keyof typeof coats, action: Action) {
  const figure = lion(coats[coat]);
  // The names are read from the figure, so `gone` also hides a limb that is added to `lion` later.
  const slots = figure.slots.map((slot) => slot.name);
  return reel(`ns_1_${coat}_${action}`, { figure, scale: 0.6, at: [42, 0] }, scenes(action, slots));
}
