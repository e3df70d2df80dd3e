import { type Columns, item, list, name, rowOf, tuple, whole } from '../testing/checks';

export default {
  /** What fishing kings compete in. */
  CfgFishask: {
    FishTaskID: whole(101),
    TargetDesc: name,
    /** Where it can be done. */
    PondDesc: name,
    /** From `Least` on a player is ranked. */
    LowDesc: name,
    Least: whole(1),
    /** What the players' numbers are. */
    SpeField: name,
    /** For whom these seas aren't open. */
    SpeTip: name,
    /** How hard it is. */
    Starlevel: whole(0, 5),
    /** Number of its picture, and items on that. */
    SpeCts: whole(1),
    ShowTaskmt: list(item),
    /** Ways there: the least multiple, the least gold, and the room. */
    JumpID: list(tuple([whole(), whole(), rowOf('CfgStart')]), 1, 3),
  },
} satisfies Columns;
