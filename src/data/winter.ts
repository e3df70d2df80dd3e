/** An item, how many of it, and perhaps for how many seconds. */
type Won = readonly [item: number, count: number, seconds?: number];

const day = 86_400;

/** The parts of the winter festival, by their numbers in its list of times. */
export const WinterPart = { days: 101, tasks: 102, charges: 103, packs: 104 } as const;

/** For each day on which the player comes. */
export const winterDays: readonly (readonly Won[])[] = [
  [[0, 50_000]],
  [[10001, 3]],
  [[1, 20]],
  [[10003, 5]],
  [[0, 200_000]],
  [[10000, 5]],
  [
    [10324, 1, 7 * day],
    [0, 500_000],
  ],
];

interface Step {
  /** A text key, with the number that it takes. */
  readonly text: string;
  readonly need: number;
  readonly awards: readonly Won[];
}

/** What is counted for the tasks stands in the same order on the server. */
export const winterTasks: readonly Step[] = [
  { text: 'winter_shots', need: 2000, awards: [[0, 60_000]] },
  { text: 'winter_gold', need: 5_000_000, awards: [[0, 150_000]] },
  { text: 'winter_precious', need: 5, awards: [[10001, 3]] },
  { text: 'winter_bosses', need: 3, awards: [[10003, 5]] },
  { text: 'winter_fish', need: 1000, awards: [[0, 120_000]] },
  { text: 'winter_items', need: 20, awards: [[10000, 5]] },
  { text: 'winter_minutes', need: 120, awards: [[1, 20]] },
  {
    text: 'winter_bosses',
    need: 20,
    awards: [
      [10017, 1],
      [1, 50],
    ],
  },
];

/** By what was paid on the day, in yuan. */
export const winterCharges: readonly Step[] = [
  [12, 100_000, 1],
  [30, 250_000, 3],
  [98, 800_000, 8],
  [198, 1_700_000, 15],
  [328, 3_000_000, 25],
  [648, 6_000_000, 50],
  [1280, 12_000_000, 100],
  [2680, 26_000_000, 200],
].map(([need = 0, gold = 0, locks = 0]) => ({
  text: 'winter_charge',
  need,
  awards: [
    [0, gold],
    [10000, locks],
  ],
}));

/** Sold so often a day. `pay`: yuan, which count as fortune points. */
export const winterPacks: readonly { goods: number; pay: number; daily: number; awards: readonly Won[] }[] = [
  {
    goods: 8225,
    pay: 6,
    daily: 1,
    awards: [
      [0, 1_200_000],
      [10001, 10],
    ],
  },
  {
    goods: 8226,
    pay: 12,
    daily: 2,
    awards: [
      [0, 2_000_000],
      [10003, 10],
    ],
  },
  {
    goods: 8227,
    pay: 30,
    daily: 3,
    awards: [
      [0, 5_000_000],
      [10000, 15],
    ],
  },
  {
    goods: 8228,
    pay: 68,
    daily: 5,
    awards: [
      [0, 11_500_000],
      [10006, 15],
    ],
  },
  {
    goods: 8229,
    pay: 128,
    daily: 10,
    awards: [
      [0, 22_000_000],
      [10041, 2],
    ],
  },
  {
    goods: 8230,
    pay: 328,
    daily: 20,
    awards: [
      [0, 58_000_000],
      [10018, 3],
    ],
  },
];

/** Yuan paid while the festival runs, for one key. */
export const KEY_COSTS = 6;

interface Box {
  readonly at: number;
  readonly awards: readonly Won[];
}

/** They open one after the other, for so many keys. */
export const keyBoxes: readonly Box[] = [
  { at: 1, awards: [[0, 100_000]] },
  { at: 5, awards: [[10001, 10]] },
  { at: 15, awards: [[0, 800_000]] },
  { at: 40, awards: [[10017, 2]] },
  { at: 100, awards: [[0, 5_000_000]] },
  { at: 250, awards: [[10018, 8]] },
];

/** The same for fortune points. */
export const fortuneBoxes: readonly Box[] = [
  { at: 6, awards: [[0, 150_000]] },
  { at: 30, awards: [[1, 60]] },
  { at: 100, awards: [[0, 1_000_000]] },
  { at: 300, awards: [[10041, 3]] },
  { at: 800, awards: [[0, 8_000_000]] },
  { at: 2000, awards: [[10018, 15]] },
];
