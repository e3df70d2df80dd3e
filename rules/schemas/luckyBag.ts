import { type Check, type Columns, list, tuple, whole } from '../testing/checks';

const part: Check<number> = (value) => (typeof value === 'number' && value > 0 && value < 1 ? undefined : "isn't a part between 0 and 1");

export default {
  /** The lucky bags, with one row for each level of rooms. */
  Cfgyqfd: {
    RoomID: whole(1, 4),
    /** How many codes a player gets for a full bar. */
    Lottery: whole(),
    /** From the grand prize to the smallest one: how many players win it, and which part of the period's coupons they share. */
    Award: list(tuple([whole(1), part]), 4, 4),
  },
} satisfies Columns;
