import { type Columns, item, list, name, text, tuple, whole } from '../testing/checks';

export default {
  /** The sea king's tasks. Ten of them are open at a time. */
  CfgSeaKing: {
    ID: whole(1),
    Task_ID: whole(1001),
    /** The text's key. The text contains the value and the name of what the task is about. */
    Desc: name,
    Value: whole(1),
    /** What is counted, and below the kind of fish, if the task is about one. */
    Count: text,
    Of: whole(),
    /** If it isn't 0, the fish manual explains more. */
    GoFishPicture: whole(0, 3),
    /** The award for all players, and one for each of the two passes. */
    Award: list(tuple([item, whole(1), whole()]), 3, 3),
  },
} satisfies Columns;
