/*
 * Animates an effect in three stages: a badge that pops up with a burst, a loop in which two coins
 * with glowing tails circle, and a short fade. The stages share one figure, and each starts from
 * the values where the one before it settles, such as 0.32 for the pool's alpha and 0.55 for the
 * orbit's. The circling tracks are computed from sine and cosine instead of being written by hand,
 * and they are used in the loop alone.
 */
import { down, glow, lines, oval, picture } from '#art/draw';
import { goldCoin } from '#art/effects/coin';
import { crack, halo, orb } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { scatter } from '#art/effects/scatter';
import { thousandth } from '#art/rounding';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import { text } from '#art/text';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const ink = '#3a0650';
/**
 * The text is set twice. The dark copy has the thicker outline and is shifted by 4, so it shows
 * around the bright one as an edge and a shadow.
 */
const badge = picture(
  120,
  84,
  text('x2', { size: 66, room: 110, y: 4 }, { fill: ink, ink, outline: 0.17 }) +
    text('x2', { size: 66, room: 110 }, { fill: down('#ffffff', '#ffe94a 40%', '#ff9f0a 47%', '#ffd83c'), ink: '#a01ac0', outline: 0.07 }),
);

/**
 * Length of the loop in seconds and also the time of one full circle. The waves of the badge and
 * the pool use it too, so everything returns to its start together.
 */
const beat = 1.2;
/**
 * Each circle is split into 16 parts of 0.075 seconds. Fewer steps would make the path visibly
 * angular.
 */
const steps = 16;
/** Two coins with tails that circle the cannon. Behind it they are small and pale. */
const runners = [0, 0.5].flatMap((start) =>
  [0, 0.035, 0.07, 0.1, 0.125].map((lag, k) => ({ name: `run${start ? 1 : 0}${k}`, start: start - lag, k })),
);
/**
 * Samples a value over one full turn and returns pairs of time and value. The 17th key lies a
 * whole turn after the first and has the same value, so the loop closes without a jump. The start
 * is a fraction of a turn and may be negative, as it is for the tail. With start 0.5, step 4 falls
 * at 0.3 seconds and three quarters of a turn, where the sine of -1 puts x at -108.
 */
const round = (start: number, value: (turn: number) => number) =>
  Array.from({ length: steps + 1 }, (_, i): [number, number] => [
    thousandth((beat * i) / steps),
    thousandth(value((i / steps + start) * 2 * Math.PI)),
  ]);
/**
 * Tells how near the viewer a runner is: 0 at the start of a turn, behind the cannon, and 1 half a
 * turn later, in front. The scale thus runs from 0.66 to 1.08, and the alpha of a leading coin
 * from 0.3 to 1.
 */
const near = (turn: number) => 0.5 - Math.cos(turn) * 0.5;

/**
 * Sparks for the first stage alone. They start at 0.08 and fly for 0.42 seconds, so they are done
 * at 0.5, before that stage ends at 0.6.
 */
const bits = scatter('bit', {
  things: [picture(26, 26, orb(12, '#e88aff'))],
  count: 12,
  start: 0.08,
  flight: 0.42,
  reach: 150,
  glow: true,
  depth: 6,
  seed: 3,
});

