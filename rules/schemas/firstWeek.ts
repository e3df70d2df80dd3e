import { type Columns, item, jump, name, tuple, whole } from '../testing/checks';

export default {
  /** The tasks of a player's first seven days, and the boxes that open with their points. */
  CfgNewUserTask: {
    TaskId: whole(1),
    /** The day of the task, or 0 for a box. */
    Type: whole(0, 7),
    /** How many points the task brings. */
    integral: whole(),
    TaskDesc: name,
    /** How often the task must be done, or how many points open the box. */
    TaskValue: whole(1),
    /** The item, how many of it, and after how many seconds it expires, with 0 for never. */
    TaskReward: tuple([item, whole(1), whole()]),
    GoId: jump,
  },
} satisfies Columns;
