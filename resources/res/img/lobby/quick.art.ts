/*
 * Builds the button's plate by stacking copies of one pill outline, from the shadow up to the
 * gloss. The frame and the face differ only in inset, drop and paint, and nearly all positions
 * derive from the two half sizes, so the parts move together when these change.
 */
import { clipped, dots, down, glow, line, oval, type Point, palette, picture, shadowed, shape, smooth } from '#art/draw';

const ink = palette.brownInk;
const [half, high] = [186, 58];

/**
 * Each end is a single curve. With no inset, its control points at about x 205 bring the tip to
 * about 186, which is half. A drop shifts the outline without resizing it.
 */
const pill = (inset: number, drop = 0) => {
  const [x, y, r] = [half - inset, high - inset, high - inset];
  return `M${-x + r} ${-y + drop}L${x - r} ${-y + drop}C${x + r * 0.33} ${-y + drop} ${x + r * 0.33} ${y + drop} ${x - r} ${y + drop}L${-x + r} ${y + drop}C${-x - r * 0.33} ${y + drop} ${-x - r * 0.33} ${-y + drop} ${-x + r} ${-y + drop}Z`;
};
/**
 * The face spans y -45 to 41, which leaves 13 of the frame above it and 17 below. The studs must
 * fit into these strips.
 */
const face = pill(15, -2);
const gloss = smooth(
  `${-half + 40},${-high + 26} ${-half + 62},${-high + 18} 0,${-high + 16} ${half - 62},${-high + 18} ${half - 40},${-high + 26} ${half - 60},-12 0,-7 ${-half + 60},-12`,
);
const studs: Point[] = [-108, -54, 0, 54, 108].flatMap((x): Point[] => [
  [x, -high + 5],
  [x, high - 7],
]);

/** The plate of the lobby's largest button: a golden frame full of fire. */
const plate =
  shadowed(5, shape(pill(0, 7), '#6b2405')) +
  line(pill(0, 7), ink, 9) +
  line(pill(0), ink, 9) +
  shape(pill(0, 7), '#a84a08') +
  shape(pill(0), down('#fffbd0', '#ffd23e 35%', '#f0a02a 65%', '#b8600c')) +
  dots(studs, '#8a4408', 8) +
  dots(studs, '#fffbe0', 5) +
  line(face, ink, 6) +
  shape(face, down('#ffd95a', '#ff9a1c 38%', '#f4561a 74%', '#d02c14')) +
  clipped(face, oval(0, high - 14, 150, 34, glow('#ffe27ad0', '#ffb02e60 50%', '#ff8a1c00'))) +
  shape(gloss, down('#ffffff98', '#ffffff14'));

export default {
  quick: picture(400, 152, plate),
  /** The light of the button on the quay. */
  quick_glow: picture(620, 320, oval(0, 0, 300, 150, glow('#ffe88ae0', '#ffb83a80 45%', '#ff9a1c00'))),
};
