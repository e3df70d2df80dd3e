/*
 * Draws a warning tape, arrows, a skull and a medal, hangs them on the bones of one figure, and
 * animates the figure for 2.8 seconds. The band opens first, and the medal drops on it at about
 * 0.22, when the shake, the rays, the crack and the ring also start. The titles slide in one after
 * another. At 2.5 the band, medal and titles begin to leave, and the event follows near the very
 * end, when they are gone.
 */
import { ball, down, glow, line, onBothSides, oval, picture, place, polygon, shape } from '#art/draw';
import { crack, flare, halo, spikes } from '#art/effects/light';
import { skin } from '#art/heads';
import { ink } from '#art/items';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * The distance from one black stripe to the next.
 */
const step = 48;
/**
 * A whole number of steps, so the stripes carry on without a break where two pieces of 576 meet.
 */
const tile = step * 12;
/** A piece of a black and yellow warning tape. Several are put side by side. */
const hazard = picture(
  tile,
  34,
  shape(`M${-tile / 2} -13H${tile / 2}V13H${-tile / 2}Z`, down('#fff08a', '#ffc21e 45%', '#e0860c')) +
    Array.from({ length: 13 }, (_, i) => {
      // There are 13 stripes for 12 steps, because the first and last are cut at the ends of the
      // tape. At i = 0, x is -288 and the part left of -288 is cut off; at i = 12 the part right
      // of 288 is. Side by side, the two remainders make one whole stripe.
      const x = i * step - tile / 2;
      return shape(
        polygon([
          [Math.max(-tile / 2, x - 22), 13],
          [Math.max(-tile / 2, x - 8), -13],
          [Math.min(tile / 2, x + 16), -13],
          [Math.min(tile / 2, x + 2), 13],
        ]),
        '#2a0a10',
      );
    }).join('') +
    shape(`M${-tile / 2} -16H${tile / 2}V-12H${-tile / 2}ZM${-tile / 2} 12H${tile / 2}V16H${-tile / 2}Z`, ink),
);

/**
 * Three faint arrows 87 apart. Copies of this picture are placed every 260, so the gap across a
 * join is 86 and the row looks continuous.
 */
const chevrons = picture(
  260,
  150,
  [-87, 0, 87]
    .map((x) =>
      shape(
        polygon([
          [x - 34, -70],
          [x + 4, -70],
          [x + 34, 0],
          [x + 4, 70],
          [x - 34, 70],
          [x - 4, 0],
        ]),
        '#ff6a4a30',
      ),
    )
    .join(''),
);

/**
 * The ink is drawn first and wider, 19 against 11 for the shaft, so that it remains as an outline
 * of 4 around the bone.
 */
const bone = (angle: number) =>
  place(
    0,
    18,
    line('M-58 0L58 0', ink, 19) +
      onBothSides(oval(60, -7, 12, 11, ink) + oval(60, 7, 12, 11, ink)) +
      line('M-58 0L58 0', '#f0e2c4', 11) +
      onBothSides(oval(60, -7, 8, 7.4, '#fff6e0') + oval(60, 7, 8, 7.4, '#e8d4b0')),
    { angle },
  );
/** A skull, for bosses without a portrait of their own. */
const skull =
  bone(24) +
  bone(-24) +
  skin('-20,30 0,26 20,30 22,48 12,56 -12,56 -22,48', '#f4e8d0', 4) +
  skin('0,-52 34,-44 48,-14 42,14 24,32 0,36 -24,32 -42,14 -48,-14 -34,-44', '#fffaec', 4.6) +
  onBothSides(
    oval(18, -4, 13.6, 14.6, ink) + oval(18, -3, 9, 10, glow('#fff6a0', '#ff5a1e 55%', '#c8141400')) + line('M6 -22L32 -28', ink, 5),
  ) +
  shape('M0 10L-7 22L7 22Z', ink) +
  line('M-10 38L-10 52M0 39L0 54M10 38L10 52', ink, 4);

/**
 * Painted from back to front. Each coloured shape is a little smaller than the ink below it, and
 * the ink left over forms the rims: discs of 92, 86, 76 and 71 over the spikes.
 */
