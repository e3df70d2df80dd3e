/*
 * Builds the table of her four animations from one floating sway plus tracks for the moment at
 * hand. float makes the sway, layered adds the bones and slots of a blow, an entrance or an exit,
 * and hurt and show also hand idle to leadInto. The entries are put together by object spread, so
 * order matters: a later key replaces the whole earlier entry. That is why show and leave write
 * head again after the fade or the unmasking, joining the skull pictures with an alpha track that
 * either spread alone would lose.
 */
import type { AnimationSource, BoneTracks, SlotTracks } from '#engine/animation/SkeletonSource';
import { leadInto } from '../leadInto';
import { ease, sharp, wave } from '../motion';
import { burst, fading, layered, shake } from '../strikes';

/** She floats, and her clothes and hair follow. */
function float(duration: number, beats: number, strength = 1): AnimationSource {
  // The size is multiplied by strength, but the middle is not. In hurt, with strength 0.6, the
  // skirt's scaleX swing of 0.04 becomes 0.024 while its middle stays 1. Scale tracks must pass a
  // middle near 1, because the default 0 suits angles and offsets and would collapse a scale.
  // times multiplies the beats, so a wisp with 3 flickers three times while the body sways once.
  const swing = (size: number, lag: number, middle = 0, times = 1) =>
    wave(duration, size * strength, { beats: beats * times, lag, middle });
  // Bones hang from each other, so these swings add up: hair moves with head, chest and whole
  // before its own angle counts. The lags grow along such a chain, 0.1 for the chest, 0.2 for the
  // head and 0.42 for the hair, which makes the loose parts trail. Left and right get different
  // lags so that they don't move as mirror images. The ghosts hang from root and need their own x
  // and y, as the sway of whole doesn't reach them.
  return {
    duration,
    bones: {
      whole: { y: swing(11, 0), angle: swing(1.4, 0.2) },
      aura: { scaleX: swing(0.08, 0.1, 1, 2), scaleY: swing(0.08, 0.2, 1, 2) },
      scarf: { angle: swing(3.5, 0.3), scaleX: swing(0.025, 0.1, 1), y: swing(9, 0.3) },
      skirt: { angle: swing(3.5, 0.22), scaleX: swing(0.04, 0.1, 1, 2) },
      panel: { angle: swing(5, 0.4) },
      chest: { angle: swing(1.6, 0.1) },
      sleeveLeft: { angle: swing(7, 0.12, -9) },
      sleeveRight: { angle: swing(7, 0.42, -5) },
      head: { angle: swing(4, 0.2, 1), y: swing(2, 0.3) },
      hair: { angle: swing(4, 0.42), scaleY: swing(0.03, 0.3, 1) },
      crown: { y: swing(1.5, 0.3) },
      wispLeft: { scaleX: swing(0.1, 0, 1, 3), scaleY: swing(0.16, 0.3, 1.05, 3), angle: swing(7, 0.2, 0, 2) },
      wispRight: { scaleX: swing(0.1, 0.4, 1, 3), scaleY: swing(0.16, 0.7, 1.05, 3), angle: swing(7, 0.5, 0, 2) },
      ghostLeft: { x: swing(26, 0), y: swing(20, 0.25), angle: swing(9, 0.3) },
      ghostRight: { x: swing(26, 0.5), y: swing(20, 0.05), angle: swing(9, 0.6) },
    },
  };
}

/** Shows her true face between these times. The times alternate between the beginning and the end of such a moment. */
function unmasked(...times: number[]): Record<string, SlotTracks> {
  // An even index starts a bare moment and an odd one ends it. unmasked(0.06, 1.12) gives head at
  // 0, skull at 0.06 and head at 1.12, with the eyes' alpha going 1, 0, 1 at the same times. An
  // odd count, as in unmasked(1), leaves the skull on to the end. Times must rise, since nothing
  // sorts them. When the first time is 0, the eyes begin at 0 too, so they don't show over the
  // skull.
  const seen = times.map((time, i) => [time, i % 2 === 0] as const);
  return {
    head: { picture: [[0, 'head'], ...seen.map(([time, bare]): [number, string] => [time, bare ? 'skull' : 'head'])] },
    eyes: {
      alpha: [[0, times[0] === 0 ? 0 : 1, 'step'], ...seen.map(([time, bare]): [number, number, 'step'] => [time, bare ? 0 : 1, 'step'])],
    },
  };
}

/**
 * The side is -1 for left and 1 for right, so side * 26 turns the left sleeve by -26 and the right
 * one by 26. The name must be one that has both a Left and a Right bone.
 */
const both = (name: string, track: (side: number) => BoneTracks) => ({ [`${name}Left`]: track(-1), [`${name}Right`]: track(1) });

/**
 * She blinks from 2.5 to 2.64. The key at 0 sets the open eyes for the time before that.
 */
const idle = layered(float(4, 1), {
  slots: {
    eyes: {
      picture: [
        [0, 'eyes'],
        [2.5, 'eyesShut'],
        [2.64, 'eyes'],
      ],
    },
  },
});

