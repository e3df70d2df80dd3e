import { type Columns, item, jump, name, tuple, whole } from '../testing/checks';

export default {
  /** What a player's first seven days ask for, and the boxes that their points open. */
  CfgNewUserTask: {
    TaskId: whole(1),
    /** The day, or 0 for a box. */
    Type: whole(0, 7),
    /** Points that it brings. */
    integral: whole(),
    TaskDesc: name,
    /** How much is to be done, or the points that open the box. */
    TaskValue: whole(1),
    /** The third number is how many seconds it lasts, if not for ever. */
    TaskReward: tuple([item, whole(1), whole()]),
    GoId: jump,
  },
} satisfies Columns;
