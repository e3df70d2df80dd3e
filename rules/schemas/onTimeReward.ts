import { type Columns, item, whole } from '../testing/checks';

const gold = whole(1);

export default {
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
} satisfies Columns;
