/*
 * Assembles the ship from the drawings in `ship` and animates her canvas. `rigged` turns each
 * drawing into a limb, and `sets` returns tracks keyed by the same limb names, so a renamed sail
 * or flag must match in both. Both loop over `sails` and `flags`, whose key order also decides
 * depth, shared pictures and the lag of the waving. The yards get no tracks here.
 */
import type { AnimationSource, BoneTracks, Key, SlotTracks } from '#engine/animation/SkeletonSource';
import { type Point, picture, place } from '../draw';
import type { Limb } from '../skeletons/figure';
import { ease, sharp, wave } from '../skeletons/motion';
import * as ship from './ship';

/** The ship's sails: the place of each yard, half its width, the sail's height, and when it drops. */
const sails = {
  mizzenTop: [-146, -352, 50, 80, 0.34],
  mizzen: [-146, -268, 68, 122, 0.26],
  mainTop: [-20, -440, 70, 106, 0.2],
  main: [-20, -326, 100, 210, 0.1],
  foreTop: [136, -400, 52, 90, 0.14],
  fore: [136, -304, 76, 158, 0],
} as const;
const flags = { mizzenFlag: [-146, -390, 0.72], mainFlag: [-20, -534, 1.1], foreFlag: [136, -440, 0.8] } as const;

/**
 * The four numbers are distances from the drawing's own (0,0) to the picture's edges, and (0,0)
 * becomes its anchor. A negative `foot` ends the picture above that point: the stays use 542 and
 * -90, which gives a height of 452.
 */
const whole = (drawing: string, left: number, right: number, top: number, foot: number) =>
  picture(left + right, top + foot, drawing, [left, top]);

/** The ship as limbs that hang on the limb `ship`, which stands at this point of the figure. They use the depths from 10 to 20. */
export function rigged([x0, y0]: Point): Record<string, Limb> {
  // Although the limb hangs on `ship`, `at` is counted from the figure's origin, so the ship's own
  // place is added. `more` is spread last and can override the defaults.
  const limb = (x: number, y: number, picture: string, depth: number, more: Partial<Limb> = {}): Limb => ({
    on: 'ship',
    at: [x0 + x, y0 + y],
    picture,
    depth,
    ...more,
  });
  return {
    stays: limb(0, 0, whole(ship.stays, 274, 400, 542, -90), 10),
    mizzenMast: limb(-146, -130, whole(ship.mast(262), 20, 20, 282, 10), 11),
    mainMast: limb(-20, -90, whole(ship.mast(444), 20, 20, 462, 10), 11.1),
    foreMast: limb(136, -120, whole(ship.mast(322), 20, 20, 340, 10), 11.2),
    lookout: limb(-20, -452, whole(ship.lookout, 56, 56, 56, 18), 11.3),
    ...Object.fromEntries(
      Object.entries(sails).flatMap(([name, [x, y, half, high]], i) => {
        // Sails lie 0.1 apart in depth, which leaves room for each one's roll and yard at +0.02
        // and +0.04. The scale undoes the 0.7 of the shared picture: for `main`, 100 / 70 * 0.7 is
        // 1, so its yard keeps its full length of 224.
        const [depth, scale] = [12 + i * 0.1, half / 70];
        // Only the first sail carries the pictures of roll and yard, and the others point to them
        // by name. `mizzenTop` must therefore stay the first key of `sails`.
        const shared = (drawing: string, first: string, depth: number): Limb => ({
          ...limb(x, y, '', depth, { scale }),
          ...(i ? { like: first } : { picture: whole(place(0, 0, drawing, { scale: 0.7 }), 84, 84, 14, 28) }),
        });
        return [
          [
            name,
            limb(
              x,
              y,
              whole(ship.sail(half, high, name === 'main' ? ship.emblem : ''), half * 1.1 + 10, half * 1.4 + 12, 8, high + 12),
              depth,
            ),
          ],
          [`roll_${name}`, shared(ship.roll, 'roll_mizzenTop', depth + 0.02)],
          [`yard_${name}`, shared(ship.yard, 'yard_mizzenTop', depth + 0.04)],
        ];
      }),
    ),
    jib: limb(146, -420, whole(ship.jib, 16, 250, 16, 200), 12.9),
    bowsprit: limb(280, -160, whole(ship.bowsprit, 50, 160, 110, 50), 13),
    figurehead: limb(270, -128, whole(ship.figurehead, 54, 108, 110, 60), 13.1),
    hull: limb(0, 0, whole(ship.hull, 290, 316, 250, 72), 14),
    ...Object.fromEntries(
      Object.entries(flags).map(([name, [x, y, scale]]) => [name, limb(x, y, whole(ship.pennant, 14, 150, 34, 34), 15, { scale })]),
    ),
  };
}

/** The movement of the sails, from the moment when they drop until the scene ends: each is untied, falls, and fills with wind. */
export function sets(from: number, closes: number, duration: number): Pick<AnimationSource, 'bones' | 'slots'> {
  const bones: Record<string, BoneTracks> = {};
  const slots: Record<string, SlotTracks> = {};
  Object.entries(sails).forEach(([name, [, , , , late]], i) => {
    const at = from + late;
    // `wave` counts from 0, so its keys are moved to start at `at + 0.5`, just after the last key
    // of the fall at `at + 0.42`. The cap keeps them within `duration`, which must be longer than
    // `at + 0.5`.
    const full = (size: number) =>
      wave(duration - at - 0.5, size, { beats: 2, lag: i * 0.13, middle: 1 }).map(
        ([time, value]): Key => [Math.min(duration, time + at + 0.5), value],
      );
    // The cloth drops from a tenth of its height, overshoots to 1.12, springs back and settles at
    // 1. It narrows while it falls and widens as the wind catches it.
    bones[name] = {
      scaleY: [...ease(at, 0.1, at + 0.2, 1.12, at + 0.32, 0.94, at + 0.42, 1), ...full(0.02)],
      scaleX: [...ease(at, 0.94, at + 0.1, 0.84, at + 0.3, 1.1, at + 0.42, 1), ...full(0.035)],
    };
    slots[name] = { alpha: sharp(0, 0, at, 0, at + 0.01, 1, closes, 1, closes + 0.01, 0) };
    // All the rolls appear together just before `from`, which must be more than 0.2 for the times
    // to rise. Each goes only after its sail is visible at `at + 0.01`, so the yard is never bare.
    slots[`roll_${name}`] = { alpha: sharp(0, 0, from - 0.2, 0, from - 0.19, 1, at + 0.03, 1, at + 0.07, 0) };
  });
  // The jib isn't in `sails`, so its keys are written out here. It has no roll and doesn't sway
  // after settling.
  bones.jib = {
    scaleY: ease(from + 0.3, 0.12, from + 0.5, 1.1, from + 0.64, 1),
    scaleX: ease(from + 0.3, 0.8, from + 0.54, 1.06, from + 0.68, 1),
  };
  slots.jib = { alpha: sharp(0, 0, from + 0.3, 0, from + 0.31, 1, closes, 1, closes + 0.01, 0) };
  Object.keys(flags).forEach((name, i) => {
    bones[name] = {
      angle: wave(duration, 7, { beats: 7, lag: i * 0.3 }),
      scaleY: wave(duration, 0.22, { beats: 9, lag: i * 0.2, middle: 1 }),
      scaleX: wave(duration, 0.06, { beats: 8, lag: i * 0.4, middle: 1 }),
    };
  });
  return { bones, slots };
}
