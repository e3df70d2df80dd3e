import { type Columns, itemCount, name, path, tuple, whole } from '../testing/checks';

export default {
  /** The levels of a player's god of wealth, in stages of fifty. */
  CfgCs: {
    ID: whole(1),
    Level: whole(1),
    Stage: whole(1, 7),
    /** The experience that leads to the next level. */
    Exp: whole(1),
    Name: name,
    /** The animation of the god's skeleton. */
    Animation: path(/^Caishen_0[1-3]$/),
    /** How much gold he collects in a minute, how much he can hold, and how much he brings in a day. */
    GoldPermin: whole(1),
    GoldLimit: whole(1),
    TotalGold: whole(1),
    /** For how many minutes he works each day. */
    TotalTime: whole(1, 1440),
    ExtraMultiple: whole(),
    ExtraAddition: whole(),
    LevelAward: tuple([itemCount, itemCount]),
  },
  /** What the god of wealth's funds pay when he reaches a level. */
  CfgCsjj: {
    ID: whole(1),
    Level: whole(5),
    /** The number of the fund. There is one for each stage. */
    Type: whole(1, 7),
    /** For players with the ordinary track, and for those with the deluxe one. */
    LowAward: itemCount,
    HighAward: itemCount,
  },
} satisfies Columns;
