import { type Check, type Columns, item, list, tuple, whole } from '../testing/checks';

const band: Check<string> = (value) => (/^\d+(-\d+)?$/.test(String(value)) ? undefined : 'no places');

export default {
  /** What the best with the sea king's wrath win. */
  Cfgzyrand: {
    ID: whole(1),
    /** Places that win the same: "4-5", or "4". */
    Rank: band,
    /** 1 for a day's ranking, 2 for a week's. */
    ThemeType: whole(1, 2),
    /** The level of its rooms. */
    RoomTypeId: whole(1, 4),
    /** Points that it takes at least. */
    NeedPoint: whole(1),
    /** Items, how many, and for how many seconds. */
    Award: list(tuple([item, whole(1), whole()]), 1, 2),
  },
} satisfies Columns;
