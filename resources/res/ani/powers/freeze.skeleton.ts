/*
 * Draws a wave of cold that sweeps up the sea, and a block of ice that forms, glints and bursts.
 * The sweep uses the white sheet, the three fronts and the flakes; the other clips use the block
 * with its cracks, ring, gleams and shards. All limbs sit in one skeleton with alpha 0, so a clip
 * shows just those to which it gives an alpha track. The clips start, animation and end meet with
 * the block at scale 1 and alpha 1, which has to stay so to avoid a jump.
 */
import { clipped, dice, down, glow, line, lines, oval, picture, place, polygon, shape, slant } from '#art/draw';
import { halo, twinkle } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { scatter } from '#art/effects/scatter';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const ink = '#2a78c8';

/**
 * One arm with its barbs is drawn upwards and repeated every 60 degrees. The tip at 27 plus half
 * the stroke stays well inside the 35 from the middle to the edge of the picture.
 */
const flake = picture(
  70,
  70,
  oval(0, 0, 33, 33, glow('#ffffff70', '#a8e8ff30 50%', '#7ad0ff00')) +
    [0, 60, 120, 180, 240, 300].map((angle) => place(0, 0, line('M0 0L0 -27M-8 -24L0 -15L8 -24', '#ffffff', 4), { angle })).join(''),
);
/**
 * The slice gives a list of one outline, so the index needs no check for undefined: an index above
 * 2 would give an empty drawing. The three shapes are drawn once each and serve all the flying
 * bits.
 */
const shard = (i: number) =>
  picture(
    56,
    56,
    [polygon('-6,-24 10,-10 6,20 -14,10'), polygon('-18,-8 4,-20 20,4 -4,16'), polygon('-10,-14 14,-16 8,14 -12,8')]
      .slice(i, i + 1)
      .map((d) => line(d, ink, 4) + shape(d, slant('#ffffff', '#c8f0ff 40%', '#6ac0f5')) + line('M-5 -10L4 8', '#ffffff', 2.4))
      .join(''),
  );

/** The rough outline of a block of ice around a fish about 120 long. */
const block = polygon('-66,-22 -50,-44 -22,-52 12,-48 44,-52 64,-28 70,2 60,34 34,48 -4,52 -40,46 -62,28 -70,4');
/**
 * The order matters: the ink lies below, then the half-clear body, then the facets, then the
 * bright edge. The facets run past the outline, for example to x -80, and the clip cuts them off
 * at the block.
 */
const ice =
  line(block, ink, 5) +
  shape(block, slant('#ffffff80', '#c8f0ff28 34%', '#8ad4ff1c 66%', '#5ab4f570')) +
  clipped(
    block,
    shape('M-80 30L-10 -60L8 -60L-62 50ZM14 60L76 -30L84 -18L30 64Z', '#ffffff30') +
      line(
        'M-66 -22L-38 -28L-22 -52M-38 -28L-48 6L-70 4M-48 6L-36 46M64 -28L44 -18L44 -52M44 -18L52 16L70 2M52 16L34 48',
        '#ffffffb0',
        2.4,
      ),
  ) +
  line('M-46 -37L-21 -45L8 -42', '#ffffff', 4.4);
/**
 * The wide white stroke comes first and the thin ink on top, so each crack has a light rim. It
 * uses the coordinates of the block, and both pictures are 160 by 124 so that they line up.
 */
const cracks = lines('M4 -46L-6 -20L14 -4L-4 16L6 50M-6 -20L-40 -10L-66 -16M14 -4L40 10L66 4M-4 16L-30 30', ['#ffffff', 4], [ink, 1.6]);

// The cold runs over the whole sea, from the bottom up.
const roll = dice(5);
/**
 * The columns are 52 apart, from -650 to 650, each moved by a random part of 40. The heights
 * follow multiples of 0.618, so neighbours lie far apart: -330 for flake 0, about 78 for flake 1.
 * These flakes draw from `roll` before the crystals of the front do, so a change in their count
 * also changes the look of the front.
 */
