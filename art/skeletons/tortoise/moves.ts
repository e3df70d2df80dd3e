/*
 * Defines every animation of the tortoise as tracks of keys for bones and slots. Most moves lay
 * their own tracks over `alive`, the constant swaying, and spread in helpers for what several
 * moves share: drawing in, coiling, roaring, bursts and showers. The helpers return plain objects,
 * so within one `bones` or `slots` a later entry replaces an earlier one of the same name
 * completely, and the order of the spreads matters. Unlike in the drawings, y counts upwards here:
 * the shell starts at 760 and falls to 0. Times are counted from the start of each move.
 */
import type { AnimationSource, BoneTracks, Key, SlotTracks } from '#engine/animation/SkeletonSource';
import { leadInto } from '../leadInto';
import { ease, sharp, together, wave } from '../motion';
import { burst, fading, layered, shake } from '../strikes';
import { chipped, freed, payout } from './parts';

/**
 * Tracks by bone name, ready to be spread into the `bones` of a move. Two helpers that steer the
 * same bone can't be combined this way, because the second one wins: in `taopao` the `brows`
 * written after `roar` replace those of the roar.
 */
type Bones = Record<string, BoneTracks>;

/**
 * The order is the order of the steps, since `walk` takes the lag from the index. The names have
 * to match the limbs in `tortoiseParts`, and `hidden` tells front from hind legs by the beginning
 * `fore`.
 */
const legs = ['hindNear', 'foreNear', 'hindFar', 'foreFar'] as const;

/** The snake sways and shows its tongue. The beard follows every movement. */
function alive(duration: number, beats: number, strength = 1): AnimationSource {
  // The lag grows along each chain, 0, 0.18, 0.24 for the snake and 0.1, 0.3, 0.5 from neck to
  // beard, so a movement starts at the root and runs out to the tip. `strength` damps the angles
  // of the snake, neck, head and beard, but not the tongue, tail, brows or the stretching of the
  // beard. The tongue moves around -18 by 20, so from -38 to 2, three times as often as the rest:
  // it is mostly drawn back and flicks out briefly.
  return {
    duration,
    bones: {
      serpent: { angle: wave(duration, 5 * strength, { beats }) },
      serpentHigh: { angle: wave(duration, 8 * strength, { beats, lag: 0.18 }) },
      snakeHead: { angle: wave(duration, -11 * strength, { beats, lag: 0.24 }) },
      tongue: { x: wave(duration, 20, { beats: beats * 3, middle: -18 }) },
      tail: { angle: wave(duration, 9, { beats, lag: 0.3 }) },
      neck: { angle: wave(duration, 3 * strength, { beats, lag: 0.1 }) },
      head: { angle: wave(duration, 4 * strength, { beats, lag: 0.3 }) },
      beard: {
        angle: wave(duration, 8 * strength, { beats, lag: 0.5 }),
        scaleY: wave(duration, 0.05, { beats: beats * 2, lag: 0.3, middle: 1 }),
      },
      brows: { y: wave(duration, 2.5, { beats, lag: 0.4 }) },
    },
  };
}

/** The tortoise walks one leg at a time. With each step it sinks and rocks. */
const walk = (duration: number, beats: number): AnimationSource =>
  together(alive(duration, beats), {
    bones: {
      body: { y: wave(duration, 6, { beats: beats * 2, lag: 0.15 }), angle: wave(duration, 2, { beats, lag: 0.1 }) },
      mountain: { angle: wave(duration, 0.8, { beats, lag: 0.3 }) },
      ...Object.fromEntries(
        legs.map((leg, i) => {
          // A quarter of a beat between legs spreads the four steps evenly. There is a lag for
          // each leg, so `?? 0` only satisfies the type checker.
          const lag = [0, 0.25, 0.5, 0.75][i] ?? 0;
          // The wave runs from 5 - 13 = -8 to 5 + 13 = 18, and everything below 0 is cut off, so
          // the foot rests on the ground for a part of the beat instead of sinking into it. The
          // shift of a quarter beat against the swing puts the highest point in the middle of the
          // swing and not at its end.
          const lifted = wave(duration, 13, { beats, lag: lag - 0.25, middle: 5 }).map(([time, value]): Key => [time, Math.max(0, value)]);
          return [leg, { angle: wave(duration, 13, { beats, lag }), y: lifted }];
        }),
      ),
    },
  });

