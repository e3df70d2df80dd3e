import { type Columns, item, whole } from '../testing/checks';

export default {
  /** What the day's time in rooms brings. */
  CfgOnlinereward: {
    id: whole(1),
    itemid: item,
    num: whole(1),
    /** Seconds. */
    time: whole(1),
  },
  /** The highest multiple adds so many per cent. */
  CfgOnlinereward1: { id: whole(1), multiple: whole(10), rewardadd: whole() },
} satisfies Columns;
