import { type Columns, itemCount, jump, name, optional, whole } from '../testing/checks';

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
} satisfies Columns;
