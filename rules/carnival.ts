import type { Won } from './AwardItem';
import { ItemId } from './ItemId';

/**
 * What a player's recharges of one day unlock: a free award, and a pack at a discount. `need` is in yuan, and `discount` is the part that
 * is still to be paid, in tenths.
 */
export const rebates: readonly {
  readonly goods: number;
  readonly need: number;
  readonly discount: number;
  readonly free: readonly Won[];
}[] = [
  {
    goods: 8360,
    need: 30,
    discount: 9,
    free: [
      [ItemId.Gold, 300_000],
      [ItemId.FateHourglass, 1],
    ],
  },
  {
    goods: 8361,
    need: 60,
    discount: 9,
    free: [
      [ItemId.Gold, 500_000],
      [ItemId.FateHourglass, 2],
    ],
  },
  {
    goods: 8362,
    need: 100,
    discount: 8,
    free: [
      [ItemId.Gold, 800_000],
      [ItemId.FateHourglass, 4],
    ],
  },
  {
    goods: 8363,
    need: 200,
    discount: 8,
    free: [
      [ItemId.Gold, 1_500_000],
      [ItemId.FateHourglass, 8],
    ],
  },
  {
    goods: 8364,
    need: 300,
    discount: 7,
    free: [
      [ItemId.Gold, 2_500_000],
      [ItemId.FateHourglass, 12],
    ],
  },
  {
    goods: 8365,
    need: 400,
    discount: 7,
    free: [
      [ItemId.Gold, 3_500_000],
      [ItemId.FateHourglass, 18],
    ],
  },
  {
    goods: 8366,
    need: 500,
    discount: 6,
    free: [
      [ItemId.Gold, 5_000_000],
      [ItemId.FateHourglass, 25],
    ],
  },
  {
    goods: 8367,
    need: 700,
    discount: 6,
    free: [
      [ItemId.Gold, 8_000_000],
      [ItemId.FateHourglass, 40],
    ],
  },
  {
    goods: 8368,
    need: 1000,
    discount: 5,
    free: [
      [ItemId.Gold, 12_000_000],
      [ItemId.FateHourglass, 60],
    ],
  },
  {
    goods: 8369,
    need: 1500,
    discount: 5,
    free: [
      [ItemId.Gold, 20_000_000],
      [ItemId.FateHourglass, 100],
    ],
  },
];

/** For each such amount of money that the player pays, they get a portion of lucky food. */
export const FOOD_PRICE = 10;

/** The lovebirds: how much food each one takes at a time, and the awards that it may bring. */
export const birds: readonly { readonly cost: number; readonly colour: string; readonly awards: readonly Won[] }[] = [
  {
    cost: 1,
    colour: 'sky',
    awards: [
      [ItemId.Gold, 20_000],
      [ItemId.FateHourglass, 1],
      [ItemId.Diamonds, 10],
      [ItemId.Lock, 10],
      [ItemId.Rage, 5],
      [ItemId.Gold, 50_000],
    ],
  },
  {
    cost: 5,
    colour: 'rose',
    awards: [
      [ItemId.Gold, 120_000],
      [ItemId.FateHourglass, 3],
      [ItemId.Diamonds, 20],
      [ItemId.BronzeBullet, 1],
      [ItemId.Scatter, 5],
      [ItemId.Gold, 300_000],
    ],
  },
  {
    cost: 10,
    colour: 'gold',
    awards: [
      [ItemId.Gold, 300_000],
      [ItemId.FateHourglass, 5],
      [ItemId.Diamonds, 50],
      [ItemId.SilverBullet, 1],
      [ItemId.Scatter, 10],
      [ItemId.Gold, 1_000_000],
    ],
  },
];

/** The gold in the birds' pool in the evening; in the morning it is less. The ten players who have fed the birds most share it. */
export const HEART_POOL = 40_000_000;
export const heartShares = [0.24, 0.16, 0.12, 0.1, 0.09, 0.08, 0.07, 0.06, 0.05, 0.03] as const;

