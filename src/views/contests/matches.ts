import type { TextKey } from '#cache/names';
import { ContestState, getNowStateAndTime, initHFTimeStamps } from '#data/phoneBill';
import { UserConfigData } from '#data/UserConfigData';

/** Whether a match of the phone-bill contest is running, and when that will change. */
export function currentMatch(): ReturnType<typeof getNowStateAndTime> {
  if (getNowStateAndTime()[0] === ContestState.outdated) initHFTimeStamps();
  return getNowStateAndTime();
}

/** The title while a match is running or awaited. Where phone credit can't be won, it names points instead. */
export function matchTitle(isRunning: boolean): TextKey {
  const isForPoints = UserConfigData.huaFeiDisable();
  if (isRunning) return isForPoints ? 'game_1390' : 'game_1392';
  return isForPoints ? 'game_1389' : 'game_1391';
}
