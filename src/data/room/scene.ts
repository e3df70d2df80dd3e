import type { FishItemInfo } from '#cache/proto/schema';
import { OutType } from '#rules/room/OutType';
import { getPlayerData, isOwnChair } from './seats';
import { type Chair, state } from './state';

type MatchFigure = 'MatchBullet' | 'MatchScore' | 'MatchIntegral';

/** For how many more seconds the fish are frozen, if they were frozen when the player came. */
export const getFreezeTime = (): number => state.scene?.FreezeTime ?? 0;
export function setFreezeTime(seconds: number): void {
  if (state.scene) state.scene.FreezeTime = seconds;
}

/** How many seconds the world boss stays, or -1 if there is none. */
export const getBosslastTime = (): number => state.scene?.WorldBossLTime || -1;
export function setBosslastTime(seconds: number): void {
  if (state.scene) state.scene.WorldBossLTime = seconds;
}

/** Whether a formation was passing when the player came. */
export function chkIsYuZhen(): boolean {
  return formation().length > 0;
}

/** The fish that are in the sea when the player comes. While a formation passes, there are no others. */
export function getAllFishForRecover(): readonly FishItemInfo[] {
  return chkIsYuZhen() ? formation() : (state.scene?.FishInfo ?? []);
}

/** One of a chair's numbers in a contest. */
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
  return state.scene?.FishInfo.filter((fish) => fish.OutType === OutType.InFormation) ?? [];
}