const medal =
  shape(spikes(16, 128, 98, 3), ink) +
  place(0, 0, shape(spikes(16, 128, 98, 3), down('#fff0a0', '#ffc21e 40%', '#e0600c')), { scale: 0.92 }) +
  oval(0, 0, 92, 92, ink) +
  oval(0, 0, 86, 86, down('#fff6b0', '#ffb81e 45%', '#a8500a')) +
  oval(0, 0, 76, 76, ink) +
  oval(0, 0, 71, 71, ball('#ff7a4a', '#c81a24 50%', '#5a0616'));

/**
 * Returns a bone and four pieces of tape on it, numbered 1 to 4, at -864, -288, 288 and 864, which
 * together cover 2304. Only top1 brings the picture; the other pieces refer to it through like, so
 * top1 must stay if the rows are changed.
 */
const row = (name: string, y: number) => ({
  [name]: { on: 'band', at: [0, y] as const, depth: 1 },
  ...Object.fromEntries(
    [-1.5, -0.5, 0.5, 1.5].map((i) => [
      `${name}${i + 2.5}`,
      { on: name, at: [i * tile, y] as const, ...(name === 'top' && i === -1.5 ? { picture: hazard } : {}), like: 'top1', depth: 1 },
    ]),
  ),
});

/**
 * What hangs on band is squashed when the band closes: the field, arrows and tapes. The medal,
 * rays and titles hang on whole instead, so they share its shake but keep their shape and leave by
 * their own tracks. The field is only 60 wide, since the animation stretches it 34 times, to 2040.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  whole: { on: 'root', at: [0, 0] },
  band: { on: 'whole', at: [0, 0] },
  field: {
    on: 'band',
    at: [0, 0],
    picture: picture(
      60,
      150,
      shape('M-30 -75H30V75H-30Z', down('#2a0212d8', '#9a0e1ce8 26%', '#d81a20f0 50%', '#9a0e1ce8 74%', '#2a0212d8')),
    ),
  },
  // Arrows that move with the titles.
  arrows: { on: 'band', at: [0, 0] },
  ...Object.fromEntries(
    [-3, -2, -1, 0, 1, 2, 3].map((i) => [
      `arrow${i + 3}`,
      { on: 'arrows', at: [i * 260, 0] as const, ...(i === -3 ? { picture: chevrons } : {}), like: 'arrow0' },
    ]),
  ),
  ...row('top', -82),
  ...row('foot', 82),
  streak: {
    on: 'whole',
    at: [0, 0],
    picture: picture(500, 24, oval(0, 0, 248, 10, glow('#ffffff', '#ff9a7ac0 40%', '#ff3a1a00'))),
    alpha: 0,
    glow: true,
    depth: 2,
  },
  rays: {
    on: 'whole',
    at: [-400, 0],
    scale: 1.6,
    picture: picture(240, 240, flare(118, '#ff6a3a', 9, 14)),
    alpha: 0,
    glow: true,
    depth: 2,
  },
  medal: { on: 'whole', at: [-400, 0], picture: picture(260, 260, medal), depth: 3 },
  skull: { on: 'medal', at: [-400, 0], picture: picture(170, 140, skull, [85, 66]), depth: 3 },
  // The room puts the boss's portrait and the titles on these limbs.
  icon: { on: 'medal', at: [-400, 0] },
  title1: { on: 'whole', at: [90, -22] },
  title2: { on: 'whole', at: [90, 34] },
  title3: { on: 'whole', at: [430, 34] },
  crack: { on: 'whole', at: [-400, 0], scale: 1.9, picture: picture(210, 210, crack(100, 8, 11)), alpha: 0, depth: 4 },
  ring: { on: 'whole', at: [-400, 0], scale: 2, picture: picture(180, 180, halo(88, '#ff9a6a')), alpha: 0, glow: true, depth: 4 },
});

/**
 * The closing starts at end and must fit into the 0.3 that is left: the band is shut at 2.7, and
 * the event comes at 2.75.
 */
