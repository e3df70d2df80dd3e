/*
 * Builds the lady's skeleton for a given level and attaches her animations to it. Each gesture
 * lists its key moments as pairs of time and value, and `gesture` joins them with a weaker form of
 * `floats`, so that she keeps drifting while she acts. `lively` then takes the figure from `lady`
 * and adds the waiting animation and the gestures that suit the level. The names of bones and
 * slots have to match the limbs in lady.ts, because a track finds its limb by that name.
 */
import type { AnimationSource, BoneTracks, SkeletonSource } from '#engine/animation/SkeletonSource';
import { ease, sharp, show, sized, together, wave } from '../motion';
import { lady } from './lady';
import type { Dress } from './wardrobe';

/** She floats, and her hair and clothes move in the current. */
export function floats(duration: number, beats = 1, strength = 1): AnimationSource {
  // `strength` scales these turns and the drift of `whole`, but not the stretches, the pearl or
  // the light. A gesture passes 0.6, so the tail's 9 becomes 5.4, while the skirt still stretches
  // by 0.04.
  const turn = (size: number, lag = 0) => ({ angle: wave(duration, size * strength, { beats, lag }) });
  // The lags grow from the body outwards, as in chest 0.1, arm 0.2 and hand 0.4; with equal lags
  // she would swing as one stiff piece. The left arm trails with 0.7 and 0.9, so the two arms are
  // not in step. The scale waves need `middle: 1`, since a scale that swings around 0 would
  // flatten the limb. The pearl gets twice the beats of the body.
  return {
    duration,
    bones: {
      whole: { y: wave(duration, 8 * strength, { beats }) },
      tail: turn(9, 0.4),
      skirt: { ...turn(4, 0.3), scaleX: wave(duration, 0.04, { beats, lag: 0.1, middle: 1 }) },
      chest: turn(2, 0.1),
      scarf: { ...turn(6, 0.5), scaleY: wave(duration, 0.07, { beats, lag: 0.2, middle: 1 }) },
      scarfLeft: { ...turn(6, 0.8), scaleY: wave(duration, 0.07, { beats, lag: 0.5, middle: 1 }) },
      mane: { ...turn(3, 0.6), scaleX: wave(duration, 0.05, { beats, lag: 0.4, middle: 1 }) },
      arm: turn(5, 0.2),
      hand: turn(7, 0.4),
      armLeft: turn(5, 0.7),
      handLeft: turn(7, 0.9),
      head: turn(3, 0.5),
      pearl: { y: wave(duration, 4, { beats: beats * 2 }) },
    },
    slots: { light: { alpha: wave(duration, 0.2, { beats, middle: 0.75 }) } },
  };
}

/** The movement of both arms: how far the arms and the hands are raised, by time. */
const arms = (
  right: readonly number[],
  left: readonly number[],
  hand: readonly number[] = [],
  handLeft = hand,
): Record<string, BoneTracks> => ({
  arm: { angle: ease(...right) },
  armLeft: { angle: ease(...left.map((value, i) => (i % 2 ? -value : value))) },
  ...(hand.length ? { hand: { angle: ease(...hand) }, handLeft: { angle: ease(...handLeft) } } : {}),
});

/** She floats and does something else at the same time. `duration` is in seconds. */
const gesture = (duration: number, bones: Record<string, BoneTracks>, slots: AnimationSource['slots'] = {}) =>
  together(floats(duration, 1, 0.6), { bones, slots });