const flakes = Array.from({ length: 26 }, (_, i) => ({
  name: `flake${i}`,
  x: -650 + (i * 1300) / 25 + (roll() - 0.5) * 40,
  y: -330 + ((i * 0.618) % 1) * 660,
  size: 0.6 + roll() * 0.9,
}));
/** A crystal that stands on (0,0), with its light side on the left. */
const spire = (high: number, half: number) => {
  // The neck is where the sides end and the tip begins; the foot lies 26 below the ground line,
  // where the snow of the front covers it. With high 42 and half 7 the neck is at -28 and the
  // right shoulder, a little lower, at -23.8.
  const [neck, foot] = [-high + half * 2, 26];
  return (
    line(`M${-half} ${foot}L${-half} ${neck}L0 ${-high}L${half} ${neck + half * 0.6}L${half} ${foot}`, ink, 4) +
    shape(
      `M${-half} ${foot}L${-half} ${neck}L0 ${-high}L${half} ${neck + half * 0.6}L${half} ${foot}Z`,
      down('#ffffff', '#d8f6ff 45%', '#a8e4ff'),
    ) +
    shape(`M${half * 0.2} ${foot}L${half * 0.2} ${neck + half}L0 ${-high}L${half} ${neck + half * 0.6}L${half} ${foot}Z`, '#6ac4f580')
  );
};
/**
 * The tall row is drawn first and the low row over it, moved by 12, half the step of 24, to fill
 * the gaps. The snow comes last and hides the feet. It is 446 wide while the parts stand 444
 * apart, so they overlap by 2 and show no seam.
 */
const front = picture(
  446,
  230,
  [0, 1]
    .flatMap((row) =>
      Array.from({ length: 18 }, (_, i) =>
        place(-210 + i * 24 + row * 12, 0, spire((row ? 20 : 42) + roll() * 34, 7 + roll() * 5), { angle: (roll() - 0.5) * 30 }),
      ),
    )
    .join('') +
    shape(
      'M-223 3Q-170 -6 -112 3Q-56 10 0 2Q56 -6 112 3Q170 12 223 3L223 124L-223 124Z',
      down('#f4fdff', '#c8f2ffc0 18%', '#8ad8ff48 55%', '#6ac8ff00'),
    ),
  [223, 104],
);
/** The wave of cold consists of three such parts, side by side. */
const fronts = [-444, 0, 444];

/**
 * The bits start at 0.1, just as the block begins to vanish in the clip `end`, and their flight of
 * 0.5 is over before that clip stops at 0.7.
 */
const bits = scatter('bit', { things: [0, 1, 2].map(shard), count: 11, start: 0.1, flight: 0.5, reach: 120, sink: 40, depth: 5, seed: 6 });

/**
 * The cracks and gleams hang on the block and so shake and sway with it. The first front and the
 * first flake carry the picture that the rest share. The white sheet is 200 by 120 and the sweep
 * stretches it 9 and 7 times, to 1800 by 840.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  white: { on: 'root', at: [0, 0], picture: picture(200, 120, shape('M-100 -60H100V60H-100Z', '#bfeaff')), alpha: 0, depth: -2 },
  ...Object.fromEntries(
    fronts.map((x, i) => [
      `front${i}`,
      { on: 'root', at: [x, 0] as const, ...(i ? {} : { picture: front }), like: 'front0', alpha: 0, depth: -1 },
    ]),
  ),
  ...Object.fromEntries(
    flakes.map(({ name, x, y, size }, i) => [
      name,
      { on: 'root', at: [x, -y] as const, scale: size, ...(i ? {} : { picture: flake }), like: 'flake0', alpha: 0 },
    ]),
  ),
  block: { on: 'root', at: [0, 0], picture: picture(160, 124, ice), alpha: 0, depth: 1 },
  cracks: { on: 'block', at: [0, 0], picture: picture(160, 124, cracks), alpha: 0, depth: 2 },
  ring: { on: 'root', at: [0, 0], picture: picture(180, 180, halo(88, '#8ad8ff')), glow: true, alpha: 0, depth: 3 },
  gleam: { on: 'block', at: [-34, -30], picture: picture(80, 80, twinkle(38, '#c8f4ff')), glow: true, alpha: 0, depth: 4 },
  gleam2: { on: 'block', at: [40, 18], like: 'gleam', glow: true, alpha: 0, depth: 4 },
  ...bits.limbs,
});

/**
 * The time at which the cold gets to a height, counted upwards: 0.08 at y -375 and 0.42 at y 375.
 * The highest flakes lie below 330 and so start before 0.4. With their life of 0.5 they are gone
 * before the sweep ends at 1.
 */
