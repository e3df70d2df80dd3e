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
  /** An item. 0 is gold, 1 diamonds, 2 lottery tickets, 3 vouchers, 4 redeem tokens, 5 the season's currency. Props begin at 10000. */
  CfgItem: {
    ID: whole(),
    Name: name,
    Description: name,
    /** The key of the item's category. */
    TypeTitle: name,
    /** A text that replaces the number in an award whose number is 0. */
    Title: key,
    /** 5: can be exchanged for phone credit. 6: can be used. 8: a picture for the player. 10: a box to open. */
    ItemType: whole(0, 10),
    /** The lowest VIP level that may give it to other players, or -1 if nobody may. */
    GiveVip: whole(-1, 12),
    /** 1: players can buy more of it. */
    Buy: flag,
    /** The price of one, in diamonds. */
    BuyPrice: whole(),
    /** 1: players can sell it. */
    Sell: flag,
    /** The price for which one is sold, in gold. */
    SellPrice: whole(),
    /** The lowest VIP level that may sell it, or that may use it in a room to call something. */
    VipLevel: whole(0, 12),
    /** The recipe that makes it, or 0 for none. 1 only shows a preview of it. */
    Compose: either(whole(0, 1), rowOf('CfgCompose')),
    /** 1: the bag lists it. `Order` is its place there. */
    Isvisible: flag,
    Order: whole(),
  },
  /** A cannon or a pair of wings. */
  CfgCannonAndWing: {
    ID: whole(1),
    /** Cannons begin at 10201, wings at 10302. The cannon of a VIP level has the number 90000 + level. */
    ItemId: either(whole(10201, 10299), whole(10302, 10399), whole(90000, 90012)),
    /** 0: a cannon. 1: wings. */
    CannonType: flag,
    /** The VIP level that gives the cannon. */
    VIP: whole(0, 12),
    Name: name,
    Desc: name,
    ItemDesc: name,
    ShopDesc: name,
    AbilityDesc: name,
    /** From 1 to 3. */
    Quality: whole(1, 3),
    Order: whole(),
    /** The skeleton for lists. A picture of it has the same path below "res/img". */
    Icon: skeleton,
    AniPath: skeleton,
    /** The speed of the skeleton's animation. */
    AniTime: size,
    /** The scale of the picture in lists. */
    Scale: size,
    /** The name of the bullet's picture. */
    Bullet: path(/^(v_zidan\w+)?$/),
    BulletSound: text,
    /** The width and height of the bullet's hit box. */
    BulletRect: either(tuple([whole(1, 300), whole(1, 300)]), none),
    /** The numbers of the first and the last picture of the net. */
    NetFrame: either(tuple([whole(0, 20), whole(0, 20)]), none),
    /** The atlas with the net's pictures. */
    NetAtlas: path(/^(res\/ui\/wang\d?)?$/),
    /** A skeleton that replaces the usual turntable, or "" for none. */
    turntableAni: either(path(/^$/), skeleton),
    /** The text that says how to get it, and where a tap on that text leads. */
    GetType: name,
    Get: jump,
    ShopPrice: whole(),
    /** Where the button "obtain" leads in a room. 1: the VIP window. 2: the shop. 3: nowhere, it only shows the text `JumpPrompt`. */
    JumpType: whole(1, 3),
    JumpPrompt: key,
  },
  /** The materials that make one item. */
  CfgCompose: { make_id: whole(1), tool_id: item, stuff_id: itemCounts, stuff_desc: name },
  /** A step of the cannon's multiple. */
  CfgUnLockConnon: unlock,
  /** The same for players of a campaign, who have rooms of their own. */
  CfgUnLockConnoncpl: unlock,
  /** A step of the cannon's multiple in the time temple, and the price of the next step. */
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
