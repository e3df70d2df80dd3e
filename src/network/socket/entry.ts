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

/** Called after a login. Opens the lobby, or a room for new players if the server's settings say so. */
export function enterGame(record: ResponseOf<'LoginFastReq'>): void {
  SocketMananger.enter();
  Player.enter(record);
  // The device's clock may be wrong, so the server's time is requested before anything that depends on it.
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
 * Called after a login on a restored connection. Only what the player may have changed by a request whose answer was lost is updated: the
 * balances, what a purchase, an unlocking or a catch raises, and the data of the profile.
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
  Level,
  NickName,
  FaceID,
  Phone,
  IsAuth,
}: ResponseOf<'LoginFastReq'>): void {
  SocketMananger.enter();
  // These values never become 0 or empty again, so such a value means that the server hasn't sent it.
  const reached = Object.entries({ VipLevel, TotalRecharge, Cannon, Level, NickName, FaceID, Phone, IsAuth }).filter(([, value]) => value);
  // Every player has a name. Without it, this isn't the whole record, and a balance that is missing isn't 0.
  if (NickName) Player.update({ Score, Diamond, Lottery, SMoney, YiLingCounts, FishScore, ...Object.fromEntries(reached) });
  chkEnterFishByReconect();
  LNotificationCenter.postNotification(CommandManager.findMsg('ClientSocketReconnected').key);
}

/** Called after a login with an account. The server uses the same message for a new login and for a restored connection. */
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
