import { GreatFish } from '../GreatFish';
import { FishRole } from './FishRole';

/** How a great boss that was beaten attacks other fish for the player who has caught it. The server sends one message for each step. */
export interface Finale {
  /** The number that names the boss in these messages. */
  readonly role: FishRole;
  readonly kinds: readonly number[];
  /** The index of the number that tells whether a step attacks (0) or shows its winnings (1). Without an index, each step does both. */
  readonly phase?: 0 | 1;
  /** Whether attacks and results are numbered together. */
  readonly isTogether?: true;
  /** Whether the list of winnings after each attack begins with 0. */
  readonly isFromNought?: true;
  /** For how many seconds the beaten boss sinks before it rises for its first attack. */
  readonly sinks?: number;
}

/** All bosses that attack after they were beaten. The moon lady's messages also contain a multiple. */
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

/** How a kind of fish attacks after it was beaten, or undefined if it simply dies. */
export const finaleOf = (kind: number): Finale | undefined => finales.find(({ kinds }) => kinds.includes(kind));
