import { consoleLog } from '#GameUtils/consoleLog';
import { contestStarts } from '#GameUtils/dates';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { matchLength, matchStarts } from '#rules/contests';

// The rounds of the phone-bill contest. All times are whole seconds since 1970.

export enum ContestState {
  /** No round of the list is ahead, so it must be created again. */
  outdated = -1,
  running = 0,
  waiting = 1,
}

let starts: number[] = [];

/** Creates the list for the current day on the server's clock. */
export function initHFTimeStamps(): number[] {
  starts = contestStarts(matchStarts);
  consoleLog('==UtilFunc.HFTimeStamps:', starts);
  return starts;
}

/** When the rounds begin. The list is the one of the day on which it was created. */
export function getHFTimeStamps(): number[] {
  consoleLog('UtilFunc.getHFTimeStamps');
  return starts.length > 0 ? starts : initHFTimeStamps();
}

/** Whether a round is running, and when that will change. */
export function getNowStateAndTime(): [state: ContestState, moment: number] {
  const now = GlobalTimer.getServerTimeM();
  const list = getHFTimeStamps();
  const place = list.findLastIndex((start) => start <= now);
  const current = list[place];
  const next = list[place + 1];
  // The list's last time only marks its end.
  if (current === undefined || next === undefined) return [ContestState.outdated, lastOf(list)];
  const end = current + matchLength;
  return now <= end ? [ContestState.running, end] : [ContestState.waiting, next];
}

/** When the next round begins. If none is ahead, it is the list's last time. */
export function getNextTime(): number {
  const now = GlobalTimer.getServerTimeM();
  const list = getHFTimeStamps();
  return list.find((start) => start > now) ?? lastOf(list);
}

function lastOf(list: number[]): number {
  return list.at(-1) ?? 0;
}
