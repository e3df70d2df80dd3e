/*
 * Builds a wall of water from two tinted sheets, streaks, curling crests, foam and drops, and
 * gives it a rolling movement of 1.2 seconds. The lists of puffs and drops serve twice: the
 * skeleton takes their places and sizes, and the animation finds the same limbs by name and uses
 * their lag. The animation only stirs the wave about its place; the run across the screen is not
 * part of it.
 */
import { across, ball, clipped, dice, down, line, oval, picture, shape, smooth } from '#art/draw';
import { bubble, cloud, foam } from '#art/effects/smoke';
import { detailed } from '#art/skeletons/detailed';
import { figure, type Limb } from '#art/skeletons/figure';
import { both, sharp, wave } from '#art/skeletons/motion';
import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';

// A wave as high as the screen, with its front at (0,0). It runs to the right, and foam rolls over its edge.

const duration = 1.2;
/**
 * Half of the height: the wave reaches from -440 to 440.
 */
const high = 440;
/**
 * The ragged front, 15 points from top to bottom about 63 apart. Their x repeats as 26, -66, 26,
 * -46.
 */
const edge = Array.from({ length: 15 }, (_, i) => [(i % 2 ? -46 : 26) + (i % 4 === 1 ? -20 : 0), -high + (i * 2 * high) / 14] as const);
/**
 * The colours must be plain six-digit ones, because the alpha digits are appended here: from 00 at
 * the tail, which fades out, to a0 near the front.
 */
const water = (tail: string, middle: string, front: string) =>
  picture(
    1200,
    2 * high + 20,
    shape(
      smooth([...edge, [-60, high], [-1150, high], [-1150, high], [-1150, -high], [-1150, -high], [-60, -high]]),
      across(`${tail}00`, `${tail}38 34%`, `${middle}70 72%`, `${front}a0 93%`, '#ffffffe0'),
    ),
    [1160, high + 10],
  );
const streaks = picture(
  1000,
  2 * high,
  [-370, -250, -140, -30, 90, 190, 300, 400]
    .map((y, i) => {
      // Streaks start at -960, -790 or -620 in turn and end at -70 or -130, so neither end forms a
      // straight line.
      const from = -960 + (i % 3) * 170;
      return line(`M${from} ${y}Q${from / 2} ${y - 46} ${-70 - (i % 2) * 60} ${y + 12}`, i % 2 ? '#ffffff60' : '#c8f4ff90', i % 2 ? 7 : 12);
    })
    .join(''),
  [980, high],
);

/**
 * Curls, puffs and drops take their numbers from this one source in turn, so an added call changes
 * what all later ones get.
 */
const roll = dice(6);
/** The top of a breaking wave. It bends over to the right, with foam on its back. */
const crest = smooth(
  '-160,150 -160,150 -112,30 -66,-34 -6,-80 62,-98 124,-84 158,-40 156,8 128,40 128,40 130,2 108,-24 72,-26 42,4 30,50 44,150 44,150',
);
/**
 * The wide blue line goes below the crest, and its outer half remains as an outline. The shine is
 * clipped to the crest. Each foam ball is drawn with its rim over the ball before it, so the balls
 * stay distinct.
 */
const curl = picture(
  390,
  320,
  line(crest, '#1f62ac', 12) +
    shape(crest, down('#f4fdff', '#8ad6fa 45%', '#2f88d8')) +
    clipped(
      crest,
      line('M-130 100Q-60 -30 40 -62Q112 -72 142 -10M-84 104Q-34 10 34 -26M-30 104Q-14 50 14 20', '#ffffffd0', 9) +
        line('M-108 104Q-46 -10 40 -46Q96 -56 122 -20', '#1f78c870', 7),
    ) +
    [
      [-112, 22, 15],
      [-82, -22, 19],
      [-40, -62, 22],
      [12, -92, 24],
      [66, -106, 22],
      [116, -92, 20],
      [152, -54, 18],
      [164, -10, 16],
      [148, 26, 14],
      [128, 50, 11],
    ]
      .map(([x = 0, y = 0, r = 0]) => oval(x, y, r + 4, r + 4, '#1f62ac') + oval(x, y, r, r, ball('#ffffff', '#f0fcff 60%', '#a8e0fa')))
      .join(''),
  [190, 150],
);
/**
 * Eight curls 116 apart, from -400 to 412, alternate between large in front and small behind.
 */