/** Her animations, by the names that the game uses. */
const gestures = {
  // She appears out of a whirl of light.
  chuxian: gesture(
    1.2,
    {
      whole: { ...sized(0, 0.16, 0.5, 0.8, 0.8, 1.08, 1.2, 1), angle: ease(0, -150, 0.6, 12, 1.2, 0) },
      whirl: { ...sized(0, 0.35, 0.6, 1.15, 1.2, 1.3), angle: ease(0, 0, 1.2, 200) },
      ...arms([0, 30, 0.6, 56, 1.2, 0], [0, 40, 0.6, 82, 1.2, 0]),
    },
    { whirl: { alpha: sharp(0, 1, 0.7, 1, 1.15, 0) } },
  ),
  xiaoshi: gesture(
    0.9,
    {
      whole: { ...sized(0, 1, 0.25, 1.06, 0.9, 0.1), angle: ease(0, 0, 0.3, -8, 0.9, 220) },
      whirl: { ...sized(0, 0.6, 0.4, 1.2, 0.9, 0.3), angle: ease(0, 0, 0.9, 260) },
      ...arms([0, 0, 0.35, 56, 0.9, 50], [0, 0, 0.35, 82, 0.9, 60]),
    },
    { whirl: { alpha: sharp(0, 0, 0.2, 1, 0.9, 1) } },
  ),
  // She laughs behind her sleeve and points at the cannons.
  tiaoxin: gesture(
    1.4,
    {
      armLeft: { angle: ease(0, 0, 0.3, -44, 1, -44, 1.35, 0) },
      handLeft: { angle: ease(0, 0, 0.3, 112, 0.5, 106, 0.7, 114, 0.9, 106, 1, 112, 1.35, 0) },
      arm: { angle: ease(0, 0, 0.4, 30, 1, 34, 1.35, 0) },
      hand: { angle: ease(0, 0, 0.4, -64, 0.7, -54, 1, -64, 1.35, 0) },
      head: { angle: ease(0, 0, 0.3, 11, 0.5, 7, 0.7, 12, 0.9, 7, 1.35, 0) },
      chest: { angle: ease(0, 0, 0.35, 6, 1, 6, 1.35, 0) },
    },
    { gaze: { picture: show(0, 'gaze', 0.25, 'gazeShut', 1.1, 'gaze') } },
  ),
  // She raises her arms and calls the sea, and then throws it forwards.
  zhaoguai: gesture(
    1.5,
    {
      ...arms(
        [0, 0, 0.5, 52, 0.95, 58, 1.1, 14, 1.45, 0],
        [0, 0, 0.5, 78, 0.95, 84, 1.1, 40, 1.45, 0],
        [0, 0, 0.5, -14, 0.95, -18, 1.1, -64, 1.45, 0],
        [0, 0, 0.5, 16, 0.95, 12, 1.1, -34, 1.45, 0],
      ),
      whole: { y: ease(0, 0, 0.5, 22, 0.95, 28, 1.1, -8, 1.45, 0), ...sized(0, 1, 0.95, 0.97, 1.12, 1.12, 1.45, 1) },
      head: { angle: ease(0, 0, 0.5, -7, 0.95, -7, 1.1, 4, 1.45, 0) },
      whirl: { ...sized(0.1, 0.4, 0.9, 1.1, 1.2, 1.35, 1.5, 1.4), angle: ease(0, 0, 1.5, 300) },
      light: sized(0, 1, 0.9, 2.1, 1.2, 2.4, 1.45, 1),
    },
    { whirl: { alpha: sharp(0.1, 0, 0.4, 1, 1.1, 1, 1.45, 0) } },
  ),
  // She is hit, staggers, and sinks down.
  siwang: gesture(
    1.2,
    {
      ...arms(
        [0, 0, 0.2, 60, 0.5, 44, 1.2, -46],
        [0, 0, 0.2, 86, 0.5, 60, 1.2, -14],
        [0, 0, 0.2, -20, 1.2, -66],
        [0, 0, 0.2, 10, 1.2, -40],
      ),
      whole: {
        x: ease(0, 0, 0.2, 30, 0.6, 18, 1.2, 0),
        y: ease(0, 0, 0.2, 20, 1.2, -34),
        angle: ease(0, 0, 0.2, -16, 0.6, -7, 1.2, 5),
        scaleY: ease(0.5, 1, 1.2, 0.93),
      },
      chest: { angle: ease(0, 0, 0.2, -9, 1.2, 9) },
      head: { angle: ease(0, 0, 0.2, -18, 0.6, -6, 1.2, 17) },
      mane: { angle: ease(0, 0, 0.25, 16, 1.2, -4) },
      pearl: { x: ease(0.1, 0, 0.5, 26, 1.2, 60), y: ease(0.1, 0, 0.4, 40, 1.2, -60) },
    },
    { gaze: { picture: show(0, 'gazeCaught', 0.8, 'gazeShut') }, light: { alpha: sharp(0, 0.8, 0.6, 0) } },
  ),
  // She throws a wave out of her sleeve.
  gongji1: gesture(
    1.1,
    {
      arm: { angle: ease(0, 0, 0.35, 70, 0.55, -20, 0.8, -26, 1.1, 0) },
      hand: { angle: ease(0, 0, 0.35, -6, 0.55, -70, 0.8, -60, 1.1, 0) },
      armLeft: { angle: ease(0, 0, 0.35, -20, 0.55, -70, 0.8, -60, 1.1, 0) },
      chest: { angle: ease(0, 0, 0.35, 10, 0.55, -12, 0.8, -10, 1.1, 0) },
      head: { angle: ease(0, 0, 0.35, 6, 0.55, -8, 1.1, 0) },
      whole: { angle: ease(0, 0, 0.35, 6, 0.55, -8, 1.1, 0), ...sized(0, 1, 0.35, 0.97, 0.58, 1.1, 1.1, 1) },
      splash: {
        ...sized(0.4, 0.4, 0.6, 0.85, 0.95, 1),
        x: ease(0.4, 60, 0.95, -20),
        y: ease(0.4, -90, 0.6, -60, 0.95, -130),
        angle: ease(0.4, -20, 0.95, 6),
      },
    },
    { splash: { alpha: sharp(0.4, 0, 0.45, 1, 0.85, 1, 1, 0) } },
  ),
  // She throws the whole sea.
  gongji2: gesture(
    1.3,
    {
      ...arms(
        [0, 0, 0.45, 64, 0.6, 68, 0.78, 20, 1.3, 0],
        [0, 0, 0.45, 90, 0.6, 94, 0.78, 46, 1.3, 0],
        [0, 0, 0.45, -10, 0.6, -8, 0.78, -70, 1.3, 0],
        [0, 0, 0.45, 20, 0.6, 22, 0.78, -40, 1.3, 0],
      ),
      whole: { y: ease(0, 0, 0.5, 30, 0.78, -12, 1.3, 0), ...sized(0, 1, 0.55, 0.94, 0.8, 1.16, 1.3, 1) },
      whirl: { ...sized(0, 0.4, 0.6, 1, 0.85, 1.45, 1.3, 1.5), angle: ease(0, 0, 1.3, -320) },
      splash: { ...sized(0.62, 0.4, 0.85, 1, 1.1, 1.1), y: ease(0.62, -110, 0.85, -50, 1.1, -120) },
    },
    { whirl: { alpha: sharp(0, 0, 0.3, 1, 1, 1, 1.25, 0) }, splash: { alpha: sharp(0.62, 0, 0.68, 1, 1, 1, 1.2, 0) } },
  ),
} satisfies Record<string, AnimationSource>;

