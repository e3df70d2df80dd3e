import type { TextKey } from '#cache/names';
import type { Won } from './AwardItem';
import { ItemId } from './ItemId';

/** The gift for players who open the moon festival for the first time. */
export const moonGift = [
  [ItemId.Gold, 100_000],
  [ItemId.GoldenMooncake, 3],
  [ItemId.TourTicket, 3],
] as const;

/** The tasks, each with stages that demand more and more. All but the first and the last task restart each day. */
export const moonTasks: readonly {
  readonly text: TextKey;
  /** Whether `need` is an amount of yuan to pay. */
  readonly isPaid?: true;
  readonly stages: readonly (readonly [need: number, gold: number, experience: number])[];
}[] = [
  {
    text: 'Cfgzqsy1001',
    stages: [
      [1, 50_000, 5000],
      [3, 100_000, 10_000],
      [5, 200_000, 15_000],
      [7, 500_000, 20_000],
    ],
  },
  {
    text: 'Cfgzqsy1002',
    isPaid: true,
    stages: [
      [6, 100_000, 2000],
      [30, 500_000, 4000],
      [98, 1_500_000, 8000],
    ],
  },
  {
    text: 'Cfgzqsy1003',
    stages: [
      [200, 30_000, 3000],
      [600, 60_000, 4500],
      [1500, 120_000, 7500],
    ],
  },
  {
    text: 'Cfgzqsy1004',
    stages: [
      [10, 30_000, 3000],
      [30, 60_000, 4500],
      [80, 120_000, 7500],
    ],
  },
  {
    text: 'Cfgzqsy1005',
    stages: [
      [500_000, 30_000, 3000],
      [3_000_000, 80_000, 4500],
      [15_000_000, 200_000, 7500],
    ],
  },
  {
    text: 'Cfgzqsy1006',
    isPaid: true,
    stages: [
      [30, 400_000, 3000],
      [128, 1_500_000, 6000],
      [648, 8_000_000, 15_000],
      [1280, 18_000_000, 30_000],
    ],
  },
];

/** Offers for points: an award, and another one that may come in addition. `daily`: how often a player may buy it each day, or 0. */
export const moonOffers: readonly { readonly cost: number; readonly daily: number; readonly award: Won; readonly chance: Won }[] = [
  { cost: 10, daily: 0, award: [ItemId.Gold, 40_000], chance: [ItemId.Diamonds, 5] },
  { cost: 20, daily: 10, award: [ItemId.Lock, 3], chance: [ItemId.Rage, 2] },
  { cost: 30, daily: 10, award: [ItemId.Freeze, 4], chance: [ItemId.Scatter, 2] },
  { cost: 40, daily: 5, award: [ItemId.GoldenMooncake, 2], chance: [ItemId.TourTicket, 10] },
  { cost: 40, daily: 5, award: [ItemId.TourTicket, 10], chance: [ItemId.GoldenMooncake, 3] },
  { cost: 60, daily: 5, award: [ItemId.CeremonyExperience, 2000], chance: [ItemId.Gold, 200_000] },
  { cost: 100, daily: 3, award: [ItemId.Gold, 450_000], chance: [ItemId.BronzeBullet, 1] },
  { cost: 200, daily: 2, award: [ItemId.SilverBullet, 1], chance: [ItemId.GoldBullet, 1] },
  { cost: 400, daily: 1, award: [ItemId.GoldBullet, 2], chance: [ItemId.Gold, 3_000_000] },
  { cost: 800, daily: 1, award: [ItemId.CeremonyExperience, 30_000], chance: [ItemId.GoldBullet, 5] },
];

/** The number of rows that together are a tier of the mid-autumn packs: for the first purchase, for the second, and for all later ones. */
export const VARIANTS = 3;

/** The goods that open the tracks of the special ceremony: one of them, or both. */
export const tracks = { deluxe: 8505, supreme: 8506, both: 8507 } as const;

const levels = 150;
/**
 * The experience from one level to the next. It stops growing at some point, so that a player with both tracks who does every daily task
 * gets the cannon and the wings of level 100 on the festival's last day.
 */
const experienceFor = (level: number): number => 100 * Math.min(level, 120);

/** The gold on a level. Four of five levels have it. */
const goldAt = (level: number, first: number, more: number): Won => [ItemId.Gold, first + more * Math.floor(level / 5)];

/**
 * Every fifth level brings more: the first one gold, all later ones bomb heads. These get better with the levels, and level 100 has many of
 * them besides its cannon and wings.
 */