const curls = Array.from({ length: 8 }, (_, i) => ({
  name: `curl${i}`,
  x: i % 2 ? -36 : 30,
  y: -high + 40 + i * 116,
  size: i % 2 ? 1 : 1.28,
  lag: roll(),
}));
/** Foam over the lower ends of the waves. */
const puffs = Array.from({ length: 30 }, (_, i) => ({
  name: `puff${i}`,
  x: [-158, -128, -92][i % 3] as number,
  y: -high + ((i * 2 * high) / 29 + roll() * 20),
  size: ([0.9, 0.66, 0.44][i % 3] as number) + roll() * 0.2,
  lag: roll(),
}));
/**
 * Steps of 0.618, taken modulo 1, spread the heights without a visible order: the first three
 * drops are at -400, 94.4 and -211.2.
 */
const drops = Array.from({ length: 16 }, (_, i) => ({
  name: `drop${i}`,
  x: 50 + roll() * 120,
  y: -high + 40 + ((i * 0.618) % 1) * 2 * (high - 40),
  size: 0.5 + roll() * 0.9,
  lag: roll(),
}));
/** Things that are lower on the screen cover those above them. */
const shown = (all: typeof puffs, things: readonly string[], depth: number): Record<string, Limb> =>
  Object.fromEntries(
    all.map(({ name, x, y, size }, i) => [
      name,
      {
        on: 'root',
        at: [x, y] as const,
        scale: size,
        picture: things[i],
        like: all[i % things.length]?.name,
        depth: depth + (i % 3) * 0.1,
      },
    ]),
  );

/**
 * Depth puts the foam, from 3.5, over the curls, from 3, and the drops on top. The first puffs
 * bring the three pictures and the others reuse them in turn, so puff4 is like puff1.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  deep: { on: 'root', at: [30, 0], picture: water('#0a4aa0', '#1a78d0', '#5ac0f8'), depth: 0 },
  water: { on: 'root', at: [0, 0], picture: water('#2a8ae0', '#5ac4ff', '#c8f6ff'), depth: 1 },
  streaks: { on: 'root', at: [0, 0], picture: streaks, depth: 2, glow: true, alpha: 0.6 },
  ...shown(puffs, [cloud('#ffffff', '#d4f4ff', '#6cc0ee', '#1f62ac'), cloud('#ffffff', '#e8fbff', '#9adcf8', '#3a8ad0'), foam], 3.5),
  ...shown(curls, [curl], 3),
  ...shown(drops, [bubble], 4),
});

/**
 * The y of a puff or drop lags behind its x, so it moves around a loop and not along a line. The
 * lag from its list keeps neighbours out of step.
 */
const rolls: AnimationSource = {
  duration,
  bones: {
    deep: { x: wave(duration, 26), y: wave(duration, 14, { lag: 0.3 }) },
    water: { x: wave(duration, 12, { lag: 0.5 }) },
    streaks: { x: sharp(0, -40, duration, 40), y: wave(duration, 9) },
    ...Object.fromEntries(
      puffs.map(({ name, lag }, i) => [
        name,
        {
          x: wave(duration, 20, { lag }),
          y: wave(duration, 13, { lag: lag + 0.25 }),
          ...both(wave(duration, 0.14, { lag, middle: 1 })),
          angle: sharp(0, 0, duration, i % 2 ? -360 : -180),
        },
      ]),
    ),
    ...Object.fromEntries(
      drops.map(({ name, lag }) => [name, { x: wave(duration, 46, { lag }), y: wave(duration, 30, { lag: lag + 0.3 }) }]),
    ),
  },
};

/**
 * The pictures must come after the spread, or those of the skeleton would replace the detailed
 * ones.
 */
export default { ...skeleton, pictures: detailed(skeleton.pictures, 0.7), animations: { animation: rolls } } satisfies SkeletonSource;
