/*
 * Makes the king's animations as tables of keys per bone. `groove` gives the basic music-making
 * for a duration and a number of bars, and most animations lay their own tracks over it with
 * `layered`. Arm movement isn't written as angles: a function of time returns a pose with the
 * places of guitar and wrists, and `plays` samples it and solves the arms. Bone y points up, while
 * places on the figure, as in poses, have y pointing down. Times are seconds from the start of the
 * animation and must stay within its duration.
 */
import type { AnimationSource, BoneTracks, Key } from '#engine/animation/SkeletonSource';
import type { Point } from '../../draw';
import { ease, sharp, wave } from '../motion';
import { fading, layered, shake } from '../strikes';
import { frets, type Hold, held, onGuitar, type Pose, plays, strings } from './arms';
import { legs, sections } from './limbs';

type Moves = Record<string, BoneTracks>;

/** The pose while he plays: one hand strikes the strings twice a bar, the other moves on the frets. */
function strumming(time: number, bar: number, strength = 1, guitar: Partial<Hold> = {}): Pose {
  // One full turn per bar. A quarter of the way through, the sine is 1 and the guitar is tilted by
  // 3 degrees times `strength`.
  const beat = (time / bar) * 2 * Math.PI;
  // `turn` is written after both spreads, or the plain `guitar.turn` would replace the swaying
  // one. Both hands are placed with this moved hold, so they stay on the guitar however it is
  // shifted.
  const hold = { ...held, ...guitar, turn: (guitar.turn ?? held.turn) + 3 * strength * Math.sin(beat) };
  // Runs at twice the speed of the sway, which gives the two strokes of a bar.
  const stroke = Math.sin(2 * beat);
  return {
    guitar: hold,
    left: onGuitar(hold, [strings[0] + 6 * stroke, strings[1] + 17 * strength * stroke]),
    right: onGuitar(hold, [frets[0] + 16 * strength * Math.sin(beat - 0.6), frets[1]]),
    leftTurn: hold.turn - held.turn + 14 * strength * stroke,
    rightTurn: hold.turn - held.turn,
  };
}

/** Rises smoothly from 0 to 1 between two times. */
const part = (time: number, from: number, to: number) => {
  // The clamp holds the result at 0 before `from` and at 1 after `to`, so parts can be added and
  // subtracted. `from` must be less than `to`; when all three times are equal, 0 / 0 gives NaN. A
  // quarter of the way the result is about 0.16.
  const x = Math.min(1, Math.max(0, (time - from) / (to - from)));
  return x * x * (3 - 2 * x);
};
/**
 * At 0 this is the first point and at 1 the second. Nothing is clamped here; callers pass a
 * `part`, which stays in range.
 */
const between = ([x, y]: Point, [toX, toY]: Point, by: number): Point => [x + (toX - x) * by, y + (toY - y) * by];

/** The king makes music: he nods, plays and sings. Each of the `bars` has two strokes. */
function groove(duration: number, bars: number, strength = 1): AnimationSource {
  const strokes = { beats: bars * 2 };
  const bar = { beats: bars };
  // About one slow wave per 2.4 seconds, as a whole number and at least 1: 3.4 / 2.4 rounds to 1,
  // and 0.8 / 2.4 would round to 0.
  const slow = { beats: Math.max(1, Math.round(duration / 2.4)) };
  // `strength` scales the body's swings, but the flames flicker equally at any strength. The lags
  // let loose things such as kelp, coat and sash trail behind the body.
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
    ...plays(duration, (time) => strumming(time, duration / bars, strength)),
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
      // The lag grows with the section, so a bend travels along the tentacle, and with its number,
      // so the four don't move in step.
      bones[`${leg}${i}`] = { angle: wave(duration, (i === 0 ? 3 : 5) * strength, { ...slow, lag: 0.13 * i + 0.37 * number }) };
    }
  });
  return { duration, bones };
}

/** The head flies off and lands in his right hand. The crown follows. */
const losesHead = (from: number): Moves => ({
  head: {
    x: ease(from, 0, from + 0.3, 30, from + 0.8, 232),
    y: [...ease(from, 0, from + 0.32, 150), ...ease(from + 0.8, -72, from + 0.92, -92, from + 1.1, -78)],
    angle: ease(from, 0, from + 0.8, -372),
  },
  crown: {
    y: ease(from, 0, from + 0.34, 84, from + 0.9, -4, from + 1, 8, from + 1.1, 0),
    angle: ease(from, 0, from + 0.4, 26, from + 0.9, 0),
  },
  chest: { angle: ease(from, 0, from + 0.2, 9, from + 0.6, -6, from + 1.1, 2) },
});