/** Draws the head and the legs into the shell, which comes down. The numbers are alternately times and how far, from 0 to 1. */
function hidden(...keys: number[]): Bones {
  // Values at odd places are multiplied by `size`, and times at even places stay as they are. In
  // `chuchang` the keys 0, 1, 1.25, 1, 1.5, 0.56 give the body y = -92 until 1.25 and -51.52 at
  // 1.5.
  const by = (size: number) => ease(...keys.map((value, i) => (i % 2 ? value * size : value)));
  // Neck, tail and legs hang on the body and sink with it, so their values are relative to it: the
  // legs rise by 112 while the body falls by 92. Front legs go back by 24 and hind legs forward by
  // 24, towards the middle. The beard rests at scale 1, not 0, so it has its own formula, which
  // ends at 0.4. Values outside 0 to 1 are allowed and overshoot: -0.08 in `jiefeng` lifts the
  // body by about 7 before it settles.
  return {
    body: { y: by(-92) },
    neck: { x: by(-178), y: by(10), angle: by(-14) },
    beard: { scaleY: ease(...keys.map((value, i) => (i % 2 ? 1 - 0.6 * value : value))) },
    tail: { x: by(90) },
    ...Object.fromEntries(legs.map((leg) => [leg, { y: by(112), x: by(leg.startsWith('fore') ? -24 : 24) }])),
  };
}
/** Hides the snake behind the shell. The numbers mean the same. */
const coiled = (...keys: number[]): Bones => {
  const by = (size: number) => ease(...keys.map((value, i) => (i % 2 ? value * size : value)));
  // `serpentHigh` hangs on `serpent`, so its -70 comes on top of the -24 below it. The snake only
  // disappears because it sinks by 150 to where the shell, with its greater depth, covers it.
  return { serpent: { x: by(96), y: by(-150), angle: by(-24) }, serpentHigh: { angle: by(-70) } };
};

/**
 * Opens both mouths from `start` to `open`, holds them slightly less wide until `close`, and shuts
 * them by `end`; the four times must rise in this order. At the widest the jaw is 34 down and the
 * muzzle 8 up, a gap of 42, which shrinks to 36 at `close`. `taopao` uses it for fright as well.
 */
const roar = (start: number, open: number, close: number, end: number): Bones => ({
  jaw: { y: ease(0, 0, start, 0, open, -34, close, -30, end, 0) },
  muzzle: { y: ease(0, 0, start, 0, open, 8, close, 6, end, 0) },
  brows: { y: ease(0, 0, start, 0, open, -7, close, -6, end, 0) },
  snakeJaw: { angle: ease(0, 0, start, 0, open, -34, close, -30, end, 0), y: ease(0, 0, start, 0, open, -6, close, -6, end, 0) },
});

/**
 * Each pair is a time and the name of a picture. Pictures switch at once, without blending, and
 * the last one stays, so a move that ends in the normal pose has to name `eyes` again.
 */
const shows = (...keys: [number, string][]): Record<string, SlotTracks> => ({ eyes: { picture: keys } });
/**
 * Single keys at time 0, which hold for the whole move. Chains and lock have alpha 0 in
 * `tortoiseParts` and need a 1 here to be seen. The parts of the snake are made invisible one by
 * one, so `fengyin` has no need of `coiled`. Shell, coil and mountain change to their stone
 * pictures, named with `Stone` at the end.
 */
const sealed: Record<string, SlotTracks> = {
  ...fading(['chains', 'lock'], [[0, 1]]),
  ...fading(['tongue', 'snakeHead', 'snakeJaw', 'snakeEye', 'collar', 'serpent', 'serpentHigh'], [[0, 0]]),
  ...Object.fromEntries(['shell', 'coil', 'mountain'].map((name) => [name, { picture: [[0, `${name}Stone`]] }])),
  ...shows([0, 'eyesGlow']),
};

/**
 * Times that belong together are repeated in several tracks and must be moved together. In
 * `jisuan` the feet are down at 1.28, when the burst begins, and crystals and gold follow at 1.3;
 * the start of the gold is set in `payout`, which `die` shares. In `fengyin` the later `body`
 * replaces the one from `hidden`, so the body sinks the full 92 though the limbs are drawn in by
 * 0.62. The spin in `taopao` is a `scaleX` that changes its sign every 0.1, from -1 at 0.9 to
 * 0.325 at 2.4. `satisfies` keeps the exact names for the lookup below.
 */
