import { FishRole } from '#rules/room/FishRole';
import { finales } from '#rules/room/finales';
import type { DeadFish } from '../room/parts';

/** Whether more hits must follow. Fish with this rule pay for each hit, but only die with the last one. */
const isNotLast = ([hit = 0, hits = 0]: readonly number[]) => hit < hits;

/** For each way of death: whether the fish has only paid a part of its worth and swims on. The others always die. */
const parts: Readonly<Record<number, (params: readonly number[]) => boolean>> = {
  [FishRole.MoneyTree]: isNotLast,
  [FishRole.RockStar]: isNotLast,
  [FishRole.RockStarEncore]: isNotLast,
  // The third parameter says whose the dragon's treasure box is. The dragon still strikes before it dies.
  [FishRole.Dragon]: (params) => isNotLast(params) || params.length > 2,
  // The last parameter says whether the bowl is empty.
  [FishRole.TreasureBowl]: (params) => params.at(-1) === 0,
};

/** The way of death and the parameters for a hit after which a world boss pays something and swims on. */
export const payingHit = { Type: FishRole.Dragon, Params: [0, 1] };

export function livesOn({ Type = 0, Params }: Pick<DeadFish, 'Type' | 'Params'>): boolean {
  return parts[Type]?.(Params) ?? false;
}

/** These die at once: the moon lady strikes in a show, and the dragon's strikes are a case of its own above. */
const dieAtOnce: readonly unknown[] = [FishRole.MoonLady, FishRole.Dragon];

/** Whether the fish is a beaten boss that now strikes for its catcher. Its last strike pays for it and lets it die. */
export function strikesFirst(dead: Pick<DeadFish, 'Type' | 'Params'>): boolean {
  return !livesOn(dead) && !dieAtOnce.includes(dead.Type) && finales.some(({ role }) => role === dead.Type);
}
