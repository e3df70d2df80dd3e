import type { TextKey } from '../../.cache/names';

/** What an activity pays from a value on. */
export interface AwardStep {
  Value: number;
  Award: [id: number, count: number, seconds?: number, light?: number][];
  AwardName?: TextKey;
  /** What it takes. */
  AwardStp?: TextKey;
  /** What is given for it, where it isn't a value that is reached. */
  Item?: [id: number, count: number][];
  /** The goods that it is sold as, and how often. */
  TeHuiGoodsID?: number;
  count?: number;
  /** In a shop: its number, its list, and from which VIP level and multiple of the cannon on it is sold. */
  Id?: number;
  type?: number;
  NeedVip?: number;
  NeedCannon?: number;
}

/** What an activity pays by steps. */
export interface ActivityAwards {
  Awards?: AwardStep[];
  /** A second ladder. */
  Awards2?: AwardStep[];
  /** The last step of each day. */
  ActiveAward?: AwardStep[];
}

type Awards = readonly (readonly [id: number, count: number, seconds?: number, light?: number])[];

/** Packs to be bought again, by their goods: what each brings at first, again on that day, and besides within the hour. */
export interface AgainPacks {
  readonly Awards: readonly { readonly AwardName: number; readonly Award1: Awards; readonly Award2: Awards; readonly Award3: Awards }[];
}

/** What the lucky treasure's two reels show, a price with its gold and a bonus in per cent, and what a turn and a lock cost. */
export interface LuckyTreasure {
  readonly LuckPrice: readonly { readonly Price: number; readonly PriceCoins: number }[];
  readonly LuckAddition: readonly { readonly Addition: number; readonly pain: number }[];
  readonly Frequency: readonly [{ readonly Price: number }, { readonly Locking: number }];
}
