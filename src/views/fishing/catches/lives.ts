import { FishRole } from '#rules/room/FishRole';
import type { DeadFish } from '../room/parts';

/** For each way of death: whether the fish has only paid a part of its worth and swims on. The others always die. */
const parts: Readonly<Record<number, (params: readonly number[]) => boolean>> = {
  // The money tree pays for each hit, but only dies with the last one.
  [FishRole.MoneyTree]: ([hit = 0, hits = 0]) => hit < hits,
  // Great bosses do the same. A boss whose box is still to be opened strikes first.
  [FishRole.Dragon]: ([hit = 0, hits = 0, box]) => hit < hits || box === -1,
  // The Rock Star does the same, in both his shapes.
  [FishRole.RockStar]: ([hit = 0, hits = 0]) => hit < hits,
  [FishRole.RockStarEncore]: ([hit = 0, hits = 0]) => hit < hits,
  // The last parameter says whether the bowl is empty.
  [FishRole.TreasureBowl]: (params) => params.at(-1) === 0,
};

/** The way of death and the parameters for a hit after which a world boss pays something and swims on. */
export const payingHit = { Type: FishRole.Dragon, Params: [0, 1] };

export function livesOn({ Type = 0, Params }: Pick<DeadFish, 'Type' | 'Params'>): boolean {
  return parts[Type]?.(Params) ?? false;
}
