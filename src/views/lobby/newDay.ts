import { sceneName } from '#common/navigation/sceneBase';
import { initHFTimeStamps } from '#data/phoneBill';
import { UserData } from '#data/UserData';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { sendTwin } from '#network/message/twins';
import { SocketMananger } from '#network/socket/SocketMananger';

/** Whoever stays over midnight begins the day like one who logs in then. Windows that are open ask anew by themselves. */
export const newDay = {
  init(): void {
    LNotificationCenter.addObserver(newDay, NotifyKey.InterDayRefesh, begin);
  },
};

function begin(): void {
  // Yesterday's list has only the first match of today.
  initHFTimeStamps();
  if (!UserData.UserID()) return;
  UserData.checkFirstLogin();
  // Its answer arms the next midnight.
  SocketMananger.syncTime();
  // The lobby asks for more than the day's number.
  if (sceneName() !== 'ViewMain') sendTwin('Task30DayInfosResp');
}
