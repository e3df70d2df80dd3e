import { type Columns, flag, itemCount, key, optional, path, rowOf, whole } from '../testing/checks';

export default {
  /** Gold (type 1), diamonds (2), a prop (3), cannons (4) and wings (5) for sale. */
  CfgShopInfo: {
    Key: whole(1),
    ID: rowOf('CfgQuickRecharge'),
    Type: whole(1, 5),
    Show: flag,
    /** 1: it stands first, with a ribbon. */
    Tag: flag,
    /** A picture in `res/ui/goods`, for gold and diamonds. */
    PriceIcon: optional(path(/^(gold|diamond)_\d$/)),
    /** What comes on top, in per cent. */
    Add: whole(),
    /** What it is, and how much without that. */
    FirstGet: itemCount,
    /** For cannons and wings in yuan, for good and for seven days; -1 when it isn't sold so. */
    Price: optional(whole(-1)),
    Price2: optional(whole(-1)),
    /** 0 for every client, else a client's OS code. */
    OS: optional(whole(0, 2)),
    /** What is said in place of a price. */
    Title2: optional(key),
    /** Power stones that come on top. */
    add_prize_qh: optional(whole()),
  },
  /** What adds to gold that is bought, in per cent: a VIP level (type 1) or a pair of wings (type 2). */
  CfgAddtip: { ID: whole(1), Type: whole(1, 2), Value: whole(), Time: whole(), Addnum: whole(0, 100) },
} satisfies Columns;
