import type { Someone } from '../../accounts/Account';
import { keptToday } from '../../accounts/keptToday';
import { raisePoints } from '../../keptForRooms/rankPoints';

/** The best points of the day for each event of the dragon girl's sea: her own, the god of wealth's, the blessed beast's. */
export const bestPoints = keptToday('bestPoints', () => ({ DrakanScore: 0, MammonScore: 0, DragonScore: 0 }));
export type TreasureEvent = keyof ReturnType<typeof bestPoints>;

/** The best of all three together are ranked. */
export function scorePoints(owner: Someone, event: TreasureEvent, points: number): void {
  const best = bestPoints(owner);
  best[event] = Math.max(best[event], points);
  raisePoints(owner.account, 'treasure', best.DrakanScore + best.MammonScore + best.DragonScore, owner.clock.now());
}
