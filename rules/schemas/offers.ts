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

/** What a fund brings once the player's cannon has reached a multiple; the first step comes with the purchase. */
export interface FundStep {
  readonly ID: number;
  readonly GetCannon: number;
  /** The last number: seconds for which it lasts, 0 for what stays. */
  readonly Award: readonly (readonly [id: number, count: number, seconds: number])[];
}

const step = record({ ID: whole(1), GetCannon: whole(), Award: list(tuple([item, whole(1), whole()]), 1, 2) });

export default {
  /** Something for money. */
  CfgPreferential: {
    /** Its goods id, which also finds its price in `CfgQuickRecharge`. */
    id: rowOf('CfgQuickRecharge'),
    type: named(OfferFamily),
    /** 0 for every client, else a client's OS code. */
    OS: whole(0, 2),
    /** Tenths of a yuan; for vouchers whole ones. */
    pay_money: whole(),
    gift_title_res: name,
    gift_desc1: text,
    gift_desc2: text,
    gift_desc3: text,
    gift_sel: text,
    // A pass brings nothing by itself.
    prize: either(offerItems, none),
    /** Offers of which one must have been bought before. */
    topping: list(rowOf('CfgPreferential')),
    /** Cannon that comes with it, 0 for none. */
    skin: either(whole(0, 0), look),
    /** Reinforced stones that come on top. */
    add_prize_qh: whole(),
    /** In the shop: its picture in `res/ui/goods`, 1 for a ribbon, and the bonus that it is praised with, in per cent. */
    Picture: optional(path(/^(gold_[1-7]|stone_[1-5])$/)),
    Tag: optional(flag),
    Add: optional(whole()),
    /** A tag on its card: its colour and text key. */
    Sign: optional(tuple([whole(1, 4), name])),
  },
  /** What goods cost. */
  CfgQuickRecharge: {
    ID: whole(1),
    /** Tenths of a yuan; 0 is free. */
    Pay: whole(),
    /** In dollars and rupiah, as shown. */
    Mpay: path(/^\d+\.\d\d$/),
    IPay: path(/^\d+K$/),
    /** 1: may be paid now, on the web and in the store of a phone's maker. */
    Open: flag,
    AppleOpen: flag,
    Desc: name,
  },
  /** Packs that go on paying as the player's cannon grows. `ID`: their goods. */
  CfgGrowthfund: {
    ID: whole(7055, 7059),
    Name: name,
    Award: record({ AwardInfo: list(step, 2) }) as Check<{ readonly AwardInfo: readonly FundStep[] }>,
  },
  /** Gold for players who can't pay a shot any more, by room and multiple. The first row that fits is offered. */
  cfgloseout: {
    id: whole(1),
    /** Clients that it is offered to: 0 and 1 are this one. */
    OS: whole(0, 2),
    gamename: path(/^(by|cpl|match|mouse|temple)$/),
    level: whole(1, 4),
    cannonrange: tuple([whole(1), whole(1)]),
    payID: rowOf('CfgQuickRecharge'),
    /** In tenths of a yuan. */
    price: whole(1),
    score: whole(1),
  },
} satisfies Columns;
