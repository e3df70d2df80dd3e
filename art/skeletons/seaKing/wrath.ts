import type { BoneTracks } from '#engine/animation/SkeletonSource';
import type { Arm } from '../arms';
import { ease, sized } from '../motion';
import { type Bend, whip } from '../whip';
import { sections } from './arm';

// The movements with which the sea king's arms fight. The screen is 1136 wide.

export const duration = 5;
/** When the arms hit the water. The sound has its blows at the same times. */
export const [first, second, last] = [1.7, 2.5, 3.4] as const;

interface Fighter {
  /** The place of the arm's root, far below the screen. Arms on the left strike to the right. */
  x: number;
  side: -1 | 1;
  scale: number;
  depth: number;
  /** When the arm comes out of the deep, and when it strikes. */
  start: number;
  blows: readonly number[];
  /** The bends of the arm. On both sides, positive angles bend it towards the middle of the screen. */
  bends: readonly Bend[];
}

/** The arms. Those with "Far" in their names are in the background. */
const fighters: Record<string, Fighter> = {
  left: {
    ...{ x: -440, side: -1, scale: 1.43, depth: 3, start: 0.2, blows: [first, last] },
    bends: [
      [0, 0, 0, 0, 26],
      [0.9, -2, -2, -3, 22],
      [1.38, -8, -5, -6, -6],
      [first - 0.12, 27, 5, 8, 8],
      [2, 25, 4, 7, 5],
      [2.7, -2, -2, -2, 23],
      [3.08, -8, -5, -6, -8],
      [last - 0.14, 34, 3, 6, 7],
      [4, 32, 3, 5, 6],
      [duration, 24, 3, 5, 10],
    ],
  },
  right: {
    ...{ x: 450, side: 1, scale: 1.43, depth: 4, start: 0.35, blows: [second, last] },
    bends: [
      [0, 0, 0, 0, 26],
      [1.05, 4, 2, -3, 23],
      [1.75, -2, -2, 3, 26],
      [2.2, -9, -5, -6, -8],
      [second - 0.12, 26, 5, 8, 8],
      [2.8, 24, 4, 7, 5],
      [3.14, -6, -5, -6, -6],
      [last - 0.08, 15, 6, 11, 10],
      [4, 14, 6, 10, 8],
      [duration, 10, 4, 8, 10],
    ],
  },
  leftFar: {
    ...{ x: -230, side: -1, scale: 1.1, depth: 1, start: 0.05, blows: [last] },
    bends: [
      [0, 0, 0, 0, 26],
      [1, -8, 4, -6, 22],
      [1.9, 5, -4, 6, 26],
      [2.6, -6, 3, -5, 21],
      [3.08, -10, -3, -6, -8],
      [last - 0.1, 8, 5, 10, 8],
      [3.95, 7, 4, 9, 6],
      [duration, 4, 3, 6, 8],
    ],
  },
  rightFar: {
    ...{ x: 236, side: 1, scale: 1.1, depth: 2, start: 0.12, blows: [last] },
    bends: [
      [0, 0, 0, 0, 26],
      [1.1, -8, 4, -6, 23],
      [2, 5, -4, 6, 27],
      [2.6, -6, 3, -4, 21],
      [3.02, -11, -3, -5, -8],
      [last - 0.16, 14, 6, 8, 6],
      [3.95, 13, 5, 7, 4],
      [duration, 8, 4, 6, 8],
    ],
  },
  middleFar: {
    ...{ x: 20, side: -1, scale: 0.94, depth: 0, start: 0, blows: [] },
    bends: [
      [0, 0, 0, 0, 26],
      [0.9, 8, -5, 5, 23],
      [1.7, -8, 5, -5, 27],
      [2.5, 6, -5, 5, 21],
      [3.2, -10, -3, -5, 20],
      [last, 10, 6, 7, 12],
      [4, 8, 5, 5, 18],
      [duration, 4, 4, 5, 20],
    ],
  },
};

const each = <Value>(make: (fighter: Fighter, name: string) => Value): Record<string, Value> =>
  Object.fromEntries(Object.entries(fighters).map(([name, fighter]) => [name, make(fighter, name)]));

export const standing: Record<string, Arm> = each(({ x, side, scale, depth }) => ({
  on: 'root',
  at: [x, 490],
  angle: -90,
  mirrored: side < 0,
  scale,
  depth,
  curl: [0, 0, 0],
}));

/** The arms rise, strike, come nearer to the viewer while they do, and sink at the end. */
export const fighting: Record<string, BoneTracks> = Object.assign(
  {},
  ...Object.values(
    each(({ side, start, blows, bends }, name) => {
      const moves = whip(
        name,
        sections,
        bends.map(([time, turn, ...rest]) => [time, turn * side, ...rest]),
      );
      const root = {
        ...moves[`${name}0`],
        y: ease(0, -860, start, -860, start + 0.62, 40, start + 0.85, 0, 4.1, 0, 4.3, 24, duration, -430),
        ...sized(0, 1, ...blows.flatMap((at) => [at - 0.28, 0.97, at - 0.02, 1.1, at + 0.3, 1])),
      };
      return { ...moves, [`${name}0`]: root };
    }),
  ),
);
