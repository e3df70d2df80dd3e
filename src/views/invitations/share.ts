import { Cfg_Ver } from '#cfg/Cfg_Ver';
import { PlayerRecord } from '#data/PlayerRecord';
import { SocketMananger } from '#network/socket/SocketMananger';
import { SDKManager } from '#platform/SDKManager';

/** Lets the player send friends a link to the game. The first time each day is rewarded by mail. */
export function invite(): void {
  SDKManager.onShowShare({ shareUrl: Cfg_Ver.URL_SHARE(PlayerRecord.UserID()) }, () => SocketMananger.send('DailyFirstFreeInviteResp'));
}
