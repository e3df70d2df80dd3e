import { type Check, type Columns, either, item, itemCount, itemCounts, list, name, record, whole } from '../testing/checks';

/** JSON within the cell. */
const json =
  (check: Check): Check<string> =>
  (value) => {
    try {
      return check(JSON.parse(String(value)));
    } catch {
      return 'no JSON';
    }
  };
const month = record({ Month: list(record({ ID: whole(1, 30), Award: itemCount, Describe: name }), 30, 30) });
const vip = list(record({ VIP: whole(0, 12), TImes: whole(1) }), 13, 13);

const gold = whole(1);

export default {
  /** The month's sign-in: what its days bring, the text that names its gifts, and what VIP levels multiply by. */
  CfgMonth_Signin: { ID: whole(1, 3), Award: either(json(month), name, json(vip)) },
  /** Seven rewards of a player's first days, each for a condition. */
  CfgSvnDayReward: {
    title: name,
    /** 1: a day has passed; 2: the cannon's highest multiple; 3: the level; 4: money paid. */
    type: whole(1, 4),
    count: whole(),
    des: name,
    Quantity: itemCounts,
  },
  /** Gold for who comes at noon or in the evening, by the cannon's highest multiple and the VIP level. */
  CfgOntimeReward: {
    Id: whole(1),
    ItemId: item,
    Multiple: whole(10),
    Vip0: gold,
    Vip1: gold,
    Vip2: gold,
    Vip3: gold,
    Vip4: gold,
    Vip5: gold,
    Vip6: gold,
    Vip7: gold,
    Vip8: gold,
    Vip9: gold,
    Vip10: gold,
    Vip11: gold,
    Vip12: gold,
    Vip13: gold,
    Vip14: gold,
    Vip15: gold,
  },
  /** What the day's time in rooms brings. */
  CfgOnlinereward: {
    id: whole(1),
    itemid: item,
    num: whole(1),
    /** Seconds. */
    time: whole(1),
  },
  /** The highest multiple adds so many per cent. */
  CfgOnlinereward1: { id: whole(1), multiple: whole(10), rewardadd: whole() },
} satisfies Columns;
