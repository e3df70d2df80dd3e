import { OfferFamily } from '../OfferFamily';
import {
  type Columns,
  either,
  flag,
  item,
  jump,
  list,
  look,
  name,
  named,
  none,
  offerItems,
  oneOf,
  optional,
  path,
  rowOf,
  text,
  tuple,
  whole,
} from '../testing/checks';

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
  /** A VIP level, from 1 on. */
  CfgVipPower: {
    vipLevel: whole(1, 12),
    /** What must have been paid in all, in yuan. */
    Recharge: whole(1),
    Desc: name,
    NextVipDesc: name,
    prize: offerItems,
    Pao: whole(10001, 10012),
    taskTips: name,
    WeekTask: name,
    /** Percent added to the lucky money. */
    LuckyAdd: whole(0, 100),
  },
  /** What friends who invite each other earn. */
  CfgInvitationTask: {
    ID: whole(1),
    /** 4 growth of the invited, 5 growth of a friend, 98 daily share, 99 entering the code. */
    Type: either(whole(4, 5), whole(98, 99)),
    SubType: whole(),
    TaskType: whole(),
    BtnName: text,
    /** How much is to be done: also the {a} of its text. */
    Value: whole(1),
    Desc: name,
    /** `nothing`: an invitation or its code, which pays at once. */
    counts: oneOf(
      'nothing',
      'fish',
      'bonus',
      'bosses',
      'swordfish',
      'shark',
      'ray',
      'crocodile',
      'dragonfish',
      'star',
      'phoenix',
      'shots',
      'multiple',
      'vip',
      'lock',
      'freeze',
      'rage',
      'bomb',
      'sign',
      'tasks',
    ),
    /** Expiry in seconds. */
    Award: list(tuple([item, whole(1), whole()]), 1, 1),
    GoID: jump,
  },
} satisfies Columns;
