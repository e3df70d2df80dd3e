/*
 * Builds the king's animations by laying keyed movements over one musical ground, `groove`, whose
 * waves follow the number of bars. `kingMoves` calls it with a length, a bar count and a strength,
 * and `together` joins the extra tracks to the result. `groove` leaves the bone `root` alone, so
 * the leaps, shakes and turns of the whole body are put there. Keys are pairs of seconds and
 * value, and the last one has to lie within the length given to `groove`.
 */
import type { AnimationSource, BoneTracks } from '#engine/animation/SkeletonSource';
import { ease, sharp, together, wave } from '../motion';
import { legs, sections } from './limbs';

type Moves = Record<string, BoneTracks>;

/** The king at his music: he nods, strums and sings, `bars` of two strokes each. */
function groove(duration: number, bars: number, strength = 1): AnimationSource {
  const strokes = { beats: bars * 2 };
  const bar = { beats: bars };
  // The tentacles sway by the clock and not by the music, about once in 2.4 seconds. The count is
  // kept whole so that a wave ends where it began, and at least 1 because a short animation would
  // round to none: 0.6 / 2.4 = 0.25 gives 0.
  const slow = { beats: Math.max(1, Math.round(duration / 2.4)) };
  // `strength` scales the swing of the body, but the flames and the angle of the cape keep theirs,
  // even in a weak groove. The middle of the jaw moves along with its swing: at strength 1 it goes
  // from -16 to 0, so it opens downwards and doesn't rise above its place of rest.
  const bones: Moves = {
    whole: { y: wave(duration, 7 * strength, { ...strokes, lag: 0.2 }), angle: wave(duration, 2 * strength, bar) },
    chest: { angle: wave(duration, 3 * strength, bar) },
    head: { angle: wave(duration, 7 * strength, bar), y: wave(duration, 6 * strength, strokes) },
    jaw: { y: wave(duration, 8 * strength, { ...strokes, lag: 0.75, middle: -8 * strength }) },
    crown: { y: wave(duration, 3 * strength, { ...strokes, lag: 0.3, middle: 2 }) },
    kelpLeft: { angle: wave(duration, 6 * strength, { ...bar, lag: 0.25 }) },
    kelpRight: { angle: wave(duration, 6 * strength, { ...bar, lag: 0.25 }) },
    cape: { scaleX: wave(duration, 0.04 * strength, { ...bar, middle: 1 }), angle: wave(duration, 3, { ...bar, lag: 0.3 }) },
    coatLeft: { angle: wave(duration, 3 * strength, { ...bar, lag: 0.2 }) },
    coatRight: { angle: wave(duration, 3 * strength, { ...bar, lag: 0.2 }) },
    sash: { angle: wave(duration, 4 * strength, { ...bar, lag: 0.3 }) },
    guitar: { angle: wave(duration, 3 * strength, bar) },
    handLeft: { y: wave(duration, 15 * strength, strokes), angle: wave(duration, 12 * strength, strokes) },
    foreLeft: { angle: wave(duration, 7 * strength, strokes) },
    handRight: { x: wave(duration, 13 * strength, { ...bar, lag: 0.1 }) },
    foreRight: { angle: wave(duration, 3 * strength, { ...bar, lag: 0.1 }) },
    shellLeft: { angle: wave(duration, 4 * strength, { ...strokes, lag: 0.2 }) },
    shellRight: { angle: wave(duration, -4 * strength, { ...strokes, lag: 0.2 }) },
    flameLeft: {
      scaleX: wave(duration, 0.12, { ...strokes, middle: 1 }),
      scaleY: wave(duration, 0.2, { ...strokes, lag: 0.2, middle: 1.1 }),
    },
    flameRight: {
      scaleX: wave(duration, 0.12, { ...strokes, middle: 1 }),
      scaleY: wave(duration, 0.2, { ...strokes, lag: 0.3, middle: 1.1 }),
    },
  };
  legs.forEach((leg, number) => {
    for (let i = 0; i < sections; i++) {
      // Each section lags a little behind the one before, which makes a wave run down the
      // tentacle, and 0.37 more for each tentacle keeps the five out of step: section 3 of `legB`
      // lags 0.39 + 0.37 = 0.76. The names must be those that `leg` gives its limbs.
      bones[`${leg}${i}`] = { angle: wave(duration, (i === 0 ? 3 : 5) * strength, { ...slow, lag: 0.13 * i + 0.37 * number }) };
    }
  });
  return { duration, bones };
}

