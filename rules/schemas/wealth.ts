import { type Columns, itemCount, name, path, tuple, whole } from '../testing/checks';

export default {
  /** The levels of a player's god of wealth, fifty to a stage. */
  CfgCs: {
    ID: whole(1),
    Level: whole(1),
    Stage: whole(1, 7),
    /** What it takes to leave the level. */
    Exp: whole(1),
    Name: name,
    /** Of the god's skeleton. */
    Animation: path(/^Caishen_0[1-3]$/),
    /** Gold that he gathers in a minute, how much he can hold, and what he brings in a day. */
    GoldPermin: whole(1),
    GoldLimit: whole(1),
    TotalGold: whole(1),
    /** Minutes in a day. */
    TotalTime: whole(1, 1440),
    ExtraMultiple: whole(),
    ExtraAddition: whole(),
    LevelAward: tuple([itemCount, itemCount]),
  },
  /** What his funds pay when he reaches a level. */
  CfgCsjj: {
    ID: whole(1),
    Level: whole(5),
    /** The fund: one for each stage. */
    Type: whole(1, 7),
    /** To buyers of the ordinary track, and of the deluxe one. */
    LowAward: itemCount,
    HighAward: itemCount,
  },
} satisfies Columns;
