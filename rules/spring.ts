import type { TextKey } from '#cache/names';
import type { Won } from './AwardItem';
import { GreatFish } from './GreatFish';
import { ItemId } from './ItemId';

const day = 86_400;

/** The parts of the spring festival, by their numbers in its list of times. */
export const SpringPart = { wheel: 107, beast: 108, ranks: 109 } as const;

/** The year's beasts, the weaker ones first. For each of its levels a beast has the multiple that it pays. The last three are mutants. */
export const beasts = [
  { kind: GreatFish.JadeKirin, multiples: [200, 300, 500, 1000, 1500, 2000] },
  { kind: GreatFish.AzureKirin, multiples: [2500, 3000, 3500, 4000, 4500, 5000] },
  { kind: GreatFish.VioletKirin, multiples: [5500, 6000, 6500, 7000, 7500, 8000] },
  { kind: GreatFish.AshFireKirin, multiples: [10_000, 11_000, 12_000], isMutant: true },
  { kind: GreatFish.VioletFireKirin, multiples: [13_000, 14_000, 15_000], isMutant: true },
  { kind: GreatFish.RedFireKirin, multiples: [16_000, 18_000, 20_000], isMutant: true },
];

/** The kind and the multiple of the beast at each level, from 1 on. */
export const beastLevels = beasts.flatMap(({ kind, multiples, isMutant = false }) =>
  multiples.map((multiple, i) => ({ kind, multiple, isMutant, step: i + 1 })),
);

/** By how many percent the beast grows faster in these rooms. Tokens drop more often there, too. */
export const roomBonuses = [
  { room: 2, name: 'beast_octopus', tip: 'beast_seldom', percent: 10 },
  { room: 3, name: 'beast_girl', tip: 'beast_at_times', percent: 15 },
  { room: 4, name: 'beast_king', tip: 'beast_often', percent: 30 },
] as const satisfies readonly { room: number; name: TextKey; tip: TextKey; percent: number }[];

/** The festival's own cannon and wings. */
const [CANNON, WING] = [10254, 10339];
/** For each such amount of gold that the beast pays, it also drops a bomb head. */
const GOLD_A_HEAD = 40_000_000;

/**
 * What the beast drops besides the gold, if the player catches it with their highest cannon multiple. The number of bomb heads may be less
 * than 1: then it is the chance to get one. The server's drops must match this list.
 */
export const beastAwards = ({ multiple, isMutant }: (typeof beastLevels)[number], cannon: number): readonly Won[] => [
  [ItemId.WarriorToken, Math.ceil(multiple / 60)],
  ...(isMutant
    ? ([
        [CANNON, 1, 7 * day],
        [WING, 1, 7 * day],
      ] as const)
    : ([
        [ItemId.Diamonds, Math.ceil(multiple / 300)],
        [ItemId.BronzeBullet, (multiple * cannon) / GOLD_A_HEAD],
      ] as const)),
];

/** The prizes on the wheel. */
export const springWheel: readonly Won[] = [
  [ItemId.Gold, 100_000],
  [ItemId.Gold, 150_000],
  [ItemId.GoldenConch, 1],
  [ItemId.JadeSceptre, 2],
  [CANNON, 1],
  [ItemId.TreasureChest, 1],
  [ItemId.GoldBullet, 1],
  [ItemId.Diamonds, 88],
  [ItemId.NuclearBomb, 1],
  [WING, 1],
];
/** The price of one turn, and of ten. */
export const springTurns = { 1: 1, 10: 9 } as const;

/** Awards for a certain number of turns. */
export const turnAwards: readonly { readonly at: number; readonly awards: readonly Won[] }[] = [
  { at: 10, awards: [[ItemId.Gold, 100_000]] },
  { at: 20, awards: [[ItemId.Lock, 10]] },
  { at: 50, awards: [[ItemId.Gold, 600_000]] },
  { at: 100, awards: [[ItemId.GoldBullet, 2]] },
  { at: 300, awards: [[WING, 1, 30 * day]] },
  { at: 500, awards: [[CANNON, 1]] },
];
