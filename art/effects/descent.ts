/*
 * Builds the skeleton and the one animation of a light that falls, bursts and fades. The limbs are
 * drawn first, scatter adds the sparks, and figure joins them all; the keys for bones and slots
 * then refer to the same limb names. The times around the impact are counted from landed, so the
 * end of the fall, the flash, the ring, the sparks and the event shift together when it changes.
 */
import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import { down, picture, shape, smooth } from '../draw';
import { figure } from '../skeletons/figure';
import { both, ease, sharp } from '../skeletons/motion';
import { beam } from './beam';
import { flare, halo, orb, twinkle } from './light';
import { seen } from './moves';
import { scatter } from './scatter';

/** The moment when the ball of light has landed, in seconds. */
const landed = 0.55;
/**
 * The sparks start at 0.52 and fly for 0.4, which makes 0.92, so a shorter duration would cut into
 * their flight.
 */
const duration = 0.95;

/** The arrival of a creature: a ball of light falls into the ring and lands on (0,0). */
export function descent(colour: string, light: string): SkeletonSource {
  // Pictures count y downwards, so the tip at -300 is above the ball and trails behind the fall.
  const tail = (half: number) => smooth(`-${half},0 -${half},0 0,-300 0,-300 ${half},0 ${half},0 0,${half}`);
  // Four half-transparent tails lie over each other, which makes the light strongest in the
  // middle. The added digits are an alpha value, so both colours must have the form #rrggbb:
  // #ffffff becomes #ffffff50.
  const comet =
    [48, 38, 28, 17].map((half) => shape(tail(half), down(`${colour}00`, `${colour}50 50%`, `${light}70`))).join('') + orb(60, colour);
  const sparks = scatter('spark', {
    things: [picture(60, 60, twinkle(28, light))],
    count: 14,
    start: landed - 0.03,
    flight: 0.4,
    reach: 240,
    within: [-95, 95],
    glow: true,
    depth: 3,
    seed: 4,
  });
  // Only the comet and whatever scatter makes visible can be seen at time 0; beam, ring and flash
  // start with alpha 0 and wait for their slot keys.
  const skeleton = figure({
    root: { at: [0, 0] },
    beam: { on: 'root', at: [0, 60], picture: beam(620, 110, 90, colour, light), glow: true, alpha: 0 },
    ring: { on: 'root', at: [0, 70], scale: 2, picture: picture(190, 190, halo(92, light)), glow: true, alpha: 0, depth: 1 },
    comet: { on: 'root', at: [0, 0], scale: 1.3, picture: picture(124, 366, comet, [62, 304]), glow: true, depth: 2 },
    flash: { on: 'root', at: [0, 0], scale: 2.4, picture: picture(240, 240, flare(118, light, 5, 11)), glow: true, alpha: 0, depth: 4 },
    ...sparks.limbs,
  });
  // The comet reaches y 0 at 0.52, swells until 0.55 and is gone at 0.57, while the flash covers
  // the change. The event comes at 0.55, when the flash is largest.
  return {
    ...skeleton,
    animations: {
      animation: {
        duration,
        bones: {
          beam: { scaleX: ease(0, 0.1, 0.24, 1, landed, 0.7, duration, 0.1) },
          comet: { y: sharp(0, 760, 0.2, 640, 0.36, 380, landed - 0.03, 0), ...both(sharp(landed - 0.06, 1, landed, 1.5)) },
          flash: both(sharp(landed - 0.06, 0.3, landed, 1.1, duration, 0.8)),
          ring: { scaleX: ease(landed - 0.05, 0.2, duration, 1.5), scaleY: ease(landed - 0.05, 0.06, duration, 0.5) },
          ...sparks.bones,
        },
        slots: {
          beam: { alpha: sharp(0, 0, 0.16, 1, landed, 0.9, duration, 0) },
          comet: { alpha: sharp(0, 1, landed - 0.02, 1, landed + 0.02, 0) },
          flash: seen(landed - 0.06, duration, { soft: 0.2 }),
          ring: seen(landed - 0.05, duration, { soft: 0.2 }),
          ...sparks.slots,
        },
        events: [[landed, 'here']],
      },
    },
  };
}
