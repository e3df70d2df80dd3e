/*
 * Builds a red screen border from two pictures on one root and animates their size and alpha. The
 * edge is brightest at 0.14, 0.84 and 1.54, and the glowing light peaks just before it each time.
 */
import { glow, picture, shape } from '#art/draw';
import { figure } from '#art/skeletons/figure';
import { ease, sharp } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

// The pictures are small, and stretched over the widest screen.
const frame = 'M-120 -56H120V56H-120Z';
/**
 * Both gradients are transparent in the middle, so the game stays visible. Alpha 0 hides the limbs
 * until the slots raise it.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  edge: { on: 'root', at: [0, 0], picture: picture(240, 112, shape(frame, glow('#ff2a1a00 72%', '#ff1a1448 86%', '#e00818a8'))), alpha: 0 },
  light: { on: 'root', at: [0, 0], picture: picture(240, 112, shape(frame, glow('#ff4a3a00 78%', '#ff5a3a50'))), alpha: 0, glow: true },
});
/**
 * Multiplies each key by 7 on both axes: at value 1 the picture of 240 by 112 covers 1680 by 784.
 */
const wide = (keys: ReturnType<typeof ease>) => ({
  scaleX: keys.map(([time, value]): [number, number] => [time, value * 7]),
  scaleY: keys.map(([time, value]): [number, number] => [time, value * 7]),
});

/** The edge of the screen flashes red three times, because a great boss is coming. */
export default {
  ...skeleton,
  animations: {
    animation: {
      duration: 2.4,
      bones: { edge: wide(ease(0, 1.25, 0.14, 1, 0.7, 1.12, 0.84, 1, 1.4, 1.12, 1.54, 1, 2.4, 1.3)), light: wide(sharp(0, 1)) },
      slots: {
        edge: { alpha: ease(0, 0, 0.14, 1, 0.7, 0.25, 0.84, 1, 1.4, 0.25, 1.54, 0.9, 2.4, 0) },
        light: { alpha: sharp(0, 0, 0.1, 1, 0.3, 0, 0.7, 0, 0.8, 0.9, 1, 0, 1.4, 0, 1.5, 0.8, 1.7, 0) },
      },
    },
  },
} satisfies SkeletonSource;
