import {
  type Columns,
  either,
  flag,
  item,
  itemCounts,
  jump,
  key,
  name,
  none,
  path,
  rowOf,
  size,
  skeleton,
  text,
  tuple,
  whole,
} from '../testing/checks';

const unlock = { ID: whole(1), multiple: whole(10), Diomends: whole(1), score: whole() };

export default {
  /** An item: 0 gold, 1 diamonds, 2 lottery tickets, 3 vouchers, 4 redeem tokens, 5 the season's currency; props from 10000. */
  CfgItem: {
    ID: whole(),
    Name: name,
    Description: name,
    /** Its category. */
    TypeTitle: name,
    /** Stands in an award in place of a count of 0. */
    Title: key,
    /** 5 exchanged for phone credit, 6 used, 8 a head picture, 10 a box to open. */
    ItemType: whole(0, 10),
    /** The lowest VIP level that may give it away; -1 when nobody may. */
    GiveVip: whole(-1, 12),
    /** 1: more can be bought. */
    Buy: flag,
    /** Diamonds for one. */
    BuyPrice: whole(),
    /** 1: can be sold. */
    Sell: flag,
    /** Gold for one. */
    SellPrice: whole(),
    /** The lowest VIP level that may sell it, and that may call with it in a room. */
    VipLevel: whole(0, 12),
    /** The recipe that makes it; 0 for none. 1 only offers a look at it. */
    Compose: either(whole(0, 1), rowOf('CfgCompose')),
    /** 1: listed in the bag, in this order. */
    Isvisible: flag,
    Order: whole(),
  },
  /** A cannon's or wing's look. */
  CfgCannonAndWing: {
    ID: whole(1),
    /** Cannons from 10201, wings from 10302, the cannon that comes with a VIP level at 90000 + level. */
    ItemId: either(whole(10201, 10299), whole(10302, 10399), whole(90000, 90012)),
    /** 0 cannon, 1 wing. */
    CannonType: flag,
    /** The level that a VIP cannon comes with. */
    VIP: whole(0, 12),
    Name: name,
    Desc: name,
    ItemDesc: name,
    ShopDesc: name,
    AbilityDesc: name,
    /** 1 to 3. */
    Quality: whole(1, 3),
    Order: whole(),
    /** The skeleton. Its still picture lies at the same path below "res/img". */
    Icon: skeleton,
    AniPath: skeleton,
    /** How fast the skeleton plays. */
    AniTime: size,
    /** Of the still picture in lists. */
    Scale: size,
    /** Frame of the bullet. */
    Bullet: path(/^(v_zidan\w+)?$/),
    BulletSound: text,
    /** Width and height of the bullet's hit box. */
    BulletRect: either(tuple([whole(1, 300), whole(1, 300)]), none),
    /** First and last frame of the net. */
    NetFrame: either(tuple([whole(0, 20), whole(0, 20)]), none),
    /** Where those frames lie. */
    NetAtlas: path(/^(res\/ui\/wang\d?)?$/),
    /** Skeleton that takes the place of the usual turntable; "" for none. */
    turntableAni: either(path(/^$/), skeleton),
    /** How it is come by, and where a tap on that leads. */
    GetType: name,
    Get: jump,
    ShopPrice: whole(),
    /** Where "obtain" leads in a room: 1 the VIP window, 2 the shop, 3 only a text, `JumpPrompt`. */
    JumpType: whole(1, 3),
    JumpPrompt: key,
  },
  /** What one item is made of. */
  CfgCompose: { make_id: whole(1), tool_id: item, stuff_id: itemCounts, stuff_desc: name },
  /** A step of the cannon's multiple. */
  CfgUnLockConnon: unlock,
  /** The same for players of the second family of rooms. */
  CfgUnLockConnoncpl: unlock,
  /** A step of the time temple's multiple, and what the next one costs. */
  CfgTempleOfTime: {
    Times: whole(1000, 200_000),
    RedCoral: whole(),
    Amethyst: whole(),
    Carbite: whole(),
    Emerald: whole(),
    Outdated: whole(),
    Diomends: whole(),
  },
} satisfies Columns;
