import { seasonCounts } from '../season';
import { type Columns, item, list, name, oneOf, tuple, whole } from '../testing/checks';

/** An item, how many of it, after how many seconds it expires (0 for never), and how it shines while it can be claimed. */
const awards = list(tuple([item, whole(1), whole(), whole(0, 4)]), 0, 6);

export default {
  /**
   * The awards for the season's levels: `Award1` for all players, `Award2` for those with a pass. `Type` is the season, and `Lv` the level.
   * If `Type` is 0 or -1, `Lv` is the season: then `Award1` sums up what its levels bring (0), or what a pass adds to that (-1).
   */
  CfgWarOrderreward: { ID: whole(1), Type: whole(-1, 7), Lv: whole(1, 100), Award1: awards, Award2: awards },
  /** The season's challenges. `WeekType` is the week, 7 for beginners, or 8 for the whole season. */
  CfgWarChallenge: {
    ID: whole(1),
    Type: whole(1, 2),
    WeekType: whole(1, 8),
    /** 99: the challenge to complete the whole group. */
    ProgressType: whole(0, 99),
    Desc: name,
    /** What is counted. `challenges` is the number of completed challenges in the group. */
    counts: oneOf('challenges', 'days', ...seasonCounts),
    Value: whole(1),
    AwardExperience: awards,
  },
  /**
   * What the season's store sells. `Times` is how often a player can buy it in a season, `Grade` the level that they need, and `Price` the
   * price in the season's points.
   */
  CfgWarExchange: { ID: whole(1), Times: whole(1), Grade: whole(1, 100), Price: whole(1), Goods: tuple([item, whole(1), whole()]) },
} satisfies Columns;