/**
 * Two keys per laugh: nearly shut at -6, then open at -27 after 0.11 seconds; the jaw closes 0.3
 * after the last time. Times must rise by more than 0.11, or the keys fall out of order.
 */
const laughs = (...times: number[]): Key[] =>
  ease(0, 0, ...times.flatMap((time) => [time, -6, time + 0.11, -27]), (times.at(-1) ?? 0) + 0.3, 0);
/**
 * `die` spreads the fading of these slots after that of all slots, so the eyes go out at 0.6 and
 * not with the rest at 2.8.
 */
const eyesOut = ['flameLeft', 'flameRight', 'eyeLeft', 'eyeRight'];
/**
 * Takes alternating times and values, and uses them for both scales so that the shape grows
 * evenly.
 */
const blaze = (...keys: number[]) => ({ scaleX: ease(...keys), scaleY: ease(...keys) });

/** The king's animations. `slots` are all slots that he shows. */
export function kingMoves(slots: readonly string[]): Record<string, AnimationSource> {
  const run = groove(2.4, 2);
  // He jumps out of the deep, strikes the strings and laughs at the players.
  const rises = layered(groove(2.8, 2), {
    bones: {
      root: {
        y: ease(0, -680, 0.85, 74, 1.15, -22, 1.4, 0),
        scaleX: ease(0, 0.8, 0.8, 0.9, 1.15, 1.12, 1.4, 1),
        scaleY: ease(0, 1.18, 0.8, 1.12, 1.15, 0.88, 1.4, 1),
      },
      ...plays(2.8, (time) => {
        // The bar of 1.4 is the groove's 2.8 / 2, which keeps the hands in time with the body.
        const pose = strumming(time, 1.4);
        // The hand stays raised until 0.95 and reaches the strings at 1.18, just as the body dips
        // lowest after the leap, at 1.15.
        return { ...pose, left: between([-236, -150], pose.left, part(time, 0.95, 1.18)) };
      }),
      jaw: { y: laughs(1.3, 1.55, 1.8, 2.05) },
      flameLeft: blaze(0, 0.2, 1, 0.4, 1.2, 1.7, 2.2, 1.4, 2.8, 1),
      flameRight: blaze(0, 0.2, 1, 0.4, 1.2, 1.7, 2.2, 1.4, 2.8, 1),
    },
    slots: fading(slots, ease(0, 0, 0.2, 1)),
  });
  // He crouches, spins and disappears.
  const sinks = layered(groove(1.1, 1), {
    bones: {
      root: {
        scaleX: ease(0, 1, 0.22, 1.16, 1.1, 0.06),
        scaleY: ease(0, 1, 0.22, 0.82, 0.5, 1.06, 1.1, 0.06),
        angle: ease(0.22, 0, 1.1, -300),
        y: ease(0, 0, 0.22, -24, 0.5, 40, 1.1, -40),
      },
    },
    slots: fading(slots, ease(0.6, 1, 1.1, 0)),
  });
  // The head reaches his hand at 0.2 + 0.8 = 1 and is at rest by 1.3. `duantou` appends keys from
  // 2.4 on that begin with the same values, 232, -78 and -372, so the head lies still in between.
  // It ends at -360, a whole turn, and so upright.
  const lost = losesHead(0.2);
  // A hop crouches, rises to 62 and is back on the ground after 0.42 seconds, so the times must be
  // further apart than that.
  const hops = (...times: number[]) => ease(0, 0, ...times.flatMap((time) => [time, 0, time + 0.08, -16, time + 0.25, 62, time + 0.42, 0]));

  // Some names share one object: `run` with `tanzou1`, and `coming` with `chuxian`. A change to
  // one shows in the other.
  return {
    run,
    // A blow, which is played on top of any other animation.
    hurt: {
      duration: 0.6,
      bones: {
        root: {
          x: sharp(0, 0, 0.06, 26, 0.14, -16, 0.24, 8, 0.36, 0),
          angle: ease(0, 0, 0.08, -7, 0.3, 3, 0.6, 0),
          scaleY: ease(0, 1, 0.08, 0.93, 0.25, 1.03, 0.6, 1),
        },
        head: { angle: ease(0, 0, 0.09, -20, 0.35, 8, 0.6, 0) },
        crown: { y: ease(0, 0, 0.2, 54, 0.42, 0), angle: ease(0, 0, 0.2, -22, 0.42, 0) },
        jaw: { y: ease(0, 0, 0.09, -22, 0.4, -6, 0.6, 0) },
        eyeLeft: blaze(0, 1, 0.06, 0.4, 0.4, 1),
        eyeRight: blaze(0, 1, 0.06, 0.4, 0.4, 1),
      },
    },
    die: layered(groove(2.8, 2, 0.5), {
      bones: {
        root: { x: shake(0, 0.5, 16), y: ease(1.5, 0, 2.8, -240), scaleY: ease(1.3, 1, 1.8, 0.9) },
        ...losesHead(0.45),
        ...plays(2.8, (time) => {
          const away = part(time, 0.5, 1.5);
          // Down is positive here, so the sine term holds the guitar up against the fall of 250
          // and then lets go. At the end y is 74 - 12.7 + 250, about 311.
          const guitar = { x: held.x - 90 * away, y: held.y - 90 * Math.sin(away * 3) + 250 * away, turn: held.turn + 130 * away };
          // At time 0 the pose is the same in every sample, so the hands leave from a fixed place
          // and don't follow the falling guitar.
          const pose = strumming(0, 1);
          return {
            guitar,
            left: between(pose.left, [-196, 96 + 8 * Math.sin(time * 7)], part(time, 0.5, 0.9)),
            right: between(pose.right, [218, 48 + 6 * Math.sin(time * 7)], part(time, 0.6, 1.1)),
          };
        }),
      },
      slots: { ...fading(slots, ease(2, 1, 2.8, 0)), ...fading(eyesOut, ease(0.4, 1, 0.6, 0)) },
    }),
    coming: rises,

    // The animations of the fight, by the names that the game uses.
    chuxian: rises,
    tanzou1: run,
    // A hit that pays: his arm turns twice like a windmill, and he jumps with every stroke.
    tanzou2: layered(groove(2.2, 2, 1.2), {
      bones: {
        root: {
          y: hops(0.68, 1.58),
          angle: ease(0, 0, 0.6, 5, 1.1, 0, 1.5, -5, 2, 0, 2.2, 0),
          scaleX: ease(0, 1, 0.5, 1.07, 1.8, 1.07, 2.2, 1),
          scaleY: ease(0, 1, 0.5, 1.07, 1.8, 1.07, 2.2, 1),
        },
        ...plays(2.2, (time) => {
          const pose = strumming(time, 1.1, 0.6);
          // Rises from 0 to one turn by 0.82, rests, and reaches two turns at 1.72. Whole turns
          // bring the hand back to the strings.
          const round = (part(time, 0.08, 0.82) + part(time, 1, 1.72)) * 2 * Math.PI;
          // The arm turns once around a point beside his shoulder, and back to the strings.
          const [dx, dy] = [pose.left[0] + 190, pose.left[1] + 30];
          // Rotates the offset from the point (-190,-30), where the 190 and 30 above come from;
          // change them together. With `round` at 0 this is exactly `pose.left`.
          const left: Point = [dx * Math.cos(round) - dy * Math.sin(round) - 190, dy * Math.cos(round) + dx * Math.sin(round) - 30];
          // The hand turns along with the arm. The sign is negative because a growing `round` goes
          // clockwise on the figure, while the angles count the other way.
          return { ...pose, left, leftTurn: (pose.leftTurn ?? 0) - (round * 180) / Math.PI };
        }),
        flameLeft: blaze(0, 1, 0.8, 1.7, 1.2, 1.3, 1.7, 1.8, 2.2, 1),
        flameRight: blaze(0, 1, 0.8, 1.7, 1.2, 1.3, 1.7, 1.8, 2.2, 1),
        jaw: { y: laughs(0.75, 1, 1.65, 1.85) },
      },
    }),
    // A hard hit: he throws the guitar up, leans back and plays as fast as he can.
    tanzou3: layered(groove(2.8, 7, 1.1), {
      bones: {
        root: { y: ease(0, 0, 0.3, -26, 0.55, 56, 0.8, 20, 2.3, 20, 2.55, -12, 2.8, 0) },
        whole: { angle: ease(0, 0, 0.3, -5, 0.6, 8, 1.2, 4, 1.7, 9, 2.3, 6, 2.7, 0) },
        ...plays(2.8, (time) => {
          // 0 at first, 1 from 0.6 to 2.25, and 0 again from 2.6, so the guitar returns to where
          // it was held.
          const up = part(time, 0.3, 0.6) - part(time, 2.25, 2.6);
          // A bar of 0.4 is 2.8 / 7, as in the groove. Fully up, the hold is x -96, y 78 and turn
          // 30.
          return strumming(time, 0.4, 0.8, { x: held.x - 52 * up, y: held.y + 4 * up, turn: held.turn + 15 * up });
        }),
        flameLeft: blaze(0, 1, 0.6, 1.9, 2.2, 1.7, 2.8, 1),
        flameRight: blaze(0, 1, 0.6, 1.9, 2.2, 1.7, 2.8, 1),
      },
    }),
    // He jumps with his tentacles drawn up.
    tianyue: layered(groove(0.8, 1), {
      bones: {
        root: {
          y: ease(0, 0, 0.16, -34, 0.42, 100, 0.7, -20, 0.8, 0),
          scaleX: ease(0, 1, 0.16, 1.14, 0.42, 0.88, 0.7, 1.08, 0.8, 1),
          scaleY: ease(0, 1, 0.16, 0.82, 0.42, 1.14, 0.7, 0.92, 0.8, 1),
        },
        ...Object.fromEntries(
          legs.map((leg, i) => [`${leg}0`, { angle: ease(0, 0, 0.16, i < 2 ? -8 : -14, 0.42, i < 2 ? 26 : 16, 0.7, -6, 0.8, 0) }]),
        ),
      },
    }),
    xiaoshi: sinks,
    // He has won: he raises a fist, jumps three times, laughs, and bows to the audience.
    chenggong: layered(groove(3.2, 3), {
      bones: {
        root: { y: hops(0.3, 0.85, 1.4), angle: ease(0, 0, 0.5, 6, 1.05, -6, 1.6, 4, 2, 0) },
        ...plays(3.2, (time) => {
          const pose = strumming(time, 1.1, 0.5);
          const up = part(time, 0.15, 0.45) - part(time, 2.1, 2.5);
          // The fist pumps once in 2π / 11.4, about 0.55 seconds, which is the spacing of the
          // three hops.
          const fist: Point = [206 + 14 * Math.sin(time * 11.4), -176 - 26 * Math.sin(time * 11.4 + 1)];
          return { ...pose, right: between(pose.right, fist, up), rightTurn: (pose.rightTurn ?? 0) + 40 * up };
        }),
        chest: { angle: ease(0, 0, 2.2, 0, 2.6, -3, 3.2, 0), scaleY: ease(0, 1, 2.2, 1, 2.55, 0.86, 2.8, 0.86, 3.1, 1) },
        head: { y: ease(0, 0, 2.2, 0, 2.55, -34, 2.8, -34, 3.1, 0), angle: ease(0, 0, 0.5, 8, 1.05, -8, 1.6, 8, 2.1, 0) },
        jaw: { y: laughs(0.4, 0.65, 0.95, 1.2, 1.5, 1.75) },
      },
    }),
    // He loses his head, gropes for it, catches it, laughs while he holds it, and puts it back on.
    duantou: layered(groove(3.4, 2, 0.5), {
      bones: {
        ...lost,
        head: {
          x: [...(lost.head?.x ?? []), ...ease(2.4, 232, 2.8, 0)],
          y: [...(lost.head?.y ?? []), ...ease(2.4, -78, 2.62, 56, 2.84, -14, 2.96, 0)],
          angle: [...(lost.head?.angle ?? []), ...ease(2.4, -372, 2.7, -346, 2.86, -360)],
        },
        crown: { ...lost.crown, y: [...(lost.crown?.y ?? []), ...ease(2.6, 0, 2.74, 40, 2.92, -4, 3.02, 0)] },
        ...plays(3.4, (time) => {
          // The guitar's neck goes down to make room for the head.
          const pose = strumming(0, 1, 1, { turn: held.turn - 34 * (part(time, 0.5, 0.9) - part(time, 2.8, 3.2)) });
          // Both hands let go between 0.22 and 0.42, just after the head starts to fly at 0.2.
          const off = part(time, 0.22, 0.42);
          const grope = 30 * Math.sin(time * 16);
          // From 2.4 the hand carries the head back up, starting together with the head's own
          // return keys.
          const caught = between([218, 44], [60, -110], part(time, 2.4, 2.7));
          // The blends are nested, so a later stage starts from whatever the earlier one gives:
          // guitar, groping, holding the head by 1, and guitar again by 3.2.
          const groping = between(pose.right, [90 - grope, -150], off);
          return {
            ...pose,
            left: between(between(pose.left, [-70 + grope, -150], off), pose.left, part(time, 1, 1.4)),
            right: between(between(groping, caught, part(time, 0.7, 1)), pose.right, part(time, 2.85, 3.2)),
            rightTurn: 30 * (part(time, 0.7, 1) - part(time, 2.8, 3.2)),
          };
        }),
        jaw: { y: laughs(1.35, 1.6, 1.85, 2.1) },
      },
    }),
  };
}
