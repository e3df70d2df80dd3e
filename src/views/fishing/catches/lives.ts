import { FishRole } from '#rules/room/FishRole';
import type { DeadFish } from '../room/parts';

/** For each way of death by which a fish can give only a part of its worth and swim on: whether it does. */
const parts: Readonly<Record<number, (params: readonly number[]) => boolean>> = {
  // The money tree gives something with each of its hits but lives until the last.
  [FishRole.MoneyTree]: ([hit = 0, hits = 0]) => hit < hits,
  // So do great bosses. One that still has a box to open strikes first.
  [FishRole.Dragon]: ([hit = 0, hits = 0, box]) => hit < hits || box === -1,
  // And the Rock Star, in both his shapes.
  [FishRole.RockStar]: ([hit = 0, hits = 0]) => hit < hits,
  [FishRole.RockStarEncore]: ([hit = 0, hits = 0]) => hit < hits,
  // The treasure bowl tells whether it has been emptied.
  [FishRole.TreasureBowl]: (params) => params.at(-1) === 0,
};

/** What is said of a hit for which a world boss gives something and swims on. */
export const payingHit = { Type: FishRole.Dragon, Params: [0, 1] };

export function livesOn({ Type = 0, Params }: Pick<DeadFish, 'Type' | 'Params'>): boolean {
  return parts[Type]?.(Params) ?? false;
}
