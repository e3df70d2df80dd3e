import type { TextKey } from '#cache/names';
import type { Won } from './AwardItem';
import { ItemId } from './ItemId';

const day = 86_400;

/** The parts of the winter festival, by their numbers in its list of times. */
export const WinterPart = { days: 101, tasks: 102, charges: 103, packs: 104 } as const;

/** The awards for each day on which the player comes. */
export const winterDays: readonly (readonly Won[])[] = [
  [[ItemId.Gold, 50_000]],
  [[ItemId.Lock, 3]],
  [[ItemId.Diamonds, 20]],
  [[ItemId.Freeze, 5]],
  [[ItemId.Gold, 200_000]],
  [[ItemId.Rage, 5]],
  [
    [10324, 1, 7 * day],
    [ItemId.Gold, 500_000],
  ],
];

interface Step {
  /** A text key, and the number that appears in the text. */
  readonly text: TextKey;
  readonly need: number;
  readonly awards: readonly Won[];
}

/** The tasks. The server has a list in the same order with what each of them counts. */
export const winterTasks: readonly Step[] = [
  { text: 'winter_shots', need: 2000, awards: [[ItemId.Gold, 60_000]] },
  { text: 'winter_gold', need: 5_000_000, awards: [[ItemId.Gold, 150_000]] },
  { text: 'winter_precious', need: 5, awards: [[ItemId.Lock, 3]] },
  { text: 'winter_bosses', need: 3, awards: [[ItemId.Freeze, 5]] },
  { text: 'winter_fish', need: 1000, awards: [[ItemId.Gold, 120_000]] },
  { text: 'winter_items', need: 20, awards: [[ItemId.Rage, 5]] },
  { text: 'winter_minutes', need: 120, awards: [[ItemId.Diamonds, 20]] },
  {
    text: 'winter_bosses',
    need: 20,
    awards: [
      [ItemId.SilverBullet, 1],
      [ItemId.Diamonds, 50],
    ],
  },
];

/** Awards for what the player has paid on a day, in yuan. */
export const winterCharges: readonly Step[] = [
  [12, 100_000, 1],
  [30, 250_000, 3],
  [98, 800_000, 8],
  [198, 1_700_000, 15],
  [328, 3_000_000, 25],
  [648, 6_000_000, 50],
  [1280, 12_000_000, 100],
  [2680, 26_000_000, 200],
].map(([need = 0, gold = 0, rages = 0]) => ({
  text: 'winter_charge',
  need,
  awards: [
    [ItemId.Gold, gold],
    [ItemId.Rage, rages],
  ],
}));

/**
 * The packs of the festival. `daily` is how often each can be bought in a day. `pay` is the price in yuan, and also its number of fortune
 * points. `discount` is the part of the usual price that is still to be paid, in tenths.
 */
export const winterPacks: readonly {
  title: TextKey;
  goods: number;
  pay: number;
  discount: number;
  daily: number;
  awards: readonly Won[];
}[] = [
  {
    title: 'winter_pack1',
    goods: 8225,
    pay: 6,
    discount: 9,
    daily: 1,
    awards: [
      [ItemId.Gold, 1_200_000],
      [ItemId.Lock, 10],
    ],
  },
  {
    title: 'winter_pack2',
    goods: 8226,
    pay: 12,
    discount: 8,
    daily: 2,
    awards: [
      [ItemId.Gold, 2_000_000],
      [ItemId.Freeze, 10],
    ],
  },
  {
    title: 'winter_pack3',
    goods: 8227,
    pay: 30,
    discount: 8,
    daily: 3,
    awards: [
      [ItemId.Gold, 5_000_000],
      [ItemId.Rage, 15],
    ],
  },
  {
    title: 'winter_pack4',
    goods: 8228,
    pay: 68,
    discount: 7,
    daily: 5,
    awards: [
      [ItemId.Gold, 11_500_000],
      [ItemId.Scatter, 15],
    ],
  },
  {
    title: 'winter_pack5',
    goods: 8229,
    pay: 128,
    discount: 7,
    daily: 10,
    awards: [
      [ItemId.Gold, 22_000_000],
      [ItemId.NuclearBomb, 2],
    ],
  },
  {
    title: 'winter_pack6',
    goods: 8230,
    pay: 328,
    discount: 6,
    daily: 20,
    awards: [
      [ItemId.Gold, 58_000_000],
      [ItemId.GoldBullet, 3],
    ],
  },
];

/** For each such amount of yuan that a player pays during the festival, they get a key. */
export const KEY_COSTS = 6;

interface Box {
  readonly at: number;
  readonly awards: readonly Won[];
}

/** Boxes that open one after another, with a certain number of keys. */
export const keyBoxes: readonly Box[] = [
  { at: 1, awards: [[ItemId.Gold, 100_000]] },
  { at: 5, awards: [[ItemId.Lock, 10]] },
  { at: 15, awards: [[ItemId.Gold, 800_000]] },
  { at: 40, awards: [[ItemId.SilverBullet, 2]] },
  { at: 100, awards: [[ItemId.Gold, 5_000_000]] },
  { at: 250, awards: [[ItemId.GoldBullet, 8]] },
];

/** The same for fortune points. */
export const fortuneBoxes: readonly Box[] = [
  { at: 6, awards: [[ItemId.Gold, 150_000]] },
  { at: 30, awards: [[ItemId.Diamonds, 60]] },
  { at: 100, awards: [[ItemId.Gold, 1_000_000]] },
  { at: 300, awards: [[ItemId.NuclearBomb, 3]] },
  { at: 800, awards: [[ItemId.Gold, 8_000_000]] },
  { at: 2000, awards: [[ItemId.GoldBullet, 15]] },
];
