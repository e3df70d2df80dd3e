/*
 * Draws a slot reel with four windows, coral and two sets of lights, and animates it waiting,
 * appearing and rolling. Whatever belongs to the reel hangs on the bone "whole", including the
 * empty cells for the digits, so one track shakes or stretches it all together. Rays, ring, flash
 * and coins are separate effects around it. The rolling animation trembles until 3.2, and its
 * jump, flash and coins all follow around 3.5.
 */
import { ball, glow, lines, onBothSides, oval, picture, place } from '#art/draw';
import { coinPictures } from '#art/effects/coin';
import { digitCase } from '#art/effects/digitCase';
import { shell } from '#art/effects/emblems/things';
import { flare, halo, twinkle } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { toss } from '#art/effects/toss';
import { sunburst } from '#art/festive';
import { ink } from '#art/items';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * The middles of the windows, 84 apart. The case and the cells both use them, so digits on the
 * cells stay centred in their windows. With a half width of 37, neighbouring windows have a gap of
 * 10.
 */
const windows = [-126, -42, 42, 126];
const [half, high] = [37, 46];
/**
 * Draws the same path three times, each thinner than the last. The ink is 8 wider than the pink,
 * which leaves an outline of 4 on each side.
 */
const coral = (d: string) => lines(d, [ink, 21], ['#ff6a8a', 13], ['#ffb8c8', 4]);
/**
 * The order sets what covers what: the case lies over the inner ends of the coral, and the pearls
 * and the shell lie over the case.
 */
const body =
  onBothSides(coral('M176 34Q206 24 214 -8M196 18Q222 16 232 2M206 2Q200 -18 208 -34M214 -8Q228 -20 226 -38')) +
  digitCase({ windows, half, high, colour: '#1f8ac8' }) +
  onBothSides(
    place(92, -70, oval(0, 0, 14, 14, ink) + oval(0, 0, 10.6, 10.6, ball('#ffffff', '#fff0fa 45%', '#d8a8e8'))) +
      place(124, -66, oval(0, 0, 10, 10, ink) + oval(0, 0, 7, 7, ball('#ffffff', '#fff0fa 45%', '#d8a8e8'))),
  ) +
  place(0, -78, shell, { scale: 0.94 });
/** Pearls around the windows, which light up one after the other. */
const lights = Array.from({ length: 18 }, (_, i) => {
  // Nine lights run from left to right along the top, from -176 to 176, and nine run back along
  // the bottom. Index 8 and index 9 are both at 176, one above the other, so odd and even keep
  // alternating around the corners.
  const top = i < 9;
  return [(top ? i - 4 : 13 - i) * 44, top ? -66 : 66] as const;
});
/**
 * Puts half of the lights into one picture, those with an even index for 0 and those with an odd
 * one for 1. Two slots are then enough to make all eighteen alternate.
 */
const bulbs = (odd: number) =>
  picture(
    460,
    180,
    lights
      .filter((_, i) => i % 2 === odd)
      .map(([x, y]) => oval(x, y, 13, 13, glow('#ffffff', '#8af0ffb0 40%', '#2ab0ff00')) + oval(x, y, 4.4, 4.4, '#ffffff'))
      .join(''),
  );
/**
 * The last coin leaves at 3.6 and flies for 0.95, so it lands at 4.55, just before the animation
 * ends. The first leaves at 3.5, the top of the reel's jump.
 */
const coins = toss('coin', { count: 16, start: 3.5, end: 3.6, flight: 0.95, up: 260, aside: 330, down: 60, depth: 6, seed: 3 });
const duration = 4.6;

