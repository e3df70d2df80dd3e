/*
 * Checks that the first `SyncTime` makes `newDay` build the list of contests again.
 */
import { expect, test, vi } from 'vitest';
import { getHFTimeStamps } from '#data/phoneBill';
import { ManualClock } from '#engine/time/ManualClock';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { CommandManager } from '#network/message/CommandManager';
import { newDay } from './newDay';

test('contests that were listed before the server’s first answer are listed again, in its time zone', () => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  const noon = new Date(2027, 0, 10, 12).getTime();
  ManualClock.install(noon);
  newDay.init();
  const before = getHFTimeStamps();
  // `getTimezoneOffset` counts minutes west of UTC, hence the minus. The server's zone lies 15
  // minutes further east than the local one, so its contests start 900 seconds earlier.
  GlobalTimer.onUpdateServerTimer({ ServerTime: noon, Zone: 15 - new Date(noon).getTimezoneOffset() });
  LNotificationCenter.postNotification(CommandManager.findMsg('SyncTime').key, {});
  expect(getHFTimeStamps()).toEqual(before.map((start) => start - 15 * 60));
});
