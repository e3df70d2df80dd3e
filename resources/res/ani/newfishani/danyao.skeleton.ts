/*
 * Draws an elixir furnace over four flames and gives it one animation that can repeat without a
 * jump. Everything but the steam hangs on `whole`, so one pair of waves makes the furnace swim
 * with its fire, pills and lid. The lid and the pills are thrown up at the same moments, 0.16 and
 * 1, while the body stretches around them.
 */
import { glow, oval, picture, place } from '#art/draw';
import { flamePictures } from '#art/effects/flame';
import { furnaceBody, furnaceLid, pill } from '#art/effects/furnace';
import { orb } from '#art/effects/light';
import { flicker } from '#art/effects/moves';
import { rising } from '#art/effects/scatter';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * The waves, the steam and the animation share this length. The keys of the lid, the pills and the
 * body are plain seconds up to 1.4, so a shorter beat would need new ones. The body ends on 0.96,
 * the value it starts with.
 */
const beat = 1.68;
/**
 * These names must match the pictures that the export adds under `fire`. The limbs start with
 * `fire0`, and each flame flickers with its own index.
 */
const flames = ['fire0', 'fire1', 'fire2'];
/** The height of the furnace's middle above the point where the room puts it. */
const up = -150;
/**
 * It starts 60 above the furnace's middle and rises in front of the lid.
 */
const steam = rising('steam', {
  things: [picture(50, 50, orb(24, '#8affc0'))],
  count: 8,
  duration: beat,
  wide: 110,
  high: 150,
  from: [0, up - 60],
  glow: true,
  depth: 5,
  seed: 3,
});

/**
 * Depth puts the pills, at 0.4, behind the body at 1, so they show only above its rim. Flames 0
 * and 2 burn in front of the body and 1 and 3 behind it. The outer two, 0 and 3, are smaller
 * because `i % 3` is 0 for them.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  whole: { on: 'root', at: [0, up] },
  light: {
    on: 'whole',
    at: [0, up],
    scale: 1.3,
    picture: picture(300, 300, oval(0, 0, 148, 148, glow('#ffb07a80', '#ff7a3a50 55%', '#ff4a1e00'))),
    glow: true,
    depth: -2,
  },
  ...Object.fromEntries(
    [-58, -20, 22, 60].map((x, i) => [
      `flame${i}`,
      { on: 'whole', at: [x, up + 112] as const, scale: i % 3 ? 0.9 : 0.66, like: 'fire0', depth: i % 2 ? -1 : 1.5 },
    ]),
  ),
  body: { on: 'whole', at: [0, up], picture: picture(270, 240, furnaceBody), depth: 1 },
  pills: {
    on: 'whole',
    at: [0, up - 40],
    picture: picture(110, 60, place(-28, 0, pill) + place(28, 2, pill) + place(0, -6, pill)),
    depth: 0.4,
  },
  lid: { on: 'whole', at: [0, up - 36], picture: picture(220, 130, furnaceLid, [110, 106]), depth: 2 },
  ...steam.limbs,
});

/** The elixir furnace swims over its own fire, and its lid dances. */
export default {
  ...skeleton,
  pictures: { ...skeleton.pictures, ...flamePictures('fire', 66, 18) },
  animations: {
    animation2: {
      duration: beat,
      bones: {
        whole: { y: wave(beat, 7), angle: wave(beat, 3, { lag: 0.2 }) },
        lid: {
          y: ease(0, 0, 0.16, 24, 0.34, 0, 0.44, 9, 0.54, 0, 0.84, 0, 1, 30, 1.2, 0, 1.3, 8, 1.4, 0),
          angle: ease(0, 0, 0.16, 7, 0.34, 0, 0.84, 0, 1, -8, 1.2, 0),
        },
        body: { scaleY: ease(0, 0.96, 0.14, 1.03, 0.36, 0.96, 0.5, 1, 0.84, 0.96, 0.98, 1.04, 1.22, 0.95, 1.4, 1, beat, 0.96) },
        pills: { y: ease(0, -8, 0.16, 20, 0.34, -8, 0.84, -8, 1, 26, 1.2, -8) },
        ...Object.fromEntries([0, 1, 2, 3].map((i) => [`flame${i}`, { scaleY: wave(beat, 0.16, { beats: 4, lag: i * 0.31, middle: 1 }) }])),
        light: both(wave(beat, 0.07, { beats: 2, middle: 1 })),
        ...steam.bones,
      },
      slots: {
        ...Object.fromEntries([0, 1, 2, 3].map((i) => [`flame${i}`, { picture: flicker(beat, flames, 0.07, i) }])),
        light: { alpha: sharp(0, 0.6) },
        ...steam.slots,
      },
    },
  },
} satisfies SkeletonSource;
