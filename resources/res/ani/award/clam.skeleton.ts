/*
 * Draws a giant clam and animates its opening and its idle state. `shell` computes the ribbed form
 * from a width, a height and a colour, and serves for the outside, the inside and the lower half.
 * The animation `open` ends with the scales at 1 and the offsets at 0, the values around which
 * `idle` swings, so one can follow the other.
 */
import { deep } from '#art/cannons/parts';
import { ball, blend, clipped, down, glow, line, oval, type Point, picture, place, smooth, solid } from '#art/draw';
import { spark } from '#art/festive';
import { ink } from '#art/items';
import { figure } from '#art/skeletons/figure';
import { both, ease, wave } from '#art/skeletons/motion';
import { heap } from '#art/treasure';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const ribs = 9;

/** A shell that opens upwards from its hinge at (0,0), seen from outside or from inside. */
function shell(half: number, high: number, colour: string): string {
  // Nine ribs need 19 points: one on each rib and one in each notch, including both ends.
  const rim = Array.from({ length: ribs * 2 + 1 }, (_, i): Point => {
    // Spreads the points over 0.94 of a half circle, from about -85 to 85 degrees, with 0 pointing
    // up.
    const turn = (i / (ribs * 2) - 0.5) * Math.PI * 0.94;
    // Odd points reach out to 1.04 and even ones stay at 0.93, which gives the wavy rim. The tenth
    // point is odd, so the middle of the shell is the top of a rib.
    const reach = i % 2 ? 1.04 : 0.93;
    return [Math.sin(turn) * half * reach, -20 - Math.cos(turn) * high * reach];
  });
  // The corners beside the hinge are given twice to keep the curve tight there.
  const outline = smooth([[-44, 10], [-44, 10], ...rim, [44, 10], [44, 10]]);
  // The even points are the notches, so ten folds run from the hinge to the rim between the ribs.
  // Near the hinge they are gathered to 0.12 of their width.
  const folds = rim
    .filter((_, i) => i % 2 === 0)
    .map(([x, y]) => `M${x * 0.12} 0Q${x * 0.6} ${y * 0.4} ${x} ${y}`)
    .join('');
  // A dark line with a lighter one 5 to its right makes a fold look raised. Both are clipped,
  // because their wide ends would stick out over the outline.
  return (
    solid(outline, down(blend(colour, '#ffffff', 0.6), colour, deep(colour)), ink, 5) +
    clipped(outline, line(folds, `${deep(colour)}90`, 7) + place(5, 0, line(folds, '#ffffff60', 4)))
  );
}

/**
 * The ink oval is 4.5 larger than the coloured one on top of it and remains visible as the
 * outline.
 */
const pearl =
  oval(0, 0, 52, 52, ink) +
  oval(0, 0, 47.5, 47.5, ball('#ffffff', '#ffeefa 40%', '#d8a0e8 80%', '#a8e0ff')) +
  oval(-17, -19, 13, 9, '#ffffff') +
  line('M20 34Q34 26 38 10', '#ffffff90', 5);

/**
 * The bone `upper` sits at the hinge, so scaling its height opens the shell upwards, and `inside`
 * hangs on it and opens along. The lower half is the same form turned over with a scale of -1.
 * `glint2` and `glint3` reuse the picture of `glint1`, and so does the light in the skin `ware`.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  light: {
    on: 'root',
    at: [0, -130],
    scale: 4,
    picture: picture(225, 155, oval(0, 0, 112.5, 77.5, glow('#ffe0fae0', '#c07af070 50%', '#7a5af000'))),
    glow: true,
  },
  upper: { on: 'root', at: [0, -70], picture: picture(470, 290, shell(212, 218, '#ff8ab8'), [235, 260]) },
  inside: { on: 'upper', at: [0, -70], picture: picture(390, 240, shell(172, 176, '#ffd8ea'), [195, 215]) },
  heap: { on: 'root', at: [0, -26], picture: picture(420, 160, heap(180, 78, 17), [210, 130]) },
  pearl: { on: 'root', at: [0, -150], picture: picture(110, 110, pearl) },
  lower: {
    on: 'root',
    at: [0, 34],
    picture: picture(520, 170, place(0, -72, `<g transform="scale(1 -1)">${shell(228, 92, '#ff6aa0')}</g>`), [260, 95]),
  },
  glint1: { on: 'root', at: [-34, -186], picture: spark, glow: true, depth: 2, scale: 1.5 },
  glint2: { on: 'root', at: [130, -70], like: 'glint1', glow: true, depth: 2 },
  glint3: { on: 'root', at: [-140, -60], like: 'glint1', glow: true, depth: 2 },
});

/**
 * The length of the idle loop, used for its waves too, so that they end where they began. The
 * glints beat twice in it with different lags and do not flash together.
 */
const beat = 2.4;

/** A giant clam that opens and gives its pearl away. */
export default {
  ...skeleton,
  /** The skin for a card in a shop. The light stays behind the pearl. */
  skins: { ware: { light: 'glint1' } },
  animations: {
    open: {
      duration: 1,
      bones: {
        light: both(ease(0, 0, 0.3, 0, 0.6, 1.25, 1, 1)),
        upper: { scaleY: ease(0, 0.12, 0.2, 0.2, 0.3, 0.1, 0.55, 1.12, 0.75, 0.96, 1, 1) },
        heap: { scaleY: ease(0, 0, 0.35, 0, 0.6, 1.15, 0.8, 1) },
        pearl: { ...both(ease(0, 0, 0.4, 0, 0.65, 1.25, 0.85, 1)), y: ease(0, -90, 0.4, -90, 0.65, 36, 0.9, 0) },
        lower: { scaleX: ease(0, 0.7, 0.2, 1.06, 0.4, 1), angle: ease(0, 0, 0.1, 3, 0.2, -3, 0.3, 0) },
      },
    },
    idle: {
      duration: beat,
      bones: {
        light: both(wave(beat, 0.07, { middle: 1 })),
        upper: { scaleY: wave(beat, 0.025, { middle: 1 }) },
        pearl: { y: wave(beat, 7), angle: wave(beat, 4, { lag: 0.25 }) },
        glint1: both(wave(beat, 0.6, { beats: 2, middle: 0.6 })),
        glint2: both(wave(beat, 0.6, { beats: 2, lag: 0.4, middle: 0.6 })),
        glint3: both(wave(beat, 0.6, { beats: 2, lag: 0.7, middle: 0.6 })),
      },
    },
  },
} satisfies SkeletonSource;