const moves = {
  // The closed shell comes down from above. The tortoise looks outside and stands up, and both creatures roar.
  chuchang: layered(alive(4, 2, 0.6), {
    bones: {
      whole: {
        y: [...sharp(0, 760), ...sharp(0.62, 0), ...ease(0.78, 46, 0.95, 0)],
        angle: ease(0, -50, 0.62, 0, 0.8, 5, 1, 0),
        scaleX: ease(0.55, 0.94, 0.68, 1.14, 0.85, 0.97, 1, 1, 2.6, 1, 2.85, 1.09, 3.3, 1.07, 3.7, 1),
        scaleY: ease(0.55, 1.08, 0.68, 0.8, 0.85, 1.06, 1, 1, 2.6, 1, 2.85, 1.09, 3.3, 1.07, 3.7, 1),
      },
      ...hidden(0, 1, 1.25, 1, 1.5, 0.56, 2, 0.56, 2.3, 0),
      ...coiled(0, 1, 2.2, 1, 2.6, 0),
      head: { angle: ease(0, 0, 1.5, 0, 1.7, 9, 1.95, -9, 2.3, 0, 2.6, -14, 2.85, 9, 3.3, 7, 3.7, 0) },
      ...roar(2.55, 2.8, 3.35, 3.7),
      ...burst(0.62, 1.3).bones,
    },
    slots: { ...burst(0.62, 1.3).slots, glowing: { alpha: ease(0, 0, 2.3, 0, 2.8, 1, 3.4, 0.8, 3.9, 0) } },
  }),

  // The tortoise is made of stone and in chains. Something inside rattles at the lock.
  fengyin: layered(alive(3.6, 1, 0.4), {
    bones: {
      ...hidden(0, 0.62),
      body: {
        y: ease(0, -92),
        x: [...shake(1.5, 2.1, 8), ...shake(2.5, 2.9, 12).slice(1)],
        angle: [...shake(1.5, 2.1, 1.2), ...shake(2.5, 2.9, 2).slice(1)],
      },
      lock: { angle: ease(0, 0, 1.5, 0, 1.62, 14, 1.78, -12, 1.95, 8, 2.15, -4, 2.5, 0, 2.6, 18, 2.78, -14, 2.95, 9, 3.2, -3, 3.5, 0) },
      chains: { scaleX: ease(0, 1, 2.5, 1, 2.6, 1.02, 2.7, 1), scaleY: ease(0, 1, 2.5, 1, 2.6, 1.03, 2.7, 1) },
      brows: { y: ease(0, 0, 1.4, -5, 3, -5, 3.6, 0) },
    },
    slots: { ...sealed, glowing: { alpha: ease(0, 0, 1.4, 0, 1.7, 0.5, 2.2, 0.1, 2.6, 0.8, 3.3, 0) } },
  }),

  // A blow: light shines between the plates, splinters fly, and the head jerks back.
  jipo: layered(alive(1, 1, 0.5), {
    bones: {
      whole: {
        x: shake(0, 0.5, 18),
        angle: ease(0, 0, 0.08, 8, 0.3, -4, 0.6, 1, 1, 0),
        scaleX: ease(0, 1.08, 0.14, 0.95, 0.35, 1.02, 0.6, 1),
        scaleY: ease(0, 0.88, 0.14, 1.07, 0.35, 0.98, 0.6, 1),
      },
      ...hidden(0, 0.3, 0.12, 0.7, 0.45, 0.6, 0.8, 0),
      ...coiled(0, 0, 0.12, 0.24, 0.8, 0),
      ...roar(0, 0.08, 0.3, 0.8),
      ...chipped.bones,
      ...burst(0, 1.5).bones,
    },
    slots: {
      ...chipped.slots,
      ...burst(0, 1.5).slots,
      glowing: { alpha: ease(0, 1, 0.5, 0.9, 1, 0) },
      ...shows([0, 'eyesShut'], [0.6, 'eyes']),
    },
  }),

  // It draws itself into its shell, trembles, and breaks the last of its chains.
  jiefeng: layered(alive(3.4, 2, 0.5), {
    bones: {
      whole: {
        x: shake(0.55, 1.5, 9),
        y: ease(0, 0, 1.45, -10, 1.68, 84, 1.95, 0),
        scaleX: ease(0, 1, 1.45, 1.08, 1.62, 0.94, 1.97, 1.1, 2.2, 1.04, 2.9, 1.06, 3.4, 1),
        scaleY: ease(0, 1, 1.45, 0.88, 1.62, 1.12, 1.97, 0.9, 2.2, 1.04, 2.9, 1.06, 3.4, 1),
      },
      ...hidden(0, 0, 0.45, 1, 1.48, 1, 1.66, -0.08, 1.9, 0),
      ...coiled(0, 0, 0.45, 0.9, 1.5, 0.9, 1.75, -0.12, 2.1, 0),
      head: { angle: ease(0, 0, 1.5, -16, 1.75, 12, 2.7, 9, 3.2, 0) },
      ...roar(1.55, 1.75, 2.7, 3.1),
      ...freed.bones,
      ...burst(1.5, 2).bones,
    },
    slots: {
      ...freed.slots,
      ...burst(1.5, 2).slots,
      glowing: { alpha: ease(0, 0, 0.5, 0.2, 0.7, 0.9, 0.85, 0.3, 1.05, 1, 1.2, 0.5, 1.45, 1, 2.6, 0.8, 3.4, 0) },
      ...shows([0, 'eyes'], [0.5, 'eyesGlow'], [3, 'eyes']),
    },
  }),

  yidong: walk(4, 2),

  // It is exhausted and pants, and the snake hangs over the shell.
  xuruo: layered(alive(3.2, 1, 0.4), {
    bones: {
      body: { y: wave(3.2, 4, { beats: 2, middle: -46 }), angle: wave(3.2, 0.8, { beats: 1, middle: -3 }) },
      shell: { scaleY: wave(3.2, 0.018, { beats: 2, middle: 0.98 }) },
      hindNear: { angle: ease(0, -26), y: ease(0, 30) },
      hindFar: { angle: ease(0, -18), y: ease(0, 30) },
      foreNear: { angle: ease(0, 24), y: ease(0, 36) },
      foreFar: { angle: ease(0, 32), y: ease(0, 40) },
      neck: { angle: wave(3.2, 3, { beats: 2, middle: -30 }), x: ease(0, -8) },
      head: { angle: wave(3.2, 3, { beats: 2, lag: 0.2, middle: 12 }) },
      beard: { angle: wave(3.2, 5, { beats: 2, lag: 0.4, middle: 16 }), scaleY: ease(0, 0.8) },
      jaw: { y: wave(3.2, 8, { beats: 4, middle: -18 }) },
      brows: { y: wave(3.2, 2, { beats: 2, middle: 5 }), scaleY: ease(0, 0.86) },
      serpent: { angle: wave(3.2, 2, { middle: -5 }), y: ease(0, -16) },
      serpentHigh: { angle: wave(3.2, 4, { lag: 0.1, middle: -20 }) },
      snakeHead: { angle: wave(3.2, 5, { lag: 0.2, middle: -46 }) },
      snakeJaw: { angle: ease(0, -16) },
    },
    slots: {
      ...shows([0, 'eyesTired']),
      snakeEye: { picture: [[0, 'snakeEyeCaught']] },
      glowing: { alpha: wave(3.2, 0.18, { beats: 2, middle: 0.2 }) },
    },
  }),

  // It rises and comes down with all its weight. The crystals shake, and gold flies out of the shell.
  jisuan: layered(alive(3.6, 2, 0.6), {
    bones: {
      whole: {
        angle: ease(0, 0, 0.3, -4, 0.95, 21, 1.1, 22, 1.28, -5, 1.5, 2, 1.75, 0),
        y: ease(0, 0, 0.3, -14, 0.95, 62, 1.1, 66, 1.28, -16, 1.5, 10, 1.75, 0),
        scaleY: ease(0, 1, 0.3, 0.93, 0.95, 1.05, 1.24, 1.02, 1.32, 0.84, 1.55, 1.05, 1.8, 1),
        scaleX: ease(0, 1, 0.3, 1.05, 0.95, 0.98, 1.24, 1, 1.32, 1.1, 1.55, 0.98, 1.8, 1),
      },
      foreNear: { angle: ease(0, 0, 0.3, -8, 0.95, 42, 1.1, 46, 1.28, 0) },
      foreFar: { angle: ease(0, 0, 0.3, -8, 0.9, 58, 1.1, 56, 1.28, 0) },
      hindNear: { angle: ease(0, 0, 0.95, -20, 1.1, -20, 1.28, 0) },
      hindFar: { angle: ease(0, 0, 0.95, -20, 1.1, -20, 1.28, 0) },
      mountain: { scaleY: ease(0, 1, 1.28, 1, 1.36, 1.2, 1.5, 0.94, 1.7, 1.04, 1.9, 1), x: shake(1.3, 2.2, 5) },
      head: { angle: ease(0, 0, 0.95, -14, 1.1, -16, 1.3, 18, 1.6, -4, 1.9, 0) },
      serpent: { angle: ease(0, 0, 0.95, -12, 1.1, -14, 1.32, 18, 1.6, -6, 2, 0) },
      ...roar(0.5, 0.9, 1.9, 2.5),
      ...payout.bones,
      ...burst(1.28, 1.8).bones,
    },
    slots: {
      ...payout.slots,
      ...burst(1.28, 1.8).slots,
      glowing: { alpha: ease(0, 0, 0.4, 0.3, 1.1, 1, 2.2, 0.9, 3.4, 0) },
      ...shows([0, 'eyes'], [0.5, 'eyesGlow'], [2.6, 'eyes']),
    },
  }),

  // It is startled, draws everything into the shell, and spins away.
  taopao: layered(alive(2.4, 2, 0.5), {
    bones: {
      whole: {
        y: ease(0, 0, 0.18, 40, 0.4, 0, 1.1, -20, 2.4, 620),
        x: ease(1.1, 0, 1.4, -40, 2.4, 760),
        angle: ease(0, 0, 0.8, 0, 1.1, -8, 2.4, 24),
        scaleX: [
          ...ease(0, 1, 0.8, 1),
          ...Array.from({ length: 16 }, (_, i): Key => [0.9 + i * 0.1, (i % 2 ? 1 : -1) * (1 - i * 0.045), 'smooth']),
        ],
        scaleY: ease(0, 1, 0.18, 1.08, 0.4, 0.94, 0.6, 1, 1.1, 1, 2.4, 0.34),
      },
      ...hidden(0, 0, 0.4, 0, 0.7, 1.05),
      ...coiled(0, 0, 0.45, -0.1, 0.8, 1.1),
      ...roar(0, 0.14, 0.4, 0.6),
      brows: { y: ease(0, 0, 0.14, 22, 0.6, 16) },
    },
  }),

  // A blow, which is played on top of any other animation.
  hurt: {
    duration: 0.5,
    bones: {
      whole: { x: sharp(0, 0, 0.05, -16, 0.13, 9, 0.22, -5, 0.34, 0), scaleY: ease(0, 1, 0.07, 0.94, 0.22, 1.02, 0.5, 1) },
      head: { angle: ease(0, 0, 0.07, 14, 0.26, -6, 0.5, 0), x: ease(0, 0, 0.07, -22, 0.35, 0) },
      brows: { y: ease(0, 0, 0.07, 12, 0.35, 0) },
      eyes: { scaleY: ease(0, 1, 0.05, 0.3, 0.22, 0.3, 0.36, 1) },
    },
  },

  // It staggers, falls on its back, and kicks while its treasure pours out.
  die: layered(alive(3.8, 3, 0.6), {
    bones: {
      whole: {
        angle: ease(0, 0, 0.25, 9, 0.55, -10, 0.85, 14, 1.25, 186, 1.5, 168, 1.75, 189, 2, 173, 2.3, 186, 2.6, 176, 3, 181),
        y: ease(0, 0, 0.85, 10, 1.08, 210, 1.28, -70, 1.4, -40, 1.52, -70),
        scaleX: ease(1.2, 1, 1.3, 1.1, 1.5, 1, 3.1, 1, 3.25, 1.08, 3.8, 0.2),
        scaleY: ease(1.2, 1, 1.3, 0.86, 1.5, 1, 3.1, 1, 3.25, 1.08, 3.8, 0.2),
      },
      ...Object.fromEntries(legs.map((leg, i) => [leg, { angle: wave(3.8, 20, { beats: 9, lag: i * 0.3 }) }])),
      mountain: { scaleY: ease(0, 1, 1.2, 1, 1.3, 0.3) },
      serpent: { angle: ease(0, 0, 1, 10, 1.3, 66) },
      jaw: { y: ease(0, 0, 0.2, -28, 3.8, -22) },
      ...payout.bones,
      ...burst(1.28, 1.5).bones,
    },
    slots: {
      ...payout.slots,
      ...burst(1.28, 1.5).slots,
      ...shows([0, 'eyesShut'], [0.5, 'eyesCaught']),
      snakeEye: { picture: [[0, 'snakeEyeCaught']] },
    },
  }),
} satisfies Record<string, AnimationSource>;

/**
 * The second spread replaces four moves with versions that `leadInto` makes from the walk and the
 * move, while `moves` itself stays as it is. These four come back to the resting pose at their
 * end. `taopao` leaves the picture, `die` shrinks to 0.2, and `hurt` is laid over other moves, so
 * they are taken over unchanged.
 */
export const tortoiseMoves: Record<string, AnimationSource> = {
  ...moves,
  ...Object.fromEntries((['chuchang', 'jipo', 'jiefeng', 'jisuan'] as const).map((name) => [name, leadInto(moves.yidong, moves[name])])),
};
