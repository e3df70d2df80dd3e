import type { OwnMovements } from './creature';
import { ease } from './motion';

/**
 * For creatures that stand upright, as their own movements or part of them: they turn on their heel, and when caught
 * they fall on their back. `whole` is the bone that carries all of them.
 */
export const upright =
  (whole = 'whole'): OwnMovements =>
  ({ turn, die }) => ({
    turn: {
      bones: {
        [whole]: {
          angle: ease(0, 0, turn * 0.25, 5, turn * 0.75, -5, turn, 0),
          scaleX: ease(0, 1, turn * 0.5, -1, turn, 1),
          y: ease(0, 0, turn * 0.5, 30, turn, 0),
        },
      },
    },
    die: { bones: { [whole]: { angle: ease(0, 0, 0.1, -9, 0.22, 8, 0.34, -5, 1.05, 88, 1.3, 78, die, 84) } } },
  });