/**
 * The drawn orbit reaches 108 to the sides and 30 up and down, the same as the runners' path, and
 * both are centred at -16, so change them together. Just run00 and run01 carry a picture, a coin
 * and an orb, and the other runners point to one of them through like. Tail orbs shrink from 0.83
 * to 0.32 and lie slightly deeper, so the coin stays on top.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  pool: {
    on: 'root',
    at: [0, 0],
    picture: picture(260, 110, `<g transform="scale(1 .4)">${oval(0, 0, 126, 126, glow('#ffe0ff', '#d06affa0 45%', '#8a2af000'))}</g>`),
    glow: true,
    alpha: 0,
    depth: -2,
  },
  orbit: {
    on: 'root',
    at: [0, -16],
    picture: picture(
      240,
      84,
      lines('M-108 0Q-108 -30 0 -30Q108 -30 108 0Q108 30 0 30Q-108 30 -108 0Z', ['#d86aff60', 9], ['#ffe8ff', 2.4]),
    ),
    glow: true,
    alpha: 0,
    depth: -1,
  },
  ring: { on: 'root', at: [0, -10], picture: picture(190, 190, halo(92, '#d88aff')), glow: true, alpha: 0, depth: 3 },
  ...Object.fromEntries(
    runners.map(({ name, k }) => [
      name,
      {
        on: 'root',
        at: [0, -16] as const,
        ...(name === 'run00'
          ? { picture: picture(60, 60, goldCoin(0)) }
          : name === 'run01'
            ? { picture: picture(46, 46, orb(22, '#e070ff')) }
            : {}),
        like: k === 0 ? 'run00' : 'run01',
        scale: k === 0 ? 0.74 : 1 - k * 0.17,
        glow: k > 0,
        alpha: 0,
        depth: 4 - k * 0.1,
      },
    ]),
  ),
  star: { on: 'root', at: [0, -96], scale: 0.9, picture: picture(190, 190, crack(90, 4, 10)), alpha: 0, depth: 5 },
  badge: { on: 'root', at: [78, -66], scale: 0.62, picture: badge, alpha: 0, depth: 7 },
  ...bits.limbs,
});

/**
 * Gives every runner its path, size and alpha from the same turn, so it is small and pale exactly
 * when it is at the back. A tail orb follows its coin by its lag, at most 0.125 of a turn or 0.15
 * seconds. Its alpha also drops by 0.16 per place, which leaves the last orb 0.36 of the coin's.
 */
const circling = {
  bones: Object.fromEntries(
    runners.map(({ name, start }) => [
      name,
      {
        x: round(start, (turn) => Math.sin(turn) * 108),
        y: round(start, (turn) => Math.cos(turn) * 30),
        ...both(round(start, (turn) => 0.66 + 0.42 * near(turn))),
      },
    ]),
  ),
  slots: Object.fromEntries(
    runners.map(({ name, start, k }) => [name, { alpha: round(start, (turn) => (0.3 + 0.7 * near(turn)) * (1 - k * 0.16)) }]),
  ),
};

/** The item "Double", with which every shot counts twice. Two coins circle the cannon while it lasts. */
export default {
  ...skeleton,
  animations: {
    start: {
      duration: 0.6,
      bones: {
        badge: {
          x: ease(0, -78, 0.34, -78, 0.56, 0),
          y: ease(0, 14, 0.34, 40, 0.56, 0),
          ...both(ease(0, 0.3, 0.05, 0.3, 0.15, 2.5, 0.24, 1.9, 0.36, 2, 0.56, 1)),
        },
        star: { ...both(sharp(0.03, 0.2, 0.1, 1.1, 0.2, 0.5)), angle: sharp(0, -8, 0.2, 12) },
        ring: both(ease(0.06, 0.3, 0.44, 1.5)),
        ...bits.bones,
      },
      slots: {
        badge: { alpha: sharp(0, 0.6, 0.04, 1) },
        star: seen(0.03, 0.2, { soft: 0.06 }),
        ring: seen(0.06, 0.44, { soft: 0.3 }),
        pool: { alpha: sharp(0, 0, 0.12, 0.9, 0.6, 0.32) },
        orbit: { alpha: sharp(0, 0, 0.2, 0, 0.5, 0.55) },
        ...bits.slots,
      },
    },
    animation: {
      duration: beat,
      bones: { ...circling.bones, badge: { ...both(wave(beat, 0.07, { beats: 2, middle: 1 })), y: wave(beat, 3) } },
      slots: {
        ...circling.slots,
        badge: { alpha: sharp(0, 1) },
        pool: { alpha: wave(beat, 0.08, { beats: 2, middle: 0.32 }) },
        orbit: { alpha: sharp(0, 0.55) },
      },
    },
    end: {
      duration: 0.35,
      bones: { badge: { ...both(ease(0, 1, 0.08, 1.25, 0.32, 0)) }, orbit: both(ease(0, 1, 0.35, 1.4)) },
      slots: {
        badge: { alpha: sharp(0, 1, 0.3, 1, 0.33, 0) },
        pool: { alpha: sharp(0, 0.32, 0.35, 0) },
        orbit: { alpha: sharp(0, 0.55, 0.35, 0) },
      },
    },
  },
} satisfies SkeletonSource;
