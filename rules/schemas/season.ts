import { seasonCounts } from '../season';
import { type Columns, item, list, name, oneOf, tuple, whole } from '../testing/checks';

/** `seconds`: for how long it lasts, 0 for good. `light`: how it shines while it can be claimed. */
const awards = list(tuple([item, whole(1), whole(), whole(0, 4)]), 0, 6);

export default {
  /**
   * What the season's levels bring, free of charge and with a pass. `Type` is the season and `Lv` the level. Where `Type` is 0,
   * `Award1` sums up the season of the number `Lv`, and where it is -1 what a pass adds to it.
   */
  CfgWarOrderreward: { ID: whole(1), Type: whole(-1, 7), Lv: whole(1, 100), Award1: awards, Award2: awards },
  /** What is to be done in a season. `WeekType`: its week, 7 for beginners, 8 for the whole season. */
  CfgWarChallenge: {
    ID: whole(1),
    Type: whole(1, 2),
    WeekType: whole(1, 8),
    /** 99: the one for its whole group. */
    ProgressType: whole(0, 99),
    Desc: name,
    /** `challenges`: how many of its group are met. */
    counts: oneOf('challenges', 'days', ...seasonCounts),
    Value: whole(1),
    AwardExperience: awards,
  },
  /** What the season's store has. `Times`: how often in a season, `Grade`: from which level on, `Price`: in its points. */
  CfgWarExchange: { ID: whole(1), Times: whole(1), Grade: whole(1, 100), Price: whole(1), Goods: tuple([item, whole(1), whole()]) },
} satisfies Columns;
