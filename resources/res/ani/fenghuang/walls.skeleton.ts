/*
 * Sets up two rows of columns, flames and ice spikes, in one skeleton and shows one row per
 * animation. Columns rest at alpha 0, so the row that isn't animated stays hidden. `columns`
 * creates the limbs and `all` rebuilds the same names for the tracks, so both must follow `count`.
 * Lags that grow along the row keep neighbours from moving in unison.
 */
import { dice, down, glow, line, oval, type Point, picture, polygon, shape } from '#art/draw';
import { flamePictures } from '#art/effects/flame';
import { figure, type Limb } from '#art/skeletons/figure';
import { ease, show, wave } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const beat = 0.6;
/** The number of columns in a wall, which is as wide as the widest screen. */
const count = 19;
/**
 * Distance between columns. With 19 of them the outer ones stand at -828 and 828.
 */
const step = 92;
/**
 * Heights that repeat along the row, where 200 stands for scale 1.
 */
const tall = [150, 210, 170, 240, 160];

/** A spike of ice that stands on (0,0). */
const spike = (high: number, half: number, lean: number): string => {
  const [tip, left, right]: Point[] = [
    [lean, -high],
    [-half, -high * 0.2],
    [half, -high * 0.24],
  ];
  // Runs from the left foot over the tip to the right foot. The foot is narrower than the
  // shoulders, 0.7 of `half` to either side.
  const outline = polygon([[-half * 0.7, 0], left as Point, tip as Point, right as Point, [half * 0.7, 0]]);
  return (
    line(outline, '#12408a', 7) +
    shape(outline, down('#ffffff', '#a8ecff 40%', '#3a9af0')) +
    shape(polygon([[0, 0], [half * 0.1, -high * 0.3], tip as Point, right as Point, [half * 0.7, 0]]), '#2a78d870') +
    line(`M${-half * 0.6} ${-high * 0.3}L${lean * 0.6} ${-high * 0.8}`, '#ffffffd0', 5)
  );
};
/**
 * Two leaning spikes are painted first and the tall one over them. The origin (120, 244) puts
 * their common foot at the limb's point, so scaleY stretches the ice upwards from the ground.
 */
const crystal = picture(240, 260, spike(150, 26, -46) + spike(140, 24, 44) + spike(220, 34, 4), [120, 244]);

/**
 * Both rows draw from this one sequence, fire first. Changing `count` or the order of the calls
 * changes the sizes of the columns.
 */
const roll = dice(6);
const columns = (name: string, like: string) =>
  Object.fromEntries(
    Array.from({ length: count }, (_, i): [string, Limb] => {
      const size = ((tall[i % tall.length] ?? 150) / 200) * (0.9 + 0.2 * roll());
      // Centres the row: column 0 is at -9 × 92 = -828 and column 9 at 0. The depth alternates
      // between 0 and 1, so the odd columns overlap their even neighbours.
      return [`${name}${i}`, { on: 'root', at: [(i - (count - 1) / 2) * step, 52], like, scale: size, depth: i % 2, alpha: 0 }];
    }),
  );
const pictures = flamePictures('flame', 200, 62);

const skeleton = figure({
  root: { at: [0, 0] },
  light: {
    on: 'root',
    at: [0, 0],
    picture: picture(1800, 420, oval(0, 0, 900, 200, glow('#ffb02ec0', '#ff5a1260 55%', '#ff2a0000'))),
    glow: true,
    depth: -2,
    alpha: 0,
  },
  cold: {
    on: 'root',
    at: [0, 0],
    picture: picture(1800, 420, oval(0, 0, 900, 200, glow('#c8f4ffc0', '#5ab0ff60 55%', '#2a6aff00'))),
    glow: true,
    depth: -2,
    alpha: 0,
  },
  ...columns('fire', 'flame0'),
  ...columns('ice', 'crystal'),
});
const all = (name: string) => Array.from({ length: count }, (_, i) => `${name}${i}`);

/** A wall of fire or of ice along the edge of the screen, shown at the end of a phoenix. */
export default {
  ...skeleton,
  pictures: { ...skeleton.pictures, ...pictures, crystal },
  animations: {
    fire: {
      duration: beat,
      bones: Object.fromEntries(
        all('fire').map((name, i) => [
          name,
          { scaleY: wave(beat, 0.16, { middle: 1, lag: i * 0.37 }), scaleX: wave(beat, 0.06, { middle: 1, lag: i * 0.2 }) },
        ]),
      ),
      slots: {
        light: { alpha: wave(beat, 0.12, { middle: 0.85 }) },
        ...Object.fromEntries(
          all('fire').map((name, i) => {
            // Column i begins with flame i % 3 and runs through the three pictures, 0.2 s each.
            // Column 1 shows 1, 2, 0, so neighbours never show the same picture at once.
            const turn = (k: number) => `flame${(i + k) % 3}`;
            return [name, { alpha: ease(0, 1), picture: show(0, turn(0), beat / 3, turn(1), (2 * beat) / 3, turn(2)) }];
          }),
        ),
      },
    },
    ice: {
      duration: beat,
      bones: Object.fromEntries(all('ice').map((name, i) => [name, { scaleY: wave(beat, 0.03, { middle: 1, lag: i * 0.3 }) }])),
      slots: {
        cold: { alpha: wave(beat, 0.12, { middle: 0.85 }) },
        ...Object.fromEntries(all('ice').map((name) => [name, { alpha: ease(0, 1) }])),
      },
    },
  },
} satisfies SkeletonSource;
