import { type Columns, item, itemCount, list, name, tuple, whole } from '../testing/checks';

/** `seconds`: for how long it lasts, 0 for good. */
const award = tuple([item, whole(1), whole()], 2);

export default {
  /** The voyage's days, by weeks; where `Category` is 0, what so many days signed in bring. `SignVip`: who can make up for a missed day. */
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
  /** The voyage's pigs by VIP levels. `LoadNum`: the least that one is smashed for; then a day's most, in all and by fishing, time and payments. */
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
  /** Deeds in three lists. */
  cfgbycj: {
    Id: whole(1),
    Name: name,
    AchieveType: whole(1, 3),
    AchieveDes: name,
    TotalVal: whole(1),
    AchievePoint: whole(1),
    Award: itemCount,
  },
  /** Levels of deeds, by the points from the one before; the last row sums them up. */
  cfgcjdj: {
    Id: whole(1),
    AchieveLevel: whole(0, 50),
    AchievePoint: whole(),
    AchieveAward1: list(award, 1),
    AchieveAward2: list(award, 1),
  },
  /** What can be drawn for points, and from which VIP level on. `Cost`: draws and their price. */
  cfgcjsd: { ID: whole(1), NeedVip: whole(0, 12), ItemContent: itemCount, Cost: list(tuple([whole(1), whole(1)]), 2, 2) },
} satisfies Columns;
