import { type Columns, item, list, name, text, tuple, whole } from '../testing/checks';

export default {
  /** The sea king's tasks. Ten of them open at a time. */
  CfgSeaKing: {
    ID: whole(1),
    Task_ID: whole(1001),
    /** With the value and the name of what it is about. */
    Desc: name,
    Value: whole(1),
    /** What is counted; with a kind of fish, if it is about one. */
    Count: text,
    Of: whole(),
    /** Not 0: the fish manual tells more. */
    GoFishPicture: whole(0, 3),
    /** For everybody, and with each of the two passes. */
    Award: list(tuple([item, whole(1), whole()]), 3, 3),
  },
} satisfies Columns;
