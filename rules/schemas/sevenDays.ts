import { type Columns, itemCounts, name, whole } from '../testing/checks';

export default {
  /** Seven rewards of a player's first days, each for a condition. */
  CfgSvnDayReward: {
    title: name,
    /** 1: a day has passed; 2: the cannon's highest multiple; 3: the level; 4: money paid. */
    type: whole(1, 4),
    count: whole(),
    des: name,
    Quantity: itemCounts,
  },
} satisfies Columns;
