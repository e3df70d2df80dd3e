import type { TextKey } from '#cache/names';
import { GreatFish } from '../GreatFish';
import { ItemId } from '../ItemId';
import { FishRole } from './FishRole';

/** A boss that players can call in the temple with horns. */
export interface TempleBoss {
  /** Its number in messages, and the kind of fish that appears. */
  readonly type: number;
  readonly kind: number;
  readonly name: TextKey;
  /** The mode of the temple. */
  readonly level: 1 | 2;
}

/** When one of these two comes, all other fish hurry out of the sea, and no new ones come until it has gone. */
export const loners: readonly number[] = [GreatFish.Marshal, GreatFish.LadySkeleton];
/** By how much the other fish then swim faster, and the kinds that don't hurry. */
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

/** How many horns it takes to call a boss. `table` is `Value5` of the row "JinBiYuZhao": pairs of a type and a number of horns. */
export function hornsFor(type: number, table: unknown): number {
  return (table as [type: number, horns: number][] | undefined)?.find(([one]) => one === type)?.[1] || 1;
}

/** The weapons that strike Lady Skeleton: cudgels and rakes of jade in the temple's first mode, of gold in the second. */
export const templeWeapons = { 1: [ItemId.JadeCudgel, ItemId.JadeRake], 2: [ItemId.GoldCudgel, ItemId.GoldRake] } as const;

/** How many weapons a strike costs. */
export const weaponsFor = (multiple: number) => Math.max(1, Math.floor(multiple / 10_000));
