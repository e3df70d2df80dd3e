import type { ResponseOf } from '../../../proto/messages';
import { above } from '../../GameUtils/above';
import { Func } from '../../GameUtils/Func';
import { G } from '../../GameUtils/G';
import { GlobalTimer } from '../../GameUtils/GlobalTimer';
import { LNotificationCenter } from '../../GameUtils/LNotificationCenter';
import { LS } from '../../GameUtils/LS';
import { CommandManager } from '../message/CommandManager';
import { reenter } from './reenter';
import { SocketMananger } from './SocketMananger';

/** After a login: to the lobby, or straight into a room for a new player where the server wants it. */
export function enterGame(record: ResponseOf<'LoginFastReq'>): void {
  SocketMananger.enter();
  above.player.enter(record);
  SocketMananger.sendHeld();
  above.initShop();
  above.room.setExited(false);
  if (above.findCfg('NewUserGoFish', 0) === 1 && above.player.isNew()) {
    SocketMananger.send('SyncTime', { ClientTime: GlobalTimer.getClientTimer() });
    SocketMananger.send('BackPackResp');
    above.ui.quickGame();
  } else {
    above.ui.showMain();
  }
  rememberAccount();
}

/** After the login on a restored connection. The player's record stays as it is. */
export function resumeGame(): void {
  SocketMananger.enter();
  reenter();
  LNotificationCenter.postNotification(CommandManager.findMsg('ClientSocketReconnected').key);
}

/** After a login by one of the account messages, which serve both. */
export function enterByAccount(record: ResponseOf<'LoginAccountReq'>): void {
  if (SocketMananger.isReconecting) {
    resumeGame();
    rememberAccount();
  } else {
    enterGame(record);
  }
}

function rememberAccount(): void {
  const account = LS.get(G.cur_login_account);
  if (account) Func.saveUserAccount(account);
}
