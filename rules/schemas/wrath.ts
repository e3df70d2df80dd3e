import { type Check, type Columns, item, list, tuple, whole } from '../testing/checks';

const band: Check<string> = (value) => (/^\d+(-\d+)?$/.test(String(value)) ? undefined : "isn't a place or a range of places");

export default {
  /** The awards of the rankings for the sea king's wrath. */
  Cfgzyrand: {
    ID: whole(1),
    /** The places that win this award, for example "4-5" or "4". */
    Rank: band,
    /** 1: the ranking of a day. 2: the ranking of a week. */
    ThemeType: whole(1, 2),
    /** The level of the rooms to which the ranking belongs. */
    RoomTypeId: whole(1, 4),
    /** How many points a player needs at least. */
    NeedPoint: whole(1),
    /** Items, how many of each, and after how many seconds they expire. */
    Award: list(tuple([item, whole(1), whole()]), 1, 2),
  },
} satisfies Columns;
