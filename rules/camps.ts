import type { TextKey } from '../.cache/names';
import type { Won } from './AwardItem';
import { ItemId } from './ItemId';

const day = 86_400;

/** The part of the festivals' list of times that is the taming of two beasts. */
export const TAMING = 105;
/** Points that a player gives at least, and in steps of so many. */
export const [LEAST_AID, AID_STEP] = [50, 10];

/** The beasts by their numbers: a text key for the name, and one for each of five stages. */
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

/** For so many points given while the battle lasts. */
export const aidSteps: readonly { readonly at: number; readonly awards: readonly Won[] }[] = [
  { at: 50, awards: [[ItemId.Gold, 80_000]] },
  { at: 200, awards: [[ItemId.Lock, 5]] },
  { at: 500, awards: [[ItemId.Gold, 500_000]] },
  { at: 1000, awards: [[ItemId.SilverBullet, 1]] },
  { at: 2000, awards: [[ItemId.GoldBullet, 1]] },
];
/** For so many given in a day. */
export const dailyAid = { at: 100, awards: [[ItemId.Diamonds, 10]] as readonly Won[] };

/** What the camps win in the end. */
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

/** The camps, and how far the battle is. */
export const [red, blue] = [1, 2] as const;
export const [running, decided] = [1, 2] as const;
