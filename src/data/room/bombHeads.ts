import { setDantouid } from './keepsakes';
import type { Chair } from './state';

/** For each chair: the items of the bomb heads that the player has chosen. */
let armed = new Map<number, Set<number>>();

export function setPlayerZhaDanToucState(chair: number, item: number, isArmed: boolean): void {
  const heads = armed.get(chair) ?? new Set();
  armed.set(chair, heads);
  if (isArmed) heads.add(item);
  else heads.delete(item);
}

/** Whether a chair has a bomb head. */
export function chkPlayerZhaDanTou(chair: Chair): boolean {
  return getCurUseDanTouByChairId(chair) !== null;
}

/** The smallest bomb head of a chair, or null. */
export function getCurUseDanTouByChairId(chair: Chair): number | null {
  const heads = armed.get(chair ?? -1);
  return heads?.size ? Math.min(...heads) : null;
}

/** Called for a new scene, which has one item for each chair. */
export function resetBombHeads(items: readonly number[] = []): void {
  armed = new Map();
  setDantouid(null);
  for (const [chair, item] of items.entries()) if (item) setPlayerZhaDanToucState(chair, item, true);
}

export function clearBombHeads(chair: number): void {
  armed.delete(chair);
}
