/*
 * Builds the dragon god's animations in layers. `breathes` moves the head, `hovers` adds the
 * coils, hands, pearl and cloud, and each named animation joins its own tracks to `hovers` with
 * `together`. `beaten` is built on `breathes` alone, so it has no tracks for the coils or the
 * cloud. Movements of paired parts go through `both`, which writes them for the right and turns
 * the angles round for the left.
 */
import type { AnimationSource, BoneTracks, Key, SlotSource } from '#engine/animation/SkeletonSource';
import { ease, sharp, sized, together, wave } from '../motion';
import { ripple } from '../serpent';
import { fades } from '../shown';
import { sections } from './body';
import { spoils, treasure } from './parts';

/**
 * Used for the names of the coils. `both` writes the same two endings itself, so a new name for a
 * side has to be changed in both places.
 */
const sides = ['Right', 'Left'] as const;
/**
 * Mirrors a track of angles by changing the sign of each value: [0.1, -7] becomes [0.1, 7]. A
 * third entry is kept if there is one. Without an angle the result is undefined, which adds
 * nothing when it is spread. Other tracks stay as they are, so an x would move both sides the same
 * way. That is why `jiesuang` writes out the hands' x for each side.
 */
const turned = (keys: Key[] | undefined) =>
  keys && { angle: keys.map(([time, value, way]): Key => (way ? [time, -value, way] : [time, -value])) };
/** The same movement on both sides, which are mirror images. */
const both = (name: string, tracks: BoneTracks): Record<string, BoneTracks> => ({
  [`${name}Right`]: tracks,
  [`${name}Left`]: { ...tracks, ...turned(tracks.angle) },
});

/** The movement of his head alone. */
function breathes(duration: number, beats: number, strength = 1): AnimationSource {
  // Double the beats, for parts that swell and shrink twice while the head sways once.
  const fast = { beats: beats * 2 };
  return {
    duration,
    bones: {
      neck: { y: wave(duration, 9 * strength, { beats }), angle: wave(duration, 2 * strength, { beats, lag: 0.25 }) },
      jaw: { y: wave(duration, 5, { beats, lag: 0.2, middle: -4 }) },
      beard: { angle: wave(duration, 4, { beats, lag: 0.4 }), scaleY: wave(duration, 0.06, { ...fast, middle: 1 }) },
      ...both('mane', { angle: wave(duration, 3, { beats, lag: 0.15 }), scaleX: wave(duration, 0.035, { ...fast, middle: 1 }) }),
      ...both('ear', { angle: wave(duration, 5, { beats, lag: 0.3 }) }),
      ...both('whisker', {
        angle: wave(duration, 6, { beats, lag: 0.35 }),
        scaleX: wave(duration, 0.04, { ...fast, lag: 0.2, middle: 1 }),
      }),
      ...both('brow', { y: wave(duration, 2, { beats, lag: 0.5 }) }),
      ...both('flare', {
        scaleX: wave(duration, 0.12, { ...fast, middle: 1 }),
        scaleY: wave(duration, 0.16, { ...fast, lag: 0.2, middle: 1 }),
      }),
    },
  };
}

/**
 * `strength` widens only the swing of the neck and the coils. The tails, hands, pearl and cloud
 * move equally far in each animation.
 */
function hovers(duration: number, beats: number, strength = 1): AnimationSource {
  // `ripple` gives a record of tracks for one side. The records are taken apart into entries here,
  // so that both sides fit into one object below. The coils get the same angles on the right and
  // the left, without the change of sign that `both` makes.
  const coils = sides.flatMap((side) => Object.entries(ripple(`coil${side}`, sections, duration, 3 * strength, { beats, waves: 0.8 })));
  return together(breathes(duration, beats, strength), {
    bones: {
      ...Object.fromEntries(coils),
      tailRight: { angle: wave(duration, 14, { beats, lag: 0.85 }) },
      tailLeft: { angle: wave(duration, 14, { beats, lag: 0.85 }) },
      pearl: { y: wave(duration, 5, { beats, lag: 0.4 }) },
      shine: {
        scaleX: wave(duration, 0.14, { beats: beats * 2, middle: 1 }),
        scaleY: wave(duration, 0.14, { beats: beats * 2, middle: 1 }),
      },
      ...both('hand', { y: wave(duration, 5, { beats, lag: 0.42 }), angle: wave(duration, -3, { beats }) }),
      cloud: { x: wave(duration, 7, { beats, lag: 0.5 }), scaleY: wave(duration, 0.04, { beats: beats * 2, middle: 1 }) },
    },
  });
}

/**
 * The mouth opens within 0.12, stays open until `end` and is shut 0.25 later: with 0.5 and 1.3 it
 * is open from 0.62 and shut at 1.55. An animation must last at least until then. The jaw starts
 * and ends at -4, the middle of its wave in `breathes`, and a lower y opens it.
 */
const roars = (start: number, end: number): Record<string, BoneTracks> => ({
  jaw: { y: ease(0, -4, start, -2, start + 0.12, -40, end, -34, end + 0.25, -4) },
  throat: { scaleY: ease(start, 1, start + 0.12, 1.5, end, 1.44, end + 0.25, 1) },
  ...both('brow', { y: ease(start, 0, start + 0.12, -7, end, -7, end + 0.2, 0) }),
});

