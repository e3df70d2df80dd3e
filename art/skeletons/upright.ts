import type { OwnMovements } from './creature';
import { ease } from './motion';

/**
 * Movements of creatures that stand upright, to be used as `own`. They turn on the spot, and fall on their back when they are caught.
 * `whole` is the bone that carries all parts.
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
