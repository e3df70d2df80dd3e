import { OfferFamily } from '../OfferFamily';
import {
  type Check,
  type Columns,
  either,
  flag,
  item,
  list,
  look,
  name,
  named,
  none,
  offerItems,
  optional,
  path,
  record,
  rowOf,
  text,
  tuple,
  whole,
} from '../testing/checks';

/** A step of a fund: what the player gets when their cannon has reached a multiple. The first step comes with the purchase. */
export interface FundStep {
  readonly ID: number;
  readonly GetCannon: number;
  /** An item, how many of it, and after how many seconds it expires, with 0 for never. */
  readonly Award: readonly (readonly [id: number, count: number, seconds: number])[];
}

const step = record({ ID: whole(1), GetCannon: whole(), Award: list(tuple([item, whole(1), whole()]), 1, 2) });

export default {
  /** An offer that is sold for money. */
  CfgPreferential: {
    /** The number of the goods. It also finds the price in `CfgQuickRecharge`. */
    id: rowOf('CfgQuickRecharge'),
    type: named(OfferFamily),
    /** 0 for every client, or the operating system's number of a certain client. */
    OS: whole(0, 2),
    /** The price in tenths of a yuan. For vouchers it is in yuan. */
    pay_money: whole(),
    gift_title_res: name,
    /**
     * The meaning of the next four depends on the family. `Ladder`: `gift_desc3` is the multiple that the pack unlocks. `Vip`: `gift_sel`
     * is the VIP level, and `gift_desc1` the key of the earlier price. `YearCut`: `gift_sel` is the number of goods that cost the earlier
     * price. `Crits`: `gift_desc3` is the gold, and `gift_desc2` the greatest number by which it may be multiplied. In most other
     * families, `gift_desc1` or `gift_desc2` is the key of a description.
     */
    gift_desc1: text,
    gift_desc2: text,
    gift_desc3: text,
    gift_sel: text,
    // The list is empty for a pass, which contains no items.
    prize: either(offerItems, none),
    /** Offers that unlock this one: the player must have bought at least one of them. */
    topping: list(rowOf('CfgPreferential')),
    /** A cannon that comes with the offer, or 0 for none. */
    skin: either(whole(0, 0), look),
    /** How many reinforced stones come in addition. */
    add_prize_qh: whole(),
    /** For the shop: a picture in `res/ui/goods`, 1 for a ribbon, and the bonus that is advertised, in percent. */
    Picture: optional(path(/^(gold_[1-7]|stone_[1-5])$/)),
    Tag: optional(flag),
    Add: optional(whole()),
    /** A tag on the offer's card: its colour and its text key. */
    Sign: optional(tuple([whole(1, 4), name])),
  },
  /** The prices of all goods. */
  CfgQuickRecharge: {
    ID: whole(1),
    /** The price in tenths of a yuan, with 0 for free goods. */
    Pay: whole(),
    /** The prices in dollars and in rupiah, as texts. */
    Mpay: path(/^\d+\.\d\d$/),
    IPay: path(/^\d+K$/),
    /** 1: can be bought now, on the web (`Open`) and in the app store of the phone's maker (`AppleOpen`). */
    Open: flag,
    AppleOpen: flag,
    Desc: name,
  },
  /** Packs that pay again and again while the player's cannon grows. `ID` is the number of the goods. */
  CfgGrowthfund: {
    ID: whole(7055, 7059),
    Name: name,
    Award: record({ AwardInfo: list(step, 2) }) as Check<{ readonly AwardInfo: readonly FundStep[] }>,
  },
  /** Gold for players who can't pay for a shot any more, by room and cannon multiple. The first row that fits is offered. */
  cfgloseout: {
    id: whole(1),
    /** The clients that offer it. 0 and 1 stand for this one. */
    OS: whole(0, 2),
    gamename: path(/^(by|cpl|match|mouse|temple)$/),
    level: whole(1, 4),
    cannonrange: tuple([whole(1), whole(1)]),
    payID: rowOf('CfgQuickRecharge'),
    /** The price in tenths of a yuan. */
    price: whole(1),
    score: whole(1),
  },
} satisfies Columns;