/** The White Bone Lady's animations. `slots` are all slots that she shows. */
export const ladyMoves = (slots: readonly string[]): Record<string, AnimationSource> => ({
  idle,

  // A blow knocks her mask off. She shrieks, and puts her face back on.
  hurt: leadInto(
    idle,
    layered(float(1.8, 1, 0.6), {
      bones: {
        whole: {
          x: shake(0, 0.6, 16),
          angle: ease(0, 0, 0.1, -9, 0.4, 5, 0.8, 0),
          scaleX: ease(0, 1, 0.1, 1.07, 0.35, 0.97, 0.7, 1),
          scaleY: ease(0, 1, 0.1, 0.92, 0.35, 1.04, 0.7, 1),
        },
        head: { angle: ease(0, 0, 0.1, 16, 0.4, -8, 0.9, -4, 1.5, 0), scaleX: ease(0.15, 1, 0.35, 1.12, 0.95, 1.1, 1.2, 1) },
        hair: { angle: ease(0, 0, 0.15, -16, 0.5, 12, 0.9, -5, 1.5, 0), scaleY: ease(0, 1, 0.3, 1.12, 1.2, 1) },
        ...both('sleeve', (side) => ({ angle: ease(0, 0, 0.2, side * 26, 0.8, side * 18, 1.15, side * -30, 1.6, 0) })),
        ...both('wisp', () => ({ scaleX: ease(0, 1, 0.2, 1.7, 1.1, 1.3, 1.6, 1), scaleY: ease(0, 1, 0.2, 2, 1.1, 1.4, 1.6, 1) })),
        ...both('ghost', (side) => ({
          x: ease(0, 0, 0.3, side * 70, 1.4, 0),
          y: ease(0, 0, 0.3, 60, 1.4, 0),
          angle: ease(0, 0, 1.4, side * 360),
        })),
        ...burst(0.04, 1.1).bones,
      },
      slots: { ...unmasked(0.06, 1.12), ...burst(0.04, 1.1).slots },
    }),
  ),

  // Two ghosts whirl in. She rises out of their light, and shows her skull at first.
  show: leadInto(
    idle,
    layered(float(3, 1, 0.8), {
      bones: {
        whole: {
          y: ease(0, -260, 0.9, -230, 1.7, 34, 2.1, -8, 2.5, 0),
          scaleX: ease(0, 0.1, 0.9, 0.3, 1.5, 0.86, 1.8, 1.08, 2.2, 1),
          scaleY: ease(0, 0.1, 0.9, 0.4, 1.5, 1.16, 1.8, 0.95, 2.2, 1),
        },
        ...both('ghost', (side) => ({
          x: ease(0, side * 560, 0.45, side * -340, 0.9, side * 90, 1.4, side * -110, 2, side * 40, 2.6, 0),
          y: ease(0, 420, 0.45, 120, 0.9, 240, 1.4, 60, 2, 20, 2.6, 0),
          scaleX: ease(0, 1.6, 1.4, 1.3, 2.4, 1),
          scaleY: ease(0, 1.6, 1.4, 1.3, 2.4, 1),
        })),
        scarf: {
          angle: ease(0.6, -360, 1.9, 14, 2.4, 0),
          scaleX: ease(0, 0.3, 1, 0.5, 1.9, 1.1, 2.4, 1),
          scaleY: ease(0, 0.3, 1, 0.5, 1.9, 1.1, 2.4, 1),
        },
        ...both('sleeve', (side) => ({ angle: ease(0, side * -70, 1.3, side * -70, 1.8, side * 24, 2.4, 0) })),
        head: { angle: ease(0, 0, 1.2, -14, 1.9, 5, 2.5, 0) },
        ...burst(1.5, 1.8).bones,
      },
      slots: {
        ...fading(
          slots.filter((name) => !/ghost|flash|ring|head|eyes/.test(name)),
          ease(0, 0, 0.8, 0, 1.2, 1),
        ),
        ...unmasked(0, 1.56),
        head: { ...unmasked(0, 1.56).head, alpha: ease(0, 0, 0.8, 0, 1.2, 1) },
        ...fading(['ghostLeft', 'ghostRight'], ease(0, 0, 0.15, 1)),
        ...burst(1.5, 1.8).slots,
      },
    }),
  ),

  // She laughs, drops the mask, rises and disappears like smoke.
  leave: layered(float(2.6, 1, 0.8), {
    bones: {
      whole: {
        y: ease(0, 0, 0.3, 14, 0.5, -4, 0.7, 14, 0.9, -4, 1.3, -30, 2.6, 420),
        scaleX: ease(0, 1, 1.1, 1, 1.35, 1.16, 2.5, 0.14),
        scaleY: ease(0, 1, 1.1, 1, 1.35, 0.82, 2.5, 1.5),
      },
      head: { angle: ease(0, 0, 0.3, 9, 0.5, 4, 0.7, 10, 0.9, 5, 1.3, 0) },
      scarf: { angle: ease(1.2, 0, 2.6, 540) },
      ...both('sleeve', (side) => ({ angle: ease(0, 0, 0.5, side * 16, 1.1, side * 16, 1.5, side * -66) })),
      ...both('ghost', (side) => ({
        x: ease(1, 0, 1.6, side * -190, 2.5, side * 60),
        y: ease(1, 0, 2.5, 260),
        angle: ease(1, 0, 2.5, side * 500),
      })),
      ...burst(1.9, 1.6).bones,
    },
    slots: {
      ...fading(
        slots.filter((name) => !/flash|ring|eyes/.test(name)),
        sharp(0, 1, 1.8, 1, 2.4, 0),
      ),
      eyes: unmasked(1).eyes as SlotTracks,
      head: { ...unmasked(1).head, alpha: sharp(0, 1, 1.8, 1, 2.4, 0) },
      ...burst(1.9, 1.6).slots,
    },
  }),
});
