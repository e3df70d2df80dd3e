import type { FishItemInfo } from '../../../.cache/proto/schema';
import { getPlayerData, isOwnChair } from './seats';
import { type Chair, state } from './state';

/** Fish of a formation come out this way. */
const inFormation = 11;

type MatchFigure = 'MatchBullet' | 'MatchScore' | 'MatchIntegral';

/** Seconds left of a freeze that ran when the player came. */
export const getFreezeTime = (): number => state.scene?.FreezeTime ?? 0;
export function setFreezeTime(seconds: number): void {
  if (state.scene) state.scene.FreezeTime = seconds;
}

/** Seconds that the world boss stays; -1 without one. */
export const getBosslastTime = (): number => state.scene?.WorldBossLTime || -1;
export function setBosslastTime(seconds: number): void {
  if (state.scene) state.scene.WorldBossLTime = seconds;
}

/** A formation was passing when the player came. */
export function chkIsYuZhen(): boolean {
  return formation().length > 0;
}

/** The fish that the player finds in the sea. A formation swims alone. */
export function getAllFishForRecover(): readonly FishItemInfo[] {
  return chkIsYuZhen() ? formation() : (state.scene?.FishInfo ?? []);
}

/** A chair's figures in a contest. */
export function getMatchAttr(chair: Chair, figure: MatchFigure): number {
  return (isOwnChair(chair) ? getPlayerData(chair)?.[figure] : state.scene?.[figure][chair ?? -1]) ?? 0;
}

export function setMatchAttr(chair: Chair, figure: MatchFigure, value: number): void {
  const player = getPlayerData(chair);
  const list = state.scene?.[figure];
  if (player && isOwnChair(chair)) player[figure] = value;
  else if (list?.length && chair !== null && chair !== undefined) list[chair] = value;
}

function formation(): FishItemInfo[] {
  return state.scene?.FishInfo.filter(({ OutType }) => OutType === inFormation) ?? [];
}
