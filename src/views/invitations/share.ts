import { Cfg_Ver } from '#cfg/Cfg_Ver';
import { PlayerRecord } from '#data/PlayerRecord';
import { SocketMananger } from '#network/socket/SocketMananger';
import { SDKManager } from '#platform/SDKManager';

/** Has the player send friends the way into the game. The day's first time is paid by mail. */
export function invite(): void {
  SDKManager.onShowShare({ shareUrl: Cfg_Ver.URL_SHARE(PlayerRecord.UserID()) }, () => SocketMananger.send('DailyFirstFreeInviteResp'));
}
