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
/** Its fields are as its page wants them. */
const tier = {
  Value: optional(whole(1)),
  Award: optional(awards),
  Award1: optional(awards),
  Award2: optional(awards),
  Award3: optional(awards),
  /** What it is called, or the goods that it is. */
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
/** Members that aren't ladders. */
const others: Readonly<Record<string, Record<string, Check>>> = {
  LuckPrice: { Id: whole(1), Price: whole(1), MPrice: text, IPrice: text, PriceCoins: whole(1) },
  LuckAddition: { Id: whole(1), Addition: whole(1), pain: whole(0, 2), label: whole(0, 1) },
  Frequency: { Price: optional(whole(1)), Number: optional(whole(1)), Locking: optional(whole(1)) },
};

/** A record whose members are ladders. */
const ladders: Check<string> = (value) => {
  const all = Object.entries(JSON.parse(String(value)) as Record<string, object[]>);
  return all.flatMap(([name, rows]) => rows.flatMap((row) => faultsOf(row, others[name] ?? tier)))[0];
};

export default {
  /** What activities pay for each step, as texts that their pages read. */
  CfgActivity: { ID: whole(1), Award: ladders },
  /** Dishes by their two ingredients: what they are worth, and the gold for a spatula. */
  CfgFoodMatch: { ID: whole(), Lfood: whole(1, 5), Rfood: whole(1, 5), Times: whole(1), Award: whole(1), Food_Name: name },
  /** The day's tasks of the season's event, by its page's tabs. `SubType`: the item, the price or the worth that it asks for. */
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
  /** What raffle tickets win. Type 2: a cannon for so many days. */
  CfgLotteryDraw: { ID: whole(1), Type: whole(1, 2), Award: list(tuple([item, whole(1)]), 1) },
} satisfies Columns;