const reach = (y: number) => 0.08 + ((y + 375) / 750) * 0.34;

/** The item "Freeze": cold runs over the sea and puts every fish into a block of ice. At the end the ice breaks. */
export default {
  ...skeleton,
  animations: {
    sweep: {
      duration: 1,
      bones: {
        white: { scaleX: sharp(0, 9), scaleY: sharp(0, 7) },
        ...Object.fromEntries(
          fronts.map((_, i) => [`front${i}`, { y: ease(0, -470, 0.06, -440, 0.5, 520), scaleY: ease(0, 0.7, 0.25, 1.5, 0.5, 0.9) }]),
        ),
        ...Object.fromEntries(
          flakes.map(({ name, y }, i) => {
            const at = reach(y);
            return [
              name,
              {
                ...both(ease(at, 0.1, at + 0.12, 1.4, at + 0.22, 1, at + 0.5, 0.7)),
                angle: ease(at, -60, at + 0.5, 50),
                y: ease(at, -30, at + 0.16, 12, at + 0.5, i % 2 ? -14 : -26),
              },
            ];
          }),
        ),
      },
      slots: {
        white: { alpha: sharp(0, 0, 0.08, 0.12, 0.26, 0.3, 0.9, 0) },
        ...Object.fromEntries(fronts.map((_, i) => [`front${i}`, { alpha: sharp(0, 0, 0.05, 1, 0.4, 1, 0.5, 0) }])),
        ...Object.fromEntries(flakes.map(({ name, y }) => [name, seen(reach(y), reach(y) + 0.5, { soft: 0.25 })])),
      },
    },
    start: {
      duration: 0.4,
      bones: {
        block: both(ease(0, 0.5, 0.05, 0.42, 0.14, 1.16, 0.22, 0.95, 0.3, 1)),
        ring: both(ease(0.06, 0.4, 0.36, 1.2)),
        gleam: { ...both(ease(0.12, 0, 0.22, 1.2, 0.4, 0)), angle: sharp(0, 0, 0.4, 60) },
      },
      slots: { block: { alpha: sharp(0, 0, 0.05, 0.6, 0.1, 1) }, ring: seen(0.06, 0.36, { soft: 0.24 }), gleam: seen(0.12, 0.4) },
    },
    animation: {
      duration: 2,
      bones: {
        block: { angle: wave(2, 1.2) },
        gleam: { ...both(ease(0.1, 0, 0.35, 1, 0.7, 0)), angle: sharp(0, 0, 2, 120) },
        gleam2: { ...both(ease(1, 0, 1.25, 0.8, 1.6, 0)), angle: sharp(0, 0, 2, 120) },
      },
      slots: { block: { alpha: sharp(0, 1) }, gleam: { alpha: sharp(0, 1) }, gleam2: { alpha: sharp(0, 1) } },
    },
    end: {
      duration: 0.7,
      bones: {
        block: { x: sharp(0, 0, 0.02, -4, 0.04, 4, 0.06, -4, 0.08, 3, 0.1, 0), ...both(sharp(0, 1, 0.08, 1.03, 0.1, 1.12)) },
        ring: both(ease(0.1, 0.5, 0.4, 1.2)),
        ...bits.bones,
      },
      slots: {
        block: { alpha: sharp(0, 1, 0.1, 1, 0.12, 0) },
        cracks: { alpha: sharp(0, 0, 0.01, 1, 0.1, 1, 0.12, 0) },
        ring: seen(0.1, 0.4, { soft: 0.24 }),
        ...bits.slots,
      },
    },
  },
} satisfies SkeletonSource;