/** Prizes for the ten players who have fought most often in the tower on a day. */
export const towerPrizes: readonly Won[] = [
  [ItemId.GoldBullet, 10],
  [ItemId.GoldBullet, 5],
  [ItemId.GoldBullet, 3],
  [ItemId.GoldBullet, 2],
  [ItemId.GoldBullet, 1],
  [ItemId.SilverBullet, 5],
  [ItemId.SilverBullet, 1],
  [ItemId.BronzeBullet, 5],
  [ItemId.BronzeBullet, 3],
  [ItemId.BronzeBullet, 1],
];

/** The items that the evolution needs besides the lovers' cannon, and the cannon that comes out of it. */
export const treasures = [ItemId.MagpieFeather, ItemId.RubyHeart, ItemId.CrystalBarrel, ItemId.CrownedSwan] as const;
export const EVOLVED_CANNON = 10249;

/** A prize in the tower, and whether the player who wins it goes up a floor (1), down a floor (2) or stays (0). */
export interface TowerPrize {
  readonly award: Won;
  readonly leads: 0 | 1 | 2;
}

const [UP, DOWN] = [1, 2] as const;
/** How many prizes each floor has, from the ground up. Higher floors have fewer, but better ones. */
const widths = [8, 8, 7, 7, 6, 6, 5, 5];

/** The last prize of each floor leads up. From the second floor on, the fourth prize leads down. */
const lowerFloors = widths.map((width, i): readonly TowerPrize[] => {
  const floor = i + 1;
  const prizes: readonly Won[] = [
    [ItemId.Gold, 20_000 * floor],
    [ItemId.Diamonds, 2 * floor],
    floor > 4 ? [ItemId.BronzeBullet, floor - 4] : [ItemId.Rage, floor],
    [ItemId.Lock, floor],
    [ItemId.Gold, 40_000 * floor],
    [ItemId.Scatter, floor],
    [ItemId.Freeze, floor],
  ];
  const sides = prizes.slice(0, width - 1).map((award, place): TowerPrize => ({ award, leads: place === 3 && i > 0 ? DOWN : 0 }));
  return [...sides, { award: [ItemId.Gold, 60_000 * floor], leads: UP }];
});

const top = (awards: readonly Won[]) => awards.map((award): TowerPrize => ({ award, leads: DOWN }));

/** The prizes of all floors. The top floor holds the treasures, or other prizes for players who have all treasures already. */
export const towerFloors = (hasTreasures: boolean): readonly (readonly TowerPrize[])[] => [
  ...lowerFloors,
  hasTreasures
    ? top([
        [ItemId.Gold, 10_000_000],
        [ItemId.Diamonds, 6666],
        [ItemId.TreasureChest, 100],
        [ItemId.GoldBullet, 5],
      ])
    : top(treasures.map((item) => [item, 1])),
];

/** Boxes for players who have fought a certain number of times in one day. */
export const towerBoxes: readonly { readonly at: number; readonly awards: readonly Won[] }[] = [
  [1, 20_000, 2],
  [5, 50_000, 5],
  [10, 100_000, 10],
  [20, 200_000, 20],
  [50, 600_000, 60],
  [100, 1_500_000, 150],
].map(([at = 0, gold = 0, diamonds = 0]) => ({
  at,
  awards: [
    [ItemId.Gold, gold],
    [ItemId.Diamonds, diamonds],
  ],
}));

/** How often each pack can be bought, and also how many purchases open the level's pool. */
export const DOLL_TIMES = 3;

/** The levels of the doll machine: the pack, the diamonds for a try, and the smallest and largest part of the pool that can be won. */
export const dollLevels = [
  { goods: 8350, name: 'game_1015', cost: 3, share: [0.03, 0.1], pool: 40_000_000 },
  { goods: 8351, name: 'game_1016', cost: 5, share: [0.03, 0.12], pool: 100_000_000 },
  { goods: 8352, name: 'game_1017', cost: 8, share: [0.05, 0.15], pool: 200_000_000 },
  { goods: 8353, name: 'game_1018', cost: 10, share: [0.08, 0.16], pool: 350_000_000 },
  { goods: 8354, name: 'game_1019', cost: 15, share: [0.1, 0.2], pool: 600_000_000 },
] as const;
