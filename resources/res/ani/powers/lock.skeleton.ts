import { down, glow, line, lines, oval, type Point, picture, polygon, shape } from '#art/draw';
import { crack, halo } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const ink = '#5a0a10';
const claws = [0, 90, 180, 270];
/** One of the four claws that close around a fish. It comes from above and points at the middle. */
const claw: Point[] = [
  [0, -52],
  [9, -66],
  [28, -70],
  [40, -58],
  [37, -76],
  [24, -83],
  [-24, -83],
  [-37, -76],
  [-40, -58],
  [-28, -70],
  [-9, -66],
];
const drawing =
  line(polygon(claw), ink, 8) + shape(polygon(claw), down('#ffe07a', '#ff8a2a 45%', '#ff2a1a')) + line('M-23 -79L23 -79', '#ffffff', 2.6);

const dashes = 9;
const gap = 60;
/** One of the arrows on the line from the cannon, at (0,0), up to the fish. */
const dart = picture(44, 52, lines('M-11 10L0 -8L11 10', [`${ink}c0`, 13], ['#ff7a2a', 8]) + line('M-10 8L0 -9L10 8', '#fff0a0', 4));

const skeleton = figure({
  root: { at: [0, 0] },
  ring: { on: 'root', at: [0, 0], picture: picture(190, 190, halo(92, '#ffb05a')), glow: true, alpha: 0 },
  light: {
    on: 'root',
    at: [0, 0],
    picture: picture(170, 170, oval(0, 0, 82, 82, glow('#ff7a2a00 55%', '#ffb05a70 82%', '#ff7a2a00'))),
    glow: true,
    alpha: 0,
  },
  all: { on: 'root', at: [0, 0] },
  ...Object.fromEntries(
    claws.map((angle, i) => [
      `claw${i}`,
      {
        on: 'all',
        at: [0, 0] as const,
        angle,
        ...(i ? {} : { picture: picture(110, 110, drawing, [55, 100]) }),
        like: 'claw0',
        alpha: 0,
        depth: 2,
      },
    ]),
  ),
  star: { on: 'root', at: [0, 0], picture: picture(150, 150, crack(70, 4, 8)), alpha: 0, depth: 3 },
  line: { on: 'root', at: [0, 0] },
  ...Object.fromEntries(
    Array.from({ length: dashes }, (_, i) => [
      `dart${i}`,
      { on: 'line', at: [0, -gap * i - 30] as const, ...(i ? {} : { picture: dart }), like: 'dart0', alpha: 0 },
    ]),
  ),
});

const each = <Tracks>(tracks: () => Tracks) => Object.fromEntries(claws.map((_, i) => [`claw${i}`, tracks()]));
const beat = 1;

/**
 * The item "Lock". Its claws fly in and close around a fish, hold it as long as the lock lasts, and let go. `line` is the row of arrows
 * from the cannon to the fish. It is 540 long, and the room turns and stretches it.
 */
export default {
  ...skeleton,
  animations: {
    start: {
      duration: 0.5,
      bones: {
        all: { ...both(sharp(0, 2.4, 0.12, 0.86, 0.2, 1.12, 0.3, 1)), angle: ease(0, -120, 0.14, 8, 0.3, 0) },
        ring: both(ease(0.1, 0.5, 0.42, 1.5)),
        star: { ...both(sharp(0.1, 0.2, 0.15, 1.1, 0.26, 0.5)), angle: sharp(0.1, -10, 0.26, 12) },
      },
      slots: {
        ...each(() => ({ alpha: sharp(0, 0.3, 0.06, 1) })),
        ring: seen(0.1, 0.42, { soft: 0.25 }),
        star: seen(0.1, 0.24, { soft: 0.06 }),
      },
    },
    animation: {
      duration: beat,
      bones: {
        all: { angle: sharp(0, 0, beat, 90), ...both(wave(beat, 0.05, { beats: 2, middle: 1 })) },
        light: both(wave(beat, 0.08, { beats: 2, middle: 1 })),
      },
      slots: { ...each(() => ({ alpha: sharp(0, 1) })), light: { alpha: wave(beat, 0.3, { beats: 2, middle: 0.6 }) } },
    },
    end: {
      duration: 0.3,
      bones: { all: { ...both(ease(0, 1, 0.06, 0.9, 0.3, 1.5)), angle: ease(0, 0, 0.3, 40) } },
      slots: each(() => ({ alpha: sharp(0, 1, 0.1, 1, 0.3, 0) })),
    },
    line: {
      duration: 0.36,
      bones: Object.fromEntries(Array.from({ length: dashes }, (_, i) => [`dart${i}`, { y: sharp(0, 0, 0.36, gap) }])),
      slots: Object.fromEntries(
        Array.from({ length: dashes }, (_, i) => [
          `dart${i}`,
          { alpha: i === 0 ? sharp(0, 0, 0.36, 0.9) : i === dashes - 1 ? sharp(0, 0.9, 0.36, 0) : sharp(0, 0.9) },
        ]),
      ),
    },
  },
} satisfies SkeletonSource;
