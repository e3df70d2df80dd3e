/*
 * Shows a treasure chest that pops up with a bounce while light, a heap of gold and a shower of
 * coins burst out. `shower` supplies limbs, bones and slots for the coins, and these are merged
 * with the parts drawn here.
 */
import { glow, oval, picture, place } from '#art/draw';
import { after } from '#art/effects/moves';
import { coins, spark } from '#art/festive';
import { figure } from '#art/skeletons/figure';
import { both, ease, wave } from '#art/skeletons/motion';
import { shower } from '#art/skeletons/shower';
import { heap, openChest } from '#art/treasure';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * A coin that leaves at 1 and flies for 1.7 is down at 2.7, just within the 2.8 of the animation.
 * Longer flights need a longer duration.
 */
const gold = shower('coin', {
  things: coins,
  count: 40,
  from: [0, -80],
  wide: 160,
  start: 0.1,
  end: 1,
  flight: 1.7,
  up: 330,
  aside: 420,
  down: 200,
  depth: 3,
  seed: 9,
});

/**
 * The light is a small picture of 175 by 105 shown at four times its size, which is enough for a
 * soft glow. Its growth ends at 0.5, and the gentle pulse is joined on from 0.6, so the two sets
 * of keys do not overlap.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  light: {
    on: 'root',
    at: [0, -70],
    scale: 4,
    picture: picture(175, 105, oval(0, 0, 87.5, 52.5, glow('#fff4dce0', '#ffd2b460 50%', '#ffc8b000'))),
    glow: true,
  },
  heap: { on: 'root', at: [0, 6], picture: picture(660, 130, heap(290, 52, 21), [330, 100]) },
  chest: { on: 'root', at: [0, 0], picture: picture(290, 210, place(0, 0, openChest), [145, 195]) },
  glint1: { on: 'root', at: [-60, -120], picture: spark, glow: true, depth: 4 },
  glint2: { on: 'root', at: [76, -96], like: 'glint1', glow: true, depth: 4 },
  ...gold.limbs,
});

/** A chest that bursts open. */
export default {
  ...skeleton,
  animations: {
    open: {
      duration: 2.8,
      bones: {
        light: both([...ease(0, 0, 0.2, 1.5, 0.5, 1), ...after(0.6, wave(2, 0.06, { beats: 2, middle: 1 }))]),
        chest: { ...both(ease(0, 0.2, 0.16, 1.25, 0.3, 0.94, 0.42, 1)), y: ease(0, -40, 0.16, 26, 0.32, 0) },
        heap: { scaleX: ease(0, 0.2, 0.3, 1.06, 0.5, 1), scaleY: ease(0, 0, 0.3, 1.1, 0.5, 1) },
        glint1: both(wave(2.8, 0.6, { beats: 3, middle: 0.6 })),
        glint2: both(wave(2.8, 0.6, { beats: 3, lag: 0.4, middle: 0.6 })),
        ...gold.bones,
      },
      slots: gold.slots,
    },
  },
} satisfies SkeletonSource;
