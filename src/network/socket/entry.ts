import { Func } from '#GameUtils/Func';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { LS } from '#GameUtils/LS';
import { Channel } from '#GameUtils/ports/Channel';
import { Player } from '#GameUtils/ports/Player';
import { Room } from '#GameUtils/ports/Room';
import { Settings } from '#GameUtils/ports/Settings';
import { Ui } from '#GameUtils/ports/Ui';
import type { ResponseOf } from '#proto/messages';
import { CommandManager } from '../message/CommandManager';
import { forgetTyped } from './login';
import { chkEnterFishByReconect } from './reenter';
import { SocketMananger } from './SocketMananger';

/** After a login: to the lobby, or straight into a room for a new player where the server wants it. */
export function enterGame(record: ResponseOf<'LoginFastReq'>): void {
  SocketMananger.enter();
  Player.enter(record);
  // Before anything whose answer counts in time: the device's clock may be wrong.
  SocketMananger.syncTime();
  SocketMananger.sendHeld();
  Channel.initShop();
  Room.setExited(false);
  if (Settings.findCfg('NewUserGoFish', 0) === 1 && Player.isNew()) {
    SocketMananger.send('BackPackResp');
    Ui.quickGame();
  } else {
    Ui.showMain();
  }
  rememberAccount();
}

/**
 * After the login on a restored connection. Of the player's record only the balances, the VIP level and the cannon's multiple are
 * new: the answer to a purchase, an award or an unlocking may have been lost.
 */
export function resumeGame({
  Score = 0,
  Diamond = 0,
  Lottery = 0,
  SMoney = 0,
  YiLingCounts = 0,
  FishScore = 0,
  VipLevel,
  TotalRecharge,
  Cannon,
  UserID,
}: ResponseOf<'LoginFastReq'>): void {
  SocketMananger.enter();
  // These only grow.
  const reached = Object.entries({ VipLevel, TotalRecharge, Cannon }).filter(([, value]) => value);
  if (UserID) Player.update({ Score, Diamond, Lottery, SMoney, YiLingCounts, FishScore, ...Object.fromEntries(reached) });
  chkEnterFishByReconect();
  LNotificationCenter.postNotification(CommandManager.findMsg('ClientSocketReconnected').key);
}

/** After a login by one of the account messages, which serve both. */
export function enterByAccount(record: ResponseOf<'LoginAccountReq'>): void {
  if (SocketMananger.isReconecting) {
    resumeGame(record);
    rememberAccount();
  } else {
    enterGame(record);
  }
}

function rememberAccount(): void {
  forgetTyped();
  const account = LS.get(G.cur_login_account);
  if (account) Func.saveUserAccount(account);
}
