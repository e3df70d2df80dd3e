import { type Columns, either, flag, item, itemCount, jump, list, name, optional, tuple, whole } from '../testing/checks';

export default {
  /** What the day's tasks are called. */
  CfgTaskShow: { ID: whole(), Notice: name },
  CfgWeekTask: {
    ID: whole(1),
    Desc: name,
    /** How often it is to be done. */
    Value: whole(1),
    /** Points for the week's boxes. */
    WeekReward: whole(1),
    Award: optional(itemCount),
    GoID: jump,
  },
  /** What newcomers are to catch, in the order in which they are shown. */
  CfgTaskNewbie: {
    ID: whole(1, 30),
    /** The window's tab. */
    Page: whole(1, 3),
    /** 0: any fish will do. */
    Type: whole(0, 1),
    KindID: whole(),
    Total: whole(1),
    Notice: name,
    Award: itemCount,
  },
  /** The tasks of a player's first weeks: six groups of four, each with a big one. */
  CfgMonthTask: {
    ID: whole(1),
    TaskGroup: whole(1, 6),
    /** Its number on the server. */
    TaskId: whole(300, 325),
    IsBig: flag,
    /** The cannon or wing that the big task brings; 0 for the others. */
    BigReward: either(whole(0, 0), item),
    TaskDesc: name,
    TaskValue: whole(1),
    /** Of its group. */
    name,
    /** The days since the registration on which it is open. */
    RegisterTime: list(whole(1, 37), 1),
    /** Expiry in seconds. */
    TaskReward: list(tuple([item, whole(1), whole()]), 1),
    GoId: jump,
  },
} satisfies Columns;
