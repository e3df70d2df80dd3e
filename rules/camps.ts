import type { TextKey } from '#cache/names';
import type { Won } from './AwardItem';
import { ItemId } from './ItemId';

const day = 86_400;

/** The number of the beast taming in the festivals' list of times. */
export const TAMING = 105;
/** The fewest points that a player can give at once, and the steps in which they can give more. */
export const [LEAST_AID, AID_STEP] = [50, 10];

/** For each beast: the text key of its name, and one for each of its five stages. */
export const beastNames: Readonly<Record<number, { readonly name: TextKey; readonly stages: readonly TextKey[] }>> = {
  1: {
    name: 'CfgConfig1116',
    stages: ['CfgConfig1120', 'CfgConfig1121', 'CfgConfig1122', 'CfgConfig1123', 'CfgConfig1124'],
  },
  2: {
    name: 'CfgConfig1117',
    stages: ['CfgConfig1120', 'CfgConfig1125', 'CfgConfig1122', 'CfgConfig1123', 'CfgConfig1124'],
  },
  3: {
    name: 'CfgConfig1118',
    stages: ['CfgConfig1120', 'CfgConfig1125', 'CfgConfig1122', 'CfgConfig1126', 'CfgConfig1127'],
  },
  4: {
    name: 'CfgConfig1119',
    stages: ['CfgConfig1120', 'CfgConfig1125', 'CfgConfig1122', 'CfgConfig1126', 'CfgConfig1127'],
  },
};

/** Awards for the points that a player has given during the whole battle. */
export const aidSteps: readonly { readonly at: number; readonly awards: readonly Won[] }[] = [
  { at: 50, awards: [[ItemId.Gold, 80_000]] },
  { at: 200, awards: [[ItemId.Lock, 5]] },
  { at: 500, awards: [[ItemId.Gold, 500_000]] },
  { at: 1000, awards: [[ItemId.SilverBullet, 1]] },
  { at: 2000, awards: [[ItemId.GoldBullet, 1]] },
];
/** The award for the points that a player has given in one day. */
export const dailyAid = { at: 100, awards: [[ItemId.Diamonds, 10]] as readonly Won[] };

/** What the players of each camp get at the end. */
export const campAwards = {
  winner: [
    [ItemId.Gold, 1_500_000],
    [ItemId.GoldBullet, 1],
    [10247, 1, 7 * day],
    [10333, 1, 7 * day],
  ] as readonly Won[],
  loser: [
    [ItemId.Gold, 600_000],
    [ItemId.SilverBullet, 1],
    [10203, 1, 3 * day],
    [10332, 1, 3 * day],
  ] as readonly Won[],
};

/** The numbers of the two camps, and of the battle's states. */
export const [red, blue] = [1, 2] as const;
export const [running, decided] = [1, 2] as const;
