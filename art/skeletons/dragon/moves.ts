import type { AnimationSource, BoneTracks, SlotSource } from '#engine/animation/SkeletonSource';
import { ease, sharp, sized, together, wave } from '../motion';
import { ripple } from '../serpent';
import { fades, swaps } from '../shown';
import { sections } from './body';
import { dragonParts, spoils } from './parts';

/** The angle between two sections when the dragon is rolled up into a wheel, in degrees. */
const wheel = 19;

interface Swim {
  strength?: number;
  /** Returns how far the dragon is rolled up into a wheel at a moment, from 0 to 1. */
  rolled?: (time: number) => number;
}

/** The dragon floats in the current. Its body moves in waves, and its head stays calm. */
function hovers(duration: number, beats: number, { strength = 1, rolled }: Swim = {}): AnimationSource {
  const slow = { beats };
  const fast = { beats: beats * 2 };
  const bend = (time: number, section: number) =>
    rolled && section > 0
      ? rolled(Math.max(0, time - (0.25 * section) / sections)) * (wheel - (dragonParts[`body${section}`]?.angle ?? 0))
      : 0;
  return {
    duration,
    bones: {
      float: { y: wave(duration, 9 * strength, slow) },
      ...ripple('body', sections, duration, 2.2 * strength, { beats, waves: 0.9, ...(rolled ? { bend } : {}) }),
      neck: { angle: wave(duration, 3 * strength, slow) },
      jaw: { angle: wave(duration, 3, { ...slow, lag: 0.25, middle: -3 }) },
      mane: { angle: wave(duration, 4, { ...fast, lag: 0.2 }), scaleX: wave(duration, 0.04, { ...fast, middle: 1 }) },
      beard: { angle: wave(duration, 8, { ...fast, lag: 0.3 }) },
      ear: { angle: wave(duration, 8, { ...slow, lag: 0.3 }) },
      whisker: { angle: wave(duration, 9, { ...slow, lag: 0.2 }) },
      whiskerFar: { angle: wave(duration, 9, { ...slow, lag: 0.45 }) },
      arm: { angle: wave(duration, 9 * strength, { ...slow, lag: 0.1 }) },
      armFar: { angle: wave(duration, 9 * strength, { ...slow, lag: 0.5 }) },
      leg: { angle: wave(duration, 10 * strength, { ...slow, lag: 0.6 }) },
      tail: { angle: wave(duration, 16 * strength, { ...slow, lag: 0.9 }), scaleY: wave(duration, 0.12, { ...fast, middle: 1 }) },
    },
  };
}

/** The dragon draws back, throws its head forwards and spits fire. The movement begins at `start`. */
const roar = (start: number): { bones: Record<string, BoneTracks>; slots: AnimationSource['slots'] } => {
  const [back, out, end] = [start + 0.4, start + 0.55, start + 1.2];
  return {
    bones: {
      neck: {
        x: ease(start, 0, back, -34, out, 42, end, 26, end + 0.35, 0),
        y: ease(start, 0, back, 20, out, -12, end, -6, end + 0.35, 0),
        angle: ease(start, 0, back, 20, out, -9, end, -6, end + 0.35, 0),
      },
      jaw: { angle: ease(start, -3, back, 4, out, -27, end, -24, end + 0.25, -3) },
      throat: { angle: ease(back, 0, out, -11, end, -10, end + 0.25, 0) },
      brow: { angle: ease(start, 0, out, -9, end, -9, end + 0.3, 0) },
      breath: {
        scaleX: ease(back, 0.2, out + 0.15, 1.08, out + 0.3, 0.94, out + 0.42, 1.06, end, 0.9),
        scaleY: ease(back, 0.3, out + 0.1, 1.1, out + 0.25, 0.86, out + 0.4, 1.1, end, 0.4),
      },
    },
    slots: { breath: { alpha: sharp(back, 0, back + 0.1, 1, end - 0.12, 1, end + 0.05, 0) } },
  };
};

/** Returns a function whose value moves smoothly from `from` to `to` between the two times, and stays the same before and after them. */
const between = (start: number, from: number, end: number, to: number) => (time: number) => {
  const part = Math.min(1, Math.max(0, (time - start) / (end - start)));
  return from + (to - from) * part * part * (3 - 2 * part);
};

/** The thunder dragon's animations, by the names that the game uses. */
export function dragonMoves(slots: readonly SlotSource[]): Record<string, AnimationSource> {
  return {
    stand: hovers(3.2, 1),
    // The dragon shoots up from the deep, rolled up, and unrolls.
    '1': together(hovers(2, 1, { rolled: between(0.6, 1, 1.3, 0) }), {
      bones: {
        whole: {
          y: ease(0, -660, 0.7, 70, 1.1, -24, 1.5, 8, 1.8, 0),
          angle: ease(0, -720, 0.85, 10, 1.2, -5, 1.6, 0),
          ...sized(0, 0.6, 0.7, 1.08, 1.1, 0.96, 1.5, 1),
        },
      },
      slots: fades(slots, 0, 0, 0.12, 1),
    }),
    move: together(hovers(2.2, 1), roar(0.3)),
    // A hit that pays: the dragon staggers, and gold falls out of its scales.
    '2': together(
      together(hovers(1.6, 1, { strength: 1.5 }), {
        bones: spoils.bones,
        slots: { ...spoils.slots, ...swaps('eye', 'eye', 'eyeShut', 0.04, 0.7) },
      }),
      {
        bones: {
          whole: {
            x: sharp(0, 0, 0.06, -34, 0.16, -22, 0.24, -30, 0.34, -14, 0.9, 0),
            angle: ease(0, 0, 0.1, 9, 0.4, -5, 0.8, 2, 1.1, 0),
            scaleX: ease(0, 1, 0.08, 0.92, 0.3, 1.05, 0.6, 1),
            scaleY: ease(0, 1, 0.08, 1.07, 0.3, 0.96, 0.6, 1),
          },
          neck: { angle: ease(0, 0, 0.1, 26, 0.45, -10, 0.9, 0), x: ease(0, 0, 0.1, -20, 0.5, 8, 0.9, 0) },
          jaw: { angle: ease(0, -3, 0.08, -28, 0.6, -20, 0.9, -3) },
          throat: { angle: ease(0, 0, 0.08, -11, 0.6, -8, 0.9, 0) },
        },
      },
    ),
    // The dragon rolls up and disappears in light.
    '3': together(hovers(1.8, 1, { rolled: between(0.3, 0, 0.8, 1) }), {
      bones: {
        whole: {
          y: ease(0, 0, 0.35, -40, 1.3, 40),
          angle: ease(0.35, 0, 1.4, -1080),
          ...sized(0, 1, 0.35, 1.08, 0.9, 0.85, 1.4, 0.2),
        },
        light: { ...sized(0.7, 0.2, 1.35, 1.25, 1.8, 1.6), angle: ease(0.7, 0, 1.8, 70) },
        jaw: { angle: ease(0, -3, 0.35, -26, 0.8, 0) },
      },
      slots: { ...fades(slots, 1.15, 1, 1.4, 0), light: { alpha: ease(0.7, 0, 1.2, 1, 1.45, 1, 1.8, 0) } },
    }),
  };
}