/**
 * Gives all the named slots the same alpha keys. When two results are spread into one object, the
 * later entry replaces the earlier one whole: in `die` the eyes and flames go out from 0.4 to 0.6,
 * while the rest fades from 1.8 to 2.6. Swapping the two spreads would lose the early fade.
 */
const everything = (slots: readonly string[], ...keys: number[]) =>
  Object.fromEntries(slots.map((name) => [name, { alpha: ease(...keys) }]));

/** The head flies off and comes down beside him; the crown follows. */
const losesHead = (from: number): Moves => ({
  head: {
    x: ease(from, 0, from + 0.9, 150, from + 1.2, 168),
    y: [...ease(from, 0, from + 0.3, 120), ...sharp(from + 0.8, -150), ...ease(from + 1, -110), ...sharp(from + 1.2, -150)],
    angle: ease(from, 0, from + 1.2, -410),
  },
  jaw: { y: ease(from, 0, from + 0.15, -26, from + 1.2, -20) },
  crown: { y: ease(from, 0, from + 0.3, 70, from + 0.8, 6), angle: ease(from, 0, from + 0.8, 24) },
  chest: { angle: ease(from, 0, from + 0.3, 10, from + 0.9, -6, from + 1.2, -4) },
});

/** What the king can do. `slots` are all that he shows. */
export function kingMoves(slots: readonly string[]): Record<string, AnimationSource> {
  const run = groove(2.4, 2);
  // He comes up from 620 below, stretched tall, shoots 46 too high, and is squashed at 1.2 as he
  // dips to -18. The laugh waits until he is nearly settled: the jaw drops to -24 three times, at
  // 1.25, 1.58 and 1.9, and the flames flare up with the first.
  const rises = together(groove(2.4, 2), {
    bones: {
      root: {
        y: ease(0, -620, 0.9, 46, 1.2, -18, 1.5, 0),
        scaleX: ease(0, 0.8, 0.8, 0.9, 1.2, 1.1, 1.5, 1),
        scaleY: ease(0, 1.15, 0.8, 1.12, 1.2, 0.9, 1.5, 1),
      },
      // He laughs at those who came for him.
      jaw: { y: ease(0, 0, 1.1, 0, 1.25, -24, 1.42, -6, 1.58, -24, 1.75, -6, 1.9, -24, 2.1, -4, 2.4, 0) },
      flameLeft: { scaleX: ease(0, 0.2, 1.1, 0.4, 1.3, 1.6, 2, 1.4, 2.4, 1), scaleY: ease(0, 0.2, 1.1, 0.4, 1.3, 1.6, 2, 1.4, 2.4, 1) },
      flameRight: { scaleX: ease(0, 0.2, 1.1, 0.4, 1.3, 1.6, 2, 1.4, 2.4, 1), scaleY: ease(0, 0.2, 1.1, 0.4, 1.3, 1.6, 2, 1.4, 2.4, 1) },
    },
    slots: everything(slots, 0, 0, 0.25, 1),
  });
  // He ends at a tenth of his size and with alpha 0, so whatever plays next has to bring the slots
  // back. The fade begins only at 0.5, which leaves the first half of the spin in full view.
  const sinks = together(groove(1, 1), {
    bones: {
      root: {
        scaleX: ease(0, 1, 0.2, 1.12, 1, 0.1),
        scaleY: ease(0, 1, 0.2, 0.86, 1, 0.1),
        angle: ease(0.2, 0, 1, -200),
        y: ease(0, 0, 1, -60),
      },
    },
    slots: everything(slots, 0.5, 1, 1, 0),
  });
  // Width and height go against each other to keep his bulk: 1.14 by 0.82 when he ducks at 0.16,
  // 0.88 by 1.14 at the top at 0.42. All tracks are back at their start at 0.8, the full length of
  // the groove it is laid over.
  const crouch = {
    root: {
      y: ease(0, 0, 0.16, -34, 0.42, 90, 0.7, -20, 0.8, 0),
      scaleX: ease(0, 1, 0.16, 1.14, 0.42, 0.88, 0.7, 1.08, 0.8, 1),
      scaleY: ease(0, 1, 0.16, 0.82, 0.42, 1.14, 0.7, 0.92, 0.8, 1),
    },
  };
  // `run` and `tanzou1` are one object, as are `coming` and `chuxian`, so a change made to one in
  // place shows in both. The music quickens through the strokes: `run` has 4 in 2.4 seconds,
  // `tanzou2` 8 in 2 and `tanzou3` 12 in 2.4. `losesHead` needs 1.2 seconds after its start: in
  // `die` it runs from 0.45, just after the shaking stops at 0.42, to 1.65, and in `duantou` from
  // 0.2 to 1.4.
  return {
    run,
    hurt: together(groove(0.6, 1), {
      bones: {
        root: {
          x: sharp(0, 0, 0.06, 26, 0.14, -16, 0.24, 8, 0.36, 0),
          angle: ease(0, 0, 0.08, -7, 0.3, 3, 0.6, 0),
          scaleY: ease(0, 1, 0.08, 0.93, 0.25, 1.03, 0.6, 1),
        },
        head: { angle: ease(0, 0, 0.09, -20, 0.35, 8, 0.6, 0) },
        crown: { y: ease(0, 0, 0.2, 54, 0.42, 0), angle: ease(0, 0, 0.2, -22, 0.42, 0) },
        jaw: { y: ease(0, 0, 0.09, -22, 0.4, -6, 0.6, 0) },
      },
      slots: { flameLeft: { alpha: sharp(0, 1, 0.05, 0.2, 0.3, 1) }, flameRight: { alpha: sharp(0, 1, 0.05, 0.2, 0.3, 1) } },
    }),
    die: together(groove(2.6, 2, 0.5), {
      bones: {
        root: {
          x: sharp(0, 0, 0.06, 14, 0.12, -14, 0.18, 14, 0.24, -14, 0.3, 12, 0.36, -8, 0.42, 0),
          y: ease(1.1, 0, 2.6, -220),
          scaleY: ease(0.9, 1, 1.5, 0.9),
        },
        ...losesHead(0.45),
        guitar: { x: ease(0.5, 0, 1.6, -70), y: ease(0.5, 0, 0.75, 50, 1.8, -260), angle: ease(0.5, 0, 1.8, 130) },
        armLeft: { angle: ease(0.5, 0, 0.8, 40, 1.4, -30) },
        armRight: { angle: ease(0.5, 0, 0.8, -40, 1.4, 40) },
      },
      slots: {
        ...everything(slots, 1.8, 1, 2.6, 0),
        ...everything(['flameLeft', 'flameRight', 'eyeLeft', 'eyeRight'], 0.4, 1, 0.6, 0),
      },
    }),
    coming: rises,

    // What the fight asks of him, by the names that the game plays.
    chuxian: rises,
    tanzou1: run,
    tanzou2: together(groove(2, 4, 1.3), {
      bones: { root: { scaleX: ease(0, 1, 0.4, 1.08, 1.6, 1.08, 2, 1), scaleY: ease(0, 1, 0.4, 1.08, 1.6, 1.08, 2, 1) } },
    }),
    tanzou3: together(groove(2.4, 6, 1.6), {
      bones: { root: { angle: ease(0, 0, 0.6, 9, 1.2, -9, 1.8, 9, 2.4, 0), y: ease(0, 0, 0.6, 40, 1.2, 0, 1.8, 40, 2.4, 0) } },
    }),
    tianyue: together(groove(0.8, 1), { bones: crouch }),
    xiaoshi: sinks,
    chenggong: together(groove(2, 2), {
      bones: {
        root: { y: ease(0, 0, 0.3, 60, 0.6, 0, 0.9, 60, 1.2, 0, 1.5, 30, 1.8, 0), angle: ease(0, 0, 0.3, 6, 0.9, -6, 1.5, 3, 2, 0) },
        jaw: { y: ease(0, 0, 0.3, -22, 0.5, -6, 0.7, -22, 0.9, -6, 1.1, -22, 1.3, -6, 1.6, -20, 2, 0) },
      },
    }),
    duantou: together(groove(1.8, 1, 0.5), { bones: losesHead(0.2) }),
  };
}
