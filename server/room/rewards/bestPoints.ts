import type { Someone } from '../../accounts/Account';
import { keptToday } from '../../accounts/keptToday';
import { raisePoints } from '../../keptForRooms/rankPoints';

/** The player's best points of the day in each event of the dragon girl's sea: in her own, the god of wealth's and the blessed beast's. */
export const bestPoints = keptToday('bestPoints', () => ({ DrakanScore: 0, MammonScore: 0, DragonScore: 0 }));
export type TreasureEvent = keyof ReturnType<typeof bestPoints>;

/** Notes the points of an event. The ranking counts the best of all three events together. */
export function scorePoints(owner: Someone, event: TreasureEvent, points: number): void {
  const best = bestPoints(owner);
  best[event] = Math.max(best[event], points);
  raisePoints(owner.account, 'treasure', best.DrakanScore + best.MammonScore + best.DragonScore, owner.clock.now());
}
