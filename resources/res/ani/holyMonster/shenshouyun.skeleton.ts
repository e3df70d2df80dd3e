/*
 * Eight copies of one drawn cloud sway in two rows, the first four forming the pale back row.
 * Their places become limbs, and the animation goes through the same list again, so a cloud's
 * index ties its look, its row and its rhythm together.
 */
import { clipped, down, edge, line, lines, shape, smooth } from '#art/draw';
import { cut } from '#art/skeletons/cut';
import { figure, type Limb } from '#art/skeletons/figure';
import { wave } from '#art/skeletons/motion';

const ink = '#101c56';
/**
 * The points run along the humps from left to right and return along the nearly flat underside.
 */
const bank = smooth(
  '-300,60 -286,20 -240,6 -218,-34 -164,-52 -120,-30 -92,-76 -30,-96 34,-78 58,-36 104,-60 158,-44 178,-4 232,-6 280,22 300,60 240,84 80,92 -80,92 -240,84',
);
/** A curl as on old silk, which winds inwards from its edge. */
const curl = (x: number, y: number, size: number) =>
  `M${x - size} ${y}C${x - size} ${y - size * 1.2} ${x + size} ${y - size * 1.2} ${x + size} ${y}C${x + size} ${y + size * 0.9} ${x - size * 0.4} ${y + size * 0.9} ${x - size * 0.4} ${y + size * 0.1}C${x - size * 0.4} ${y - size * 0.4} ${x + size * 0.3} ${y - size * 0.4} ${x + size * 0.3} ${y}`;
const curls = curl(-28, -40, 40) + curl(-170, -8, 30) + curl(124, -16, 30) + curl(222, 30, 20) + curl(-250, 36, 18);
/**
 * The curls are clipped to the bank, since some of them reach over its rim. The two edges come
 * last and lie over the curls.
 */
const cloud = cut(
  line(bank, ink, 9) +
    shape(bank, down('#8fb4ff', '#4468c8 40%', '#16287a')) +
    clipped(bank, lines(curls, ['#16287a', 13], ['#ffcf6a', 6])) +
    edge(bank, 'below', 9, '#ffb07a60') +
    edge(bank, 'above', 7, '#d8e8ffc0'),
  [0, 0],
);

// The clouds from back to front: place, height, size.
const clouds = [
  [-560, -30, 0.9],
  [-130, -46, 0.8],
  [330, -34, 0.92],
  [700, -40, 0.8],
  [-740, 40, 1.1],
  [-330, 56, 1.15],
  [120, 48, 1.2],
  [570, 58, 1.1],
] as const;
/**
 * The row is told by i < 4 here and again in the animation, where the back row sways by 30 and the
 * front by 52. Another cloud at the back means changing both.
 */
const limbs = clouds.map(([x, y, scale], i): [string, Limb] => {
  // The first entry holds the picture and the rest refer to it by the name `cloud0`.
  const look = i === 0 ? { picture: cloud } : { like: 'cloud0' };
  return [`cloud${i}`, { on: 'root', at: [x, y], scale, alpha: i < 4 ? 0.6 : 1, ...look }];
});
const seconds = 12;

/** The clouds on which the white tiger walks. */
export default {
  ...figure({ root: { at: [0, 0] }, ...Object.fromEntries(limbs) }),
  animations: {
    '1': {
      duration: seconds,
      bones: Object.fromEntries(
        limbs.map(([name], i) => [
          name,
          {
            x: wave(seconds, i < 4 ? 30 : 52, { lag: i * 0.21 }),
            y: wave(seconds, 7, { beats: 2, lag: i * 0.37 }),
            scaleY: wave(seconds, 0.05, { beats: 2, lag: i * 0.3, middle: 1 }),
          },
        ]),
      ),
    },
  },
};
