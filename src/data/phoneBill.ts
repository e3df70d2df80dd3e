import { consoleLog } from '#GameUtils/consoleLog';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { matchLength, matchStarts } from '#rules/contests';

// Rounds of the phone-bill contest. All moments are whole seconds since 1970.

export enum ContestState {
  /** The list has no round ahead: it must be built anew. */
  outdated = -1,
  running = 0,
  waiting = 1,
}

let starts: number[] = [];

/** Builds the list for the day that it is on the server's clock, in the device's place. */
export function initHFTimeStamps(): number[] {
  starts = matchStarts(GlobalTimer.getServerTimer());
  consoleLog('==UtilFunc.HFTimeStamps:', starts);
  return starts;
}

/** When the rounds begin. The list stays that of the day on which it was built. */
export function getHFTimeStamps(): number[] {
  consoleLog('UtilFunc.getHFTimeStamps');
  return starts.length > 0 ? starts : initHFTimeStamps();
}

/** Whether a round is running, and the moment at which that changes. */
export function getNowStateAndTime(): [state: ContestState, moment: number] {
  const now = GlobalTimer.getServerTimeM();
  const list = getHFTimeStamps();
  const place = list.findLastIndex((start) => start <= now);
  const current = list[place];
  const next = list[place + 1];
  // The last one only closes the list.
  if (current === undefined || next === undefined) return [ContestState.outdated, lastOf(list)];
  const end = current + matchLength;
  return now <= end ? [ContestState.running, end] : [ContestState.waiting, next];
}

/** When the next round begins; the list's last one when none is ahead. */
export function getNextTime(): number {
  const now = GlobalTimer.getServerTimeM();
  const list = getHFTimeStamps();
  return list.find((start) => start > now) ?? lastOf(list);
}

function lastOf(list: number[]): number {
  return list.at(-1) ?? 0;
}
