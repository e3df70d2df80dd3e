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

/** Some activities have more than one ladder, or other things to pay for. */
export interface ActivityAwards {
  Awards?: AwardStep[];
  [other: string]: unknown;
}
