import { type Columns, flag, itemCount, key, optional, path, rowOf, whole } from '../testing/checks';

export default {
  /** The goods of the mall. Type 1 is gold, 2 diamonds, 3 a prop, 4 cannons, and 5 wings. */
  CfgShopInfo: {
    Key: whole(1),
    ID: rowOf('CfgQuickRecharge'),
    Type: whole(1, 5),
    Show: flag,
    /** 1: the goods come first, and have a ribbon. */
    Tag: flag,
    /** A picture in `res/ui/goods`, for gold and diamonds. */
    PriceIcon: optional(path(/^(gold|diamond)_\d$/)),
    /** How much is added to the goods, in percent. */
    Add: whole(),
    /** The item, and how many of it without that addition. */
    FirstGet: itemCount,
    /** For cannons and wings: the price in yuan for good, and for seven days. It is -1 if they aren't sold that way. */
    Price: optional(whole(-1)),
    Price2: optional(whole(-1)),
    /** 0 for every client, or the operating system's number of a certain client. */
    OS: optional(whole(0, 2)),
    /** The key of a text that replaces the price. */
    Title2: optional(key),
    /** How many power stones come in addition. */
    add_prize_qh: optional(whole()),
  },
  /** By how many percent a VIP level (type 1) or a pair of wings (type 2) raises gold that is bought. */
  CfgAddtip: { ID: whole(1), Type: whole(1, 2), Value: whole(), Time: whole(), Addnum: whole(0, 100) },
} satisfies Columns;
