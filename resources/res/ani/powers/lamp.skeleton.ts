/*
 * Plays one scene in which a lamp shakes, six curls of smoke climb from it, and a fish appears in
 * a flash and darts off to the right. The curls are timed from a table, each a little later,
 * higher and larger than the one before. The fish, ring, flash and stars share the point
 * (50,-210), where the smoke arrives, so these places must be moved together. The fish shows from
 * 0.57, while the last curls are still rising.
 */
import { glow, line, oval, picture, place, shape, smooth } from '#art/draw';
import { flare, halo, twinkle } from '#art/effects/light';
import { after, seen } from '#art/effects/moves';
import { scatter } from '#art/effects/scatter';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import lamps from '../../img/item/lamps.art';

const ink = '#4a1a8a';
/**
 * The sine makes the column of smoke sway while it drifts to the right. The heights count upwards
 * from the spout at (40,-20). The last curl rises by 184 and so ends at -204, close to the fish at
 * -210. It starts at 0.46 and has faded by 1.06.
 */
const curls = [0, 1, 2, 3, 4, 5].map((i) => ({
  name: `curl${i}`,
  at: 0.16 + i * 0.06,
  x: Math.sin(i * 1.3) * 34 + i * 9,
  y: 34 + i * 30,
  size: 0.4 + i * 0.16,
}));
/**
 * All ink ovals come before all coloured ones, which are smaller by 5 in each radius. The three
 * puffs thus melt into one cloud with a rim of 5. Drawn puff by puff, the ink would cut through
 * its neighbours.
 */
const curl = picture(
  110,
  96,
  [oval(-20, 8, 30, 26, ink), oval(16, -6, 34, 32, ink), oval(30, 16, 20, 18, ink)].join('') +
    [oval(-20, 8, 25, 21, '#c88aff'), oval(16, -6, 29, 27, '#e0b0ff'), oval(30, 16, 15, 13, '#c88aff')].join('') +
    line('M0 -14Q12 -28 28 -20M-34 2Q-28 -8 -16 -8', '#ffffff', 5),
);
/** The fish into which the smoke turns. */
const fish = smooth('-74,-34 -74,-34 -40,-10 -14,-32 26,-38 62,-16 74,4 60,24 22,38 -16,30 -40,10 -74,36 -74,36 -60,2');
/**
 * The body covers the inner half of the 13 wide outline, so 6.5 of it stays visible. The fish
 * looks to the right, the way it swims off, and its pupil sits 3 to the right of the middle of the
 * eye.
 */
const wish =
  line(fish, ink, 13) +
  shape(fish, '#d89aff') +
  shape(smooth('-10,-24 24,-30 56,-12 64,0 30,4 -6,0 -24,-8'), '#f4dcff') +
  oval(44, -6, 11, 12, ink) +
  oval(44, -6, 8.4, 9.4, '#ffffff') +
  oval(47, -5, 4.4, 5.4, ink) +
  line('M56 16Q48 20 40 17', ink, 5) +
  line('M4 -14Q14 2 4 18', '#a85af0', 6);
/**
 * The stars burst at 0.62, the moment at which the flash is largest, and their flight of 0.6 ends
 * well before the clip does at 1.45.
 */
const stars = scatter('star', {
  things: [picture(60, 60, twinkle(28, '#ffd0a0'))],
  count: 14,
  start: 0.62,
  flight: 0.6,
  reach: 190,
  from: [50, -210],
  glow: true,
  depth: 6,
  seed: 6,
});

/**
 * The depths put the curls behind the lamp, so the smoke seems to come out of it, and the flash
 * and stars in front of the fish to cover its arrival.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  light: {
    on: 'root',
    at: [0, 0],
    scale: 1.4,
    picture: picture(200, 200, oval(0, 0, 98, 98, glow('#fff0ff', '#d88aff90 40%', '#8a2af000'))),
    glow: true,
    alpha: 0,
    depth: -1,
  },
  ...Object.fromEntries(
    curls.map(({ name }, i) => [
      name,
      { on: 'root', at: [40, -20] as const, ...(i ? {} : { picture: curl }), like: 'curl0', alpha: 0, depth: 1 },
    ]),
  ),
  lamp: { on: 'root', at: [0, 10], scale: 1.3, picture: lamps.item_10022, alpha: 0, depth: 2 },
  ring: { on: 'root', at: [50, -210], scale: 1.2, picture: picture(190, 190, halo(92, '#e8b0ff')), glow: true, alpha: 0, depth: 3 },
  wish: { on: 'root', at: [50, -210], picture: picture(190, 110, place(0, 0, wish)), alpha: 0, depth: 4 },
  flash: {
    on: 'root',
    at: [50, -210],
    scale: 1.2,
    picture: picture(240, 240, flare(118, '#ffb0e0', 5, 11)),
    glow: true,
    alpha: 0,
    depth: 5,
  },
  ...stars.limbs,
});

/** The magic lamp is rubbed. Its smoke becomes a fish and swims away. */
export default {
  ...skeleton,
  animations: {
    animation: {
      duration: 1.45,
      bones: {
        lamp: {
          ...both(ease(0, 0.3, 0.1, 1.2, 0.2, 1, 0.9, 1, 1.1, 0.3)),
          angle: [...ease(0, 0, 0.1, -10), ...after(0.11, wave(0.4, 7, { beats: 3 })), ...ease(0.6, 0)],
        },
        light: both(ease(0, 0.4, 0.14, 1.1, 0.5, 0.9, 1.1, 0.4)),
        ...Object.fromEntries(
          curls.map(({ name, at, x, y, size }) => [
            name,
            {
              x: ease(at, 0, at + 0.34, x - 20),
              y: ease(at, 0, at + 0.34, y),
              ...both(ease(at, 0.1, at + 0.26, size * 1.15, at + 0.36, size, at + 0.62, size * 0.4)),
              angle: sharp(at, -30, at + 0.62, 40),
            },
          ]),
        ),
        wish: {
          ...both(ease(0.56, 0.2, 0.7, 1.22, 0.8, 0.95, 0.88, 1, 1.1, 1)),
          angle: ease(0.56, 20, 0.9, -3, 1.08, -12, 1.4, 16),
          x: ease(0.9, 0, 1.06, -24, 1.44, 330),
          y: ease(1.06, 0, 1.44, 40),
        },
        ring: both(ease(0.6, 0.3, 1, 1.5)),
        flash: both(sharp(0.54, 0.2, 0.62, 1.1, 0.95, 0.7)),
        ...stars.bones,
      },
      slots: {
        lamp: { alpha: sharp(0, 0.6, 0.05, 1, 0.95, 1, 1.1, 0) },
        light: { alpha: sharp(0, 0, 0.1, 1, 0.8, 0.7, 1.1, 0) },
        ...Object.fromEntries(curls.map(({ name, at }) => [name, seen(at, at + 0.6, { soft: 0.2 })])),
        wish: seen(0.57, 1.44, { soft: 0.18 }),
        ring: seen(0.6, 1, { soft: 0.3 }),
        flash: seen(0.54, 0.95, { soft: 0.28 }),
        ...stars.slots,
      },
    },
  },
} satisfies SkeletonSource;
