import { setDantouid } from './keepsakes';
import type { Chair } from './state';

/** Bomb heads that the chairs have chosen, by their items. */
let armed = new Map<number, Set<number>>();

export function setPlayerZhaDanToucState(chair: number, item: number, isArmed: boolean): void {
  const heads = armed.get(chair) ?? new Set();
  armed.set(chair, heads);
  if (isArmed) heads.add(item);
  else heads.delete(item);
}

/** The chair holds a bomb head. */
export function chkPlayerZhaDanTou(chair: Chair): boolean {
  return getCurUseDanTouByChairId(chair) !== null;
}

/** The smallest that the chair holds; null for none. */
export function getCurUseDanTouByChairId(chair: Chair): number | null {
  const heads = armed.get(chair ?? -1);
  return heads?.size ? Math.min(...heads) : null;
}

/** For a new scene, whose list goes by chair. */
export function resetBombHeads(items: readonly number[] = []): void {
  armed = new Map();
  setDantouid(null);
  for (const [chair, item] of items.entries()) if (item) setPlayerZhaDanToucState(chair, item, true);
}

export function clearBombHeads(chair: number): void {
  armed.delete(chair);
}
