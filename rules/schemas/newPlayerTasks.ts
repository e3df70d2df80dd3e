import { type Columns, either, flag, item, jump, list, name, tuple, whole } from '../testing/checks';

export default {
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