const [end, duration] = [2.5, 2.8];
/**
 * Moves a tape by five whole steps, 240, so its stripes finish in the same pattern as they
 * started. The row reaches 1152 to each side, so 912 is still covered on the side it leaves.
 */
const scrolling = (way: number) => ({ x: sharp(0, 0, duration, way * step * 5) });
/**
 * A title comes from 1100 on the right, overshoots to -26 and rests at 0 until end, then flies off
 * to the left. For at = 0.16 it passes -26 at 0.36 and rests from 0.48. The keys stay in order
 * only while at + 0.32 is before end.
 */
const line1 = (at: number) => ({
  x: ease(at, 1100, at + 0.2, -26, at + 0.32, 0, end, 0, end + 0.16, -1300),
  ...both(ease(at, 0, at + 0.01, 1, at + 0.2, 1.06, at + 0.32, 1)),
});

/** Announces a boss: a red band opens over the sea, closes again, and then sends the room an event. */
export default {
  ...skeleton,
  animations: {
    animation: {
      duration,
      bones: {
        whole: { y: sharp(0.22, 0, 0.25, -9, 0.29, 7, 0.33, -5, 0.37, 3, 0.42, 0) },
        band: { scaleY: ease(0, 0, 0.05, 0.02, 0.15, 1.16, 0.24, 0.94, 0.32, 1, end, 1, end + 0.06, 1.08, end + 0.2, 0) },
        field: { scaleX: sharp(0, 34) },
        top: scrolling(-1),
        foot: scrolling(1),
        arrows: { x: sharp(0, 0, duration, 87 * 3) },
        streak: {
          scaleX: ease(0, 0.1, 0.07, 4.4, end + 0.14, 4.4, duration, 0.1),
          scaleY: sharp(0, 1, 0.07, 2, 0.2, 0.4, end, 0.4, end + 0.16, 1.6),
        },
        medal: {
          ...both(
            ease(
              0,
              0,
              0.11,
              0,
              0.11,
              2.4,
              0.22,
              0.88,
              0.32,
              1.08,
              0.42,
              1,
              0.9,
              1,
              1,
              1.07,
              1.16,
              1,
              1.6,
              1,
              1.7,
              1.07,
              1.86,
              1,
              end - 0.1,
              1,
              end,
              1.14,
              end + 0.16,
              0,
            ),
          ),
          angle: ease(0.1, -40, 0.22, 4, 0.36, 0),
        },
        skull: { angle: ease(0.4, 0, 0.9, 4, 1.4, -4, 1.9, 4, 2.4, 0) },
        rays: { angle: sharp(0, 0, duration, 80), ...both(ease(0.22, 0.6, 0.4, 1.15, 0.9, 1, 1, 1.2, 1.4, 1, 1.7, 1.2, 2.1, 1)) },
        crack: { ...both(sharp(0.2, 0.5, 0.25, 1.15, 0.33, 0.7)), angle: sharp(0.2, 0, 0.33, 14) },
        ring: both(ease(0.22, 0.6, 0.6, 2)),
        title1: line1(0.16),
        title2: line1(0.26),
        title3: line1(0.34),
      },
      slots: {
        // After a moment the band becomes transparent, so that the fish behind it are visible.
        field: { alpha: sharp(0, 1, 0.7, 1, 1.2, 0.78, end - 0.1, 0.78, end, 1) },
        streak: { alpha: sharp(0, 1, 0.1, 1, 0.24, 0, end + 0.1, 0, end + 0.16, 1, duration, 0) },
        rays: { alpha: sharp(0, 0, 0.22, 0, 0.24, 1, end - 0.1, 0.7, end + 0.05, 0) },
        crack: { alpha: sharp(0, 0, 0.2, 0, 0.21, 1, 0.28, 1, 0.33, 0) },
        ring: { alpha: sharp(0, 0, 0.22, 0, 0.23, 1, 0.6, 0) },
      },
      events: [[duration - 0.05, 'triggerAnimationEvent']],
    },
  },
} satisfies SkeletonSource;
