import { type Columns, flag, path, rowOf, tuple, whole } from '../testing/checks';

export default {
  /** Gold (type 1) and diamonds (type 2) for sale. */
  CfgShopInfo: {
    Key: whole(1),
    ID: rowOf('CfgQuickRecharge'),
    Type: whole(1, 2),
    Show: flag,
    /** 1: it stands first, with a ribbon. */
    Tag: flag,
    /** A picture in `res/ui/goods`. */
    PriceIcon: path(/^(gold|diamond)_\d$/),
    /** What comes on top, in per cent. */
    Add: whole(),
    /** Gold (0) or diamonds (1), and how much without that. */
    FirstGet: tuple([whole(0, 1), whole(1)]),
  },
} satisfies Columns;
