import type { TextKey } from '#cache/names';

/** A step of an activity: the awards for reaching a value. */
export interface AwardStep {
  Value: number;
  Award: [id: number, count: number, seconds?: number, light?: number][];
  AwardName?: TextKey;
  /** The key of the text that says what the player must do. */
  AwardStp?: TextKey;
  /** The items to give for the awards, if no value must be reached. */
  Item?: [id: number, count: number][];
  /** The goods as which the awards are sold, and how often they can be bought. */
  TeHuiGoodsID?: number;
  count?: number;
  /** For a shop: the row's number, its list, and the lowest VIP level and cannon multiple that may buy it. */
  Id?: number;
  type?: number;
  NeedVip?: number;
  NeedCannon?: number;
}

/** The awards of an activity, in steps. */
export interface ActivityAwards {
  Awards?: AwardStep[];
  /** A second list of steps. */
  Awards2?: AwardStep[];
  /** The last step of each day. */
  ActiveAward?: AwardStep[];
}

type Awards = readonly (readonly [id: number, count: number, seconds?: number, light?: number])[];

/**
 * Packs that can be bought again, by their goods. `Award1` is for the first purchase, `Award2` for buying again on the same day, and
 * `Award3` is added if that happens within an hour.
 */
export interface AgainPacks {
  readonly Awards: readonly { readonly AwardName: number; readonly Award1: Awards; readonly Award2: Awards; readonly Award3: Awards }[];
}

/**
 * The lucky treasure's two reels and prices. One reel shows prices with their gold, the other one bonuses in percent. `Frequency` is the
 * cost of a turn and of locking a reel.
 */
export interface LuckyTreasure {
  readonly LuckPrice: readonly { readonly Price: number; readonly PriceCoins: number }[];
  readonly LuckAddition: readonly { readonly Addition: number; readonly pain: number }[];
  readonly Frequency: readonly [{ readonly Price: number }, { readonly Locking: number }];
}
