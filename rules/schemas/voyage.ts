import { type Columns, item, itemCount, list, name, tuple, whole } from '../testing/checks';

/** An item, how many of it, and after how many seconds it expires, with 0 for never. */
const award = tuple([item, whole(1), whole()], 2);

export default {
  /**
   * The voyage's days, by weeks. If `Category` is 0, the row has the awards for signing in on several days. `SignVip` is the VIP level that
   * may make up for a missed day.
   */
  cfgqhdk: {
    Id: whole(1),
    Category: whole(0, 4),
    Days: whole(0, 9),
    TotalDays: whole(0, 30),
    CanCondition: whole(),
    VipCondition: whole(0, 12),
    SignVip: whole(0, 12),
    Award: list(award, 1),
  },
  /**
   * The voyage's piggy banks, by VIP levels. `LoadNum` is how much one must contain to be smashed. The numbers below are the most that it
   * can get in a day: in total, by fishing, by playing time, and by payments.
   */
  cfgzcjb: {
    Id: whole(1),
    Name: name,
    NeedVip: whole(0, 12),
    LoadNum: whole(1),
    TotalNum: whole(1),
    CanNum: whole(1),
    OnlNum: whole(1),
    MoneyNum: whole(1),
  },
  /** Achievements, in three lists. */
  cfgbycj: {
    Id: whole(1),
    Name: name,
    AchieveType: whole(1, 3),
    AchieveDes: name,
    TotalVal: whole(1),
    AchievePoint: whole(1),
    Award: itemCount,
  },
  /** The levels of the achievements, and the points from the previous level to each. The last row sums them up. */
  cfgcjdj: {
    Id: whole(1),
    AchieveLevel: whole(0, 50),
    AchievePoint: whole(),
    AchieveAward1: list(award, 1),
    AchieveAward2: list(award, 1),
  },
  /** What players can draw for points, and the VIP level that they need. `Cost` is the number of draws and their price. */
  cfgcjsd: { ID: whole(1), NeedVip: whole(0, 12), ItemContent: itemCount, Cost: list(tuple([whole(1), whole(1)]), 2, 2) },
} satisfies Columns;
