import { PlayerRecord } from '../../data/PlayerRecord';
import { SpecialGameSceneData } from '../../data/room/SpecialGameSceneData';
import { gamestate } from '../../GameUtils/gamestate';
import { LS } from '../../GameUtils/LS';
import { UtilsCoroutine } from '../../GameUtils/UtilsCoroutine';
import type { WindowName } from '../mgr/names';
import { showWin1 } from '../mgr/windows';

/** Some festivals and the season are played against a room's server, which the player must be on. The window comes so many seconds after. */
export function openInSpecialRoom(name: WindowName, seconds = 0): void {
  if (gamestate.chkCanSendInFishing()) {
    showWin1(name);
    return;
  }
  SpecialGameSceneData.doLogin();
  UtilsCoroutine.waitByKey(`special room ${name}`, seconds, () => showWin1(name));
}

/** The festival of flowers and the full moon begins with a greeting. */
export function moonWindow(): WindowName {
  const isNew = LS.get(`newhhyyFirst${PlayerRecord.UserID()}`, 'true') === 'true';
  return isNew ? 'Win1HHYUFirstEnter' : 'Win1HuaHaoYueYuan';
}