/**
 * At rest she floats at full strength, with no 0.6 as in the gestures. Her eyes shut at 1.9 and
 * open again at 2.04, so they are closed for 0.14 of the 2.8 seconds. The track starts and ends
 * with the open eyes, so nothing jumps when it repeats.
 */
const waits = together(floats(2.8), { slots: { gaze: { picture: show(0, 'gaze', 1.9, 'gazeShut', 2.04, 'gaze') } } });

/** A lady with all her animations. At rest she winks now and then. Only the lady of the third level attacks. */
export function lively(level: Dress['level']): SkeletonSource {
  // The two attacks are taken out by name, and `others` keeps chuxian, xiaoshi, tiaoxin, zhaoguai
  // and siwang. A new entry in `gestures` therefore reaches every level, unless it is named here
  // too.
  const { gongji1, gongji2, ...others } = gestures;
  // Both attacks move and show `splash`, and `limbsOf` makes that limb at level 3 only. The two
  // level tests must stay in step, or an attack would have tracks for a limb that the skeleton
  // lacks.
  const strikes: Record<string, AnimationSource> = level === 3 ? { gongji1, gongji2 } : {};
  // Later keys win in a spread, so a gesture called `animation` would replace the waiting one.
  return { ...lady(level), animations: { animation: waits, ...others, ...strikes } };
}
