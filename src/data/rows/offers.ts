import type { Jump, TextKey } from './common';

/** An item in an offer: its count may be a text, or the key of one. Expiry in seconds. */
export type OfferItem = [id: number, count: number | TextKey, amount?: number, mark?: number];

/** Something for money. */
export interface OfferRow {
  /** Its goods id, which also finds its price in `CfgQuickRecharge`. */
  id: number;
  /** The family of offers. */
  type: number;
  /** 0 for every client, else a client's OS code. */
  OS: number;
  /** Tenths of a yuan; for vouchers whole ones. */
  pay_money: number;
  gift_title_res: TextKey;
  gift_desc1: TextKey;
  gift_desc2: TextKey;
  gift_desc3: TextKey;
  gift_sel: TextKey;
  prize: OfferItem[];
  /** Offers of which one must have been bought before. */
  topping: number[];
  /** Cannon that comes with it, 0 for none. */
  skin: number;
  /** Reinforced stones that come on top. */
  add_prize_qh: number;
  /** In the shop: its picture in `res/ui/goods`, 1 for a ribbon, and the bonus that it is praised with, in per cent. */
  Picture?: string;
  Tag?: number;
  Add?: number;
  /** A tag on its card: its colour and text key. */
  Sign?: readonly [colour: number, text: TextKey];
}

/** What goods cost. */
export interface PriceRow {
  ID: number;
  /** Tenths of a yuan; 0 is free. */
  Pay: number;
  /** In dollars and rupiah, as shown. */
  Mpay: string;
  IPay: string;
  /** 1: may be paid now, on the web and in the store of a phone's maker. */
  Open: number;
  AppleOpen: number;
  Desc: TextKey;
}

/** A VIP level, from 1 on. */
export interface VipRow {
  vipLevel: number;
  /** What must have been paid in all, in yuan. */
  Recharge: number;
  Desc: TextKey;
  NextVipDesc: TextKey;
  prize: OfferItem[];
  Pao: number;
  taskTips: TextKey;
  WeekTask: TextKey;
  /** Percent added to the lucky money. */
  LuckyAdd: number;
}

/** What friends who invite each other earn. */
export interface InvitationRow {
  ID: number;
  /** 4 growth of the invited, 5 growth of a friend, 98 daily share, 99 entering the code. */
  Type: number;
  SubType: number;
  TaskType: number;
  BtnName: TextKey;
  /** How much is to be done: also the {a} of its text. */
  Value: number;
  Desc: TextKey;
  /** Expiry in seconds. */
  Award: [id: number, count: number, expire: number][];
  GoID: Jump | [];
}
