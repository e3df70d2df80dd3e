import { type Check, type Columns, list, tuple, whole } from '../testing/checks';

const part: Check<number> = (value) => (typeof value === 'number' && value > 0 && value < 1 ? undefined : 'no part');

export default {
  /** Lucky bags, a row for each level of rooms. */
  Cfgyqfd: {
    RoomID: whole(1, 4),
    /** Codes that a full bar gives. */
    Lottery: whole(),
    /** From the grand prize to the least: how many win it, and their part of the period's coupons. */
    Award: list(tuple([whole(1), part]), 4, 4),
  },
} satisfies Columns;
