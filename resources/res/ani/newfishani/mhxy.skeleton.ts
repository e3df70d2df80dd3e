/*
 * Builds a surprise box that hops twice while scraps of confetti rise behind it. The scraps are
 * made first, because their limbs go into the figure and their bones and slots into the animation,
 * and the two sides have to match. The inside, the front and the lid hang on the box, so its hops
 * and squeezes carry them, and the gleam hangs on the lid and goes up with it. The light hangs on
 * the root and stays behind.
 */
import { glow, oval, picture, place } from '#art/draw';
import { twinkle } from '#art/effects/light';
import { rising } from '#art/effects/scatter';
import { boxFront, boxLid } from '#art/effects/surpriseBox';
import { confetti } from '#art/festive';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * Both the animation and the scraps take this long, and the light's pulse and the gleam's turn are
 * computed from it. The keys of the box and the lid are written out for a beat of 2, with the last
 * at 1.92, so they have to be moved by hand if this changes.
 */
const beat = 2;
/** The height of the box's middle above the point where the room puts it. */
const up = -80;
/**
 * The scraps start at the middle of the box. Their depth of -0.5 lies between the light at -2 and
 * the inside of the box at 0, so they come out from behind it.
 */
const scraps = rising('scrap', {
  things: confetti,
  count: 10,
  duration: beat,
  wide: 220,
  high: 190,
  sway: 20,
  from: [0, up],
  size: 1.1,
  depth: -0.5,
  seed: 5,
});

/**
 * The box has its joint at up + 78, which is -2, near the ground and not in its middle. A squeeze
 * to 0.82 therefore presses it down onto its base. The drawing of the front is shifted by -78 to
 * make up for the low joint. In these places a smaller y is higher, while in the tracks a larger y
 * is higher.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  light: {
    on: 'root',
    at: [0, up],
    scale: 1.3,
    picture: picture(260, 260, oval(0, 0, 128, 128, glow('#ffb0f080', '#ff6ad050 50%', '#b04af000'))),
    glow: true,
    depth: -2,
  },
  box: { on: 'root', at: [0, up + 78] },
  inside: {
    on: 'box',
    at: [0, up - 34],
    picture: picture(170, 50, oval(0, 0, 76, 18, glow('#ffffff', '#ffe07a 50%', '#ff8ac0'))),
    depth: 0,
  },
  front: { on: 'box', at: [0, up + 78], picture: picture(190, 150, place(0, -78, boxFront), [95, 128]), depth: 1 },
  lid: { on: 'box', at: [0, up - 40], picture: picture(220, 130, boxLid, [110, 94]), depth: 2 },
  gleam: { on: 'lid', at: [-60, up - 60], picture: picture(80, 80, twinkle(38)), glow: true, depth: 3 },
  ...scraps.limbs,
});

/** The surprise box hops along, and its lid almost flies off. */
export default {
  ...skeleton,
  animations: {
    animation3: {
      duration: beat,
      bones: {
        // Two hops. Before and after each, the box is squeezed.
        box: {
          y: ease(0, 0, 0.12, 0, 0.34, 30, 0.56, 0, 1.02, 0, 1.12, 0, 1.36, 42, 1.6, 0),
          scaleY: ease(
            0,
            1,
            0.12,
            0.86,
            0.3,
            1.08,
            0.5,
            1.04,
            0.58,
            0.88,
            0.74,
            1.03,
            0.86,
            1,
            1.02,
            1,
            1.12,
            0.82,
            1.32,
            1.1,
            1.54,
            1.04,
            1.62,
            0.86,
            1.78,
            1.04,
            1.92,
            1,
          ),
          scaleX: ease(
            0,
            1,
            0.12,
            1.08,
            0.3,
            0.95,
            0.58,
            1.07,
            0.74,
            0.98,
            0.86,
            1,
            1.02,
            1,
            1.12,
            1.1,
            1.32,
            0.94,
            1.62,
            1.08,
            1.78,
            0.98,
            1.92,
            1,
          ),
          angle: ease(0.12, 0, 0.34, 5, 0.56, 0, 1.12, 0, 1.36, -6, 1.6, 0),
        },
        lid: {
          y: ease(0.2, 0, 0.44, 28, 0.6, 0, 0.7, 7, 0.8, 0, 1.2, 0, 1.46, 40, 1.64, 0, 1.74, 9, 1.86, 0),
          angle: ease(0.2, 0, 0.44, -7, 0.6, 0, 1.2, 0, 1.46, 9, 1.64, 0),
        },
        gleam: { ...both(ease(0.6, 0, 0.8, 1, 1.05, 0)), angle: sharp(0, 0, beat, 180) },
        light: both(wave(beat, 0.06, { beats: 2, middle: 1 })),
        ...scraps.bones,
      },
      slots: { light: { alpha: sharp(0, 0.85) }, ...scraps.slots },
    },
  },
} satisfies SkeletonSource;
