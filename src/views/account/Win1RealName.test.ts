/*
 * Lets the server ask for the real name twice with a message open in between, and checks that
 * neither the typed text nor the message is lost.
 */
import '../../wiring';
import { expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { enterScene, loadWindows } from '#common/testing/scene';
import { Alert } from '#common/windows/Alert';
import { loadTables } from '#data/testing/content';
import { UserConfigData } from '#data/UserConfigData';
import { UserData } from '#data/UserData';
import { ManualClock } from '#engine/time/ManualClock';
import Win1RealNamePrefab from '../../../resources/Win1/Win1RealName';
import type { Win1RealName } from './Win1RealName';

test('the typed text stays when the server asks again while a message is open', async () => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  await loadTables();
  await loadWindows({ 'Win1/Win1RealName': Win1RealNamePrefab });
  const clock = ManualClock.install();
  enterScene();
  UserData.replace({ UserID: 7, PropInfo: [], CrabProp: [] });
  UserConfigData.SpreaderConfig = { realNameMust: 1, realName: 1 };
  // Looks the window up anew at each call, so a window that was replaced by the second request
  // would show up with its own text.
  const typed = () => (Mgr.getWin1()?.getComponent('Win1RealName') as Win1RealName | null)?.realName;
  const ask = () => {
    UserData.UnAuthyLeftGameTimeInLoginResp({ LeftTime: 0 });
    clock.play(1);
  };
  ask();
  // If no window has opened, this writes to a throwaway object, and the expectation at the end
  // fails instead.
  Object.assign(typed() ?? {}, { string: 'Anna' });
  Alert.alertTxt('tip_203');
  ask();
  expect([typed()?.string, Mgr.getwinName()[3]]).toEqual(['Anna', 'Win3Alert']);
});
