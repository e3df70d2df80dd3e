/*
 * Shows arrows that fan out from the muzzle in three directions. Each direction has a fan limb
 * that turns about the cannon's pivot, and its ray and arrows hang on it and move outwards along
 * it. At the start the fans are folded together, swing open past their angle and settle; the loop
 * sends arrows out without a break, and the end folds the fans again. The loop has no tracks for
 * the fans, so `start` must leave them at 0 and `end` must begin there.
 */
import { down, glow, line, oval, picture, polygon, shape } from '#art/draw';
import { crack, halo } from '#art/effects/light';
import { renewed, seen } from '#art/effects/moves';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const ink = '#06404a';
/**
 * The length of the loop and also the life of an arrow in it. An arrow moves from 84 to 180 and
 * jumps back, unseen because its alpha is 0 at both ends of its life.
 */
const beat = 0.6;
/**
 * The angles of the fans at rest. A fan track is added to them: -20 on the fan of 20 folds it to
 * the middle, and 10 opens it to 30 before it settles.
 */
const turns = [20, 0, -20];
/** The distance of the arrows from the point that the cannon turns about. */
const muzzle = 78;
/**
 * The tip points up, the way the barrel points, so an arrow needs no turn of its own beyond that
 * of its direction.
 */
const head = polygon('0,-30 25,2 10,-2 10,26 -10,26 -10,-2 -25,2');
const arrow = picture(
  74,
  84,
  line(head, ink, 9) + shape(head, down('#ffffff', '#6affe0 45%', '#0fb8a8')) + line('M-3 -14L-15 -1M-5 4L-5 20', '#ffffff', 3.4),
);

/**
 * Two arrows for each direction, half a beat apart: one starts at 0, the other at 0.3, so one is
 * in full view while the other is renewed. The clip `start` uses only those with k 0; the others
 * keep alpha 0 until the loop.
 */
const parts = turns.flatMap((angle, i) =>
  [0, 1].map((k) => ({ name: `arrow${i}${k}`, fan: `fan${i}`, angle, start: beat * (k * 0.5), k, i })),
);
/**
 * The flash, ring and star sit at the muzzle itself, 78 above the pivot. The fans sit on the
 * pivot, and what hangs on them is pushed out by y tracks, so that it swings round with the
 * barrel's end. The first ray and the first arrow bring the pictures for the rest. The fallback to
 * an empty name is there for the type check, since the list of arrows has six entries.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  flash: {
    on: 'root',
    at: [0, -muzzle],
    picture: picture(140, 140, oval(0, 0, 68, 68, glow('#ffffff', '#a8fff0a0 40%', '#2ad8c800'))),
    glow: true,
    alpha: 0,
  },
  ring: { on: 'root', at: [0, -muzzle], picture: picture(160, 160, halo(78, '#8affe8')), glow: true, alpha: 0 },
  ...Object.fromEntries(turns.map((angle, i) => [`fan${i}`, { on: 'root', at: [0, 0] as const, angle }])),
  ...Object.fromEntries(
    turns.map((_, i) => [
      `ray${i}`,
      {
        on: `fan${i}`,
        at: [0, 0] as const,
        angle: turns[i],
        ...(i ? {} : { picture: picture(60, 190, shape('M-5 0L-22 -180L22 -180L5 0Z', down('#8affe800', '#8affe8a0')), [30, 185]) }),
        like: 'ray0',
        glow: true,
        alpha: 0,
      },
    ]),
  ),
  ...Object.fromEntries(
    parts.map(({ name, fan, angle }, n) => [
      name,
      { on: fan, at: [0, 0] as const, angle, ...(n ? {} : { picture: arrow }), like: parts[0]?.name ?? '', alpha: 0, depth: 2 },
    ]),
  ),
  star: { on: 'root', at: [0, -muzzle], scale: 0.8, picture: picture(190, 190, crack(90, 4, 10)), alpha: 0, depth: 3 },
});

/** The rays begin at the muzzle. */
const held = Object.fromEntries(turns.map((_, i) => [`ray${i}`, { y: sharp(0, muzzle - 6) }]));

/** The item "Split", which makes three shots out of one. It turns with the barrel, which points upwards here. */
export default {
  ...skeleton,
  animations: {
    start: {
      duration: 0.5,
      bones: {
        ...held,
        ...Object.fromEntries(turns.map((angle, i) => [`fan${i}`, { angle: ease(0, -angle, 0.12, -angle, 0.26, angle * 0.5, 0.36, 0) }])),
        ...Object.fromEntries(
          parts
            .filter(({ k }) => k === 0)
            .map(({ name }) => [
              name,
              {
                y: ease(0, muzzle - 20, 0.1, muzzle - 26, 0.24, muzzle + 84, 0.5, muzzle + 130),
                ...both(ease(0, 0.4, 0.1, 0.7, 0.2, 1.3, 0.5, 0.9)),
              },
            ]),
        ),
        star: { ...both(sharp(0.08, 0.2, 0.13, 1.1, 0.22, 0.5)), angle: sharp(0, -8, 0.22, 12) },
        ring: both(ease(0.1, 0.3, 0.4, 1.4)),
        flash: both(ease(0, 1.4, 0.1, 0.4, 0.16, 1.5, 0.5, 0.8)),
      },
      slots: {
        ...Object.fromEntries(parts.filter(({ k }) => k === 0).map(({ name }) => [name, { alpha: sharp(0, 0, 0.08, 1, 0.36, 1, 0.5, 0) }])),
        star: seen(0.08, 0.22, { soft: 0.06 }),
        ring: seen(0.1, 0.4, { soft: 0.25 }),
        flash: { alpha: sharp(0, 0.5, 0.13, 1, 0.5, 0.5) },
      },
    },
    animation: {
      duration: beat,
      bones: {
        ...Object.fromEntries(
          parts.map(({ name, start }) => [
            name,
            {
              y: renewed(beat, start, (age) => muzzle + 6 + age * 96),
              ...both(renewed(beat, start, (age) => 0.34 + 0.34 * Math.sin(Math.PI * Math.min(1, age * 1.1)))),
            },
          ]),
        ),
        ...held,
        flash: both(wave(beat, 0.1, { middle: 0.7 })),
      },
      slots: {
        ...Object.fromEntries(
          parts.map(({ name, start }) => [name, { alpha: renewed(beat, start, (age) => Math.min(1, age * 5, (1 - age) * 3)) }]),
        ),
        ...Object.fromEntries(turns.map((_, i) => [`ray${i}`, { alpha: wave(beat, 0.12, { lag: i / 3, middle: 0.4 }) }])),
        flash: { alpha: sharp(0, 0.55) },
      },
    },
    end: {
      duration: 0.3,
      bones: { ...held, ...Object.fromEntries(turns.map((angle, i) => [`fan${i}`, { angle: ease(0, 0, 0.3, -angle) }])) },
      slots: {
        ...Object.fromEntries(turns.map((_, i) => [`ray${i}`, { alpha: sharp(0, 0.4, 0.3, 0) }])),
        flash: { alpha: sharp(0, 0.55, 0.3, 0) },
      },
    },
  },
} satisfies SkeletonSource;
