/*
 * Draws two water plants once each, standing on y 0 with negative y upwards, and bends the
 * finished drawing anew for each frame. The grass is built from tapering blades, the kelp from a
 * stalk, leaves and round floats. Both go through the same bending function, so they sway in the
 * same rhythm.
 */
import { bentDrawing, dots, down, lines, type Point, picture, slant, smooth, solid, strip, tube } from '#art/draw';

const ink = '#0b3a44';
const frames = 8;

/** Bends a plant with the water. Its root stays in its place, and its tip moves the most. */
const swaying = (drawing: string, height: number, time: number) =>
  bentDrawing(drawing, ([x, y]): Point => {
    // 0 at the root and 1 at the full height. The clamp also matters for points below the root: a
    // negative base with the exponent 1.4 would give NaN.
    const far = Math.max(0, -y / height);
    // The wave repeats when time grows by 1. The tip lags the root by 0.35 of a turn, and x shifts
    // the phase a little, so that neighbouring blades do not move as one.
    const push = Math.sin(2 * Math.PI * (time - far * 0.35 + x / 300));
    // At height 205 the tip moves up to 20.5 sideways, a point halfway up only about 7.8, and the
    // root not at all.
    return [x + height * 0.1 * far ** 1.4 * push, y + height * 0.012 * far * push];
  });

const blade = (foot: number, height: number, bow: number, light: string, dark: string) => {
  // Each entry is x, y and thickness. The thickness falls from 9.1 to 0.6, so the tip stays
  // drawable, and the bow grows with height until it counts in full at the tip. The sine adds a
  // wobble whose phase depends on foot, so blades differ in shape without any random numbers.
  const spine = [0, 0.2, 0.4, 0.6, 0.8, 1].map(
    (far) => [foot + bow * far ** 1.5 + 5 * Math.sin(far * 7 + foot), -height * far, 8.5 * (1 - far ** 2.5) + 0.6] as const,
  );
  return solid(smooth(tube(spine)), down(light, dark), ink, 2.2);
};
/**
 * The short, pale blade comes last and stands in front. The tallest, 205, sets the height given to
 * swaying.
 */
const grass =
  blade(-26, 130, -26, '#5fd6a0', '#137a70') +
  blade(26, 150, 24, '#5fd6a0', '#137a70') +
  blade(-10, 205, -8, '#8cf0a8', '#1c8f78') +
  blade(12, 170, 10, '#7be6a4', '#17857a') +
  blade(0, 95, 4, '#a6f7b4', '#2aa080');

const bark = '#3c2a10';
/**
 * A side of 1 or -1 mirrors the leaf. With size 46 its tip lies about 30 outwards and 47 up.
 */
const leaf = (x: number, y: number, side: number, size: number) =>
  solid(
    smooth([
      [x, y],
      [x, y],
      [x + side * size * 0.42, y - size * 0.16],
      [x + side * size * 0.74, y - size * 0.62],
      [x + side * size * 0.66, y - size * 1.02],
      [x + side * size * 0.66, y - size * 1.02],
      [x + side * size * 0.3, y - size * 0.66],
    ]),
    slant('#f2e27a', '#b9a834 50%', '#5f7a26'),
    bark,
    2.2,
  );
const stalk = 'M0 0C10 -50 -10 -100 2 -140L0 -158';
/**
 * The leaves switch sides and grow from 46 to 66 down the stalk. The floats are drawn twice, 13
 * and then 8 wide, which leaves a dark rim, so both lists of points must stay equal.
 */
const kelp =
  lines(stalk, [bark, 10], ['#a8963a', 5.4]) +
  [150, 128, 104, 80, 56, 32].map((y, i) => leaf(0, -y, i % 2 ? 1 : -1, 46 + i * 4)).join('') +
  dots('-2,-154 3,-128 -3,-104 3,-80 -1,-56 5,-32', bark, 13) +
  dots('-2,-154 3,-128 -3,-104 3,-80 -1,-56 5,-32', '#ffe98a', 8);

/**
 * The canvas is 140 by 224 with the root at 70, 216, so grass of 205 leaves 11 above it and 8
 * below.
 */
export default {
  ...strip('weedgrass', frames, (time) => picture(140, 224, swaying(grass, 205, time), [70, 216])),
  ...strip('weedkelp', frames, (time) => picture(140, 224, swaying(kelp, 205, time), [70, 216])),
};
