import type { TextKey } from '#cache/names';
import type { Won } from './AwardItem';
import { GreatFish } from './GreatFish';
import { ItemId } from './ItemId';
import { usualRooms } from './rooms';

const month = 30 * 86_400;

/** The lovers' cannon. The packs give it for a month, the trial for good. */
export const LOVE_CANNON = 10248;
/** The wings in the packs, which last for a month, and below the wings that the trial gives for good. */
const LENT_WING = 10335;
export const LOVE_WING = 10334;

interface LovePack {
  readonly goods: number;
  readonly title: TextKey;
  /** The part of the usual price that is still to be paid, in tenths. */
  readonly discount: number;
  readonly awards: readonly Won[];
}

/** The lovers' packs. Buying the last one opens the trial. */
export const lovePacks: readonly LovePack[] = [
  {
    goods: 8340,
    title: 'love_pack_1',
    discount: 8,
    awards: [
      [LOVE_CANNON, 1, month],
      [ItemId.Gold, 12_000_000],
      [ItemId.Freeze, 20],
    ],
  },
  {
    goods: 8341,
    title: 'love_pack_2',
    discount: 8,
    awards: [
      [LENT_WING, 1, month],
      [ItemId.Gold, 12_000_000],
      [ItemId.Lock, 20],
    ],
  },
  {
    goods: 8342,
    title: 'love_pack_3',
    discount: 6,
    awards: [
      [LOVE_CANNON, 1, month],
      [LENT_WING, 1, month],
      [ItemId.Gold, 28_000_000],
      [ItemId.TreasureChest, 3],
    ],
  },
];
export const TRIAL_PACK = 8342;
/** The rooms in which the trial is done: the Dragon King's sea. */
export const trialRooms = usualRooms(4);

/** What the tasks of the trial count, with the text keys. */
export const loveDeeds = {
  enter: 'CfgQxcg1001',
  shots: 'love_shots_day',
  gold: 'CfgQxcg1003',
  bosses: 'love_bosses_day',
  theme: 'love_theme',
  allGold: 'CfgQxcg1006',
  allShots: 'love_shots',
  greats: 'love_greats',
  minutes: 'love_minutes',
} as const satisfies Record<string, TextKey>;
export type LoveDeed = keyof typeof loveDeeds;
/** These counts restart from 0 each day. */
export const dailyDeeds: readonly LoveDeed[] = ['enter', 'shots', 'gold', 'bosses'];

export interface LoveTask {
  readonly id: number;
  readonly deed: LoveDeed;
  readonly need: number;
  /** How many points of fate the task brings. */
  readonly fate: number;
}

interface LoveStage {
  /** The stage's boss, the boss's name, and the highest multiple that it pays. */
  readonly fish: number;
  readonly name: TextKey;
  readonly multiple: number;
  readonly tasks: readonly LoveTask[];
  /** Awards for points of fate. The last one ends the stage. */
  readonly rewards: readonly { readonly at: number; readonly awards: readonly Won[] }[];
}

const deeds = Object.keys(loveDeeds) as LoveDeed[];
const tasks = (first: number, ...rows: (readonly [need: number, fate: number])[]): LoveTask[] =>
  rows.flatMap(([need, fate], i) => (deeds[i] ? [{ id: first + i, deed: deeds[i], need, fate }] : []));
const rewards = (great: number, ...awards: Won[]) =>
  awards.map((award, i) => ({ at: [great / 4, great / 2, great][i] ?? great, awards: [award] }));

/** The stages of the trial. */
export const loveStages: readonly LoveStage[] = [
  {
    fish: GreatFish.TurntableFish,
    name: 'CfgFish1071',
    multiple: 3750,
    tasks: tasks(1, [1, 5], [500, 25], [50_000_000, 30], [3, 30], [1, 60], [100_000_000, 50]),
    rewards: rewards(200, [ItemId.Lock, 10], [ItemId.Freeze, 10], [ItemId.Rage, 10]),
  },
  {
    fish: GreatFish.GoldenTotem,
    name: 'fish_71',
    multiple: 2000,
    tasks: tasks(10, [1, 10], [800, 40], [50_000_000, 60], [4, 50], [3, 80], [200_000_000, 50], [2000, 60], [15, 50]),
    rewards: rewards(400, [ItemId.Lock, 20], [ItemId.Freeze, 20], [ItemId.BronzeBullet, 1]),
  },
  {
    fish: GreatFish.RockStar,
    name: 'CfgFish1061',
    multiple: 6300,
    tasks: later(21, 1),
    rewards: rewards(600, [ItemId.Lock, 30], [ItemId.Scatter, 10], [ItemId.BronzeBullet, 5]),
  },
  {
    fish: GreatFish.IcePhoenix,
    name: 'CfgFish1064',
    multiple: 8000,
    tasks: later(33, 2),
    rewards: rewards(600, [ItemId.Freeze, 20], [ItemId.Scatter, 20], [ItemId.SilverBullet, 5]),
  },
  {
    fish: GreatFish.ThunderDragon,
    name: 'CfgFish1062',
    multiple: 8800,
    tasks: later(45, 4),
    rewards: rewards(600, [ItemId.TreasureChest, 10], [ItemId.GoldBullet, 1], [LOVE_CANNON, 1]),
  },
  {
    fish: GreatFish.Weaver,
    name: 'CfgFish1101',
    multiple: 5000,
    tasks: later(57, 20),
    rewards: rewards(600, [ItemId.TreasureChest, 20], [ItemId.GoldBullet, 5], [LOVE_WING, 1]),
  },
];

/** The tasks of the later stages. Each stage demands more gold. */
function later(first: number, gold: number): LoveTask[] {
  return tasks(
    first,
    [1, 10],
    [1000, 50],
    [50_000_000 * Math.min(gold, 4), 80],
    [5, 60],
    [1, 110],
    [500_000_000 * gold, 70],
    [3000, 80],
    [20, 80],
    [45, 60],
  );
}