/** The dragon god's animations, by the names that the game uses. */
export function dragonGodMoves(slots: readonly SlotSource[]): Record<string, AnimationSource> {
  // Where `fades` is used together with tracks for the light or the pearl, it has to be spread
  // first, because a later key replaces an earlier one and these two need their own timing.
  // `daiji2` and `daiji_Guodu` are the same movement, the second in half the time. `chuchang` and
  // `gongji` bring `whole` back to scale 1 and y 0 before they end, while `taopao` and `jiesuang`
  // end with him faded out. In `taopao` a negative scaleX shows him mirrored, which makes him seem
  // to turn.
  return {
    daiji2: hovers(3.2, 1),
    // Light gathers, and he bursts out of it and roars.
    chuchang: together(hovers(2.4, 1), {
      bones: {
        whole: { ...sized(0, 0.1, 0.4, 0.1, 0.75, 1.18, 1, 0.94, 1.2, 1), y: ease(0.4, -60, 0.75, 26, 1.1, 0) },
        light: { ...sized(0, 0.1, 0.45, 1, 1, 1.7), angle: ease(0, 0, 1, 80) },
        ...roars(1.1, 1.8),
      },
      slots: { ...fades(slots, 0.4, 0, 0.5, 1), light: { alpha: ease(0, 0, 0.3, 1, 0.6, 1, 1.1, 0) } },
    }),
    daiji_Guodu: hovers(1.6, 1),
    // He draws back and lunges at the player.
    gongji: together(hovers(2, 1, 1.4), {
      bones: {
        whole: { ...sized(0, 1, 0.45, 0.88, 0.62, 1.2, 1.3, 1.14, 1.75, 1), y: ease(0, 0, 0.45, 26, 0.62, -22, 1.3, -14, 1.75, 0) },
        neck: {
          ...sized(0, 1, 0.45, 0.92, 0.64, 1.16, 1.3, 1.1, 1.75, 1),
          angle: sharp(0.6, 0, 0.7, 4, 0.8, -4, 0.9, 4, 1, -4, 1.1, 3, 1.2, -2, 1.3, 0),
        },
        light: { ...sized(0.5, 0.2, 1.2, 1.5), angle: ease(0.5, 0, 1.2, 50) },
        ...roars(0.5, 1.3),
        ...both('flare', sized(0, 1, 0.45, 0.4, 0.62, 1.7, 1.3, 1.5, 1.8, 1)),
      },
      slots: { light: { alpha: ease(0.5, 0, 0.64, 0.8, 1.2, 0) } },
    }),
    // He turns away and flees into the deep.
    taopao: together(hovers(1.6, 1, 1.5), {
      bones: {
        whole: {
          scaleX: ease(0, 1, 0.3, 1.1, 0.7, -0.7, 1.1, 0.36, 1.6, -0.08),
          scaleY: ease(0, 1, 0.3, 0.9, 0.7, 0.74, 1.1, 0.38, 1.6, 0.08),
          y: ease(0, 0, 0.3, -34, 1.6, 330),
        },
      },
      slots: fades(slots, 1.1, 1, 1.6, 0),
    }),
    // He is beaten: he bows, his pearl bursts, and all its gold goes to the player.
    jiesuang: together(hovers(2, 1), {
      bones: {
        neck: { y: ease(0, 0, 0.12, 22, 0.5, -34, 2, -20), angle: ease(0, 0, 0.12, -9, 0.3, 6, 0.5, 0) },
        ...both('brow', { y: ease(0, 0, 0.2, 9) }),
        pearl: sized(0, 1, 0.3, 0.86, 0.5, 1.5, 0.6, 0.2),
        shine: sized(0, 1, 0.3, 0.7, 0.55, 1.7, 1.2, 1.1),
        handRight: { x: ease(0.45, 0, 0.6, 60, 2, 40), angle: ease(0.45, 0, 0.6, -30) },
        handLeft: { x: ease(0.45, 0, 0.6, -60, 2, -40), angle: ease(0.45, 0, 0.6, 30) },
        whole: { ...sized(0, 1, 1.3, 1, 2, 1.12), y: ease(1.2, 0, 2, 50) },
        light: { ...sized(0.4, 0.2, 0.8, 1.3, 2, 1.5), angle: ease(0.4, 0, 2, 120) },
        ...treasure.bones,
      },
      slots: {
        ...fades(slots, 1.4, 1, 1.95, 0),
        pearl: { alpha: ease(0.5, 1, 0.58, 0) },
        light: { alpha: ease(0.4, 0, 0.6, 1, 1.4, 0.9, 2, 0) },
        ...treasure.slots,
      },
    }),
  };
}

/** A hit while he is beaten. The animation is played again for each hit. */
export const beaten: AnimationSource = together(breathes(1.3, 1), {
  bones: {
    whole: {
      x: sharp(0, 0, 0.05, 26, 0.12, -24, 0.19, 18, 0.26, -12, 0.34, 0),
      scaleX: ease(0, 1, 0.07, 1.1, 0.24, 0.96, 0.5, 1),
      scaleY: ease(0, 1, 0.07, 0.86, 0.24, 1.06, 0.5, 1),
      angle: ease(0, 0, 0.08, -8, 0.28, 6, 0.5, -2, 0.7, 0),
    },
    ...roars(0, 0.6),
    ...both('antler', { angle: ease(0, 0, 0.1, -7, 0.3, 5, 0.5, 0) }),
    ...both('flare', sized(0, 1, 0.06, 0.2, 0.5, 1.7, 0.9, 1)),
    ...spoils.bones,
  },
  slots: spoils.slots,
});
