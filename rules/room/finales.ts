import { GreatFish } from '../GreatFish';
import { FishRole } from './FishRole';

/** How a great boss that was beaten strikes for its catcher, as the server tells it step by step. */
export interface Finale {
  /** Steps name it. */
  readonly role: FishRole;
  readonly kinds: readonly number[];
  /** Which of a step's numbers tells whether it strikes (0) or is counted (1). Without one it does both at once. */
  readonly phase?: 0 | 1;
  /** Strikes and counts are numbered together. */
  readonly isTogether?: true;
  /** The list of what it has won after each strike begins with 0. */
  readonly isFromNought?: true;
  /** Seconds in which it sinks down, beaten, before it rises to its first strike. */
  readonly sinks?: number;
}

/** The moon lady's steps tell the multiple besides. */
export const finales: readonly Finale[] = [
  { role: FishRole.RockStar, kinds: [GreatFish.RockStar], isFromNought: true },
  { role: FishRole.RockStarEncore, kinds: [GreatFish.RockStarEncore], isFromNought: true },
  { role: FishRole.RagingBull, kinds: [GreatFish.RagingBull], phase: 1 },
  { role: FishRole.Palace, kinds: [GreatFish.PalaceMaiden, GreatFish.PalacePrincess, GreatFish.PalaceQueen], phase: 0, sinks: 1.2 },
  { role: FishRole.ThorsHammer, kinds: [GreatFish.ThorsHammer], phase: 0 },
  { role: FishRole.Kirin, kinds: [GreatFish.JadeKirin, GreatFish.AzureKirin, GreatFish.VioletKirin], phase: 0 },
  { role: FishRole.FireKirin, kinds: [GreatFish.AshFireKirin, GreatFish.VioletFireKirin, GreatFish.RedFireKirin], phase: 0 },
  { role: FishRole.Dragon, kinds: [GreatFish.DragonGod, GreatFish.ThunderDragon], phase: 0, isTogether: true, isFromNought: true },
  { role: FishRole.Weaver, kinds: [GreatFish.Weaver], phase: 1 },
  { role: FishRole.BlackTortoise, kinds: [GreatFish.BlackTortoise], phase: 0 },
  { role: FishRole.MoonLady, kinds: [GreatFish.MoonLady] },
];

/** Undefined for all who just die. */
export const finaleOf = (kind: number): Finale | undefined => finales.find(({ kinds }) => kinds.includes(kind));
