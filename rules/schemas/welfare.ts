import { type Check, type Columns, either, item, itemCount, itemCounts, list, name, record, whole } from '../testing/checks';

/** Checks a cell that contains JSON. */
const json =
  (check: Check): Check<string> =>
  (value) => {
    try {
      return check(JSON.parse(String(value)));
    } catch {
      return "isn't valid JSON";
    }
  };
const month = record({ Month: list(record({ ID: whole(1, 30), Award: itemCount, Describe: name }), 30, 30) });
const vip = list(record({ VIP: whole(0, 12), TImes: whole(1) }), 13, 13);

const gold = whole(1);

export default {
  /** The month's sign-in, in three rows: the awards, the key of the text about its gifts, and by how much VIP levels multiply them. */
  CfgMonth_Signin: { ID: whole(1, 3), Award: either(json(month), name, json(vip)) },
  /** Seven rewards for a player's first days. Each has a condition. */
  CfgSvnDayReward: {
    title: name,
    /** The condition. 1: a day has passed. 2: the highest cannon multiple. 3: the level. 4: the money that was paid. */
    type: whole(1, 4),
    count: whole(),
    des: name,
    Quantity: itemCounts,
  },
  /** Gold for players who come at noon or in the evening. It depends on their highest cannon multiple and their VIP level. */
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
  /** The rewards for the time that a player spends in rooms each day. */
  CfgOnlinereward: {
    id: whole(1),
    itemid: item,
    num: whole(1),
    /** The time, in seconds. */
    time: whole(1),
  },
  /** By how many percent the highest cannon multiple raises these rewards. */
  CfgOnlinereward1: { id: whole(1), multiple: whole(10), rewardadd: whole() },
} satisfies Columns;
