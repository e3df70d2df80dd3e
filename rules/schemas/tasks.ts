import { type Columns, either, flag, item, itemCount, jump, list, name, optional, tuple, whole } from '../testing/checks';

export default {
  /** The texts of the daily tasks. */
  CfgTaskShow: { ID: whole(), Notice: name },
  CfgWeekTask: {
    ID: whole(1),
    Desc: name,
    /** How often the task must be done. */
    Value: whole(1),
    /** How many points the task brings for the week's boxes. */
    WeekReward: whole(1),
    Award: optional(itemCount),
    GoID: jump,
  },
  /** The newcomers' tasks to catch fish, in the order in which they are shown. */
  CfgTaskNewbie: {
    ID: whole(1, 30),
    /** The tab of the window. */
    Page: whole(1, 3),
    /** 0: any kind of fish counts. */
    Type: whole(0, 1),
    KindID: whole(),
    Total: whole(1),
    Notice: name,
    Award: itemCount,
  },
  /** The tasks of a player's first weeks: six groups of four tasks, each with one big task. */
  CfgMonthTask: {
    ID: whole(1),
    TaskGroup: whole(1, 6),
    /** The task's number on the server. */
    TaskId: whole(300, 325),
    IsBig: flag,
    /** The cannon or wings for the big task, or 0 for other tasks. */
    BigReward: either(whole(0, 0), item),
    TaskDesc: name,
    TaskValue: whole(1),
    /** The key of the group's name. */
    name,
    /** The days on which the task is open, counted from the registration. */
    RegisterTime: list(whole(1, 37), 1),
    /** The item, how many of it, and after how many seconds it expires. */
    TaskReward: list(tuple([item, whole(1), whole()]), 1),
    GoId: jump,
  },
} satisfies Columns;