const heads = [ItemId.BronzeBullet, ItemId.SilverBullet, ItemId.GoldBullet];
const greatAt = (level: number, more: number): Won =>
  level === 5
    ? [ItemId.Gold, 125_000 * (1 + more)]
    : [heads[Math.min(2, Math.floor(level / 60) + more)] ?? heads[0] ?? 0, level === 100 ? 10 : 1 + Math.floor(level / 75)];

/** The levels of the special ceremony: the experience that each needs, and its awards on both tracks. */
export const ceremony: readonly {
  readonly level: number;
  readonly need: number;
  readonly deluxe: readonly Won[];
  readonly supreme: readonly Won[];
}[] = Array.from({ length: levels }, (_, i) => {
  const level = i + 1;
  const count = level > 50 ? 2 : 1;
  const great = level % 5 === 0;
  const looks: readonly [Won, Won] | null =
    level === 100
      ? [
          [10253, 1],
          [10338, 1],
        ]
      : null;
  return {
    level,
    need: experienceFor(level),
    deluxe: [looks?.[0] ?? [ItemId.Lock, count], great ? greatAt(level, 0) : goldAt(level, 20_000, 25_000)],
    supreme: [looks?.[1] ?? [ItemId.Rage, count], great ? greatAt(level, 1) : goldAt(level, 45_000, 50_000)],
  };
});

/** The possible prizes of a blessing: fourteen that are always included, and six for each number of stars. Players choose two of these. */
export const blessings: readonly { readonly id: number; readonly stars: 0 | 1 | 2 | 3; readonly award: Won }[] = [
  ...(
    [
      [ItemId.NuclearBomb, 3],
      [ItemId.BronzeBullet, 3],
      [ItemId.Rage, 3],
      [ItemId.Freeze, 3],
      [ItemId.Lock, 3],
      [ItemId.CeremonyExperience, 5000],
      [ItemId.Diamonds, 60],
      [ItemId.SilverBullet, 2],
      [ItemId.Lamp, 3],
      [ItemId.Stone, 30],
      [ItemId.GoldBullet, 2],
      [ItemId.Tickets, 300],
      [ItemId.JadeRake, 3],
      [ItemId.Gold, 8_880_000],
    ] as const
  ).map((award) => ({ stars: 0 as const, award })),
  ...starAwards(1, 3_000_000),
  ...starAwards(2, 12_000_000),
  ...starAwards(3, 50_000_000),
].map((row, i) => ({ id: i + 1, ...row }));

function starAwards(stars: 1 | 2 | 3, gold: number): { stars: 1 | 2 | 3; award: Won }[] {
  const awards: Won[] = [
    [ItemId.Gold, gold],
    [ItemId.BronzeBullet, 6 * stars * stars],
    [ItemId.SilverBullet, 3 * stars * stars],
    [ItemId.Diamonds, 200 * stars * stars],
    [ItemId.CeremonyExperience, 25_000 * stars * stars],
    [ItemId.GoldBullet, 2 ** stars],
  ];
  return awards.map((award) => ({ stars, award }));
}

/** The number of stars for each of the six places whose prizes the player chooses. */
export const blessingStars = [1, 2, 3, 3, 2, 1] as const;
/** How many mooncakes one blessing costs, and how many ten cost. */
export const blessingCosts = [20, 200] as const;
/** The points of fortune at which a chosen prize is free: first a prize with one star, then one with two, then one with three. */
export const fortunes = [50, 100, 200] as const;

/** The packs of the fortune that are sold on each of its seven days. */
export const fortuneDays = [
  [8508, 8509],
  [8510, 8511],
  [8508, 8509],
  [8512, 8513],
  [8508, 8509],
  [8510, 8511],
  [8508, 8509],
] as const;

/** The lucky bags: the energy that each costs, and the best prizes that may be in it. */
export const luckyBags = [
  { energy: 198, gold: 15_000_000, experience: 500, name: 'game_1268', most: ['Cfgzqyffd1001', 'Cfgzqyffd1005'] },
  { energy: 396, gold: 30_000_000, experience: 1000, name: 'game_1269', most: ['Cfgzqyffd1002', 'Cfgzqyffd1006'] },
  { energy: 648, gold: 58_000_000, experience: 2000, name: 'game_1270', most: ['Cfgzqyffd1003', 'Cfgzqyffd1007'] },
  { energy: 1296, gold: 150_000_000, experience: 3000, name: 'game_1271', most: ['Cfgzqyffd1004', 'Cfgzqyffd1008'] },
] as const;
