/*
 * Puts a cloud, a bolt, a link and their glows on one skeleton that serves three animations. The
 * limbs drawn here start at alpha 0, so an animation shows just those it has slot tracks for. The
 * sparks come from scatter, which supplies their limbs, bones and slots together. The bolt and
 * link limbs carry the first shape of their set, and the other two are added to the exported
 * pictures, where flicker finds them by name.
 */
import { ball, glow, line, oval, picture, place } from '#art/draw';
import { flare, halo } from '#art/effects/light';
import { bolt, lit } from '#art/effects/lightning';
import { flicker, seen } from '#art/effects/moves';
import { scatter } from '#art/effects/scatter';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const height = 430;
/**
 * Three shapes of one strike, all from the cloud at -430 to the fish at 0, so a change of picture
 * moves neither end. The bolt is also mirrored between 0.26 and 0.27, while its alpha climbs back
 * from 0.2 to 1, so the second flash looks like a new strike.
 */
const strikes = [4, 12, 27].map((seed) => lit(bolt([0, -height], [0, 0], 7, seed, 6), 24));
/** Lightning from one fish to the next, 300 to the right. */
const links = [7, 15, 31].map((seed) => lit(bolt([0, 0], [300, 0], 5, seed, 5), 20));

const lobes = [
  [-78, 8, 34],
  [-40, -16, 42],
  [6, -26, 46],
  [50, -12, 40],
  [84, 10, 30],
  [24, 12, 38],
  [-22, 14, 38],
] as const;
/**
 * All the dark ovals, 6 wider than their lobes, come before the first lit ball. The balls then
 * cover the outlines inside the cloud and leave a rim around the whole, where outlining lobe by
 * lobe would show separate circles.
 */
const storm = picture(
  260,
  140,
  lobes.map(([x, y, r]) => oval(x, y, r + 6, r + 6, '#1a1450')).join('') +
    lobes.map(([x, y, r]) => oval(x, y, r, r, ball('#b8c8ff', '#6a70c8 50%', '#2a2a7a'))).join('') +
    oval(4, -4, 70, 26, glow('#6a70c8', '#6a70c8c0 60%', '#6a70c800')) +
    line('M-50 -40Q-38 -52 -22 -50M-4 -60Q12 -66 28 -58', '#e8f0ff', 5),
  [130, 74],
);
const sparks = scatter('spark', {
  things: [picture(60, 24, place(0, 0, flare(28, '#a8c0ff', 2, 5)))],
  count: 10,
  start: 0.16,
  flight: 0.34,
  reach: 150,
  glow: true,
  seed: 5,
});

const skeleton = figure({
  root: { at: [0, 0] },
  storm: { on: 'root', at: [0, -height], picture: storm, alpha: 0, depth: 2 },
  bolt: { on: 'root', at: [0, 0], picture: strikes[0], glow: true, alpha: 0, depth: 1 },
  foot: { on: 'root', at: [0, 0], picture: picture(240, 240, flare(118, '#8aa8ff', 4, 11)), glow: true, alpha: 0, depth: 3 },
  ring: { on: 'root', at: [0, 0], picture: picture(190, 190, halo(92, '#a8c0ff')), glow: true, alpha: 0, depth: 3 },
  link: { on: 'root', at: [0, 0], picture: links[0], glow: true, alpha: 0, depth: 1 },
  ...sparks.limbs,
});

/** Lightning that jumps from one side of a fish to the other, each time in another direction. */
const leaps = [-24, 148, 62, 200, 8, 118, -60, 176, 36, 228] as const;
const pause = 0.13;
/**
 * How far from the middle a leap begins. A link is 300 long, so the scale 2 * 62 / 300, about
 * 0.41, makes it 124 long, enough to reach the other side.
 */
const side = 62;
const at = (i: number) => i * pause;
/**
 * Gives each leap two keys with the same value, the second a thousandth of a second before the
 * next leap. So -24 holds from 0 to 0.129 and 148 applies from 0.13. Without the second key the
 * lightning would swing slowly between directions.
 */
const steps = (value: (angle: number) => number) =>
  sharp(...leaps.flatMap((angle, i) => [at(i), value(angle), at(i + 1) - 0.001, value(angle)]));
const around = (angle: number) => (angle * Math.PI) / 180;

/**
 * A cloud gathers over a fish and strikes it. `link` is the lightning from there to the next fish, which the room turns and stretches.
 * `charged` is played around a fish that takes others with it when it is caught.
 */
export default {
  ...skeleton,
  pictures: { ...skeleton.pictures, bolt1: strikes[1] ?? '', bolt2: strikes[2] ?? '', link1: links[1] ?? '', link2: links[2] ?? '' },
  animations: {
    animation: {
      duration: 0.8,
      bones: {
        storm: { ...both(ease(0, 0.3, 0.1, 1.1, 0.15, 1, 0.19, 1.16, 0.3, 1, 0.78, 0.5)), y: ease(0, 30, 0.12, 0, 0.18, -16, 0.3, 0) },
        bolt: { scaleX: sharp(0, 1, 0.26, 1, 0.27, -1) },
        foot: { ...both(sharp(0.15, 0.3, 0.2, 1.2, 0.46, 0.7)), angle: sharp(0.15, 0, 0.46, 30) },
        ring: both(ease(0.16, 0.3, 0.5, 1.4)),
        ...sparks.bones,
      },
      slots: {
        storm: { alpha: sharp(0, 0, 0.06, 1, 0.45, 1, 0.76, 0) },
        bolt: {
          alpha: sharp(0, 0, 0.15, 0, 0.16, 1, 0.22, 0.9, 0.24, 0.2, 0.27, 1, 0.34, 0.8, 0.46, 0),
          picture: flicker(0.5, ['bolt', 'bolt1', 'bolt2'], 0.07),
        },
        foot: seen(0.15, 0.46, { soft: 0.2 }),
        ring: seen(0.16, 0.5, { soft: 0.26 }),
        ...sparks.slots,
      },
    },
    charged: {
      duration: at(leaps.length),
      bones: {
        link: {
          x: steps((angle) => -side * Math.cos(around(angle))),
          y: steps((angle) => -side * Math.sin(around(angle)) * 0.8),
          angle: steps((angle) => angle),
          scaleX: steps(() => (2 * side) / 300),
          scaleY: steps(() => 0.6),
        },
        foot: both(sharp(0, 0.7, at(5), 0.8, at(10), 0.7)),
      },
      slots: {
        link: {
          alpha: sharp(...leaps.flatMap((_, i) => [at(i), 1, at(i) + pause * 0.6, 0.9, at(i + 1) - 0.001, i % 3 === 2 ? 0 : 0.3])),
          picture: flicker(at(leaps.length), ['link', 'link1', 'link2'], pause),
        },
        foot: { alpha: sharp(0, 0.25, at(5), 0.4, at(10), 0.25) },
      },
    },
    link: {
      duration: 0.36,
      bones: { link: { scaleX: sharp(0, 0.2, 0.06, 1), scaleY: sharp(0.2, 1, 0.36, 0.5) } },
      slots: { link: { alpha: sharp(0, 0.6, 0.06, 1, 0.2, 0.9, 0.36, 0), picture: flicker(0.36, ['link', 'link1', 'link2'], 0.06) } },
    },
  },
} satisfies SkeletonSource;
