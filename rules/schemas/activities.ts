import { seasonCounts } from '../season';
import {
  type Check,
  type Columns,
  either,
  faultsOf,
  item,
  itemCounts,
  list,
  name,
  oneOf,
  optional,
  rowOf,
  text,
  tuple,
  whole,
} from '../testing/checks';

const awards = list(tuple([item, whole(1), whole(), whole(0, 3)], 2), 1);
/** A step. Which of the fields it has depends on the activity's page. */
const tier = {
  Value: optional(whole(1)),
  Award: optional(awards),
  Award1: optional(awards),
  Award2: optional(awards),
  Award3: optional(awards),
  /** The key of the step's name, or the number of the goods. */
  AwardName: optional(either(name, rowOf('CfgQuickRecharge'))),
  AwardStp: optional(name),
  RewardID: optional(whole(1)),
  Item: optional(itemCounts),
  TeHuiGoodsID: optional(whole(1)),
  count: optional(whole(1)),
  Id: optional(whole(1)),
  type: optional(whole(1, 2)),
  NeedVip: optional(whole(0, 12)),
  NeedCannon: optional(whole()),
};
/** Lists whose rows aren't steps. */
const others: Readonly<Record<string, Record<string, Check>>> = {
  LuckPrice: { Id: whole(1), Price: whole(1), MPrice: text, IPrice: text, PriceCoins: whole(1) },
  LuckAddition: { Id: whole(1), Addition: whole(1), pain: whole(0, 2), label: whole(0, 1) },
  Frequency: { Price: optional(whole(1)), Number: optional(whole(1)), Locking: optional(whole(1)) },
};

/** A record that contains lists of steps. */
const ladders: Check<string> = (value) => {
  const all = Object.entries(JSON.parse(String(value)) as Record<string, object[]>);
  return all.flatMap(([name, rows]) => rows.flatMap((row) => faultsOf(row, others[name] ?? tier)))[0];
};

export default {
  /** The awards of the activities, as texts that their pages parse. */
  CfgActivity: { ID: whole(1), Award: ladders },
  /** The dishes, each made of two ingredients: the number that is shown on the dish, and the gold for each spatula. */
  CfgFoodMatch: { ID: whole(), Lfood: whole(1, 5), Rfood: whole(1, 5), Times: whole(1), Award: whole(1), Food_Name: name },
  /** The daily tasks of the season's event, by the tabs of its page. `SubType` is the item, the price or the value that a task demands. */
  SummerDay: {
    ID: whole(1),
    Type: whole(1, 5),
    SubType: whole(),
    TabName: name,
    Desc: name,
    counts: oneOf('login', 'quests', 'paid', 'packs', 'pack', 'item', 'worth', ...seasonCounts),
    Value: whole(1),
    AwardShow: list(tuple([item, whole(1)]), 1),
  },
  /** The prizes for raffle tickets. Type 2 is a cannon that lasts for some days. */
  CfgLotteryDraw: { ID: whole(1), Type: whole(1, 2), Award: list(tuple([item, whole(1)]), 1) },
} satisfies Columns;
