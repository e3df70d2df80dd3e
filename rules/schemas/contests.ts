import { type Columns, item, list, name, rowOf, tuple, whole } from '../testing/checks';

export default {
  /** The tasks of the fishing kings' contest. */
  CfgFishask: {
    FishTaskID: whole(101),
    TargetDesc: name,
    /** The rooms in which the task can be done. */
    PondDesc: name,
    /** Says how many points a player needs to be ranked. `Least` is that number. */
    LowDesc: name,
    Least: whole(1),
    /** Says what the players' numbers mean. */
    SpeField: name,
    /** A hint for players to whom these rooms aren't open. */
    SpeTip: name,
    /** How difficult the task is. */
    Starlevel: whole(0, 5),
    /** The number of the task's picture, and the items that are shown on it. */
    SpeCts: whole(1),
    ShowTaskmt: list(item),
    /** Ways to the task: the lowest cannon multiple, the least gold, and the room. */
    JumpID: list(tuple([whole(), whole(), rowOf('CfgStart')]), 1, 3),
  },
} satisfies Columns;
