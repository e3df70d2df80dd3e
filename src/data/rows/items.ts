import type { ItemCount, Jump, TextKey } from './common';

/** An item: 0 gold, 1 diamonds, 2 lottery tickets, 3 vouchers, 4 redeem tokens, 5 the season's currency; props from 10000. */
export interface ItemRow {
  ID: number;
  Name: TextKey;
  Description: TextKey;
  /** Its category. */
  TypeTitle: TextKey;
  /** Stands in an award in place of a count of 0. */
  Title: TextKey;
  /** 5 exchanged for phone credit, 6 used, 8 a head picture, 10 a box to open. */
  ItemType: number;
  /** The lowest VIP level that may give it away; -1 when nobody may. */
  GiveVip: number;
  /** 1: more can be bought. */
  Buy: number;
  /** Diamonds for one. */
  BuyPrice: number;
  /** 1: can be sold. */
  Sell: number;
  /** Gold for one. */
  SellPrice: number;
  /** The lowest VIP level that may sell it, and that may call with it in a room. */
  VipLevel: number;
  /** The recipe that makes it; 0 for none. 1 only offers a look at it. */
  Compose: number;
  /** 1: listed in the bag, in this order. */
  Isvisible: number;
  Order: number;
}

/** A cannon's or wing's look. */
export interface CannonRow {
  ID: number;
  /** Cannons from 10201, wings from 10302, the cannon that comes with a VIP level at 90000 + level. */
  ItemId: number;
  /** 0 cannon, 1 wing. */
  CannonType: number;
  /** The level that a VIP cannon comes with. */
  VIP: number;
  Name: TextKey;
  Desc: TextKey;
  ItemDesc: TextKey;
  ShopDesc: TextKey;
  AbilityDesc: TextKey;
  /** 1 to 3. */
  Quality: number;
  Order: number;
  /** The skeleton. Its still picture lies at the same path below "res/img". */
  Icon: string;
  AniPath: string;
  /** How fast the skeleton plays. */
  AniTime: number;
  /** Of the still picture in lists. */
  Scale: number;
  /** Frame of the bullet. */
  Bullet: string;
  BulletSound: string;
  /** Width and height of the bullet's hit box. */
  BulletRect: number[];
  /** First and last frame of the net. */
  NetFrame: number[];
  /** Where those frames lie. */
  NetAtlas: string;
  /** Skeleton that takes the place of the usual turntable; "" for none. */
  turntableAni: string;
  /** How it is come by, and where a tap on that leads. */
  GetType: TextKey;
  Get: Jump | [];
  ShopPrice: number;
  /** Where "obtain" leads in a room: 1 the VIP window, 2 the shop, 3 only a text, `JumpPrompt`. */
  JumpType: number;
  JumpPrompt: TextKey;
  /** Written by `CannonData`: the player owns it, until that second on the server's clock (0 or absent: for ever). */
  isHave?: boolean;
  Expire?: number;
}

/** What one item is made of. */
export interface ComposeRow {
  make_id: number;
  tool_id: number;
  stuff_id: ItemCount[];
  stuff_desc: TextKey;
}

/** A step of the cannon's multiple. */
export interface UnlockRow {
  ID: number;
  multiple: number;
  /** Reinforced stones that it takes. */
  Diomends: number;
  /** Gold that it brings. */
  score: number;
}

/** A step of the time temple's multiple, and what the next one costs. */
export interface TempleRow {
  Times: number;
  RedCoral: number;
  Amethyst: number;
  Carbite: number;
  Emerald: number;
  Outdated: number;
  Diomends: number;
}
