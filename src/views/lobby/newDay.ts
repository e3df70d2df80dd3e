import { sceneName } from '#common/navigation/sceneBase';
import { initHFTimeStamps } from '#data/phoneBill';
import { UserData } from '#data/UserData';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { observe } from '#network/message/observe';
import { sendTwin } from '#network/message/twins';
import { SocketMananger } from '#network/socket/SocketMananger';

/** Gives players who stay past midnight what a login on the new day would. Windows that are open refresh themselves. */
export const newDay = {
  init(): void {
    LNotificationCenter.addObserver(newDay, NotifyKey.InterDayRefesh, begin);
    // Before the first answer, neither the server's time nor its time zone is known.
    observe(newDay, 'SyncTime', initHFTimeStamps);
  },
};

function begin(): void {
  // Yesterday's list contains only the first match of today.
  initHFTimeStamps();
  if (!UserData.UserID()) return;
  UserData.checkFirstLogin();
  // The answer also sets the timer for the next midnight.
  SocketMananger.syncTime();
  // The lobby requests more than this by itself.
  if (sceneName() !== 'ViewMain') sendTwin('Task30DayInfosResp');
}
