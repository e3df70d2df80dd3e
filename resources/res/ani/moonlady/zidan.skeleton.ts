/*
 * Builds five short animations, `01` to `05`, in which a glowing crescent flies in from the left
 * and bursts at (0,0). They share one set of limbs and differ only in size and curve, both worked
 * out from the shot's number. The flight fills the time up to `arrives`; the ring, crack, flash
 * and stars start at that moment.
 */
import { down, line, oval, picture, shape } from '#art/draw';
import { crack, flare, halo, orb, twinkle } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { scatter } from '#art/effects/scatter';
import { thousandth } from '#art/rounding';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';

const ink = '#5a1a7a';
const crescent = 'M-8 -40C24 -44 46 -20 44 4C42 30 16 46 -12 40C10 32 20 16 18 -2C16 -20 8 -32 -8 -40Z';
/**
 * The tail runs to -210 on the left and the crescent lies around 0, so the shot points right, the
 * way it flies.
 */
const shot =
  shape('M30 -28Q-60 -30 -210 0Q-60 30 30 28Z', 'url(#across|#ff8ad800|#ff8ad8a0 60%|#fff0ffe0)') +
  line(crescent, ink, 9) +
  shape(crescent, down('#ffffff', '#fff0a0 45%', '#ffb83a')) +
  oval(20, -20, 6, 4, '#ffffff');
const away = 460;
const arrives = 0.46;
const stars = scatter('star', {
  things: [picture(60, 60, twinkle(28, '#ffd0f0'))],
  count: 12,
  start: arrives,
  flight: 0.42,
  reach: 170,
  glow: true,
  depth: 4,
  seed: 5,
});

/**
 * The pivot at (215,50) of the shot's picture lies in the crescent and not in the middle of the
 * long tail, so the crescent is what lands on the target.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  light: { on: 'root', at: [0, 0], picture: picture(180, 180, orb(88, '#ff9ae0')), glow: true, alpha: 0 },
  shot: { on: 'root', at: [0, 0], picture: picture(270, 100, shot, [215, 50]), alpha: 0, depth: 1 },
  ring: { on: 'root', at: [0, 0], scale: 1.3, picture: picture(190, 190, halo(92, '#ffb0e8')), glow: true, alpha: 0, depth: 2 },
  star: { on: 'root', at: [0, 0], picture: picture(190, 190, crack(90, 8, 10)), alpha: 0, depth: 3 },
  flash: { on: 'root', at: [0, 0], picture: picture(240, 240, flare(118, '#ffb0e0', 5, 11)), glow: true, alpha: 0, depth: 4 },
  ...stars.limbs,
});

/** A shot flies in a curve from the moon lady on the left, and bursts on the plate of the multiple at (0,0). */
function flight(number: number): AnimationSource {
  // From 0.8 for the first shot to 1.2 for the fifth.
  const size = 0.7 + number * 0.1;
  // Odd shots curve upwards and even ones downwards, wider each time: 74, -88, 102, -116, 130.
  const arc = (number % 2 ? 1 : -1) * (60 + number * 14);
  // Seven keys along half a sine wave, which is 0 at both ends so that the shot starts and lands
  // level. For shot 1 the heights are 0, 37, 64, 74, 64, 37, 0.
  const bow = Array.from({ length: 7 }, (_, i): [number, number] => [(arrives * i) / 6, Math.sin((i / 6) * Math.PI) * arc]);
  // The shot and its light both use this path; separate paths could let the glow drift off the
  // crescent.
  const path = {
    x: sharp(0, -away, arrives, 0),
    y: bow.map(([time, value]): [number, number] => [thousandth(time), Math.round(value)]),
  };
  // The tilt swings between 34 and -34, and its sign follows the arc, so the nose points along the
  // climb and then the fall.
  return {
    duration: 0.9,
    bones: {
      shot: {
        ...path,
        angle: sharp(0, (arc > 0 ? 1 : -1) * 34, arrives, (arc > 0 ? -1 : 1) * 34),
        ...both(ease(0, 0.3 * size, 0.1, 1.2 * size, 0.2, size)),
      },
      light: { ...path, ...both(sharp(0, 0.4, 0.1, size)) },
      ring: both(ease(arrives, 0.2, 0.88, 1.3 * size)),
      star: {
        ...both(sharp(arrives, 0.2, arrives + 0.05, 1.1 * size, arrives + 0.16, 0.6)),
        angle: sharp(arrives, -8, arrives + 0.16, 12),
      },
      flash: both(sharp(arrives, 0.2, arrives + 0.05, 1.2 * size, 0.86, 0.7)),
      ...stars.bones,
    },
    slots: {
      shot: seen(0, arrives + 0.01, { soft: 0.01 }),
      light: seen(0, arrives + 0.04, { soft: 0.04 }),
      ring: seen(arrives, 0.88, { soft: 0.3 }),
      star: seen(arrives, arrives + 0.17, { soft: 0.05 }),
      flash: seen(arrives, 0.86, { soft: 0.3 }),
      ...stars.slots,
    },
  };
}

export default {
  ...skeleton,
  animations: Object.fromEntries([1, 2, 3, 4, 5].map((number) => [`0${number}`, flight(number)])),
} satisfies SkeletonSource;
