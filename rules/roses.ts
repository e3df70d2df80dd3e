import type { TextKey } from '#cache/names';
import { ItemId } from './ItemId';

/** An item, how many of it, after how many seconds it expires, and how it sparkles. */
export type RosePrize = readonly [item: number, count: number, seconds?: number, light?: number];

const day = 86_400;
export const [ROSE_CANNON, ROSE_WING] = [10228, 10315];

/** The possible prizes for a rose, with the best ones first. */
export const rosePrizes: readonly RosePrize[] = [
  [ROSE_CANNON, 1, 0, 3],
  [ROSE_WING, 1, 0, 3],
  [ItemId.TreasureChest, 5, 0, 2],
  [ItemId.Gold, 8_000_000, 0, 2],
  [ItemId.GoldBullet, 1, 0, 2],
  [ItemId.NuclearBomb, 1, 0, 2],
  [ROSE_CANNON, 1, 3 * day, 2],
  [ROSE_WING, 1, 3 * day, 2],
  [ItemId.Gold, 5_000_000, 0, 2],
  [ItemId.TreasureChest, 3, 0, 1],
  [ItemId.TreasureChest, 1, 0, 1],
  [ItemId.Gold, 2_000_000, 0, 1],
  [ItemId.SilverBullet, 1],
  [ItemId.Diamonds, 100],
  [ItemId.BronzeBullet, 2],
  [ItemId.Gold, 1_000_000],
  [ItemId.Scatter, 5],
  [ItemId.Rage, 5],
  [ItemId.Gold, 50_000],
  [ItemId.Freeze, 5],
  [ItemId.Lock, 10],
  [ItemId.Diamonds, 50],
  [ItemId.Gold, 500_000],
  [ItemId.Diamonds, 20],
  [ItemId.Gold, 300_000],
  [ItemId.Lock, 5],
  [ItemId.Gold, 100_000],
];
/** How many of these prizes, from the first on, are shown in the window. */
export const ROSE_PREVIEWS = 20;

/** Awards for a player's progress, in percent. */
export const roseSteps: readonly { readonly at: number; readonly awards: readonly RosePrize[] }[] = [
  { at: 10, awards: [[ROSE_WING, 1, 5 * day]] },
  { at: 40, awards: [[ItemId.TreasureChest, 10]] },
  { at: 75, awards: [[ROSE_CANNON, 1]] },
  { at: 100, awards: [[ROSE_WING, 1]] },
];
/** How many roses are 100 percent. */
export const ROSES_OF_ALL = 200;

/** The tasks that bring roses each day: activeness, and shots in the Dragon King's fishery. */
export const roseTasks = [
  { text: 'CfgActivity1107', need: 100, awards: [ItemId.Rose, 1] },
  { text: 'CfgActivity1109', need: 1000, awards: [ItemId.Rose, 2] },
] as const satisfies readonly { text: TextKey; need: number; awards: readonly [ItemId, number] }[];
/** How many pieces make one rose, and how often this can be done. */
export const rosePieces = { cost: 100, times: 5 } as const;