/**
 * The glowing limbs start at alpha 0 and wait for an animation to show them. The rays lie behind
 * the reel at depth -2, and they hang on the root, as ring and flash do, so they don't tremble
 * with it.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  rays: { on: 'root', at: [0, 0], scale: 2.8, picture: picture(200, 200, sunburst(98, 16)), glow: true, alpha: 0, depth: -2 },
  whole: { on: 'root', at: [0, 0] },
  body: { on: 'whole', at: [0, 0], picture: picture(500, 300, body) },
  odd: { on: 'whole', at: [0, 0], picture: bulbs(1), glow: true, alpha: 0, depth: 1 },
  even: { on: 'whole', at: [0, 0], picture: bulbs(0), glow: true, alpha: 0, depth: 1 },
  ...Object.fromEntries(windows.map((x, i) => [`cell${i + 1}`, { on: 'whole', at: [x, 0] as const }])),
  ring: { on: 'root', at: [0, 0], scale: 2.2, picture: picture(190, 190, halo(92, '#ffc8a8')), glow: true, alpha: 0, depth: 4 },
  flash: { on: 'root', at: [0, 0], scale: 2.2, picture: picture(240, 240, flare(118, '#ffb07a', 5, 11)), glow: true, alpha: 0, depth: 5 },
  gleam: { on: 'whole', at: [-150, -64], picture: picture(80, 80, twinkle(38)), glow: true, alpha: 0, depth: 5 },
  ...coins.limbs,
});
/**
 * The parity of `first` decides which keys are bright, so calls with 0 and 1 light the two sets in
 * turn. For 1.6 seconds in steps of 0.4 the keys are at 0, 0.4, 0.8 and 1.2, and with 0 they read
 * 1, 0.08, 1, 0.08. Rounding to hundredths removes remainders such as 0.30000000000000004.
 */
const blink = (length: number, first: number, step = 0.16): [number, number][] =>
  Array.from({ length: Math.floor(length / step) }, (_, i) => [Math.round(i * step * 100) / 100, i % 2 === first ? 1 : 0.08]);
/**
 * Length of the waiting loop. The gleam crosses the reel from 0.3 to 1.1 and is scaled to 0 before
 * and after, so its constant alpha of 1 doesn't show at the seam.
 */
const beat = 1.6;

/** The reel that stops at the multiple of a great catch. Its digits belong on the bones "cell1" to "cell4". */
export default {
  ...skeleton,
  pictures: { ...skeleton.pictures, ...coinPictures },
  animations: {
    idle: {
      duration: beat,
      bones: {
        whole: both(wave(beat, 0.012, { middle: 1 })),
        gleam: { x: ease(0.3, 0, 1.1, 300), ...both(ease(0.25, 0, 0.6, 1, 1.15, 0)) },
      },
      slots: { odd: { alpha: blink(beat, 0, 0.4) }, even: { alpha: blink(beat, 1, 0.4) }, gleam: { alpha: sharp(0, 1) } },
    },
    begin: {
      duration: 0.5,
      bones: {
        whole: {
          scaleX: ease(0, 0.3, 0.05, 0.3, 0.18, 1.14, 0.29, 0.95, 0.42, 1),
          scaleY: ease(0, 0.1, 0.05, 0.1, 0.18, 1.24, 0.29, 0.92, 0.42, 1),
        },
        ring: both(ease(0.08, 0.3, 0.48, 1.5)),
        flash: both(sharp(0, 0.2, 0.1, 1, 0.45, 0.7)),
      },
      slots: {
        body: { alpha: sharp(0, 0.4, 0.08, 1) },
        ring: seen(0.08, 0.48, { soft: 0.3 }),
        flash: seen(0.01, 0.45, { soft: 0.3 }),
        odd: { alpha: sharp(0.2, 0, 0.3, 1) },
        even: { alpha: sharp(0.2, 0, 0.3, 1) },
      },
    },
    num: {
      duration,
      bones: {
        // The reel trembles while the digits roll, and jumps when the last one has stopped.
        whole: {
          y: [...wave(3.2, 2, { beats: 16 }), ...ease(3.36, -7, 3.5, 22, 3.66, -4, 3.8, 0)],
          ...both(ease(0, 1, 3.2, 1.02, 3.36, 0.95, 3.5, 1.14, 3.66, 0.97, 3.8, 1)),
        },
        rays: { ...both(ease(3.4, 0.2, 3.7, 1.1, duration, 0.9)), angle: sharp(0, 0, 3.4, 0, duration, 40) },
        ring: both(ease(3.46, 0.2, 3.95, 1.6)),
        flash: both(sharp(3.44, 0.2, 3.52, 1.1, 3.9, 0.7)),
        ...coins.bones,
      },
      slots: {
        odd: { alpha: blink(duration, 0, 0.1) },
        even: { alpha: blink(duration, 1, 0.1) },
        rays: { alpha: sharp(0, 0, 3.4, 0, 3.6, 0.9, 4.1, 0.7, duration, 0) },
        ring: seen(3.46, 3.95, { soft: 0.36 }),
        flash: seen(3.44, 3.9, { soft: 0.3 }),
        ...coins.slots,
      },
    },
  },
} satisfies SkeletonSource;
