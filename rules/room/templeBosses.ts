import type { TextKey } from '../../.cache/names';
import { GreatFish } from '../GreatFish';
import { ItemId } from '../ItemId';
import { FishRole } from './FishRole';

/** A boss that horns call in the temple. */
export interface TempleBoss {
  /** As messages tell it, and the kind that comes. */
  readonly type: number;
  readonly kind: number;
  readonly name: TextKey;
  /** The temple's mode. */
  readonly level: 1 | 2;
}

/** The marshal and she: whoever else swims in the sea hurries out of it, and nobody comes before they go. */
export const loners: readonly number[] = [GreatFish.Marshal, GreatFish.LadySkeleton];
/** So much faster the others swim then, but for these. */
export const rush = 10;
export const unmoved: readonly number[] = [...loners, GreatFish.PigMonk, GreatFish.MonkeyKing, GreatFish.RootedMoneyTree];

export const templeBosses: readonly TempleBoss[] = [
  { type: FishRole.Marshal, kind: GreatFish.Marshal, name: 'CfgFish1024', level: 1 },
  { type: FishRole.LadySkeleton, kind: GreatFish.LadySkeleton, name: 'CfgFish1078', level: 1 },
  { type: FishRole.GoldMarshal, kind: GreatFish.Marshal, name: 'CfgFish1080', level: 2 },
  { type: FishRole.GoldBullKing, kind: GreatFish.BullDemonKing, name: 'CfgStart1067', level: 2 },
  { type: FishRole.GoldPigMonk, kind: GreatFish.PigMonk, name: 'CfgStart1070', level: 2 },
  { type: FishRole.GoldMonkeyKing, kind: GreatFish.MonkeyKing, name: 'CfgFish1079', level: 2 },
  { type: FishRole.GoldLadySkeleton, kind: GreatFish.LadySkeleton, name: 'CfgFish1078', level: 2 },
];

/** How many horns one takes, by `Value5` of "JinBiYuZhao": pairs of type and horns. */
export function hornsFor(type: number, table: unknown): number {
  return (table as [type: number, horns: number][] | undefined)?.find(([one]) => one === type)?.[1] || 1;
}

/** Cudgels and rakes of jade for the temple's first mode, of gold for the second. They strike Lady Skeleton. */
export const templeWeapons = { 1: [ItemId.JadeCudgel, ItemId.JadeRake], 2: [ItemId.GoldCudgel, ItemId.GoldRake] } as const;

/** How many of them a strike takes. */
export const weaponsFor = (multiple: number) => Math.max(1, Math.floor(multiple / 10_000));
